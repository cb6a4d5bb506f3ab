import { createFeatureStack } from '@core/navigation';

import type { MyHealthDashboardParamList } from './contract';
import { type MyHealthDashboardContextValue, useMyHealthDashboardContextOnly } from './MyHealthDashboardContext';
import { formsScreens } from './navigation/formsScreens';
import { newsScreens } from './navigation/newsScreens';

// The stack starts at its first screen, the landing, unless the host names another.
const screens = {
  // One line for each part.
  ...newsScreens,
  ...formsScreens,
};

export const MyHealthDashboardNavigator = createFeatureStack<
  MyHealthDashboardContextValue,
  Pick<MyHealthDashboardParamList, keyof typeof screens>
>(useMyHealthDashboardContextOnly, screens);
