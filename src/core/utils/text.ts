interface MaskOptions {
  from?: number;
  /** Exclusive; a negative number counts from the end. */
  until?: number;
  /** A fixed number of mask characters, which hides the length of the text too. */
  maskLength?: number;
}

export function maskText(text: string, { from = 0, until = text.length, maskLength }: MaskOptions = {}): string {
  const hidden = text.slice(from, until);
  if (!hidden) return text;
  return text.slice(0, from) + '*'.repeat(maskLength ?? hidden.length) + text.slice(until);
}

const versionParts = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** Positive when `a` is newer, negative when it is older. A missing or unreadable part counts as 0. */
export function semanticVersionCompare(a: string, b: string): number {
  const [left, right] = [versionParts(a), versionParts(b)];
  for (let index = 0; index < Math.max(left.length, right.length); index++) {
    const difference = (left[index] ?? 0) - (right[index] ?? 0);
    if (difference !== 0) return difference;
  }
  return 0;
}
