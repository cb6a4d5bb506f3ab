/*
 * Merges three groups of texts and the titles of two navigators into one content object, built by
 * one callback given to inBothLanguages.
 */
import { inBothLanguages } from '@core/content';

import { dialogTexts } from './dialogs';
import { displayTexts } from './display';
import { landingTexts } from './landing';

export const idCardContent = inBothLanguages((t) => ({
  ...dialogTexts(t),
  ...displayTexts(t),
  ...landingTexts(t),
  coldNavigator: { ColdStateIdCard: t('Saved ID Cards', 'Tarjetas guardadas') },
  hotNavigator: { IdCardLanding: t('ID Card', 'Tarjeta de identificación') },
}));
