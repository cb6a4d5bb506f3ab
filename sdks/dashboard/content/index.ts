import { inBothLanguages } from '@core/content';

import { actionItemTexts } from './actionItems';
import { homeTexts } from './home';

export const dashboardContent = inBothLanguages((t) => ({
  ...actionItemTexts(t),
  ...homeTexts(t),
}));

export type DashboardContent = typeof dashboardContent.EN;
