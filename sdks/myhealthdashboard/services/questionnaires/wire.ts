import type { AnswerOption, QuestionnaireItem } from '@core/fhir';
import type { Engagement } from '@core/models';

/** One element of an answer list, as it is stored and sent. Exactly one field is set. */
export interface AnswerValue {
  valueCoding?: { code: string; display: string };
  /** As the member types it: "MM/dd/yyyy". */
  valueDate?: string;
  valueDecimal?: number | string;
  valueInteger?: number | string;
  valueString?: string;
}

export interface QuestionnaireItemDTO extends Omit<QuestionnaireItem, 'item'> {
  /** What is stored for the question, from an earlier visit. */
  answer?: AnswerValue[];
  answerOption?: AnswerOption[];
  /** A category's share of the questionnaire's `count`. */
  count?: number;
  /** A category's picture, below the back end's address. */
  imageUrl?: string;
  /** What a display item says before the questions, or after them. */
  introText?: string;
  closingText?: string;
  item?: QuestionnaireItemDTO[];
  maxLength?: number;
  /** How a group that counts as one question is laid out. */
  orientation?: string;
  placeHolder?: string;
  teachingTopic?: { orientation?: string; text: string };
  validationType?: string;
}

export interface QuestionnaireDTO {
  count?: number;
  id: string;
  item: QuestionnaireItemDTO[];
  name?: string;
}

export interface QuestionnairesResponse {
  questionnaires: {
    completedDates?: string[];
    completionStatus?: Engagement.QuestionnaireCompletionStatus;
    id: string;
    isRx?: boolean;
    keyTypeValue?: { key: string; value: string }[];
    name: string;
    showRecommendations?: boolean;
  }[];
}

export interface EligibleMember {
  /** When this person finished the questionnaire, newest first: "yyyy-MM-dd". */
  completedDates?: string[];
  dateOfBirth: string;
  firstName: string;
  lastName: string;
  memberUid: string;
}

export interface EligibleMembersResponse {
  members: EligibleMember[];
}

export interface RecommendedTopicDTO {
  author?: string;
  contentType: string;
  id: string;
  image?: string;
  title: string;
}

interface Recommended<T> {
  recommendations?: T[];
}

export interface RecommendedAssessment {
  assets?: {
    action_plans?: Recommended<{ id: string }>;
    products?: Recommended<{ id: string }>;
    topics?: Recommended<RecommendedTopicDTO>;
  };
  content?: string;
  id: string;
}

export interface RecommendationsResponse {
  respCd: string;
  signals?: { assessments?: RecommendedAssessment[] };
}

export interface QuestionnaireCertificate {
  /** A PDF, as base64. */
  content: string;
}

/** An answered question, or a group with its questions. */
export interface AnswerItemDTO {
  answer?: AnswerValue[];
  extension: [{ url: 'conceptCode'; valueString: string }];
  item?: AnswerItemDTO[];
  linkId: string;
  text: string;
  type: string;
}

export interface SaveQuestionnaireRequest {
  item: AnswerItemDTO[];
  status: Engagement.QuestionnaireCompletionStatus;
}
