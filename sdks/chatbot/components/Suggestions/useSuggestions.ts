/*
 * Gathers suggestions from three sources: the unread messages in the state, the skills of the
 * state and the digest, and the advocate's details. Each ends up as a label with an onPress, so
 * the row that shows them need not know their kinds. Both useApi calls stand before the early
 * return, since hooks must run on each render.
 */
import { callPhoneNumber } from '@core/device';
import { formatLabel } from '@core/format';
import { useApi } from '@core/hooks';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { GetDigestBubbleClientSkill, type Skill } from '../../services/types';
import { CHATBOT_ANALYTIC_TAGS } from '../../tags';
import { handleBotInput, handleUserInput } from '../../utils/handleInput';
import { isInputReady } from '../../utils/liveAgent';

interface Suggestion {
  label: string;
  onPress: () => void;
}

const { ADVOCATE_CALLED, SELECTED } = CHATBOT_ANALYTIC_TAGS.suggestions.action;

/** The coordinator's unread messages, the bot's suggestions and whom the member can call, while the bot listens. */
export function useSuggestions(): Suggestion[] {
  const context = useChatbotContextOnly();
  const { canFollowTag, chatbotService, content, metrics, state, tagNavigation } = context;
  const { topic, unreadMessageCount: count } = state.unreadMessages;
  const { data: digest = [] } = useApi(chatbotService.getDigest, []);
  const { data: advocate } = useApi(chatbotService.getAdvocateDetails, []);
  if (!state.conversationId || state.liveAgent || !isInputReady(state)) return [];

  // Built on each pass but offered only when the count is above zero.
  const coordinator: Suggestion = {
    label: formatLabel(content.chat.coordinatorMessages, { count }),
    onPress() {
      const data = { liveAgentTopic: topic ?? '', liveAgentTopicCode: '', preAgentHandoverDetails: {} };
      void handleUserInput({ metaData: { data, type: 'BOT' }, userText: content.chat.coordinatorRequest }, context);
    },
  };

  // Returns a list of one or none, so that flatMap drops a skill without text, or a place whose
  // tag cannot be followed.
  function toSuggestions({ clientSkill, text, value }: Skill): Suggestion[] {
    const isPlace = clientSkill === GetDigestBubbleClientSkill.NAVIGATIONAL;
    if (!text || (isPlace && !canFollowTag(value))) return [];
    const onPress = () => {
      metrics.trackAction(SELECTED, { value });
      if (isPlace) void tagNavigation(value);
      else void handleBotInput({ sendInput: { text, value }, userMessage: text }, context);
    };
    return [{ label: text, onPress }];
  }

  // Until the details arrive both are undefined, and no call is offered.
  const { name, phoneNumber } = advocate ?? {};
  const call = (number: string): Suggestion => ({
    label: formatLabel(content.chat.callAdvocate, { name }),
    onPress() {
      metrics.trackAction(ADVOCATE_CALLED);
      callPhoneNumber(number);
    },
  });

  // Keyed by id, so a skill shows once. The digest's version wins but keeps the earlier place: ids
  // 1 and 2 from the state with 2 and 3 from the digest give 1, 2, 3, where 2 is the digest's.
  const skills = new Map([...state.skills, ...digest].map((skill) => [skill.bubbleId, skill]));
  return [
    ...(count > 0 ? [coordinator] : []),
    ...Array.from(skills.values()).flatMap(toSuggestions),
    ...(name && phoneNumber ? [call(phoneNumber)] : []),
  ];
}
