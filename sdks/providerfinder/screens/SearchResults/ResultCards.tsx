import { View } from 'react-native';

import { Text } from '@ui';

import { ProviderCard } from '../../components/ProviderCard/ProviderCard';
import { useAssignedPcp } from '../../hooks/useAssignedPcp';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';
import type { SearchResultsContent } from './useSearchResultsContent';

interface ResultCardsProps {
  procedureCode?: string;
  providers: readonly Provider[];
  results: SearchResultsContent;
}

/** Providers that were found, from the list or the map. For a comparison a press picks one instead of opening it. */
export function ResultCards({ procedureCode, providers, results }: ResultCardsProps) {
  const { compareProviders, content, isCompareMode, onProviderPress, styles } = results;
  const { listViewContainer } = useProviderFinderContext('listView').styles;
  const isAssignedPcp = useAssignedPcp();

  return (
    <View style={listViewContainer}>
      {providers.map((provider) => {
        const isPicked = compareProviders.some(({ id }) => id === provider.id);
        return (
          <ProviderCard
            assignedAsPcp={isAssignedPcp(provider.id)}
            isPicked={isCompareMode ? isPicked : undefined}
            key={`${provider.id} ${provider.address.addressId}`}
            onProviderPress={() => onProviderPress(provider)}
            procedureCode={procedureCode}
            provider={provider}
          >
            {isCompareMode && (
              <Text bodySmall bold style={styles.tapToSelect}>
                {isPicked ? content.selected : content.tapToSelect}
              </Text>
            )}
          </ProviderCard>
        );
      })}
    </View>
  );
}
