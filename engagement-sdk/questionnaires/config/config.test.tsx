/*
 * Checks how published and built-in configuration are combined, and the small helpers for headers
 * and tags. The tests run the real view model against a mocked content service, so that fetching,
 * checking, completing and lookup are covered together. Each test queues its own answers with the
 * "once" variants and then loads. The header and tag tests need no load, since those helpers do
 * not read the view model.
 */
import { Engagement as Models } from '@core/models';
import { engagementConfig } from '@testing/engagement';

import { EngagementRoutes } from '../../contract';
import { getEngagement } from '../../core/Engagement';
import { EngagementSDK } from '../../EngagementSDK';
import { DigitalQuestionnaireConfig } from './DigitalQuestionnaireConfig';
import { fillTag } from './fillTag';
import { publishedPart } from './publishedFields';
import { QuestionnaireConfigViewModel } from './QuestionnaireConfigViewModel';
import { QuestionnaireNavHeaderConfig } from './questionnaireHeader';

const { HEALTH_RISK_ASSESSMENT: CHECK_IN, POST_DISCHARGE } = Models.QuestionnaireID;

const getContent = jest.fn();
const forget = jest.fn();

// The SDK is set up anew before each test with the mocked service. Spanish is chosen here, which
// is why the header test expects a Spanish title.
beforeEach(() =>
  EngagementSDK.initialize(
    engagementConfig({ language: 'ES', serviceOverrides: { questionnaireContentService: { forget, getContent } } }),
  ),
);

test('the built-in table lists questionnaires only when the document cannot be loaded', async () => {
  // Two answers are queued in order: the first load gets a table with the check-in alone, the
  // second load fails.
  getContent.mockResolvedValueOnce({ [CHECK_IN]: { id: CHECK_IN } }).mockRejectedValueOnce(new Error('down'));
  const viewModel = new QuestionnaireConfigViewModel(getEngagement());
  expect(viewModel.getEntry(CHECK_IN)).toBeUndefined();
  await viewModel.loadConfig();
  // The post-discharge entry exists in the built-in table but was not published, so it must stay
  // hidden after a good load.
  expect([CHECK_IN, POST_DISCHARGE].map((id) => viewModel.getEntry(id)?.id)).toEqual([CHECK_IN, undefined]);
  await viewModel.loadConfig();
  // `toBe` asks for the very object of the built-in table: after a failure its entries are handed
  // out as they are, not as completed copies.
  expect(viewModel.getEntry(POST_DISCHARGE)).toBe(DigitalQuestionnaireConfig[POST_DISCHARGE]);
});

test('a document decides its own fields, and never whether consent is asked', async () => {
  // A published notice for a questionnaire whose built-in entry has none. It must not come
  // through.
  const noticeFeatures = { analytics: {} };
  getContent.mockResolvedValueOnce({
    [CHECK_IN]: { digitalQuestionnaireFeatures: { ui: { showDoLaterButton: true } }, id: CHECK_IN },
    [POST_DISCHARGE]: { id: POST_DISCHARGE, noticeFeatures },
  });
  const viewModel = new QuestionnaireConfigViewModel(getEngagement());
  await viewModel.loadConfig();
  const checkIn = viewModel.getEntry(CHECK_IN);
  const builtIn = DigitalQuestionnaireConfig[CHECK_IN];
  expect(checkIn?.noticeFeatures).toEqual(builtIn?.noticeFeatures);
  // Without this line the comparison above would also pass if both sides were undefined.
  expect(checkIn?.noticeFeatures).toBeDefined();
  // The pages come from the built-in entry and the switch from the document, although both sit
  // under the same parent: the two are merged in depth, not parent by parent.
  expect(checkIn?.digitalQuestionnaireFeatures).toMatchObject({
    pages: builtIn?.digitalQuestionnaireFeatures?.pages,
    ui: { showDoLaterButton: true },
  });
  // A published switch that is missing is off.
  expect(checkIn?.digitalQuestionnaireFeatures?.onDemandLoadQuestionnaire).toBeUndefined();
  expect(viewModel.getEntry(POST_DISCHARGE)?.noticeFeatures).toBeUndefined();
  // Entries are completed once per load, so a second lookup returns the same object and
  // comparisons by identity hold.
  expect(viewModel.getEntry(CHECK_IN)).toBe(checkIn);
});

// The table's type allows undefined values; mapping those to an empty array drops them, so there
// is one test for each real entry.
test.each(Object.values(DigitalQuestionnaireConfig).flatMap((entry) => entry ?? []))(
  'what the editors publish of $id, and what the app adds, make up the whole',
  async (entry) => {
    getContent.mockResolvedValueOnce({ [entry.id]: publishedPart(entry) });
    const viewModel = new QuestionnaireConfigViewModel(getEngagement());
    await viewModel.loadConfig();
    // `toEqual` passes over properties that are undefined. That matters because `completeEntry`
    // sets `noticeFeatures` even where the built-in entry has none.
    expect(viewModel.getEntry(entry.id)).toEqual(entry);
  },
);

test('an answer of another kind is no table, and is not kept', async () => {
  getContent.mockResolvedValueOnce({ unexpected: [1] });
  const viewModel = new QuestionnaireConfigViewModel(getEngagement());
  await viewModel.loadConfig();
  expect(viewModel.getEntry(CHECK_IN)).toBe(DigitalQuestionnaireConfig[CHECK_IN]);
  // Only an answer that arrives and is refused is forgotten. The rejected call in the first test
  // never gets that far.
  expect(forget).toHaveBeenCalledTimes(1);
});

test('the header names the questionnaire, or the category being answered', () => {
  // The title starts out empty, so the result shows whether the helper has set one.
  const headerOf = (params: object, route = EngagementRoutes.DIGITAL_QUESTIONNAIRE) =>
    QuestionnaireNavHeaderConfig({ title: '' }, { ...params }, route, getEngagement());
  const category = { categoryName: 'Sus hábitos' };
  expect(headerOf({ category, questionnaireId: CHECK_IN })).toEqual({
    isBackButtonHidden: false,
    title: 'Sus hábitos',
  });
  // On the welcome route the caller's options are kept and only the title is added, hence no
  // `isBackButtonHidden`.
  const welcome = headerOf({ questionnaireId: CHECK_IN }, EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW);
  expect(welcome).toEqual({ title: 'Mi registro de salud' });
  expect(headerOf({ questionnaireId: 'other' })).toEqual({ title: '' });
});

test('a tag is sent with its placeholder filled in', () => {
  // "$'" has a meaning of its own in a replacement string, namely the text after the match. It
  // must arrive here as plain characters, and only the first placeholder is filled.
  expect(fillTag('Page {n} - {n}', '{n}', "$'1")).toBe("Page $'1 - {n}");
  expect(fillTag(undefined, '{n}', '1')).toBeUndefined();
});
