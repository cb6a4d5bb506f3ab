/*
 * Builds the style sheets of the landing, its disclaimer, the header with the choices, the further
 * search options and the cost overview from the host's theme. Sizes multiplied by scale grow with
 * it, while border widths and flex factors stay fixed.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The overlay fills its parent and is opaque. Its zIndex lifts it above siblings that have none,
 * so it hides the landing without unmounting it.
 */
export const reroRaroLandingStyles = ({ colorScheme }: Theme) =>
  StyleSheet.create({
    contentContainer: { flexGrow: 1 },
    keyboardAvoidView: { flex: 1 },
    providerDetailsOverlay: { ...StyleSheet.absoluteFill, backgroundColor: colorScheme.white, zIndex: 1 },
  });

export const reroRaroLandingDisclaimerContentStyles = ({ scale }: Theme) =>
  StyleSheet.create({ disclaimer: { marginBottom: 15 * scale } });

/**
 * Choices share a row while they fit and wrap when they don't. The maxWidth keeps a long label
 * from reaching beyond the row, and flexGrow lets the choices of a row fill it.
 */
export const searchAndResultsHeaderStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    choice: { flexGrow: 1, maxWidth: '100%', paddingHorizontal: 8 * scale },
    choices: {
      columnGap: 8 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      paddingBottom: 10 * scale,
      rowGap: 8 * scale,
    },
    container: {
      backgroundColor: colorScheme.lighterGray,
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      paddingHorizontal: layout.paddingHorizontal,
      paddingTop: 10 * scale,
    },
  });

/**
 * Returns plain objects instead of a StyleSheet. The legacy container is the same one with side
 * padding added, so a new top margin reaches both.
 */
export const moreSearchOptionStyles = ({ colorScheme, layout, scale }: Theme) => {
  const container = { marginTop: 10 * scale };
  return {
    container,
    containerLegacy: { ...container, paddingHorizontal: layout.paddingHorizontal },
    iconStyle: { color: colorScheme.midDarkGray, height: 18 * scale, width: 18 * scale },
    title: { marginBottom: 10 * scale },
  };
};

/**
 * Both arrow states spread the same icon size, so enabling an arrow changes only its colour. At
 * scale 1 the 22 point icon sits in a 44 point button, which leaves 11 points on each side. The
 * top row's minHeight equals the button's height, so the row does not shrink where the arrows are
 * absent.
 */
export const macroCostsStyles = ({ colorScheme, scale }: Theme) => {
  const icon = { height: 22 * scale, width: 22 * scale };
  return StyleSheet.create({
    arrowButtonTop: {
      alignItems: 'center',
      height: 44 * scale,
      justifyContent: 'center',
      width: 44 * scale,
      zIndex: 1,
    },
    arrowButtonsContainer: { flexDirection: 'row', flexGrow: 0.2, justifyContent: 'flex-end' },
    container: { marginTop: 10 * scale },
    description: { color: colorScheme.darkGray, marginBottom: 6 * scale },
    iconDisabled: { ...icon, color: colorScheme.midDarkGray },
    iconEnabled: { ...icon, color: colorScheme.primary },
    labelStyle: { flexBasis: 140 * scale, flexGrow: 1, flexShrink: 1 },
    payContainer: { flexGrow: 1, textAlign: 'right' },
    payTextLimit: {},
    payTextSpent: { color: colorScheme.success },
    progressBar: { flexShrink: 1, width: 148 * scale },
    progressBarContentContainer: {
      alignItems: 'center',
      columnGap: 10 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
    },
    remaining: { marginBottom: 6 * scale, textAlign: 'right' },
    topContainer: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', minHeight: 44 * scale },
  });
};
