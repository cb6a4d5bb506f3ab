import { DefaultLoadingFallback, useStateAnalytics } from '@microapps/ui';
import { useMemo } from 'react';
import { View } from 'react-native';

import { useClaims } from '../claim/useClaims';
import { withClaimsLayout } from '../layout/ClaimsLayout';
import { useBackButtonAnalytics } from '../layout/useBackButtonAnalytics';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { ClaimsSummaryHeader } from './ClaimsSummaryHeader';
import { ClaimsSummaryListSection } from './ClaimsSummaryListSection';
import { useClaimsSummary } from './useClaimsSummary';
import { type OpenRequest, useOpenRequest } from './useOpenRequest';

function ClaimsList({ request }: { request: OpenRequest }) {
  const summary = useClaimsSummary(request);
  return <ClaimsSummaryListSection pageHeader={<ClaimsSummaryHeader />} summary={summary} />;
}

/** The member's claims. Each opens in its place. */
export const ClaimsSummary = withClaimsLayout(function ClaimsSummary() {
  const { analyticsId, isMobile, styles } = useClaimsMicroappContext('claimsSummary');
  const request = useOpenRequest();
  const { data, error } = useClaims();

  const shownType = request.filterType ?? 'medical';
  const analyticsProperties = useMemo(() => ({ 'a.claimType': shownType }), [shownType]);
  useStateAnalytics({ analyticsState: isMobile ? analyticsId`${shownType}.root` : undefined, visible: isMobile });
  useBackButtonAnalytics(analyticsId, 'claimsSummary', { analyticsProperties });

  if (!data && error) throw error;
  if (!data) return <DefaultLoadingFallback variant="screen" />;
  return (
    <View style={styles.container}>
      <ClaimsList key={request.id} request={request} />
    </View>
  );
});
