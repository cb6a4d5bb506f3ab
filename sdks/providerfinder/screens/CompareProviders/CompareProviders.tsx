/*
 * Lays out the providers being compared in columns: a map on top, then a head for each provider,
 * then one titled section for each row with a cell per provider. The list is taken from the shared
 * state once, when the screen mounts, and the hook derives providers, rows and row descriptions
 * from it. The comparison it returns is offered to the components below through a context.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { ScrollView, type ScrollViewHandle, SubsectionHeader, Text, useHasLargeText } from '@ui';

import { CompareProvidersContext } from '../../components/Compare/CompareProvidersContext';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { CompareProviderInfo } from './CompareProviderInfo';
import { CompareProvidersMapView } from './CompareProvidersMapView';
import { Position } from './compareRow';
import { CompareSelectedProvider } from './CompareSelectedProvider';
import { useCompareProviders } from './useCompareProviders';

/**
 * Indexed by column: 0 is left and 1 is right. An index beyond these falls back to right where the
 * cell is drawn.
 */
const positions = [Position.Left, Position.Right];

/** Two providers side by side. */
export function CompareProviders() {
  const { state } = useProviderFinderContextOnly();
  // A replaced provider leaves the state before the screen has gone.
  const [compareProviders] = useState(state.compareProviders);
  const { comparison, describe, onReplacePress, providers, rows, styles } = useCompareProviders(compareProviders);
  // Handed to the map section as well, which lets it act on this screen's scroll view.
  const scroll = useRef<ScrollViewHandle>(null);
  // Large text leaves too little width for columns, so the row and cell styles gain stacked
  // variants. The separator, otherwise given to cells after the first, is then left out.
  const isStacked = useHasLargeText();
  const rowStyle = [styles.rowContainer, isStacked && styles.stackedRow];
  const cellStyle = [styles.providerContainer, isStacked && styles.stackedCell];

  return (
    <CompareProvidersContext value={comparison}>
      <ScrollView ref={scroll} styles={styles.scrollView}>
        <CompareProvidersMapView providerDetailsScroll={scroll} providers={compareProviders} />
        <View style={rowStyle}>
          {providers.map((provider) => (
            <View key={provider.id} style={cellStyle}>
              <CompareSelectedProvider onReplacePress={() => onReplacePress(provider.id)} provider={provider} />
            </View>
          ))}
        </View>
        {rows.map((row) => {
          // A text for the row as a whole, shown once under both cells; an empty result adds
          // nothing.
          const common = describe(row.viewType);
          return (
            <View key={row.title}>
              <SubsectionHeader compact title={row.title} />
              <View style={rowStyle}>
                {providers.map((provider, index) => (
                  <View key={provider.id} style={[cellStyle, index > 0 && !isStacked && styles.separator]}>
                    <Text bodySmall bold>
                      {provider.providerName}
                    </Text>
                    <CompareProviderInfo data={row} position={positions[index] ?? Position.Right} provider={provider} />
                  </View>
                ))}
              </View>
              {common ? (
                <Text bodySmall style={styles.common}>
                  {common}
                </Text>
              ) : null}
            </View>
          );
        })}
      </ScrollView>
    </CompareProvidersContext>
  );
}
