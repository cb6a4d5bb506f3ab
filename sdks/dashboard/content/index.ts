/*
 * Merges the dashboard's text builders into one content object for both languages.
 */
import { inBothLanguages } from '@core/content';

import { actionItemTexts } from './actionItems';
import { bannerTexts } from './banners';
import { careGuideTexts } from './careGuide';
import { genAiTexts } from './genAi';
import { homeTexts } from './home';
import { legacyTexts } from './legacy';
import { prePromptTexts } from './prePrompts';
import { sectionTexts } from './sections';
import { widgetTexts } from './widgets';

export { sectionTexts } from './sections';

/**
 * The spreads are shallow: if two builders return the same top-level key, the later one replaces
 * the whole earlier section.
 */
export const dashboardContent = inBothLanguages((t) => ({
  ...actionItemTexts(t),
  ...bannerTexts(t),
  ...careGuideTexts(t),
  ...genAiTexts(t),
  ...homeTexts(t),
  ...legacyTexts(t),
  ...prePromptTexts(t),
  ...sectionTexts(t),
  ...widgetTexts(t),
}));

/**
 * Taken from the English side, so it follows the builders without upkeep.
 */
export type DashboardContent = typeof dashboardContent.EN;
