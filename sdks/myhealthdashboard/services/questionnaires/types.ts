import type { DateTime } from 'luxon';

import type { AnswerOption, QuestionnaireItem } from '@core/fhir';
import type { Engagement } from '@core/models';

import type { AnswerValue, RecommendedTopicDTO } from './wire';

export interface QuestionnaireSummary {
  completedDates?: DateTime[];
  completionStatus: Engagement.QuestionnaireCompletionStatus;
  id: string;
  isRx?: boolean;
  /** Texts of the questionnaire, for `getDynamicContent`. */
  keyTypeValue?: { key: string; value: string }[];
  name: string;
  showDependentsRecommendations?: boolean;
}

export interface DashboardQuestionnaireItem extends Omit<QuestionnaireItem, 'item'> {
  /** On a text that an option reveals: that option's code, and the question that has the option. */
  additionalText?: { answer: string; linkId: string };
  answer?: AnswerValue[];
  answerOption?: AnswerOption[];
  item?: DashboardQuestionnaireItem[];
}

export interface Questionnaire {
  count?: number;
  /** The label of the option that excludes the others. */
  exclusiveOption?: string;
  header?: string;
  id: string;
  isRx?: boolean;
  item: DashboardQuestionnaireItem[];
  name?: string;
}

/** One value, or the answer codes of a list of check boxes. */
export type AnswerFormValue = string | number | string[] | undefined;

/** By `linkId`, as the form holds them. */
export type QuestionnaireAnswers = Record<string, AnswerFormValue>;

/** Whose questionnaire it is. */
export interface QuestionnaireRequest {
  dateOfBirth?: string;
  isRx?: boolean;
  memberUid: string;
  questionnaireId: string;
}

export interface QuestionnaireDraft {
  answers: QuestionnaireAnswers;
  questionnaire: Questionnaire;
  status: Engagement.QuestionnaireCompletionStatus;
}

export interface AssessmentRecommendations {
  actionPlans: string[];
  articles: string[];
  dentalArticles: RecommendedTopicDTO[];
  programs: string[];
}

export interface QuestionnaireRecommendations {
  assessments?: { description: string; id: string; recommendations: AssessmentRecommendations }[];
  /** The answers are too old or too few. */
  retakeQuestionnaire: boolean;
  /** There is no result yet. */
  takeAssessment: boolean;
}
