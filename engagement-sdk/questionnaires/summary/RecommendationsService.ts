/*
 * Fetches recommendations and topic details through one API client. The recommendations go back as
 * they came, and the topics pass through the transformer.
 */
import type { ApiFetch } from '../../clients/createApi';
import { RecommendationsApi } from '../../clients/RecommendationsApi';
import type { ServiceParams } from '../../core/types';
import type { RecommendationTransformer, RecommendedTopic } from './RecommendationTransformer';

/** What a finished assessment recommends. */
export class RecommendationsService {
  private readonly recommendationsApi: RecommendationsApi;

  constructor(
    { basePath }: Pick<ServiceParams, 'basePath'>,
    fetchApi: ApiFetch,
    private readonly transformer: RecommendationTransformer,
  ) {
    this.recommendationsApi = new RecommendationsApi(basePath, fetchApi);
  }

  /**
   * The answer isn't checked here; the view model decides whether it asks for a retake or lacks
   * its list.
   */
  getRecommendations(mbrUid: string, questionnaireId: string) {
    return this.recommendationsApi.recommendationsControllerAssessmentRecommendations(mbrUid, questionnaireId);
  }

  async getRecommendationTopics(request: { topicIds: string[] }): Promise<RecommendedTopic[]> {
    // The transformer throws if the list is missing, which rejects this method's promise.
    const answer = await this.recommendationsApi.recommendationsControllerContentDetail(request);
    return this.transformer.transformContent(answer);
  }
}
