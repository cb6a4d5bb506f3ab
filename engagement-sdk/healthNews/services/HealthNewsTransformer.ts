/*
 * Maps the back end's answers to the types that the cards use, from categories down to single
 * topics. Fields are copied by name, so a new one from the back end reaches the cards only once it
 * is added here. Missing lists are warned about and read as empty, but a category without its
 * pagination is an error.
 */
import { contentPicture } from '../../actionPlans/services/ActivityContentTransformer';
import type { CategoriesAnswer, TopicRecord, TopicsAnswer } from '../../clients/HealthNewsApi';
import { AbstractResource } from '../../core/AbstractResource';
import type { ContentDetail, HealthNewsCategory, TopicPagination, TopicsResult } from '../types';

type CategoryRecord = NonNullable<CategoriesAnswer['categories']>[number];

export class HealthNewsTransformer extends AbstractResource {
  transformHealthNewsResponse({ categories }: CategoriesAnswer): { categories: HealthNewsCategory[] } {
    return { categories: this.mapCategories(categories) };
  }

  transformTopicsResponse({ topics, ...answer }: TopicsAnswer): TopicsResult {
    // The topics are replaced and everything else in the answer, such as its pagination, passes
    // through as it came.
    return { ...answer, topics: this.mapTopics(topics) };
  }

  mapCategories(categories?: CategoryRecord[]): HealthNewsCategory[] {
    const list = categories ?? this.warn('dCSCategories undefined in HealthNewsTransformer') ?? [];
    return list.map((category) => this.transformCategories(category));
  }

  mapTopics(topics?: TopicRecord[]): ContentDetail[] {
    const list = topics ?? this.warn('dCSTopics undefined in HealthNewsTransformer') ?? [];
    return list.map((topic) => this.transformTopics(topic));
  }

  transformCategories(category: CategoryRecord): HealthNewsCategory {
    const { categoryId, categoryNm, displayOrder, pagination, topics } = category;
    return {
      categoryId,
      categoryName: categoryNm,
      displayOrder,
      pagination: this.transformPagination(pagination),
      topics: this.mapTopics(topics),
    };
  }

  /**
   * The picture is derived from the topic's id and isn't read from the record.
   */
  transformTopics(topic: TopicRecord): ContentDetail {
    const { author, contentType, disease, displayOrder, isSaved, orderId, title, topicId, url } = topic;
    return {
      author,
      category: this.transformCategory(topic.category),
      contentType,
      disease,
      displayOrder,
      image: contentPicture(topicId),
      isSaved,
      orderId,
      title,
      topicId,
      url,
    };
  }

  /**
   * The default covers an absent category, so `category` is always an object and a card can read
   * `category.name` without a check.
   */
  transformCategory({ id, name }: NonNullable<TopicRecord['category']> = {}): ContentDetail['category'] {
    return { id, name };
  }

  transformPagination(pagination?: TopicPagination): TopicPagination {
    // The error isn't caught on the way up, so one category without its page fails the whole
    // answer: of three, the two good ones are lost as well.
    if (!pagination) throw new Error('A category of the health news came without its page');
    const { currentPage, lastTopicIndex, nextPage, total } = pagination;
    return { currentPage, lastTopicIndex, nextPage, total };
  }
}
