import { createFeatureStack } from '@core/navigation';

import type { MyHealthDashboardParamList } from './contract';
import { type MyHealthDashboardContextValue, useMyHealthDashboardContextOnly } from './MyHealthDashboardContext';
import { formsScreens } from './navigation/formsScreens';
import { newsScreens } from './navigation/newsScreens';
import { planScreens } from './navigation/planScreens';
import { trackingScreens } from './navigation/trackingScreens';

// The stack starts at its first screen, the landing, unless the host names another.
const screens = {
  // One line for each part.
  ...newsScreens,
  ...formsScreens,
  ...planScreens,
  ...trackingScreens,
};

export const MyHealthDashboardNavigator = createFeatureStack<
  MyHealthDashboardContextValue,
  Pick<MyHealthDashboardParamList, keyof typeof screens>
>(useMyHealthDashboardContextOnly, screens);
