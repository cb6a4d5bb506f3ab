/*
 * Renders the landing's card for submitting claims, in one of two forms. With the submission
 * center on, it holds a short text and a link to the center; otherwise it explains submission and
 * links to it, with a further link to sent claims where that is allowed. Flags, tracking and
 * navigation come from useOnlineClaimSubmission.
 */
import { View } from 'react-native';

import { Card, NavigationLink, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { useOnlineClaimSubmission } from './useOnlineClaimSubmission';

export function OnlineClaimsSubmission() {
  // Kept whole, because the names content and styles are used below for the parts that belong to
  // this card.
  const context = useClaimsContextOnly();
  // Both forms use the same onSubmitClaimPress, as the hook itself tells them apart when it tracks
  // the press.
  const { canViewClaims, hasCenter, onSubmitClaimPress, onViewClaimSubmittedPress } = useOnlineClaimSubmission();
  const content = context.content.onlineClaimsSubmission;
  const styles = context.styles.claimsLanding;

  // The link to sent claims belongs to the form without the center, so canViewClaims has no effect
  // when hasCenter is true. The card's bottom padding is zero in the styles, which lets the last
  // link end at its edge.
  return (
    <View style={styles.onlineClaimSubmissionContainer}>
      <Text h2 role="heading" testID="claims.landing.onlineClaimsSubmission.headerTitle">
        {content.headerTitle}
      </Text>
      <Card styles={{ container: styles.linkCard }}>
        {hasCenter ? (
          <>
            <Text bodySmall style={styles.linkCardText} testID="claims.landing.memberSubmittedClaimsInfo">
              {content.memberSubmittedClaimsInfo}
            </Text>
            <NavigationLink
              label={content.gotoMemberSubmittedClaimsCenter}
              onPress={onSubmitClaimPress}
              styles={styles.cardLink}
              testID="claims.landing.gotoMemberSubmittedClaimsCenter"
            />
          </>
        ) : (
          <>
            <View style={styles.linkCardText}>
              <Text bodySmall testID="claims.landing.subtitle">
                {content.subtitle}
              </Text>
              <Text bodySmall testID="claims.landing.submitClaimInfo">
                {content.submitClaimInfo}
              </Text>
            </View>
            <NavigationLink
              label={content.submitClaim}
              onPress={onSubmitClaimPress}
              styles={styles.cardLink}
              testID="claims.landing.submitClaim"
            />
            {canViewClaims && (
              <NavigationLink
                label={content.viewClaims}
                onPress={onViewClaimSubmittedPress}
                styles={styles.cardLink}
                testID="claims.landing.viewClaims"
              />
            )}
          </>
        )}
      </Card>
    </View>
  );
}
