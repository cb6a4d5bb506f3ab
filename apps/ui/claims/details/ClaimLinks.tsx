/*
 * Shows up to three links for an open claim: to the spending account, to the claim's online
 * submission and to its billing terms. Each has its own conditions, worked out first, and the
 * whole row is left out when none holds. The links leave in different ways: the account through a
 * single sign-on handler, the submission through the host's navigation, and the terms through a
 * screen on mobile or a dialog elsewhere.
 */
import { isWebPage, useNavigationHandler } from '@microapps/runtime';
import { Button, Divider } from '@microapps/ui';
import { type ClaimSummaryDetail, ClaimStatus, Feature } from '@models/lib/claims';
import { useState } from 'react';
import { View } from 'react-native';

import { getClaimID } from '../claim/claimRecord';
import { useClaimsSpendingAccountSSO } from '../documents/useClaimsSpendingAccountSSO';
import { BillingTermsDialog } from '../money/BillingTermsDialog';
import { useClaimsNavigation } from '../navigation';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

/** Where an open claim leads. */
export function ClaimLinks({ summaryDetail: { claim, pharmacyDetails } }: { summaryDetail: ClaimSummaryDetail }) {
  const { analyticsId, content, features, isMobile, styles } = useClaimsMicroappContext('claimsHistorySummary');
  const host = useNavigationHandler();
  const navigation = useClaimsNavigation();
  const { handleSpendingAccountSSO } = useClaimsSpendingAccountSSO();
  // Only the layout that is not mobile sets this to true; on mobile the dialog stays closed and
  // the BillingTerms screen takes its place.
  const [showsTerms, setShowsTerms] = useState(false);

  // Needs a web page, the feature and the claim's own flag together. Comparing with true makes
  // missing sign-on info count as no link.
  const hasAccountLink =
    isWebPage() &&
    features.has(Feature.DETAILS_SPENDING_ACCOUNT) &&
    claim.spendingAccountSingleSignOnInfo?.showSSOLink === true;
  const hasSubmissionLink =
    features.has(Feature.DETAILS_CLAIM_SUBMITTER) && claim.supportingInfo.onlineSubmitted === true;
  // A pending claim gets no terms link, even with the feature on.
  const hasTerms = features.has(Feature.DETAILS_VIEW_BILLING_TERM) && claim.status.code !== ClaimStatus.Pending;
  // Placed after the hooks, which must run on each render. Without a link the dialog is not
  // mounted either.
  if (!hasAccountLink && !hasSubmissionLink && !hasTerms) return null;

  const { coinsurance, copay, spendingAccountPaid } = claim.financialSummary;
  // A specialty drug's share is not settled by these.
  const isSpecialMember = features.has(Feature.SPECIALTY_RX_PATIENT_RESPONSIBILITY);
  // Built once and passed to both the mobile screen and the dialog, so the two show the same
  // terms. The last price comes from the first pharmacy entry and is undefined when there are no
  // entries.
  const terms = {
    claimTypeCode: claim.type.code,
    coinsurance: isSpecialMember ? undefined : coinsurance,
    copay: isSpecialMember ? undefined : copay,
    lastPricePaid: pharmacyDetails?.[0]?.responsibilityCost,
    spendingAccountPaid,
  };
  // On mobile this is false, which React draws as nothing. Elsewhere the conditions below put one
  // divider between two neighbouring links: account and terms alone get one, all three links get
  // two.
  const verticalDivider = !isMobile && <Divider color="Schemes/Outline" style={styles.linkDivider} vertical />;

  return (
    <View style={styles.links}>
      {hasAccountLink && (
        <Button
          accessibilityLabel={content.goToSpendingAccount}
          icon="arrow-top-right"
          label={content.goToSpendingAccount}
          onPress={() => handleSpendingAccountSSO(claim)}
          role="link"
          testID="go-to-spending-account"
          variant="text"
        />
      )}
      {hasAccountLink && hasSubmissionLink && verticalDivider}
      {hasSubmissionLink && (
        <Button
          accessibilityLabel={content.claimSubmit}
          icon="arrow-top-right"
          label={content.claimSubmit}
          onPress={() => host.navigate('claims/history', { claimId: getClaimID(claim) })}
          role="link"
          testID="claim-submit"
          variant="text"
        />
      )}
      {hasSubmissionLink && isMobile && <Divider style={styles.wideDivider} />}
      {hasTerms && (hasAccountLink || hasSubmissionLink) && verticalDivider}
      {hasTerms && (
        <Button
          analytics={analyticsId`view-billing-term-button-click`}
          icon="information-outline"
          label={content.viewClaimBillingTerms}
          onPress={() =>
            isMobile ? navigation.navigate('BillingTerms', { ...terms, source: 'claimDetail' }) : setShowsTerms(true)
          }
          testID="view-billing-term-button"
          variant="text"
        />
      )}
      <BillingTermsDialog
        {...terms}
        analyticsId={analyticsId}
        onDismiss={() => setShowsTerms(false)}
        visible={showsTerms}
      />
    </View>
  );
}
