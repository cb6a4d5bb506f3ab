/*
 * Chooses the features the claims screens offer an account, from its business, state and traits.
 * The lists are fixed, and one function combines them.
 */
import { Feature } from '@models/lib/claims';

import { Business } from '@core/models';

import type { Account } from '../../../members';

const EVERYONE = [
  Feature.DETAILS_CALCULATE_PAYMENT,
  Feature.DETAILS_CLAIM_STATUS,
  Feature.DETAILS_COST_BREAKDOWN_SERVICE_DESCRIPTION,
  Feature.DETAILS_DENIAL_APPEAL,
  Feature.DETAILS_DENIAL_REASONS,
  Feature.DETAILS_MORE_INFORMATION,
  Feature.DETAILS_PENDING_STATUS,
  Feature.DETAILS_TIMELINE,
  Feature.DETAILS_VIEW_BILLING_TERM,
  Feature.EOB_CENTER,
  Feature.ID_CARD,
  Feature.RESOURCES_FORMS,
  Feature.SIDE_NAVIGATION,
  Feature.SUMMARY_FILTER,
];
/**
 * Added for every business other than `TOLVA`, so an account with Medicare gets these as well.
 */
const COMMERCIAL = [
  Feature.DETAILS_CLAIM_SUBMITTER,
  Feature.DETAILS_SPENDING_ACCOUNT,
  Feature.EOB_INTEGRATED_PHARMACY,
  Feature.EOB_LEVEL_TYPE_MONTHLY,
  Feature.EOB_VISION_DOWNLOAD,
  Feature.FINANCIAL_SUMMARY,
];

export function microAppFlags({ address, business, traits }: Account): Feature[] {
  // Returns before traits and state are looked at, so they change nothing here. The shared array
  // itself is handed out, so callers must not modify it.
  if (business === Business.TOLVA) return EVERYONE;
  // Decides between the two ways to submit a claim; an account gets exactly one of them.
  const isOlder = traits.includes('olderScreens') || traits.includes('medicare');
  return [
    ...EVERYONE,
    ...COMMERCIAL,
    isOlder ? Feature.CLASSIC_ONLINE_CLAIMS_SUBMISSION : Feature.SUBMISSION_CENTER,
    ...(address.state === 'CA' ? [Feature.DETAILS_SENSITIVE_MINOR_DESCRIPTION] : []),
    ...(traits.includes('medicare') ? [Feature.SPECIALTY_RX_PATIENT_RESPONSIBILITY] : []),
    ...(traits.includes('calledUs') ? [Feature.DETAILS_COST_BREAKDOWN_CSR_AMOUNT] : []),
  ];
}
