/*
 * Loads a single video or recipe, keeps it in the state and also returns the outcome to the
 * caller. Both loads run through `latest` and check its result with `hasFailed`, so a failure or
 * an undefined result is returned without being stored.
 */
import { vendorSettings } from '@platform/settings';

import { AbstractViewModel } from '../../core/AbstractViewModel';
import { type ApiFailure, hasFailed } from '../../core/ApiFailure';
import type { EngagementServices } from '../../core/services';

type ContentService = EngagementServices['activityContentService'];
export type Article = Awaited<ReturnType<ContentService['getArticle']>>;
export type Recipe = Awaited<ReturnType<ContentService['getRecipe']>>;

interface VideoState {
  article?: Article;
  /** By which the video host knows it. */
  video?: string;
}

export class HealthNewVideoViewModel extends AbstractViewModel<VideoState> {
  getInitialState(): VideoState {
    return {};
  }

  async setArticle(id: string, author?: string): Promise<Article | ApiFailure | undefined> {
    const { activityContentService, healthNewsContentService } = this.services;
    // Replaces the whole state, so the article and video of the item before are gone while the new
    // ones load.
    this.uiState.next(this.getInitialState());
    const changes = await this.latest(async () => {
      const article = await activityContentService.getArticle(id, author);
      const videos = await healthNewsContentService.getVideos();
      // Without a video account the article still comes, just with no video; the same goes for an
      // id that the video list does not have.
      return { article, video: vendorSettings.videoAccountId ? videos[id]?.id : undefined };
    });
    if (!changes || hasFailed(changes)) return changes;
    this.setState(changes);
    return changes.article;
  }
}

export class HealthNewsRecipeViewModel extends AbstractViewModel<{ recipe?: Recipe }> {
  getInitialState(): { recipe?: Recipe } {
    return {};
  }

  get nutritionFacts(): { title: string; value: string }[] {
    // An empty value shows as '-', and before a recipe is there the list is empty.
    return (this.state.recipe?.nutrition ?? []).map(({ title, value }) => ({ title, value: value || '-' }));
  }

  async load(id: string): Promise<ApiFailure | Recipe | undefined> {
    const recipe = await this.latest(() => this.services.activityContentService.getRecipe(id));
    if (recipe && !hasFailed(recipe)) this.setState({ recipe });
    return recipe;
  }
}
