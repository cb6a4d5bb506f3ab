/*
 * Shows the back end's own texts around the questions. Header and footer both ask the dashboard
 * view model for the text of their position and questionnaire, and draw nothing when there is
 * none.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { DIGITAL_QUESTIONNAIRE_TESTID, generateTestId } from '../config/testIds';

const { COMPONENT_TYPE, QUESTIONNAIRE } = DIGITAL_QUESTIONNAIRE_TESTID;

/**
 * The id selects the text and also goes into the test id, which keeps the elements of different
 * questionnaires apart.
 */
interface DynamicContentProps {
  questionnaireId: string;
}

/** The text that the back end puts above the questions. */
export function DigitalQuetionniareHeaderContent({ questionnaireId }: DynamicContentProps) {
  const [dashboard] = useViewModel('questionnaireDashboard');
  const styles = useStyles().digitalQuetionniareHeaderContent;
  const text = dashboard.getQuestionnaireDynamicContent('header', questionnaireId);
  // Returns before the container is drawn, so a questionnaire without a header gets no empty
  // styled box.
  if (!text) return null;
  return (
    <View style={styles.mainContainer}>
      <Text
        accessibilityRole="alert"
        style={styles.headerText}
        testID={generateTestId(QUESTIONNAIRE.QUESTIONNAIRE, COMPONENT_TYPE.HEADER, questionnaireId)}
      >
        {text.value}
      </Text>
    </View>
  );
}

/** The same below them. */
export function DigitalQuetionniareFooterContent({ questionnaireId }: DynamicContentProps) {
  const [dashboard] = useViewModel('questionnaireDashboard');
  const styles = useStyles().digitalQuetionniareFooterContent;
  // Differs from the header in more than position: the text stands without a container, has the
  // plain text role instead of `alert`, and is cut off after three lines.
  const text = dashboard.getQuestionnaireDynamicContent('footer', questionnaireId);
  if (!text) return null;
  return (
    <Text
      accessibilityRole="text"
      numberOfLines={3}
      style={styles.footerText}
      testID={generateTestId(QUESTIONNAIRE.QUESTIONNAIRE, COMPONENT_TYPE.FOOTER, questionnaireId)}
    >
      {text.value}
    </Text>
  );
}
