/*
 * Builds the styles of the lab results screens from the theme, one function for each part. Lengths
 * are mostly multiplied by the theme's scale, while touch targets keep the fixed minimum size.
 * Some functions return plain objects around a StyleSheet, because they also hold nested groups
 * such as a container style for a child component. The circle styles depend on the window width as
 * well as the theme.
 */
import { Dimensions, StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { IS_TABLET, MIN_TOUCH_TARGET } from '@ui';

/** What the window keeps for all but two circles side by side. */
const RESERVED_WIDTH = IS_TABLET ? 550 : 150;
/**
 * Lower limit before scaling, for windows where the reserved width leaves too little.
 */
const MIN_RADIUS = 40;

/**
 * Shared by the icon buttons below. The constant assertion keeps 'center' a literal type, which
 * the style types ask for; a plain string would be refused.
 */
const touchTarget = {
  alignItems: 'center',
  height: MIN_TOUCH_TARGET,
  justifyContent: 'center',
  width: MIN_TOUCH_TARGET,
} as const;

/**
 * The window is measured when this runs, so a later change of its width shows only after the
 * styles are built again.
 */
export const observationCircleGraphStyles = ({ colorScheme, scale }: Theme) => {
  // The width left over is divided by four, for two circles of two radii each. A phone window of
  // 390 gives (390 - 150) / 4 = 60, and one of 300 gives 37.5, which is raised to 40. The scale
  // comes after the limit, so at scale 1.5 that 40 becomes 60.
  const radius = Math.max(MIN_RADIUS, (Dimensions.get('window').width - RESERVED_WIDTH) / 4) * scale;
  return StyleSheet.create({
    contentContainer: { alignItems: 'center', flex: 1, rowGap: 4 * scale },
    // One below the other, where large text leaves no room for two.
    wide: { flexBasis: 'auto', flexGrow: 0 },
    innerContainer: { alignItems: 'center' },
    ring: { marginBottom: 6 * scale },
    drawing: { position: 'absolute' },
    circleWidth: { width: radius },
    circleInnerContainer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 20 * scale,
    },
    pointerCircle: {
      backgroundColor: colorScheme.primary,
      borderColor: colorScheme.white,
      borderRadius: radius,
      borderWidth: 3 * scale,
      boxShadow: '0 2px 5px rgba(0, 0, 0, 0.7)',
      height: 15 * scale,
      position: 'absolute',
      width: 15 * scale,
    },
    circleFillColor: { color: colorScheme.primary },
    defaultCircleStrokeColor: { color: colorScheme.gray },
    strokeBordercolor: { color: colorScheme.white },
    strokeColor: { color: colorScheme.dataVis1 },
    svgTextValue: { color: colorScheme.black, marginBottom: 0, textAlign: 'center' },
    svgTextunit: { color: colorScheme.darkGray, textAlign: 'center' },
    observationNameText: { color: colorScheme.darkestGray, marginBottom: 0, textAlign: 'center' },
    interpretationText: {
      backgroundColor: colorScheme.error,
      borderRadius: 8 * scale,
      color: colorScheme.white,
      overflow: 'hidden',
      paddingHorizontal: 8 * scale,
      paddingVertical: 2 * scale,
      textAlign: 'center',
      textTransform: 'uppercase',
    },
    rangeText: { color: colorScheme.darkestGray, textAlign: 'center' },
    bottomContentContainer: {
      alignItems: 'center',
      columnGap: 4 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      minHeight: MIN_TOUCH_TARGET,
    },
  });
};

/**
 * The divider's negative margin equals the layout's horizontal padding, so the line runs past the
 * padded content on both sides; it must follow that padding if the layout changes. The page style
 * sets its children in a row, and stackedPage leaves them in the default column with a gap between
 * rows.
 */
export const labResultsStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    labResultsListItemContainer: { paddingTop: 16 * scale },
    labResultsListItemDivider: {
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      marginHorizontal: -layout.paddingHorizontal,
    },
    page: { columnGap: 12 * scale, flexDirection: 'row', paddingVertical: 8 * scale },
    stackedPage: { paddingVertical: 8 * scale, rowGap: 20 * scale },
    iconContainer: { flexDirection: 'row' },
    iconTarget: touchTarget,
    icon: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
  });

/**
 * The hidden style takes an element out of the layout while its component stays mounted and keeps
 * its state. The tabs group is nested, so it stands outside StyleSheet.create, which takes flat
 * styles.
 */
export const labResultsLandingStyles = ({ scale }: Theme) => ({
  ...StyleSheet.create({ description: { marginBottom: 16 * scale }, hidden: { display: 'none' } }),
  tabs: { container: { marginBottom: 12 * scale } },
});

/**
 * The expand button is pulled up by half a touch target, so it overlaps whatever is above it; a
 * target of 44 would move it up by 22. The card's larger bottom padding, 24 times the scale,
 * leaves room for that overlap, so the two values belong together.
 */
export const recentLabResultsCardStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    title: { marginBottom: 12 * scale },
    headerContentContainer: { marginBottom: 6 * scale, rowGap: 2 * scale },
    newMark: { alignItems: 'center', columnGap: 6 * scale, flexDirection: 'row' },
    headerContentInfoIcon: { color: colorScheme.dataVis7, height: 20 * scale, width: 20 * scale },
    headerIconText: { color: colorScheme.darkGray },
    headingTitle: { color: colorScheme.utility1, marginBottom: 0 },
    requestor: { color: colorScheme.darkestGray },
    // Android draws by elevation, and the card has one.
    expandButtonContainer: { elevation: 4, marginTop: -MIN_TOUCH_TARGET / 2 },
  }),
  card: { container: { marginBottom: 0, paddingBottom: 24 * scale } },
});

/**
 * The short line takes 40% of the container's width and sits at its end, as does the content of
 * removeContainer.
 */
export const favoritesSectionStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { rowGap: 12 * scale },
    horizontalLine: {
      alignSelf: 'flex-end',
      backgroundColor: colorScheme.gray,
      borderRadius: 2 * scale,
      height: 2 * scale,
      width: '40%',
    },
    removeContainer: { alignItems: 'flex-end' },
  });

/**
 * The icon is sized by the scale alone, not by the window, so it keeps its proportion to the
 * spacing but not to the screen.
 */
export const noFavoritesStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    icon: { color: colorScheme.primary, height: 135 * scale, width: 135 * scale },
    cardText: { marginBottom: 6 * scale, textAlign: 'center' },
  });

/**
 * The icon grows with the scale inside a target that doesn't, so a scale that takes 26 beyond
 * MIN_TOUCH_TARGET would make it overflow. The notInGraph margin sets the list of unplotted
 * results off from the graph.
 */
export const historicalObservationsGraphContainerStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    icon: { color: colorScheme.primary, height: 26 * scale, width: 26 * scale },
    iconContainer: { alignItems: 'flex-end', marginTop: 12 * scale },
    iconTarget: touchTarget,
    notInGraph: { marginTop: 12 * scale },
  });

/**
 * Here space-between has an effect only when the wrapper is taller than its content, as with a
 * minimum height; otherwise rowGap alone keeps the parts apart.
 */
export const addFavoriteContainerStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    contentWrapper: { justifyContent: 'space-between', paddingVertical: 12 * scale, rowGap: 20 * scale },
    header: { textTransform: 'capitalize' },
  });
