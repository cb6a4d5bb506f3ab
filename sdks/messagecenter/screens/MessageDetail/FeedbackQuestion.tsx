import { View } from 'react-native';

import { Icon } from '@core/models';
import { InlineAlert, Link, Text } from '@ui';

import { useSend } from '../../hooks/useSend';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';

const ANSWERS = [
  ['helpful', 'HELPFUL', Icon.THUMB_UP],
  ['notHelpful', 'NOT_HELPFUL', Icon.THUMB_DOWN],
] as const;

export function FeedbackQuestion({ msgUid, ruleId }: { msgUid: string; ruleId: string }) {
  const { content, getIconNode, messageCenterService, styles } = useMessageCenterContextOnly();
  const { send, status } = useSend('Failed to send feedback on a message');
  const texts = content.messageDetail.careOpportunity;
  if (status === 'sent') return <InlineAlert type="success">{texts.feedbackThanks}</InlineAlert>;

  const onAnswerPress = (feedbackMessage: string, responseId: string) =>
    void send(() => messageCenterService.giveFeedback({ feedbackMessage, responseId, ruleId, rxCostSaving: msgUid }));

  return (
    <View>
      <Text h5 style={styles.careGapDisposition.contact}>
        {texts.feedbackQuestion}
      </Text>
      <View style={styles.careGapDisposition.answers}>
        {ANSWERS.map(([answer, responseId, icon]) => (
          <Link
            key={answer}
            disabled={status === 'sending'}
            icon={getIconNode(icon)}
            label={texts[answer]}
            onPress={() => onAnswerPress(texts[answer], responseId)}
            role="button"
          />
        ))}
      </View>
      {status === 'failed' && <InlineAlert type="error">{texts.feedbackFailed}</InlineAlert>}
    </View>
  );
}
