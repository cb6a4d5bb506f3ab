/*
 * Turns the assessments of a finished questionnaire into recommendations grouped by kind. A code
 * that asks for a retake ends the work early, with no assessments in the result. Otherwise topics
 * are divided by author into dental and other articles, and the remaining groups are reduced to
 * ids.
 */
import { Engagement } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { DashboardServiceContext } from '../../serviceContext';
import type { QuestionnaireRecommendations } from '../types';
import type { RecommendationsResponse, RecommendedTopicDTO } from '../wire';

const idsOf = (recommended?: { recommendations?: { id: string }[] }) =>
  recommended?.recommendations?.map(({ id }) => id) ?? [];

export class QuestionnaireRecommendationsAdapter extends AbstractAdapter<DashboardServiceContext> {
  isDentalHealthNews({ author }: Pick<RecommendedTopicDTO, 'author'>): boolean {
    // A topic without an author counts as an ordinary article.
    return author !== undefined && Engagement.dentalHealthNewsAuthors.includes(author);
  }

  transformResponse({ respCd, signals }: RecommendationsResponse): QuestionnaireRecommendations {
    if (Engagement.RETAKE_CODES.includes(respCd)) return { retakeQuestionnaire: true, takeAssessment: false };
    const assessments = signals?.assessments ?? [];
    return {
      assessments: assessments.flatMap(({ assets = {}, content, id }) => {
        // An empty array makes flatMap drop the entry. It still counts for takeAssessment, which
        // looks at the list as received: one assessment without content gives an empty result but
        // takeAssessment false.
        if (!content) return [];
        const topics = assets.topics?.recommendations ?? [];
        const recommendations = {
          actionPlans: idsOf(assets.action_plans),
          articles: topics.filter((topic) => !this.isDentalHealthNews(topic)).map((topic) => topic.id),
          dentalArticles: topics
            .filter((topic) => this.isDentalHealthNews(topic))
            .map((topic) => ({ ...topic, contentType: `dental-${topic.contentType}` })),
          programs: idsOf(assets.products),
        };
        return [{ description: content, id, recommendations }];
      }),
      retakeQuestionnaire: false,
      takeAssessment: assessments.length === 0,
    };
  }
}
