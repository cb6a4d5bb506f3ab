/*
 * Builds the styles of the action plan screens and cards, the reward tooltip and the device
 * linking screen. A private function for each component turns the theme into its styles, and
 * planStyles calls them all and returns one object keyed by component. Flat styles go through
 * StyleSheet.create; colour lists, lookup tables and nested overrides for child components are
 * added beside it as plain values, because a sheet holds one level of style objects. A new
 * component needs both its function and an entry in planStyles.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { Engagement } from '@core/models';
import { legibleColor, square } from '@ui';

/**
 * The enum is read from the Engagement namespace at load time and is needed at run time, as its
 * values become the keys of the icon colours for step cards.
 */
const { ActionPlanStepStatus: Status } = Engagement;

/**
 * The series colours are an array and not a style, so they stand outside the sheet. The Spanish
 * title only cancels the capitalising of the title, so it has to come after title in a style
 * array; on its own it carries neither colour nor alignment.
 */
const actionPlanStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    completePlan: { marginBottom: 5 * scale },
    container: { flex: 1 },
    contentContainer: { backgroundColor: colorScheme.lightestGray },
    deviceContainer: { alignItems: 'center', columnGap: 15 * scale, flexDirection: 'row', marginBottom: 20 * scale },
    fitnessTrackerIcon: { ...square(70), color: colorScheme.white },
    headerContainer: { justifyContent: 'center', minHeight: 340 * scale, padding: 20 * scale },
    infoSection: { marginBottom: 20 * scale },
    linkDeviceBody: { color: colorScheme.white, flex: 1 },
    stepsSection: { marginBottom: 20 * scale },
    title: { color: colorScheme.white, textAlign: 'center', textTransform: 'capitalize' },
    spanishTitle: { textTransform: 'none' },
  }),
  seriesColors: [colorScheme.utility9, colorScheme.utility1],
});

/**
 * The picture area keeps 16 to 9, so a width of 320 reserves a height of 180 before any picture is
 * loaded, and the grey shows meanwhile. The aligner spans the full width at a fixed distance from
 * the bottom, while the button row pins only its sides and takes its vertical place from its
 * parent. The tooltip's negative margin pulls it up over the picture, so it must follow the
 * picture in the layout.
 */
const actionPlanActivityCommonStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    challengeName: { color: colorScheme.secondary, marginBottom: 10 * scale },
    challengeRewardsTooltipContainer: { alignItems: 'flex-end' },
    // Half of the button, and the gap below the picture.
    challengeRewardsTooltipOnPicture: { marginTop: -42 * scale },
    container: { flex: 1 },
    headerButton: { marginBottom: 0 },
    headerButtonAligner: { bottom: 20 * scale, left: 0, position: 'absolute', right: 0 },
    headerButtonContainer: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      left: layout.paddingHorizontal,
      position: 'absolute',
      right: layout.paddingHorizontal,
    },
    headerImageContainer: { aspectRatio: 16 / 9, backgroundColor: colorScheme.lightGray, width: '100%' },
    headerInfoSection: { marginBottom: 15 * scale },
    planName: { color: colorScheme.darkGray, textTransform: 'uppercase' },
  });

/**
 * A plain nested object, since link groups the styles of two inner parts. Without the const
 * assertion alignSelf would widen to string and no longer match the style type.
 */
const actionPlanActivityLinkStyles = ({ colorScheme }: Theme) => ({
  link: {
    icon: { alignSelf: 'center' as const, color: colorScheme.black },
    subtitleText: { color: colorScheme.primary },
  },
});

/**
 * Hidden overflow is what cuts the picture to the card's rounded corners. The steps header rounds
 * its bottom corners alone, so its flat top can sit against an edge as a tab. The progress bar
 * gets flex 1 and no bottom margin, so it fills the width that the text beside it leaves and stays
 * centred in the row.
 */
const actionPlanCardStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    container: { borderRadius: 10 * scale, marginBottom: 20 * scale, overflow: 'hidden' },
    content: { padding: 15 * scale },
    image: { minHeight: 120 * scale, width: '100%' },
    previewButton: { alignItems: 'center', columnGap: 6 * scale, flexDirection: 'row', justifyContent: 'center' },
    previewIcon: { ...square(32), color: colorScheme.white },
    progressBarContainer: { alignItems: 'center', columnGap: 10 * scale, flexDirection: 'row', marginTop: 10 * scale },
    progressText: { color: colorScheme.white },
    startButton: { marginBottom: 5 * scale, marginTop: 15 * scale },
    stepsHeader: { color: colorScheme.white },
    stepsHeaderContainer: {
      alignSelf: 'center',
      backgroundColor: colorScheme.black,
      borderBottomLeftRadius: 8 * scale,
      borderBottomRightRadius: 8 * scale,
      paddingHorizontal: 12 * scale,
      paddingVertical: 4 * scale,
    },
    subtitle: { color: colorScheme.white },
    title: { color: colorScheme.white },
  }),
  progressBar: { container: { flex: 1, marginBottom: 0 } },
  progressBarColor: colorScheme.utility8,
});

/**
 * At scale 1 a card is 150 wide and at least 210 high, and grows with longer text. The large
 * variant removes the padding, and the image background brings its own 12 so that the picture
 * reaches the card's edges while the texts stay inset. The carousel's margins are not scaled, so
 * they match only spacing that is fixed as well.
 */
const actionPlanCarouselCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    card: { marginBottom: 0, minHeight: 210 * scale, overflow: 'hidden', width: 150 * scale },
    cardLarge: { justifyContent: 'flex-start', padding: 0 },
    // The first card stands in line with the texts, and the row runs on to the edge of the screen.
    carousel: { marginLeft: -6, marginRight: -20 },
    description: { marginTop: 5 * scale },
    imageBackground: { flex: 1, padding: 12 * scale },
    textColor: { color: colorScheme.white },
    title: { marginBottom: 0 },
  });

/**
 * Takes no theme, as nothing here depends on one. The empty container still gives the component a
 * key to read, and a place for a later style.
 */
const actionPlanChallengeStyles = () => StyleSheet.create({ container: {} });

/**
 * The day's picture takes its height from its width by the ratio, so it needs no scaled height.
 * The header's margins are uneven on purpose of grouping: 10 above and 5 below at scale 1 tie it
 * to the content under it.
 */
const actionPlanChallengeContentStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    activityLink: { marginTop: 5 * scale },
    container: { flex: 1 },
    dayContainer: { marginBottom: 25 * scale },
    dayHeader: { color: colorScheme.secondary, marginBottom: 5 * scale, marginTop: 10 * scale },
    dayImage: { aspectRatio: 16 / 9, marginBottom: 10 * scale, width: '100%' },
  });

const actionPlanMealPlanStyles = () => StyleSheet.create({ container: {} });

/**
 * The disclaimer's negative top margin and its equal padding cancel out for the text: at scale 1
 * the box starts 20 higher and the text 20 lower within it, so the text stays put while the box
 * reaches up under what precedes it. Change both numbers together. The accordion entry is nested
 * one level deeper than a sheet allows and so stays outside.
 */
const actionPlanMealPlanContentStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    container: { flex: 1 },
    disclaimer: { marginBottom: 20 * scale, marginTop: -20 * scale, paddingTop: 20 * scale },
    slotHeader: { color: colorScheme.primary, textTransform: 'uppercase' },
    slotInformationContainer: { marginBottom: 20 * scale },
    slotInformationHeader: { color: colorScheme.darkGray, textTransform: 'uppercase' },
    slotInformationRow: { columnGap: 15 * scale, flexDirection: 'row', flexWrap: 'wrap', marginBottom: 5 * scale },
    uiElementsContainer: { rowGap: 5 * scale },
  }),
  accordion: { contentContainer: { backgroundColor: colorScheme.white } },
});

/**
 * The 44 of the feedback button is not scaled, so the touch area does not shrink with a scale
 * below 1. The radius of 1000 is far more than half of the picture's side, which gives a circle at
 * whatever size the square has, and hidden overflow cuts the picture to it. The selected style
 * holds just a colour and must come after the icon or text style to win.
 */
const actionPlanRateActivityStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { flex: 1 },
    description: { textAlign: 'center' },
    feedbackButton: { alignItems: 'center', minHeight: 44, minWidth: 44, rowGap: 5 * scale },
    feedbackHeader: { marginBottom: 15 * scale, textAlign: 'center' },
    feedbackRow: { columnGap: 50 * scale, flexDirection: 'row', justifyContent: 'center', marginBottom: 15 * scale },
    feedbackText: { color: legibleColor(colorScheme.midDarkGray) },
    headerContainer: { alignItems: 'center', backgroundColor: colorScheme.lightestGray, padding: 20 * scale },
    icon: { ...square(24), color: colorScheme.midDarkGray },
    image: { height: '100%', width: '100%' },
    imageContainer: { ...square(160), borderRadius: 1000, marginBottom: 15 * scale, overflow: 'hidden' },
    pleaseRate: { marginBottom: 20 * scale, textAlign: 'center' },
    selected: { color: colorScheme.primary },
    title: { color: colorScheme.secondary, textAlign: 'center' },
  });

const actionPlanRatePlanStyles = ({ colorScheme, scale }: Theme) => {
  // One object serves several keys, so a change here reaches the title, the description and the
  // feedback texts together. The maximum width makes long sentences wrap at 250 times scale even
  // on a wide screen. The feedback header spreads it first and then adds its own colour and
  // margin.
  const text = { maxWidth: 250 * scale, textAlign: 'center' } as const;
  // The picture container and the button stretch themselves because a parent that centres its
  // children would otherwise shrink them to their content. The picture is given the full box and
  // contained in it, so it is scaled down whole and not cropped.
  return StyleSheet.create({
    buttonContainer: { alignSelf: 'stretch', marginTop: 25 * scale },
    description: text,
    feedbackContainer: { alignItems: 'center' },
    feedbackDescription: text,
    feedbackHeader: { ...text, color: colorScheme.secondary, marginBottom: 5 * scale },
    headerContainer: { alignItems: 'center', backgroundColor: colorScheme.lightestGray, padding: 20 * scale },
    illustrationImage: square(140),
    image: { height: '100%', resizeMode: 'contain', width: '100%' },
    imageContainer: { alignItems: 'center', alignSelf: 'stretch', height: 160 * scale, marginBottom: 15 * scale },
    starContainer: { marginTop: 15 * scale },
    title: text,
  });
};

/**
 * The landing page fills its parent through flex 1; the empty header entry leaves the second
 * heading with the look of its text component.
 */
const actionPlansLandingStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { flex: 1 },
    description: { marginBottom: 20 * scale },
    header: { color: colorScheme.secondary },
    otherHeader: {},
  });

/**
 * The side margin and the font size are fixed, while the vertical distances scale. The negative
 * top margin draws the subheader 10 times scale closer to the row above, which undoes part of the
 * space left there. The header row wraps, so a long title moves its neighbour to a new line.
 */
const actionPlansModuleStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    container: { marginHorizontal: 20 },
    headerRow: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
    subHeaderContainer: { marginBottom: 15 * scale, marginTop: -10 * scale },
    title: { fontSize: 18 },
  });

/**
 * The text block brings its own top margin, so the distance to the illustration stays when the
 * illustration's size is changed.
 */
const actionPlanRewardBadgeAlertStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'center' },
    illustration: square(150),
    subContainer: { marginTop: 15 * scale },
    title: { textAlign: 'center' },
  });

/**
 * The container grows to fill the scroll area, and the automatic top margin takes up the free
 * height, which pushes the button to the bottom. When the content is taller than the screen that
 * margin falls to zero, and the 20 of padding still keeps the button off the text.
 */
const actionPlanStartStyles = ({ colorScheme, scale }: Theme) => {
  // Shared by header and description, which lie on a dark or coloured ground and so need white;
  // the const assertion keeps 'center' a literal.
  const text = { color: colorScheme.white, textAlign: 'center' } as const;
  return StyleSheet.create({
    buttonContainer: { marginTop: 'auto', paddingTop: 20 * scale },
    container: { flexGrow: 1 },
    description: text,
    header: text,
    headerContainer: {
      justifyContent: 'center',
      marginBottom: 20 * scale,
      minHeight: 200 * scale,
      padding: 20 * scale,
    },
    stepsHeader: { marginBottom: 8 * scale },
  });
};

/**
 * Independent of the theme, so planStyles calls it without an argument.
 */
const actionPlanStepStyles = () => StyleSheet.create({ container: {} });

/**
 * In both rows the text container has flex 1, so it takes the width left beside the icon and long
 * text wraps there instead of pushing past the edge. The bold task title sets the weight alone and
 * leaves size and colour to the text component.
 */
const activeActionPlanStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    calendarIcon: square(24),
    container: { marginBottom: 15 * scale },
    headerRow: { marginBottom: 5 * scale },
    nextTaskCardContentContainer: { flex: 1 },
    nextTaskIcon: { ...square(14), color: colorScheme.white },
    nextTaskRow: { alignItems: 'center', columnGap: 12 * scale, flexDirection: 'row' },
    nextTaskTitle: { fontWeight: 'bold' },
    todayConentContainer: { flex: 1 },
    todayRow: { alignItems: 'center', columnGap: 10 * scale, flexDirection: 'row', marginBottom: 10 * scale },
  });

/**
 * The icon colours are looked up by step status, so a component can index them directly with the
 * step's value. A status without an entry here yields undefined and leaves the icon without a
 * colour from this table, so a new enum member needs a line of its own. The card drops its bottom
 * margin because the outer container already sets the distance to the next card.
 */
const stepSummaryCardStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    cardContainer: { alignItems: 'center', columnGap: 15 * scale, flexDirection: 'row', marginBottom: 0 },
    container: { marginBottom: 12 * scale },
    description: {},
    disabled: { opacity: 0.5 },
    icon: square(24),
    iconContainer: { justifyContent: 'center' },
    textContainer: { flex: 1 },
    title: {},
  }),
  iconStatus: {
    [Status.Inactive]: colorScheme.error,
    [Status.Active]: colorScheme.info,
    [Status.Completed]: colorScheme.success,
  },
});

/**
 * The button keeps a fixed minimum of 44 by 44 around an icon made with square(40), so the touch
 * area is larger than the drawing at scale 1. Badges wrap to further rows when they do not fit,
 * with columnGap acting between columns but not between rows.
 */
const challengeRewardsTooltipStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    badge: { alignItems: 'center' },
    badgeImage: { height: 88 * scale, width: 100 * scale },
    badgesRow: {
      columnGap: 15 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-around',
      marginTop: 15 * scale,
    },
    challengeRewardsButton: { alignItems: 'center', flex: 1, justifyContent: 'center', minHeight: 44, minWidth: 44 },
    rewardIcon: square(40),
  });

/**
 * The button is held at the bottom in the same way as on the plan's start screen: flexGrow on the
 * container and an automatic margin on the button. Both are needed, since without the growth there
 * is no free height to take up. The link button's margin is nested for the button component and so
 * lies outside the sheet.
 */
const linkDeviceScreenStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    buttonContainer: { marginTop: 'auto', paddingTop: 20 * scale },
    container: { flexGrow: 1 },
    header: { color: colorScheme.black, textAlign: 'center' },
    headerImage: { borderRadius: 10 * scale, height: 200 * scale, marginBottom: 20 * scale, width: '100%' },
  }),
  linkButton: { container: { marginBottom: 10 * scale } },
});

/**
 * Each call runs all the builders again and returns new objects, so keep the result for as long as
 * the theme stays the same. The keys are what components look their styles up by, and renaming one
 * breaks those lookups.
 */
export const planStyles = (theme: Theme) => ({
  actionPlan: actionPlanStyles(theme),
  actionPlanActivityCommon: actionPlanActivityCommonStyles(theme),
  actionPlanActivityLink: actionPlanActivityLinkStyles(theme),
  actionPlanCard: actionPlanCardStyles(theme),
  actionPlanCarouselCard: actionPlanCarouselCardStyles(theme),
  actionPlanChallenge: actionPlanChallengeStyles(),
  actionPlanChallengeContent: actionPlanChallengeContentStyles(theme),
  actionPlanMealPlan: actionPlanMealPlanStyles(),
  actionPlanMealPlanContent: actionPlanMealPlanContentStyles(theme),
  actionPlanRateActivity: actionPlanRateActivityStyles(theme),
  actionPlanRatePlan: actionPlanRatePlanStyles(theme),
  actionPlanRewardBadgeAlert: actionPlanRewardBadgeAlertStyles(theme),
  actionPlansLanding: actionPlansLandingStyles(theme),
  actionPlansModule: actionPlansModuleStyles(theme),
  actionPlanStart: actionPlanStartStyles(theme),
  actionPlanStep: actionPlanStepStyles(),
  activeActionPlan: activeActionPlanStyles(theme),
  challengeRewardsTooltip: challengeRewardsTooltipStyles(theme),
  linkDeviceScreen: linkDeviceScreenStyles(theme),
  stepSummaryCard: stepSummaryCardStyles(theme),
});
