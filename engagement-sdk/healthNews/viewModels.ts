/*
 * Maps each view model name of the health news area to a function that returns its class. The
 * functions hand back the class itself, not an instance, so whoever looks a name up still has to
 * get an instance made from it.
 */
import {
  AroundWebViewModel,
  HealthNewsCardViewModel,
  HealthwiseCardViewModel,
  WhatsNewCardViewModel,
} from './viewModels/cardViewModels';
import { HealthNewsRecipeViewModel, HealthNewVideoViewModel } from './viewModels/contentViewModels';
import { HealthNewsDetailsViewModel } from './viewModels/HealthNewsDetailsViewModel';
import { HealthNewsFeedViewModel } from './viewModels/HealthNewsFeedViewModel';
import { HealthNewsSearchViewModel } from './viewModels/HealthNewsSearchViewModel';
import {
  HealthNewsSavedViewModel,
  HealthNewsSearchResultsViewModel,
  TopicLandingPageViewModel,
} from './viewModels/listViewModels';

/**
 * A class is read only when its function is called, so building this map touches none of the
 * imported bindings, which matters if the modules ever import each other in a circle.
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
