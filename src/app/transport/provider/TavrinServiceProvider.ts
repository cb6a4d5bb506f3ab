import { whileUnderWay } from '@core/device';
import { isAnswerLost, type ServiceError } from '@core/errors';
import { AuthEvent, CommonModalEvent, DebugEvent, eventBus } from '@core/events';
import { CoreFeatures } from '@core/features';
import type { Logger } from '@core/host';
import { afterLogout, forThisMember, watchMember } from '@core/lifecycle';
import { isOwnHost, maskSecrets } from '@core/safety';
import {
  type CallServiceOptions,
  type EndpointOptions,
  type EndpointTable,
  type ServiceEndpoint,
  type ServiceProvider,
  settleByRepeating,
} from '@core/service';
import { appendQuery, consoleLog, isDefined, lowercaseKeys, setServerTime } from '@core/utils';
import { showAlert } from '@platform/alert';
import { cookies } from '@platform/cookies';
import { httpFetch, MultipartForm, type HttpResponse } from '@platform/http';
import { originalUrl, outsideUrl, settings } from '@platform/settings';

import type { ServiceConfig } from '../config/ServiceConfig';
import { ENGAGEMENT_API, FETCH_BLOB, OKTA_LOGOUT } from '../endpoints';
import { getEngagementMock } from '../engagementMocks';
import { setEngagementFetchApi, type EngagementRequest } from '../engagementServiceConfig';
import { mockTable } from '../mockTable';
import { hasPinningFailed } from '../pinning';
import { SESSION_STARTS } from '../session/endpointGroups';
import type { SessionHandler } from '../session/SessionHandler';
import type { TransportHost } from '../TransportHost';
import { askAgainOnReturn } from './askAgainOnReturn';
import { listOwnHosts } from './ownHosts';
import { isAllowedInEmulation, joinUrl, serializeBody, type FetchParams, type RequestBody } from './request';
import { cannedResponse, getResponseBody, judged, normalizeHeaders, withoutNulls } from './responseBody';
import { connectionError, minimumVersionError, refusalError } from './serviceErrors';

/** Counts the sessions that have begun or ended, on either line, so that a late answer cannot touch the next one. */
let sessionNumber = 0;

type Exchange = { error?: undefined; response: HttpResponse } | { error: ServiceError; response?: HttpResponse };

/** The one door through which the app talks to its back ends. */
export abstract class TavrinServiceProvider implements ServiceProvider {
  constructor(
    protected readonly businessContext: TransportHost,
    private readonly endpointConfig: EndpointTable,
    protected readonly serviceConfig: ServiceConfig,
    private readonly serviceConfigCold: ServiceConfig,
    private readonly sessionHandler: SessionHandler,
  ) {
    setEngagementFetchApi((url, request) => this.engagementFetchApi(url, request));
  }

  protected get logger(): Logger {
    return this.businessContext.logger;
  }

  /** The addresses of the line's back ends, which also have the pages of its member portal. */
  getHosts(): string[] {
    return [this.serviceConfig, this.serviceConfigCold].flatMap(({ hosts }) => hosts);
  }

  /** Whether a request or a web page at this address may be given the member's credentials. */
  isOwnHost(url: string): boolean {
    const ownHosts = listOwnHosts([this.serviceConfig, this.serviceConfigCold], this.endpointConfig);
    return isOwnHost(originalUrl(url), ownHosts);
  }

  async callService<TResponse>(
    endpoint: ServiceEndpoint<TResponse>,
    body?: unknown,
    options?: CallServiceOptions,
  ): Promise<TResponse> {
    // Endpoints are shared, so their parameters are read before the first wait.
    const key = endpoint.configKey;
    const query = endpoint === FETCH_BLOB ? '' : appendQuery('', endpoint.getParams() ?? []).replace('?', ' ');
    const fetchParams = await this.getFetchParams(endpoint, body, options);
    const { headers, method, url } = fetchParams;
    if (!settings.isReleaseBuild) this.logger.debug(`FETCH PARAMS ${key}`, maskSecrets({ headers, method, url }));

    const endpointOptions = endpoint.getOptions(this.endpointConfig);
    this.refuseInEmulation(method, endpointOptions);

    if (!settings.isReleaseBuild) eventBus.emit(DebugEvent.TOAST, `📲 ${key}${maskSecrets(query)}`);
    const requestBody = serializeBody(method, body);
    this.logRequest(`making service call ${key}`, fetchParams, requestBody);
    if (this.businessContext.state.current.mockMode)
      return endpoint.asResponse(this.getMockData(endpoint, requestBody));

    const response = this.getResponse(endpoint, fetchParams, requestBody);
    const isForEveryone = options?.isAboutPhone || endpointOptions.cold || endpointOptions.noAuthentication;
    return endpoint.asResponse(await (isForEveryone ? response : forThisMember(response)));
  }

  /**
   * Drops every credential and cookie, and has the back end and the identity provider end the session. It does not wait
   * for their answer, because the next login waits for it. Never rejects.
   */
  async endSession(): Promise<void> {
    const farewell = this.sessionHandler.hasSession && !this.businessContext.state.current.mockMode;
    const request = farewell ? this.buildFetchParams(OKTA_LOGOUT, this.getUrl(OKTA_LOGOUT), {}, {}) : undefined;
    sessionNumber++;
    this.sessionHandler.clearSession();
    const onFailure = (error: unknown) => this.logger.warn('The session could not be ended cleanly', { error });
    if (request) {
      // Not through `doFetch`: the 401 of a session that had expired is no failure here.
      httpFetch(request.url, { ...request, body: '{}', timeoutMs: request.timeoutInterval }).catch(onFailure);
    }
    await this.clearCookies();
  }

  /** Those of the web views, too. Each of our own pages gets new ones. Never rejects. */
  async clearCookies(): Promise<void> {
    await cookies.clearAll().catch((error: unknown) => this.logger.warn('The cookies could not be cleared', { error }));
  }

  protected logError(endpoint: ServiceEndpoint, error: ServiceError): void {
    const message = `error in service call ${endpoint.configKey}`;
    if (error.status === 404) this.logger.warn(message, maskSecrets({ error }));
    else this.logger.error(message, maskSecrets({ error, remote: true }));
  }

  private isForbidden(method: string, options: EndpointOptions): boolean {
    return (
      Boolean(this.businessContext.state.current.memberContext.emulation) && !isAllowedInEmulation(method, options)
    );
  }

  private refuseInEmulation(method: string, options: EndpointOptions): void {
    if (!this.isForbidden(method, options)) return;
    showAlert('Only GET calls for emulated users!');
    throw new Error('non-whitelisted updated call for emulated user');
  }

  private configOf(endpoint: ServiceEndpoint): ServiceConfig {
    return endpoint.getOptions(this.endpointConfig).cold ? this.serviceConfigCold : this.serviceConfig;
  }

  private getUrl(endpoint: ServiceEndpoint): string {
    const blobUrl = endpoint === FETCH_BLOB ? endpoint.getParams()?.get('url') : undefined;
    return joinUrl(
      this.configOf(endpoint).baseUrl,
      blobUrl ? String(blobUrl) : this.getPath(endpoint.getEndpoint(this.endpointConfig)),
    );
  }

  /** Where the line's back end has the operation of this path. */
  protected getPath(path: string): string {
    return path;
  }

  private async getFetchParams(
    endpoint: ServiceEndpoint,
    body: unknown,
    options?: CallServiceOptions,
  ): Promise<FetchParams> {
    const url = this.getUrl(endpoint);
    if (SESSION_STARTS.has(endpoint)) await afterLogout();
    const dynamicHeaders = await this.configOf(endpoint).getDynamicEndpointHeaders(endpoint);
    return {
      ...this.buildFetchParams(endpoint, url, body, dynamicHeaders),
      onUploadProgress: options?.onUploadProgress,
    };
  }

  private buildFetchParams(
    endpoint: ServiceEndpoint,
    url: string,
    body: unknown,
    dynamicHeaders: Record<string, string>,
  ): FetchParams {
    const config = this.configOf(endpoint);
    const headers = lowercaseKeys({
      ...(!endpoint.getOptions(this.endpointConfig).noCommonHeaders && lowercaseKeys(config.headers)),
      ...(typeof body === 'object' && { 'content-type': 'application/json' }),
      ...lowercaseKeys(endpoint.getHeaders(this.endpointConfig)),
      ...dynamicHeaders,
      ...this.getSessionHeaders(endpoint, url),
    });
    // The platform sets the multipart type together with its boundary.
    if (body instanceof MultipartForm) delete headers['content-type'];
    return { url, method: endpoint.getMethod(this.endpointConfig), headers, timeoutInterval: config.timeoutInterval };
  }

  private getSessionHeaders(endpoint: ServiceEndpoint, url: string): Record<string, string> {
    if (!this.isOwnHost(url)) return {};
    const headers = Object.entries(lowercaseKeys(this.sessionHandler.getSessionHeaders(endpoint)));
    return Object.fromEntries(headers.filter((header): header is [string, string] => isDefined(header[1])));
  }

  private getMockData({ configKey }: ServiceEndpoint, body: RequestBody): unknown {
    this.logger.info(`Hitting mock service for ${configKey}`);
    const { business } = this.businessContext;
    const byLine = mockTable[configKey];
    if (!byLine || !(business in byLine)) throw new Error(`No mock answer for ${configKey} on the ${business} line`);
    const answer = byLine[business];
    const response: unknown =
      typeof answer === 'function' ? answer(typeof body === 'string' ? body : undefined) : answer;
    if (!settings.isReleaseBuild) this.logger.info(`Mock ${configKey} response: `, maskSecrets({ response }));
    return response;
  }

  private async getResponse(endpoint: ServiceEndpoint, fetchParams: FetchParams, body: RequestBody): Promise<unknown> {
    // Whoever begins has given up what was begun before.
    if (SESSION_STARTS.has(endpoint)) sessionNumber++;
    const speaksForSession = this.watchSession(fetchParams.url);
    const send = () => this.doFetch(endpoint, fetchParams, body);
    const options = endpoint.getOptions(this.endpointConfig);
    const ask = () => (options.isRepeatable ? settleByRepeating(send) : send());
    const isHarmlessTwice = options.isRepeatable || isAllowedInEmulation(fetchParams.method, options);
    const response = await (isHarmlessTwice ? askAgainOnReturn(ask) : ask());
    return this.handleResponse(endpoint, response, speaksForSession);
  }

  /**
   * Gives the test of whether the answer to a request that leaves now may still renew or end the session. After a
   * family switch it may not: it would bring back the last member's token. Nor may a host that we were redirected to.
   */
  private watchSession(url: string): (response: HttpResponse) => boolean {
    const startedIn = sessionNumber;
    const hasMemberLeft = watchMember();
    return (response) =>
      startedIn === sessionNumber && !hasMemberLeft() && this.isOwnHost(url) && this.isOwnHost(response.url);
  }

  private async doFetch(endpoint: ServiceEndpoint, fetchParams: FetchParams, body: RequestBody): Promise<HttpResponse> {
    const { error, response } = await this.exchange(endpoint, fetchParams, body);
    if (error) throw error;
    return response;
  }

  /** A refusal comes with both: the answer, and the error that it means. */
  private async exchange(endpoint: ServiceEndpoint, fetchParams: FetchParams, body: RequestBody): Promise<Exchange> {
    const { url, timeoutInterval, ...request } = fetchParams;
    const speaksForSession = this.watchSession(url);
    const keptNulls = this.endpointConfig[endpoint.configKey]?.options?.keepsNull;
    const outcome = await httpFetch(outsideUrl(url), { ...request, body, timeoutMs: timeoutInterval })
      .then((answer) => judged(withoutNulls(answer, keptNulls), request.method))
      .then(
        (response) => ({ response }),
        (cause: unknown) => ({ error: connectionError(cause) }),
      );
    if ('response' in outcome && outcome.response.ok) {
      if (this.isOwnHost(url)) setServerTime(outcome.response.headers.get('date'));
      return outcome;
    }

    const error = 'error' in outcome ? outcome.error : await this.getServiceError(outcome.response);
    // Most areas have no published texts, so this is the usual answer at every start and not worth a stack trace.
    if (error.status === 404 && endpoint.configKey === 'GET_CONTENT') return { error };
    // Many operations say "none" with a 404.
    this.logger[error.status === 404 ? 'warn' : 'error'](
      'error in service call',
      maskSecrets({ error, status: error.status, url, pinningFailed: hasPinningFailed(url) }),
    );
    this.logError(endpoint, error);
    if (error.status === 401 && 'response' in outcome && speaksForSession(outcome.response))
      this.handleUnauthorized(error);
    return { ...outcome, error };
  }

  private async getServiceError(response: HttpResponse): Promise<ServiceError> {
    const { headers, status } = response;
    const minimumAppVersion = status === 400 ? headers.get('minimum-app-version') : null;
    if (!minimumAppVersion) return refusalError(response);
    this.logger.error('minimum supported app version service error', { minimumAppVersion, remote: true, status });
    return minimumVersionError(minimumAppVersion);
  }

  private handleUnauthorized(error: ServiceError): void {
    const { enabledFeatures, state } = this.businessContext;
    if (!state.current.loggedIn || !enabledFeatures.has(CoreFeatures.AUTO_LOGOUT_UNAUTHORIZED)) return;
    this.logger.error('auto-logout by API 401 response', maskSecrets({ error, session: true, remote: true }));
    eventBus.emit(CommonModalEvent.SHOW, {
      preset: 'sessionExpired',
      onDismiss: () => eventBus.emit(AuthEvent.LOGOUT, { userInteraction: false }),
    });
  }

  private async handleResponse(
    endpoint: ServiceEndpoint,
    response: HttpResponse,
    renewsSession: (response: HttpResponse) => boolean,
  ): Promise<unknown> {
    const message = `completed request: ${endpoint.configKey}`;
    try {
      const body = await getResponseBody(response);
      if (renewsSession(response)) this.sessionHandler.handleSession(endpoint, response, body);
      if (!settings.isReleaseBuild) {
        const bodyString = JSON.stringify(maskSecrets(body));
        this.logResponse(message, response, bodyString);
        this.logger.info(`parsed response body: ${endpoint.configKey} ${bodyString}`);
      }
      return body;
    } catch (cause) {
      consoleLog.warn('response body not parseable or something failed in session handler');
      this.logResponse(message, response);
      const error = connectionError(cause);
      this.logger.error('error in service call', maskSecrets({ error, status: 0, url: response.url }));
      throw error;
    }
  }

  /** The road of the engagement area's generated clients, which read status and body themselves. */
  private async engagementFetchApi(
    url: string,
    { allowedInEmulation, body, headers, isRepeatable, method = 'GET', unattended }: EngagementRequest,
  ): Promise<HttpResponse> {
    if (unattended && this.isForbidden(method, { allowedInEmulation })) return cannedResponse(url);
    this.refuseInEmulation(method, { allowedInEmulation });
    const fetchParams: FetchParams = {
      url,
      method,
      headers: {
        ...lowercaseKeys(headers ?? {}),
        ...lowercaseKeys(this.serviceConfig.headers),
        ...this.getSessionHeaders(ENGAGEMENT_API, url),
      },
      timeoutInterval: this.serviceConfig.timeoutInterval,
    };
    this.logRequest('making service call from engagement sdk', fetchParams, body);
    const { appLanguage, mockMode } = this.businessContext.state.current;
    if (mockMode) {
      const mockRequest = { body, business: this.businessContext.business, language: appLanguage, method, url };
      return cannedResponse(url, getEngagementMock(mockRequest));
    }
    const hasMemberLeft = watchMember();
    const send = () => this.exchange(ENGAGEMENT_API, fetchParams, body);
    const ask = async () => {
      const first = await send();
      const isRepeated = isRepeatable && isAnswerLost(first.error) && !hasMemberLeft();
      const { error, response } = isRepeated ? await send() : first;
      if (!response) throw error;
      return response;
    };
    const isRead = isAllowedInEmulation(method, { allowedInEmulation });
    const settle = () => forThisMember(isRead || isRepeatable ? askAgainOnReturn(ask) : ask());
    const response = await (isRead || unattended ? settle() : whileUnderWay(settle));
    if (!settings.isReleaseBuild) void this.logEngagementResponse(response);
    return response;
  }

  private async logEngagementResponse(response: HttpResponse): Promise<void> {
    const text = await response.text().catch(() => {
      consoleLog.warn('response body not parseable or something failed in session handler');
      return '';
    });
    this.logResponse('completed request for engagement sdk', response, maskSecrets(text));
  }

  private logRequest(message: string, { headers, method, url }: FetchParams, body: RequestBody): void {
    // A store build drops routine lines, so it need not mask them.
    if (!settings.isReleaseBuild) this.logger.info(message, maskSecrets({ url, headers, method, body }));
  }

  private logResponse(message: string, response: HttpResponse, maskedBody?: string): void {
    const { status, url } = response;
    this.logger.info(message, {
      ...maskSecrets({ status, headers: normalizeHeaders(response), url }),
      bodyString: maskedBody,
    });
  }
}
