import {
  EnableBehavior,
  EnableWhenOperator,
  type QuestionnaireItem,
  QuestionnaireItemType as Type,
} from '@models/lib/common';
import { DateTime } from 'luxon';

import { claimsContent } from '../content';
import { buildDefaultValues } from './answers/buildDefaultValues';
import { createDateValue, formatTime, parseTimeString, writeTime } from './answers/dateTime';
import { evaluateVisibility, findHiddenFields } from './answers/visibility';
import { getDisplayColumns } from './entries/entryDisplay';
import { normalizeQuestionnaire } from './model/normalizeQuestionnaire';
import { generateQuestionnaireSchema } from './validation/generateQuestionnaireSchema';

const texts = {
  ...claimsContent.EN.questionnaireValidation,
  invalidDate: 'No date',
  invalidDateTime: 'No time of a date',
  invalidEmail: 'No email address',
  invalidNumber: 'No number',
  invalidPhone: 'No phone number',
  invalidTime: 'No time',
};

const normalize = (...item: QuestionnaireItem[]) => normalizeQuestionnaire({ questionnaire: [{ item }] });
const rulesFor = (...item: QuestionnaireItem[]) =>
  generateQuestionnaireSchema(
    normalize(...item).steps.flatMap(({ groups }) => groups),
    texts,
  );
const when = (question: string, code = 'YES') => ({
  enableWhen: [{ answerCoding: { code }, operator: EnableWhenOperator.Equals, question }],
});

const GROUPS: QuestionnaireItem = {
  item: [
    { linkId: 'works', type: Type.RadioButton },
    {
      item: [
        { linkId: 'name' },
        { item: [{ linkId: 'hours', required: true }], linkId: 'job', type: Type.Group, ...when('works') },
      ],
      linkId: 'plain',
      type: Type.Group,
    },
    { linkId: 'last' },
  ],
  linkId: 'about',
  type: Type.Group,
};

test('a group without conditions goes into the one around it, and a conditional one in it stays', () => {
  const { allFields, steps } = normalize(GROUPS);
  expect(steps[0]?.groups[0]?.fields.map(({ id }) => id)).toEqual(['works', 'name', 'last']);
  expect(allFields.map(({ id }) => id)).toEqual(['works', 'name', 'last', 'hours']);
  // The first wrong answer is looked for in the order of the screen.
  expect(steps[0]?.fieldIds).toEqual(['works', 'hours', 'name', 'last']);
});

test('what a hidden question needs does not count, whatever hides it', () => {
  const { conditionalFields } = rulesFor({
    ...GROUPS,
    item: [
      { linkId: 'adult' },
      { ...GROUPS.item?.[0], linkId: 'works', ...when('adult') },
      ...(GROUPS.item ?? []).slice(1),
    ],
  });
  expect([...findHiddenFields(conditionalFields, { adult: 'YES', works: 'YES' })]).toEqual([]);
  expect([...findHiddenFields(conditionalFields, { adult: 'YES', works: 'NO' })]).toEqual(['hours']);
  // The question about hours is gone, although the answer is kept.
  expect([...findHiddenFields(conditionalFields, { adult: 'NO', works: 'YES' })]).toEqual(['works', 'hours']);
});

const { Equals, Exists, GreaterThan, LessThan, NotEquals } = EnableWhenOperator;
test.each([
  [Equals, 'YES', 'YES', true],
  [Equals, '5', 5, false],
  [NotEquals, 'YES', undefined, true],
  [Exists, undefined, '', false],
  [Exists, undefined, 0, true],
  [LessThan, '5', '', true],
  [LessThan, '5', undefined, false],
  [GreaterThan, '5', 40, true],
])('a condition: %s %s for %p', (operator, code, answer, expected) => {
  const condition = { answerCoding: code ? { code } : undefined, operator, question: 'q' };
  const never = { ...condition, operator: Equals, question: 'other', answerCoding: { code: 'x' } };
  expect(evaluateVisibility([condition], { q: answer })).toBe(expected);
  expect(evaluateVisibility([never, condition], { q: answer })).toBe(expected);
  expect(evaluateVisibility([never, condition], { q: answer }, EnableBehavior.All)).toBe(false);
});

test('a question that stands in two places is there while either of them is', () => {
  const hours = (linkId: string, code: string): QuestionnaireItem => ({
    item: [{ linkId: 'hours', required: true }],
    linkId,
    type: Type.Group,
    ...when('works', code),
  });
  const { conditionalFields } = rulesFor({ linkId: 'works' }, hours('job', 'YES'), hours('studies', 'STUDENT'));
  expect([...findHiddenFields(conditionalFields, { works: 'STUDENT' })]).toEqual([]);
  expect([...findHiddenFields(conditionalFields, { works: 'NO' })]).toEqual(['hours']);

  const again = rulesFor({ linkId: 'hours' }, hours('job', 'YES'));
  expect([...findHiddenFields(again.conditionalFields, { works: 'NO' })]).toEqual([]);
});

const human = 'As the form says';
test.each<[type: Type, rules: Partial<QuestionnaireItem>, answer: unknown, message: string | undefined]>([
  [Type.String, { required: true }, ' ', texts.required],
  [Type.String, { constraint: [{ human }, { expression: 'required', human: 'x' }], required: true }, '', human],
  [Type.String, { constraint: [{ expression: "matches('^[0-9]{5}$')", human }] }, '1234', human],
  [Type.String, { constraint: [{ expression: "matches('^[0-9]{5}$')", human }] }, '', undefined],
  [Type.String, { constraint: [{ expression: "matches('(')", human }] }, 'x', undefined],
  [Type.String, { constraint: [{ expression: 'length >= 3' }] }, 'ab', 'Must be at least 3 characters'],
  [Type.String, { constraint: [{ expression: 'length <= 3' }] }, 'abcd', 'Must be no more than 3 characters'],
  [Type.String, { constraint: [{ expression: 'length > 3', human }] }, 'ab', human],
  [Type.String, { constraint: [{ expression: 'length >= 3 and length <= 5', human }] }, 'abcdef', human],
  [Type.CheckboxGroup, { constraint: [{ expression: 'length <= 2', human }] }, ['first', 'second'], undefined],
  [Type.CheckboxGroup, { constraint: [{ expression: 'length <= 2', human }] }, ['a', 'b', 'c'], human],
  [Type.Integer, { constraint: [{ expression: 'value >= 18' }] }, 17, 'Must be at least 18'],
  [Type.Integer, { constraint: [{ expression: 'value <= 24' }] }, 25, 'Must be no more than 24'],
  [Type.Integer, { required: true }, '', texts.required],
  [Type.Integer, { required: true }, 0, undefined],
  [Type.Email, {}, 'ana@example', texts.invalidEmail],
  [Type.Email, {}, '', undefined],
  [Type.Date, {}, '03/0', texts.invalidDate],
  [Type.Date, {}, '02/30/2026', texts.invalidDate],
  [Type.Date, {}, '03/09/0202', texts.invalidDate],
  [Type.Date, {}, '03/09/2026', undefined],
  [Type.Phone, {}, '555-0100', texts.invalidPhone],
  [Type.Phone, {}, '212-555-0100', undefined],
  [Type.Checkbox, { required: true }, false, texts.required],
  [Type.CheckboxGroup, { required: true }, [], texts.required],
  [Type.Attachment, { required: true }, [], texts.required],
  [Type.RepeatableGroup, { minRepeats: 1 }, [], texts.required],
  [Type.RepeatableGroup, { minRepeats: 1 }, undefined, texts.required],
  [Type.RepeatableGroup, { maxRepeats: 1 }, undefined, undefined],
])('an answer to a question of the type %s with the rules %j: %j', (type, rules, answer, message) => {
  const { schema } = rulesFor({ linkId: 'q', type, ...rules });
  expect(schema.safeParse({ q: answer }).error?.issues[0]?.message).toBe(message);
});

test.each([
  ['7:05 pm', '19:05:00'],
  ['12:00 AM', '00:00:00'],
  ['12:15 PM', '12:15:00'],
  ['08:30', '08:30:00'],
  ['08:30:15', '08:30:15'],
  ['8:30', undefined],
])('the time %s is sent as %s', (text, expected) => expect(formatTime(text)).toBe(expected));

test('a time that was picked is read back as the same time', () => {
  for (const time of [
    { hour: 12, minute: 5, period: 'AM' as const },
    { hour: 9, minute: 0, period: 'PM' as const },
  ]) {
    expect(parseTimeString(writeTime(time))).toEqual(time);
  }
});

test('care that lies ahead is refused, and a stay that goes on is not', () => {
  const ahead = DateTime.now().plus({ days: 2 }).toFormat('MM/dd/yyyy');
  const ids = ['treatmentDate', 'dateAdmitted', 'dateDischarged'];
  const { schema } = rulesFor(...ids.map((linkId) => ({ linkId, type: Type.Date })));
  const check = (date: string) =>
    schema.safeParse(Object.fromEntries(ids.map((id) => [id, date]))).error?.issues.map(({ path }) => path[0]) ?? [];
  expect(check(ahead)).toEqual(['treatmentDate', 'dateAdmitted']);
  expect(check(DateTime.now().toFormat('MM/dd/yyyy'))).toEqual([]);
});

test('what the form begins with can be sent as it is', () => {
  const items: QuestionnaireItem[] = [
    { initial: '2026-03-09', linkId: 'date', type: Type.Date },
    { initial: '08:30', linkId: 'time', type: Type.Time },
  ];
  const values = buildDefaultValues(normalize(...items).allFields);
  expect(values).toEqual({ date: '03/09/2026', time: '8:30 AM' });
  expect(rulesFor(...items).schema.safeParse(values).error).toBeUndefined();
});

test('an empty list stands for none', () => {
  const [file] = normalize({ allowedTypes: [], linkId: 'q', type: Type.Attachment }).allFields;
  expect(file?.validation.allowedMimeTypes).toBeUndefined();

  const item = [{ linkId: 'name' }, { linkId: 'day', type: Type.Date }];
  const [step] = normalize({ cardDisplay: { fields: [] }, item, linkId: 'q', type: Type.RepeatableGroup }).steps;
  expect(getDisplayColumns(step!.groups[0]!).map(({ id }) => id)).toEqual(['name', 'day']);
});

test('check boxes without groups keep their choices', () => {
  const answerOption = [{ valueCoding: { code: 'a' } }];
  const [field] = normalize({ answerOption, linkId: 'q', optionGroups: [], type: Type.CheckboxGroup }).allFields;
  expect([field?.optionGroups, field?.options?.length]).toEqual([undefined, 1]);
});

test('a date is read as it is typed, or as it is sent', () => {
  expect(createDateValue('01/05/2024')).toEqual(new Date(2024, 0, 5));
  expect(createDateValue('2024-01-05')).toEqual(new Date(2024, 0, 5));
  expect(createDateValue('1/5/2024')).toBeUndefined();
});
