import { DateTime } from 'luxon';

import {
  alphabetsDigitsHypenSpace,
  answerCorrectLength,
  answerNoStartEndSpaces,
  answerValidCharacters,
  nonSpecialCharacterWithoutNull,
  notMatchingQuestion,
  numberValidator,
  onlyLetters,
  isDecimal,
  isNotFutureDate,
  isPhoneNumberInvalid,
  noMatchingAnswers,
  nonSpecialCharacter,
  notContainingDomains,
  validZipCode,
} from '.';

const inDays = (days: number) => DateTime.now().plus({ days }).toFormat('MM/dd/yyyy');

test.each<[string, (value: string) => boolean, string[], string[]]>([
  [
    'phone numbers',
    (value) => !isPhoneNumberInvalid(value),
    ['(212) 555-1234'],
    ['1125551234', '2121551234', '212555123', '21255512345', '212555123a'],
  ],
  ['decimals', isDecimal, ['2', '2.5', '.5', '5.', '-1'], ['', '.', '1.2.3', '1,5']],
  ['zip codes', validZipCode, ['12345', '12345-6789'], ['1234', '12345-678']],
  ['names', nonSpecialCharacter, ['José O‘Neil-Ruiz Jr.'], ['', 'Ruiz, Ana', 'Ana 🙂']],
  ['provider names', notContainingDomains, ["St Mary's"], ['clinic.com', '']],
  ['dates of birth', isNotFutureDate, [inDays(0)], [inDays(1), '02/30/2024']],
  ['security answers', answerCorrectLength, ['abcd'], ['abc', 'a'.repeat(21)]],
  ['the ends of an answer', answerNoStartEndSpaces, ['a b'], [' ab', 'ab\t']],
  ['the characters of an answer', answerValidCharacters, ['Rex 2!'], ['', 'Rex#2']],
  ['an answer beside its question', (answer) => notMatchingQuestion({ question: 'Pet?', answer }), ['Rex'], ['pET?']],
  ['member ids', alphabetsDigitsHypenSpace, ['AB-12 3'], ['', 'AB_12']],
  ['letters', onlyLetters, ['San Jose'], ['', 'Area 51']],
  ['optional names', nonSpecialCharacterWithoutNull, ['', 'Ruiz, José'], ['Ana!']],
  ['digits', numberValidator, ['007'], ['', '1.5', '-1']],
])('%s', (_name, isValid, valid, invalid) => {
  expect([...valid, ...invalid].filter((value) => isValid(value))).toEqual(valid);
});

test('security answers must differ, and case counts', () => {
  expect(noMatchingAnswers([{ answer: 'blue' }, { answer: 'blue' }])).toBe(false);
  expect(noMatchingAnswers([{ answer: 'blue' }, { answer: 'Blue' }])).toBe(true);
});
