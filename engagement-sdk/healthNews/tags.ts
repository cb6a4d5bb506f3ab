/** Callers fill the braces. */
export const NEWS_TAGS = {
  BACK_TO_TOP: 'My Health News - For You - Back to Top Button',
  CARE_MANAGER_TILE: 'My Health News - From Your Care Manager - {title} Tile',
  DASHBOARD_TILE: 'My Health Dashboard - My Health News Article Tile',
  SAVE_ARTICLE: 'My Health News - For You - Save Article',
  SEARCH: 'tavrin | my health news | search',
  SEARCH_ICON: 'My Health News - For You - Search Icon',
  TOPIC_SEARCH_ICON: 'My Health News - {categoryName} Screen - Search Icon',
  TOPIC_TILE: 'My Health News - {headerTitle} Screen - {topicTitle} Tile',
  UNSAVE_ARTICLE: 'My Health News - For You - Unsave Article',
} as const;

/** With the title of the article behind it. */
export const CARE_MANAGER_ARTICLE_STATE = 'tavrin | my health news | article | ';
