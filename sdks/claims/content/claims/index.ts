/*
 * Gathers the claims texts into one object. The builders all get the same translate function, so
 * the sections agree on the language, and a few small groups are written in place.
 */
import type { Translate } from '@core/content';
import type { Locale } from '@core/models';

import { financialSummary } from './amounts';
import { billingTerms } from './billingTerms';
import { claimDeniedAppeal, claimDetails } from './claimDetails';
import { claimsLandingPage, claimsNotificationsDrawer } from './claimsLandingPage';
import { claimsSummaryPage, claimStatus, refineBar } from './claimsSummaryPage';
import { refineClaimsPage } from './refineClaimsPage';

/**
 * The locale goes through t like any text, so it follows the language: en-US goes with English and
 * es-US with Spanish.
 */
export const claims = (t: Translate) => ({
  billingTerms: billingTerms(t),
  claimDeniedAppeal: claimDeniedAppeal(t),
  claimDetails: claimDetails(t),
  claimsLandingPage: claimsLandingPage(t),
  claimsNotificationsDrawer: claimsNotificationsDrawer(t),
  claimsSummaryPage: claimsSummaryPage(t),
  claimStatus: claimStatus(t),
  financialSummary: financialSummary(t),
  monthList: { locale: t<Locale>('en-US', 'es-US') },
  reasonsForClaimDenial: { title: t('Reasons for Denial', 'Motivos de la denegación') },
  refineBar: refineBar(t),
  refineClaimsPage: refineClaimsPage(t),
  sortFilter: { doneButton: t('Done', 'Hecho') },
});
