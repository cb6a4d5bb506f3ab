import { MyHealthDashboardLanding } from '../screens/Landing/MyHealthDashboardLanding';
import { Screen } from './routes';
import type { DashboardScreens } from './types';

export const newsScreens = {
  [Screen.LANDING]: {
    getComponent: () => MyHealthDashboardLanding,
    header: 'landing',
    title: ({ content }) => content.myHealthDashboardLanding.title,
  },
} satisfies DashboardScreens;
