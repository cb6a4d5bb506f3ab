import { View } from 'react-native';

import { AppUrl, Icon } from '@core/models';
import { InlineAlert, Link, Text } from '@ui';

import { useSend } from '../../hooks/useSend';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { DoNowCard } from './DoNowCard';
import { LiveChat } from './LiveChat';

const CARDS = [
  ['findCare', AppUrl.FIND_CARE_SEARCH],
  ['preventiveCare', AppUrl.PREVENTIVE_CARE_GUIDE],
  ['medication', AppUrl.PRICE_A_MEDICATION],
] as const;

const ANSWERS = [
  ['helpful', 'HELPFUL', Icon.THUMB_UP],
  ['notHelpful', 'NOT_HELPFUL', Icon.THUMB_DOWN],
] as const;

interface CareOpportunityProps {
  msgUid: string;
  ruleId: string;
}

function FeedbackQuestion({ msgUid, ruleId }: CareOpportunityProps) {
  const { content, getIconNode, messageCenterService, styles } = useMessageCenterContextOnly();
  const { send, status } = useSend('Failed to send feedback on a message');
  const texts = content.messageDetail.careOpportunity;
  if (status === 'sent') return <InlineAlert type="success">{texts.feedbackThanks}</InlineAlert>;

  return (
    <View>
      <Text h5 style={styles.careGapDisposition.contact}>
        {texts.feedbackQuestion}
      </Text>
      <View style={styles.careGapDisposition.answers}>
        {ANSWERS.map(([answer, responseId, icon]) => (
          <Link
            key={answer}
            accessibilityRole="button"
            disabled={status === 'sending'}
            icon={getIconNode(icon)}
            label={texts[answer]}
            onPress={() =>
              void send(() =>
                messageCenterService.giveFeedback({
                  feedbackMessage: texts[answer],
                  responseId,
                  ruleId,
                  rxCostSaving: msgUid,
                }),
              )
            }
          />
        ))}
      </View>
      {status === 'failed' && <InlineAlert type="error">{texts.feedbackFailed}</InlineAlert>}
    </View>
  );
}

/** What follows a message that suggests care: next steps, a chat and a question about its use. */
export function CareOpportunity(props: CareOpportunityProps) {
  const { content, navigationHandler, state, styles } = useMessageCenterContextOnly();
  const texts = content.messageDetail.careOpportunity;
  const cards = CARDS.filter(([, action]) => navigationHandler.canLinkTo(action));

  return (
    <>
      {cards.length > 0 && (
        <View style={styles.page.section}>
          <Text h3 role="heading">
            {texts.doNow}
          </Text>
          {cards.map(([name, action]) => (
            <DoNowCard
              key={name}
              {...texts.cards[name]}
              imageKey={name}
              onPress={() => navigationHandler.linkTo({ action })}
            />
          ))}
        </View>
      )}
      {navigationHandler.canLinkTo(AppUrl.CHATBOT) && <LiveChat ruleId={props.ruleId} />}
      {!state.memberContext.emulation && <FeedbackQuestion {...props} />}
    </>
  );
}
