/*
 * Tests the questionnaire service through its adapters, with canned answers in place of the
 * server. The helpers at the top build questions, conditions and one choice with a follow-up text,
 * and `saved` runs a load and a save to return what was sent. The cases cover the saved body,
 * which questions show, reading answers back, the list of questionnaires, recommendations and the
 * wellness area's submit.
 */
import { fhirPath } from '@core/fhir';
import { Engagement } from '@core/models';
import { buildService } from '@testing/service';

import { mockChoice, mockQuestionnaire } from '../../mocks/forms';
import { getSavedAnswers, getShownItems, withoutHiddenAnswers } from '../../utils/questionnaireAnswers';
import { flattenQuestionnaireItems } from '../../utils/questionnaireItems';
import { QuestionnaireService } from './QuestionnaireService';
import type { QuestionnaireAnswers } from './types';
import type { QuestionnaireItemDTO } from './wire';

const { COMPLETED, INPROGRESS } = Engagement.QuestionnaireCompletionStatus;

const request = { memberUid: 'child-1', questionnaireId: mockQuestionnaire.id };
/**
 * Builds the extension that shows a question only after a certain answer. For example,
 * when('tobacco', 'Y') holds once the answer to the item tobacco has the code Y.
 */
const when = (linkId: string, code: string) => ({
  extension: [
    {
      valueExpression: {
        expression: `%resource.item.where(linkId = '${linkId}').answer.value.code = '${code}'`,
        language: 'text/fhirpath',
      },
    },
  ],
});
const text = (linkId: string, more: Partial<QuestionnaireItemDTO> = {}): QuestionnaireItemDTO => ({
  linkId,
  text: `Question ${linkId}`,
  type: 'text',
  ...more,
});

/** A choice whose "Yes" asks for more. */
const withReason = mockChoice('help', 'check-box', { item: [text('why')] });
// Only the first option is linked to the text "why". The link is written into the shared object
// once, when the module loads, and the tests below all use it.
withReason.answerOption?.forEach((option, index) => index === 0 && (option.additionalText = { linkId: 'why' }));

/**
 * Loads the form before saving it, so the draft holds items that went through
 * QuestionnaireAdapter, as in the app. The save is the last request, which is why the last
 * recorded call is read. A failing save rejects here and reaches the test.
 */
async function saved(item: QuestionnaireItemDTO[], answers: QuestionnaireAnswers) {
  const { calls, context, service } = buildService(QuestionnaireService, {
    answers: { GET_QUESTIONNAIRE: { ...mockQuestionnaire, item }, SAVE_QUESTIONNAIRE: {} },
  });
  const questionnaire = await service.getQuestionnaire(request);
  await service.saveQuestionnaire({ answers, memberUid: 'child-1', questionnaire, status: INPROGRESS });
  return { body: calls.at(-1)?.body, logger: context.logger, params: calls.at(-1)?.params };
}

test('the answers go to the member who gave them, in the form of their questions', async () => {
  const items = [
    withReason,
    mockChoice('tobacco'),
    { linkId: 'sleep', text: 'Hours', type: 'decimal' },
    { item: [text('unseen')], linkId: 'untitled', type: 'group' },
    text('empty'),
  ];
  // Each value stands for one case: two codes for a check-box, a code that is no option of its
  // question, a zero that must count as an answer, a text inside a group without a title, an empty
  // text, and the text an option asks for.
  const answers = { help: ['N', 'Y'], tobacco: 'gone', sleep: 0, unseen: 'x', empty: '', why: 'Stairs' };
  const { body, logger, params } = await saved(items, answers);
  expect(params).toMatchObject({ mbrUid: 'child-1' });
  // Arrays have to match in length, so the four entries also prove that the untitled group was
  // left out together with its question.
  expect(body).toMatchObject({
    item: [
      {
        answer: [{ valueCoding: { code: 'N', display: 'No' } }, { valueCoding: { code: 'Y', display: 'Yes' } }],
        item: [{ answer: [{ valueString: 'Stairs' }], linkId: 'why' }],
        type: 'check-box',
      },
      { linkId: 'tobacco' },
      { answer: [{ valueDecimal: 0 }], linkId: 'sleep' },
      { linkId: 'empty' },
    ],
    status: INPROGRESS,
  });
  // A partial match passes over extra properties, so the missing answer needs a check of its own.
  // Index 1 is tobacco, whose code "gone" matched no option: the question is still sent, and the
  // problem goes to the log.
  expect(body).not.toHaveProperty('item.1.answer');
  expect(logger.error).toHaveBeenCalledWith('Error processing item tobacco:', expect.anything());
});

test('a choice without a control cannot be saved', async () => {
  // It fails even without an answer, because the control is worked out for each choice that is
  // written, outside the catch that guards the answers.
  await expect(saved([{ ...mockChoice('a'), extension: [] }], {})).rejects.toThrow(/Unexpected choice type.*item a$/);
});

// Each row has the answers given and the questions that then show, in the order of the form. In
// the second row tobacco "Y" brings up the group and its amount, but brand waits for amount "Y".
// In the fourth, amount is still answered, yet tobacco "N" hides its whole group and so the answer
// goes too.
test.each<[string, QuestionnaireAnswers, string[]]>([
  ['nothing', {}, ['tobacco', 'help']],
  ['what brings up a group', { tobacco: 'Y' }, ['tobacco', 'habit', 'amount', 'help']],
  ['a condition of its own', { tobacco: 'Y', amount: 'Y' }, ['tobacco', 'habit', 'amount', 'brand', 'help']],
  ['an answer that is hidden by now', { tobacco: 'N', amount: 'Y' }, ['tobacco', 'help']],
  ['an option that asks for more', { help: ['N', 'Y'] }, ['tobacco', 'help', 'why']],
])('after %s is answered, the answers of what shows are sent', async (_case, answers, expected) => {
  // The conditions are FHIRPath expressions and getShownItems gives its result without a promise,
  // so the engine has to be loaded beforehand.
  await fhirPath.load();
  const habit = { item: [mockChoice('amount'), text('brand', when('amount', 'Y'))], linkId: 'habit', text: 'Habit' };
  const item = [mockChoice('tobacco'), { ...habit, ...when('tobacco', 'Y'), type: 'group' }, withReason];
  const { service } = buildService(QuestionnaireService, {
    answers: { GET_QUESTIONNAIRE: { ...mockQuestionnaire, item } },
  });
  const questionnaire = await service.getQuestionnaire(request);
  const items = flattenQuestionnaireItems(questionnaire.item);
  // The second argument looks items up by linkId, built from the same flat list that gives the
  // order.
  const shown = getShownItems(items, Object.fromEntries(items.map((each) => [each.linkId, each])), answers);
  expect([...shown]).toEqual(expected);
  // Compared as a list, so the answers that remain must also keep the order in which they were
  // given.
  const given = Object.keys(answers).filter((linkId) => expected.includes(linkId));
  expect(Object.keys(withoutHiddenAnswers(answers, shown))).toEqual(given);
});

test('saved answers come back as the form holds them', () => {
  const coded = (...codes: string[]) => codes.map((code) => ({ valueCoding: { code, display: code } }));
  const item = [
    { ...mockChoice('one'), answer: coded('Y') },
    { ...mockChoice('many', 'check-box'), answer: coded('Y', 'N') },
    mockChoice('none', 'check-box'),
    { answer: [{ valueDecimal: 0 }], linkId: 'zero', type: 'decimal' },
  ];
  // The control decides the form: one choice gives a single code and a check-box a list, which is
  // empty without an answer. The number 0 comes back as the text "0" and is not taken for a
  // missing answer.
  expect(getSavedAnswers({ item })).toEqual({ many: ['Y', 'N'], none: [], one: 'Y', zero: '0' });
});

test('the list reads days without their times, and takes a missing status as open', async () => {
  // The late hour shows that the time is cut off before the day is read.
  const questionnaires = [{ completedDates: ['03/02/2026 23:30:00'], id: 'q', name: 'Q' }];
  const { service } = buildService(QuestionnaireService, { answers: { GET_QUESTIONNAIRES: { questionnaires } } });
  const [entry] = (await service.getQuestionnaires()).questionnaires;
  expect(entry).toMatchObject({ completionStatus: 'OPEN' });
  expect(entry?.completedDates?.map((date) => date.toISODate())).toEqual(['2026-03-02']);
});

// The rows cover a code that asks for a retake and wins over a usable assessment, an empty and a
// missing list that both mean the assessment is still to be taken, and a mixed list. In the last,
// the entry without content is dropped, and the two topics are parted by their author.
test.each([
  ['012', [{ content: 'x', id: '1' }], { retakeQuestionnaire: true, takeAssessment: false }],
  ['000', [], { assessments: [], retakeQuestionnaire: false, takeAssessment: true }],
  ['000', undefined, { assessments: [], retakeQuestionnaire: false, takeAssessment: true }],
  [
    '000',
    [
      { id: 'silent' },
      {
        assets: {
          products: {},
          topics: {
            recommendations: [
              { author: 'Fluent', contentType: 'video', id: 'd', title: '' },
              { contentType: 'article', id: 'a', title: '' },
            ],
          },
        },
        content: 'Good',
        id: '1',
      },
    ],
    {
      assessments: [
        {
          description: 'Good',
          recommendations: {
            actionPlans: [],
            articles: ['a'],
            dentalArticles: [{ contentType: 'dental-video', id: 'd' }],
            programs: [],
          },
        },
      ],
      takeAssessment: false,
    },
  ],
])('recommendations with the code %s and the assessments %j', async (respCd, assessments, expected) => {
  const answers = { GET_QUESTIONNAIRE_RECOMMENDATIONS: { respCd, signals: { assessments } } };
  const { service } = buildService(QuestionnaireService, { answers });
  await expect(service.getQuestionnaireRecommendations(request)).resolves.toMatchObject(expected);
});

test('the wellness area submits to the same record', async () => {
  const { calls, service } = buildService(QuestionnaireService, { answers: { SAVE_QUESTIONNAIRE: {} } });
  await service.callQuestionSubmit('q', { item: [] });
  // The caller gives only the items; the completed status is added by the service. The list must
  // match in length, so exactly one request was made.
  expect(calls).toMatchObject([{ body: { item: [], status: COMPLETED }, key: 'SAVE_QUESTIONNAIRE' }]);
});
