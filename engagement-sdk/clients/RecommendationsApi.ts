import { createApi, get, post } from './createApi';
import type { TopicRecord } from './HealthNewsApi';
import { ENGAGE, MEMBER } from './paths';

interface Recommended {
  recommendations?: { id: string }[];
}

export interface AssessmentRecommendations {
  /** "012" once the answers are too old to recommend anything by. */
  respCd: string;
  /** Some answers that ask for a retake come without. */
  signals?: {
    assessments: {
      assets?: { action_plans?: Recommended; products?: Recommended; topics?: Recommended };
      content?: string;
      id: string;
    }[];
  };
}

export class RecommendationsApi extends createApi({
  recommendationsControllerAssessmentRecommendations: get<
    (mbrUid: string, questionnaireId: string) => AssessmentRecommendations
  >(`${MEMBER}/questionnaires/{questionnaireId}/recommendations`),
  recommendationsControllerContentDetail: post<(request: { topicIds: string[] }) => { contentDetail: TopicRecord[] }>(
    `${ENGAGE}/recommendations/contentdetail`,
    { allowedInEmulation: true },
  ),
}) {}
