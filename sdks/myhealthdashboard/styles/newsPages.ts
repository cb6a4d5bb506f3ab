/*
 * Builds the styles of the health news pages from the theme: header, article, recipe, video,
 * content and floating buttons. Each exported function takes the theme and returns a fresh set, so
 * the result holds the colours and scale of the theme it was called with and has to be built again
 * when that changes. Lengths multiplied by scale follow the theme, while bare numbers stay fixed.
 * Fragments that several pages need are kept above the exports and spread or called into them.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * The const assertion keeps the literal 'uppercase'. Widened to string, the spread would no longer
 * fit the text style type.
 */
const uppercase = { textTransform: 'uppercase' } as const;

/** Stands in for the picture that an article or recipe lacks. */
const noImageContainer = ({ colorScheme }: Theme, aspectRatio: number) => ({
  aspectRatio,
  backgroundColor: colorScheme.gray,
  width: '100%' as const,
});

/**
 * An element with no content of its own: the bottom border draws the line, and the margin keeps 20
 * times scale free on both sides of it.
 */
const horizontalRule = ({ colorScheme, scale }: Theme) => ({
  borderBottomColor: colorScheme.gray,
  borderBottomWidth: 1,
  marginVertical: 20 * scale,
});

/**
 * The buttons are taken out of the flow and hang 20 times scale below their parent's bottom edge.
 * Left and right are both set, so their row gets its width from the parent without a width of its
 * own. The box-none setting lets touches pass through the header's empty area while its children
 * still receive them.
 */
export const healthNewsHeaderStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    buttonsContainer: {
      alignItems: 'flex-end',
      bottom: -20 * scale,
      flexDirection: 'row',
      justifyContent: 'space-between',
      left: layout.paddingHorizontal,
      position: 'absolute',
      right: layout.paddingHorizontal,
    },
    categoryHeader: { ...uppercase, color: colorScheme.darkGray },
    challengeRewardTooltipContainer: { alignItems: 'flex-start' },
    container: {},
    // The buttons on the picture's edge reach into it.
    headerContainer: { gap: 5 * scale, paddingTop: 35 * scale, pointerEvents: 'box-none' },
    subtitle: {},
    title: {},
  });

/**
 * The whole theme is kept as a parameter because the shared fragments take it too. The ratio 375 /
 * 143 makes the placeholder 143 high at a width of 375, and other widths keep that proportion.
 */
export const healthNewsArticleStyles = (theme: Theme) => {
  const { colorScheme, scale } = theme;
  return StyleSheet.create({
    byline: { color: colorScheme.darkGray, marginTop: 10 * scale },
    categoryHeader: { ...uppercase, color: colorScheme.darkGray },
    container: {},
    footerButtonsContainer: { gap: 10 * scale, marginTop: 20 * scale },
    horizontalRule: horizontalRule(theme),
    noImageContainer: noImageContainer(theme, 375 / 143),
    subtitle: {},
    title: { color: colorScheme.secondary },
  });
};

/**
 * The amount column has a minimum width, so ingredient names line up as long as the amounts are
 * short; a longer amount widens its own row only. The info row wraps when its entries do not fit
 * side by side.
 */
export const healthNewsRecipeStyles = (theme: Theme) => {
  const { colorScheme, scale } = theme;
  return StyleSheet.create({
    byline: { color: colorScheme.darkGray },
    container: {},
    directionsContainer: { gap: 10 * scale },
    directionsStep: { flex: 1 },
    horizontalRule: horizontalRule(theme),
    infoContainer: { gap: 5 * scale, marginTop: 20 * scale },
    infoLabel: { color: colorScheme.darkGray },
    infoRow: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 * scale, justifyContent: 'space-between' },
    ingredientAmount: { minWidth: 42 * scale },
    ingredientRow: { flexDirection: 'row', gap: 10 * scale, marginBottom: 5 * scale },
    noImageContainer: noImageContainer(theme, 375 / 143),
    recipeDescription: { marginTop: 10 * scale },
    sectionHeader: { marginBottom: 10 * scale },
    servings: { ...uppercase, color: colorScheme.darkGray, marginBottom: 10 * scale },
    subtitle: {},
  });
};

/**
 * The close button lies above the player through its zIndex, since the player fills its parent by
 * pinning all four sides. The play icon is absolute as well, so it takes no room in the preview
 * and is centred by the container's justifyContent and its own alignSelf.
 */
export const healthNewsVideoStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    closeButton: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: MIN_TOUCH_TARGET,
      minWidth: MIN_TOUCH_TARGET,
    },
    closeButtonContainer: { position: 'absolute', right: 20, top: 20 * scale, zIndex: 1 },
    container: {},
    flex: { flex: 1, justifyContent: 'center' },
    playIcon: {
      alignSelf: 'center',
      color: colorScheme.white,
      height: 66 * scale,
      opacity: 0.5512,
      position: 'absolute',
      width: 66 * scale,
    },
    player: { bottom: 0, left: 0, position: 'absolute', right: 0, top: 0 },
    videoPreviewContainer: {
      alignItems: 'center',
      aspectRatio: 3 / 2,
      backgroundColor: colorScheme.black,
      justifyContent: 'center',
    },
    webview: { height: '100%', width: '100%' },
  });

/**
 * This placeholder is taller than the one for articles: a width of 342 gives a height of 258.
 */
export const healthNewsContentStyles = (theme: Theme) =>
  StyleSheet.create({ container: {}, noImageContainer: noImageContainer(theme, 57 / 43) });

/**
 * The negative margin of the row cancels the outer margins of the first and last button. At scale
 * 1 each button keeps 6 on either side, so neighbours stand 12 apart and the ends stay flush with
 * the parent.
 */
export const healthNewsFloatingButtonsStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    container: { flexDirection: 'row', justifyContent: 'center', marginHorizontal: -6 * scale },
    icon: { color: colorScheme.white, height: 19 * scale, width: 19 * scale },
    iconInverted: { color: colorScheme.primary, height: 19 * scale, width: 19 * scale },
  }),
  buttonContainer: { marginHorizontal: 6 * scale },
});
