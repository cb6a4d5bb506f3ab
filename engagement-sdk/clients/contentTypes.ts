/** The kinds of a content item by name and, the other way round, their names by wire value. */
export const contentTypes = {
  Article: 'article',
  Recipe: 'recipe',
  Video: 'video',
  article: 'Article',
  recipe: 'Recipe',
  video: 'Video',
} as const;

/** As it travels: "article", "recipe" or "video". */
export type ContentType = (typeof contentTypes)['Article' | 'Recipe' | 'Video'];
