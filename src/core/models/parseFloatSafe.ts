/** Like `parseFloat`, but gives no value where that would give NaN. */
export function parseFloatSafe(text: string | null | undefined): number | undefined {
  const value = Number.parseFloat(text ?? '');
  return Number.isFinite(value) ? value : undefined;
}
