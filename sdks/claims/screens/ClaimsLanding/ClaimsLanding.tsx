import { View } from 'react-native';

import { Icon } from '@core/models';
import { InlineBoundary, NavigationLink, ScrollView } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { ClaimsNotifications } from '../../components/Notifications/ClaimsNotifications';
import { ClaimsFinancialSummary } from './ClaimsFinancialSummary';
import { ClaimTypes } from './ClaimTypes';
import { OnlineClaimsSubmission } from './OnlineClaimsSubmission';
import { useClaimsLanding } from './useClaimsLanding';

export function ClaimsLanding() {
  const { content, getIconNode, styles } = useClaimsContextOnly();
  const { claimsReader, hasEobCenter, hasPlans, hasShareOfCost, onViewEOBsPress, onViewPlansPress } =
    useClaimsLanding();
  const texts = content.claimsLandingPage;

  return (
    <ScrollView testID="claims.landing">
      {/* The rest of the hub stays in reach when the claims can't be loaded. */}
      <InlineBoundary expectedHeight={styles.claimsLanding.loadingIndicator.minHeight}>
        <ClaimTypes claimsReader={claimsReader} />
        <ClaimsNotifications />
      </InlineBoundary>
      <View style={styles.claimsLanding.navigationLinkContainer}>
        {hasEobCenter && (
          <NavigationLink
            icon={getIconNode(Icon.DOCUMENT)}
            label={texts.eobCenter}
            onPress={onViewEOBsPress}
            subtitle={texts.eobCenterDescription}
            testID="claims.landing.eobCenter"
          />
        )}
        {hasPlans && (
          <NavigationLink
            icon={getIconNode(Icon.TRUST)}
            label={texts.viewPlans}
            onPress={onViewPlansPress}
            subtitle={texts.viewPlansDescription}
            testID="claims.landing.viewPlans"
          />
        )}
      </View>
      {hasShareOfCost && (
        <>
          <OnlineClaimsSubmission />
          <ClaimsFinancialSummary />
        </>
      )}
    </ScrollView>
  );
}
