/*
 * Registers the two care-gap screens, the landing page and the tabs, in one stack that reads the
 * care-gap context.
 */
import { createFeatureStack } from '@core/navigation';

import { type CareGapContextValue, useCareGapContextOnly } from './CareGapContext';
import { type CareGapParamList, Screen } from './contract';
import { CareGapLanding } from './screens/CareGapLanding/CareGapLanding';
import { CareGapTabs } from './screens/CareGapTabs/CareGapTabs';

/**
 * Titles are functions of the context, so they come from its content instead of being fixed here.
 */
export const CareGapNavigator = createFeatureStack<CareGapContextValue, CareGapParamList>(useCareGapContextOnly, {
  [Screen.LANDING]: { getComponent: () => CareGapLanding, title: ({ content }) => content.careGap.title },
  [Screen.TABPAGE]: { getComponent: () => CareGapTabs, title: ({ content }) => content.careGapLanding.manageAll },
});
