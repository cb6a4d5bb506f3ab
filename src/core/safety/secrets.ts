import { settings } from '@platform/settings';

import { ServiceError } from '../errors/ServiceError';
import { isPlainObject } from '../utils/guards';

export const MASK = '***';

// Names are compared in lower case and without separators.
const SECRET_NAME = new RegExp(
  [
    'password|passwd|passcode|secret(?!question)|token|credential|cookie|authorization|clientauth|resetid|sensordata',
    'verifier|apikey|ssokey|samlresponse|assertion|answer|fingerprint',
    '(auth|verification|security|activation|access|onetime|otp|reset)(code|cd)',
    '^(pwd|pin|ssn|jwt|key|iv)$|^otp|otp$',
  ].join('|'),
);

// Alone, "code" is a sign-in or one-time code as often as an error code. Only the latter keeps a log useful.
const ERROR_CODE = /^(\d{1,4}|[A-Z]+(_[A-Z\d]+)*|[a-z]+(_[a-z]+)*|[a-z]+(\.[a-z\d]+)+)$/;

function isSecret(name: string, value: unknown): boolean {
  if (value == null || typeof value === 'boolean') return false;
  const plainName = name.toLowerCase().replace(/[^a-z]/g, '');
  if (plainName !== 'code') return SECRET_NAME.test(plainName);
  return (typeof value === 'string' || typeof value === 'number') && !ERROR_CODE.test(String(value));
}

function maskInText(text: string): string {
  if (/^\s*[[{]/.test(text)) {
    try {
      return JSON.stringify(maskSecrets(JSON.parse(text)));
    } catch {
      // Not JSON after all, or cut short: the patterns below still find its fields.
    }
  }
  return text
    .replace(
      /"([\w-]+)"\s*:\s*(?:"((?:[^"\\]|\\.)*)"?|(\d+))/g,
      (field, name: string, quoted?: string, bare?: string) =>
        isSecret(name, quoted ?? bare) ? `"${name}":"${MASK}"` : field,
    )
    .replace(/(^|[?&#;\s])([\w.-]+)=([^?&#;\s"]*)/g, (pair, lead: string, name: string, value: string) =>
      isSecret(name, value) ? `${lead}${name}=${MASK}` : pair,
    )
    .replace(/\bBearer\s+[\w.~+/=-]+/gi, `Bearer ${MASK}`)
    .replace(/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, MASK);
}

/** What a store build logs of a failed call. All else was read from the answer, which can tell of a member's health. */
const LOGGED_OF_ANSWER = new Set(['headers', 'status', 'url']);

function withoutAnswer(text: string | undefined, error: unknown): string | undefined {
  if (!settings.isReleaseBuild || !(error instanceof Error)) return text;
  const said = error instanceof ServiceError ? error[ServiceError.DATA]?.message : undefined;
  return withoutAnswer(typeof said === 'string' && said ? text?.replaceAll(said, MASK) : text, error.cause);
}

function fieldsOfError(error: Error): [string, unknown][] {
  const { name, message, stack, cause } = error;
  const own = Object.entries(error).filter(
    ([field]) => !settings.isReleaseBuild || !(error instanceof ServiceError) || LOGGED_OF_ANSWER.has(field),
  );
  return [
    ...Object.entries({
      name,
      // An error that wraps another one repeats its message.
      message: withoutAnswer(message, error),
      stack: withoutAnswer(stack, error),
      ...(cause !== undefined && { cause }),
    }),
    ...own,
  ];
}

function fieldsOf(value: object): [string, unknown][] {
  if (value instanceof Error) return fieldsOfError(value);
  if (value instanceof Map || value instanceof Headers) {
    return Array.from<[unknown, unknown]>(value.entries()).map(([name, field]) => [String(name), field]);
  }
  return Object.entries(value);
}

function mask(value: unknown, ancestors: readonly object[]): unknown {
  if (typeof value === 'string') return maskInText(value);
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (ancestors.includes(value)) return '[circular]';
  if (value instanceof FormData || value instanceof Blob) return '[binary]';

  const path = [...ancestors, value];
  if (Array.isArray(value) || value instanceof Set) return Array.from(value, (item) => mask(item, path));
  // A pair such as { name: 'password', value: '…' } names its secret in a field.
  const isSecretPair = isPlainObject(value) && typeof value.name === 'string' && isSecret(value.name, value.value);
  // An automatic login sends its token as `state`, and a registration its activation code as `memberId`.
  const secretHere = 'skipAuth' in value ? 'state' : 'dob' in value ? 'memberId' : undefined;
  return Object.fromEntries(
    fieldsOf(value).map(([name, field]) => [
      name,
      isSecret(name, field) || (isSecretPair && name === 'value') || (name === secretHere && field != null)
        ? MASK
        : mask(field, path),
    ]),
  );
}

/**
 * A copy that is safe to log: passwords, codes, security answers, tokens and cookies are masked in records, headers,
 * errors, JSON texts and URLs. An error becomes a plain record of its name, message, stack, cause and fields.
 */
export function maskSecrets(value: string): string;
export function maskSecrets(value: Record<string, unknown>): Record<string, unknown>;
export function maskSecrets(value: unknown): unknown;
export function maskSecrets(value: unknown): unknown {
  return mask(value, []);
}
