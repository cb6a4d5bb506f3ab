import { getSubcategories, MessageSubjectID } from './subjects';

test('each call gives a list of its own', () => {
  getSubcategories(MessageSubjectID.DENTAL).pop();
  expect(getSubcategories(MessageSubjectID.DENTAL)).toEqual([
    MessageSubjectID.ASK_THE_HYGIENIST,
    MessageSubjectID.OTHER_DENTAL_QUESTIONS,
  ]);
});

test.each([MessageSubjectID.PREMIUM_PAYMENT, 'constructor', ''])('%p has no subcategories', (subject) => {
  expect(getSubcategories(subject)).toEqual([]);
});
