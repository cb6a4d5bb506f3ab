/*
 * Renders one found provider as a link, with the name as heading and the address and distance
 * below. The parts of the name that match the query are highlighted. `useLookupProvider` formats
 * the address and distance, and a press hands the untouched provider back to the parent.
 */
import { View } from 'react-native';

import { highlightText, NavigationLink, Text } from '@ui';

import type { LookupProvider as Provider } from '../../services/types';
import { getProviderNameWithTitles } from '../../utils/providerName';
import { useLookupProvider } from './useLookupProvider';

interface LookupProviderProps {
  onPress: (provider: Provider) => void;
  provider: Provider;
  query?: string;
}

/** A provider whom the member's words have found. */
export function LookupProvider({ onPress, provider, query = '' }: LookupProviderProps) {
  // The distance arrives as finished text or undefined, so a distance of 0 is not taken for a
  // missing one.
  const { address, distance, styles } = useLookupProvider(provider);
  // The titles are part of the text that is searched for the query, so they can be highlighted as
  // well.
  const name = getProviderNameWithTitles(provider.providerName, provider.titles);

  return (
    <NavigationLink
      label={
        <Text bold bodySmall role="heading">
          {highlightText(name, query, styles.highlightedText)}
        </Text>
      }
      onPress={() => onPress(provider)}
      subtitle={
        <View style={styles.subtitleContainer}>
          <Text bodySmall style={styles.addressText}>
            {address}
          </Text>
          {distance && (
            <Text bodySmall style={styles.distanceText}>
              {distance}
            </Text>
          )}
        </View>
      }
      testID={`lookup-provider-${provider.id}`}
    />
  );
}
