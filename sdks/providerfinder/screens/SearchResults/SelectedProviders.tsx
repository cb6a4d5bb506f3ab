/*
 * Renders one card per provider, in the order given, and hands a press back to the caller together
 * with that provider. The key joins provider id and address id, so a provider listed at two
 * addresses still gets two distinct cards.
 */
import { View } from 'react-native';

import { ProviderCard } from '../../components/ProviderCard/ProviderCard';
import { useAssignedPcp } from '../../hooks/useAssignedPcp';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';

interface SelectedProvidersProps {
  onProviderPress: (provider: Provider) => void;
  procedureCode?: string;
  providers: Provider[];
}

/** Whoever stands at the chosen point of the map. */
export function SelectedProviders({ onProviderPress, procedureCode, providers }: SelectedProvidersProps) {
  const { styles } = useProviderFinderContext('listView');
  // Asked by provider id alone, so the cards of one provider at different addresses carry the same
  // mark.
  const isAssignedPcp = useAssignedPcp();
  return (
    <View style={styles.listViewContainer}>
      {providers.map((provider) => (
        <ProviderCard
          assignedAsPcp={isAssignedPcp(provider.id)}
          key={`${provider.id} ${provider.address.addressId}`}
          onProviderPress={() => onProviderPress(provider)}
          procedureCode={procedureCode}
          provider={provider}
        />
      ))}
    </View>
  );
}
