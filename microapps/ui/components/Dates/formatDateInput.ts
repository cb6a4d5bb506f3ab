/**
 * Turns loosely typed text into a date pattern by keeping its digits and placing the separators
 * anew. The part lengths come from the pattern, and validation reads them from the same parser.
 */
export const DEFAULT_DATE_PATTERN = 'MM/dd/yyyy';

/** A pattern of three parts with the same character between them. */
export function parseDateFormat(pattern: string) {
  const separator = /[^A-Za-z]/.exec(pattern)?.[0] ?? '/';
  const [first = '', second = '', third = ''] = pattern.split(separator);
  return {
    firstPartLength: first.length,
    secondPartLength: second.length,
    separator,
    thirdPartLength: third.length,
  };
}

/** Shapes what a member types into the pattern, with the separators put in. */
export function formatDateInput(
  text: string,
  pattern: string = DEFAULT_DATE_PATTERN,
  { addTrailingSeparator = true }: { addTrailingSeparator?: boolean } = {},
): string {
  const { firstPartLength, secondPartLength, separator, thirdPartLength } = parseDateFormat(pattern);
  const monthEnd = firstPartLength + secondPartLength;
  // Digits beyond the pattern are dropped: '12/31/20245' becomes 12312024.
  const digits = text.replace(/[^0-9]/g, '').slice(0, monthEnd + thirdPartLength);
  const first = digits.slice(0, firstPartLength);
  const second = digits.slice(firstPartLength, monthEnd);
  const third = digits.slice(monthEnd);

  // A separator follows a full part when more digits come after it or a trailing one is allowed.
  // Otherwise '12/' could not be deleted past the slash.
  const close = (part: string, length: number, next: string) =>
    part.length === length && (next || addTrailingSeparator) ? part + separator : part;
  return close(first, firstPartLength, second) + close(second, secondPartLength, third) + third;
}
