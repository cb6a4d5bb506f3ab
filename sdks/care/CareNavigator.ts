/*
 * Defines two stacks over the same care context, one that starts at the care center and one that
 * offers virtual care without it. Both spread in the same web pages, so a page added to that
 * object shows up in both.
 */
import { createFeatureStack, trackedBackButton } from '@core/navigation';

import { type CareContextValue, useCareContextOnly } from './CareContext';
import { type CareParamList, Screen } from './contract';
import { CareLanding } from './screens/CareLanding/CareLanding';
import { VirtualCareHub } from './screens/VirtualCareHub/VirtualCareHub';
import { PVOWebview } from './screens/Webviews/PVOWebview';
import { ReroRaroWebview } from './screens/Webviews/ReroRaroWebview';
import { SymptomCheckerWebview } from './screens/Webviews/SymptomCheckerWebview';
import { CARE_TAGS } from './tags';

/**
 * The route name is the key into screenTitles, so a new screen that uses this needs a title there.
 */
const title = ({ content }: CareContextValue, { name }: { name: Screen }) => content.screenTitles[name];

const pages = {
  [Screen.VIRTUAL_VISIT]: { getComponent: () => PVOWebview, title },
  [Screen.FIND_CARE_WEBVIEW]: { getComponent: () => ReroRaroWebview, title },
  [Screen.SYMPTOM_CHECKER_WEBVIEW]: { getComponent: () => SymptomCheckerWebview, title },
};

export const CareNavigator = createFeatureStack<CareContextValue, CareParamList>(useCareContextOnly, {
  [Screen.LANDING]: { getComponent: () => CareLanding, header: 'landing', title },
  [Screen.VIRTUAL_CARE_HUB]: {
    getComponent: () => VirtualCareHub,
    // Only this stack tracks the back arrow, since here the hub is opened from the landing screen.
    // In the other it has the landing header.
    options: ({ theme }) => trackedBackButton(theme, CARE_TAGS.ACTIONS.VIRTUAL_CARE_BACK_ARROW),
    title,
  },
  ...pages,
});

/** Virtual care as a tab of its own. */
export const VirtualCareNavigator = createFeatureStack<CareContextValue, Omit<CareParamList, Screen.LANDING>>(
  useCareContextOnly,
  {
    [Screen.VIRTUAL_CARE_HUB]: { getComponent: () => VirtualCareHub, header: 'landing', title },
    ...pages,
  },
);
