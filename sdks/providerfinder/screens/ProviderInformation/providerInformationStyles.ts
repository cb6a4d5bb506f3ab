/*
 * Gathers the styles of the provider information sections, the affiliation controls and the
 * locations in one object built from the theme. Its entries bear the names that components pass to
 * useProviderFinderContext, so an entry and the name asked for have to change together.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export function providerInformationStyles({ colorScheme, layout, scale }: Theme) {
  // One object serves both the filter and the sort screen, so a change here shows on both.
  const buttons = {
    buttonContainer: { paddingBottom: 10 * scale, paddingHorizontal: layout.paddingHorizontal, paddingTop: 20 * scale },
  };
  // In location, paddingBottom: 0 wins over the general padding, so at scale 1 a card has 14 on
  // three sides and none below. The selected style changes the border colour alone, so a card
  // keeps its size when it is chosen.
  return {
    countiesServiced: { list: { marginBottom: 6 * scale } },
    licenseNumbers: StyleSheet.create({
      container: { rowGap: 6 * scale },
      description: { marginBottom: 20 * scale },
      license: { paddingVertical: 5 * scale },
    }),
    procedureDetails: StyleSheet.create({
      textContainer: {
        borderBottomColor: colorScheme.gray,
        borderBottomWidth: 1,
        marginBottom: 16 * scale,
        paddingBottom: 16 * scale,
        rowGap: 8 * scale,
      },
    }),
    providerAffiliations: StyleSheet.create({
      controlsContainer: {
        columnGap: 8 * scale,
        flexDirection: 'row',
        flexWrap: 'wrap',
        marginBottom: 15 * scale,
        rowGap: 8 * scale,
      },
      emptyText: { textAlign: 'center' },
      subtitle: { rowGap: 4 * scale },
    }),
    providerAffiliationsFilter: buttons,
    providerAffiliationsSort: buttons,
    providerLocations: StyleSheet.create({
      links: { columnGap: 20 * scale, flexDirection: 'row', flexWrap: 'wrap' },
      location: {
        borderColor: colorScheme.gray,
        borderRadius: 8 * scale,
        borderWidth: 1,
        marginBottom: 12 * scale,
        padding: 14 * scale,
        paddingBottom: 0,
        rowGap: 4 * scale,
      },
      selected: { borderColor: colorScheme.primary },
    }),
    rateProvider: StyleSheet.create({ container: { flex: 1 } }),
    statesServiced: {},
  };
}
