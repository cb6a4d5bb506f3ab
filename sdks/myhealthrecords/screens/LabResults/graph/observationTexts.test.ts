/*
 * Checks the shown, spoken and interpreting texts of a result against the default English content.
 */
import { defaultContent } from '../../../content';
import { readMeasurement } from '../../../services/adapters/readNumber';
import { getDisplayValue, getInterpretation, getSpokenValue } from './observationTexts';

const content = defaultContent.EN.labResults;
const labels = content.recentLabResultsAccessibilityLabels;

// Zero has to count as a value and keep its unit, while null loses it.
test.each([
  [{ max: 3, min: 1 }, '1 - 3', '1 to 3 mg'],
  [{ max: 0, min: -2 }, '-2 - 0', '-2 to 0 mg'],
  [0, '0', '0 mg'],
  [null, 'N/A', 'N/A'],
])('%j is shown as %j and read out as %j', (value, shown, spoken) => {
  expect(getDisplayValue(value)).toBe(shown);
  expect(getSpokenValue(value, 'mg', labels)).toBe(spoken);
});

// The texts pass through readMeasurement first, so a trailing "H" or "L" must be told from a unit:
// "1.8 L" is a volume, "5.4 mg/dL L" is low. "<500" against a maximum of 200 may lie on either
// side and stays unmarked.
test.each([
  ['>500', { max: 200 }, 'High'],
  ['1,200', { max: 200, min: 100 }, 'High'],
  ['30', { min: 40 }, 'Low'],
  ['<5', { max: 200, min: 5 }, 'Low'],
  ['<500', { max: 200 }, undefined],
  ['>60', { min: 60 }, undefined],
  ['50', { min: 40 }, undefined],
  ['5.4 H', {}, 'High'],
  ['5.4 mg/dL L', {}, 'Low'],
  ['5.4 (L)', {}, 'Low'],
  ['1.8 L', {}, undefined],
  ['24 h', {}, undefined],
  ['14 g / L', {}, undefined],
  ['2+', { max: 1 }, undefined],
])('%s within %j is marked %s', (text, limits, expected) => {
  const { interpretation, value } = readMeasurement(text);
  expect(getInterpretation({ interpretation, limits }, value, content.interpretations)).toBe(expected);
});

// Without limits the mark can only come from the code, in either case of letters.
test.each([
  ['H', 'High'],
  ['HH', 'Very high'],
  ['ll', 'Very low'],
  ['AA', 'Very abnormal'],
])('the verdict %s reads "%s"', (interpretation, expected) =>
  expect(getInterpretation({ interpretation, limits: {} }, 5, content.interpretations)).toBe(expected),
);
