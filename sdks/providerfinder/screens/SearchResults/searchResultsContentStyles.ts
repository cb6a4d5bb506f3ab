/*
 * Builds the styles of the results screen, its drawer, the list and the map from the theme. Each
 * style export is a function of the theme that has to be called again when the theme changes. Most
 * lengths are multiplied by the theme's scale, while touch targets, border widths and shadows are
 * not. The two drawer heights are exported unscaled, so whoever calculates with them has to apply
 * the scale as the styles here do.
 */
import { Dimensions, StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/** The least height of the drawer. */
export const MIN_DRAWER_HEIGHT = 100;
/** Of the bar to grab the drawer by, with the room above it. */
export const NOTCH_HEIGHT = 15;

/**
 * The margin above the bar is what remains of the notch: 15 - 5 = 10. Margin and bar together
 * therefore come to NOTCH_HEIGHT times the scale.
 */
const GRAB_BAR = 5;

/**
 * Some values here depend on each other. The negative bottom margin of `notchTarget` equals the
 * `rowGap` of `drawer`, so as a row of the drawer it has no gap below it; change both together.
 * `map` is pinned at the top and the sides but not at the bottom, so its height has to come from
 * where it is used. The shadow is offset upwards, towards the map; `elevation` is the Android
 * counterpart.
 */
export const searchResultsContentStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    controls: { columnGap: 8 * scale, flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 * scale },
    drawer: {
      backgroundColor: colorScheme.white,
      borderTopLeftRadius: 10 * scale,
      borderTopRightRadius: 10 * scale,
      elevation: 8,
      minHeight: MIN_DRAWER_HEIGHT * scale,
      paddingBottom: 100 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      rowGap: 14 * scale,
      shadowColor: colorScheme.black,
      shadowOffset: { height: -2, width: 0 },
      shadowOpacity: 0.15,
      shadowRadius: 6,
    },
    drawerScroll: StyleSheet.absoluteFill,
    map: { left: 0, position: 'absolute', right: 0, top: 0 },
    notch: {
      backgroundColor: colorScheme.gray,
      borderRadius: 4,
      height: GRAB_BAR * scale,
      marginTop: (NOTCH_HEIGHT - GRAB_BAR) * scale,
      width: 75 * scale,
    },
    notchTarget: { alignItems: 'center', marginBottom: -14 * scale, minHeight: MIN_TOUCH_TARGET },
    tapToSelect: { color: colorScheme.primary },
  });

/**
 * Among siblings, `lookupResultsContainer` with its zIndex of 2 covers the header and the floating
 * button, which both have 1.
 */
export const searchResultsStyles = ({ colorScheme, layout, scale }: Theme) => {
  // One spacing for both sides of the button's label and for the left of its icon, so the two stay
  // in step.
  const text = 5 * scale;
  return StyleSheet.create({
    container: { flex: 1 },
    contentContainer: { flex: 1, overflow: 'hidden' },
    fabContainer: { alignItems: 'flex-end', bottom: 20 * scale, position: 'absolute', right: 20 * scale, zIndex: 1 },
    headerContainer: {
      backgroundColor: colorScheme.lighterGray,
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      paddingBottom: 8 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingTop: 10 * scale,
      rowGap: 8 * scale,
      zIndex: 1,
    },
    lookupResultsContainer: { ...StyleSheet.absoluteFill, backgroundColor: colorScheme.white, zIndex: 2 },
    mapMarkerIcon: { color: colorScheme.white, height: 24 * scale, marginLeft: text, width: 24 * scale },
    mapViewButton: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: 8 * scale },
    viewMapText: { color: colorScheme.white, marginHorizontal: text },
  });
};

/**
 * `hidden` works by opacity, so a hidden element keeps its room and its neighbours do not shift.
 * `pageTarget` has an unscaled least size, so a small scale cannot shrink the area to press.
 */
export const listViewStyles = ({ colorScheme, scale }: Theme) => {
  // The radius is half the side (18 of 36), which keeps the shape round at every scale. Selected
  // and unselected circles share it and differ in colour only.
  const circle = {
    alignItems: 'center',
    borderRadius: 18 * scale,
    height: 36 * scale,
    justifyContent: 'center',
    width: 36 * scale,
  } as const;
  return {
    showingResultsText: { color: colorScheme.darkerGray, textAlign: 'center' } as const,
    ...StyleSheet.create({
      angleRightIcon: { color: colorScheme.info, height: 15 * scale, width: 15 * scale },
      circle: { ...circle, backgroundColor: colorScheme.lightestGray },
      circleSelected: { ...circle, backgroundColor: colorScheme.primary },
      hidden: { opacity: 0 },
      flip: { transform: [{ scaleX: -1 }] },
      listViewContainer: { rowGap: 14 * scale },
      pageButton: { color: colorScheme.primary },
      pageButtonSelected: { color: colorScheme.white },
      pageTarget: {
        alignItems: 'center',
        justifyContent: 'center',
        minHeight: MIN_TOUCH_TARGET,
        minWidth: MIN_TOUCH_TARGET,
      },
      paginationContainer: {
        alignItems: 'center',
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-evenly',
      },
    }),
  };
};

/**
 * `searchThisAreaFAB` stays out of `StyleSheet.create` because it is a set of styles by part, one
 * level deeper than a flat style. `searchThisAreaContainer` spans the window's width as measured
 * when this function runs; `box-none` lets touches beside its children through to what lies
 * beneath.
 */
export const searchResultMapViewStyles = ({ colorScheme, scale }: Theme) => ({
  searchThisAreaFAB: { container: {} },
  ...StyleSheet.create({
    container: StyleSheet.absoluteFill,
    recenterContainer: { position: 'absolute', right: 12 * scale, top: 12 * scale, zIndex: 1 },
    searchIcon: { color: colorScheme.primary, height: 24 * scale, transform: [{ scaleX: -1 }], width: 24 * scale },
    searchThisArea: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: 15 * scale },
    searchThisAreaContainer: {
      alignItems: 'center',
      pointerEvents: 'box-none',
      position: 'absolute',
      top: 20 * scale,
      width: Dimensions.get('window').width,
      zIndex: 1,
    },
    searchThisAreaText: { color: colorScheme.primary, marginLeft: 5 },
  }),
});

/**
 * `recenterButton` is nested by part, so it too stays outside the flat style sheet.
 */
export const recenterMapButtonStyles = ({ colorScheme, scale }: Theme) => ({
  recenterButton: { container: { borderRadius: 10 * scale } },
  ...StyleSheet.create({
    container: {},
    icon: { color: colorScheme.primary, height: 24 * scale, width: 24 * scale },
  }),
});
