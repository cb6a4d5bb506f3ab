/*
 * Builds the sheets for the health news feed, its cards, recipes and video player, and for the
 * page that shows a single piece of content. healthNews needs the palette for the card shadow, the
 * feed headers and one recipe icon; contentDetails takes none and relies on fixed color names.
 * Both draw on the shared fragments below, which are spread into larger entries or handed out as
 * they are, so they must not be changed in place.
 */
import { shadowStyles } from '@components';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { colorNames } from './colorNames';
import type { SdkColors } from './colors';

const { black, bodyText, cardgrey, graniteGray, mediumGray, primaryColor, snow, white } = colorNames;

/**
 * The band's negative side margin cancels exactly this padding of feed.rootContainer: in a page
 * 360 wide the content is 320 wide, and a band within it gets 320 + 20 + 20 = 360, edge to edge.
 * Both read the constant so that they cannot drift apart.
 */
const PAGE_PADDING = 20;

/**
 * Sets no justifyContent, so spreading it after centered keeps the horizontal centering.
 * contentDetails.rightIconContainer is this object itself, not a copy.
 */
const row: ViewStyle = { alignItems: 'center', flexDirection: 'row' };
const centered: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
/**
 * These are minimums, so a larger icon still stretches the area while a small one can be hit
 * anywhere within 44 by 44. The search button and the player's close button share this one object.
 */
const touchTarget: ViewStyle = { ...centered, minHeight: 44, minWidth: 44 };
/**
 * Size and line height are given together, since a fixed line height does not follow a changed
 * font size. Without a fourth argument the color is bodyText: text('SFProText-Bold', 13, 18) gives
 * 13 point bold on lines of 18 in that color.
 */
const text = (fontFamily: string, fontSize: number, lineHeight: number, color = bodyText): TextStyle => ({
  color,
  fontFamily,
  fontSize,
  lineHeight,
});

/**
 * The parameter pattern reaches two levels down for the header color, so the palette must have
 * healthNews.newsFeedHeaderCardTitle, or the call throws before a sheet is built.
 */
export const healthNews = ({ common, dashboard, healthNews: { newsFeedHeaderCardTitle } }: SdkColors) => {
  // The ground and the radius follow the spread and so win over the same keys from shadowStyles.
  // The radius of 10 is repeated on the left corners of explorePicture, which fills that side of
  // the card; change them together.
  const card: ViewStyle = { ...shadowStyles(common.shadowColorSchema), backgroundColor: white, borderRadius: 10 };
  const { nutritionInformationTitleIcon } = dashboard.healthNews.healthNewsRecipe;
  // The headings of a recipe's content and of its directions are the same object, so they cannot
  // differ until one of them gets a copy.
  const sectionHeader = text('SFProText-Semibold', 18, 24);
  // Order matters in exploreCell: alignItems 'stretch' comes after row and replaces its 'center',
  // so the picture's height of 100% has the full height of the cell to fill, at least 90. In the
  // search field the radius of 22 is half of the input's minimum height of 44, which rounds the
  // ends fully, and minWidth 0 lets the input shrink beside its icons. The buttons with
  // stretchGuard flex 0 keep to their own width, from 142 or 182 upward.
  return {
    article: {
      articleSubtitle: { color: graniteGray } as TextStyle,
      copyrightText: { color: graniteGray } as TextStyle,
    },
    /** Across the whole page. */
    band: {
      button: { buttonContainer: { minWidth: 142 }, stretchGuard: { flex: 0 } },
      container: {
        ...centered,
        ...row,
        backgroundColor: white,
        justifyContent: 'center',
        marginHorizontal: -PAGE_PADDING,
        paddingVertical: 30,
      } as ViewStyle,
    },
    card: {
      clearIcon: { color: graniteGray } as TextStyle,
      exploreCell: { ...card, ...row, alignItems: 'stretch', minHeight: 90 } as ViewStyle,
      explorePicture: { borderBottomLeftRadius: 10, borderTopLeftRadius: 10, height: '100%', width: 96 } as ImageStyle,
      exploreTexts: { flex: 1, gap: 4, justifyContent: 'center', padding: 12 } as ViewStyle,
      /** Leaves more of a row to large text. */
      narrow: { contentContainer: { padding: 8 }, imageContainer: { width: 88 } },
      searchButton: touchTarget,
      searchContainer: {
        ...row,
        backgroundColor: white,
        borderColor: graniteGray,
        borderRadius: 22,
        borderWidth: 1,
        paddingHorizontal: 4,
      } as ViewStyle,
      searchIcon: { color: primaryColor } as TextStyle,
      searchInput: {
        ...text('SFProText-Regular', 16, 22),
        flex: 1,
        minHeight: 44,
        minWidth: 0,
        paddingVertical: 10,
      } as TextStyle,
      /** As wide as its half of the row. */
      small: { rootContainer: { flexGrow: 1, width: '100%' } } as const,
    },
    feed: {
      bottomButtonContainer: { ...row, justifyContent: 'flex-end' } as ViewStyle,
      header: { color: newsFeedHeaderCardTitle.color } as TextStyle,
      introduction: { gap: 12 },
      list: { gap: 16 },
      loadMoreButton: { buttonContainer: { minWidth: 182 }, stretchGuard: { flex: 0 } },
      moreLink: { alignSelf: 'flex-start' } as ViewStyle,
      page: { gap: 16, paddingBottom: 24 },
      rootContainer: { backgroundColor: snow, flexGrow: 1, gap: 32, padding: PAGE_PADDING } as ViewStyle,
      scrollView: {
        backgroundColor: snow,
        flexGrow: 1,
        paddingBottom: 0,
        paddingHorizontal: 0,
        paddingTop: 0,
      } as ViewStyle,
      section: { gap: 12 },
      sectionHead: { ...row, flexWrap: 'wrap', gap: 8, justifyContent: 'space-between' } as ViewStyle,
      tabContainer: { backgroundColor: white },
      topicHorizontalCardsContainer: {
        flexDirection: 'row',
        gap: 12,
        justifyContent: 'space-between',
        width: '100%',
      } as ViewStyle,
      updateInterestsLinkContainer: { alignSelf: 'flex-start' } as ViewStyle,
      whatsNewContainer: {} as ViewStyle,
      whatsNewHeader: { color: newsFeedHeaderCardTitle.color } as TextStyle,
    },
    recipe: {
      contentSectionHeader: sectionHeader,
      directionsHeaderText: sectionHeader,
      ingredientRowContainer: { flexDirection: 'row', gap: 8 } as ViewStyle,
      ingredientRowQuantityText: { fontFamily: 'SFProText-Semibold', minWidth: 60 } as TextStyle,
      ingredientRowText: { flex: 1 } as TextStyle,
      ingredients: { gap: 8 },
      nutritionInformationCaptionText: text('SFProText-Bold', 13, 18),
      nutritionInformationContainer: { ...card, marginTop: 10 } as ViewStyle,
      nutritionInformationRowContainer: {
        ...row,
        gap: 12,
        justifyContent: 'space-between',
        minHeight: 44,
        paddingHorizontal: PAGE_PADDING,
        paddingVertical: 10,
        width: '100%',
      } as ViewStyle,
      nutritionInformationRowDivider: { marginHorizontal: PAGE_PADDING },
      nutritionInformationRowDividerFull: { width: '100%' } as ViewStyle,
      nutritionInformationRowTitle: { color: bodyText, flexShrink: 1 } as TextStyle,
      nutritionInformationRowValue: { color: bodyText, flexShrink: 0, minWidth: 40, textAlign: 'right' } as TextStyle,
      nutritionInformationTitleIcon: { color: nutritionInformationTitleIcon.color } as TextStyle,
      recipeInformationContainer: { gap: 4 },
      recipeInformationText: { color: mediumGray } as TextStyle,
    },
    videoPlayer: {
      closeButton: touchTarget,
      closeContainer: { alignSelf: 'flex-end', paddingHorizontal: 10 } as ViewStyle,
      container: { backgroundColor: black, flex: 1 } as ViewStyle,
      player: { flex: 1, justifyContent: 'center', width: '100%' } as ViewStyle,
    },
  };
};

/** The page of an article, a recipe or a video. */
export const contentDetails = () => ({
  categoryText: { color: graniteGray } as TextStyle,
  contentContainer: { gap: 16, paddingHorizontal: PAGE_PADDING, paddingTop: PAGE_PADDING },
  contentHeader: { gap: 6 },
  failure: { padding: PAGE_PADDING },
  /** Over the lower edge of the picture. */
  iconPanelContainer: {
    ...row,
    justifyContent: 'flex-end',
    marginBottom: -20,
    marginTop: -20,
    paddingHorizontal: 10,
    width: '100%',
    zIndex: 150,
  } as ViewStyle,
  image: { backgroundColor: cardgrey, width: '100%' } as ImageStyle,
  /** The icon on its edge reaches over the text. */
  picture: { zIndex: 1 } as ViewStyle,
  rightIconContainer: row,
  rootContainer: {
    backgroundColor: snow,
    flexGrow: 1,
    paddingBottom: 0,
    paddingHorizontal: 0,
    paddingTop: 0,
  } as ViewStyle,
  scrollToTop: { outerContainer: { marginRight: 0 } },
});
