import type { LinkRequest, NavigationHandler } from '@core/host';
import { AppUrl, Engagement } from '@core/models';
import { handleSSONavigation, type ProgramLink } from '@core/navigation';

import { getServiceConfig } from '../../transport/engagementServiceConfig';

const { ProgramID, SsoType } = Engagement;

const SECURE_HOST = '{secure_host}';
const IN_APP_PAGES = ['engagement/cancerProgram', 'engagement/earnRewardsDollars'];

function chooseType({ additionalParams, ssoType, url = '' }: ProgramLink): string | undefined {
  const isSigned = Boolean(additionalParams?.apiParams?.sso) || url.includes(SECURE_HOST);
  const staysInApp = ssoType === SsoType.ChatLink || IN_APP_PAGES.some((page) => url.includes(page));
  if (isSigned && !staysInApp) return SsoType.SSO;
  return additionalParams?.displayProgId === ProgramID.PELLORA_ONLINE ? SsoType.AppLink : ssoType;
}

/** Opens the link of a program or an activity: in the app, at a partner with the member signed on, or outside. */
export function ssoNavigate(navigationHandler: NavigationHandler, payload: ProgramLink): void {
  const ssoHost = getServiceConfig().endpoint.ssoHost.replace(/\/$/, '');
  const { additionalParams, url } = payload;
  const ssoType = chooseType(payload);
  const isTelehealth =
    ssoType === SsoType.AppLink && [url, additionalParams?.displayProgId].some((id) => id === ProgramID.PELLORA_ONLINE);

  const { canLinkTo, linkTo } = navigationHandler;
  // What opens in another tab leads back to the program.
  const wayThere = { canLinkTo, linkTo: (request: LinkRequest) => linkTo({ ...request, backToPrevious: true }) };
  handleSSONavigation(wayThere, {
    ...payload,
    ssoType,
    url: isTelehealth ? AppUrl.VIRTUAL_CARE_HUB : url?.replace(SECURE_HOST, ssoHost),
  });
}
