/*
 * Checks how the FHIR helpers read codes and controls from extensions, and whether conditions hold
 * for given form values. The condition cases go through the helpers in order: load the engine,
 * find the link ids in the expression, build an answer for each, then evaluate.
 */
import { settings } from '@platform/settings';

import {
  type AnswerOption,
  evaluateFhirPathExpression,
  fhirPath,
  getConceptCode,
  getFhirAnswerModelForQuestion,
  getFhirPathExpression,
  getItemControl,
  getItemControlCoding,
  getLinkIdsFromFhirPathExpression,
  getPlanCode,
  ITEM_CONTROL_SYSTEM,
} from '.';

const concept = (code: string, system?: string) => ({ valueCodeableConcept: { coding: [{ code, system }] } });

// The plan's code is taken by its system and the concept code by position, so one option gives "B"
// and "A". Neither falls back to the option's own `valueCoding`.
test.each<[string, AnswerOption, string | undefined, string | undefined]>([
  ['both codings', { extension: [concept('A'), concept('B', settings.answerCodingSystem)] }, 'B', 'A'],
  ["only an option's own code", { valueCoding: { code: 'C' } }, undefined, undefined],
])('an option with %s', (_case, option, planCode, conceptCode) => {
  expect(getPlanCode(option)).toBe(planCode);
  expect(getConceptCode(option)).toBe(conceptCode);
});

test('the control comes from a concept or a bare coding', () => {
  const extension = [{ valueCoding: { code: 'check-box', system: ITEM_CONTROL_SYSTEM } }];
  expect(getItemControl({ extension })).toBeUndefined();
  expect(getItemControlCoding({ extension })).toBe('check-box');
  expect(getItemControl({ extension: [concept('x'), concept('radio-button', ITEM_CONTROL_SYSTEM)] })).toBe(
    'radio-button',
  );
});

const where = (linkId: string) => `%resource.item.where(linkId = '${linkId}').answer`;

// An empty string leaves the item without an answer, while 0 counts as one. The date is turned
// into 2026-01-31 before it is compared. A `where` that yields an answer instead of a boolean
// holds too, because any result without `false` in it does.
test.each([
  [`${where('q')}.value.code = 'Y'`, 'choice', 'Y', true],
  [`${where('q')}.valueCoding.code = 'Y'`, 'choice', 'N', false],
  [`${where('q')}.value.code = 'Y'`, 'choice', '', false],
  [`${where('q')}.value.code contains 'B'`, 'choice', ['A', 'B'], true],
  [`${where('q')}.value > 2`, 'decimal', '2.5', true],
  [`${where('q')}.value < @2026-02-01`, 'date', '01/31/2026', true],
  [`${where('q')}.exists()`, 'string', '', false],
  [`${where('q')}.where(value.code = 'Y')`, 'choice', 'Y', true],
  [`${where('gone')}.exists().not() and ${where('q')}.exists()`, 'decimal', 0, true],
])('%s holds for the %s %j: %s', async (expression, type, value, expected) => {
  // Evaluating throws as long as the engine isn't loaded.
  await fhirPath.load();
  // Only "q" is in the questionnaire. "gone" becomes `null`, which the evaluation drops, so its
  // path finds nothing.
  const answers = getLinkIdsFromFhirPathExpression(expression).map((linkId) =>
    linkId === 'q' ? getFhirAnswerModelForQuestion({ linkId, type }, value) : null,
  );
  expect(evaluateFhirPathExpression(expression, answers)).toBe(expected);
});

test("a group's condition is read without a url", () => {
  const valueExpression = { expression: 'true', language: 'text/fhirpath' };
  expect(getFhirPathExpression({ extension: [{}, { valueExpression }] })).toBe('true');
});
