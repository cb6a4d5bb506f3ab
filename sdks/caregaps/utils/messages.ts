import { handleLinkNavigation } from '@core/device';
import type { NavigationHandler } from '@core/host';
import { AppUrl, ClinicalRulesEngineCareGapStatus, Engagement, Icon, isCommonIcon } from '@core/models';
import { handleSSONavigation } from '@core/navigation';

import { CareGapLinkType, type CareGapMessage } from '../services/types';

export const isClosed = ({ messageStatus }: CareGapMessage) =>
  messageStatus === ClinicalRulesEngineCareGapStatus.HARD_CLOSED;

export const iconOf = ({ mobileIcon }: CareGapMessage) => (isCommonIcon(mobileIcon) ? mobileIcon : Icon.HEART_HEALTH);

/** A destination that this version of the app does not have opens as its web page. */
export function followCallToAction(navigationHandler: NavigationHandler, message: CareGapMessage): void {
  const { linkType, mobileUrl, ssoInfo, webUrl } = message;
  if (linkType === CareGapLinkType.SSO && ssoInfo && navigationHandler.canLinkTo(AppUrl.ENGAGEMENT_PROGRAMS_SSO)) {
    handleSSONavigation(navigationHandler, { ...ssoInfo, ssoType: Engagement.SsoType.SSO });
  } else if (linkType === CareGapLinkType.INTERNAL && mobileUrl && navigationHandler.canLinkTo(mobileUrl)) {
    navigationHandler.linkTo({ action: mobileUrl, backToPrevious: true });
  } else {
    handleLinkNavigation(webUrl ?? mobileUrl);
  }
}
