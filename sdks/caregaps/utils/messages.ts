/*
 * Answers three questions about a care gap message for the screens and hooks: whether it is
 * closed, which icon it gets and what its button opens. A target is looked for in a fixed order: a
 * place in the app, then single sign-on, then a web page.
 */
import { handleLinkNavigation } from '@core/device';
import type { NavigationHandler } from '@core/host';
import { AppUrl, ClinicalRulesEngineCareGapStatus, Engagement, Icon, isCommonIcon } from '@core/models';
import { handleSSONavigation } from '@core/navigation';
import { getOrigin } from '@core/safety';

import type { CareGapMessage } from '../services/types';

export const isClosed = ({ messageStatus }: CareGapMessage) =>
  messageStatus === ClinicalRulesEngineCareGapStatus.HARD_CLOSED;

/**
 * An absent or unknown icon name falls back to the heart.
 */
export const iconOf = ({ mobileIcon }: CareGapMessage) => (isCommonIcon(mobileIcon) ? mobileIcon : Icon.HEART_HEALTH);

/** What a message's own button opens, if anything. The types of link are the back end's own, so its contents decide. */
export function findCallToAction(
  navigationHandler: NavigationHandler,
  { mobileUrl, ssoInfo, webUrl }: CareGapMessage,
): (() => void) | undefined {
  if (mobileUrl && navigationHandler.canLinkTo(mobileUrl))
    return () => navigationHandler.linkTo({ action: mobileUrl, backToPrevious: true });
  if (ssoInfo?.ssoSubType && navigationHandler.canLinkTo(AppUrl.ENGAGEMENT_PROGRAMS_SSO))
    return () => handleSSONavigation(navigationHandler, { ...ssoInfo, ssoType: Engagement.SsoType.SSO });
  // `mobileUrl` is tried again here, because one that the app cannot link to may still be a web
  // address. `webUrl` comes first and wins if both have an origin.
  const page = [webUrl, mobileUrl].find((url) => getOrigin(url?.trim() ?? ''));
  return page ? () => handleLinkNavigation(page) : undefined;
}
