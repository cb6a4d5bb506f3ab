import { View } from 'react-native';

import { Claims, Icon } from '@core/models';
import { Text } from '@ui';

import { useClaimsContext } from '../ClaimsContext';
import type { Claim } from '../contract';
import { getClaimStatus } from './claimFacts';

const LOOKS = {
  [Claims.ClaimStatus.ADJUDICATED]: { icon: Icon.OK, tone: 'approved' },
  [Claims.ClaimStatus.APPROVED]: { icon: Icon.OK, tone: 'approved' },
  [Claims.ClaimStatus.DENIED]: { icon: Icon.ERROR, tone: 'denied' },
  [Claims.ClaimStatus.PENDING]: { icon: Icon.CLOCK, tone: 'pending' },
  [Claims.ClaimStatus.UNKNOWN]: { icon: Icon.ABOUT, tone: 'neutral' },
} as const;

export function ClaimStatus({ claim }: { claim: Claim }) {
  const { content } = useClaimsContext('claimStatus');
  const status = getClaimStatus(claim);
  return <StatusLabel status={status} text={claim.status.name || content[status]} />;
}

/** A text that looks like a claim's status. */
export function StatusLabel({ status, text }: { status: Claims.ClaimStatus; text: string }) {
  const { getIcon, styles } = useClaimsContext('claimStatus');
  const { icon, tone } = LOOKS[status];
  return (
    <View style={styles.container}>
      {getIcon(icon, { fill: styles[tone].color, style: styles.icon })}
      <Text h5 style={styles[tone]}>
        {text}
      </Text>
    </View>
  );
}
