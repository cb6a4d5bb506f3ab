import { vendorSettings } from '@platform/settings';

import { AbstractViewModel } from '../../core/AbstractViewModel';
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
  private lastId?: string;

  getInitialState(): VideoState {
    return {};
  }

  async setArticle(id: string, author?: string): Promise<Article> {
    const { activityContentService, healthNewsContentService } = this.services;
    this.lastId = id;
    this.uiState.next(this.getInitialState());
    const article = await activityContentService.getArticle(id, author);
    const videos = await healthNewsContentService.getVideos();
    // The member may have opened another meanwhile.
    if (id === this.lastId)
      this.setState({ article, video: vendorSettings.videoAccountId ? videos[id]?.id : undefined });
    return article;
  }
}

export class HealthNewsRecipeViewModel extends AbstractViewModel<{ recipe?: Recipe }> {
  private lastId?: string;

  getInitialState(): { recipe?: Recipe } {
    return {};
  }

  get nutritionFacts(): { title: string; value: string }[] {
    return (this.state.recipe?.nutrition ?? []).map(({ title, value }) => ({ title, value: value || '-' }));
  }

  async load(id: string): Promise<Recipe> {
    this.lastId = id;
    const recipe = await this.services.activityContentService.getRecipe(id);
    if (id === this.lastId) this.setState({ recipe });
    return recipe;
  }
}
