import { ActivityContentApi } from '../../clients/ActivityContentApi';
import type { ServiceScope } from '../../core/types';
import { getOrSet } from '../../utils/getOrSet';
import { ActivityContentTransformer, type Challenge, type MealPlanContent } from './ActivityContentTransformer';

type Article = ReturnType<ActivityContentTransformer['transformArticleResponse']>;

/** Articles, challenges and meal plans by their content id, each read once. */
export class ActivityContentService {
  private readonly api: ActivityContentApi;
  private readonly articles = new Map<string, Promise<Article>>();
  private readonly challenges = new Map<string, Promise<Challenge>>();
  private readonly mealPlans = new Map<string, Promise<MealPlanContent>>();
  private readonly transformer = new ActivityContentTransformer();

  constructor({ fetchApi, serviceParams }: ServiceScope) {
    this.api = new ActivityContentApi(serviceParams.basePath, fetchApi);
  }

  getArticle(id: string): Promise<Article> {
    return getOrSet(this.articles, id, async () =>
      this.transformer.transformArticleResponse(await this.api.activityContentControllerGetArticle(id)),
    );
  }

  getChallenge(id: string): Promise<Challenge> {
    return getOrSet(this.challenges, id, async () =>
      this.transformer.transformChallengeResponse(await this.api.activityContentControllerGetChallenge(id)),
    );
  }

  getMealPlan(id: string): Promise<MealPlanContent> {
    return getOrSet(this.mealPlans, id, async () =>
      this.transformer.transformMealPlanResponse(await this.api.activityContentControllerGetMealPlan(id)),
    );
  }
}
