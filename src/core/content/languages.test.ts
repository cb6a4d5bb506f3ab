import { globSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';

const tables: { EN: unknown; ES: unknown }[] = [];

jest.mock('./languages', () => ({
  ...jest.requireActual<object>('./languages'),
  inBothLanguages(build: never) {
    const table = jest.requireActual<typeof import('./languages')>('./languages').inBothLanguages(build);
    tables.push(table);
    return table;
  },
}));

/** No texts to read, names of companies and places, and a notice that is in all languages at once. */
const NOT_TRANSLATED =
  /\.(adobeTag|analyticsTag|brandNames\.\w+|dynamicText\.\d+\.content|gender|nonDiscrimination\.\d+\.content|states\.\w+|timePattern|value)$|^\.serviceCenters\./;

/** These are English in both languages on purpose: names of products and pages, and texts that are given so. */
const ENGLISH_FOR_ALL = [
  'Adobe Reader',
  'Apple Health',
  'Collect Rewards Points',
  'Complete now',
  'Complete your Comprehensive Medication Review Questionnaire',
  'Cost2',
  'Don’t forget – the questionnaire for your Comprehensive Medication Review needs to be completed.',
  'Engage',
  'Face ID',
  'Health Connect',
  'KelMora',
  'Know Your Cost',
  'Ok',
  'Pellora Online',
  'Registration',
  'Retake assessment',
  'Submit for Reimbursements',
  'Tavrin Care',
  'Tavrin Health',
  'Touch ID',
  'Transactions',
  'You have already participated in the assessment.',
];

/** These are right in both: words that the languages share, and each language's own name. */
const SAME_WORDS = [
  'Beta',
  'Chat',
  'Coronavirus (COVID-19)',
  'Dental',
  'Diabetes',
  'English',
  'Español',
  'Fax',
  'Hepatitis B',
  'Individual',
  'Medicaid',
  'Medicare',
  'No',
  'Osteoporosis',
  'Plan',
  'RxBIN',
  'RxGRP',
  'RxPCN',
  'Total',
  'Video',
  'Virtual',
  'Yoga',
];

/** The texts that read the same in both languages: phrases, and words with a capital. Other words are keys. */
function* findEqual(english: unknown, spanish: unknown, path = ''): Generator<string> {
  if (typeof english === 'string') {
    const isText = /\p{L} \p{L}|^\p{Lu}\p{L}/u.test(english) && /\p{Ll}/u.test(english);
    if (english === spanish && isText && !NOT_TRANSLATED.test(path)) yield english;
  } else if (typeof english === 'object' && english && typeof spanish === 'object' && spanish) {
    const other = new Map(Object.entries(spanish));
    for (const [key, text] of Object.entries(english)) yield* findEqual(text, other.get(key), `${path}.${key}`);
  }
}

test('every text is there in both languages', () => {
  const files = globSync('{apps,engagement-sdk,microapps,sdks,src}/**/*.ts').filter(
    (file) => !file.includes('.test.') && readFileSync(file, 'utf8').includes('inBothLanguages('),
  );
  for (const file of files) jest.requireActual(resolve(file));
  expect(tables.length).toBeGreaterThan(50);
  const equal = new Set(tables.flatMap(({ EN, ES }) => [...findEqual(EN, ES)]));
  expect([...equal].filter((text) => ![...ENGLISH_FOR_ALL, ...SAME_WORDS].includes(text))).toEqual([]);
});
