import type { Translate } from '@core/content';

import { financialSummary } from './amounts';
import { claimsLandingPage, claimsNotificationsDrawer } from './claimsLandingPage';
import { refineClaimsPage } from './refineClaimsPage';

export const claims = (t: Translate) => ({
  claimDetails: { downloadSuccess: t('Download complete', 'Descarga completa') },
  claimsLandingPage: claimsLandingPage(t),
  claimsNotificationsDrawer: claimsNotificationsDrawer(t),
  financialSummary: financialSummary(t),
  refineClaimsPage: refineClaimsPage(t),
  sortFilter: { doneButton: t('Done', 'Hecho') },
});
