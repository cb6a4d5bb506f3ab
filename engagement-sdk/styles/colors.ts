/*
 * Gives every area of the wellness screens its colors and lets a brand color replace one of them.
 * Short aliases are drawn from the component library's palette and from colorNames, and the
 * default object hands them out by area. The style functions take the outcome as SdkColors and
 * read the parts they need, some from several areas. The brand override names a single path,
 * common.header.backgroundColor; dashboard.header, for one, keeps its default. With no secondary
 * color there is nothing to override and the defaults apply.
 */
import { fendraNativeGenericColors as palette, merge } from '@components';

import { legibleColor } from '@ui';

import { colorNames } from './colorNames';

/**
 * Neutral tones: veil serves mostly as the ground behind white cards, lightGrey as borders,
 * dividers and shadows, and platinum as what is inactive or still remaining, such as badgeProgRem.
 * Texts on the dark grounds use white, so those grounds have to stay dark.
 */
const { bodyText, graniteGray, lightGrey, platinum, veil, white } = colorNames;
/**
 * Renamed by the part they play below. accent colors links and small icons, primary fills buttons,
 * selected slots and dots, title is for headings and for the ground of headers, and night lies
 * behind pictures and banners. Pointing an alias at another palette entry changes all areas that
 * use it at once.
 */
const { currentValue: accent, emphasizedText: title, primary, utilityMidnightBlue: night } = palette;

/**
 * Marks completion in three areas: action plan steps, care plan goals and the questionnaire's
 * check mark. The milestone card's completionNotice has a color of its own and does not follow
 * this one.
 */
const done = palette.dataVisualizationForestGreen;

/**
 * Used for the action plans; the questionnaire defines its own headerImage further down. The care
 * plan's start page also takes this background and sets its texts in common.header.title, which is
 * white, so a light background here would make them unreadable.
 */
const headerImage = { background: night, bar: accent, headerIcon: white, headerText: white };

/**
 * Spread into both article and goal, which then add their own keys. A key added here reaches both,
 * and one that is repeated after the spread wins for that part only. link is the body color here;
 * the goal's interventionLink carries the accent.
 */
const carePlanTexts = { heading: title, link: bodyText, subHeading: bodyText };

/** The colors of the wellness screens, by area. */
export const defaultSdkColors = {
  actionPlans: {
    challenge: { daySectionHeader: accent },
    headerCard: { iconContainerBackgroundColor: primary },
    headerImage,
    progress: {
      backgroundColor: veil,
      stepCardBackgroundColor: white,
      stepCardIconCompleted: done,
      stepCardIconInProgress: primary,
      stepCardIconLocked: graniteGray,
      stepCardShadowColor: lightGrey,
      yourDevicesIcon: accent,
    },
    rateActivity: { accomplishment: { header: title } },
    setup: { description: bodyText, title },
    step: { action: accent, border: lightGrey },
  },
  actionPlansCarousel: {
    activeDot: primary,
    inactiveDot: white,
    inactiveDotBorderColor: primary,
    menuIcon: accent,
  },
  badges: {
    badgeCard: { backgroundColor: white },
    badgeCardBottom: { borderBottomColor: lightGrey },
    badgeProg: { borderBottomColor: primary },
    badgeProgRem: { borderBottomColor: platinum },
    footerProgres: { color: accent },
    headSeperator: { borderBottomColor: lightGrey },
    rootContainer: { backgroundColor: veil },
  },
  carePlan: {
    article: { ...carePlanTexts, background: white },
    goal: {
      ...carePlanTexts,
      backgroundColor: veil,
      goalCompleted: done,
      imageBackground: night,
      inActive: platinum,
      interventionLink: accent,
      questionTextColor: bodyText,
    },
  },
  common: {
    header: { backgroundColor: title, title: white },
    links: accent,
    rootContainer: { backgroundColor: veil },
    shadowColorSchema: { shadow: lightGrey },
  },
  cpcc: {
    calendarBorderColor: lightGrey,
    defaultBackgroundColor: white,
    descriptionTextColor: graniteGray,
    highLightedBackgrounColor: veil,
    moreTextColor: accent,
    noteTextColor: graniteGray,
    selectedSlotBackgroundColor: primary,
    slotBorderColor: primary,
    slotTextColor: accent,
    subHeaderTextColor: bodyText,
    textColor: bodyText,
    titleTextColor: title,
  },
  dashboard: {
    dentalHealthAssessment: {
      gradientEnd: palette.utilityDarkSlateBlue,
      gradientStart: night,
      icon: white,
      text: white,
    },
    dentalHealthRiskAssessmentCard: { gradientEnd: palette.dataVisulaizationPurple, gradientStart: title },
    descriptionLink: accent,
    header: { backgroundColor: title },
    healthNews: {
      healthNewsRecipe: { nutritionInformationTitleIcon: { color: accent } },
      topicLandingPage: { mediaCardTitle: { color: bodyText } },
    },
    scrollToTopBackgroundColor: primary,
  },
  dateRangeSelectorMode: { enabledCaret: { color: accent } },
  deviceIntegration: { landing: { pageBackground: veil } },
  healthNews: { newsFeedHeaderCardTitle: { color: bodyText } },
  postAssessment: {
    assessment: {
      dividerColor: lightGrey,
      footerBackground: night,
      headerBackground: white,
      headerTextColor: title,
    },
  },
  programs: {
    featuredPrograms: { rootContainer: { backgroundColor: veil } },
    programDashboard: { bottomContainerBackgroundColor: veil, topContainerBackgroundColor: white },
  },
  questionnaire: {
    adaGinaColors: { bulletTextColor: bodyText, textColor: bodyText, titleColor: title },
    banner: { error: palette.dataVisulaizationRed },
    calendarViewColors: { borderColor: graniteGray, questionTextColor: bodyText, textColor: bodyText },
    category: { checkMarkColor: done, textColor: white },
    digitalQuestionnaireAutoSave: { lastSavedText: bodyText },
    digitalQuestionnaireDynamicContent: { contentText: bodyText },
    digitalQuestionnaireProgressBarColors: { progressText: white },
    digitalQuestionnaireScrollButton: { icon: white },
    headerImage: { background: night, shadowColor: lightGrey, title: bodyText },
    inputUIColors: { textAreaColor: white },
    nurseLineViewColors: { bodyTextColor: bodyText, textColor: title },
    questionNavigationColors: { drawerBodyColor: bodyText, drawerTitleColor: title },
    welcomeViewColors: { linkText: accent },
  },
  rewards: {
    activityCard: { text: bodyText },
    collectRewardsPoints: {
      allMilestoneCompleted: { backgroundColor: palette.dataVisulaizationAqua },
      howToEarnContainer: { backgroundColor: white },
    },
    disclaimer: { caption: graniteGray },
    earnRewards: { backgroundColor: veil, benefitsRewardHub: { card: { backgroundColor: white } } },
    gatekeeperCard: {
      activityButton: { color: white },
      activityButtonContainer: { backgroundColor: primary },
      commonFontColor: bodyText,
      gatekeeperContainer: { backgroundColor: white },
      icon: { color: white },
      iconWrapper: { backgroundColor: primary },
    },
    howToEarnRewadsPoints: {
      bottomContainer: { backgroundColor: veil },
      sortContainer: { borderBottomColor: lightGrey },
      topContainer: { backgroundColor: white, borderBottomColor: lightGrey },
    },
    milestoneCard: { completionNotice: { color: '#0b6f06' }, rootContainer: { backgroundColor: white } },
    rewardItem: { header: title },
  },
  stepConversion: { activityContainer: veil },
};

/**
 * Derived from the defaults, so the two cannot drift apart: a new key is at once available to the
 * style functions, and a removed or renamed one stops those that read it from compiling.
 */
export type SdkColors = typeof defaultSdkColors;

/** The brand's secondary color becomes the header's ground, dark enough for the white title. */
export const getSdkColors = (secondary?: string): SdkColors =>
  merge(defaultSdkColors, secondary ? { common: { header: { backgroundColor: legibleColor(secondary) } } } : undefined);
