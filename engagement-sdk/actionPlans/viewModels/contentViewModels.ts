/*
 * Holds the state of two content screens, one for a challenge and one for a meal plan. Each load
 * goes through latest and hands its result to the caller, whether content, a failure or nothing.
 * Only real content enters the state, so a failed load leaves what was there before. A reset drops
 * the loads first and then empties the state.
 */
import { EngagementRoutes } from '../../contract';
import { AbstractViewModel } from '../../core/AbstractViewModel';
import { type ApiFailure, hasFailed } from '../../core/ApiFailure';
import type { Challenge, ChallengeDay, MealPlanContent } from '../services/ActivityContentTransformer';
import type { LinkedItem } from './ActionPlanActivityViewModel';

export class ChallengeViewModel extends AbstractViewModel<{ challenge?: Challenge }> {
  getInitialState(): { challenge?: Challenge } {
    return {};
  }

  async loadChallenge(id: string): Promise<ApiFailure | Challenge | undefined> {
    const challenge = await this.latest(() => this.services.activityContentService.getChallenge(id));
    if (challenge && !hasFailed(challenge)) this.setState({ challenge });
    return challenge;
  }

  reset(): void {
    this.dropLoads();
    this.uiState.next(this.getInitialState());
  }

  /**
   * Joins a day's three lists into one, with articles first, then videos, then recipes. The added
   * type is what tells the items apart afterwards.
   */
  extractLinkContent({ articles, recipe, videos }: Pick<ChallengeDay, 'articles' | 'recipe' | 'videos'>): LinkedItem[] {
    return [
      ...articles.map((item) => ({ ...item, type: 'article' as const })),
      ...videos.map((item) => ({ ...item, type: 'video' as const })),
      ...recipe.map((item) => ({ ...item, type: 'recipe' as const })),
    ];
  }
}

export class MealPlanViewModel extends AbstractViewModel<{ mealPlan?: MealPlanContent }> {
  getInitialState(): { mealPlan?: MealPlanContent } {
    return {};
  }

  async loadMealPlan(id: string): Promise<ApiFailure | MealPlanContent | undefined> {
    const mealPlan = await this.latest(() => this.services.activityContentService.getMealPlan(id));
    if (mealPlan && !hasFailed(mealPlan)) {
      // The title is known only once the meal plan has arrived, so the header is told here and not
      // on opening.
      this.engagement.headerListener.emit({ route: EngagementRoutes.ACTION_PLAN_MEALPLAN, title: mealPlan.title });
      this.setState({ mealPlan });
    }
    return mealPlan;
  }

  reset(): void {
    this.dropLoads();
    this.uiState.next(this.getInitialState());
  }

  translateDaySlotTitle(name: string): string {
    // 'MorningSnack' becomes 'Morning Snack'. Only the first match is changed, and a name without
    // 'Snack' comes back as it was.
    return name.replace('Snack', ' Snack');
  }
}
