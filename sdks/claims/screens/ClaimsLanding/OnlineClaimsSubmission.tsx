import { View } from 'react-native';

import { NavigationLink, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { useOnlineClaimSubmission } from './useOnlineClaimSubmission';

export function OnlineClaimsSubmission() {
  const context = useClaimsContextOnly();
  const { canViewClaims, hasCenter, onSubmitClaimPress, onViewClaimSubmittedPress } = useOnlineClaimSubmission();
  const content = context.content.onlineClaimsSubmission;
  const styles = context.styles.claimsLanding;

  return (
    <View style={styles.onlineClaimSubmissionContainer}>
      <Text h2 role="heading" style={styles.headerTitle} testID="claims.landing.onlineClaimsSubmission.headerTitle">
        {content.headerTitle}
      </Text>
      {hasCenter ? (
        <>
          <Text testID="claims.landing.memberSubmittedClaimsInfo">{content.memberSubmittedClaimsInfo}</Text>
          <NavigationLink
            label={content.gotoMemberSubmittedClaimsCenter}
            onPress={onSubmitClaimPress}
            testID="claims.landing.gotoMemberSubmittedClaimsCenter"
          />
        </>
      ) : (
        <>
          <Text bodySmall testID="claims.landing.subtitle">
            {content.subtitle}
          </Text>
          <Text bodySmall style={styles.submitClaimInfo} testID="claims.landing.submitClaimInfo">
            {content.submitClaimInfo}
          </Text>
          <NavigationLink
            label={content.submitClaim}
            onPress={onSubmitClaimPress}
            testID="claims.landing.submitClaim"
          />
          {canViewClaims && (
            <NavigationLink
              label={content.viewClaims}
              onPress={onViewClaimSubmittedPress}
              testID="claims.landing.viewClaims"
            />
          )}
        </>
      )}
    </View>
  );
}
