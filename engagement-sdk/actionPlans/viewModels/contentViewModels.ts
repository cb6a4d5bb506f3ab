import { EngagementRoutes } from '../../contract';
import { AbstractViewModel } from '../../core/AbstractViewModel';
import type { Challenge, ChallengeDay, MealPlanContent } from '../services/ActivityContentTransformer';
import type { LinkedItem } from './ActionPlanActivityViewModel';

export class ChallengeViewModel extends AbstractViewModel<{ challenge?: Challenge }> {
  private openId?: string;

  getInitialState(): { challenge?: Challenge } {
    return {};
  }

  async loadChallenge(id: string): Promise<Challenge> {
    this.openId = id;
    const challenge = await this.services.activityContentService.getChallenge(id);
    if (id === this.openId) this.setState({ challenge });
    return challenge;
  }

  reset(): void {
    this.openId = undefined;
    this.uiState.next(this.getInitialState());
  }

  extractLinkContent({ articles, recipe, videos }: Pick<ChallengeDay, 'articles' | 'recipe' | 'videos'>): LinkedItem[] {
    return [
      ...articles.map((item) => ({ ...item, type: 'article' as const })),
      ...videos.map((item) => ({ ...item, type: 'video' as const })),
      ...recipe.map((item) => ({ ...item, type: 'recipe' as const })),
    ];
  }
}

export class MealPlanViewModel extends AbstractViewModel<{ mealPlan?: MealPlanContent }> {
  private openId?: string;

  getInitialState(): { mealPlan?: MealPlanContent } {
    return {};
  }

  async loadMealPlan(id: string): Promise<MealPlanContent> {
    this.openId = id;
    const mealPlan = await this.services.activityContentService.getMealPlan(id);
    if (id === this.openId) {
      this.engagement.headerListener.emit({ route: EngagementRoutes.ACTION_PLAN_MEALPLAN, title: mealPlan.title });
      this.setState({ mealPlan });
    }
    return mealPlan;
  }

  reset(): void {
    this.openId = undefined;
    this.uiState.next(this.getInitialState());
  }

  translateDaySlotTitle(name: string): string {
    return name.replace('Snack', ' Snack');
  }
}
