/*
 * Puts together the follow-up to a care suggestion from parts that appear independently. Cards and
 * chat depend on whether the host can link to their targets, and the feedback question is left out
 * while a member is being emulated.
 */
import { View } from 'react-native';

import { AppUrl } from '@core/models';
import { Text } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { DoNowCard } from './DoNowCard';
import { FeedbackQuestion } from './FeedbackQuestion';
import { LiveChat } from './LiveChat';

/**
 * Each name picks both the texts and the illustration of its card, so a new entry needs both under
 * that name. The const assertion keeps the names literal, which lets the compiler check this.
 */
const CARDS = [
  ['findCare', AppUrl.FIND_CARE_SEARCH],
  ['preventiveCare', AppUrl.PREVENTIVE_CARE_GUIDE],
  ['medication', AppUrl.PRICE_A_MEDICATION],
] as const;

interface CareOpportunityProps {
  msgUid: string;
  ruleId: string;
}

/** What follows a message that suggests care: next steps, a chat and a question about its use. */
export function CareOpportunity(props: CareOpportunityProps) {
  const { content, navigationHandler, state, styles } = useMessageCenterContextOnly();
  const texts = content.messageDetail.careOpportunity;
  // Filtered before rendering so that the heading goes too when no card is left.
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
