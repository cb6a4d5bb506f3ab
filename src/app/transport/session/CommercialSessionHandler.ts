/*
 * Keeps the session of a commercial member and decides which headers an endpoint gets. Answers
 * come in through handleSession, which stores tokens, challenge, brand and cookies;
 * getSessionHeaders reads them back for later requests. The session cookies are also handed on to
 * the engagement configuration and to the web views, where they are stored again whenever the
 * language changes, until logout. A login starts from an empty state, and clearSession returns to
 * it, so a new piece of session state has to be reset there too.
 */
import { AppEvent, AuthEvent, eventBus, type Subscription } from '@core/events';
import { Analytics, Brand } from '@core/models';
import type { EndpointTable, ServiceEndpoint } from '@core/service';
import { getStringProp, hasProp, isDefined } from '@core/utils';
import { settings } from '@platform/settings';
import { OKTA_CREATE_DIGITAL_ACCOUNT, UPDATE_TERMS_OF_USE } from '@sdks/auth/contract';

import type { ServiceConfig } from '../config/ServiceConfig';
import { ENGAGEMENT_API } from '../endpoints';
import { setEngagementSessionParams, type EngagementSessionParams } from '../engagementServiceConfig';
import type { TransportHost } from '../TransportHost';
import {
  CHALLENGE_CHECKS,
  CHALLENGE_REQUESTS,
  LOGINS,
  MEMBER_SEARCHES,
  PASSWORD_RESETS,
  RECOVERY_CODE_CHECKS,
  SESSION_ENDPOINTS,
} from './endpointGroups';
import { hasBrandCode, is2FAChallengeResponse, toTwoFactorContext, type TwoFactorContext } from './sessionAnswers';
import type { SessionAnswer, SessionHandler, SessionHeaders } from './SessionHandler';
import { parseSetCookie, storeWebviewCookies } from './webviewCookies';

interface Credentials {
  /**
   * The session token, or during a recovery or registration the token of its latest step.
   */
  jwtToken?: string;
  /** Lets a member whose login is interrupted (terms of use) finish it. */
  publicJwtToken?: string;
  resetToken?: string;
  twoFactorContext?: TwoFactorContext;
  brandCodes?: string[];
  emulated?: boolean;
}

const bearer = (token: string | undefined) => token && `Bearer ${token}`;

export class CommercialSessionHandler implements SessionHandler {
  private credentials: Credentials = {};
  /**
   * Holds the last value for a cookie name. A Map keeps the order of insertion, which is also the
   * order in the cookie header.
   */
  private readonly cookieJar = new Map<string, string>();
  private languageSubscription?: Subscription;
  private logoutSubscription?: Subscription;

  constructor(
    private readonly businessContext: TransportHost,
    private readonly endpointConfig: EndpointTable,
    private readonly serviceConfig: ServiceConfig,
  ) {}

  get hasSession(): boolean {
    return this.credentials.jwtToken !== undefined;
  }

  /**
   * Gives for example "session=abc; SMSESSION=def". An empty jar gives undefined, so that no
   * cookie header is sent.
   */
  private get sessionCookies(): string | undefined {
    return Array.from(this.cookieJar, ([name, value]) => `${name}=${value}`).join('; ') || undefined;
  }

  /**
   * The first rule that matches wins, so their order matters: the special endpoints come first,
   * and what remains gets the session token and the cookies.
   */
  getSessionHeaders(endpoint: ServiceEndpoint): SessionHeaders {
    // The engagement API is not looked up in the table. With no options it falls through to the
    // full session at the end.
    const options = endpoint === ENGAGEMENT_API ? {} : endpoint.getOptions(this.endpointConfig);
    const { brandCodes, jwtToken, publicJwtToken, resetToken, twoFactorContext } = this.credentials;
    // To pass a challenge, its own token comes first. For the steps after it the preference is
    // reversed below.
    const challenge = bearer(twoFactorContext?.token ?? jwtToken);
    // Not every step brings a token of its own.
    const passedChallenge = bearer(jwtToken ?? twoFactorContext?.token);

    // Stands before the check for noAuthentication, so a search gets its brand header even if its
    // row has that flag.
    if (MEMBER_SEARCHES.has(endpoint)) return { 'meta-brandcd': this.getBrandCode() };
    if (options.noAuthentication) return {};
    if (options.veltraceAuthentication) return this.getProviderDataHeaders(endpoint);
    if (CHALLENGE_REQUESTS.has(endpoint)) return { 'meta-brandcd': this.getBrandCode(), authorization: challenge };
    if (RECOVERY_CODE_CHECKS.has(endpoint)) return { authorization: challenge, webGuid: twoFactorContext?.webguid };
    if (CHALLENGE_CHECKS.has(endpoint)) return { authorization: challenge };
    if (endpoint === OKTA_CREATE_DIGITAL_ACCOUNT) return { authorization: passedChallenge };
    if (PASSWORD_RESETS.has(endpoint)) {
      return { 'meta-brandcd': this.getBrandCode(), 'x-reset-id': resetToken, authorization: passedChallenge };
    }
    if (endpoint === UPDATE_TERMS_OF_USE) {
      return { authorization: bearer(publicJwtToken ?? jwtToken), 'meta-brandcd': brandCodes?.[0] };
    }
    // While a public token is held, a cold endpoint gets it, without the session cookies. With no
    // public token it is treated like the rest and gets the session token.
    if (publicJwtToken && options.cold) return { authorization: bearer(publicJwtToken) };
    return { authorization: bearer(jwtToken), cookie: this.sessionCookies };
  }

  /**
   * These endpoints take the session token as x-clientauth instead of authorization, along with
   * the member's identity. Without a primary id or an encrypted username it throws rather than
   * return incomplete headers.
   */
  private getProviderDataHeaders(endpoint: ServiceEndpoint): SessionHeaders {
    const { brand, encryptedUsername, profile } = this.businessContext.state.current.memberContext;
    if (!profile?.primaryId || !encryptedUsername) {
      throw new Error(`Missing required memberContext data for PF endpoint ${endpoint.configKey}`);
    }
    return {
      cookie: this.sessionCookies,
      mbruid: profile.primaryId,
      'meta-brandcd': brand?.primaryBrand,
      'meta-clientapp': 'ReroRaro',
      'x-clientauth': bearer(this.credentials.jwtToken),
      'x-correlationid': this.businessContext.analyticsData?.[Analytics.PERSONALIZED_SESSION_ID],
      'x-smuniversalid': encryptedUsername,
    };
  }

  /** Takes the tokens, a challenge and the brand from the body, and the cookies. */
  handleSession(endpoint: ServiceEndpoint, { setCookies }: SessionAnswer, body: unknown): void {
    // The body of an unrelated endpoint may hold a jwtToken too, which must not replace the
    // session's.
    if (!SESSION_ENDPOINTS.has(endpoint)) return;
    // An abandoned registration, recovery or login must leave nothing to the member who signs in next.
    if (LOGINS.has(endpoint)) {
      this.clearSession();
      this.credentials.emulated = hasProp(body, 'emulation') && Boolean(body.emulation);
    }

    // Read after clearSession, which puts a new object in place: a reference taken before it would
    // write to the discarded one.
    const { credentials } = this;
    // An empty string counts as absent, so an empty jwtToken next to the token "proven" stores
    // "proven".
    const read = (name: string) => getStringProp(body, name) || undefined;
    const isChallenge = is2FAChallengeResponse(body);
    // The steps of a recovery or a registration call it just `token`. A challenge's serves only to pass it, and whoever
    // is challenged is not the one whom an earlier token was for.
    credentials.jwtToken = read('jwtToken') ?? (isChallenge ? undefined : (read('token') ?? credentials.jwtToken));
    credentials.publicJwtToken = read('publicJwtToken') ?? credentials.publicJwtToken;
    credentials.resetToken = read('recoverCredentialsToken') ?? (isChallenge ? undefined : credentials.resetToken);
    if (isChallenge) credentials.twoFactorContext = toTwoFactorContext(body);
    // A member found without a challenge is not the one whom an earlier challenge was for.
    else if (hasProp(body, 'threatType')) credentials.twoFactorContext = undefined;
    if (hasBrandCode(body)) credentials.brandCodes = body.brandCd;

    // A cookie set to nothing, as in "session=; Max-Age=0", is withdrawn by the back end and
    // leaves the jar. Headers that cannot be parsed are skipped.
    for (const { name, value } of setCookies.map(parseSetCookie).filter(isDefined)) {
      if (value) this.cookieJar.set(name, value);
      else this.cookieJar.delete(name);
    }
    // Also runs when this answer set no cookie but the jar still holds some, so the web view
    // cookies get a new expiry.
    if (this.cookieJar.size > 0) this.handleSessionParamsAndCookies({ ...this.webSession, useWebkit: true });
  }

  clearSession(): void {
    this.credentials = {};
    this.cookieJar.clear();
    this.stopRenewingCookies();
    setEngagementSessionParams({});
  }

  /**
   * Follows the challenge that is held, not the stored brand codes, and falls back to QOVRT
   * without one.
   */
  getBrandCode(): string {
    return this.credentials.twoFactorContext?.brandCd?.[0] ?? Brand.QOVRT;
  }

  /** Tells the web portal who is signed in, in which language, and whether a representative acts for them. */
  getVrekCookie(language?: string): string {
    const { appLanguage, memberContext } = this.businessContext.state.current;
    // JSON.stringify leaves out undefined fields, so a session that is not emulated has no e. Both
    // maria and ~maria give ~maria.
    return JSON.stringify({
      e: this.credentials.emulated ? settings.emulationMarker : undefined,
      u: memberContext.username ? `~${memberContext.username.replace(/^~/, '')}` : undefined,
      cl: language ?? appLanguage,
    });
  }

  /**
   * A failure to store is logged and not passed on, so callers can let the promise go.
   */
  async setCookiesForWebviews({ language, useWebkit }: { language?: string; useWebkit?: boolean }): Promise<void> {
    const { oidcToken, smSession, session } = this.webSession;
    const values = {
      mod_auth_openidc_session: oidcToken,
      SMSESSION: smSession,
      session,
      'vrek-cookie': this.getVrekCookie(language),
    };
    try {
      await storeWebviewCookies(this.serviceConfig.baseUrl, values, useWebkit);
    } catch (error) {
      this.businessContext.logger.warn('Could not store the web view cookies', { error });
    }
  }

  handleSessionParamsAndCookies({
    session,
    smSession,
    oidcToken,
    useWebkit,
  }: EngagementSessionParams & { useWebkit?: boolean }): void {
    // The pair comes first and needs both halves. With neither the pair nor a session cookie, the
    // earlier parameters stay as they are.
    if (smSession && oidcToken) setEngagementSessionParams({ oidcToken, smSession });
    else if (session) setEngagementSessionParams({ session });

    void this.setCookiesForWebviews({ useWebkit });
    // Answers come through here repeatedly, so the earlier subscriptions go first. Otherwise one
    // change of language would store the cookies several times.
    this.stopRenewingCookies();
    this.languageSubscription = eventBus.on(AppEvent.CHANGE_LANGUAGE, (language) => {
      void this.setCookiesForWebviews({ useWebkit, language });
    });
    this.logoutSubscription = eventBus.once(AuthEvent.LOGOUT, () => this.stopRenewingCookies());
  }

  private get webSession(): EngagementSessionParams {
    return {
      oidcToken: this.cookieJar.get('mod_auth_openidc_session'),
      smSession: this.cookieJar.get('SMSESSION'),
      session: this.cookieJar.get('session'),
    };
  }

  private stopRenewingCookies(): void {
    this.languageSubscription?.remove();
    this.logoutSubscription?.remove();
  }
}
