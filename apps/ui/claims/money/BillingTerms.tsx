/*
 * Shows the billing terms for one claim type as a full screen, with the claim type and the amounts
 * taken from the route params. The title from the data serves both as heading and as the
 * navigator's title. The source param only affects which back event is reported.
 */
import { ScrollSurface, Text, useStateAnalytics } from '@microapps/ui';
import { useCallback, useLayoutEffect } from 'react';

import { withClaimsLayout } from '../layout/ClaimsLayout';
import { useBackButtonAnalytics } from '../layout/useBackButtonAnalytics';
import { useClaimsNavigation, useClaimsParams } from '../navigation';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { BillingTermsList } from './BillingTermsList';
import { useBillingTermsData } from './useBillingTermsData';

function useBillingTerms() {
  const { claimTypeCode, ...amounts } = useClaimsParams<'BillingTerms'>() ?? {};
  // Opened without params, the screen throws here, and the boundary from withClaimsLayout shows
  // the failure inside the layout.
  if (!claimTypeCode) throw new Error('Claim type code is required for billing terms');
  return useBillingTermsData(claimTypeCode, amounts);
}

/** Explains the words of a bill on a phone. */
export const BillingTerms = withClaimsLayout(function BillingTerms() {
  const { analyticsId, isMobile, styles, testId } = useClaimsMicroappContext('billingTerms');
  const { billingTerms, title } = useBillingTerms();
  const { source } = useClaimsParams<'BillingTerms'>() ?? {};
  const navigation = useClaimsNavigation();
  // A layout effect sets the title before the screen is painted, so no other title flashes up
  // first.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // Memoized because useBackButtonAnalytics has it among its effect's dependencies; a new function
  // on each render would subscribe the listener again each time.
  const getAnalyticsEvent = useCallback(() => {
    if (source === 'financialSummary') return analyticsId`back-arrow-financial-summary-click`;
    return source === 'claimDetail' ? analyticsId`back-arrow-claim-detail-click` : analyticsId`back-arrow-click`;
  }, [analyticsId, source]);
  useStateAnalytics({ analyticsState: isMobile ? analyticsId`root` : undefined, visible: isMobile });
  useBackButtonAnalytics(analyticsId, 'billingTerms', { getAnalyticsEvent });

  return (
    <ScrollSurface contentContainerStyle={styles.content} tabIndex={0}>
      <Text heading={5} testID={testId`genericClaimTitle`} variant="headlineSmall">
        {title}
      </Text>
      <BillingTermsList billingTerms={billingTerms} />
    </ScrollSurface>
  );
});
