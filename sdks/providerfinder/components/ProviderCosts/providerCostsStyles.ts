/*
 * Builds the styles of the cost components from the theme, in one object with an entry for each of
 * them. Components that look alike share an entry's value, so a change to estimate, section or
 * page shows in two places.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export function providerCostsStyles({ colorScheme, layout, scale }: Theme) {
  // The link style is nested by part, so it stays outside StyleSheet.create, and "as const" keeps
  // 'flex-start' literal. The separator's negative margin cancels the page's side padding, which
  // lets the line run edge to edge.
  const estimate = {
    aboutProcedureLink: { container: { alignSelf: 'flex-start', marginBottom: 0 } } as const,
    ...StyleSheet.create({
      container: { paddingBottom: 100 * scale, paddingTop: 14 * scale, rowGap: 10 * scale },
      separator: { backgroundColor: colorScheme.gray, height: 2 * scale, marginHorizontal: -layout.paddingHorizontal },
    }),
  };
  // Hidden overflow clips the shaded last row to the rounded corners.
  const section = StyleSheet.create({
    costEstimateSection: { borderColor: colorScheme.gray, borderRadius: 8 * scale, borderWidth: 1, overflow: 'hidden' },
  });
  const page = StyleSheet.create({
    description: { marginBottom: 14 * scale },
    indicator: { marginTop: 14 * scale },
    loading: { opacity: 0.4 },
  });

  // The keys are the names that components pass to useProviderFinderContext, so a rename has to be
  // made on both sides.
  return {
    costEstimateItem: StyleSheet.create({
      container: { paddingHorizontal: 14 * scale, paddingVertical: 12 * scale, rowGap: 2 * scale },
      description: { color: colorScheme.darkerGray },
      grayBackground: { backgroundColor: colorScheme.lighterGray },
      name: { flexShrink: 1 },
      separator: { borderBottomColor: colorScheme.gray, borderBottomWidth: 1 },
      title: { columnGap: 12 * scale, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
    }),
    costInformation: page,
    medicalProcedureCostEstimate: estimate,
    procedureCostInfo: section,
    providerCostEstimate: estimate,
    providerCostInformation: page,
    providerProcedureCostInfo: section,
  };
}
