import type { Translate } from '@core/content';

export const landingTexts = (t: Translate) => ({
  myHealthDashboardLanding: { title: t('My Health Dashboard', 'Mi Panel de salud') },
});
