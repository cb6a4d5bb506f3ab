import type { AnswerOption } from '@core/fhir';
import { Engagement } from '@core/models';
import type { AnswerItemDTO, AnswerValue, QuestionnaireItemDTO } from '@sdks/myhealthdashboard/contract';

import type { QuestionnaireConfigEntry } from './config/types';

const { QuestionnaireCompletionStatus: Status } = Engagement;

export enum QuestionType {
  CHOICE = 'choice',
  DATE = 'date',
  DECIMAL = 'decimal',
  DISPLAY = 'display',
  GROUP = 'group',
  STRING = 'string',
  TEXT = 'text',
}

/** The control of a choice. */
export enum QuestionTypeChoice {
  CHECKBOX = 'check-box',
  DROPDOWN = 'drop-down',
  RADIO = 'radio-button',
}

export const QuestionnaireStatus = { IN_PROGRESS: Status.INPROGRESS } as const;

export enum CategoryStatus {
  COMPLETED = 'COMPLETED',
  IN_PROGRESS = 'INPROGRESS',
  OPEN = 'OPEN',
}

export enum ValidationType {
  EMAIL = 'EMAIL',
  INTEGER = 'INTEGER',
  PHONE = 'PHONE',
  SPECIAL_CHARACTER = 'SPECIAL_CHARACTER',
  ZIP = 'ZIP',
}

export enum TeachingTopicOrientation {
  BOTTOM = 'BOTTOM',
  TOP = 'TOP',
}

/** How a group's questions are laid out. A group that has one counts as one question. */
export enum GroupOrientation {
  HORIZONTAL = 'HORIZONTAL',
  VERTICAL = 'VERTICAL',
}

export type AnswerOptionRecord = AnswerOption;

/** A group, a question or a text of a questionnaire. */
export interface QuestionRecord extends Omit<QuestionnaireItemDTO, 'item'> {
  /** A choice's children are the texts that its options ask for. */
  item?: QuestionRecord[];
  /** False where the entry goes without its heading. */
  render?: boolean;
}

/** Empty until one is loaded. */
export interface QuestionnaireRecord {
  count?: number;
  id?: string;
  /** Of a questionnaire with categories: a group for each. */
  item?: QuestionRecord[];
  name?: string;
}

export interface QuestionnaireCategory {
  categoryName: string;
  code: string;
  imageUrl: string;
  linkId: string;
  status: CategoryStatus;
  text: string;
}

/** One chosen option of check boxes or radio buttons. */
export interface ChoiceSelection {
  code: string;
  selected: boolean;
  /** The option's `valueCoding.display`, in which it is stored whatever language it is shown in. */
  title: string;
}

export interface DropdownSelection {
  label: string;
  value: string;
}

/** An answer as its input holds it. A date is "MM/dd/yyyy". */
export type AnswerInput = ChoiceSelection[] | DropdownSelection | number | string | undefined;

/** An answer with those below it, as it is sent. */
export interface SubmitModelItem extends Omit<AnswerItemDTO, 'item'> {
  /** The back end holds the same. */
  inSync?: boolean;
  item?: SubmitModelItem[];
}

/** An answer as conditions read it: a choice is the list of its codes. */
export interface BranchingEntry {
  answer: unknown;
  linkId: string;
}

export interface RetentionEntry {
  answer: AnswerInput;
  linkId: string;
}

export interface DigitalQuestionnaireState {
  branchingModel: BranchingEntry[];
  /** That of the questionnaire being taken. */
  config?: QuestionnaireConfigEntry;
  /** What the pages are made of, in their order. */
  cookedQuestionnaire: QuestionRecord[];
  /** What applies to the member, of all pages. */
  displayedQuestions: QuestionRecord[];
  displayNote: { introText: string; outroText: string };
  /** The address that the member has typed in the questionnaire. */
  email: { input: string; loading: boolean };
  feature: { highlightUnansweredRequiredQuestion: boolean };
  lastSaveTime: string;
  load: { loaded: boolean; showError: boolean };
  loading: boolean;
  questionnaire: QuestionnaireRecord;
  retention: RetentionEntry[];
  save: {
    data?: unknown;
    error?: unknown;
    loaded: boolean;
    loading: boolean;
    showError: boolean;
    showTryAgain: boolean;
  };
  submit: { data?: unknown; error?: unknown; loaded: boolean; loading: boolean; showError: boolean };
  submitModel: SubmitModelItem[];
  /** The questions whose input fails its validation, by `linkId`. */
  validation: string[];
}

export type { AnswerValue };
