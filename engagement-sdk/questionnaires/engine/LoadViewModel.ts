import { isAnswerLost } from '@core/errors';
import { fhirPath } from '@core/fhir';
import type { Language } from '@core/models';
import { consoleLog } from '@core/utils';

import { type ApiFailure, hasFailed } from '../../core/ApiFailure';
import {
  type CategoryStatus,
  type QuestionnaireCategory,
  type QuestionnaireRecord,
  type QuestionRecord,
  QuestionType,
} from '../records';
import { AnswersViewModel } from './AnswersViewModel';
import { getNextBranchingQuestions } from './branching';
import { buildQuestionListForQuestionnaire, restructureQuestionnaire } from './order';
import { defaultDigitalQuestionnaireState, initialFields, resets } from './state';
import { getSubmitFor } from './submitModel';
import { getQuestionnaireStatusHelper } from './unanswered';
import { isRetainedFor } from './validation';

type Category = Pick<QuestionnaireCategory, 'linkId'>;

export interface PageSettings {
  displayAllQuestions?: boolean;
  showQuestionnaireOnMultipleScreen?: boolean;
}

const keyOf = (questionnaireId: string, category?: Category) => [questionnaireId, category?.linkId].join('|');

/** Loads a questionnaire and lays it out in pages. */
export class LoadViewModel extends AnswersViewModel {
  private session = 0;
  /** What has been loaded, or is being loaded, since the last reset. */
  private held?: string;
  /** That of the texts. */
  private language?: Language;
  /** Of questionnaires whose place another one has taken, until the back end has them. */
  protected readonly drafts = new Map<string, () => Promise<unknown>>();

  /** Never fails: `load` in the state tells how it went. */
  loadQuestionnaire = async (
    questionnaireId: string,
    isRx: boolean | undefined,
    resetFlags: { cookedQuestionnaire: boolean; questionnaire: boolean },
    applyStoredAnswers: boolean,
    category?: Category,
    hideGroups = false,
  ): Promise<void> => {
    this.beginSession();
    this.held = keyOf(questionnaireId, category);
    this.language = this.engagement.config.language;
    const { cookedQuestionnaire, load, questionnaire } = defaultDigitalQuestionnaireState;
    this.setState({
      load,
      loading: true,
      ...(resetFlags.cookedQuestionnaire && { cookedQuestionnaire }),
      ...(resetFlags.questionnaire && { questionnaire }),
    });
    const loaded = await this.latest(async () => {
      const [fetched] = await Promise.all([this.fetchQuestionnaire(questionnaireId, isRx, category), fhirPath.load()]);
      return fetched;
    });
    if (!loaded) return;
    const isShown = this.show(loaded, ([record, items]) => {
      this.setState({ questionnaire: record });
      this.questionnaire.hold(record.item ?? []);
      this.constructQuestionnaire(hideGroups, items);
      if (applyStoredAnswers) this.applyStoredAnswers(items, category);
    });
    this.setState({ load: { loaded: true, showError: !isShown }, loading: false });
  };

  /** Whether the texts are in a language that the member has left. */
  get isOutdated(): boolean {
    return this.language !== this.engagement.config.language;
  }

  /** Reads the questions anew in the member's language. The answers stay: they are held by their codes. */
  translate = async (
    questionnaireId: string,
    isRx: boolean | undefined,
    category?: Category,
    hideGroups = false,
  ): Promise<void> => {
    this.language = this.engagement.config.language;
    const loaded = await this.latest(() => this.services.clinicalService.getQuestionDetail(questionnaireId, isRx));
    if (!loaded) return;
    const isShown = this.show(loaded, (record) => {
      const group = category && record.item.find(({ linkId }) => linkId === category.linkId);
      this.constructQuestionnaire(hideGroups, category ? (group?.item ?? []) : record.item);
      this.setState({ questionnaire: record });
      this.questionnaire.hold(record.item);
    });
    // The next visit to a page tries again.
    if (!isShown) this.language = undefined;
  };

  /** Another questionnaire may have been opened over a screen, or its own have been ended. */
  holds = (questionnaireId: string, category?: Category): boolean => this.held === keyOf(questionnaireId, category);

  /** The questions of the page that begins at the position in `cookedQuestionnaire`. */
  buildQuestions = (position: number, settings: PageSettings = {}, size = 0): QuestionRecord[] => {
    const { cookedQuestionnaire, displayedQuestions } = this.state;
    if (settings.displayAllQuestions) return displayedQuestions;
    const end = position + (settings.showQuestionnaireOnMultipleScreen && size ? size : 1);
    const page = this.getDisplayed(cookedQuestionnaire.slice(position, end));
    const last = page.at(-1);
    // What an answer brings up appears below it, not on a page of its own.
    if (!last || !isRetainedFor(this.state, last)) return page;
    return [...page, ...this.getDisplayed(getNextBranchingQuestions(cookedQuestionnaire.slice(end)))];
  };

  getQuestionnaireStatus = (category?: Category): CategoryStatus => {
    const { questionnaire, submitModel, validation } = this.state;
    const items = questionnaire.item ?? [];
    const asked = category ? items.filter(({ linkId }) => linkId === category.linkId) : items;
    return getQuestionnaireStatusHelper(validation, submitModel, this.getDisplayed(asked));
  };

  resetViewModel = (): void => this.reset(resets.everything);

  /** For the way into a category: the questionnaire and what is answered stay. */
  resetQuestionnaireForCategory = (): void => this.reset(resets.category);

  /** Call it before a wait. Gives the test of whether the member is at another questionnaire since. */
  protected watchSession(): () => boolean {
    const startedIn = this.session;
    return () => startedIn !== this.session;
  }

  protected beginSession(): void {
    this.session++;
    this.held = undefined;
    this.dropLoads();
  }

  private reset(fields: Parameters<typeof initialFields>[0]): void {
    this.beginSession();
    this.setState(initialFields(fields));
  }

  /** Tells whether there was something to show: an answer may hold no questions. */
  private show<Answer>(loaded: Answer | ApiFailure, layOut: (answer: Answer) => void): boolean {
    if (hasFailed(loaded)) return false;
    try {
      layOut(loaded);
      this.updateDisplayedQuestions();
      return true;
    } catch (error) {
      consoleLog.warn('The questionnaire cannot be shown', error);
      return false;
    }
  }

  private getDisplayed(questions: QuestionRecord[]): QuestionRecord[] {
    return buildQuestionListForQuestionnaire(this.state.branchingModel, this.state.submitModel, questions);
  }

  /** A questionnaire that is opened again must bring the answers that are on their way. */
  protected async sendDraft(questionnaireId: string): Promise<void> {
    const send = this.drafts.get(questionnaireId);
    try {
      await send?.();
    } catch (error) {
      // What the back end refuses it would refuse again, and that must not keep the questionnaire closed.
      if (isAnswerLost(error)) throw error;
    }
    // Another may have taken its place meanwhile.
    if (this.drafts.get(questionnaireId) === send) this.drafts.delete(questionnaireId);
  }

  /** The questionnaire, and those of its questions that are to be answered now. */
  private async fetchQuestionnaire(
    questionnaireId: string,
    isRx: boolean | undefined,
    category: Category | undefined,
  ): Promise<[QuestionnaireRecord, QuestionRecord[]]> {
    const { clinicalService } = this.services;
    await this.sendDraft(questionnaireId);
    if (!category?.linkId) {
      const record = await clinicalService.getQuestionDetail(questionnaireId, isRx);
      return [record, record.item];
    }
    const { questionnaire: held } = this.state;
    const heldGroup = held.item?.find(({ linkId }) => linkId === category.linkId);
    if (heldGroup) return [held, heldGroup.item ?? []];
    const fetched = await clinicalService.getQuestionDetail(questionnaireId, isRx, category.linkId);
    const group = fetched.item.slice(0, 1);
    const isLoaded = held.id && held.name;
    return [isLoaded ? { ...held, item: [...(held.item ?? []), ...group] } : fetched, group[0]?.item ?? []];
  }

  private constructQuestionnaire(hideGroups: boolean, items: QuestionRecord[]): void {
    const notes = items.filter(({ type }) => type === QuestionType.DISPLAY);
    const entries = restructureQuestionnaire(items.filter(({ type }) => type !== QuestionType.DISPLAY));
    if (entries.length === 0) throw new Error('The questionnaire has no questions');
    const cookedQuestionnaire = hideGroups ? entries.map((entry) => ({ ...entry, render: false })) : entries;
    this.setState({
      cookedQuestionnaire,
      displayNote: {
        introText: notes.findLast(({ introText }) => introText)?.introText ?? '',
        outroText: notes.findLast(({ closingText, introText }) => closingText && !introText)?.closingText ?? '',
      },
    });
  }

  private applyStoredAnswers(items: QuestionRecord[], category: Category | undefined): void {
    const { questionnaire, submitModel } = this.state;
    // Conditions read the answers of the other categories too.
    if (category) this.saveAnswerFromQuestionnaire(questionnaire.item ?? [], submitModel, false);
    // What has been answered since the questionnaire was opened is newer than what came with it.
    if (!category || !getSubmitFor(submitModel, category)) this.saveAnswerFromQuestionnaire(items);
    this.clearInapplicable(this.state.branchingModel, false);
  }
}
