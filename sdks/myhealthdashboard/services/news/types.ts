export enum ThumbStatus {
  DOWN = 'DOWN',
  /** The member has taken the answer back. */
  NONE = 'NONE',
  UP = 'UP',
}

/** What the member has done with an item. */
export interface MemberFields {
  isSaved?: boolean | null;
  /** Absent when the member has neither liked nor disliked it. */
  thumbStatus?: ThumbStatus | null;
}

export interface ContentImage {
  height?: number;
  uri: string;
  width?: number;
}

/** An item in a list of health news. */
export interface HealthNewsTopic extends MemberFields {
  id: string;
  author?: string;
  categoryId?: string;
  /** "article", "video", "recipe", "dental-article", "dental-video" or a kind that the back end has added since. */
  contentType: string;
  /** The address of its picture. */
  image?: string;
  title: string;
  /** An outside page that opens in place of a content screen. */
  url?: string;
}

interface Pagination {
  currentPage?: number;
  /** Absent on the last page. */
  nextPage?: number;
  total?: number;
}

/** One page of a category. */
export interface HealthNewsCategory {
  id: string;
  name?: string;
  pagination?: Pagination;
  topics: HealthNewsTopic[];
}

export interface HealthNewsCategories {
  categories: (HealthNewsCategory & { displayOrder?: number })[];
}

export type HealthNewsPage = Omit<HealthNewsCategory, 'id'>;

/** What the pages of articles, videos and recipes have in common. */
export interface HealthNewsDetails extends MemberFields {
  id: string;
  categoryId?: string;
  contentProvider?: string;
  contentType?: string;
  image?: ContentImage;
  subtitle?: string;
  title: string;
}

export interface HealthNewsArticle extends HealthNewsDetails {
  author?: string;
  /** Of a video that the video host has. */
  brightcoveVideoId?: string;
  dentalVideoUri?: string;
  publishedDate?: string;
  source?: string;
  textWithHtml?: string;
}

export interface HealthNewsRecipe extends HealthNewsDetails {
  /** In minutes, as the total is. */
  activeTime?: number;
  description?: string;
  ingredientGroups?: {
    ingredients: { item?: string; quantity?: { high?: number }; unit?: string }[];
    title?: string;
  }[];
  instructions?: { text: string }[];
  servings?: number;
  totalTime?: number;
}

export type HealthNewsItem = HealthNewsTopic | HealthNewsArticle | HealthNewsRecipe;

export interface PageRequest {
  limit?: number;
  /** How many items are shown already. */
  offset?: number;
}

export type CategoryRequest = PageRequest & { id: string };

export interface HealthNewsContentParams {
  id: string;
  type: string;
  healthwise?: boolean;
  /** Set when a step of the action plan led here. */
  fromActionPlan?: 'single-day' | 'multi-day';
  actionPlanActivity?: { activityId: string };
  actionPlanId?: string;
  taskId?: string;
}

/** The member fields that change, and the item that they belong to. */
export type HealthNewsItemUpdate = MemberFields & { topicId: string };

export interface Interest {
  name: string;
  selected: boolean;
  type: string;
  value: string;
  [field: string]: unknown;
}

export interface Interests {
  hasAnswered?: boolean;
  interests: Interest[];
}
