import { whileUnderWay } from '@core/device';
import { isAnswerLost, ServiceError } from '@core/errors';
import type { Engagement } from '@core/models';
import { consoleLog } from '@core/utils';
import { showAlert } from '@platform/alert';

import { EngagementRoutes } from '../../contract';
import {
  type AnswerInput,
  type CategoryStatus,
  type DigitalQuestionnaireState,
  type QuestionnaireCategory,
  QuestionnaireStatus,
  type QuestionRecord,
  type SubmitModelItem,
} from '../records';
import { LoadViewModel } from './LoadViewModel';
import { fetchCurrentProgress, fetchTotalProgress, getQuestionsForProgress } from './order';
import { flattenQuestions } from './questions';
import { defaultDigitalQuestionnaireState } from './state';
import {
  getSubmitFor,
  markSaved,
  reduceSubmitToAnsweredQuestions,
  saveSyncStructuring,
  submitSyncStructuring,
} from './submitModel';
import { findRequiredUnansweredQuestion } from './unanswered';

type Category = Pick<QuestionnaireCategory, 'linkId'>;

interface Draft {
  item: SubmitModelItem[];
  status: Engagement.QuestionnaireCompletionStatus;
}

const { IN_PROGRESS } = QuestionnaireStatus;

/** The questionnaire that the member is taking: one for all of its screens. */
export class QuestionDetailViewModel extends LoadViewModel {
  private lastSaved: SubmitModelItem[] = [];
  /** A slow draft must not overtake a newer one, nor a submission. */
  private lastWrite: Promise<unknown> = Promise.resolve();
  /** The last one. `answers` are those of that moment, and are replaced by the next change. */
  private submission?: { answers: SubmitModelItem[]; send: () => Promise<unknown>; sent: Promise<unknown> };

  /** Whether there is something to save. */
  get isSaveSynced(): boolean {
    const { submitModel, validation } = this.state;
    return saveSyncStructuring(submitModel, validation).length > 0;
  }

  get isEmulated(): boolean {
    return this.isEmulatedUser;
  }

  /** Saves a draft. Call `resetSave` once it has succeeded and the questionnaire stays open. */
  saveContinue = async (
    questionnaireId: string,
    category: Category | undefined,
    status: Engagement.QuestionnaireCompletionStatus,
    onSuccess: () => void,
    onFailure: () => void,
    showTryAgain: boolean,
  ): Promise<void> => {
    if (this.refuseEmulated()) return;
    const hasLeft = this.watchSession();
    const { save } = defaultDigitalQuestionnaireState;
    this.setState({ loading: true, save: { ...save, loading: true } });
    const { submitModel, validation } = this.state;
    const item = category
      ? submitModel.filter(({ linkId }) => linkId === category.linkId)
      : saveSyncStructuring(submitModel, validation);
    const send = this.buildDraft(questionnaireId, { item, status });
    try {
      const data = await whileUnderWay(() => this.inTurn(send));
      if (hasLeft()) return;
      this.lastSaved = item;
      this.setState({ loading: false, save: { ...save, data, loaded: true } });
    } catch (error) {
      if (hasLeft()) return;
      this.setState({ loading: false, save: { ...save, error, loaded: true, showError: true, showTryAgain } });
      return onFailure();
    }
    onSuccess();
  };

  /** Marks what the last save has sent as saved. What has been answered meanwhile is still to be saved. */
  resetSave = (): void => {
    this.setState({ submitModel: markSaved(this.state.submitModel, this.lastSaved) });
    this.lastSaved = [];
  };

  /** Drops a second call while the first is running. */
  submitAnswer = async (
    questionnaireId: string,
    passThrough: unknown,
    onSuccess: () => void,
    onFailure: () => void,
    category?: Category,
    answeredOnly = false,
  ): Promise<void> => {
    if (this.state.submit.loading || this.refuseEmulated()) return;
    const hasLeft = this.watchSession();
    const { submit } = defaultDigitalQuestionnaireState;
    this.setState({ loading: true, submit: { ...submit, loading: true } });
    const all = this.modelSubmitForCategory(category);
    const item = answeredOnly ? reduceSubmitToAnsweredQuestions(all) : all;
    const send = async () => this.services.clinicalService.callQuestionSubmit(questionnaireId, { item }, passThrough);
    const sent = whileUnderWay(() => this.inTurn(send));
    this.submission = { answers: this.state.submitModel, send, sent };
    try {
      const data = await sent;
      if (hasLeft()) return;
      this.setState({ loading: false, submit: { ...submit, data, loaded: true } });
    } catch (error) {
      if (hasLeft()) return;
      this.setState({ loading: false, submit: { ...submit, error, loaded: true, showError: true } });
      return onFailure();
    }
    onSuccess();
  };

  /** Looks up the address on file, for `compareEmailAddress`, and ends the questionnaire. */
  getEmailAddress = async (
    onFound: (address: string) => void,
    onMissing: (hasTypedOne: boolean) => void,
  ): Promise<void> => {
    const hasLeft = this.watchSession();
    const { input } = this.state.email;
    this.setState({ email: { input, loading: true } });
    try {
      const address = await this.services.clinicalService.getEmailAddress();
      if (hasLeft()) return;
      if (address) onFound(address);
      else {
        consoleLog.warn('Email Address Response Content is Empty');
        onMissing(false);
      }
    } catch (error) {
      if (hasLeft()) return;
      onMissing(error instanceof ServiceError && error.status === 404 && input !== '');
    }
    this.setState({ email: defaultDigitalQuestionnaireState.email });
    this.resetViewModel();
  };

  /** Whether the member has typed the address that is on file. */
  compareEmailAddress = (onFile: string): boolean =>
    onFile.trim().toLowerCase() === this.state.email.input.toLowerCase();

  /** For an app that is put aside, and may not come back. What is saved by now, nobody is asked about any more. */
  keepDraft = async (): Promise<void> => {
    const { loading, questionnaire, submitModel, validation } = this.state;
    if (!questionnaire.id || !this.isSaveSynced || loading || this.isEmulated) return;
    const hasLeft = this.watchSession();
    const item = saveSyncStructuring(submitModel, validation);
    try {
      await this.inTurn(this.buildDraft(questionnaire.id, { item, status: IN_PROGRESS }));
      if (!hasLeft()) this.setState({ submitModel: markSaved(this.state.submitModel, item) });
    } catch (error) {
      consoleLog.warn('A draft could not be saved', error);
    }
  };

  /** For the way to another questionnaire: nobody would be asked any more about what is not saved. */
  setAside = (): void => {
    const { questionnaire, submitModel, validation } = this.state;
    if (questionnaire.id && this.isSaveSynced && !this.isEmulated) {
      const item = saveSyncStructuring(submitModel, validation);
      const send = this.buildDraft(questionnaire.id, { item, status: IN_PROGRESS });
      this.drafts.set(questionnaire.id, () => this.inTurn(send));
      this.sendDraft(questionnaire.id).catch((error: unknown) => consoleLog.warn('A draft could not be saved', error));
    }
    this.resetViewModel();
  };

  /** Begins a questionnaire, with `getInitialState(config)`. */
  resetQuestionnaireWithInitialState = (initialState: DigitalQuestionnaireState): void => {
    this.setAside();
    this.setState(initialState);
  };

  setLastSaveTime = (lastSaveTime: string): void => this.setState({ lastSaveTime });

  setFeatureHighlightUnansweredRequiredQuestion = (highlightUnansweredRequiredQuestion: boolean): void =>
    this.setState({ feature: { highlightUnansweredRequiredQuestion } });

  getTotalProgress = (category?: Category): number =>
    // The back end may count fewer questions than there are, and nobody is further than at the end.
    Math.max(fetchTotalProgress(this.state, category), getQuestionsForProgress(this.state).length);

  getCurrentProgress = (): number => fetchCurrentProgress(this.state);

  getRetention = ({ linkId }: QuestionRecord): AnswerInput =>
    this.state.retention.find((entry) => entry.linkId === linkId)?.answer;

  /** The position of the page entry that the question is or belongs to; -1 without one. */
  findIndexForQuestion = ({ linkId }: QuestionRecord): number =>
    this.state.cookedQuestionnaire.findIndex((entry) =>
      flattenQuestions([entry]).some((question) => question.linkId === linkId),
    );

  getCategoryStatus = (category: Category): CategoryStatus => this.getQuestionnaireStatus(category);

  findFirstUnansweredQuestion = (): QuestionRecord | undefined => {
    const found: QuestionRecord[] = [];
    const { displayedQuestions, submitModel } = this.state;
    findRequiredUnansweredQuestion(submitModel, displayedQuestions, (question) => found.push(question));
    return found[0];
  };

  /** The first question that keeps the member from submitting: open though required, or with an invalid answer. */
  findInvalidQuestion = (): QuestionRecord | undefined => {
    const { displayedQuestions, validation } = this.state;
    const open = this.findFirstUnansweredQuestion()?.linkId;
    return flattenQuestions(displayedQuestions).find(({ linkId }) => linkId === open || validation.includes(linkId));
  };

  /** The first answer on the open pages that does not fit. Those of other categories are held, too. */
  findInvalidAnswer = (): string | undefined =>
    this.state.validation.find((linkId) => this.findIndexForQuestion({ linkId, type: '' }) >= 0);

  trackAnalyticsAction = (tag: string | undefined): void => {
    if (tag) this.track(EngagementRoutes.DIGITAL_QUESTIONNAIRE, tag);
  };

  trackAnalyticsState = (tag: string | undefined): void => {
    if (tag) this.track(EngagementRoutes.DIGITAL_QUESTIONNAIRE, tag, undefined, 'trackState');
  };

  private inTurn<T>(write: () => Promise<T>): Promise<T> {
    const turn = this.lastWrite.then(write, write);
    this.lastWrite = turn;
    return turn;
  }

  private buildDraft(questionnaireId: string, draft: Draft): () => Promise<unknown> {
    const { clinicalService } = this.services;
    const save = () => clinicalService.saveAnsweredQuestions(questionnaireId, draft);
    const { submission } = this;
    if (submission?.answers !== this.state.submitModel) return save;
    // As a draft, the same answers would open again what may be completed, or soon is.
    return () => submission.sent.catch((error: unknown) => (isAnswerLost(error) ? submission.send() : save()));
  }

  private modelSubmitForCategory(category: Category | undefined): SubmitModelItem[] {
    const { submitModel, validation } = this.state;
    const entry = category && getSubmitFor(submitModel, category);
    return submitSyncStructuring(category ? (entry ? [entry] : []) : submitModel, validation);
  }

  private refuseEmulated(): boolean {
    if (this.isEmulated) showAlert('Only GET calls for emulated users!');
    return this.isEmulated;
  }
}
