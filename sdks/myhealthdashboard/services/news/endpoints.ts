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

export const newsEndpoints = {
  GET_DENTAL_HEALTH_NEWS_ARTICLES: http.get<TopicsResponse>('/dental-news/topics'),
  GET_DENTAL_HEALTH_NEWS_ARTICLES_BY_CATEGORY: http.get<CategoriesResponse>('/dental-news/categories/{categoryId}'),
  GET_DENTAL_HEALTH_NEWS_ARTICLE_DETAILS: http.get<DentalArticleResponse>('/dental-news/articles/{articleId}'),
  GET_HEALTH_INTERESTS: http.get<InterestsResponse>('/members/{mbrUid}/health-interests'),
  GET_HEALTH_NEWS_ARTICLE: http.get<ArticleResponse>('/health-news/articles/{articleId}'),
  // It reads by a list of ids, which travels in the body.
  GET_HEALTH_NEWS_ARTICLES: http.post<ArticlesResponse>('/health-news/articles', { allowedInEmulation: true }),
  GET_HEALTH_NEWS_CARE_MANAGER_CATEGORY: http.get<TopicsResponse>('/health-news/care-manager'),
  GET_HEALTH_NEWS_CATEGORIES: http.get<CategoriesResponse>('/members/{mbrUid}/health-news/categories'),
  GET_HEALTH_NEWS_RECIPE: http.get<RecipeResponse>('/health-news/recipes/{recipeId}'),
  GET_HEALTH_NEWS_SAVED_ITEMS: http.get<SavedItemsResponse>('/members/{mbrUid}/health-news/saved'),
  GET_HEALTH_NEWS_TOPICS: http.get<TopicsResponse>('/members/{mbrUid}/health-news/topics'),
  SEARCH_DENTAL_HEALTH_NEWS: http.get<DentalSearchResponse>('/dental-news/search'),
  SEARCH_HEALTH_NEWS_CONTENT: http.get<SearchResponse>('/members/{mbrUid}/health-news/search'),
  UPDATE_HEALTH_INTERESTS: http.put('/members/{mbrUid}/health-interests'),
  UPDATE_HEALTH_NEWS_ITEM: http.put('/members/{mbrUid}/health-news/items'),
};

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
