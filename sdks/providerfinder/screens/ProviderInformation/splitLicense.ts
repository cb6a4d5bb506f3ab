const SEPARATOR = ' - ';

/** "CA - MD20401" is a number and where it is valid. */
export function splitLicense(license: string): { number: string; state: string } {
  const [state = '', ...number] = license.split(SEPARATOR);
  return { number: number.join(SEPARATOR), state };
}
