/*
 * Offers the way from claims to the chatbot, and tells the caller whether that link can be opened.
 * The action does not check this itself, so canChat should be consulted before offering it.
 */
import { AppUrl, Chat } from '@core/models';

import { useClaimsContextOnly } from '../ClaimsContext';
import { CLAIMS_TAGS } from '../contract';

export function useClaimsChatbotNavigation() {
  const { metrics, navigationHandler } = useClaimsContextOnly();
  return {
    canChat: navigationHandler.canLinkTo(AppUrl.CHATBOT),
    // It uses no `this`, so it can be handed over directly as a press handler.
    navigateToClaimsChatBot(this: void) {
      metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.CHAT_WITH_US_LINK_MISSING_INFO);
      navigationHandler.linkTo({
        action: AppUrl.CHATBOT,
        params: {
          livePerson: true,
          topic: Chat.ChatTopicName.CLAIM_STATUS_AND_INQUIRY,
          topicCode: Chat.ChatTopicCode.CS,
        },
      });
    },
  };
}
