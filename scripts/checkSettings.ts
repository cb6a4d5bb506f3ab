/*
 * Checks the settings of a build in one pass and throws a single error with a line for each
 * problem. Two tables give each setting a `Check`, and `CHECKS` joins them under their full names.
 * `checkSettings` looks for unknown names, then puts each value to its check or notes that it is
 * missing, and last adds what `findConflicts` returns. What is required depends on the build: only
 * a release without a sandbox address counts as a store build.
 */
import { existsSync } from 'node:fs';

import { COMMERCIAL_ENVIRONMENTS, TOLVA_ENVIRONMENTS } from '@context/shared/appConfig/environments';
import { type Environment, isOfEnumType, TolvaStateCode } from '@core/models';

import { findConflicts, parseRecord, type Settings } from './settingConflicts';

interface Check {
  /** What the message says that the setting has to be. */
  expected: string;
  /**
   * Gets only values that are not empty, as `checkSettings` treats an empty one as missing.
   */
  accepts: (value: string) => boolean;
  /** The wrong part of a long value. */
  quote?: (value: string) => string;
  /** A store build cannot do without it. */
  required?: true;
}

const required = (check: Check): Check => ({ ...check, required: true });
const matching = (expected: string, pattern: RegExp): Check => ({ expected, accepts: (value) => pattern.test(value) });

/**
 * The pattern demands `https` and no blank. `URL.canParse` alone would let both pass, as it also
 * takes `http` and encodes a blank in a path.
 */
const isWebAddress = (value: string) => /^https:\/\/[^\s/]\S*$/.test(value) && URL.canParse(value);

const text = matching('a text', /\S/);
const flag = matching('"1" for members, or "0" for testers, who get the debug menu', /^[01]$/);
const number = matching('a whole number above 0', /^[1-9]\d*$/);
/**
 * At least two labels in small letters, the last of two characters or more: `example.com` passes,
 * `localhost` and `example.com:8443` do not. `undefined` becomes a word without a dot and fails,
 * on which `isHost` relies when its own pattern finds nothing.
 */
const isHostName = (value: unknown) => /^([a-z\d-]+\.)+[a-z][a-z\d-]+$/.test(String(value));
/** The app puts the hosts before it, "www" among them. */
const isDomain = (value: unknown) => isHostName(value) && !String(value).startsWith('www.');
/** Phones pin whole hosts, and refuse every pin for one address with a port or a path. */
const isHost = (url: string) => isHostName(/^https:\/\/([^/]+)\/?$/.exec(url)?.[1]);
const isPage = (value: unknown) => isWebAddress(String(value)) && /^https:\/\/[^/]+\//.test(String(value));
const domain: Check = { expected: 'a domain such as "example.com", without "www."', accepts: isDomain };
const address: Check = { expected: 'an address that begins with "https://" and has no blank', accepts: isWebAddress };
const origin: Check = {
  expected: 'the beginning of an address, such as "https://www.example.com", without a slash at its end',
  // An origin has no path and leaves out the default port, so a value with a slash at its end or
  // with `:443` differs from its own origin and fails. The address is checked first because `new
  // URL` throws on what it can't parse.
  accepts: (value) => isWebAddress(value) && new URL(value).origin === value,
};

/**
 * Only the names that both lists hold, since the one setting `ENVIRONMENT` has to fit both.
 */
const startEnvironments = COMMERCIAL_ENVIRONMENTS.filter((name) =>
  (TOLVA_ENVIRONMENTS as readonly Environment[]).includes(name),
);

/** A JSON object, each entry of which is right. */
function record(expected: string, isRight: (key: string, value: unknown) => boolean): Check {
  // Finds nothing both when every entry is right and when the text can't be parsed, so `accepts`
  // has to ask for the second case by itself.
  const findWrong = (text: string) => parseRecord(text)?.find(([key, value]) => !isRight(key, value));
  return {
    expected: `JSON such as ${expected}`,
    accepts: (text) => parseRecord(text) !== undefined && !findWrong(text),
    quote: (text) =>
      findWrong(text)
        ?.map((part) => JSON.stringify(part))
        .join(': ') ?? text,
  };
}

/**
 * 32 bytes give 44 characters of base64, the last of which is padding: hence 43 and one `=`.
 */
const isPin = (pin: unknown) => /^sha256\/[A-Za-z\d+/]{43}=$/.test(String(pin));
/** With only one, a certificate with a new key would lock every member out. */
const arePins = (pins: unknown) => Array.isArray(pins) && pins.every(isPin) && new Set(pins).size >= 2;

const isAgency = (sample: string) => /^medicaid\.[a-z]{2}\.example$/.test(sample);

/** What the app itself reads, in `src/platform/settings.ts`. Each name begins with `EXPO_PUBLIC_`. */
const APP_SETTINGS: Record<string, Check> = {
  ANSWER_CODING_SYSTEM: matching('a URI', /^[a-z]+:\S+$/),
  APP_STORE_ID: required(matching('the digits of the app’s id in the App Store', /^\d+$/)),
  BROWSER_OS: matching('"android" or "ios"', /^(android|ios)$/),
  CERTIFICATE_PINS: record(
    '{"https://www.example.com":["sha256/…","sha256/…"]}, with two pins or more for each host, all the base64 of 32 bytes',
    (url, pins) => isHost(url) && arePins(pins),
  ),
  CHAT_TOKEN: text,
  COMMERCIAL_CLIENT_ID: required(text),
  COMMERCIAL_DOMAIN: required(domain),
  DENTAL_ASSESSMENT_URL: address,
  DENTAL_FEE_TOKEN: text,
  EMULATION_MARKER: text,
  ENVIRONMENT: {
    expected: `one of ${startEnvironments.join(', ')}`,
    accepts: (value) => startEnvironments.some((name) => name === value),
  },
  FEEDBACK_ANDROID_KEY: text,
  FEEDBACK_ANDROID_SIGNATURE: text,
  FEEDBACK_IOS_KEY: text,
  FEEDBACK_IOS_SIGNATURE: text,
  FIND_CARE_URL: {
    expected: 'an https address that ends with a slash',
    accepts: (value) => isWebAddress(value) && value.endsWith('/'),
  },
  GEOCODING_KEY: text,
  GEOCODING_ORIGIN: origin,
  HEALTH_DATA_REDIRECT_URL: address,
  IDENTITY_PROVIDER_URL: required(address),
  LOCAL_SERVICE_PORT: number,
  LOGIN_REDIRECT_URI: {
    expected: 'an address such as "https://www.example.com/login/callback", with a path and no query',
    // A slash and at least one more character have to follow the host, so a bare host fails with
    // or without its slash, and so does an address with `?` or `#`.
    accepts: (value) => isWebAddress(value) && /^https:\/\/[^/?#]+\/[^?#]+$/.test(value),
  },
  MICROAPPS_DEVELOPMENT_DOMAIN: domain,
  PARTNER_DOMAINS: record(
    '{"sample.example":"example.com"}, with a domain without "www." (but not for a state), the address of a page, or null for each',
    (sample, real) => real === null || isPage(real) || (isDomain(real) && !isAgency(sample)),
  ),
  RELEASE: flag,
  REMOTE_CONFIG_URL: address,
  REWARDS_URL: origin,
  SANDBOX_URL: matching(
    '"same-origin" or the address of a sandbox, without a slash at its end',
    /^(same-origin|https?:\/\/[^/]+)$/,
  ),
  SESSION_REPLAY_KEY: text,
  SURVEY_KEY: text,
  TOLVA_API_VERSION: text,
  TOLVA_CLIENT_ID: required(text),
  TOLVA_DOMAIN: required(domain),
  TOLVA_STATE_HOSTS: {
    expected: 'a list of states such as "FL,TX"',
    // `FL,TX` is looked up as `FLMCD` and `TXMCD`. Blanks are not trimmed, so the second state of
    // `FL, TX` begins with one and is not found.
    accepts: (value) => value.split(',').every((state) => isOfEnumType(TolvaStateCode)(`${state}MCD`)),
  },
  VIDEO_ACCOUNT_ID: text,
  VIDEO_ORIGIN: origin,
  VIDEO_POLICY_KEY: text,
  WALLET_ISSUER_ID: text,
};

/** What only the native projects are generated with. */
const NATIVE_SETTINGS: Record<string, Check> = {
  ANDROID_MAPS_API_KEY: required(text),
  APPLE_TEAM_ID: matching('the ten characters of a team’s id', /^[A-Z\d]{10}$/),
  APPLICATION_ID: required(matching('an id such as "com.example.app"', /^[a-z][a-z\d]*(\.[a-z][a-z\d]*)+$/i)),
  BUILD_NUMBER: required(number),
  GOOGLE_SERVICES_FILE: { expected: 'the path of a file that exists', accepts: existsSync },
};

const PREFIX = 'EXPO_PUBLIC_';

/** Expo's own. */
const FOREIGN = ['FOLDER', 'PROJECT_ROOT', 'USE_RN_FETCH'].map((name) => PREFIX + name);

const CHECKS = new Map([
  ...Object.entries(APP_SETTINGS).map(([name, check]) => [PREFIX + name, check] as const),
  ...Object.entries(NATIVE_SETTINGS),
]);

/** Fails, naming each setting that is wrong, unknown or missing. An empty one counts as left out. */
export function checkSettings(env: Settings): void {
  const isForHosts = !env.EXPO_PUBLIC_SANDBOX_URL;
  const isStoreBuild = isForHosts && env.EXPO_PUBLIC_RELEASE === '1';
  // Names without the prefix are passed over, so `env` may hold other variables too.
  const unknown = Object.keys(env).filter(
    (name) => name.startsWith(PREFIX) && !CHECKS.has(name) && !FOREIGN.includes(name),
  );
  const problems = [
    ...unknown.map((name) => `${name} is no setting of this app.`),
    ...Array.from(CHECKS).flatMap(([name, { accepts, expected, quote = String, required: isRequired }]) => {
      const value = env[name];
      // A value that is set has to be right in each kind of build; a missing one counts only in a
      // store build.
      if (value) return accepts(value) ? [] : `${name} is ${quote(value)}, but has to be ${expected}.`;
      return isStoreBuild && isRequired ? `${name} is missing. It has to be ${expected}.` : [];
    }),
    // Without it, whoever gets an operator's own app would have the debug menu.
    ...(isForHosts && env.APPLICATION_ID && !env.EXPO_PUBLIC_RELEASE
      ? [`EXPO_PUBLIC_RELEASE is missing. It has to be ${flag.expected}.`]
      : []),
    ...findConflicts(env),
  ];
  if (problems.length > 0) throw new Error(`The settings of this build are not right:\n${problems.join('\n')}`);
}
