import type { ChatHandler, SsoHandler } from '@microapps/runtime';
import { SsoType } from '@models/lib/common';

import { showErrorModal } from '@core/events';
import type { LinkRequest, NavigationHandler } from '@core/host';
import { AppUrl, Chat } from '@core/models';

/** A micro app shows nothing of its own when this fails, so the host tells the member. */
async function open({ canLinkTo, linkTo }: NavigationHandler, request: LinkRequest | undefined): Promise<void> {
  if (!request || !canLinkTo(request.action)) {
    showErrorModal();
    throw new Error(`${request?.action ?? 'The vendor'} cannot be opened`);
  }
  linkTo(request);
}

/** What the agent and the member see the chat to be about. */
const CHAT_TOPICS: Partial<Record<string, { topic: Chat.ChatTopicName; topicCode: Chat.ChatTopicCode }>> = {
  claim_denied_inquiry: { topic: Chat.ChatTopicName.CLAIM_STATUS_AND_INQUIRY, topicCode: Chat.ChatTopicCode.CS },
};

export const createChatHandler = (navigationHandler: NavigationHandler): ChatHandler => ({
  canHandle: () => navigationHandler.canLinkTo(AppUrl.CHATBOT),
  handle: ({ data, event }) =>
    open(navigationHandler, { action: AppUrl.CHATBOT, params: { ...data, ...CHAT_TOPICS[event], livePerson: true } }),
});

/** The pages of our portal that sign the member on to a vendor. */
const VENDOR_PAGES: Partial<Record<string, AppUrl>> = { [SsoType.SPENDING_ACCOUNT]: AppUrl.SPENDING_ACCOUNTS };

export const createSsoHandler = (navigationHandler: NavigationHandler): SsoHandler => ({
  handle({ attributes, type, vendor }) {
    const action = VENDOR_PAGES[type];
    return open(navigationHandler, action && { action, params: { ...attributes, vendor } });
  },
});
