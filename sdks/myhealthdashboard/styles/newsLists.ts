/*
 * Builds the styles for the screens and parts that list news: tabs, recommendations, saved items,
 * categories, cards, tiles and search. Each builder takes what it needs from the theme and
 * multiplies most lengths by `scale`. Two layouts recur: lists that cancel the screen's side
 * padding and put it back inside, and tiles whose half gaps are cancelled by their container.
 * Entries that nest a component's own parts, such as `tileCard`, stay outside `StyleSheet.create`,
 * which is for flat styles.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/** Tiles stand two to a row, each with half a gap around it. */
const TILE_PADDING = 7.5;

/**
 * `as const` keeps the literal type; widened to `string`, the value would not fit a text style.
 */
const uppercase = { textTransform: 'uppercase' } as const;

const rule = (color: string) => ({ borderBottomColor: color, borderBottomWidth: 1 });

/** Lets a list run to the screen's edges while its content keeps the side padding. */
const edgeToEdge = ({ layout: { paddingHorizontal }, scale }: Theme) => ({
  container: { flex: 1, marginHorizontal: -paddingHorizontal },
  contentContainer: { paddingBottom: 40 * scale, paddingHorizontal, paddingTop: 20 * scale },
});

/**
 * The tabs' negative margin cancels the container's padding, so the row of tabs reaches both edges
 * of the screen.
 */
export const myHealthNewsStyles = ({ layout }: Theme) =>
  StyleSheet.create({
    container: { flex: 1, paddingHorizontal: layout.paddingHorizontal },
    tabsContainer: { flexGrow: 0, marginHorizontal: -layout.paddingHorizontal, overflow: 'scroll' },
  });

/**
 * The empty entry keeps a `container` key in the sheet's type.
 */
export const healthNewsModuleStyles = () => StyleSheet.create({ container: {} });

/**
 * `edgeToEdge` supplies `container` and `contentContainer`. The link is aligned to the start so
 * that it is only as wide as its content.
 */
export const healthNewsRecommendedStyles = (theme: Theme) => ({
  ...StyleSheet.create({
    ...edgeToEdge(theme),
    recommendedHeader: { marginBottom: 5 * theme.scale },
    recommendedSubtitle: { marginBottom: 10 * theme.scale },
  }),
  updateInterestsLink: { container: { alignSelf: 'flex-start', marginBottom: 20 * theme.scale } } as const,
});

/**
 * The illustration's height follows from its ratio: at a scale of 1, a width of 228 gives 86.
 */
export const healthNewsSavedStyles = (theme: Theme) => {
  const { colorScheme, scale } = theme;
  return {
    ...StyleSheet.create({
      ...edgeToEdge(theme),
      bannerIllustration: {
        alignSelf: 'center',
        aspectRatio: 114 / 43,
        color: colorScheme.primary,
        marginVertical: 20 * scale,
        width: 228 * scale,
      },
      row: { alignItems: 'center', flexDirection: 'row', gap: 10 * scale },
      rowItem: { flex: 1 },
      savedDescription: { marginBottom: 20 * scale },
      savedHelp: { marginBottom: 20 * scale, textAlign: 'center' },
    }),
    card: { flat: { container: { backgroundColor: colorScheme.white } } },
  };
};

/**
 * The negative margin takes back the 7.5 that each tile pads on its outer side, so the tiles line
 * up with the header while two neighbors stay 15 apart.
 */
export const healthNewsCategoryStyles = ({ colorScheme, layout, scale }: Theme) => ({
  ...StyleSheet.create({
    container: { paddingBottom: 40 * scale, paddingHorizontal: layout.paddingHorizontal, paddingTop: 20 * scale },
    header: { color: colorScheme.darkestGray },
    headerContainer: { gap: 10 * scale, marginBottom: 20 * scale },
    tilesContainer: { marginHorizontal: -TILE_PADDING * scale },
  }),
  tileCard: { container: { padding: 0 } },
});

/**
 * Heading and link may both shrink, so a long category name doesn't push the link out of the row.
 * `numberOfLines` is a text property and no style, one more reason for the link to stay plain.
 */
export const healthNewsCategorySummaryStyles = ({ scale }: Theme) => ({
  ...StyleSheet.create({
    categoryHeaderRow: {
      alignItems: 'center',
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
    categoryHeading: { flexShrink: 1 },
    container: { marginBottom: 20 * scale },
    tilesContainer: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -TILE_PADDING * scale },
  }),
  categoryHeaderLink: { container: { flexShrink: 1 }, label: { numberOfLines: 1 } },
});

/**
 * The title's right margin of 60 keeps its text clear of the save button, which lies over the card
 * 20 from the right.
 */
export const healthNewsItemCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    card: { marginBottom: 0 },
    container: { marginBottom: 15 * scale },
    noImageContainer: { aspectRatio: 57 / 43, backgroundColor: colorScheme.gray, width: '100%' },
    saveButtonContainer: { bottom: 15 * scale, position: 'absolute', right: 20 * scale },
    title: { color: colorScheme.primary, marginRight: 60 * scale },
  });

/**
 * The bottom part is pulled 20 up over the image, and its top padding of 30 starts the text 10
 * below the image's edge. The bottom padding of 60 leaves room for the save button, which takes no
 * space of its own. The divider's automatic top margin takes up spare height, so it sits at the
 * same level in tiles of equal height. The width of 50% includes the padding, which is what makes
 * two tiles fit in a row.
 */
export const healthNewsItemTileStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    bottomContainer: { flexGrow: 1, marginTop: -20 * scale, paddingBottom: 60 * scale, paddingTop: 30 * scale },
    cardContainer: { zIndex: 1 },
    container: { minHeight: 220 * scale, padding: TILE_PADDING * scale, width: '50%' },
    placeholderImage: { aspectRatio: 57 / 43, width: '100%' },
    saveButtonContainer: { bottom: 20 * scale, position: 'absolute', right: 20 * scale },
    tileCategory: { ...uppercase, color: colorScheme.darkGray, marginBottom: 5 * scale },
    tileDivider: { ...rule(colorScheme.gray), marginTop: 'auto' },
    title: { fontSize: 14, letterSpacing: 0, lineHeight: 18 },
  }),
  tileCard: { container: { marginBottom: 0, overflow: 'hidden', padding: 0 } } as const,
});

/**
 * At a scale of 1 the ratio alone would make the image 64 high for its width of 114, so the
 * minimum of 85 decides. The title takes the width that is left.
 */
export const healthNewsListItemStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    categoryHeader: { ...uppercase, color: colorScheme.darkGray },
    container: {
      ...rule(colorScheme.gray),
      alignItems: 'center',
      flexDirection: 'row',
      gap: 15 * scale,
      justifyContent: 'space-between',
      paddingVertical: 15 * scale,
    },
    image: {
      aspectRatio: 16 / 9,
      borderRadius: 8 * scale,
      minHeight: 85 * scale,
      overflow: 'hidden',
      width: 114 * scale,
    },
    title: { flex: 1 },
  });

export const healthNewsExploreCategoriesStyles = ({ scale }: Theme) =>
  StyleSheet.create({ container: {}, header: { marginBottom: 10 * scale, marginTop: 10 * scale } });

export const healthNewsSearchStyles = () => StyleSheet.create({ container: {} });

export const healthNewsSearchInputStyles = ({ scale }: Theme) => ({ container: { marginBottom: 20 * scale } });

/**
 * The content has the same padding as in `edgeToEdge`, but the container has no negative margin.
 */
export const healthNewsSearchResultsStyles = ({ layout, scale }: Theme) =>
  StyleSheet.create({
    container: {},
    contentContainer: {
      paddingBottom: 40 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingTop: 20 * scale,
    },
    noResultsCard: { marginBottom: 20 * scale },
    resultsCount: { ...uppercase },
    suggestionsHeader: { marginVertical: 10 * scale, textAlign: 'center' },
  });

/**
 * The minimum touch size is not scaled, so a small scale shrinks the icon but not the area that
 * can be pressed.
 */
export const healthNewsHeaderSearchButtonStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    button: { alignItems: 'center', justifyContent: 'center', minHeight: MIN_TOUCH_TARGET, minWidth: MIN_TOUCH_TARGET },
    headerIcon: { color: colorScheme.white, height: 24 * scale, width: 24 * scale },
  });

/**
 * Sets only the distance from the bottom, which grows with the scale.
 */
export const scrollToTopStyles = ({ scale }: Theme) => StyleSheet.create({ container: { bottom: 40 * scale } });
