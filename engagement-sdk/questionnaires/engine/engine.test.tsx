import { isActionUnderWay } from '@core/device';
import { ServiceError, ServiceErrorType } from '@core/errors';
import { ITEM_CONTROL_SYSTEM } from '@core/fhir';
import { engagementConfig } from '@testing/engagement';

import { getEngagement } from '../../core/Engagement';
import { EngagementSDK } from '../../EngagementSDK';
import { type AnswerInput, CategoryStatus, QuestionnaireStatus, type QuestionRecord } from '../records';
import { QuestionDetailViewModel } from './QuestionDetailViewModel';
import { addHyphensToPhoneNumber, addHyphenToZip, directValidation } from './validation';

const clinicalService = {
  callQuestionSubmit: jest.fn(),
  getEmailAddress: jest.fn(),
  getQuestionDetail: jest.fn(),
  saveAnsweredQuestions: jest.fn(),
};
const config = engagementConfig({ serviceOverrides: { clinicalService } });

const concept = (code: string, system: string) => ({ valueCodeableConcept: { coding: [{ code, system }] } });

const when = (linkId: string, code = 'Y') => ({
  valueExpression: {
    expression: `%resource.item.where(linkId = '${linkId}').answer.value.code = '${code}'`,
    language: 'text/fhirpath',
  },
});

/** A question with the options Y and N; Y asks for a text if there is one. */
function choose(linkId: string, extra: Partial<QuestionRecord> = {}, control = 'radio-button'): QuestionRecord {
  const text = extra.item?.[0];
  return {
    answerOption: ['Y', 'N'].map((code) => ({
      extension: [concept(code, 'plan')],
      valueCoding: { code: `${linkId}-${code}`, display: code },
      ...(text && code === 'Y' && { additionalText: { linkId: text.linkId } }),
    })),
    linkId,
    required: true,
    text: linkId,
    type: 'choice',
    ...extra,
    extension: [concept(control, ITEM_CONTROL_SYSTEM), ...(extra.extension ?? [])],
  };
}

const ask = (linkId: string, extra: Partial<QuestionRecord> = {}): QuestionRecord => ({
  linkId,
  text: linkId,
  type: 'string',
  ...extra,
});
const group = (linkId: string, item: QuestionRecord[], extra: Partial<QuestionRecord> = {}): QuestionRecord => ({
  item,
  linkId,
  text: linkId,
  type: 'group',
  ...extra,
});

const chosen = (...codes: string[]) => codes.map((code) => ({ code, selected: true, title: code }));

async function open(item: QuestionRecord[], category?: { linkId: string }) {
  // As the back end counts: without the conditional questions.
  const count = item.filter(({ extension = [] }) => !extension.some((each) => each.valueExpression)).length;
  clinicalService.getQuestionDetail.mockResolvedValue({ count, id: 'Q', item, name: 'Questions' });
  const viewModel = new QuestionDetailViewModel(getEngagement());
  const load = () =>
    viewModel.loadQuestionnaire('Q', false, { cookedQuestionnaire: true, questionnaire: false }, true, category);
  await load();
  const answer = (linkId: string, input: AnswerInput) => {
    const question = viewModel.questionnaire.find(linkId);
    if (!question) throw new Error(linkId);
    viewModel.maintain(input, question);
  };
  const save = () => viewModel.saveContinue('Q', undefined, QuestionnaireStatus.IN_PROGRESS, done, failed, false);
  const submit = () => viewModel.submitAnswer('Q', undefined, done, failed);
  return { answer, load, save, submit, viewModel };
}

const done = jest.fn();
const failed = jest.fn();

interface Sent {
  answer?: object[];
  item?: Sent[];
  linkId: string;
}

/** What a call has sent, as "group(question=answer)"; a cleared answer has nothing behind its "=". */
const describeSent = (items: Sent[]): string =>
  items
    .map(({ answer, item, linkId }) => {
      const values = answer?.map((each) =>
        Object.values(each).map((value) => (value as { code?: string }).code ?? value),
      );
      return `${linkId}=${values?.join('+') ?? ''}${item?.length ? `(${describeSent(item)})` : ''}`;
    })
    .join(' ');
const lastSent = (call: jest.Mock) => describeSent(call.mock.lastCall?.[1].item);

beforeEach(() => {
  jest.clearAllMocks();
  clinicalService.saveAnsweredQuestions.mockResolvedValue({});
  clinicalService.callQuestionSubmit.mockResolvedValue({});
  EngagementSDK.initialize(config);
});

const ids = (questions: QuestionRecord[]) => questions.map(({ linkId }) => linkId);

test('a chain of conditions shows its questions, and an answer clears all that it takes away', async () => {
  const { answer, submit, viewModel } = await open([
    choose('a'),
    choose('b', { extension: [when('a')] }),
    ask('c', { extension: [when('b')] }),
    choose('d'),
  ]);
  expect(ids(viewModel.buildQuestions(0))).toEqual(['a']);
  answer('a', chosen('Y'));
  expect(ids(viewModel.buildQuestions(0))).toEqual(['a', 'b']);
  answer('b', chosen('Y'));
  answer('c', 'because');
  expect(ids(viewModel.buildQuestions(0))).toEqual(['a', 'b', 'c']);
  expect([viewModel.getCurrentProgress(), viewModel.getTotalProgress()]).toEqual([3, 4]);

  answer('a', chosen('N'));
  expect(ids(viewModel.state.displayedQuestions)).toEqual(['a', 'd']);
  expect(viewModel.getCurrentProgress()).toBe(1);
  await submit();
  expect(lastSent(clinicalService.callQuestionSubmit)).toBe('b= c= a=N');
});

test('a text that an option asks for counts only while the option is chosen', async () => {
  const { answer, submit, viewModel } = await open([choose('a', { item: [ask('why')] }, 'check-box')]);
  answer('a', chosen('N'));
  expect(viewModel.findInvalidQuestion()).toBeUndefined();
  answer('a', chosen('N', 'Y'));
  expect(viewModel.findFirstUnansweredQuestion()?.linkId).toBe('why');
  answer('why', 'so');
  expect(viewModel.findInvalidQuestion()).toBeUndefined();
  answer('a', chosen('N'));
  await submit();
  expect(lastSent(clinicalService.callQuestionSubmit)).toBe('a=N(why=)');
});

test('a save sends the changes, and marks only what it has sent', async () => {
  const { answer, save, viewModel } = await open([
    group('g', [ask('old', { answer: [{ valueString: 'kept' }] }), ask('zip', { validationType: 'ZIP' }), ask('new')]),
    ask('later'),
  ]);
  expect(viewModel.isSaveSynced).toBe(false);
  answer('zip', '123');
  expect(viewModel.isSaveSynced).toBe(false);
  answer('new', 'one');
  const saving = save();
  answer('later', 'two');
  await saving;
  expect(lastSent(clinicalService.saveAnsweredQuestions)).toBe('g=(new=one)');
  viewModel.resetSave();

  await save();
  expect(lastSent(clinicalService.saveAnsweredQuestions)).toBe('later=two');
  viewModel.resetSave();
  answer('old', 'kept');
  expect(viewModel.isSaveSynced).toBe(false);
  answer('old', ' ');
  await save();
  expect(lastSent(clinicalService.saveAnsweredQuestions)).toBe('g=(old=)');
});

test('a failed save keeps the answers, and a late one does not touch the next questionnaire', async () => {
  const { answer, save, viewModel } = await open([ask('a')]);
  answer('a', 'typed');
  clinicalService.saveAnsweredQuestions.mockRejectedValueOnce(new Error('down'));
  await save();
  expect(failed).toHaveBeenCalledTimes(1);
  expect(viewModel.state).toMatchObject({
    loading: false,
    retention: [{ answer: 'typed' }],
    save: { showError: true },
  });

  const saving = save();
  viewModel.resetViewModel();
  await saving;
  expect(done).not.toHaveBeenCalled();
  expect(viewModel.state.save.loaded).toBe(false);
});

const settled = () => new Promise((resolve) => setTimeout(resolve));
const lost = new ServiceError({ [ServiceError.TYPE]: ServiceErrorType.CONNECTION });

test('until an answer changes, no draft follows a submission that may have arrived', async () => {
  const { answer, save, submit } = await open([ask('a')]);
  answer('a', 'typed');
  clinicalService.callQuestionSubmit.mockRejectedValueOnce(lost);
  await submit();
  await save();
  expect(clinicalService.saveAnsweredQuestions).not.toHaveBeenCalled();
  expect(clinicalService.callQuestionSubmit).toHaveBeenCalledTimes(2);
  answer('a', 'other');
  await save();
  expect(lastSent(clinicalService.saveAnsweredQuestions)).toBe('a=other');
});

test('no draft overtakes or follows a submission, unless that was refused', async () => {
  const { answer, load, submit, viewModel } = await open([ask('a')]);
  const leaveWhileSending = async () => {
    const sending = submit();
    viewModel.setAside();
    await sending;
    await settled();
  };
  answer('a', 'typed');
  await leaveWhileSending();
  expect(clinicalService.callQuestionSubmit).toHaveBeenCalledTimes(1);
  expect(clinicalService.saveAnsweredQuestions).not.toHaveBeenCalled();

  await load();
  answer('a', 'again');
  clinicalService.callQuestionSubmit.mockRejectedValueOnce(new Error('refused'));
  await leaveWhileSending();
  expect(lastSent(clinicalService.saveAnsweredQuestions)).toBe('a=again');
});

test('what another questionnaire takes the place of is saved before it is opened again', async () => {
  const { answer, load, viewModel } = await open([ask('a')]);
  answer('a', 'typed');
  jest.spyOn(console, 'warn').mockImplementation();
  clinicalService.saveAnsweredQuestions.mockRejectedValueOnce(lost);
  viewModel.setAside();
  expect(viewModel.isSaveSynced).toBe(false);
  await load();
  expect(clinicalService.saveAnsweredQuestions).toHaveBeenCalledTimes(2);
  expect(lastSent(clinicalService.saveAnsweredQuestions)).toBe('a=typed');
  viewModel.setAside();
  expect(clinicalService.saveAnsweredQuestions).toHaveBeenCalledTimes(2);
});

test('an app that is put aside saves a draft, and one that is lost is saved with the next', async () => {
  const { answer, load, viewModel } = await open([ask('a'), ask('b')]);
  jest.spyOn(console, 'warn').mockImplementation();
  answer('a', 'one');
  clinicalService.saveAnsweredQuestions.mockRejectedValueOnce(lost);
  await viewModel.keepDraft();
  answer('b', 'two');
  await viewModel.keepDraft();
  expect(lastSent(clinicalService.saveAnsweredQuestions)).toBe('a=one b=two');
  expect(viewModel.isSaveSynced).toBe(false);
  await viewModel.keepDraft();
  await load();
  expect(clinicalService.saveAnsweredQuestions).toHaveBeenCalledTimes(2);
});

test('a slow draft of an app that was put aside is overtaken by no newer one, and by no submission', async () => {
  const { answer, submit, viewModel } = await open([ask('a')]);
  const slow = Promise.withResolvers<unknown>();
  const { callQuestionSubmit, saveAnsweredQuestions } = clinicalService;
  saveAnsweredQuestions.mockReturnValueOnce(slow.promise);
  answer('a', 'one');
  void viewModel.keepDraft();
  answer('a', 'two');
  void viewModel.keepDraft();
  const submitted = submit();
  await new Promise(setImmediate);
  expect([saveAnsweredQuestions, callQuestionSubmit].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  // Whoever comes back too late must hear that it may not have arrived.
  expect(isActionUnderWay()).toBe(true);
  slow.resolve({});
  await submitted;
  expect(lastSent(saveAnsweredQuestions)).toBe('a=two');
  expect(callQuestionSubmit).toHaveBeenCalledTimes(1);
});

test('two presses submit once, and a representative nothing', async () => {
  const { answer, save, submit } = await open([ask('a')]);
  answer('a', 'typed');
  await Promise.all([submit(), submit()]);
  expect(clinicalService.callQuestionSubmit).toHaveBeenCalledTimes(1);
  EngagementSDK.initialize({ ...config, contextLink: { emulated: true } });
  await Promise.all([submit(), save()]);
  expect(clinicalService.callQuestionSubmit).toHaveBeenCalledTimes(1);
  expect(clinicalService.saveAnsweredQuestions).not.toHaveBeenCalled();
});

test('categories keep their answers while the member goes from one to the next', async () => {
  const item = [
    group('x', [ask('x1', { required: true }), ask('x2', { required: true }), choose('x3')]),
    group('y', [ask('y1'), ask('y2', { extension: [when('x3')] })]),
  ];
  const { answer, viewModel } = await open(item, { linkId: 'x' });
  answer('x1', 'one');
  expect(viewModel.getQuestionnaireStatus({ linkId: 'x' })).toBe(CategoryStatus.IN_PROGRESS);
  expect(viewModel.findFirstUnansweredQuestion()?.linkId).toBe('x2');
  answer('x2', 'two');
  answer('x3', chosen('Y'));
  viewModel.resetQuestionnaireForCategory();
  const flags = { cookedQuestionnaire: true, questionnaire: false };
  await viewModel.loadQuestionnaire('Q', false, flags, true, { linkId: 'y' });
  expect(ids(viewModel.state.displayedQuestions)).toEqual(['y1', 'y2']);
  expect([viewModel.getCategoryStatus({ linkId: 'x' }), viewModel.getCategoryStatus({ linkId: 'y' })]).toEqual([
    CategoryStatus.COMPLETED,
    CategoryStatus.OPEN,
  ]);
  await viewModel.loadQuestionnaire('Q', false, flags, true, { linkId: 'x' });
  expect(viewModel.getRetention(ask('x2'))).toBe('two');
});

test('an answer that does not fit keeps nobody in another category', async () => {
  const item = [group('x', [ask('x1', { validationType: 'PHONE' })]), group('y', [ask('y1')])];
  const { answer, viewModel } = await open(item, { linkId: 'x' });
  answer('x1', '(555) 555-0123');
  expect(viewModel.findInvalidAnswer()).toBe('x1');
  const flags = { cookedQuestionnaire: true, questionnaire: false };
  await viewModel.loadQuestionnaire('Q', false, flags, true, { linkId: 'y' });
  expect(viewModel.findInvalidAnswer()).toBeUndefined();
});

test('pages hold what they are set to, and the last one what is left', async () => {
  const { viewModel } = await open([ask('a'), ask('b'), ask('c')]);
  const several = { showQuestionnaireOnMultipleScreen: true };
  expect([0, 2].map((position) => ids(viewModel.buildQuestions(position, several, 2)))).toEqual([['a', 'b'], ['c']]);
  expect(ids(viewModel.buildQuestions(0, { displayAllQuestions: true }))).toEqual(['a', 'b', 'c']);
});

test('a questionnaire that cannot be loaded, or is empty, is an error', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { load, viewModel } = await open([]);
  expect(viewModel.state.load).toEqual({ loaded: true, showError: true });
  clinicalService.getQuestionDetail.mockRejectedValueOnce(new Error('down'));
  await load();
  expect(viewModel.state).toMatchObject({ load: { showError: true }, loading: false });
});

test.each<[string, string, AnswerInput, boolean]>([
  ['decimal', 'INTEGER', 2.5, true],
  ['decimal', 'INTEGER', 0, false],
  ['string', 'PHONE', '5551234567', true],
  ['string', 'PHONE', addHyphensToPhoneNumber('+1 (555) 123 4567'), false],
  ['string', 'ZIP', '12345-6789', false],
  ['string', 'ZIP', '12345-67890', true],
  ['string', 'EMAIL', 'a.b@mail.example.com', false],
  ['string', 'EMAIL', 'a b@example.com', true],
  ['string', 'EMAIL', 'owen@example.com ', false],
  ['string', 'UNKNOWN', '?', false],
  ['string', 'ZIP', '', false],
])('%s with %s: %j fails: %s', (type, validationType, value, fails) =>
  expect(directValidation(value, ask('q', { type, validationType }))).toBe(fails),
);

test.each([
  ['5', '5'],
  ['5551', '555-1'],
  ['555-', '555'],
  ['555-1234-567', '555-123-4567'],
  ['+', '+'],
  ['+52 1 55 1234 5678', '+52 1 55 1234 5678'],
])('typed %s reads %s', (typed, shown) => expect(addHyphensToPhoneNumber(typed)).toBe(shown));

test('nine digits are a ZIP code', () => expect(addHyphenToZip('958141234')).toBe('95814-1234'));

test('in a new language the questions change and the answers stay', async () => {
  const { answer, submit, viewModel } = await open([choose('a'), ask('b', { extension: [when('a')] })]);
  answer('a', chosen('Y'));
  answer('b', 'porque');
  const inSpanish = (text: string) => [choose('a', { text }), ask('b', { extension: [when('a')], text: '¿Por qué?' })];

  getEngagement().updateConfig({ ...getEngagement().config, language: 'ES' });
  expect(viewModel.isOutdated).toBe(true);
  clinicalService.getQuestionDetail.mockRejectedValueOnce(new Error('down'));
  await viewModel.translate('Q', false);
  expect(viewModel.isOutdated).toBe(true);
  clinicalService.getQuestionDetail.mockResolvedValue({ id: 'Q', item: inSpanish('¿Sí?') });
  await viewModel.translate('Q', false);
  expect(viewModel.isOutdated).toBe(false);
  expect(viewModel.buildQuestions(0).map(({ text }) => text)).toEqual(['¿Sí?', '¿Por qué?']);
  await submit();
  expect(lastSent(clinicalService.callQuestionSubmit)).toBe('a=Y b=porque');
});
