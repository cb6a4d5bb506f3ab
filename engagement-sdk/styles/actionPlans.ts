/*
 * Builds the React Native styles for action plans, their carousel and the activity rating, as
 * functions that take SdkColors and return objects nested by area. The constants and helpers at
 * the top are fragments that get spread into those results, where a key written after a spread
 * wins over the fragment's own. The layout rests on one page padding, which full-width blocks
 * cancel with negative margins. Nothing is cached: a call builds new outer objects, but fragments
 * that are used without a spread are the same object in each result.
 */
import { shadowStyles } from '@components';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { colorNames } from './colorNames';
import type { SdkColors } from './colors';

/**
 * Fixed when the module loads, so these stay the same whichever SdkColors are passed in; a color
 * that should follow the passed set has to be read from the function's argument instead.
 */
const { bodyText, graniteGray, greyishBrown, snow, white } = colorNames;

/**
 * Used both for the page's padding and, negated, for the blocks that break out of it. A band has a
 * margin of -20 and a padding of 20: its background reaches the page's edges while its content
 * still lines up with the rest. Both uses have to keep the same number, or bands stop short of the
 * edge or overshoot it.
 */
const PAGE_PADDING = 20;

/**
 * React Native stacks children in a column by default, so the direction has to be named. With it,
 * alignItems centers the children vertically; justifyContent is left to the styles that spread
 * this.
 */
const row: ViewStyle = { alignItems: 'center', flexDirection: 'row' };
/**
 * Centers on both axes. Spread before row, its alignItems would survive but the direction would
 * turn, so justifyContent would then act horizontally.
 */
const centered: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
/**
 * Some entries use this very object, such as addDevice.h1 and mealPlan.moveOnSubtitle, and others
 * spread it to add a color or padding. Changing it in place would alter them all; a style that
 * needs more should spread it.
 */
const centeredText: TextStyle = { textAlign: 'center' };
/** Across the whole page. */
const band: ViewStyle = { marginHorizontal: -PAGE_PADDING, paddingHorizontal: PAGE_PADDING };
/**
 * The weight comes from the font family's name, not from fontWeight. Both sizes are in
 * density-independent pixels and the line height is not derived, so a larger font needs a larger
 * second argument too: semibold(16, 22) leaves 6 between the font size and the line height.
 */
const semibold = (fontSize: number, lineHeight: number): TextStyle => ({
  color: bodyText,
  fontFamily: 'SFProText-Semibold',
  fontSize,
  lineHeight,
});
/**
 * Takes color and sizes from semibold and then replaces the family, which is why fontFamily has to
 * follow the spread. regular(15, 20) gives bodyText, SFProText-Regular, 15 and 20. A new color in
 * semibold therefore changes these texts as well.
 */
const regular = (fontSize: number, lineHeight: number): TextStyle => ({
  ...semibold(fontSize, lineHeight),
  fontFamily: 'SFProText-Regular',
});

/**
 * Serves as both the change and the select area, so an edit here shows in both. The empty
 * description sets nothing; the cast gives it the type of a text style, so that it can be passed
 * on and extended as one.
 */
const planList = {
  cardsContainer: { gap: 10 },
  container: { gap: 16 },
  description: {} as TextStyle,
};

/**
 * With flex: 0 a view neither grows nor shrinks but keeps its own size, and minWidth stops a short
 * label from making the button narrower than 110. The challenge area has the same shape with 170.
 */
const flat = { buttonContainer: { minWidth: 110 }, stretchGuard: { flex: 0 } };

/**
 * The argument's actionPlans part is renamed to colors, which keeps it apart from the function's
 * own name. Areas may borrow from each other: the mealPlan day headers read the challenge color,
 * so changing that color affects both. The casts keep values such as 'center' or 'row' from
 * widening to string, which the style props would not accept.
 */
export const actionPlans = ({ actionPlans: colors, common }: SdkColors) => {
  // The shadow is spread first, so the background and the radius set here hold whatever
  // shadowStyles returns. The header card's step adds row, gap and padding on top.
  const card: ViewStyle = { ...shadowStyles(common.shadowColorSchema), backgroundColor: white, borderRadius: 10 };
  // The completed, in-progress and locked icons differ in color alone; sharing the size of 24
  // keeps the step's texts from shifting when its state changes.
  const stepIcon = (color: string): TextStyle => ({ color, fontSize: 24 });
  // Several sizes depend on each other. An icon container of 24 with a radius of 12 is a circle. A
  // star of 36 with 4 of padding on either side makes 44, the wrapper's minimum width. The device
  // image keeps 335 to 202, so at a width of 167.5 it is 101 high. The progress scrollView zeroes
  // the page's paddings because its rootContainer brings its own 20; restoring them would indent
  // the content twice. In rate, a top margin of -20 cancels the page's top padding, so the band
  // starts at the very top.
  return {
    addDevice: {
      bodyCopy: { ...centeredText, flexShrink: 1 } as TextStyle,
      bottomButton: { stretchGuard: { flex: 0 } },
      container: { ...centered, gap: 16 } as ViewStyle,
      h1: centeredText,
      h3: centeredText,
      image: { aspectRatio: 335 / 202, borderRadius: 10, maxWidth: 335, width: '100%' } as ImageStyle,
      topButton: { stretchGuard: { flex: 0 } },
    },
    challenge: {
      copyrightContainer: { ...centeredText, color: graniteGray } as TextStyle,
      daySectionContainer: { gap: 12 },
      daySectionDescription: {} as TextStyle,
      daySectionHeader: { color: colors.challenge.daySectionHeader } as TextStyle,
      daySectionImage: { height: 220, marginHorizontal: -PAGE_PADDING } as ImageStyle,
      daySectionTextLink: { alignSelf: 'flex-start' } as ViewStyle,
      description: {} as TextStyle,
      moreChallengesButtonContainer: { buttonContainer: { minWidth: 170 }, stretchGuard: { flex: 0 } },
      rootContainer: { backgroundColor: snow, gap: 24 } as ViewStyle,
    },
    change: planList,
    headerCard: {
      content: regular(15, 20),
      icon: { color: white, fontSize: 14 } as TextStyle,
      iconContainer: {
        ...centered,
        backgroundColor: colors.headerCard.iconContainerBackgroundColor,
        borderRadius: 12,
        height: 24,
        width: 24,
      } as ViewStyle,
      notLovingYourPlan: regular(16, 21),
      readyForHealthierYou: regular(16, 20),
      rootContainer: { gap: 12 },
      stepContainer: { ...card, ...row, gap: 12, padding: 16 } as ViewStyle,
      stepTexts: { flex: 1, gap: 4 },
      stepTitle: semibold(16, 22),
      todaysDate: semibold(16, 22),
    },
    headerImage: {
      // As high as the other screens' header.
      headerContainer: { ...row, minHeight: 56, paddingHorizontal: 6 } as ViewStyle,
      headerContainerCenter: { flex: 1 },
      headerContainerSide: { ...centered, minHeight: 44, minWidth: 44 } as ViewStyle,
      headerIcon: { height: 24, tintColor: colors.headerImage.headerIcon, width: 24 } as ImageStyle,
      headerText: { ...centeredText, color: colors.headerImage.headerText } as TextStyle,
      barePicture: { minHeight: 240 },
      barOverlay: { backgroundColor: colors.headerImage.bar },
      contents: { paddingHorizontal: PAGE_PADDING },
      imageBackgroundImageStyle: { minHeight: 440 },
      /** Keeps what lies on the picture legible. */
      overlay: { backgroundColor: 'rgba(17, 57, 102, 0.82)', flexGrow: 1, paddingBottom: 16 } as ViewStyle,
      rootContainer: { backgroundColor: colors.headerImage.background },
    },
    mealPlan: {
      calorieCarbTitle: { color: graniteGray, fontFamily: 'SFProText-Medium', fontSize: 14 } as TextStyle,
      calorieCarbValue: { color: bodyText, fontFamily: 'SFProText-Medium', fontSize: 14 } as TextStyle,
      copyrightText: { ...centeredText, color: graniteGray } as TextStyle,
      daySectionHeaderText: { color: colors.challenge.daySectionHeader, textTransform: 'uppercase' } as TextStyle,
      daySectionInformationContainer: { ...row, flexWrap: 'wrap', gap: 16 } as ViewStyle,
      daySectionSubheader: {
        ...semibold(14, 20),
        letterSpacing: 0.08,
        textTransform: 'uppercase',
      } as TextStyle,
      descriptionText: {} as TextStyle,
      imageHeaderContentContainer: { gap: 16 },
      moveOnContainer: { ...band, ...centered, backgroundColor: white, gap: 10, paddingVertical: 20 } as ViewStyle,
      moveOnSubtitle: centeredText,
      moveOnTitle: { ...semibold(18, 24), textAlign: 'center' } as TextStyle,
      rootContainer: { backgroundColor: snow, gap: 20 } as ViewStyle,
      slot: { gap: 8, paddingHorizontal: 14, paddingVertical: 10 } as ViewStyle,
      slotTextBlock: regular(16, 22),
      slotTextBlockBold: semibold(14, 20),
    },
    multiDay: {
      bottomButton: flat,
      bottomButtonContainer: {
        ...band,
        ...row,
        backgroundColor: white,
        flexWrap: 'wrap',
        gap: 12,
        justifyContent: 'space-between',
        paddingVertical: 16,
      } as ViewStyle,
      headerIcon: { bottom: 12, position: 'absolute', right: 12 } as ViewStyle,
      headerPicture: { height: 220 } as ImageStyle,
      headerPictureContainer: { marginHorizontal: -PAGE_PADDING, marginTop: -PAGE_PADDING },
      nextStepContainer: { justifyContent: 'center' } as ViewStyle,
    },
    page: {
      backgroundColor: white,
      flexGrow: 1,
      paddingBottom: 24,
      paddingHorizontal: PAGE_PADDING,
      paddingTop: PAGE_PADDING,
    } as ViewStyle,
    progress: {
      description: {} as TextStyle,
      descriptionContainer: { gap: 10 },
      manageDevices: { alignSelf: 'flex-start' } as ViewStyle,
      nutrionTrackerTitle: { ...semibold(18, 24) },
      nutritionTrackerCard: { ...row, flexWrap: 'wrap', gap: 16, padding: 20 } as ViewStyle,
      nutritionTrackerCardBackground: { borderRadius: 20, overflow: 'hidden' } as ViewStyle,
      nutritionTrackerCardContent: { color: 'white', fontSize: 17, lineHeight: 23 } as TextStyle,
      nutritionTrackerTexts: {
        alignItems: 'flex-start',
        flexBasis: 200,
        flexGrow: 1,
        flexShrink: 1,
        gap: 14,
      } as ViewStyle,
      rootContainer: { backgroundColor: colors.progress.backgroundColor, gap: 24, padding: PAGE_PADDING } as ViewStyle,
      scrollView: { paddingBottom: 0, paddingHorizontal: 0, paddingTop: 0 },
      stepContainer: {
        ...row,
        backgroundColor: colors.progress.stepCardBackgroundColor,
        borderRadius: 10,
        elevation: 3,
        gap: 14,
        padding: 16,
        shadowColor: colors.progress.stepCardShadowColor,
        shadowOffset: { height: 4, width: 0 },
        shadowOpacity: 0.25,
        shadowRadius: 2,
      } as ViewStyle,
      stepContentContainer: { flex: 1, gap: 4 },
      stepDescription: regular(15, 20),
      stepIconCompleted: stepIcon(colors.progress.stepCardIconCompleted),
      stepIconInProgress: stepIcon(colors.progress.stepCardIconInProgress),
      stepIconLocked: stepIcon(colors.progress.stepCardIconLocked),
      stepLocked: { opacity: 0.5 },
      steps: { gap: 12 },
      yourDevicesContainer: { gap: 12 },
    },
    rate: {
      accomplishmentContainer: {
        ...band,
        ...centered,
        backgroundColor: '#f7f7f7',
        gap: 10,
        marginTop: -PAGE_PADDING,
        paddingVertical: 20,
      } as ViewStyle,
      accomplishmentHeader: { ...centeredText, color: colors.rateActivity.accomplishment.header } as TextStyle,
      button: { stretchGuard: { flex: 0 } },
      container: { gap: 24 },
      image: { alignSelf: 'center', borderRadius: 10, height: 160, width: '80%' } as ImageStyle,
      star: { height: 36, width: 36 } as ImageStyle,
      starContainer: { ...row, justifyContent: 'center' } as ViewStyle,
      starWrapper: { ...centered, minHeight: 44, minWidth: 44, paddingHorizontal: 4 } as ViewStyle,
    },
    rewardDrawer: {
      badgeContainer: { ...row, gap: 30, justifyContent: 'center', padding: 20 } as ViewStyle,
      badgeImage: { height: 88, width: 100 } as ImageStyle,
      body: { ...centeredText, paddingHorizontal: PAGE_PADDING } as TextStyle,
      title: { ...centeredText, paddingHorizontal: PAGE_PADDING } as TextStyle,
    },
    select: planList,
    setup: {
      actionButton: { stretchGuard: { flex: 0 } },
      description: { color: colors.setup.description, textAlign: 'center' } as TextStyle,
      image: { alignSelf: 'stretch', borderRadius: 10, height: 180 } as ImageStyle,
      rootContainer: { alignItems: 'center', gap: 16 } as ViewStyle,
      steps: { alignSelf: 'stretch', gap: 8 } as ViewStyle,
      title: { color: colors.setup.title, textAlign: 'center' } as TextStyle,
    },
    step: {
      action: {
        color: colors.step.action,
        fontFamily: 'SFProText-Semibold',
        fontSize: 14,
        lineHeight: 20,
      } as TextStyle,
      container: { borderBottomWidth: 1, borderColor: colors.step.border, borderTopWidth: 1 } as ViewStyle,
      page: { gap: 16 },
      row: { ...row, gap: 14, minHeight: 60, paddingVertical: 12 } as ViewStyle,
      rowBorder: { borderColor: colors.step.border, borderTopWidth: 1, marginLeft: 38 } as ViewStyle,
      rowContent: { flex: 1, gap: 4 },
      title: {} as TextStyle,
    },
  };
};

/**
 * Dots and menu colors have an area of their own in SdkColors, while the link color comes from
 * common and so changes together with the other links that read it.
 */
export const actionPlansCarousel = ({ actionPlansCarousel: colors, common }: SdkColors) => {
  // A radius of 10 exceeds half of 13, which is 6.5, so the dot is a full circle. React Native
  // draws borders inside the given size, so the inactive dot with its border of 2 stays as large
  // as the active one and the row does not move when the active dot changes.
  const dot: ViewStyle = { borderRadius: 10, height: 13, width: 13 };
  // The head spreads title and link to both ends of one line; flexWrap lets the link drop to the
  // next line when large text leaves no room, with the gap of 8 between the lines.
  return {
    activeDot: { ...dot, backgroundColor: colors.activeDot } as ViewStyle,
    bodyCopy: {} as TextStyle,
    cards: { gap: 12, paddingVertical: 4 },
    dots: { ...row, gap: 8, justifyContent: 'center' } as ViewStyle,
    headContainer: { ...row, flexWrap: 'wrap', gap: 8, justifyContent: 'space-between' } as ViewStyle,
    inactiveDot: {
      ...dot,
      backgroundColor: colors.inactiveDot,
      borderColor: colors.inactiveDotBorderColor,
      borderWidth: 2,
    } as ViewStyle,
    rootContainer: { gap: 12 },
    title: { ...semibold(18, 24), letterSpacing: 0.07 } as TextStyle,
    viewAll: { bodyLink: { color: common.links } },
  };
};

/**
 * Only the rating colors are taken from the argument. The image block pulls itself up by 20
 * against the page's padding and down by 24 against the container's gap, so a band that follows it
 * directly joins on without a seam, both being #f7f7f7. If the gap of 24 changes, the margin of
 * -24 has to change with it. The updating layer is absolute with all four edges at 0, so it covers
 * its parent, dims it with 40% black and centers what it holds.
 */
export const activity = ({ actionPlans: { rateActivity } }: SdkColors) => ({
  rate: {
    accomplishmentContainer: {
      ...band,
      ...centered,
      backgroundColor: '#f7f7f7',
      gap: 8,
      paddingVertical: 20,
    } as ViewStyle,
    accomplishmentHeader: { ...centeredText, color: rateActivity.accomplishment.header } as TextStyle,
    accomplishmentText: centeredText,
    button: { stretchGuard: { flex: 0 } },
    container: { gap: 24 },
    face: { ...centered, gap: 6, minHeight: 80, minWidth: 80 } as ViewStyle,
    faceContainer: { ...row, gap: 40, justifyContent: 'center' } as ViewStyle,
    faceLabel: { color: graniteGray } as TextStyle,
    imageContainer: {
      ...band,
      ...centered,
      backgroundColor: '#f7f7f7',
      marginBottom: -24,
      marginTop: -PAGE_PADDING,
      paddingTop: 20,
    } as ViewStyle,
    rating: { gap: 16 },
    ratingText: { ...centeredText, color: greyishBrown } as TextStyle,
    roundedImage: { borderRadius: 80, height: 160, width: 160 } as ImageStyle,
    updating: {
      ...centered,
      backgroundColor: 'rgba(0, 0, 0, 0.4)',
      bottom: 0,
      left: 0,
      position: 'absolute',
      right: 0,
      top: 0,
    } as ViewStyle,
  },
});
