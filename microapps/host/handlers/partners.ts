import type { ChatHandler, SsoHandler } from '@microapps/runtime';
import { SsoType } from '@models/lib/common';

import { showErrorModal } from '@core/events';
import type { LinkRequest, NavigationHandler } from '@core/host';
import { AppUrl } from '@core/models';

/** A micro app shows nothing of its own when this fails, so the host tells the member. */
async function open({ canLinkTo, linkTo }: NavigationHandler, request: LinkRequest | undefined): Promise<void> {
  if (!request || !canLinkTo(request.action)) {
    showErrorModal();
    throw new Error(`${request?.action ?? 'The vendor'} cannot be opened`);
  }
  linkTo(request);
}

export const createChatHandler = (navigationHandler: NavigationHandler): ChatHandler => ({
  handle: ({ data, event }) =>
    open(navigationHandler, { action: AppUrl.CHATBOT, params: { ...data, livePerson: true, topic: event } }),
});

/** The pages of our portal that sign the member on to a vendor. */
const VENDOR_PAGES: Partial<Record<string, AppUrl>> = { [SsoType.SPENDING_ACCOUNT]: AppUrl.SPENDING_ACCOUNTS };

export const createSsoHandler = (navigationHandler: NavigationHandler): SsoHandler => ({
  handle({ attributes, type, vendor }) {
    const action = VENDOR_PAGES[type];
    return open(navigationHandler, action && { action, params: { ...attributes, vendor } });
  },
});
