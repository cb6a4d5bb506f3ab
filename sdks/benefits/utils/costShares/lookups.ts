const normalise = (text: string) => text.trim().toUpperCase();

/** Ignores case. A missing or empty text equals nothing. */
export function areEqualStrings(a: string | undefined, b: string | undefined): boolean {
  return !!a && !!b && normalise(a) === normalise(b);
}

export function isValidStringOrNumber(value: unknown): value is string | number {
  return typeof value === 'number' || (typeof value === 'string' && value !== '');
}

/** The entry for a key, whatever its case. Only the map's own entries count, since keys come from the back end. */
export function getValueFromContent<T>(key: string | undefined, contentMap: Partial<Record<string, T>>): T | undefined {
  const entries = Object.entries(contentMap);
  const entry = entries.find(([name]) => name === key) ?? entries.find(([name]) => areEqualStrings(name, key));
  return entry?.[1];
}

export function getLabelFromContent(
  key: string | undefined,
  contentMap: Partial<Record<string, string>>,
  fallback: string,
): string {
  return getValueFromContent(key, contentMap) || fallback;
}

export function parseLineBreakTag(text: string): string {
  return text.replace(/<br\s*\/?>/gi, '\n');
}

/** Ascending by character codes. */
export function byText<T>(textOf: (item: T) => string): (a: T, b: T) => number {
  return (a, b) => Number(textOf(a) > textOf(b)) - Number(textOf(a) < textOf(b));
}
