/*
 * Checks findNextStep against the mock questionnaire. In the last column a sentence is the title
 * of the first question still to ask, and a code is the type of claim that begins right away.
 */
import { questionsFor } from '../../mocks/questionnaire';
import { findNextStep } from './chosenKind';

const questions = questionsFor((english) => english, { hasVendors: true });

test.each([
  ['MEDICAL_CLAIMS', false, 'What kind of care was it?'],
  ['MEDICAL_CLAIMS', true, 'MEDICAL_CLAIMS'],
  ['LAB', true, 'LAB'],
  ['DURABLE_MEDICAL_EQUIPMENT', true, 'How did you get the equipment?'],
  ['DENTAL_CLAIMS', false, 'DENTAL_DQ'],
  ['RX', true, 'KESTROVA_RX'],
  ['SPENDING_ACCOUNT', false, 'SPENDING_ACCOUNT'],
  ['HOUSE', false, undefined],
])('who comes with a claim of the type %s (answered: %s) goes on to: %s', (submissionType, isAnswered, expected) => {
  const next = findNextStep(questions, { isAnswered, submissionType });
  // Both forms of the result are reduced to one string; an unknown type such as HOUSE stays
  // undefined.
  expect(next && ('ask' in next ? next.ask[0]?.title : next.begin)).toBe(expected);
});
