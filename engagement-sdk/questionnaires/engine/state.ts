/*
 * Holds the blank state of a questionnaire and derives from it both a fresh state and the partial
 * states that undo progress. A reset is a list of field names, which `initialFields` turns into
 * the values to merge over the current state.
 */
import type { QuestionnaireConfigEntry } from '../config/types';
import type { DigitalQuestionnaireState } from '../records';

/**
 * `Readonly` guards the top level only. The nested arrays and objects are handed out by reference,
 * so an update must replace them; changing one in place would alter every later start and reset.
 */
export const defaultDigitalQuestionnaireState: Readonly<DigitalQuestionnaireState> = {
  branchingModel: [],
  cookedQuestionnaire: [],
  displayedQuestions: [],
  displayNote: { introText: '', outroText: '' },
  email: { input: '', loading: false },
  feature: { highlightUnansweredRequiredQuestion: false },
  lastSaveTime: '',
  load: { loaded: false, showError: false },
  loading: false,
  questionnaire: {},
  retention: [],
  save: { loaded: false, loading: false, showError: false, showTryAgain: false },
  submit: { loaded: false, loading: false, showError: false },
  submitModel: [],
  validation: [],
};

/** What a questionnaire is begun with. */
export const getInitialState = (config?: QuestionnaireConfigEntry): DigitalQuestionnaireState => ({
  ...defaultDigitalQuestionnaireState,
  config,
  feature: { highlightUnansweredRequiredQuestion: false },
});

type Field = keyof DigitalQuestionnaireState;

/**
 * `submitModel` is left out on purpose of this list: a category reset keeps the entries given so
 * far, and only `everything` drops them.
 */
const answers: Field[] = [
  'branchingModel',
  'feature',
  'lastSaveTime',
  'loading',
  'retention',
  'save',
  'submit',
  'validation',
];
const pages: Field[] = ['cookedQuestionnaire', 'displayedQuestions', 'displayNote', 'load'];

/** What each kind of reset takes back to the start. */
export const resets = {
  category: [...answers, ...pages],
  everything: [...answers, ...pages, 'questionnaire', 'submitModel'],
} satisfies Record<string, Field[]>;

/**
 * A field in no list, such as `config` or `email`, is absent from the result and so survives the
 * merge.
 */
export const initialFields = (fields: Field[]): Partial<DigitalQuestionnaireState> =>
  Object.fromEntries(fields.map((field) => [field, defaultDigitalQuestionnaireState[field]]));
