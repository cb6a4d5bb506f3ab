/*
 * Supplies sample answers for the news endpoints, both general and dental. The topics are declared
 * first, because the articles and the table read their titles and ids while the module loads.
 * Reusing these constants keeps a topic in a list in step with the article it opens.
 */
import { Engagement } from '@core/models';
import { mocksOf } from '@core/service';

import type { newsEndpoints } from '../services/news/endpoints';
import type { ArticleResponse, DentalArticleResponse, RecipeResponse, TopicDTO } from '../services/news/wire';

const { InterestCode, InterestType, TopicCategory } = Engagement;

/**
 * This id comes back in the lists, the saved items and the search result, so they all lead to the
 * same topic. The care manager list copies the topic under an id of its own.
 */
const mockTopic: TopicDTO = {
  author: 'Meredith',
  category: { id: TopicCategory.SLEEP, name: 'Sleep' },
  contentType: 'article',
  title: 'Seven habits of people who sleep well',
  topicId: 'sleep-1',
};

/**
 * The dental search result repeats the id 'dental-1' as a literal, so change both together.
 */
const mockDentalTopic: TopicDTO = {
  author: 'Fluent',
  category: { id: TopicCategory.ORAL_CARE_PREVENTION, name: 'Oral care' },
  contentType: 'article',
  title: 'How to floss without sore gums',
  topicId: 'dental-1',
};

/**
 * It has no topic id of its own; the list of articles adds one, while the answer for a single
 * article goes without.
 */
const mockArticle: ArticleResponse = {
  contentType: 'article',
  isSaved: false,
  textWithHtml: '<p>Go to bed at the same time each day, also on weekends.</p>',
  title: mockTopic.title,
};

/**
 * The two ingredient groups differ on purpose of coverage: one has a quantity and unit but no
 * title, the other a title and a bare item. The times agree with the text: 10 active and an hour
 * of chilling make 70.
 */
const mockRecipe: RecipeResponse = {
  activeTime: 10,
  ingredientGroups: [
    { ingredients: [{ item: 'oats', quantity: { high: 1.5 }, unit: 'cups' }] },
    { ingredients: [{ item: 'Berries' }], title: 'To serve' },
  ],
  instructions: [{ text: 'Mix everything.' }, { text: 'Chill for an hour.' }],
  servings: 2,
  title: 'Overnight oats',
  totalTime: 70,
};

/**
 * The body is in pageHtml here, but in textWithHtml for a general article.
 */
const mockDentalArticle: DentalArticleResponse = {
  contentType: 'article',
  pageHtml: '<p>Slide the floss gently along each tooth.</p>',
  title: mockDentalTopic.title,
  topicId: mockDentalTopic.topicId,
};

/**
 * One object shared by five answers, each with a single topic. Saved items and the general search
 * page in other shapes and have their own.
 */
const pagination = { currentPage: 1, total: 1 };

/**
 * Interests include chosen and unchosen ones. The title of a general search result is nested by
 * audience and language, while a dental one is a plain string.
 */
export const newsMocks = mocksOf<typeof newsEndpoints>({
  both: {
    GET_DENTAL_HEALTH_NEWS_ARTICLES: { pagination, topics: [mockDentalTopic] },
    GET_DENTAL_HEALTH_NEWS_ARTICLES_BY_CATEGORY: {
      categories: [{ categoryId: TopicCategory.ORAL_CARE_PREVENTION, pagination, topics: [mockDentalTopic] }],
    },
    GET_DENTAL_HEALTH_NEWS_ARTICLE_DETAILS: mockDentalArticle,
    GET_HEALTH_INTERESTS: {
      interestTypes: [
        {
          interests: [
            { code: InterestCode.P1, isSelected: true, value: 'Sleep' },
            { code: InterestCode.P2, isSelected: false, value: 'Exercise' },
          ],
          type: InterestType.Physical,
        },
        {
          interests: [{ code: InterestCode.E1, isSelected: true, value: 'Stress' }],
          type: InterestType.Emotional,
        },
      ],
    },
    GET_HEALTH_NEWS_ARTICLE: mockArticle,
    GET_HEALTH_NEWS_ARTICLES: { contentDetail: [{ ...mockArticle, topicId: mockTopic.topicId }] },
    GET_HEALTH_NEWS_CARE_MANAGER_CATEGORY: { pagination, topics: [{ ...mockTopic, topicId: 'care-1' }] },
    GET_HEALTH_NEWS_CATEGORIES: {
      categories: [{ categoryId: TopicCategory.SLEEP, displayOrder: 1, pagination, topics: [mockTopic] }],
    },
    GET_HEALTH_NEWS_RECIPE: mockRecipe,
    GET_HEALTH_NEWS_SAVED_ITEMS: { pagination: { lastTopicIndex: 0, total: 1 }, topics: [mockTopic] },
    GET_HEALTH_NEWS_TOPICS: { pagination, topics: [mockTopic] },
    SEARCH_DENTAL_HEALTH_NEWS: {
      items: [{ data: { author: 'Fluent', id: 'dental-1', title: mockDentalTopic.title, type: 'article' } }],
    },
    SEARCH_HEALTH_NEWS_CONTENT: {
      items: [{ data: { id: mockTopic.topicId, title: { consumer: { 'en-us': mockTopic.title } } } }],
      pagination: { count: 1, skip: 0, top: 5 },
    },
    UPDATE_HEALTH_INTERESTS: undefined,
    UPDATE_HEALTH_NEWS_ITEM: undefined,
  },
});
