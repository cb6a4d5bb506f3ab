/*
 * Turns answers of the dental catalogue into the types that general health news uses. Every
 * content type gets a 'dental-' prefix, which keeps the two catalogues apart once their items
 * stand side by side. EngagementContentService takes the prefix off again when it asks for a
 * single article.
 */
import { Engagement } from '@core/models';
import { AbstractAdapter, findList } from '@core/service';

import type { DashboardServiceContext } from '../../serviceContext';
import type { HealthNewsArticle, HealthNewsCategory, HealthNewsTopic } from '../types';
import type {
  CategoriesResponse,
  DentalArticleResponse,
  DentalSearchResponse,
  TopicDTO,
  TopicsResponse,
} from '../wire';
import { requireTitle } from './details';
import { topicsOf } from './topicsOf';

/**
 * For example, 'video' becomes 'dental-video'. A new server type may also need an entry in
 * SERVER_TYPES in EngagementContentService, which maps the names back.
 */
const dentalType = (serverType: string) => `dental-${serverType}`;

/**
 * The spread comes first, so that the app's id and prefixed type win over fields of the same name
 * in the answer.
 */
const dentalTopic = (topic: TopicDTO, categoryId?: string): HealthNewsTopic => ({
  ...topic,
  id: topic.topicId,
  categoryId,
  contentType: dentalType(topic.contentType),
});

export class DentalHealthNewsAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(body: TopicsResponse): HealthNewsCategory {
    // This list spans categories, so each topic brings its own category id, which may be missing.
    return {
      id: Engagement.TopicPseudoCategory.DENTAL,
      pagination: body.pagination,
      topics: topicsOf(body).map((topic) => dentalTopic(topic, topic.category?.id)),
    };
  }
}

export class DentalHealthNewsCategoryAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(body: CategoriesResponse): HealthNewsCategory {
    // Only the first category is used, since the request named just one. Its id is given to all
    // the topics, which need not carry it themselves.
    const [category] = body.categories;
    // Without this check an empty list would fail on the next line with a less telling error.
    if (!category) throw new Error('The answer holds no category');
    const { categoryId, pagination } = category;
    const topics = topicsOf(category).map((topic) => dentalTopic(topic, categoryId));
    return { ...body, id: categoryId, pagination, topics };
  }
}

export class DentalHealthNewsArticleAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(body: DentalArticleResponse): HealthNewsArticle {
    // Runs before anything is built, so an answer without a title never becomes an article.
    requireTitle(body);
    // Only a video gets a dentalVideoUri, taken from its source. The text is pageHtml, or the
    // plain body if that is missing or empty.
    return {
      ...body,
      id: body.topicId,
      categoryId: body.category?.[0]?.id,
      contentType: dentalType(body.contentType),
      dentalVideoUri: body.contentType === 'video' ? body.source : undefined,
      image: body.images?.[0],
      textWithHtml: body.pageHtml || body.body,
    };
  }
}

export class SearchDentalContentAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(answer: DentalSearchResponse): { topics: HealthNewsTopic[] } {
    // Each hit wraps its fields in data, and only these four are kept. A topic from the search
    // therefore has no image, category or saved mark.
    return {
      topics: findList(answer, 'items').map(({ data }) => ({
        id: data.id,
        author: data.author,
        contentType: dentalType(data.type),
        title: data.title,
      })),
    };
  }
}
