/*
 * Turns the answers for articles, recipes, challenges and meal plans into the shapes that are
 * handed on, chiefly by working out their pictures. Main pictures are built from an id through
 * contentPicture, while transformImages reduces lists of image records to address and proportions.
 * The exported types at the end are derived from what the methods return, so a changed return
 * value changes them as well.
 */
import type {
  ArticleAnswer,
  ChallengeAnswer,
  ChallengeDayRecord,
  ContentImageRecord,
  MealPlanAnswer,
  RecipeAnswer,
} from '../../clients/ActivityContentApi';
import { getEngagement } from '../../core/Engagement';

/** The picture of a content item, which goes by the item's id. */
export const contentPicture = (id: string) => getEngagement().config.getDamImage(`sme_md_lg_${id}.jpg`);

export interface ContentImage {
  /**
   * Width divided by height; absent when the crop does not give both.
   */
  aspectRatio?: number;
  id?: string;
  uri?: string;
}

/** The content behind the activities of a plan. */
export class ActivityContentTransformer {
  transformArticleResponse(article: ArticleAnswer) {
    const images = (article.images ?? []).map((image) => this.transformImages(image));
    // The spread comes first, so the reduced images replace the raw ones under the same name.
    return { ...article, imagePath: contentPicture(article.id), images };
  }

  transformRecipeResponse(recipe: RecipeAnswer) {
    const images = (recipe.images ?? []).map((image) => this.transformImages(image));
    return { ...recipe, imagePath: contentPicture(recipe.id), images };
  }

  transformChallengeResponse({ contentType, days = [], id, images = [], subtitle, title }: ChallengeAnswer) {
    // The first image's id picks the picture, not the challenge's own: an id of 42 gives
    // sme_md_lg_42.jpg. Without an image the result is undefined.
    const imageId = images[0]?.id;
    return {
      contentType,
      days: days.map((day) => this.transformChallengeDay(day)),
      id,
      image: imageId ? contentPicture(imageId) : undefined,
      images,
      subtitle,
      title,
    };
  }

  transformChallengeDay(day: ChallengeDayRecord) {
    const {
      articles = [],
      id,
      images = [],
      mealplans = [],
      recipe = [],
      text = '',
      textWithHtml,
      title,
      videos = [],
    } = day;
    // The lists have defaults, so a reader can loop over them without a check. A day without a
    // picture gets an empty string here, where a whole challenge gets undefined.
    return {
      articles,
      id,
      image: images[0]?.id ? contentPicture(images[0].id) : '',
      images: images.map((image) => this.transformImages(image)),
      mealplans,
      recipe,
      text,
      textWithHtml,
      title,
      videos,
    };
  }

  transformMealPlanResponse({ id, image, levels, title }: MealPlanAnswer) {
    return { id, image: image?.imageId ? contentPicture(image.imageId) : '', levels, title };
  }

  transformImages({ id, imageCrops }: ContentImageRecord): ContentImage {
    const crop = imageCrops?.wide?.large;
    // A width of 1200 and a height of 600 give a ratio of 2. If either is missing or 0 the ratio
    // is left out, which also avoids dividing by zero.
    return crop?.width && crop.height
      ? { aspectRatio: crop.width / crop.height, id, uri: crop.uri }
      : { id, uri: crop?.uri };
  }
}

export type Challenge = ReturnType<ActivityContentTransformer['transformChallengeResponse']>;
export type ChallengeDay = ReturnType<ActivityContentTransformer['transformChallengeDay']>;
export type MealPlanContent = ReturnType<ActivityContentTransformer['transformMealPlanResponse']>;
/**
 * NonNullable removes the undefined of an optional list, so that `[number]` can name the type of
 * its elements.
 */
type Level = NonNullable<MealPlanContent['levels']>[number];
export type LevelElement = NonNullable<Level['uiElements']>[number];
export type MealPlanDay = NonNullable<Level['days']>[number];
export type MealSlot = MealPlanDay['slots'][number];
