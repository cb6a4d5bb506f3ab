/*
 * Builds the tables that say which hosts each environment uses, one table for each kind of service
 * configuration. They are filled once, when the module loads, so later changes to the settings do
 * not reach them. The addresses all come from baseUrl(), which picks between the sandbox, the
 * local service and the public hosts.
 */
import { COMMERCIAL_ENVIRONMENTS, TOLVA_ENVIRONMENTS } from '@context/shared/appConfig';
import { Environment } from '@core/models';
import { settings } from '@platform/settings';

export interface EnvironmentServiceConfig {
  /** Ends in "/": paths are appended to it as they are. */
  baseUrl: string;
  sslPinningDisabled?: boolean;
  additionalHosts?: { ENGAGEMENT_DCS_HOST?: string; ENGAGEMENT_SSO_HOST?: string };
}

export interface TolvaEnvironmentServiceConfig extends EnvironmentServiceConfig {
  /**
   * Keyed by the state's code with "MCD" added: "NY" gives the key "NYMCD" and the host label
   * "ny".
   */
  hotStateBaseUrls?: Record<string, string>;
  headers: Record<string, string>;
}

/** The first labels of each environment's public host. */
const SUBDOMAINS: Record<Environment, string> = {
  CI1: 'api.ci1',
  DEMO: 'demo',
  DEMOUAT: 'demo.uat',
  DEV: 'api.dev',
  DR: 'api.dr',
  LOCAL: 'local',
  MO: 'api.mo',
  OFFPROD: 'offline',
  OFFPROD2: 'api.site2',
  OFFPROD3: 'api.site3',
  OFFUAT1: 'api.ci1',
  PERF1: 'api.perf1',
  PROD: 'www',
  SEC: 'api.sec',
  SIT: 'api.sit',
  SIT2: 'api.ci1',
  UAT: 'api.sit',
};

/**
 * For these environments entry() sets sslPinningDisabled to true.
 */
const UNPINNED: readonly Environment[] = [Environment.LOCAL, Environment.PERF1, Environment.SEC];

type CommercialEnvironment = (typeof COMMERCIAL_ENVIRONMENTS)[number];

export function isCommercialEnvironment(environment: Environment): environment is CommercialEnvironment {
  // Compares with some because includes would accept only the list's own, narrower type.
  return COMMERCIAL_ENVIRONMENTS.some((candidate) => candidate === environment);
}

type Line = 'commercial' | 'tolva';

/** `service` names a host of its own beside the line's main one. */
function baseUrl(environment: Environment, line: Line, service?: string): string {
  // The sandbox goes before everything else, even LOCAL. The service becomes part of the path:
  // "tolva" with "sso" ends in /api/tolva-sso/.
  if (settings.sandboxUrl) return `${settings.sandboxUrl}/api/${line}${service ? `-${service}` : ''}/`;
  // Line and service make no difference here: they all share one local address.
  if (environment === Environment.LOCAL) return `http://localhost:${settings.localServicePort}/`;
  const domain = line === 'tolva' ? settings.tolvaDomain : settings.commercialDomain;
  // The service becomes the first label: "content" in SIT gives content.api.sit before the
  // commercial domain.
  return `https://${service ? `${service}.` : ''}${SUBDOMAINS[environment]}.${domain}/`;
}

function entry(environment: Environment, line: Line): EnvironmentServiceConfig {
  return { baseUrl: baseUrl(environment, line), sslPinningDisabled: UNPINNED.includes(environment) };
}

function tableOf<Key extends string, Entry>(keys: readonly Key[], build: (key: Key) => Entry): Record<Key, Entry> {
  // Object.fromEntries forgets the key type; the cast holds because each of the keys gets an
  // entry.
  return Object.fromEntries(keys.map((key) => [key, build(key)])) as Record<Key, Entry>;
}

/**
 * Covers every environment, while the two tables below cover only those in their lists.
 */
export const coldServiceConfig = tableOf(Object.values(Environment), (environment) => entry(environment, 'commercial'));

export const commercialServiceConfig = tableOf(COMMERCIAL_ENVIRONMENTS, (environment): EnvironmentServiceConfig => ({
  ...entry(environment, 'commercial'),
  additionalHosts: { ENGAGEMENT_DCS_HOST: baseUrl(environment, 'commercial', 'content') },
}));

/**
 * Partial, so that a caller has to deal with an environment this line does not have.
 */
export const tolvaServiceConfig: Partial<Record<Environment, TolvaEnvironmentServiceConfig>> = tableOf(
  TOLVA_ENVIRONMENTS,
  (environment) => ({
    ...entry(environment, 'tolva'),
    additionalHosts: { ENGAGEMENT_SSO_HOST: baseUrl(environment, 'tolva', 'sso') },
    hotStateBaseUrls: Object.fromEntries(
      settings.tolvaStateHosts.map((state) => [`${state}MCD`, baseUrl(environment, 'tolva', state.toLowerCase())]),
    ),
    headers: { 'X-MADT-AppVersion': settings.tolvaApiVersion },
  }),
);
