/*
 * Describes the bodies that travel to and from the back end, apart from the model in types that
 * the app works with. Adapters turn one into the other, which is why items here carry topicId
 * where the model has id. Several shapes are derived from the model with Omit, so a change there
 * also changes what is expected on the wire.
 */
import type { ContentImage, HealthNewsArticle, HealthNewsItemUpdate, HealthNewsRecipe, MemberFields } from './types';

export interface TopicDTO extends MemberFields {
  author?: string;
  category?: { id: string; name?: string };
  contentType: string;
  image?: string;
  title: string;
  topicId: string;
}

interface PaginationDTO {
  currentPage?: number;
  nextPage?: number;
  total?: number;
}

interface CategoryDTO {
  categoryId: string;
  displayOrder?: number;
  pagination?: PaginationDTO;
  topics: TopicDTO[];
}

export interface CategoriesResponse {
  categories: CategoryDTO[];
}

/**
 * Read by two adapters, the one for tagged topics and the one for care manager messages.
 */
export interface TopicsResponse {
  id?: string;
  pagination?: PaginationDTO;
  topics: TopicDTO[];
}

interface ImageDTO {
  id?: string;
  imageCrops?: { classic?: { medium?: Partial<ContentImage> } };
}

/**
 * The model's single image gives way to a list of candidates, and the id is left out of the body.
 */
export interface ArticleResponse extends Omit<HealthNewsArticle, 'id' | 'image'> {
  cmsContent?: { videoId?: string };
  images?: ImageDTO[];
  sources?: Record<string, string>;
}

export interface ArticlesResponse {
  contentDetail: (Omit<HealthNewsArticle, 'id'> & { topicId: string })[];
}

export interface RecipeResponse extends Omit<HealthNewsRecipe, 'id' | 'image'> {
  images?: ImageDTO[];
}

export interface DentalArticleResponse extends MemberFields {
  body?: string;
  category?: { id: string }[];
  contentType: string;
  images?: ContentImage[];
  pageHtml?: string;
  source?: string;
  subtitle?: string;
  title: string;
  topicId: string;
}

export interface SavedItemsResponse {
  /**
   * There are no page numbers here; the adapter works them out from lastTopicIndex, total and the
   * limit of the request.
   */
  pagination: { lastTopicIndex: number; total: number };
  topics: (TopicDTO & { isDental?: boolean; url?: string })[];
}

export interface SearchResponse {
  /**
   * Titles are keyed by locale, such as "es-us", and a language may be absent.
   */
  items: { data: { id: string; thumbnail?: string; title: { consumer: Record<string, string> } } }[];
  pagination: { count: number; skip: number; top: number };
}

export interface DentalSearchResponse {
  items: { data: { author?: string; id: string; title: string; type: string } }[];
}

export interface UpdateItemBody {
  contents: HealthNewsItemUpdate[];
}

/**
 * The index signature lets further fields through, and the adapters carry them to the app and
 * back.
 */
export interface InterestDTO {
  isSelected: boolean;
  value: string;
  [field: string]: unknown;
}

export interface InterestsResponse {
  hasAnswered?: boolean;
  interestTypes: { interests: InterestDTO[]; type: string }[];
}
