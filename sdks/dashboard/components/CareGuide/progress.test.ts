/*
 * Checks getReport from both sides: the states in which there is nothing to send, and the exact
 * questionnaire and reviewed level otherwise.
 */
import { getReport } from './progress';

// In the third case, closing on level 3 means that level 2 was reviewed, which is what was last
// submitted.
test.each([
  ['closing on the welcome page', 0, 0, false],
  ['closing before any level is read', 1, 0, false],
  ['closing where it was closed before', 3, 2, false],
  ['closing early once only the finish is left', 2, 4, false],
  ['finishing twice', 5, 5, true],
])('%s reports nothing', (_name, level, lastSubmittedLevel, isFinished) => {
  expect(getReport(level, lastSubmittedLevel, isFinished)).toBeUndefined();
});

test.each([
  [3, 0, false, 2, 'yyyn'],
  [5, 3, false, 4, 'yyyyyyn'],
  [5, 3, true, 5, 'yyyyyyy'],
  [5, 4, true, 5, 'yyyyyyy'],
  [3, 5, false, 2, 'yyyn'],
])('level %i after %i, finished %s, reports level %i', (level, last, isFinished, reviewedLevel, marks) => {
  // Position gives the question's number, so 'yyyn' means WC001 to WC003 reviewed and WC004 not.
  const questionnaire = marks
    .split('')
    .map((mark, index) => ({ isReviewed: mark === 'y', questionId: `WC00${index + 1}` }));
  expect(getReport(level, last, isFinished)).toEqual({ body: { questionnaire }, reviewedLevel });
});
