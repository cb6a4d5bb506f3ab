import { handleLinkNavigation } from '@core/device';
import type { NavigationHandler } from '@core/host';
import { AppUrl, ClinicalRulesEngineCareGapStatus, Engagement, Icon, isCommonIcon } from '@core/models';
import { handleSSONavigation } from '@core/navigation';

import type { CareGapMessage } from '../services/types';

export const isClosed = ({ messageStatus }: CareGapMessage) =>
  messageStatus === ClinicalRulesEngineCareGapStatus.HARD_CLOSED;

export const iconOf = ({ mobileIcon }: CareGapMessage) => (isCommonIcon(mobileIcon) ? mobileIcon : Icon.HEART_HEALTH);

/** The types of link are the back end's own, so what the message holds decides. */
export function followCallToAction(navigationHandler: NavigationHandler, message: CareGapMessage): void {
  const { mobileUrl, ssoInfo, webUrl } = message;
  if (mobileUrl && navigationHandler.canLinkTo(mobileUrl)) {
    navigationHandler.linkTo({ action: mobileUrl, backToPrevious: true });
  } else if (ssoInfo?.ssoSubType && navigationHandler.canLinkTo(AppUrl.ENGAGEMENT_PROGRAMS_SSO)) {
    handleSSONavigation(navigationHandler, { ...ssoInfo, ssoType: Engagement.SsoType.SSO });
  } else {
    handleLinkNavigation(webUrl ?? mobileUrl);
  }
}
