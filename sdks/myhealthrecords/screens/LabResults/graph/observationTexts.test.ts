import { defaultContent } from '../../../content';
import { getDisplayValue, getSpokenValue } from './observationTexts';

const labels = defaultContent.EN.labResults.recentLabResultsAccessibilityLabels;

test.each([
  [{ max: 3, min: 1 }, '1 - 3', '1 to 3 mg'],
  [{ max: 0, min: -2 }, '-2 - 0', '-2 to 0 mg'],
  [0, '0', '0 mg'],
  [null, 'N/A', 'N/A'],
])('%j is shown as %j and read out as %j', (value, shown, spoken) => {
  expect(getDisplayValue(value)).toBe(shown);
  expect(getSpokenValue(value, 'mg', labels)).toBe(spoken);
});
