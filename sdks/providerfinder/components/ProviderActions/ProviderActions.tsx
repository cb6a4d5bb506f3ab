import { View } from 'react-native';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { ProviderDetails } from '../../services/types';
import { AddCareTeamButton } from './AddCareTeamButton';
import { AssignPcpModal } from './AssignPcpModal';
import { useCanAssignPcp } from './useCanAssignPcp';

/** What a member can make of a provider: their primary doctor, or one of their care team. */
export function ProviderActions({ provider }: { provider: ProviderDetails }) {
  const { styles } = useProviderFinderContextOnly();
  const canAssignPcp = useCanAssignPcp(provider);
  return (
    <View style={styles.providerActions.container}>
      {canAssignPcp && <AssignPcpModal provider={provider} />}
      <AddCareTeamButton multipleButtons={canAssignPcp} provider={provider} />
    </View>
  );
}
