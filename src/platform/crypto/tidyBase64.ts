const GAPS = ['\r', '\n', ' ', '\t'];

/** An iPhone reads no base64 that has line breaks or lacks its padding. */
export function tidyBase64(text: string): string {
  const bare = GAPS.reduce((rest, gap) => (rest.includes(gap) ? rest.replaceAll(gap, '') : rest), text);
  return bare.padEnd(Math.ceil(bare.length / 4) * 4, '=');
}
