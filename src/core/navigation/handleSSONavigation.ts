import { callPhoneNumber, openLink, openMailApp } from '../device/links';
import type { LinkRequest, NavigationHandler } from '../host/navigationHandler';
import { AppUrl, Engagement } from '../models';
import { consoleLog } from '../utils/consoleLog';

/** The link of a wellness program's card. */
export interface ProgramLink {
  /** An `Engagement.SsoType`; any other kind does nothing. */
  ssoType?: string;
  ssoSubType?: string;
  url?: string;
  additionalParams?: {
    apiParams?: { programCode?: string; staticUrl?: string; topic?: string; [name: string]: unknown };
    displayProgId?: string;
    email?: string;
    phone?: string;
    [name: string]: unknown;
  };
}

function partnerDestination({ additionalParams, ssoSubType, url }: ProgramLink): LinkRequest {
  const program = { programId: additionalParams?.displayProgId };
  if (ssoSubType === Engagement.SsoSubType.LARK) return { action: AppUrl.LARK_SSO_WEBVIEW, params: program };
  if (ssoSubType === Engagement.SsoSubType.CARE_EVOLUTION)
    return { action: AppUrl.CARE_EVOLUTION_SSO_WEBVIEW, params: program };
  return {
    action: AppUrl.ENGAGEMENT_PROGRAMS_SSO,
    params: {
      ssoSubtype: ssoSubType,
      // Only a link from outside the app has none.
      extraData: additionalParams ?? {},
      ssoUrl: url,
      title: ' ',
      ...additionalParams,
      ...additionalParams?.apiParams,
    },
  };
}

export function handleSSONavigation(
  navigationHandler: Pick<NavigationHandler, 'canLinkTo' | 'linkTo'>,
  link: ProgramLink,
): void {
  const { additionalParams = {}, url } = link;
  const { programCode, staticUrl, topic } = additionalParams.apiParams ?? {};

  switch (link.ssoType) {
    case Engagement.SsoType.StaticLink:
    case Engagement.SsoType.ExternalLink:
      if (url) openLink(staticUrl || url).catch((error: unknown) => consoleLog.error('Linking failed', error));
      break;
    case Engagement.SsoType.AppLink:
      if (url) navigationHandler.linkTo({ action: url });
      break;
    case Engagement.SsoType.ChatLink: {
      const chatTopic = topic && programCode ? { topic, topicCode: programCode } : {};
      navigationHandler.linkTo({ action: AppUrl.CHATBOT, params: { livePerson: true, ...chatTopic } });
      break;
    }
    case Engagement.SsoType.CallLink: {
      const phone = additionalParams.phone?.trim().replace('tel:', '');
      if (phone && /\d/.test(phone)) callPhoneNumber(phone);
      break;
    }
    case Engagement.SsoType.EmailLink: {
      const address = additionalParams.email?.trim().toLowerCase().replace('mailto:', '');
      if (address) openMailApp(address);
      break;
    }
    case Engagement.SsoType.SSO: {
      const destination = partnerDestination(link);
      // Without a screen to sign on in, the partner's own page asks who the member is.
      if (navigationHandler.canLinkTo(destination.action)) navigationHandler.linkTo(destination);
      else if (url) openLink(url).catch((error: unknown) => consoleLog.error('Linking failed', error));
      break;
    }
  }
}
