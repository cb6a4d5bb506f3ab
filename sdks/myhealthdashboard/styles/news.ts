/*
 * Gathers the styles of the interests, the news lists and the news pages into one object. The
 * builders live in `./interests`, `./newsLists` and `./newsPages`; here each is called with the
 * theme, if it takes one, and its result gets the name that components look it up by. Nothing is
 * cached, so a call to `newsStyles` builds every sheet anew.
 */
import type { Theme } from '@core/host';

import { healthInterestsStyles, updateInterestsDrawerStyles } from './interests';
import {
  healthNewsCategoryStyles,
  healthNewsCategorySummaryStyles,
  healthNewsExploreCategoriesStyles,
  healthNewsHeaderSearchButtonStyles,
  healthNewsItemCardStyles,
  healthNewsItemTileStyles,
  healthNewsListItemStyles,
  healthNewsModuleStyles,
  healthNewsRecommendedStyles,
  healthNewsSavedStyles,
  healthNewsSearchInputStyles,
  healthNewsSearchResultsStyles,
  healthNewsSearchStyles,
  myHealthNewsStyles,
  scrollToTopStyles,
} from './newsLists';
import {
  healthNewsArticleStyles,
  healthNewsContentStyles,
  healthNewsFloatingButtonsStyles,
  healthNewsHeaderStyles,
  healthNewsRecipeStyles,
  healthNewsVideoStyles,
} from './newsPages';

/**
 * These names share one level with the other groups in `defaultStyles`, which spreads this group
 * first: a later group with the same name would replace the whole sheet. The type of the area's
 * styles is inferred from this object, so renaming a key changes that type as well. A builder
 * without a parameter depends on neither colors nor scale.
 */
export const newsStyles = (theme: Theme) => ({
  healthInterests: healthInterestsStyles(theme),
  healthNewsArticle: healthNewsArticleStyles(theme),
  healthNewsCategory: healthNewsCategoryStyles(theme),
  healthNewsCategorySummary: healthNewsCategorySummaryStyles(theme),
  healthNewsContent: healthNewsContentStyles(theme),
  healthNewsExploreCategories: healthNewsExploreCategoriesStyles(theme),
  healthNewsFloatingButtons: healthNewsFloatingButtonsStyles(theme),
  healthNewsHeader: healthNewsHeaderStyles(theme),
  healthNewsHeaderSearchButton: healthNewsHeaderSearchButtonStyles(theme),
  healthNewsItemCard: healthNewsItemCardStyles(theme),
  healthNewsItemTile: healthNewsItemTileStyles(theme),
  healthNewsListItem: healthNewsListItemStyles(theme),
  healthNewsModule: healthNewsModuleStyles(),
  healthNewsRecipe: healthNewsRecipeStyles(theme),
  healthNewsRecommended: healthNewsRecommendedStyles(theme),
  healthNewsSaved: healthNewsSavedStyles(theme),
  healthNewsSearch: healthNewsSearchStyles(),
  healthNewsSearchInput: healthNewsSearchInputStyles(theme),
  healthNewsSearchResults: healthNewsSearchResultsStyles(theme),
  healthNewsVideo: healthNewsVideoStyles(theme),
  myHealthNews: myHealthNewsStyles(theme),
  scrollToTop: scrollToTopStyles(theme),
  updateInterestsDrawer: updateInterestsDrawerStyles(),
});
