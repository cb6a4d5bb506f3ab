/** On iOS Hermes knows the words of a date in English only. */
export function labelDatesAsHermes(): void {
  const { formatToParts } = Intl.DateTimeFormat.prototype;
  Intl.DateTimeFormat.prototype.formatToParts = function (date) {
    const parts = formatToParts.call(this, date);
    if (this.resolvedOptions().locale.startsWith('en')) return parts;
    return parts.map(({ type, value }) => ({ type: /\d/.test(value) ? type : 'literal', value }));
  };
}
