import { createFeatureStack } from '@core/navigation';

import { type DashboardParamList, Screen } from './contract';
import { type DashboardContextValue, useDashboardContextOnly } from './DashboardContext';
import { HomeScreen } from './screens/Home/HomeScreen';

export const DashboardNavigator = createFeatureStack<DashboardContextValue, DashboardParamList>(
  useDashboardContextOnly,
  {
    [Screen.LANDING]: {
      getComponent: () => HomeScreen,
      header: 'none',
      title: ({ content }) => content.homeScreen.title,
    },
  },
);
