/*
 * Fetches the lists of the health news for one member and returns them in the shape that the cards
 * use. Most methods make one call and pass the answer to the transformer. Search is the exception:
 * it asks another API, builds its items itself and adds the saved marks from a second call. How an
 * absent list is treated differs by method, so check that before changing a fallback.
 */
import { onNotFound } from '@core/errors';
import { Engagement } from '@core/models';
import { findList } from '@core/service';

import { ContentHubApi } from '../../clients/ContentHubApi';
import { HealthNewsApi, type TopicsAnswer } from '../../clients/HealthNewsApi';
import type { ServiceScope } from '../../core/types';
import type { HealthNewsCategory, TopicsResult } from '../types';
import { HealthNewsTransformer } from './HealthNewsTransformer';

interface SearchAnswer {
  /** The titles go by locale. */
  items: { data: { id: string; thumbnail: string; title: { consumer: Partial<Record<string, string>> } } }[];
  /**
   * Counts all matches and not just those of this page; it becomes the `total` of the result.
   */
  pagination: { count: number };
}

/**
 * Shared between calls, which holds as long as the transformer builds new objects and doesn't
 * change its input.
 */
const NOTHING: TopicsAnswer = { topics: [] };

/** The lists of the health news. */
export class HealthNewsService {
  private readonly api: HealthNewsApi;
  private readonly contentHubApi: ContentHubApi;
  private readonly transformer = new HealthNewsTransformer();

  constructor(private readonly scope: ServiceScope) {
    const { fetchApi, serviceParams } = scope;
    this.api = new HealthNewsApi(serviceParams.basePath, fetchApi);
    this.contentHubApi = new ContentHubApi(serviceParams.basePath, fetchApi);
  }

  private get mbrUid(): string {
    return this.scope.serviceParams.mbrUid;
  }

  async getCategories(): Promise<HealthNewsCategory[]> {
    const answer = await this.api.healthNewsControllerGetHealthNewsTopics(this.mbrUid);
    return this.transformer.transformHealthNewsResponse(answer).categories;
  }

  /**
   * The call names one category, so the first in the answer is taken. A 404 becomes an empty list
   * of categories, whose first element is undefined, and the caller gets no topics and no
   * pagination.
   */
  async getCategoryTopics(categoryId: string, limit: number, page: number): Promise<TopicsResult> {
    const answer = await this.api
      .healthNewsControllerGetHealthNewsTopics(this.mbrUid, limit, page, undefined, categoryId)
      .catch(onNotFound({ categories: [] }));
    return this.transformer.transformHealthNewsResponse(answer).categories[0] ?? { topics: [] };
  }

  async getCareManagerTopics(): Promise<TopicsResult> {
    return this.transformer.transformTopicsResponse(await this.api.healthNewsControllerGetCareMangerTopics());
  }

  async getNewContentTopics(): Promise<TopicsResult> {
    return this.transformer.transformTopicsResponse(
      await this.api.healthNewsControllerGetNewContentTopics(this.mbrUid),
    );
  }

  async getProviderTopics(limit: number, page: number, author: string): Promise<TopicsResult> {
    return this.transformer.transformTopicsResponse(
      await this.api.healthNewsControllerGetProviderTopics(this.mbrUid, limit, page, author),
    );
  }

  /**
   * Asks for the first page only, so `limit` is also the most that this list can ask for.
   */
  async getRecommendedTopics(limit: number): Promise<TopicsResult> {
    return this.transformer.transformTopicsResponse(
      await this.api.healthNewsControllerGetRecommendedTopics(this.mbrUid, limit, 1),
    );
  }

  /** The back end has no empty list: it answers 404 instead. */
  async getSavedTopics(limit: number, lastTopicIndex: number): Promise<TopicsResult> {
    const answer = await this.api
      .healthNewsControllerGetSavedTopics(this.mbrUid, limit, undefined, lastTopicIndex)
      .catch(onNotFound(NOTHING));
    // Must come before the transformer, which would turn a missing list into an empty one and so
    // tell the member that nothing is saved.
    if (!answer.topics) throw new Error('The saved items came without their list');
    return this.transformer.transformTopicsResponse(answer);
  }

  async search(query: string, limit: number, offset: number): Promise<TopicsResult> {
    // The two calls run side by side to save time. `getSavedIds` catches its own rejection, so a
    // failure to read the saved items doesn't reject the pair, while a failed search does.
    const [response, saved] = await Promise.all([
      this.contentHubApi.contentHubControllerSearchContentFeed(this.mbrUid, query, offset, limit),
      this.getSavedIds(),
    ]);
    const answer = (await response.json()) as SearchAnswer;
    // Titles are keyed by language and a fixed region: 'EN' gives 'en-us'. If that key is absent
    // the first title in any language is used, and an empty one if there is none.
    const locale = `${this.scope.language.toLowerCase()}-us`;
    return {
      pagination: { total: answer.pagination.count },
      topics: findList(answer, 'items', 'pagination').map(({ data: { id, thumbnail, title } }) => ({
        author: Engagement.HealthNewsAuthor.HEALTHWISE,
        category: {},
        contentType: 'article',
        image: thumbnail,
        isSaved: saved.has(id),
        title: title.consumer[locale] ?? Object.values(title.consumer)[0] ?? '',
        topicId: id,
      })),
    };
  }

  /** The search does not tell what the member has saved. Its results are of use without that too. */
  private async getSavedIds(): Promise<ReadonlySet<string>> {
    // Whatever the error, `contents` falls back to an empty list and the set is empty, so the
    // results simply show as not saved.
    const { contents = [] } = await this.contentHubApi
      .contentHubControllerGet(this.mbrUid)
      .catch(() => ({ contents: undefined }));
    // The records also cover items that aren't saved, so they are filtered before their ids are
    // taken.
    return new Set(contents.filter(({ isSaved }) => isSaved).map(({ topicId }) => topicId));
  }
}
