/*
 * Builds the styles of the comparison from the theme, multiplying most sizes by its scale and
 * taking colours from its scheme. The result is grouped under keys such as compareProviders, the
 * same strings that the hooks pass to useProviderFinderContext. Within a group, nested styles for
 * composite components stand beside the flat ones.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/** The sheets of the comparison. */
export const compareStyles = ({ colorScheme, layout, scale }: Theme) => {
  // Shared by width and height so that the icon stays square: a scale of 1.5 gives 27 by 27.
  const icon = { height: 18 * scale, width: 18 * scale };
  // Without the const assertion the value would widen to string, which textAlign does not accept.
  const centered = { textAlign: 'center' } as const;
  // Objects with a nested container or label stay outside StyleSheet.create, whose entries are
  // single flat styles. Both kinds are spread into one group, so a name used twice there would
  // overwrite the earlier one.
  return {
    compareProviderInfo: {
      link: { container: { alignSelf: 'center', marginBottom: 0 }, label: centered } as const,
      ...StyleSheet.create({ text: centered }),
    },
    compareProviders: {
      scrollView: { contentContainer: { paddingHorizontal: 0, paddingTop: 0 } },
      ...StyleSheet.create({
        common: {
          color: colorScheme.darkerGray,
          paddingBottom: 16 * scale,
          paddingHorizontal: 20 * scale,
          ...centered,
        },
        providerContainer: { alignItems: 'center', padding: layout.paddingHorizontal, rowGap: 4 * scale, width: '50%' },
        rowContainer: { flexDirection: 'row' },
        separator: { borderLeftColor: colorScheme.gray, borderLeftWidth: 1 },
        stackedCell: { width: '100%' },
        stackedRow: { flexDirection: 'column' },
      }),
    },
    compareProvidersMapView: {
      toggleButton: { container: { borderRadius: 0, flexDirection: 'row-reverse', marginBottom: 0 } } as const,
      ...StyleSheet.create({
        mapViewExpanded: { height: 300 * scale },
        providerCardContainer: {
          backgroundColor: colorScheme.white,
          borderRadius: 10 * scale,
          bottom: 0,
          left: 0,
          margin: 15 * scale,
          position: 'absolute',
          right: 0,
          zIndex: 1,
        },
        recenterMapButton: { bottom: 12 * scale, position: 'absolute', right: 12 * scale },
      }),
    },
    compareSelectedProvider: {
      replaceButton: { container: { marginBottom: 0, marginTop: 8 * scale } },
      ...StyleSheet.create({
        container: { flexGrow: 1 },
        // Pushes the button to the height of its neighbour's.
        details: { alignItems: 'center', flexGrow: 1, rowGap: 4 * scale },
        elevatedProgramIcon: { color: colorScheme.midDarkGray, ...icon },
        elevatedProgramItem: { alignItems: 'center', columnGap: 6 * scale, flexDirection: 'row' },
        elevatedProgramText: { flexShrink: 1 },
        name: { maxWidth: 185 * scale, ...centered },
        networkStatus: { color: colorScheme.darkerGray, ...centered },
      }),
    },
  };
};
