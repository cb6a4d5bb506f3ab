/*
 * Turns article and recipe answers into the app's types, mainly by settling which image to show
 * and which video fields to fill in. An answer without a title is refused for a single article or
 * recipe, but a list of articles is not checked. For single items the service sets the id
 * afterwards, while list items take it from their topicId.
 */
import { Engagement } from '@core/models';
import { AbstractAdapter } from '@core/service';
import { vendorSettings } from '@platform/settings';

import type { DashboardServiceContext } from '../../serviceContext';
import type { ContentImage, HealthNewsArticle, HealthNewsRecipe } from '../types';
import type { ArticleResponse, ArticlesResponse, RecipeResponse } from '../wire';

/** The service adds the id under which the item was asked for, which is the one that the lists give it. */
type WithoutId<T> = Omit<T, 'id'>;

/**
 * Looks only at the first image. A gap anywhere along the path gives undefined.
 */
const cropOf = ({ images }: ArticleResponse | RecipeResponse) => images?.[0]?.imageCrops?.classic?.medium;

/**
 * A crop can come without an address, and then it is no use as an image on its own.
 */
const isImage = (crop: Partial<ContentImage> | undefined): crop is ContentImage => Boolean(crop?.uri);

/** Without it the page would be blank, and nothing would offer to load it again. */
export function requireTitle({ title }: { title?: string }): void {
  if (!title) throw new Error('The answer holds no article');
}

export class HealthNewsArticleAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(request: { healthwise: boolean; serverModel: ArticleResponse }): WithoutId<HealthNewsArticle> {
    const { healthwise, serverModel } = request;
    requireTitle(serverModel);
    // An answer without isSaved counts as not saved. The later merge into the shared state
    // therefore sees false, not a gap that would keep the known value.
    const article = {
      contentProvider: healthwise ? Engagement.HealthNewsAuthor.HEALTHWISE : serverModel.contentProvider,
      ...serverModel,
      isSaved: serverModel.isSaved ?? false,
      image: this.imageOf(serverModel),
    };
    if (serverModel.contentType !== 'video') return article;
    // The video id is passed on only if a video account is configured. The source is the first
    // entry of the sources, or undefined if there are none.
    return {
      ...article,
      brightcoveVideoId: vendorSettings.videoAccountId ? serverModel.cmsContent?.videoId : undefined,
      source: Object.values(serverModel.sources ?? {})[0],
    };
  }

  /**
   * Tries three places in turn: a complete crop, an address built from the first image's id, and
   * the poster of a video inside the article's HTML. If none gives an address, the article has no
   * image.
   */
  private imageOf(article: ArticleResponse): ContentImage | undefined {
    const crop = cropOf(article);
    if (isImage(crop)) return crop;

    const id = article.images?.[0]?.id;
    if (id) {
      // Removes one trailing slash so that the path does not get two. With the base path
      // '/images/' and the id '42' the result is '/images/sme_md_lg_42.jpg'.
      const uri = `${this.context.damImageBasePath.replace(/\/$/, '')}/sme_md_lg_${id}.jpg`;
      // A crop that lacks only its address keeps its other fields. Without a crop the size is
      // taken as 600 by 400.
      return crop ? { ...crop, uri } : { height: 400, uri, width: 600 };
    }
    // An empty poster attribute matches as well, but its empty text is treated like no poster.
    const poster = /poster="([^"]*)"/.exec(article.textWithHtml ?? '')?.[1];
    return poster ? { height: 675, uri: poster, width: 1200 } : undefined;
  }
}

export class HealthNewsArticlesAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse({ contentDetail }: ArticlesResponse): { articles: HealthNewsArticle[] } {
    // The articles keep their own fields, including the image as it came, because imageOf is not
    // applied here.
    return { articles: contentDetail.map((article) => ({ ...article, id: article.topicId })) };
  }
}

export class HealthNewsRecipeAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(body: RecipeResponse): WithoutId<HealthNewsRecipe> {
    requireTitle(body);
    const crop = cropOf(body);
    // A recipe uses the crop or nothing, without the fallbacks that articles have.
    return { ...body, image: isImage(crop) ? crop : undefined, isSaved: body.isSaved ?? false };
  }
}
