import { inBothLanguages } from '@core/content';

import { actionItemTexts } from './actionItems';
import { bannerTexts } from './banners';
import { genAiTexts } from './genAi';
import { homeTexts } from './home';
import { sectionTexts } from './sections';
import { widgetTexts } from './widgets';

export const dashboardContent = inBothLanguages((t) => ({
  ...actionItemTexts(t),
  ...bannerTexts(t),
  ...genAiTexts(t),
  ...homeTexts(t),
  ...sectionTexts(t),
  ...widgetTexts(t),
}));

export type DashboardContent = typeof dashboardContent.EN;
