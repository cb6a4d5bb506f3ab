import { isPlainObject } from '../utils/guards';

const identities = new WeakMap<object, number>();
let identityCount = 0;

function identityOf(value: object): number {
  const identity = identities.get(value) ?? ++identityCount;
  identities.set(value, identity);
  return identity;
}

function keyOf(value: unknown): string {
  if (typeof value === 'string') return JSON.stringify(value);
  if (typeof value === 'function') return `#${identityOf(value)}`;
  if (typeof value !== 'object' || value === null) return String(value);
  if (Array.isArray(value)) return `[${value.map(keyOf).join()}]`;
  if (value instanceof Map || value instanceof Set) return `<${keyOf([...value])}>`;
  if ('toJSON' in value) return `@${JSON.stringify(value)}`;
  if (!isPlainObject(value)) return `#${identityOf(value)}`;

  const fields = Object.keys(value).filter((name) => value[name] !== undefined);
  return `{${fields
    .sort()
    .map((name) => `${keyOf(name)}:${keyOf(value[name])}`)
    .join()}}`;
}

/**
 * A text that is the same for arguments of the same content, whatever the order of their fields. Functions and class
 * instances other than dates count by identity.
 */
export function argumentsKey(args: readonly unknown[]): string {
  let length = args.length;
  while (length > 0 && args[length - 1] === undefined) length--;
  return keyOf(args.slice(0, length));
}

export function isSameContent(a: unknown, b: unknown): boolean {
  return a === b || keyOf(a) === keyOf(b);
}
