/*
 * Resolves pages for Tolva members, whose session travels as a token in both a header and a
 * cookie. getUri first tries the addresses that must be built, a vendor sign-on fetched from the
 * service and a provider search narrowed by card prefix and zip code, and then the configured
 * ones. For signed-on pages resolveSsoUrl stores the cookie and leaves a callback on the session
 * handler that renews it. The bootstrap address is separate from this path and is asked for
 * directly.
 */
import { MAKER_PORTAL_DOMAIN, TOLVA_SEARCH_CLIENT } from '@context/shared/appConfig';
import { CoreFeatures } from '@core/features';
import type { WebviewSource, WebviewUrlParams } from '@core/host';
import { AddressType, WebviewURLConfig } from '@core/models';
import * as ProviderFinder from '@core/models/providerFinder';
import { injectQueryParams } from '@core/utils';
import { marketingIdentity } from '@platform/vendors';
import { CareFeatures, CareURLConfig } from '@sdks/care/contract';

import type { ServiceConfig } from '../config/ServiceConfig';
import { GET_SSO_ASCA } from '../endpoints';
import type { TavrinServiceProvider } from '../provider/TavrinServiceProvider';
import { TOLVA_TOKEN, type TolvaSessionHandler } from '../session/TolvaSessionHandler';
import { storeWebviewCookies } from '../session/webviewCookies';
import { AbstractURLProvider, type URLProviderHost } from './AbstractURLProvider';
import { addMissingParams, setDynamicUrlParams } from './urlParams';

/**
 * Joined straight onto baseUrl, which ends in a slash, so this has no leading one.
 */
const BOOTSTRAP_PATH = 'public/auth/bootstrap';

export class TolvaURLProvider extends AbstractURLProvider<TolvaSessionHandler> {
  /**
   * The last two arguments are functions, asked at the time of use, so their answers can change
   * after construction.
   */
  constructor(
    businessContext: URLProviderHost,
    serviceConfig: ServiceConfig,
    serviceProvider: TavrinServiceProvider,
    sessionHandler: TolvaSessionHandler,
    private readonly isPortalDeeplink: (url: string) => boolean,
    private readonly getPortalDeeplinkBootstrapDomainReplacement: () => string | undefined,
  ) {
    super(businessContext, serviceConfig, serviceProvider, sessionHandler);
  }

  override async getUri(key: string): Promise<string | undefined> {
    if (key === WebviewURLConfig.ASCA_SSO) return this.getSsoAscaUrl();
    // An undefined search falls through to the configured URL, which is how a member gets to the
    // portal's own search page.
    return this.getProviderSearch(key) ?? super.getUri(key);
  }

  /** Nothing where the state has no search of its own, or the member is to use the portal's. */
  private getProviderSearch(key: string): string | undefined {
    const { enabledFeatures } = this.businessContext;
    const { DOCTOR_PROFESSIONAL, PHARMACY, URGENT_CARE } = ProviderFinder.ProviderTypeCode;
    if (key === WebviewURLConfig.FIND_PHARMACY) return this.buildUriWithZipCode(PHARMACY);
    // With the secure feature on, the key skips the public search. Pharmacy above has no such
    // switch.
    if (key === CareURLConfig.FIND_CARE && !enabledFeatures.has(CareFeatures.FIND_CARE_SECURE_URL)) {
      return this.buildUriWithZipCode(DOCTOR_PROFESSIONAL);
    }
    if (key === WebviewURLConfig.FIND_URGENT_CARE && !enabledFeatures.has(CareFeatures.FIND_URGENT_CARE_SECURE_URL)) {
      return this.buildUriWithZipCode(URGENT_CARE);
    }
    return undefined;
  }

  /**
   * Replaces the base rules without calling them, so the base's suffix and path exceptions do not
   * apply here. On an own host, a page missing from this list is opened with the token.
   */
  override isSsoUrl(url: string): Promise<boolean> {
    const { about, benefits, care, covid, myHealthRecords, providerFinder } =
      this.businessContext.getAppConfig().externalUrls;
    const publicPages = [
      about?.accessibility,
      about?.faq,
      about?.legal,
      about?.nondiscrimination,
      about?.privacy,
      about?.rebrandingAlertFaq,
      about?.visitWebsite,
      about?.wasteFraudAbuse,
      benefits?.address,
      benefits?.renewal,
      care?.symptomChecker,
      care?.virtualVisit,
      covid?.covidResources,
      myHealthRecords?.myFamilyHealthRecords,
      myHealthRecords?.myFamilyHealthRecordsWebview,
      providerFinder?.rateProvider,
      providerFinder?.viewProviderReviews,
    ];
    return Promise.resolve(!this.isOneOf(url, publicPages));
  }

  protected async resolveSsoUrl(url: string, params: WebviewUrlParams | undefined): Promise<WebviewSource> {
    const token = this.sessionHandler.authToken;
    // Not awaited: the page's address is returned without waiting for the cookie, and the token
    // also goes in the header below. A failed store is logged inside the method.
    void this.setCookiesForWebviews({ useWebkit: true }, url, token);
    // The cookie lasts a quarter of an hour, and the page may stay open for longer.
    this.sessionHandler.onKeptAlive = () =>
      void this.setCookiesForWebviews({ useWebkit: true }, url, this.sessionHandler.authToken);
    const address = setDynamicUrlParams(url, params);
    return Promise.resolve({
      uri: this.isPortalDeeplink(url) ? this.appendSpanishLanguageParam(address) : address,
      headers: token ? { [TOLVA_TOKEN]: token } : undefined,
    });
  }

  async setCookiesForWebviews({ useWebkit }: { useWebkit?: boolean }, url: string, token?: string): Promise<void> {
    // resolveUrl has checked this already, but the method is public and must not store the token
    // for a foreign address.
    if (!this.serviceProvider.isOwnHost(url)) return;
    try {
      // A failure here is only a warning, so the page can still open with the token in its header.
      await storeWebviewCookies(url, { [TOLVA_TOKEN]: token }, useWebkit);
    } catch (error) {
      this.businessContext.logger.warn('Could not store the web view cookies', { error });
    }
  }

  /** The page at which the brand's portal takes the app's session over. */
  async getPortalDeeplinkBootstrapURI(): Promise<string> {
    const bootstrapUrl = this.serviceConfig.baseUrl + BOOTSTRAP_PATH;
    // Visitor information is optional: if adding it fails, the plain address is used and the error
    // is logged remotely.
    const url = await marketingIdentity.appendVisitorInfo(bootstrapUrl).catch((error: unknown) => {
      this.businessContext.logger.error('Adobe AEPIDentify Failure', { error, remote: true });
      return bootstrapUrl;
    });
    const portalDomain = this.getPortalDeeplinkBootstrapDomainReplacement();
    return portalDomain ? url.replace(MAKER_PORTAL_DOMAIN, portalDomain) : url;
  }

  private appendSpanishLanguageParam(url: string): string {
    const { enabledFeatures, state } = this.businessContext;
    const language = state.current.appLocale;
    // Needs both the es-US locale and the feature. A language already in the address is kept.
    return language === 'es-US' && enabledFeatures.has(CoreFeatures.SPANISH_SSO)
      ? addMissingParams(url, { language })
      : url;
  }

  private async getSsoAscaUrl(): Promise<string> {
    // A failed call is not caught here, so it rejects resolveUrl too.
    const { samlUrl, ssoParameters = {} } = await this.serviceProvider.callService(GET_SSO_ASCA);
    return injectQueryParams(samlUrl, ssoParameters);
  }

  private buildUriWithZipCode(providerType: ProviderFinder.ProviderTypeCode): string | undefined {
    const home = this.businessContext.state.current.memberContext.profile?.addresses?.[AddressType.HOME];
    const link = this.getPlanCodeSpecificSsoLinks();
    // A zip code of " 78702-1234" is trimmed and cut to "78702". Without a home address the link
    // is still returned, just not narrowed.
    return link && getUrlWithZipcodeAndProviderType(link, providerType, home?.zipCode?.trim().slice(0, 5));
  }

  /** The plan's provider search. A link that names no plan is narrowed by the prefix of the member's card. */
  private getPlanCodeSpecificSsoLinks(): string | undefined {
    const link = this.businessContext.getAppConfig().externalUrls.care?.reroRaro;
    // Takes three capitals at the very start of the id, so "TLV123" gives "TLV". An id that starts
    // otherwise gives no prefix, and the link stays as configured.
    const alphaPrefix = this.businessContext.state.current.memberContext.profile?.ids?.HCID?.match(/^[A-Z]{3}/)?.[0];
    return link && alphaPrefix && !link.includes('alphaprefix=') ? appendAlphaPrefix(link, alphaPrefix) : link;
  }
}

function appendAlphaPrefix(url: string, alphaprefix: string): string {
  // The client goes along with the prefix because getUrlWithZipcodeAndProviderType wants a client
  // or brand beside the prefix before it adds a zip code.
  return addMissingParams(url, { alphaprefix, client: TOLVA_SEARCH_CLIENT });
}

function getUrlWithZipcodeAndProviderType(url: string, provtype: string, zipcode: string | undefined): string {
  const isPlanSearch = url.includes('alphaprefix=') && /client=|brand=/.test(url);
  // Zip code and provider type are added together or not at all.
  return zipcode && isPlanSearch ? injectQueryParams(url, { zipcode, provtype }) : url;
}
