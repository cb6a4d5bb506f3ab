/*
 * Ties the dashboard's landing page and the health news routes to their components and titles.
 * Most titles are fixed labels from the content, so the category page shares the title of the news
 * landing page, and the results page that of the search page. The content page is the exception:
 * it works its title out from the kind of item in its params.
 */
import { HealthNewsCategory } from '../screens/HealthNewsCategory/HealthNewsCategory';
import { CareManagerArticle } from '../screens/HealthNewsContent/CareManagerArticle';
import { HealthNewsContent } from '../screens/HealthNewsContent/HealthNewsContent';
import { HealthNewsSearch } from '../screens/HealthNewsSearch/HealthNewsSearch';
import { HealthNewsSearchResults } from '../screens/HealthNewsSearch/HealthNewsSearchResults';
import { MyHealthDashboardLanding } from '../screens/MyHealthDashboardLanding/MyHealthDashboardLanding';
import { MyHealthNews } from '../screens/MyHealthNews/MyHealthNews';
import { Screen } from './routes';
import type { DashboardScreens } from './types';

export const newsScreens = {
  [Screen.LANDING]: {
    getComponent: () => MyHealthDashboardLanding,
    header: 'landing',
    title: ({ content }) => content.myHealthDashboardLanding.title,
  },
  [Screen.HEALTH_NEWS_LANDING]: {
    getComponent: () => MyHealthNews,
    title: ({ content }) => content.myHealthNews.title,
  },
  [Screen.HEALTH_NEWS_CATEGORY]: {
    about: ['id'],
    getComponent: () => HealthNewsCategory,
    title: ({ content }) => content.myHealthNews.title,
  },
  [Screen.HEALTH_NEWS_CONTENT]: {
    about: ['id', 'type'],
    getComponent: () => HealthNewsContent,
    // The 'dental-' part is dropped before the lookup, so a type of 'dental-article' reads the
    // same title as 'article'. The default applies when the titles have no such key, which gives
    // an unknown type the article title instead of none.
    title({ content }, { params: { type } }) {
      const {
        [type.replace('dental-', '')]: title = content.healthNewsContent.titles.article,
      }: Record<string, string> = content.healthNewsContent.titles;
      return title;
    },
  },
  [Screen.HEALTH_NEWS_SEARCH]: {
    getComponent: () => HealthNewsSearch,
    title: ({ content }) => content.healthNewsSearch.title,
  },
  [Screen.HEALTH_NEWS_SEARCH_RESULTS]: {
    about: ['query'],
    getComponent: () => HealthNewsSearchResults,
    title: ({ content }) => content.healthNewsSearch.title,
  },
  [Screen.CARE_MANAGER_ARTICLE]: {
    getComponent: () => CareManagerArticle,
    title: ({ content }) => content.healthNewsContent.titles.article,
  },
} satisfies DashboardScreens;
