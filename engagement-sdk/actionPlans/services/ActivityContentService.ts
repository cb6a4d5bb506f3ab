import { Engagement } from '@core/models';

import { ActivityContentApi } from '../../clients/ActivityContentApi';
import type { ServiceScope } from '../../core/types';
import { getOrSet } from '../../utils/getOrSet';
import { ActivityContentTransformer, type Challenge, type MealPlanContent } from './ActivityContentTransformer';

type Article = ReturnType<ActivityContentTransformer['transformArticleResponse']>;
type Recipe = ReturnType<ActivityContentTransformer['transformRecipeResponse']>;

/** An answer without one is no content, and must not be kept. */
function withTitle<Answer extends { title: string }>(answer: Answer): Answer {
  if (!answer.title) throw new Error('The content came without its title');
  return answer;
}

/** Articles, recipes, challenges and meal plans by their content id, each read once. */
export class ActivityContentService {
  private readonly api: ActivityContentApi;
  private readonly articles = new Map<string, Promise<Article>>();
  private readonly challenges = new Map<string, Promise<Challenge>>();
  private readonly mealPlans = new Map<string, Promise<MealPlanContent>>();
  private readonly recipes = new Map<string, Promise<Recipe>>();
  private readonly transformer = new ActivityContentTransformer();

  constructor({ fetchApi, serviceParams }: ServiceScope) {
    this.api = new ActivityContentApi(serviceParams.basePath, fetchApi);
  }

  /** Only Healthwise has a catalogue of its own. */
  getArticle(id: string, author?: string): Promise<Article> {
    const catalogue = Engagement.isHealthwise(author) ? 'healthwise' : undefined;
    return getOrSet(this.articles, id, async () =>
      this.transformer.transformArticleResponse(
        withTitle(await this.api.activityContentControllerGetArticle(id, catalogue)),
      ),
    );
  }

  getRecipe(id: string): Promise<Recipe> {
    return getOrSet(this.recipes, id, async () =>
      this.transformer.transformRecipeResponse(withTitle(await this.api.activityContentControllerGetRecipe(id))),
    );
  }

  /** Once the member has saved or rated an item, its record is out of date. */
  forget(id: string): void {
    this.articles.delete(id);
    this.recipes.delete(id);
  }

  getChallenge(id: string): Promise<Challenge> {
    return getOrSet(this.challenges, id, async () =>
      this.transformer.transformChallengeResponse(withTitle(await this.api.activityContentControllerGetChallenge(id))),
    );
  }

  getMealPlan(id: string): Promise<MealPlanContent> {
    return getOrSet(this.mealPlans, id, async () =>
      this.transformer.transformMealPlanResponse(withTitle(await this.api.activityContentControllerGetMealPlan(id))),
    );
  }
}
