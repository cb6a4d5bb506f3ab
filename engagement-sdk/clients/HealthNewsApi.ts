/*
 * Reads lists of health topics, either flat with one `Pagination` or grouped by category with a
 * `Pagination` for each group. Arguments are matched to the path and then to the `query` names
 * purely by position, so a method's signature and its `query` list have to keep the same order.
 * Query values that are null or undefined are left out, while a zero is sent. The answers are
 * parsed JSON that nothing checks against these types.
 */
import { createApi, get } from './createApi';
import { ENGAGE, MEMBER } from './paths';

export interface TopicRecord {
  author?: string;
  category?: { id?: string; name?: string };
  contentType: string;
  disease?: string;
  displayOrder?: number;
  /**
   * Can be null as well as absent, so a comparison with `false` alone misses topics that are not
   * marked as saved.
   */
  isSaved?: boolean | null;
  orderId?: string;
  title: string;
  topicId: string;
  url?: string;
}

interface Pagination {
  currentPage?: number;
  lastTopicIndex?: number;
  nextPage?: number;
  total?: number;
}

export interface TopicsAnswer {
  pagination?: Pagination;
  topics?: TopicRecord[];
}

export interface CategoriesAnswer {
  categories?: {
    categoryId: string;
    categoryNm?: string;
    displayOrder?: number;
    /**
     * Belongs to this category's `topics` only; the answer as a whole has no pagination of its
     * own.
     */
    pagination?: Pagination;
    topics?: TopicRecord[];
  }[];
}

/**
 * The `{mbrUid}` placeholder comes with `MEMBER`, which is why the methods built on this path take
 * the member id first.
 */
const NEWS = `${MEMBER}/healthnews`;

export class HealthNewsApi extends createApi({
  // The back end's own spelling.
  healthNewsControllerGetCareMangerTopics: get<() => TopicsAnswer>(`${ENGAGE}/member/caremanager/messages`),
  healthNewsControllerGetHealthNewsTopics: get<
    (
      mbrUid: string,
      limit?: number,
      page?: number,
      author?: string,
      categoryId?: string,
      categoryLimit?: number,
    ) => CategoriesAnswer
  >(`${NEWS}/categories`, { query: ['limit', 'page', 'author', 'categoryId', 'categoryLimit'] }),
  healthNewsControllerGetNewContentTopics: get<
    (mbrUid: string, limit?: number, page?: number, author?: string) => TopicsAnswer
  >(`${NEWS}/newcontent`, { query: ['limit', 'page', 'author'] }),
  healthNewsControllerGetProviderTopics: get<
    (mbrUid: string, limit?: number, page?: number, author?: string, categoryId?: string) => TopicsAnswer
  >(`${NEWS}/provider`, { query: ['limit', 'page', 'author', 'categoryId'] }),
  healthNewsControllerGetRecommendedTopics: get<(mbrUid: string, limit?: number, page?: number) => TopicsAnswer>(
    `${NEWS}/recommended`,
    { query: ['limit', 'page'] },
  ),
  healthNewsControllerGetSavedTopics: get<
    (mbrUid: string, limit?: number, page?: number, lastTopicIndex?: number) => TopicsAnswer
  >(`${NEWS}/savedlist`, { query: ['limit', 'page', 'lastTopicIndex'] }),
  healthNewsControllerGetTrendingTopics: get<
    (mbrUid: string, limit?: number, page?: number, author?: string) => TopicsAnswer
  >(`${NEWS}/trending`, { query: ['limit', 'page', 'author'] }),
}) {}
