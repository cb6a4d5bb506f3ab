import { trackedBackButton } from '@core/navigation';

import { AddReview } from '../screens/AddReview/AddReview';
import { CostInformation } from '../screens/CostInformation/CostInformation';
import { ProviderCostInformation } from '../screens/CostInformation/ProviderCostInformation';
import { ProviderAffiliationsFilter } from '../screens/ProviderAffiliationsFilter/ProviderAffiliationsFilter';
import { ProviderAffiliationsSort } from '../screens/ProviderAffiliationsSort/ProviderAffiliationsSort';
import { ProviderDetail } from '../screens/ProviderDetail/ProviderDetail';
import { ProviderInformation } from '../screens/ProviderInformation/ProviderInformation';
import { ProviderLocations } from '../screens/ProviderLocations/ProviderLocations';
import { ProviderRatingsTermsOfUse } from '../screens/ProviderRatingsTermsOfUse/ProviderRatingsTermsOfUse';
import { ProviderReviews } from '../screens/ProviderReviews/ProviderReviews';
import { PROVIDER_FINDER_TAGS } from '../tags';
import { Screen } from './routes';
import type { ProviderFinderScreens } from './types';

export const detailsScreens = {
  [Screen.VELTRACE_PROVIDER_DETAIL]: {
    getComponent: () => ProviderDetail,
    options: () => ({ headerTransparent: true }),
    title: (_context, { params }) => params.provider.providerName,
  },
  [Screen.PROVIDER_INFORMATION]: {
    getComponent: () => ProviderInformation,
    options: ({ theme }) => trackedBackButton(theme, PROVIDER_FINDER_TAGS.ACTIONS.PROVIDER_INFORMATION_BACK),
    title: ({ content }, { params }) => params.providerProcedure?.name ?? content.screenTitles[params.informationType],
  },
  [Screen.PROVIDER_AFFILIATIONS_FILTER]: {
    getComponent: () => ProviderAffiliationsFilter,
    title: ({ content }) => content.providerAffiliationsFilter.title,
  },
  [Screen.PROVIDER_AFFILIATIONS_SORT]: {
    getComponent: () => ProviderAffiliationsSort,
    title: ({ content }) => content.providerAffiliationsSort.title,
  },
  [Screen.PROVIDER_LOCATIONS]: {
    getComponent: () => ProviderLocations,
    title: ({ content }) => content.providerLocations.title,
  },
  [Screen.PROVIDER_REVIEWS_LIST]: {
    getComponent: () => ProviderReviews,
    title: ({ content }) => content.providerReviews.title,
  },
  [Screen.ADD_REVIEW]: { getComponent: () => AddReview, title: ({ content }) => content.addReview.title },
  [Screen.RATINGS_TERMS_OF_USE]: {
    getComponent: () => ProviderRatingsTermsOfUse,
    title: ({ content }) => content.ratingsTermsOfUse.title,
  },
  [Screen.COST_INFORMATION]: {
    getComponent: () => CostInformation,
    title: ({ content }) => content.costInformation.title,
  },
  [Screen.PROVIDER_COST_INFORMATION]: {
    getComponent: () => ProviderCostInformation,
    title: ({ content }) => content.providerCostInformation.title,
  },
} satisfies ProviderFinderScreens;
