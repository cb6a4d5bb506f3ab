/**
 * Takes away what a browser and Node have built in and the phone's engine has not. `oxlint.config.mts` has the same names.
 * Playwright hands this to the browser as text, so it stands alone.
 */
export function removeWhatPhonesLack(): void {
  const missing: [object, string[]][] = [
    [Array.prototype, ['toSorted']],
    [Array, ['fromAsync']],
    [ArrayBuffer.prototype, ['transfer', 'transferToFixedLength']],
    [
      Intl,
      ['DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'],
    ],
  ];
  for (const [owner, names] of missing) for (const name of names) Reflect.deleteProperty(owner, name);
}
