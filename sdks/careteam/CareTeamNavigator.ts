/*
 * Builds the care team's stack of two screens, whose titles come from the content in the context.
 * It therefore has to be mounted inside the context's provider.
 */
import { createFeatureStack } from '@core/navigation';

import { type CareTeamContextValue, useCareTeamContextOnly } from './CareTeamContext';
import { type CareTeamParamList, Screen } from './contract';
import { CareTeamLanding } from './screens/CareTeamLanding/CareTeamLanding';
import { CareTeamProviderDetail } from './screens/CareTeamProviderDetail/CareTeamProviderDetail';

export const CareTeamNavigator = createFeatureStack<CareTeamContextValue, CareTeamParamList>(useCareTeamContextOnly, {
  [Screen.LANDING]: { getComponent: () => CareTeamLanding, title: ({ content }) => content.careTeamLanding.title },
  [Screen.PROVIDER_DETAIL]: {
    // A function, so the component is read when asked for and not while this module loads.
    getComponent: () => CareTeamProviderDetail,
    title: ({ content }) => content.careTeamProviderDetail.title,
  },
});
