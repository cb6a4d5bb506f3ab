import { createApi, get, post } from './createApi';
import type { TopicRecord } from './HealthNewsApi';
import { ENGAGE, MEMBER } from './paths';

interface RecommendedAssets {
  recommendations: { assetType: string; id: string }[];
}

export interface AssessmentRecommendations {
  assessments: {
    assets: { action_plans: RecommendedAssets; products: RecommendedAssets; topics: RecommendedAssets };
    content: string;
  }[];
  /** There is nothing to recommend until the member takes the assessment again. */
  retakeAssessment?: boolean;
}

export class RecommendationsApi extends createApi({
  recommendationsControllerAssessmentRecommendations: get<
    (mbrUid: string, questionnaireId?: string) => AssessmentRecommendations
  >(`${MEMBER}/recommendations/assessment`, { query: ['questionnaireId'] }),
  recommendationsControllerContentDetail: post<
    (request: { topicIds: string[] }) => { contentDetail: (TopicRecord & { assetType?: string })[] }
  >(`${ENGAGE}/recommendations/contentdetail`, { allowedInEmulation: true }),
}) {}
