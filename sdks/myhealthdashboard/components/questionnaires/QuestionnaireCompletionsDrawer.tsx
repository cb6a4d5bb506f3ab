/*
 * Shows in a drawer on which dates a person of the plan finished a questionnaire, with a button to
 * download the certificate of each date. The outer component owns the frame and the error
 * boundary; the inner one reads the data and draws the list. Choosing another person in
 * EligibleMemberSelect changes the member held by useQuestionnaireCompletions, and the dates
 * follow from that member.
 */
import { View } from 'react-native';

import { formatDate } from '@core/format';
import { Button, Card, Drawer, InlineAlert, Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { EligibleMemberSelect } from './EligibleMemberSelect';
import { useQuestionnaireCompletions } from './useQuestionnaireCompletions';

interface QuestionnaireCompletionsDrawerProps {
  onRequestClose: () => void;
  questionnaireId: string;
  visible: boolean;
}

/**
 * Kept apart from the drawer so that its reads happen below the error boundary, which can only
 * catch what fails in its children. The title and the way to close the drawer then stay in place.
 */
function Completions({
  onRequestClose,
  questionnaireId,
}: Pick<QuestionnaireCompletionsDrawerProps, 'onRequestClose' | 'questionnaireId'>) {
  const { content, styles } = useMyHealthDashboardContext('questionnaireCompletionsDrawer');
  // Closing is handed on because a download closes the drawer before the PDF opens.
  const completions = useQuestionnaireCompletions(questionnaireId, onRequestClose);
  // Undefined when nobody is eligible; the list then shows the same text as for a member without
  // dates. The dates serve as keys and mark the row that is loading, so they must differ within
  // one member.
  const { member } = completions;

  return (
    <>
      <Text body style={styles.description}>
        {content.description}
      </Text>
      {completions.hasFailed && (
        <InlineAlert styles={styles.alert} type="error">
          {content.downloadError}
        </InlineAlert>
      )}
      <View style={styles.field}>
        <EligibleMemberSelect
          onSelectEligibleMember={completions.selectMember}
          questionnaireId={questionnaireId}
          selectedEligibleMember={member}
        />
      </View>
      <Text caption role="heading" style={styles.datesCompletedHeader}>
        {content.datesCompletedHeader}
      </Text>
      {member?.completedDates?.length ? (
        member.completedDates.map((date) => (
          <Card key={date} size="small" styles={styles.card}>
            <Text h5 style={styles.dateCompleted}>
              {formatDate(date)}
            </Text>
            <Button
              accessibilityLabel={`${content.downloadButton}, ${formatDate(date)}`}
              inverted
              loading={completions.downloadingDate === date}
              onPress={() => completions.download(date)}
              styles={styles.downloadButton}
              title={content.downloadButton}
            />
          </Card>
        ))
      ) : (
        <Text body>{content.none}</Text>
      )}
    </>
  );
}

export function QuestionnaireCompletionsDrawer({
  onRequestClose,
  questionnaireId,
  visible,
}: QuestionnaireCompletionsDrawerProps) {
  // The expected height grows with the theme's scale: 200 at a scale of 1, 300 at 1.5.
  const { content, theme } = useMyHealthDashboardContext('questionnaireCompletionsDrawer');
  return (
    <Drawer onRequestClose={onRequestClose} title={content.title} visible={visible}>
      <theme.errorBoundary.inline expectedHeight={200 * theme.scale}>
        <Completions onRequestClose={onRequestClose} questionnaireId={questionnaireId} />
      </theme.errorBoundary.inline>
    </Drawer>
  );
}
