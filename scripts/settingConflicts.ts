import { isPlainObject } from '@core/utils/guards';

import { findSamplePartners } from './samplePartners';

export type Settings = Record<string, string | undefined>;

export function parseRecord(text = ''): [string, unknown][] | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return isPlainObject(value) ? Object.entries(value) : undefined;
  } catch {
    return undefined;
  }
}

/** With only some of them, a member's place or video would be asked of a sample host. */
const TOGETHER = [
  ['EXPO_PUBLIC_GEOCODING_KEY', 'EXPO_PUBLIC_GEOCODING_ORIGIN'],
  ['EXPO_PUBLIC_VIDEO_ACCOUNT_ID', 'EXPO_PUBLIC_VIDEO_ORIGIN', 'EXPO_PUBLIC_VIDEO_POLICY_KEY'],
];

function findIncomplete(env: Settings): string[] {
  return TOGETHER.flatMap((names) => {
    const given = names.filter((name) => env[name]);
    const missing = given.length > 0 ? names.filter((name) => !env[name]) : [];
    return missing.map((name) => `${name} is missing. It goes with ${given.join(' and ')}.`);
  });
}

/** Whoever isn't signed in is led to the pages of this brand. */
const STAND_IN = 'brevant.example';

/** To whose sample pages members would be led. */
function findUnnamedPartners({ EXPO_PUBLIC_PARTNER_DOMAINS: partners }: Settings): string[] {
  const named = new Map(parseRecord(partners));
  const unnamed = findSamplePartners().filter((domain) => !named.has(domain));
  return [
    unnamed.length > 0 ? `EXPO_PUBLIC_PARTNER_DOMAINS lacks ${unnamed.join(', ')}.` : [],
    named.get(STAND_IN) === null
      ? `EXPO_PUBLIC_PARTNER_DOMAINS has null for ${STAND_IN}, where everybody who isn't signed in finds the privacy policy.`
      : [],
  ].flat();
}

/** These top-level domains exist nowhere. */
const SAMPLE_DOMAIN = /(?:[a-z\d-]+\.)+(?:example|invalid|test)(?![\w.-])/g;

const findSamples = (text = '') => text.match(SAMPLE_DOMAIN) ?? [];

/** What is left of the sample settings among an operator's own. */
function findLeftSamples(env: Settings): string[] {
  const { EXPO_PUBLIC_COMMERCIAL_DOMAIN: domain = '' } = env;
  const isOperatorsOwn = /^[a-z\d.-]+$/.test(domain) && findSamples(domain).length === 0;
  if (!isOperatorsOwn) return [];
  return Object.entries(env).flatMap(([name, value = '']) => {
    // The partners' sample domains are keys.
    const samples = name.startsWith('EXPO_PUBLIC_') ? findSamples(value.replace(/"[^"]*"\s*:/g, '')) : [];
    return samples.length > 0 ? [`${name} still has ${samples.join(', ')}, which exists nowhere.`] : [];
  });
}

const hostOf = (url = '') => (URL.canParse(url) ? new URL(url).hostname : undefined);

/** Only remote configuration can put a wrong pin right, and it has to be reached for that. */
function findPinnedConfiguration({
  EXPO_PUBLIC_CERTIFICATE_PINS: pins,
  EXPO_PUBLIC_REMOTE_CONFIG_URL: url,
}: Settings): string[] {
  const host = hostOf(url);
  const isPinned = host && parseRecord(pins)?.some(([address]) => hostOf(address) === host);
  return isPinned
    ? [`EXPO_PUBLIC_CERTIFICATE_PINS names ${host}, from where remote configuration has to correct a wrong pin.`]
    : [];
}

function findSandbox({ APPLICATION_ID: id, EXPO_PUBLIC_SANDBOX_URL: url = '' }: Settings): string[] {
  return id && url.startsWith('http')
    ? [`EXPO_PUBLIC_SANDBOX_URL is ${url}, but members can't reach a sandbox. Leave it out, or APPLICATION_ID.`]
    : [];
}

/** What is wrong with settings of a store build only beside each other. */
export function findConflicts(env: Settings): string[] {
  if (env.EXPO_PUBLIC_RELEASE !== '1') return [];
  if (env.EXPO_PUBLIC_SANDBOX_URL) return findSandbox(env);
  return [findIncomplete, findUnnamedPartners, findLeftSamples, findPinnedConfiguration].flatMap((find) => find(env));
}
