/*
 * Lays out the claims hub: newest claims, kinds of claims, notifications, and cards for EOBs,
 * plans and submissions. useClaimsLanding decides which parts a member gets and supplies the press
 * handlers.
 */
import { Icon } from '@core/models';
import { CTACard, InlineBoundary, ScrollView } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { ClaimsNotifications } from '../../components/Notifications/ClaimsNotifications';
import { ClaimsFinancialSummary } from './ClaimsFinancialSummary';
import { ClaimTypes } from './ClaimTypes';
import { LatestClaims } from './LatestClaims';
import { OnlineClaimsSubmission } from './OnlineClaimsSubmission';
import { SubmittedClaimsCard } from './SubmittedClaimsCard';
import { useClaimsLanding } from './useClaimsLanding';

export function ClaimsLanding() {
  const { content, getIconNode, styles } = useClaimsContextOnly();
  // The reader is passed on uncalled. Calling it here would move loading and failure out of the
  // InlineBoundary and up to the whole screen.
  const { canSubmitClaims, claimsReader, hasEobCenter, hasPlans, hasShareOfCost, onViewEOBsPress, onViewPlansPress } =
    useClaimsLanding();
  const texts = content.claimsLandingPage;

  // The latest claims and the kinds share one reader, and so the same data. The boundary is told
  // the minimum height from the styles as its expected height. Members who can't submit get
  // SubmittedClaimsCard, which renders nothing by itself when viewing sent claims is switched off.
  return (
    <ScrollView testID="claims.landing">
      {/* The rest of the hub stays in reach when the claims can't be loaded. */}
      <InlineBoundary expectedHeight={styles.claimsLanding.loadingIndicator.minHeight}>
        <LatestClaims claimsReader={claimsReader} />
        <ClaimTypes claimsReader={claimsReader} />
        <ClaimsNotifications />
      </InlineBoundary>
      {hasEobCenter && (
        <CTACard
          icon={getIconNode(Icon.DOCUMENT)}
          onPress={onViewEOBsPress}
          subtitle={texts.eobCenterDescription}
          testID="claims.landing.eobCenter"
          title={texts.eobCenter}
        />
      )}
      {hasPlans && (
        <CTACard
          icon={getIconNode(Icon.TRUST)}
          onPress={onViewPlansPress}
          subtitle={texts.viewPlansDescription}
          testID="claims.landing.viewPlans"
          title={texts.viewPlans}
        />
      )}
      {hasShareOfCost && (
        <>
          {canSubmitClaims ? <OnlineClaimsSubmission /> : <SubmittedClaimsCard />}
          <ClaimsFinancialSummary />
        </>
      )}
    </ScrollView>
  );
}
