/*
 * Turns the back end's lists of topics into the news model that the app shows, and wraps a changed
 * item for the way back. The adapters for categories, a single category and tagged topics share
 * filterTopics through TopicsAdapter, while the care manager and saved lists extend
 * AbstractAdapter directly and pass unfiltered. In each list the topic's own fields are spread
 * before id is set from topicId, so the computed value wins.
 */
import { Engagement } from '@core/models';
import { AbstractAdapter, findList } from '@core/service';

import { MyHealthDashboardFeatures } from '../../../contract';
import type { DashboardServiceContext } from '../../serviceContext';
import type {
  HealthNewsCategories,
  HealthNewsCategory,
  HealthNewsItemUpdate,
  HealthNewsPage,
  HealthNewsTopic,
} from '../types';
import type { CategoriesResponse, SavedItemsResponse, TopicDTO, TopicsResponse, UpdateItemBody } from '../wire';
import { topicsOf } from './topicsOf';

const { HealthNewsAuthor, TopicPseudoCategory } = Engagement;

/**
 * Adds no slash, so the base path has to end in one: topic 1 gives sme_md_lg_1.jpg right behind
 * it.
 */
const listImage = (basePath: string, { topicId }: TopicDTO) => `${basePath}sme_md_lg_${topicId}.jpg`;

abstract class TopicsAdapter extends AbstractAdapter<DashboardServiceContext> {
  /** Leaves out what the member's plan does not show. */
  protected filterTopics(topics: TopicDTO[]): TopicDTO[] {
    const { features } = this.context;
    const showsQuellan = features.isEnabled(MyHealthDashboardFeatures.SHOW_QUELLAN);
    const showsCovid = features.isEnabled(MyHealthDashboardFeatures.SHOW_COVID);
    // A topic has to pass both tests. The author is compared exactly, the title without regard to
    // case, so "COVID-19" is caught too.
    return topics.filter(
      ({ author, title }) =>
        (showsQuellan || author !== 'Quellan') && (showsCovid || !title.toLowerCase().includes('covid')),
    );
  }
}

export class HealthNewsCategoriesAdapter extends TopicsAdapter {
  transformResponse(answer: CategoriesResponse): HealthNewsCategories {
    // The name comes from the first topic before filtering, so a category keeps it even when
    // filterTopics drops that topic.
    return {
      categories: findList(answer, 'categories').map((category) => ({
        id: category.categoryId,
        displayOrder: category.displayOrder,
        name: topicsOf(category)[0]?.category?.name,
        pagination: category.pagination,
        topics: this.filterTopics(topicsOf(category)).map((topic) => ({
          ...topic,
          id: topic.topicId,
          categoryId: topic.category?.id,
          image: listImage(this.context.imageBasePath, topic),
        })),
      })),
    };
  }
}

export class HealthNewsCategoryAdapter extends TopicsAdapter {
  transformResponse({ categories: [category] }: CategoriesResponse): HealthNewsCategory {
    // Entries after the first are ignored. An empty list stops here with a clear message instead
    // of failing on the destructuring below.
    if (!category) throw new Error('The answer holds no category');
    const { categoryId, pagination } = category;
    const topics = topicsOf(category);
    return {
      id: categoryId,
      name: topics[0]?.category?.name,
      pagination,
      topics: this.filterTopics(topics).map((topic) => ({
        ...topic,
        id: topic.topicId,
        categoryId,
        image: listImage(this.context.damImageBasePath, topic),
      })),
    };
  }
}

export class HealthNewsTopicsAdapter extends TopicsAdapter {
  transformResponse(body: TopicsResponse) {
    // Spreading body first lets id and pagination through while the list is replaced. Audio is
    // passed on as an article; other kinds stay as they are.
    return {
      ...body,
      topics: this.filterTopics(topicsOf(body)).map((topic) => ({
        ...topic,
        id: topic.topicId,
        categoryId: topic.category?.id,
        contentType: topic.contentType === 'audio' ? 'article' : topic.contentType,
        image: listImage(this.context.damImageBasePath, topic),
      })),
    };
  }
}

export class CareManagerCategoryAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(body: TopicsResponse): HealthNewsCategory {
    // Order matters: isSaved and currentPage stand before the spreads as defaults that the answer
    // may override, while author, categoryId and image stand after them and replace what it holds.
    return {
      ...body,
      id: TopicPseudoCategory.CARE_MANAGER,
      pagination: { currentPage: 0, ...body.pagination },
      topics: topicsOf(body).map((topic) => ({
        isSaved: false,
        ...topic,
        id: topic.topicId,
        author: HealthNewsAuthor.HEALTHWISE,
        categoryId: TopicPseudoCategory.CARE_MANAGER,
        image: undefined,
      })),
    };
  }
}

function savedType({ contentType, isDental }: SavedItemsResponse['topics'][number]): string {
  // A dental video becomes "dental-video", but a dental recipe stays "recipe".
  return isDental && contentType !== 'recipe' ? `dental-${contentType}` : contentType;
}

export class HealthNewsSavedItemsAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse({ limit, serverModel }: { limit: number; serverModel: SavedItemsResponse }): HealthNewsPage {
    const { lastTopicIndex, total } = serverModel.pagination;
    // With a limit of 10, index 20 gives 20 / 10 + 1 = page 3. At a total of 25 there is no next
    // page, since 3 * 10 is not below 25.
    const currentPage = Math.ceil(lastTopicIndex / limit) + 1;
    return {
      ...serverModel,
      pagination: { currentPage, nextPage: currentPage * limit < total ? currentPage + 1 : undefined, total },
      topics: findList(serverModel, 'topics', 'pagination').map((topic): HealthNewsTopic => ({
        ...topic,
        id: topic.topicId,
        categoryId: topic.category?.id,
        contentType: savedType(topic),
        image: topic.url ? undefined : listImage(this.context.damImageBasePath, topic),
      })),
    };
  }
}

export class UpdateHealthNewsItemAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformRequest(item: HealthNewsItemUpdate): UpdateItemBody {
    return { contents: [item] };
  }
}
