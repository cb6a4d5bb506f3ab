/*
 * Draws a card that leads to a dental assessment outside the app, for brands that have an address
 * in the table. The exported component looks up the brand of the host's context link and passes
 * the address on as a prop. The inner card then draws the texts and, on a press, tracks it and
 * opens the address.
 */
import { H3 } from '@components';
import { View } from 'react-native';

import { openOutside } from '@core/device';
import { Brand } from '@core/models';
import { consoleLog } from '@core/utils';
import { LinearGradient } from '@platform/gradient';
import { settings } from '@platform/settings';
import { Button, Card, Text } from '@ui';

import { useColorScheme, useContent, useEngagementSdk, useStyles } from '../core/hooks';
import { TAVRIN_ANALYTICS } from '../tags';

/** The outside assessment of the brands that have one. */
const DentalAssessmentLink: Partial<Record<string, string>> = { [Brand.QOVRT]: settings.dentalAssessmentUrl };

/**
 * The link is optional here, although the exported component draws the card only when it has found
 * one.
 */
interface CardProps {
  dentalHealthRiskAssessmentLink?: string;
}

/**
 * Gathers what the card draws with and the handler for its button, so that the component below
 * holds nothing but layout.
 */
function useDentalHealthRiskAssessment({ dentalHealthRiskAssessmentLink: link }: CardProps) {
  const { track } = useEngagementSdk();
  const onStartPress = () => {
    // Tracked before the link is tested, so a press counts even when there is nothing to open.
    track(TAVRIN_ANALYTICS.SCREEN.DASHBOARD, TAVRIN_ANALYTICS.ACTION.START_ASSESSMENT_LINK);
    if (link) openOutside(link);
    else consoleLog.warn('Link not found, Navigation rejected');
  };
  return {
    colors: useColorScheme().dashboard.dentalHealthRiskAssessmentCard,
    content: useContent().dashboard.dentalHealthRiskAssessmentCard,
    onStartPress,
    styles: useStyles().dentalHealthRiskAssessmentCard,
  };
}

/**
 * For example, testId('assessment') gives "engagement.dentalHealthRiskAssessment.assessment".
 */
const testId = (part: string) => `engagement.dentalHealthRiskAssessment.${part}`;

function DentalHealthRiskAssessmentCard(props: CardProps) {
  const { colors, content, onStartPress, styles } = useDentalHealthRiskAssessment(props);
  return (
    <View style={styles.container}>
      <H3 testID={testId('dentalRiskAssessmentHeader')}>{content.dentalRiskAssessmentHeader}</H3>
      <Card noPadding styles={{ container: styles.cardContainer }}>
        <LinearGradient
          colors={[colors.gradientStart, colors.gradientEnd]}
          end={{ x: 0, y: 0 }}
          start={{ x: 0, y: 1 }}
          style={styles.gradient}
        >
          <Text h3 role="heading" style={styles.assessmentTitle} testID={testId('improveMySmile')}>
            {content.improveMySmile}
          </Text>
          <Text style={styles.dentalHealthDescription} testID={testId('assessment')}>
            {content.description}
          </Text>
          <Button
            external
            onPress={onStartPress}
            small
            styles={styles.assessmentButton}
            testID={testId('startAssessmentButton')}
            title={content.startAssessment}
            transparent
          />
        </LinearGradient>
      </Card>
    </View>
  );
}

/** Only some brands have an assessment. */
export function DentalHealthRiskAssessment() {
  // Read on each drawing, and the test for a link comes before the card, so the card's own hooks
  // do not run for a brand without one.
  const { brand } = useEngagementSdk().config.contextLink;
  // Without a brand the lookup is skipped, and a brand that is not in the table gives undefined.
  // Both end in null below, so a further brand needs just an entry in the table.
  const link = brand && DentalAssessmentLink[brand];
  return link ? <DentalHealthRiskAssessmentCard dentalHealthRiskAssessmentLink={link} /> : null;
}
