import { inBothLanguages } from '@core/content';

import { landingTexts } from './landing';

export const defaultContent = inBothLanguages((t) => ({
  // One line for each part.
  ...landingTexts(t),
}));

export type MyHealthDashboardContent = typeof defaultContent.EN;
