/*
 * Builds the styles for the claims list, claim details, denial, notifications and billing terms
 * from one theme. Each entry calls a factory that sits next to its component or screen, and this
 * module only gives the result a key.
 */
import type { Theme } from '@core/host';

import { claimsDividerStyles, claimStatusStyles, inlineLinkStyles } from '../components/claimPartsStyles';
import { monthListStyles, refineBarStyles } from '../components/List/listStyles';
import { claimsNotificationsDrawerStyles } from '../components/Notifications/claimsNotificationsDrawerStyles';
import { billingTermsStyles } from '../screens/BillingTerms/billingTermsStyles';
import { claimDenialReasonStyles, claimDeniedAppealStyles } from '../screens/ClaimDenial/claimDenialStyles';
import {
  claimDetailRowStyles,
  claimDetailsStyles,
  claimHeaderStyles,
} from '../screens/ClaimDetails/claimDetailsStyles';
import { claimsFinancialSummaryStyles, claimsLandingStyles } from '../screens/ClaimsLanding/claimsLandingStyles';
import { claimsSummaryStyles } from '../screens/ClaimsSummary/claimsSummaryStyles';

/**
 * The index spreads these keys into one flat object, so a key must not occur in another group as
 * well. Keys need not match the factory names: reasonsForClaimDenial comes from
 * claimDenialReasonStyles.
 */
export const claimsStyles = (theme: Theme) => ({
  billingTerms: billingTermsStyles(theme),
  claimDeniedAppeal: claimDeniedAppealStyles(theme),
  claimDetailRow: claimDetailRowStyles(theme),
  claimDetails: claimDetailsStyles(theme),
  claimHeader: claimHeaderStyles(theme),
  claimsDivider: claimsDividerStyles(theme),
  claimsLanding: claimsLandingStyles(theme),
  claimsNotificationsDrawer: claimsNotificationsDrawerStyles(theme),
  claimsSummary: claimsSummaryStyles(theme),
  claimStatus: claimStatusStyles(theme),
  financialSummary: claimsFinancialSummaryStyles(theme),
  inlineLink: inlineLinkStyles(theme),
  monthList: monthListStyles(theme),
  reasonsForClaimDenial: claimDenialReasonStyles(theme),
  refineBar: refineBarStyles(theme),
});
