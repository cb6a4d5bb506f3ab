/*
 * Asks whether the member will follow a suggestion and sends the answer. Answered messages are
 * listed by msgUid in the shared state, so the thanks still replaces the question when the
 * component is mounted again. The uid is added only after the service has accepted the answer, so
 * a failure leaves both links in place for another try.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import {
  CareGapFeedBackDescription as FeedBackDescription,
  CareGapFeedBackID as FeedBackID,
} from '@sdks/caregaps/contract';
import { InlineAlert, Link, Text, useFocusAfterRemoval } from '@ui';

import { useSend } from '../../hooks/useSend';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';

/**
 * The first entry of each row picks the link's text, and the next two are what the service
 * receives. The id and description in a row belong together.
 */
const ANSWERS = [
  ['accept', FeedBackID.BOOKMARKED_RESPONSE_ID, FeedBackDescription.I_WILL_DO_THIS, Icon.THUMB_UP],
  ['decline', FeedBackID.ARCHIVED_RESPONSE_ID, FeedBackDescription.NO_THANKYOU, Icon.THUMB_DOWN],
] as const;

export function FeedbackQuestion({ msgUid, ruleId }: { msgUid: string; ruleId: string }) {
  const { content, getIconNode, messageCenterService, setState, state, styles } = useMessageCenterContextOnly();
  const { send, status } = useSend('Failed to send feedback on a message');
  const texts = content.messageDetail.careOpportunity;
  const isAnswered = state.answeredSuggestions.includes(msgUid);
  // The count falls from 1 to 0 once the question is answered, and the ref sits on the thanks that
  // takes the links' place. The hook has to stay above the early return, since hooks must run in
  // the same order on each render.
  const { emptyRef: thanksRef } = useFocusAfterRemoval(isAnswered ? 0 : 1);
  if (isAnswered)
    return (
      <InlineAlert ref={thanksRef} type="success">
        {texts.feedbackThanks}
      </InlineAlert>
    );

  const onAnswerPress = (feedbackMessage: string, responseId: string) =>
    void send(async () => {
      // A rejection here skips the state update below and goes to send, whose failed status shows
      // the alert.
      await messageCenterService.giveFeedback({ feedbackMessage, responseId, ruleId, rxCostSaving: msgUid });
      // Adds to the list as it is when the reply arrives, so an answer to another message recorded
      // during the wait is kept.
      setState(({ answeredSuggestions }) => ({ answeredSuggestions: [...answeredSuggestions, msgUid] }));
    });

  // Both links are disabled during the sending, so a second press can't send another answer.
  return (
    <View>
      <Text h5 style={styles.careGapDisposition.contact}>
        {texts.feedbackQuestion}
      </Text>
      <View style={styles.careGapDisposition.answers}>
        {ANSWERS.map(([answer, responseId, feedbackMessage, icon]) => (
          <Link
            key={answer}
            disabled={status === 'sending'}
            icon={getIconNode(icon)}
            label={texts[answer]}
            onPress={() => onAnswerPress(feedbackMessage, responseId)}
            role="button"
          />
        ))}
      </View>
      {status === 'failed' && <InlineAlert type="error">{texts.feedbackFailed}</InlineAlert>}
    </View>
  );
}
