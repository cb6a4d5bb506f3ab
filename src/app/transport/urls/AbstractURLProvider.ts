/*
 * Turns the text a screen asks to open into an address, with session headers where the page needs
 * them. resolveUrl looks the text up as a key, fills in the host, and then treats the page as
 * public, as one for the system browser, or as an in-app page. An in-app page is signed on only if
 * it is on an own host and isSsoUrl agrees. Subclasses supply the session through resolveSsoUrl
 * and can override getUri and isSsoUrl to change the choice.
 */
import { getWebviewUrl, type AppConfig } from '@context/shared/appConfig';
import type { WebviewSource, WebviewUrlParams, WebviewUrlProvider } from '@core/host';
import { WebviewURLConfig, type Language } from '@core/models';
import { ClaimsUrlConfig } from '@sdks/claims/contract';
import { ColdStateURLConfig } from '@sdks/coldstate/contract';

import type { ServiceConfig } from '../config/ServiceConfig';
import type { TavrinServiceProvider } from '../provider/TavrinServiceProvider';
import type { TransportHost } from '../TransportHost';
import { isPublicUrl } from './urlKeys';
import { addMissingParams, setDynamicUrlParams } from './urlParams';

export interface URLProviderHost extends TransportHost {
  getAppConfig(): AppConfig;
}

/** These pages open in the system browser, where no session follows and no app frames them. */
const OUTSIDE_PAGES = new Set<string>([
  ClaimsUrlConfig.NON_KVRS_CLAIM_SUBMISSION_REQUIREMENTS,
  ClaimsUrlConfig.NON_KVRS_MEDICAL_FORM,
  ColdStateURLConfig.BABEL_SHEET,
  ColdStateURLConfig.VISIT_WEBSITE,
  WebviewURLConfig.HOT_STATE_BABEL_SHEET,
]);

/** Turns a URL key, or an address, into what the in-app browser loads. */
export abstract class AbstractURLProvider<TSessionHandler = unknown> implements WebviewUrlProvider {
  readonly initialLanguage: Language;

  constructor(
    protected readonly businessContext: URLProviderHost,
    protected readonly serviceConfig: ServiceConfig,
    protected readonly serviceProvider: TavrinServiceProvider,
    protected readonly sessionHandler: TSessionHandler,
  ) {
    // Read once at construction, so a later change of the app's language does not show here.
    this.initialLanguage = businessContext.state.current.appLanguage;
  }

  /** The answer's address carries each of `params` once: callers do not add them again. */
  async resolveUrl(keyOrUrl: string, params?: WebviewUrlParams): Promise<WebviewSource> {
    const configured = await this.getUri(keyOrUrl);
    const url = this.withHost(configured ?? keyOrUrl);
    if (configured && isPublicUrl(keyOrUrl)) return this.resolvePublicUrl(url, params);
    if (OUTSIDE_PAGES.has(keyOrUrl)) return { uri: url, headers: { portalUrl: url } };

    // The host check comes first: an address elsewhere never reaches resolveSsoUrl, and so gets
    // its parameters but no session.
    const isSignedOn = this.serviceProvider.isOwnHost(url) && (await this.isSsoUrl(url));
    const source = isSignedOn
      ? await this.resolveSsoUrl(url, params, keyOrUrl)
      : { uri: setDynamicUrlParams(url, params) };
    // Parameters already in the address are skipped by name, so a subclass may add them itself or
    // leave them to this line.
    return { ...source, uri: addMissingParams(source.uri, params) };
  }

  /** The URL configured for a key; nothing for any other text. */
  getUri(key: string): Promise<string | undefined> {
    return Promise.resolve(getWebviewUrl(key, this.businessContext.getAppConfig()));
  }

  isSsoUrl(url: string): Promise<boolean> {
    const { myHealthRecords } = this.businessContext.getAppConfig().externalUrls;
    const isOpen =
      this.isOneOf(url, [myHealthRecords?.myFamilyHealthRecords]) ||
      url.endsWith('providerSSO') ||
      url.endsWith('/dam/images/') ||
      url.includes('/fad/assets/documents/');
    return Promise.resolve(!isOpen);
  }

  protected resolvePublicUrl(url: string, params?: WebviewUrlParams): WebviewSource {
    return { uri: addMissingParams(setDynamicUrlParams(url, params), params) };
  }

  /** Only ever asked for an address on one of our hosts. */
  protected abstract resolveSsoUrl(
    url: string,
    params: WebviewUrlParams | undefined,
    key: string,
  ): Promise<WebviewSource>;

  protected isOneOf(url: string, configuredUrls: (string | undefined)[]): boolean {
    // The address has its host filled in by now, so the configured one needs the same before
    // comparing. The match is exact: an extra query or slash defeats it.
    return configuredUrls.some((configured) => configured !== undefined && this.withHost(configured) === url);
  }

  private withHost(url: string): string {
    // The slash after the placeholder goes with it because baseUrl ends in one. A function as
    // replacement keeps a "$" in baseUrl literal.
    return url.replace(/\{host\}\/?/, () => this.serviceConfig.baseUrl);
  }
}
