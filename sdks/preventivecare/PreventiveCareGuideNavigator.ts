import { createFeatureStack, trackedBackButton } from '@core/navigation';

import { type PreventiveCareGuideParamList, Screen } from './contract';
import { type PreventiveCareGuideContextValue, usePreventiveCareGuideContextOnly } from './PreventiveCareGuideContext';
import { PreventiveCareGuideScreenDetails } from './screens/PreventiveCareGuideDetails/PreventiveCareGuideDetails';
import { PreventiveCareGuideLanding } from './screens/PreventiveCareGuideLanding/PreventiveCareGuideLanding';
import { PREVENTIVE_CARE_GUIDE_TAGS } from './tags';

const { ACTIONS } = PREVENTIVE_CARE_GUIDE_TAGS;

const headerTracking =
  (backTag: string) =>
  ({ content, theme }: PreventiveCareGuideContextValue) => ({
    ...trackedBackButton(theme, backTag),
    title: content.preventiveCareGuide.title,
  });

export const PreventiveCareGuideNavigator = createFeatureStack<
  PreventiveCareGuideContextValue,
  PreventiveCareGuideParamList
>(usePreventiveCareGuideContextOnly, {
  [Screen.LANDING]: {
    getComponent: () => PreventiveCareGuideLanding,
    options: headerTracking(ACTIONS.PREVENTIVE_CARE_GUIDE_BACK_BUTTON),
  },
  [Screen.DETAILS]: {
    getComponent: () => PreventiveCareGuideScreenDetails,
    options: headerTracking(ACTIONS.PREVENTIVE_CARE_GUIDE_DETAILS_BACK_BUTTON),
  },
});
