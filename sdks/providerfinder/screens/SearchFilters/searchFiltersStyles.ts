import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/** The sheets of the filter screens and the sort order. */
export const filterStyles = ({ colorScheme, layout, scale }: Theme) => ({
  addSearchFilter: StyleSheet.create({
    careAndCostTitle: { textAlign: 'left' },
    description: { marginBottom: 14 * scale, marginTop: 6 * scale },
  }),
  affiliationFilter: {
    applyButton: { container: { marginTop: 20 * scale } },
    noMatch: { marginBottom: 14 * scale },
  },
  corventaFilter: {
    accordion: { contentContainer: { backgroundColor: colorScheme.white } },
    ...StyleSheet.create({ container: { flex: 1, marginTop: -30 * scale } }),
  },
  distanceSlider: StyleSheet.create({
    mileStepText: { marginBottom: 10 * scale },
    sliderRangeContainer: { flexDirection: 'row', justifyContent: 'space-between' },
  }),
  keySearchFilters: {
    field: { container: { marginBottom: 0 } },
    ...StyleSheet.create({
      divider: { borderBottomColor: colorScheme.gray, borderBottomWidth: 1, paddingVertical: 8 * scale },
    }),
  },
  moreSearchFilters: StyleSheet.create({
    buttonContainer: { alignItems: 'center', marginTop: 20 * scale },
    container: {},
  }),
  primeGroupFilter: {
    applyButton: { container: { marginTop: 20 * scale } },
    ...StyleSheet.create({
      titleText: { textTransform: 'capitalize' },
      titleTextWithoutTransform: { textTransform: 'none' },
    }),
  },
  searchFilter: {
    applyButton: { container: { marginBottom: 0 } },
    ...StyleSheet.create({
      buttonContainer: {
        backgroundColor: colorScheme.white,
        elevation: 5,
        paddingHorizontal: layout.paddingHorizontal,
        paddingVertical: 12 * scale,
        shadowColor: colorScheme.black,
        shadowOffset: { height: 4, width: 0 },
        shadowOpacity: 0.25,
        shadowRadius: 13,
      },
    }),
  },
  sortBy: {
    learnMoreLinkContainer: { marginBottom: 0 },
    ...StyleSheet.create({
      buttonContainer: { marginTop: 20 * scale },
      personalizedMatchDescriptionContainer: {
        borderTopColor: colorScheme.gray,
        borderTopWidth: 1,
        paddingVertical: 12 * scale,
        rowGap: 4 * scale,
      },
    }),
  },
});
