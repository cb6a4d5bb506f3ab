import { isSameContent } from '@core/cache/argumentsKey';

import { AbstractViewModel } from '../../core/AbstractViewModel';
import {
  type AnswerInput,
  type BranchingEntry,
  type DigitalQuestionnaireState,
  type QuestionRecord,
  type SubmitModelItem,
  ValidationType,
} from '../records';
import { checkIfInputIsEmpty, getChosenCodes, modelInputFrom } from './answers';
import { getBranchingQuestions, getInvalidBranchingQuestions, modelBranchingFor } from './branching';
import { buildQuestionListForQuestionnaire } from './order';
import { QuestionnaireSingleton } from './QuestionnaireSingleton';
import { flattenQuestions, getHiddenTexts, isGroupQuestion } from './questions';
import { getInitialState } from './state';
import { addSubmitFor, clearSubmitFor, getSubmitFor, hasAnswer, modelSubmitFor } from './submitModel';
import { directValidation } from './validation';

/** The steps of taking in an answer. */
export interface MaintainOptions {
  branching: boolean;
  clearState: boolean;
  emailInput: boolean;
  retention: boolean;
  submit: boolean;
  validate: boolean;
}

const ALL_STEPS: MaintainOptions = {
  branching: true,
  clearState: true,
  emailInput: true,
  retention: true,
  submit: true,
  validate: true,
};

const without = <Entry extends { linkId: string }>(entries: Entry[], { linkId }: QuestionRecord) =>
  entries.filter((entry) => entry.linkId !== linkId);

/** Keeps all that is known of the answers in step with each new one. `inSync`: the back end holds the same. */
export class AnswersViewModel extends AbstractViewModel<DigitalQuestionnaireState> {
  getInitialState(): DigitalQuestionnaireState {
    return getInitialState();
  }

  /** The questions as they were loaded. */
  get questionnaire(): QuestionnaireSingleton {
    return QuestionnaireSingleton.getInstance();
  }

  /** Takes in what the member answers. */
  maintain = (input: AnswerInput, question: QuestionRecord, options = ALL_STEPS, inSync = false): void => {
    this.takeIn(input, question, options, inSync);
    this.updateDisplayedQuestions();
  };

  /** Takes over the answers that came with the questionnaire or, unless `fromServer`, those given since. */
  saveAnswerFromQuestionnaire = (
    questions: QuestionRecord[],
    submitEntries: SubmitModelItem[] = [],
    fromServer = true,
  ): void => {
    for (const question of questions) {
      const entry = getSubmitFor(submitEntries, question);
      if (!isGroupQuestion(question)) {
        const answer = fromServer ? question.answer : entry?.answer;
        if (!answer?.length) continue;
        const options = { ...ALL_STEPS, clearState: false, submit: fromServer };
        this.takeIn(modelInputFrom(answer, question), question, options, fromServer);
      }
      this.saveAnswerFromQuestionnaire(question.item ?? [], entry?.item, fromServer);
    }
  };

  /** Clears what no longer applies, also where it depended on something that has just been cleared. */
  clearInapplicable(branchingModel: BranchingEntry[], inSync: boolean): void {
    const conditional = getBranchingQuestions(this.state.cookedQuestionnaire);
    const gone = getInvalidBranchingQuestions(conditional, branchingModel);
    const goneIds = new Set(flattenQuestions(gone).map(({ linkId }) => linkId));
    const left = branchingModel.filter(({ linkId }) => !goneIds.has(linkId));
    if (left.length < branchingModel.length) this.clearInapplicable(left, inSync);
    else gone.forEach((question) => this.clearFeatureStateFor(inSync, question));
  }

  /** What applies to the member on all pages. Progress and the search for open questions rest on it. */
  updateDisplayedQuestions(): void {
    const { branchingModel, cookedQuestionnaire, submitModel } = this.state;
    const displayedQuestions = buildQuestionListForQuestionnaire(branchingModel, submitModel, cookedQuestionnaire);
    this.questionnaire.displayedQuestionList = displayedQuestions;
    this.setState({ displayedQuestions });
  }

  private takeIn(input: AnswerInput, question: QuestionRecord, options: MaintainOptions, inSync: boolean): void {
    if (options.clearState) this.clearStateFor(input, question, inSync);
    if (options.validate) this.validateFor(input, question);
    if (options.retention) this.saveRetention(input, question);
    if (options.branching) this.maintainBranchingFor(input, question);
    if (options.submit) this.save(input, question, inSync);
    if (options.emailInput) this.saveEmailInput(input, question);
  }

  private clearStateFor(input: AnswerInput, question: QuestionRecord, inSync: boolean): void {
    // As it was loaded: what is on screen lacks the texts that are hidden.
    const { item = [] } = this.questionnaire.find(question.linkId) ?? question;
    const hidden = getHiddenTexts(question, getChosenCodes(input));
    for (const text of item) if (hidden.includes(text.linkId)) this.clearFeatureStateFor(inSync, text);
    this.clearInapplicable(this.buildBranchingModel(input, question), inSync);
  }

  private clearFeatureStateFor(inSync: boolean, question: QuestionRecord): void {
    for (const each of flattenQuestions([question])) {
      const { branchingModel, retention, submitModel, validation } = this.state;
      const parents = this.getParentChain(each);
      this.setState({
        branchingModel: without(branchingModel, each),
        retention: without(retention, each),
        validation: validation.filter((linkId) => linkId !== each.linkId),
        // What holds no answer has nothing to tell the back end.
        ...(hasAnswer(getSubmitFor(submitModel, each, parents)) && {
          submitModel: clearSubmitFor(submitModel, parents, each, inSync),
        }),
      });
    }
  }

  private validateFor(input: AnswerInput, question: QuestionRecord): void {
    const others = this.state.validation.filter((linkId) => linkId !== question.linkId);
    this.setState({ validation: directValidation(input, question) ? [...others, question.linkId] : others });
  }

  private saveRetention(input: AnswerInput, question: QuestionRecord): void {
    const others = without(this.state.retention, question);
    const { linkId } = question;
    this.setState({
      retention: checkIfInputIsEmpty(input, question) ? others : [...others, { answer: input, linkId }],
    });
  }

  private maintainBranchingFor(input: AnswerInput, question: QuestionRecord): void {
    this.setState({ branchingModel: this.buildBranchingModel(input, question) });
  }

  private buildBranchingModel(input: AnswerInput, question: QuestionRecord): BranchingEntry[] {
    const others = without(this.state.branchingModel, question);
    if (checkIfInputIsEmpty(input, question)) return others;
    return [...others, { answer: modelBranchingFor(input, question), linkId: question.linkId }];
  }

  private save(input: AnswerInput, question: QuestionRecord, inSync: boolean): void {
    const { submitModel } = this.state;
    const parents = this.getParentChain(question);
    const held = getSubmitFor(submitModel, question, parents);
    const given = checkIfInputIsEmpty(input, question) ? undefined : input;
    const entry = modelSubmitFor(given, held?.item ?? [], question, inSync);
    // Leaving a field as it was is not a change to be saved.
    if (!inSync && isSameContent(held?.answer, entry.answer)) return;
    this.setState({
      submitModel: entry.answer
        ? addSubmitFor(submitModel, parents, entry, inSync)
        : clearSubmitFor(submitModel, parents, question, inSync),
    });
  }

  private saveEmailInput(input: AnswerInput, { validationType }: QuestionRecord): void {
    if (validationType !== ValidationType.EMAIL) return;
    this.setState({ email: { ...this.state.email, input: typeof input === 'string' ? input.trim() : '' } });
  }

  private getParentChain(question: QuestionRecord): QuestionRecord[] {
    const chain: QuestionRecord[] = [];
    this.questionnaire.findParentQuestion(question, (parent) => chain.unshift(parent));
    return chain;
  }
}
