import { Icon } from '@core/models';
import { CTACard } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { useOnlineClaimSubmission } from './useOnlineClaimSubmission';

/** For those who may no longer submit claims, but see what they have sent. */
export function SubmittedClaimsCard() {
  const { content, getIconNode } = useClaimsContextOnly();
  const { canViewClaims, onViewClaimSubmittedPress } = useOnlineClaimSubmission();
  if (!canViewClaims) return null;
  return (
    <CTACard
      icon={getIconNode(Icon.DOCUMENT)}
      onPress={onViewClaimSubmittedPress}
      testID="claims.landing.viewClaims"
      title={content.onlineClaimsSubmission.viewClaims}
    />
  );
}
