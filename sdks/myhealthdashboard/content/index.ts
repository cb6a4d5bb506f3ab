import { inBothLanguages } from '@core/content';

import { badgeTexts } from './badges';
import { landingTexts } from './landing';
import { newsTexts } from './news';
import { planTexts } from './plans';
import { programsTexts } from './programs';
import { questionnaireTexts } from './questionnaires';
import { trackingTexts } from './tracking';

export const defaultContent = inBothLanguages((t) => ({
  // One line for each part.
  ...landingTexts(t),
  ...planTexts(t),
  ...trackingTexts(t),
  ...badgeTexts(t),
  ...programsTexts(t),
  ...newsTexts(t),
  ...questionnaireTexts(t),
}));

export type MyHealthDashboardContent = typeof defaultContent.EN;
