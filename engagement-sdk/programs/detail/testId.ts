/*
 * Builds the test id of a program's link button from its id and text; characters other than ASCII
 * letters and digits are dropped.
 */
import { capitalizeOnly } from '@core/format';

/** "Learn More" as "learnMore", and "24HCP" as "24Hcp". */
const lowerCamelCase = (text: string): string =>
  (text.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? [])
    .map((word, index) => (index === 0 ? word.toLowerCase() : capitalizeOnly(word)))
    .join('');

export const linkTestId = (programId: string, linkText: string): string =>
  `programDetail.${lowerCamelCase(programId)}.${lowerCamelCase(linkText)}Btn`;
