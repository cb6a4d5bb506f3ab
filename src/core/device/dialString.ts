const KEYPAD = ['ABC', 'DEF', 'GHI', 'JKL', 'MNO', 'PQRS', 'TUV', 'WXYZ'];

const keyOf = (letter: string) => String(KEYPAD.findIndex((letters) => letters.includes(letter)) + 2);

/** What to dial for a displayed number, which may hold letters ("1-800-555-CARE"), an extension or "(TTY: 711)". */
export function toDialString(phoneNumber: string): string {
  const withoutRemark = phoneNumber.replace(/(\d)\W*TTY.*/i, '$1');
  const [, number = withoutRemark, extension] = /^(.*\d)[\s,]*(?:ext\.?|x)\s*(\d+)/i.exec(withoutRemark) ?? [];
  const digits = number.replace(/\d[-.][A-Z][A-Z\d-]*/, (word) => word.replace(/[A-Z]/g, keyOf)).replace(/[^\d+]/g, '');
  // A comma makes the dialer wait for the call to connect.
  return extension ? `${digits},${extension}` : digits;
}
