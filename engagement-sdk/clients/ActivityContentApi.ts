/*
 * Describes the read-only endpoints for articles, recipes, challenges and meal plans, with the
 * shape of each answer. Articles and recipes build on a common base, while challenges and meal
 * plans have shapes of their own. Most fields are optional, so readers need defaults.
 */
import { createApi, get } from './createApi';
import { ENGAGE } from './paths';

interface ImageCrop {
  height?: number;
  uri?: string;
  width?: number;
}

export interface ContentImageRecord {
  id?: string;
  /**
   * Crops sit two keys deep and either lookup may miss, so check after each one before reading a
   * uri.
   */
  imageCrops?: Record<string, Record<string, ImageCrop | undefined> | undefined>;
  uri?: string;
}

interface ContentAnswer {
  byline?: string;
  canonicalUrl?: string;
  categoryId?: string;
  contentType?: string;
  copyright?: string;
  id: string;
  images?: ContentImageRecord[];
  /**
   * May be null as well as absent; a test against undefined alone lets null through.
   */
  isSaved?: boolean | null;
  thumbStatus?: string | null;
  title: string;
}

/**
 * Also the answer type of ContentHubApi's single item, whose textWithHtml becomes the article's
 * HTML in CarePlanDetailsViewModel.
 */
export interface ArticleAnswer extends ContentAnswer {
  brand?: string;
  contentProvider?: string;
  sources?: object;
  subtitle?: string;
  text?: string;
  textWithHtml?: string;
}

export interface RecipeAnswer extends ContentAnswer {
  /** In minutes, as the total is. */
  activeTime?: number;
  description?: string;
  ingredientGroups?: {
    ingredients: { item?: string; quantity?: { high?: number }; unit?: string }[];
    title?: string;
  }[];
  instructions?: { text: string }[];
  nutrition?: { title: string; value: string }[];
  servings?: number;
  totalTime?: number;
}

interface LinkedContent {
  id: string;
  title: string;
}

/**
 * The four kinds of linked content are all lists, recipe included despite its singular name. They
 * give only an id and a title, so the content itself takes another request.
 */
export interface ChallengeDayRecord {
  articles?: LinkedContent[];
  id: string;
  images?: ContentImageRecord[];
  mealplans?: LinkedContent[];
  recipe?: LinkedContent[];
  text?: string;
  textWithHtml?: string;
  title: string;
  videos?: LinkedContent[];
}

/**
 * Stands apart from the common base: there is no isSaved or thumbStatus to read here.
 */
export interface ChallengeAnswer {
  contentType?: string;
  days?: ChallengeDayRecord[];
  id: string;
  images?: ContentImageRecord[];
  subtitle?: string;
  title: string;
}

export interface MealPlanElement {
  fieldName: string;
  id?: string;
  isStrong?: boolean;
  items?: string[];
  text?: string;
  title?: string;
}

export interface MealPlanAnswer {
  id: string;
  /**
   * Just an id, unlike the images with uris and crops that the other answers carry.
   */
  image?: { imageId?: string };
  /**
   * Runs from levels to days to slots. Elements may hang on a level itself or on a slot, so a walk
   * through the days alone misses the former.
   */
  levels?: {
    days?: {
      idx?: number;
      slots: { calories?: number; carbs?: number; timeSlot: string; uiElements?: MealPlanElement[] }[];
    }[];
    uiElements?: MealPlanElement[];
  }[];
  title: string;
}

const CONTENT = `${ENGAGE}/activitycontent`;

/**
 * Only the care manager's article is read under a member's path and takes mbrUid; the others need
 * just the content's own id.
 */
export class ActivityContentApi extends createApi({
  activityContentControllerGetArticle: get<(articleId: string, author?: string) => ArticleAnswer>(
    `${CONTENT}/articles/{articleId}`,
    { query: ['author'] },
  ),
  activityContentControllerGetCareManagerArticle: get<(mbrUid: string, articleId: string) => ArticleAnswer>(
    `${ENGAGE}/member/{mbrUid}/activitycontent/caremanager/articles/{articleId}`,
  ),
  activityContentControllerGetChallenge: get<(challengeId: string) => ChallengeAnswer>(
    `${CONTENT}/challenges/{challengeId}`,
  ),
  activityContentControllerGetMealPlan: get<(mealPlanId: string) => MealPlanAnswer>(
    `${CONTENT}/mealplans/{mealPlanId}`,
  ),
  activityContentControllerGetRecipe: get<(recipeId: string) => RecipeAnswer>(`${CONTENT}/recipes/{recipeId}`),
}) {}
