import {
  ColdServiceConfig,
  CommercialServiceConfig,
  CommercialServiceProvider,
  CommercialSessionHandler,
  CommercialURLProvider,
  endpointTable,
  TolvaServiceConfig,
  TolvaServiceProvider,
  TolvaSessionHandler,
  TolvaURLProvider,
  type TransportAppState,
} from '@app/transport';
import { withDefaults, type BrandConfig } from '@context/shared/appConfig';
import { AuthEvent, eventBus } from '@core/events';
import { Features } from '@core/features';
import { Auth, Business, Environment, TolvaStateCode } from '@core/models';
import { injectQueryParams } from '@core/utils';
import { settings } from '@platform/settings';
import { defaultContent } from '@sdks/auth/content';
import { AuthFeatures, type Credentials } from '@sdks/auth/contract';
import { accountManager } from '@sdks/auth/services/accounts/accountManager';
import { biometricsHelper } from '@sdks/auth/services/accounts/biometricsHelper';
import type { AuthServiceContext } from '@sdks/auth/services/AuthServiceContext';
import { CommercialLoginService } from '@sdks/auth/services/login/CommercialLoginService';
import { TolvaLoginService } from '@sdks/auth/services/login/TolvaLoginService';
import { initialAuthState } from '@sdks/auth/state';
import { generateCodeChallenge, generateRandomString } from '@sdks/auth/utils/pkce';

import { fakeLogger } from './service';

/** Goes through the hosted page as a web view would, and gives the request that the app makes of its redirect. */
export async function hostedLogin(origin: string, business: Business, username: string) {
  const codeVerifier = generateRandomString();
  const jar = new Map<string, string>();
  async function follow(url: string, body?: URLSearchParams): Promise<string> {
    const headers = { cookie: [...jar.values()].join('; ') };
    const response = await fetch(url, { body, headers, method: body ? 'POST' : 'GET', redirect: 'manual' });
    for (const [pair = ''] of response.headers.getSetCookie().map((cookie) => cookie.split(';'))) {
      jar.set(pair.slice(0, pair.indexOf('=')), pair);
    }
    return new URL(response.headers.get('location') ?? '', origin).href;
  }
  const page = await follow(
    injectQueryParams(`${origin}/oidc/auth`, {
      client_id: settings.loginClientIds[business],
      code_challenge: generateCodeChallenge(codeVerifier),
      code_challenge_method: 'S256',
      redirect_uri: `${origin}/login/callback`,
      response_type: 'code',
      scope: 'openid',
      state: 'state-of-this-page-load',
    }),
  );
  const url = await follow(await follow(page, new URLSearchParams({ demo: username })));
  return { source: Auth.Login.SourceType.KEYBOARD, codeVerifier, url } as const;
}

function createHost(business: Business, brandConfig?: BrandConfig) {
  const current: TransportAppState = {
    appLanguage: 'EN',
    appLocale: 'en-US',
    environment: Environment.PROD,
    loggedIn: false,
    memberContext: { business },
    mockMode: false,
  };
  return {
    business,
    state: { current },
    enabledFeatures: new Set<string>(),
    logger: fakeLogger(),
    getAppConfig: () => withDefaults(brandConfig, Environment.PROD),
    getLogsSessionId: () => 'log-session',
  };
}

function connectLine(origin: string, host: ReturnType<typeof createHost>) {
  const commercial = { baseUrl: `${origin}/api/commercial/` };
  const cold = new ColdServiceConfig(host, commercial, endpointTable);
  if (host.business === Business.COMMERCIAL) {
    const config = new CommercialServiceConfig(host, commercial);
    const session = new CommercialSessionHandler(host, endpointTable, config);
    const provider = new CommercialServiceProvider(host, endpointTable, config, cold, session);
    return { config, provider, urls: new CommercialURLProvider(host, config, provider, session) };
  }
  const config = new TolvaServiceConfig(host, {
    baseUrl: `${origin}/api/tolva/`,
    hotStateBaseUrls: { [TolvaStateCode.TX]: `${origin}/api/tolva-tx/` },
    headers: { 'X-MADT-AppVersion': '5.0' },
  });
  const session = new TolvaSessionHandler(endpointTable);
  const provider = new TolvaServiceProvider(host, endpointTable, config, cold, session);
  return {
    config,
    provider,
    urls: new TolvaURLProvider(
      host,
      config,
      provider,
      session,
      () => true,
      () => undefined,
    ),
  };
}

/** One line's real transport and login service, over HTTP to the sandbox at `origin`. */
export function connect(origin: string, business: Business, brandConfig?: BrandConfig) {
  const host = createHost(business, brandConfig);
  const line = connectLine(origin, host);

  const secureItems = new Map<string, unknown>();
  let credentials: Credentials = {};
  const inMemoryCredentialStorage = {
    getCredentials: () => credentials,
    storeCredentials: (next: Credentials) => void (credentials = next),
  };
  const context: AuthServiceContext = {
    content: defaultContent.EN,
    features: new Features(AuthFeatures, []),
    language: 'EN',
    logger: host.logger,
    secureStorage: {
      getSecureData: async (key) => secureItems.get(key),
      resetSecureData: async (key) => void secureItems.delete(key),
      setSecureData: async (key, value) => void secureItems.set(key, value),
    },
    serviceProvider: line.provider,
    setState: () => undefined,
    state: { business, ...initialAuthState },
  };
  const LoginService = business === Business.TOLVA ? TolvaLoginService : CommercialLoginService;
  const loginService = new LoginService(context, { accountManager, biometricsHelper, inMemoryCredentialStorage });

  /** Runs a step of a login with the host listening, as the app state does. */
  async function signInWith(step: () => Promise<void>): Promise<void> {
    const listener = eventBus.on(AuthEvent.LOGIN_SUCCESSFUL, (memberContext) => {
      Object.assign(host.state.current, { loggedIn: true, memberContext });
    });
    await step().finally(listener.remove);
  }

  return {
    ...line,
    context,
    host,
    inMemoryCredentialStorage,
    loginService,
    signInWith,
    signIn: (username: string) =>
      signInWith(async () => loginService.login(await hostedLogin(origin, business, username))),
  };
}
