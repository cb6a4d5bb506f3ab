/*
 * Gathers the view model classes of health news in one map. A lookup takes two steps: the name
 * gives a function, and calling that gives the class. Nothing is constructed here.
 */
import {
  AroundWebViewModel,
  HealthNewsCardViewModel,
  HealthwiseCardViewModel,
  WhatsNewCardViewModel,
} from './cardViewModels';
import { HealthNewsRecipeViewModel, HealthNewVideoViewModel } from './contentViewModels';
import { HealthNewsDetailsViewModel } from './HealthNewsDetailsViewModel';
import { HealthNewsFeedViewModel } from './HealthNewsFeedViewModel';
import { HealthNewsSearchViewModel } from './HealthNewsSearchViewModel';
import {
  HealthNewsSavedViewModel,
  HealthNewsSearchResultsViewModel,
  TopicLandingPageViewModel,
} from './listViewModels';

/**
 * Keys and class names may differ: `healthNewsVideo` gives `HealthNewVideoViewModel`.
 * `useHealthNewsCache` passes several of these names to `viewModelOf` as strings, so a renamed key
 * has to be changed there too.
 */
export const healthNewsViewModels = {
  aroundWeb: () => AroundWebViewModel,
  healthNewsCard: () => HealthNewsCardViewModel,
  healthNewsDetails: () => HealthNewsDetailsViewModel,
  healthNewsFeed: () => HealthNewsFeedViewModel,
  healthNewsRecipe: () => HealthNewsRecipeViewModel,
  healthNewsSaved: () => HealthNewsSavedViewModel,
  healthNewsSearch: () => HealthNewsSearchViewModel,
  healthNewsSearchResults: () => HealthNewsSearchResultsViewModel,
  healthNewsTopicLandingPage: () => TopicLandingPageViewModel,
  healthNewsVideo: () => HealthNewVideoViewModel,
  healthwiseCard: () => HealthwiseCardViewModel,
  whatsNewCard: () => WhatsNewCardViewModel,
};
