/*
 * Fetches categories, articles, recipes, saved items and search results from a general and a
 * dental catalogue, and lets an adapter turn each answer into the app's own types. Many of the
 * methods also merge what they received into healthNewsItemsUserFields in the shared context
 * state, keyed by item id. An update by the member goes into the same map, so the saved and liked
 * marks have one place. Care manager articles, dental articles by category, articles by id list
 * and search results are returned without touching it.
 */
import { hasStatus, isErrorResponse, onNotFound } from '@core/errors';
import { Engagement } from '@core/models';
import { AbstractService, refreshAfter } from '@core/service';

import type { DashboardServiceContext } from '../serviceContext';
import {
  DentalHealthNewsAdapter,
  DentalHealthNewsArticleAdapter,
  DentalHealthNewsCategoryAdapter,
  SearchDentalContentAdapter,
} from './adapters/dental';
import { HealthNewsArticleAdapter, HealthNewsArticlesAdapter, HealthNewsRecipeAdapter } from './adapters/details';
import {
  CareManagerCategoryAdapter,
  HealthNewsCategoriesAdapter,
  HealthNewsCategoryAdapter,
  HealthNewsSavedItemsAdapter,
  HealthNewsTopicsAdapter,
  UpdateHealthNewsItemAdapter,
} from './adapters/healthNews';
import { SearchContentAdapter } from './adapters/search';
import {
  GET_DENTAL_HEALTH_NEWS_ARTICLE_DETAILS,
  GET_DENTAL_HEALTH_NEWS_ARTICLES,
  GET_DENTAL_HEALTH_NEWS_ARTICLES_BY_CATEGORY,
  GET_HEALTH_NEWS_ARTICLE,
  GET_HEALTH_NEWS_ARTICLES,
  GET_HEALTH_NEWS_CARE_MANAGER_CATEGORY,
  GET_HEALTH_NEWS_CATEGORIES,
  GET_HEALTH_NEWS_RECIPE,
  GET_HEALTH_NEWS_SAVED_ITEMS,
  GET_HEALTH_NEWS_TOPICS,
  SEARCH_DENTAL_HEALTH_NEWS,
  SEARCH_HEALTH_NEWS_CONTENT,
  UPDATE_HEALTH_NEWS_ITEM,
} from './endpoints';
import type {
  CategoryRequest,
  HealthNewsArticle,
  HealthNewsCategory,
  HealthNewsItem,
  HealthNewsItemUpdate,
  HealthNewsPage,
  HealthNewsRecipe,
  HealthNewsTopic,
  PageRequest,
} from './types';

const { TopicCategory, TopicPseudoCategory } = Engagement;

const PAGE_SIZE = 10;

/**
 * These two categories are asked for by tag instead of by category id. Any other id finds nothing
 * here and takes the ordinary route.
 */
const TAGS: Partial<Record<string, string>> = {
  [TopicCategory.NEW]: 'newcontent',
  [TopicPseudoCategory.TRENDING]: 'trending',
};

/**
 * Undoes the prefix that the dental adapters put on a content type. A type outside this table is
 * sent unchanged.
 */
const SERVER_TYPES: Partial<Record<string, string>> = { 'dental-article': 'article', 'dental-video': 'video' };

/**
 * Turns an offset into a page number that starts at 1: with a limit of 10, offset 0 gives page 1
 * and offset 20 gives page 3. The offset must be a multiple of the limit, since 15 would give 2.5.
 * Without a limit, or with 0, it is page 1.
 */
const pageOf = ({ limit, offset = 0 }: PageRequest) => (limit ? offset / limit + 1 : 1);

/**
 * Stands in for a category the back end does not find, so that a list shows as empty instead of
 * failing. It keeps the id that was asked for.
 */
const emptyCategory = (id: string): HealthNewsCategory => ({
  id,
  pagination: { currentPage: 0, total: 0 },
  topics: [],
});

/**
 * Only the id is needed to merge an item, so topics, articles, recipes and updates all fit.
 */
type SeenItem = Partial<HealthNewsItem> & { id: string };

/** The one source of health news, in both catalogues. It also keeps what the member saved and liked. */
export class EngagementContentService extends AbstractService<DashboardServiceContext> {
  /**
   * Field initialisers run after the parent's constructor, which is why the context can be used
   * here.
   */
  private readonly adapters = {
    careManagerCategory: new CareManagerCategoryAdapter(this.context),
    dentalHealthNewsArticle: new DentalHealthNewsArticleAdapter(this.context),
    dentalHealthNewsCategory: new DentalHealthNewsCategoryAdapter(this.context),
    dentalHealthNewsTopics: new DentalHealthNewsAdapter(this.context),
    healthNewsArticle: new HealthNewsArticleAdapter(this.context),
    healthNewsArticles: new HealthNewsArticlesAdapter(this.context),
    healthNewsCategories: new HealthNewsCategoriesAdapter(this.context),
    healthNewsCategory: new HealthNewsCategoryAdapter(this.context),
    healthNewsRecipe: new HealthNewsRecipeAdapter(this.context),
    healthNewsSavedItems: new HealthNewsSavedItemsAdapter(this.context),
    healthNewsTopics: new HealthNewsTopicsAdapter(this.context),
    searchContent: new SearchContentAdapter(this.context),
    searchDentalContent: new SearchDentalContentAdapter(this.context),
    updateHealthNewsItem: new UpdateHealthNewsItemAdapter(this.context),
  };

  async getHealthNewsCategories() {
    // Without a category id the endpoint gives the overview of categories.
    // getHealthNewsCategoryData uses the same endpoint with an id for a single one.
    const body = await this.serviceProvider.callService(GET_HEALTH_NEWS_CATEGORIES.setParams({ mbrUid: this.mbrUid }));
    const answer = this.adapters.healthNewsCategories.transformResponse(body);
    // The marks are kept per item, not per category, so the topics of all categories are flattened
    // first.
    this.syncHealthNewsItemsUserFields(answer.categories.flatMap(({ topics }) => topics));
    return answer;
  }

  /**
   * Adds the default page size and the merge into the shared state to getHealthNewsCategoryData.
   * For the dental category the topics were already merged on the way, and merging them again
   * gives the same values.
   */
  async getHealthNewsCategory({ id, limit = PAGE_SIZE, offset }: CategoryRequest): Promise<HealthNewsCategory> {
    const category = await this.getHealthNewsCategoryData({ id, limit, offset });
    this.syncHealthNewsItemsUserFields(category.topics);
    return category;
  }

  /**
   * Chooses one of three requests by id: the dental catalogue, a tagged topic list, or an ordinary
   * category. Apart from the dental case it leaves the shared state alone, so callers who need the
   * marks merged should use getHealthNewsCategory.
   */
  async getHealthNewsCategoryData({ id, limit, offset }: CategoryRequest): Promise<HealthNewsCategory> {
    if (id === TopicPseudoCategory.DENTAL) return this.getDentalHealthTopics({ limit, offset });

    // Unlike in getHealthNewsCategory, no default limit applies here. Without one the page is 1,
    // whatever the offset.
    const params = { mbrUid: this.mbrUid, limit, page: pageOf({ limit, offset }) };
    const tag = TAGS[id];
    if (tag) {
      const topics = await this.serviceProvider.callService(GET_HEALTH_NEWS_TOPICS.setParams({ ...params, tag }));
      return { id, ...this.adapters.healthNewsTopics.transformResponse(topics) };
    }
    const endpoint = GET_HEALTH_NEWS_CATEGORIES.setParams({ ...params, categoryId: id });
    return this.adapters.healthNewsCategory.transformResponse(await this.serviceProvider.callService(endpoint));
  }

  /** Without such articles the back end answers 404. */
  getHealthNewsCareManagerCategory(): Promise<HealthNewsCategory> {
    // The endpoint is used as declared, with no member id or page filled in here.
    return this.serviceProvider
      .callService(GET_HEALTH_NEWS_CARE_MANAGER_CATEGORY)
      .then((body) => this.adapters.careManagerCategory.transformResponse(body))
      .catch(onNotFound(emptyCategory(TopicPseudoCategory.CARE_MANAGER)));
  }

  /**
   * The dental request carries no member id, only the page. The topics are still merged, and a
   * mark that is missing from them keeps its known value.
   */
  async getDentalHealthTopics({ limit = PAGE_SIZE, offset }: PageRequest): Promise<HealthNewsCategory> {
    const params = { limit, page: pageOf({ limit, offset }) };
    const body = await this.serviceProvider.callService(GET_DENTAL_HEALTH_NEWS_ARTICLES.setParams(params));
    const category = this.adapters.dentalHealthNewsTopics.transformResponse(body);
    this.syncHealthNewsItemsUserFields(category.topics);
    return category;
  }

  /**
   * Asks for one dental category by its own id, whereas getDentalHealthTopics asks for the
   * catalogue as a whole. The topics are not merged into the shared state.
   */
  getDentalHealthNewsArticlesByCategory({
    id,
    limit = PAGE_SIZE,
    offset,
  }: CategoryRequest): Promise<HealthNewsCategory> {
    const params = { categoryId: id, limit, page: pageOf({ limit, offset }) };
    return this.serviceProvider
      .callService(GET_DENTAL_HEALTH_NEWS_ARTICLES_BY_CATEGORY.setParams(params))
      .then((body) => this.adapters.dentalHealthNewsCategory.transformResponse(body))
      .catch(onNotFound(emptyCategory(id)));
  }

  async getArticle({ id, healthwise = false }: { id: string; healthwise?: boolean }): Promise<HealthNewsArticle> {
    // Spreading false adds nothing, so the author parameter is present only for Healthwise
    // articles.
    const params = { articleId: id, ...(healthwise && { author: 'healthwise' }) };
    const serverModel = await this.serviceProvider.callService(GET_HEALTH_NEWS_ARTICLE.setParams(params));
    // The adapter leaves the id out. The requested one is set here so that the article shares its
    // entry in the shared state with the same item in a list.
    const article = { ...this.adapters.healthNewsArticle.transformResponse({ healthwise, serverModel }), id };
    this.syncHealthNewsItemsUserFields([article]);
    return article;
  }

  /**
   * Sends the ids in the request body and gets all the articles in one answer. They are not merged
   * into the shared state.
   */
  async getArticles({ articleIds }: { articleIds: string[] }) {
    const body = await this.serviceProvider.callService(GET_HEALTH_NEWS_ARTICLES, { topicIds: articleIds });
    return this.adapters.healthNewsArticles.transformResponse(body);
  }

  async getDentalHealthArticle({ id, type }: { id: string; type: string }): Promise<HealthNewsArticle> {
    // A list item of type 'dental-video' is asked for as 'video', because the prefix is known only
    // to the app.
    const params = { articleId: id, contentType: SERVER_TYPES[type] ?? type };
    const body = await this.serviceProvider.callService(GET_DENTAL_HEALTH_NEWS_ARTICLE_DETAILS.setParams(params));
    const article = this.adapters.dentalHealthNewsArticle.transformResponse(body);
    this.syncHealthNewsItemsUserFields([article]);
    return article;
  }

  async getRecipe({ id }: { id: string }): Promise<HealthNewsRecipe> {
    const body = await this.serviceProvider.callService(GET_HEALTH_NEWS_RECIPE.setParams({ recipeId: id }));
    // As with articles, the requested id is the one under which the marks are kept.
    const recipe = { ...this.adapters.healthNewsRecipe.transformResponse(body), id };
    this.syncHealthNewsItemsUserFields([recipe]);
    return recipe;
  }

  async getSavedItems({ limit = PAGE_SIZE, offset = 0 }: PageRequest): Promise<HealthNewsPage> {
    // This endpoint takes the offset directly as the last topic index, not a page number as the
    // category requests do.
    const params = { mbrUid: this.mbrUid, limit, lastTopicIndex: offset };
    try {
      const serverModel = await this.serviceProvider.callService(GET_HEALTH_NEWS_SAVED_ITEMS.setParams(params));
      const page = this.adapters.healthNewsSavedItems.transformResponse({ limit, serverModel });
      this.syncHealthNewsItemsUserFields(page.topics);
      return page;
    } catch (error) {
      // A 404 counts as an empty first page, so a member with no saved items sees an empty list
      // and no error.
      return onNotFound({ pagination: { currentPage: 1, total: 0 }, topics: [] })(error);
    }
  }

  async searchContent({ query, limit, offset }: PageRequest & { query: string }): Promise<HealthNewsPage> {
    // The search pages by top and skip, so limit and offset go in unconverted and without
    // defaults.
    const params = { mbrUid: this.mbrUid, q: query, top: limit, skip: offset };
    const body = await this.serviceProvider.callService(SEARCH_HEALTH_NEWS_CONTENT.setParams(params));
    return this.adapters.searchContent.transformResponse(body);
  }

  /**
   * Takes no paging, and the result holds topics without pagination.
   */
  async searchDentalContent({ query }: { query: string }): Promise<{ topics: HealthNewsTopic[] }> {
    try {
      const params = { searchkeyword: query };
      const body = await this.serviceProvider.callService(SEARCH_DENTAL_HEALTH_NEWS.setParams(params));
      return this.adapters.searchDentalContent.transformResponse(body);
    } catch (error) {
      // Not found can show in two ways: as the status 404 or as an error response whose code is
      // the text '404'. Both mean no hits, and any other error is passed on to the caller.
      if (hasStatus(error, 404) || (isErrorResponse(error) && error.code === '404')) return { topics: [] };
      throw error;
    }
  }

  async updateItem(item: HealthNewsItemUpdate): Promise<void> {
    const body = this.adapters.updateHealthNewsItem.transformRequest(item);
    const params = { mbrUid: this.mbrUid };
    // The call is passed as a function, together with getSavedItems as the read that the change
    // affects, because an item may have joined or left that list.
    await refreshAfter(
      () => this.serviceProvider.callService(UPDATE_HEALTH_NEWS_ITEM.setParams(params), body),
      this.getSavedItems,
    );
    // Comes after the await, so a rejected update leaves the known marks as they were. The update
    // names its item by topicId, while the shared state is keyed by id.
    this.syncHealthNewsItemsUserFields([{ ...item, id: item.topicId }]);
  }

  /** A record without a member field keeps the one that was known. */
  syncHealthNewsItemsUserFields(items: SeenItem[]): void {
    // By function, since answers that arrive together would otherwise overwrite each other's items.
    this.context.setState(({ healthNewsItemsUserFields }) => {
      // Works on a copy, so that the previous state object is not changed in place.
      const known = { ...healthNewsItemsUserFields };
      for (const item of items) {
        // Only null or undefined falls back to the known mark, so an explicit false still clears a
        // saved item. If true is known, a record without isSaved keeps true and one with false
        // sets false. The item's other fields replace the earlier entry entirely.
        known[item.id] = {
          ...item,
          isSaved: item.isSaved ?? known[item.id]?.isSaved,
          thumbStatus: item.thumbStatus ?? known[item.id]?.thumbStatus,
        };
      }
      return { healthNewsItemsUserFields: known };
    });
  }
}
