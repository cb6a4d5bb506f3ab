/*
 * Describes each news call once, with its method, path and answer type, and exports the callable
 * endpoints under the same names. The table newsEndpoints goes through endpointsOf, and its result
 * is taken apart into single exports that services can import. The tests use these keys too, both
 * to supply answers and to recognise calls, so renaming one reaches further than this table.
 */
import { endpointsOf, http } from '@core/service';

import type {
  ArticleResponse,
  ArticlesResponse,
  CategoriesResponse,
  DentalArticleResponse,
  DentalSearchResponse,
  InterestsResponse,
  RecipeResponse,
  SavedItemsResponse,
  SearchResponse,
  TopicsResponse,
} from './wire';

const ENGAGE = '/member/secure/api/tcp/engage';
/**
 * The braces around mbrUid have no dollar sign, so they stay in the string as a placeholder for
 * the parameter of that name. ENGAGE, by contrast, is filled in at once.
 */
const MEMBER = `${ENGAGE}/member/{mbrUid}`;
const CONTENT = `${ENGAGE}/activitycontent`;

/**
 * The dental and interest paths do not start with ENGAGE. Type arguments describe the answers, and
 * the two updates name none.
 */
export const newsEndpoints = {
  GET_DENTAL_HEALTH_NEWS_ARTICLES: http.get<TopicsResponse>('/dental-news/topics'),
  GET_DENTAL_HEALTH_NEWS_ARTICLES_BY_CATEGORY: http.get<CategoriesResponse>('/dental-news/categories/{categoryId}'),
  GET_DENTAL_HEALTH_NEWS_ARTICLE_DETAILS: http.get<DentalArticleResponse>('/dental-news/articles/{articleId}'),
  GET_HEALTH_INTERESTS: http.get<InterestsResponse>('/members/{mbrUid}/health-interests'),
  GET_HEALTH_NEWS_ARTICLE: http.get<ArticleResponse>(`${CONTENT}/articles/{articleId}`),
  // The call reads by a list of ids, which travels in the body.
  GET_HEALTH_NEWS_ARTICLES: http.post<ArticlesResponse>(`${ENGAGE}/recommendations/contentdetail`, {
    allowedInEmulation: true,
  }),
  GET_HEALTH_NEWS_CARE_MANAGER_CATEGORY: http.get<TopicsResponse>(`${ENGAGE}/member/caremanager/messages`),
  GET_HEALTH_NEWS_CATEGORIES: http.get<CategoriesResponse>(`${MEMBER}/healthnews/categories`),
  GET_HEALTH_NEWS_RECIPE: http.get<RecipeResponse>(`${CONTENT}/recipes/{recipeId}`),
  GET_HEALTH_NEWS_SAVED_ITEMS: http.get<SavedItemsResponse>(`${MEMBER}/healthnews/savedlist`),
  GET_HEALTH_NEWS_TOPICS: http.get<TopicsResponse>(`${MEMBER}/healthnews/{tag}`),
  SEARCH_DENTAL_HEALTH_NEWS: http.get<DentalSearchResponse>('/dental-news/search'),
  SEARCH_HEALTH_NEWS_CONTENT: http.get<SearchResponse>(`${MEMBER}/contenthub/feed/search`),
  UPDATE_HEALTH_INTERESTS: http.put('/members/{mbrUid}/health-interests', { isRepeatable: true }),
  UPDATE_HEALTH_NEWS_ITEM: http.put(`${MEMBER}/contenthub`, { isRepeatable: true }),
};

/**
 * A new entry in the table has to be listed here as well, or it cannot be imported by name.
 */
export const {
  GET_DENTAL_HEALTH_NEWS_ARTICLES,
  GET_DENTAL_HEALTH_NEWS_ARTICLES_BY_CATEGORY,
  GET_DENTAL_HEALTH_NEWS_ARTICLE_DETAILS,
  GET_HEALTH_INTERESTS,
  GET_HEALTH_NEWS_ARTICLE,
  GET_HEALTH_NEWS_ARTICLES,
  GET_HEALTH_NEWS_CARE_MANAGER_CATEGORY,
  GET_HEALTH_NEWS_CATEGORIES,
  GET_HEALTH_NEWS_RECIPE,
  GET_HEALTH_NEWS_SAVED_ITEMS,
  GET_HEALTH_NEWS_TOPICS,
  SEARCH_DENTAL_HEALTH_NEWS,
  SEARCH_HEALTH_NEWS_CONTENT,
  UPDATE_HEALTH_INTERESTS,
  UPDATE_HEALTH_NEWS_ITEM,
} = endpointsOf(newsEndpoints);
