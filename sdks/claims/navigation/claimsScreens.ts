/*
 * Describes the claims browsing screens, from the landing page through summaries and details to
 * billing terms and denials. Each entry gives a function that returns the component and one that
 * works out the title from the current content and, where needed, the route params. `satisfies`
 * checks the map against `ClaimsScreens` while keeping its exact keys.
 */
import { formatLabel, titleCaseFormat } from '@core/format';
import { trackedBackButton } from '@core/navigation';

import { BillingTerms } from '../screens/BillingTerms/BillingTerms';
import { ClaimDenialReasons } from '../screens/ClaimDenial/ClaimDenialReasons';
import { ClaimDeniedAppeal } from '../screens/ClaimDenial/ClaimDeniedAppeal';
import { ClaimDetails } from '../screens/ClaimDetails/ClaimDetails';
import { ClaimsLanding } from '../screens/ClaimsLanding/ClaimsLanding';
import { ClaimsSummary } from '../screens/ClaimsSummary/ClaimsSummary';
import { CLAIMS_TAGS } from '../tags';
import { Screen } from './routes';
import type { ClaimsScreens } from './types';

export const claimsScreens = {
  [Screen.LANDING]: {
    getComponent: () => ClaimsLanding,
    header: 'landing',
    title: ({ content }) => content.claimsLandingPage.claims,
  },
  [Screen.CLAIMS_SUMMARY]: {
    getComponent: () => ClaimsSummary,
    // The back arrow's analytics tag contains the claim type, so it has to be built from the
    // params of each visit.
    options: ({ theme }, { params }) =>
      trackedBackButton(
        theme,
        formatLabel(CLAIMS_TAGS.ACTIONS.LANDING.CLAIMS_SUMMARY_TYPE_BACK_ARROW, {
          claimType: titleCaseFormat(params.claimType),
        }),
      ),
    // The title is looked up by claim type, so each list needs its own entry in `summaryTitle`.
    title: ({ content }, { params }) => content.claimsLandingPage.summaryTitle[params.claimType],
  },
  [Screen.CLAIM_DETAILS]: {
    about: ['claimNumber'],
    getComponent: () => ClaimDetails,
    title: ({ content }) => content.claimDetails.title,
  },
  [Screen.CLAIMS_BILLING_TERMS]: {
    getComponent: () => BillingTerms,
    // `claimTypeCode` is optional on this route; without it the generic claim title is shown.
    title: ({ content: { billingTerms } }, { params: { claimTypeCode } }) =>
      claimTypeCode ? billingTerms.title[claimTypeCode] : billingTerms.genericClaimTitle,
  },
  [Screen.REASONS_FOR_CLAIM_DENIAL]: {
    getComponent: () => ClaimDenialReasons,
    title: ({ content }) => content.reasonsForClaimDenial.title,
  },
  [Screen.CLAIM_DENIED_APPEAL]: {
    getComponent: () => ClaimDeniedAppeal,
    title: ({ content }) => content.claimDeniedAppeal.title,
  },
} satisfies ClaimsScreens;
