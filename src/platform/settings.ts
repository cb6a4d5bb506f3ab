// Every build-time setting is read here. The bundler only inlines a literal `process.env.EXPO_PUBLIC_NAME`.

function resolveSandboxUrl(value: string | undefined): string | undefined {
  // In a browser the sandbox serves the app itself, so one build works on any port.
  if (value === 'same-origin') return globalThis.location?.origin;
  return value || undefined;
}

const sandboxUrl = resolveSandboxUrl(process.env.EXPO_PUBLIC_SANDBOX_URL);
const commercialDomain = process.env.EXPO_PUBLIC_COMMERCIAL_DOMAIN || 'tavrin.example';

/** An address on our public site, or on another host of ours. */
export const ownUrl = (path: string, host = 'www') => `https://${host}.${commercialDomain}${path}`;

// The sandbox plays a host for some of the states.
const tolvaStateHosts: string = process.env.EXPO_PUBLIC_TOLVA_STATE_HOSTS || (sandboxUrl ? 'FL,NY,TX,WNY' : '');

export const settings = {
  /** A store build: no debug menu, no mock mode, no bodies in the log. */
  isReleaseBuild: process.env.EXPO_PUBLIC_RELEASE === '1',
  /** The back-end environment that the app starts in until another is chosen. */
  defaultEnvironment: process.env.EXPO_PUBLIC_ENVIRONMENT || 'PROD',
  /** Set when the local sandbox plays every host. */
  sandboxUrl,
  rewardsUrl: process.env.EXPO_PUBLIC_REWARDS_URL || ownUrl('', 'rewards'),
  /** Where the pages and pictures of the find-care web service are. It ends with a slash. */
  findCareUrl: process.env.EXPO_PUBLIC_FIND_CARE_URL || ownUrl('/', 'find-care'),
  /** The outside dental assessment of the one brand that has it. */
  dentalAssessmentUrl: process.env.EXPO_PUBLIC_DENTAL_ASSESSMENT_URL || ownUrl('/start/K7M2QX', 'dental-assessment'),
  /** Where the videos are that are known by an id. */
  videoOrigin: process.env.EXPO_PUBLIC_VIDEO_ORIGIN || 'https://video-host.example',
  /** Where the health-data vendor sends the member once a device is connected. It is never loaded. */
  healthDataRedirectUrl: process.env.EXPO_PUBLIC_HEALTH_DATA_REDIRECT_URL || ownUrl('/validic/oauth2/redirect'),
  /** The system that a browser acts as. */
  browserOs: process.env.EXPO_PUBLIC_BROWSER_OS === 'ios' ? ('ios' as const) : ('android' as const),
  /** The domains below which each line's back ends lie, and the port of the LOCAL environment. */
  commercialDomain,
  tolvaDomain: process.env.EXPO_PUBLIC_TOLVA_DOMAIN || 'tolva.example',
  /** The states whose members' data is held apart from the shared Tolva back end, on a host of the state's own. */
  tolvaStateHosts: tolvaStateHosts.split(',').filter(Boolean),
  /** Below which the micro apps' first back ends lie. */
  microappsDevelopmentDomain: process.env.EXPO_PUBLIC_MICROAPPS_DEVELOPMENT_DOMAIN || 'microapps.example',
  localServicePort: process.env.EXPO_PUBLIC_LOCAL_SERVICE_PORT || '80',
  /** Marks the codes that the plan has given to the answers of a questionnaire. */
  answerCodingSystem: process.env.EXPO_PUBLIC_ANSWER_CODING_SYSTEM || ownUrl('', 'codes'),
  tolvaApiVersion: process.env.EXPO_PUBLIC_TOLVA_API_VERSION || '5.0',
  /** JSON: each back-end URL with its list of "sha256/…" public key pins. */
  certificatePins: JSON.parse(process.env.EXPO_PUBLIC_CERTIFICATE_PINS || '{}') as Record<string, string[]>,
  /** Tells the web portal that a representative acts for the member. */
  emulationMarker: process.env.EXPO_PUBLIC_EMULATION_MARKER || 'Qb7RtKw2LmZs9VeXyDf4Jn==',
  /** The app's registration at the identity provider. */
  loginClientIds: {
    COMMERCIAL: process.env.EXPO_PUBLIC_COMMERCIAL_CLIENT_ID || 'tavrin-commercial',
    TOLVA: process.env.EXPO_PUBLIC_TOLVA_CLIENT_ID || 'tavrin-tolva',
  },
  loginRedirectUri: sandboxUrl
    ? `${sandboxUrl}/login/callback`
    : process.env.EXPO_PUBLIC_LOGIN_REDIRECT_URI || ownUrl('/login/callback'),
  remoteConfigUrl: sandboxUrl ? `${sandboxUrl}/remote-config` : process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL || undefined,
};

export function isSandboxUrl(url: string): boolean {
  return settings.sandboxUrl !== undefined && url.startsWith(`${settings.sandboxUrl}/`);
}

// JSON: the domain of each brand and partner, by the sample domain under which the tables have it. An address stands for
// every page there, and null for a partner whom no member meets.
const partnerDomains: Record<string, string | null> = JSON.parse(process.env.EXPO_PUBLIC_PARTNER_DOMAINS || '{}');

function findPartner(host: string) {
  const sample = Object.keys(partnerDomains).find((domain) => `.${host}`.endsWith(`.${domain}`)) ?? '';
  const real = partnerDomains[sample];
  return real?.startsWith('https:') ? { page: real } : { host: real ? host.slice(0, -sample.length) + real : host };
}

/** The real host of a brand or partner. */
export function partnerHost(host: string): string {
  const { host: real, page } = findPartner(host);
  return real ?? page.split('/')[2] ?? host;
}

/** An outside page as members know it. */
export function partnerUrl(url: string): string {
  const [, host = '', rest = ''] = /^https:\/\/([^/?#]+)(.*)$/is.exec(url) ?? [];
  return host ? (findPartner(host).page ?? `https://${partnerHost(host)}${rest}`) : url;
}

/** The address of an outside web page; in a sandbox run, the sandbox's stand-in for it. */
export function outsideUrl(url: string): string {
  const { sandboxUrl: origin } = settings;
  if (!origin) return partnerUrl(url);
  if (url.startsWith(`${origin}/`)) return url;
  return url.replace(/^https?:\/\//i, `${origin}/web/`);
}

/** The reverse of `outsideUrl`: whose page an address is, which the sandbox's one origin would hide. */
export function originalUrl(url: string): string {
  const standIns = `${settings.sandboxUrl}/web/`;
  return settings.sandboxUrl && url.startsWith(standIns) ? `https://${url.slice(standIns.length)}` : url;
}

// An empty key leaves its vendor switched off. The sandbox accepts any key.
const vendorKey = (value: string | undefined) => value || (sandboxUrl ? 'sandbox' : '');

/** What the vendors issue for this build. */
export const vendorSettings = {
  appStoreId: vendorKey(process.env.EXPO_PUBLIC_APP_STORE_ID),
  chatToken: vendorKey(process.env.EXPO_PUBLIC_CHAT_TOKEN),
  dentalFeeToken: vendorKey(process.env.EXPO_PUBLIC_DENTAL_FEE_TOKEN),
  feedback: {
    android: {
      key: vendorKey(process.env.EXPO_PUBLIC_FEEDBACK_ANDROID_KEY),
      signature: vendorKey(process.env.EXPO_PUBLIC_FEEDBACK_ANDROID_SIGNATURE),
    },
    ios: {
      key: vendorKey(process.env.EXPO_PUBLIC_FEEDBACK_IOS_KEY),
      signature: vendorKey(process.env.EXPO_PUBLIC_FEEDBACK_IOS_SIGNATURE),
    },
  },
  geocodingKey: vendorKey(process.env.EXPO_PUBLIC_GEOCODING_KEY),
  geocodingOrigin: process.env.EXPO_PUBLIC_GEOCODING_ORIGIN || 'https://geocoder.example',
  identityProviderUrl: sandboxUrl
    ? `${sandboxUrl}/oidc/auth`
    : process.env.EXPO_PUBLIC_IDENTITY_PROVIDER_URL || undefined,
  sessionReplayKey: vendorKey(process.env.EXPO_PUBLIC_SESSION_REPLAY_KEY),
  surveyKey: vendorKey(process.env.EXPO_PUBLIC_SURVEY_KEY),
  videoAccountId: vendorKey(process.env.EXPO_PUBLIC_VIDEO_ACCOUNT_ID),
  videoPolicyKey: vendorKey(process.env.EXPO_PUBLIC_VIDEO_POLICY_KEY),
  walletIssuerId: vendorKey(process.env.EXPO_PUBLIC_WALLET_ISSUER_ID),
};
