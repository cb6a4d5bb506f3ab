/*
 * Turns SdkColors into the styles of the care plan: its cards, start, goals, goal details and
 * completion. Colors come from several areas, not just carePlan: step cards reuse those of
 * actionPlans.progress and the start page the ground of actionPlans.headerImage, so a change there
 * shows here too. The goal details hold styles for HTML content as well, keyed by tag and by class
 * name.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { colorNames } from './colorNames';
import type { SdkColors } from './colors';

/**
 * The goals list and the start page's body apply this themselves. The goals' rootContainer sets
 * its own horizontal and top padding to 0, so the 20 is not added twice.
 */
const PAGE_PADDING = 20;

/**
 * Centers across the column only; children still start at the top, since there is no
 * justifyContent.
 */
const centered: ViewStyle = { alignItems: 'center' };
/**
 * Shared by the start and completion buttons. The const assertion keeps 'center' a literal type,
 * so no cast is needed where it is used.
 */
const buttons = { alignItems: 'center', gap: 12, paddingHorizontal: 20 } as const;
/**
 * Holds nothing but the family, so each style that spreads it still has to give its own color and
 * size.
 */
const regular = { fontFamily: 'SFProText-Regular' } as const;

/**
 * Renames its own area to colors, as the function already bears the name carePlan.
 */
export const carePlan = ({ actionPlans, carePlan: colors, common, deviceIntegration, questionnaire }: SdkColors) => {
  const { article, goal } = colors;
  // Arrow and completed icon both pass goal.goalCompleted, so they always match.
  const stepIcon = (color: string): TextStyle => ({ color, fontSize: 20 });
  // Running text takes article.link, which the defaults set to the body color, while real links
  // take goal.interventionLink, by default the accent. Changing article.link therefore recolors
  // the paragraphs, not the links.
  const articleText: TextStyle = { ...regular, color: article.link, fontSize: 16, lineHeight: 24 };
  // The classStyle keys have to match the class names in the articles letter for letter. Entries
  // with display: 'none' take up no room, whereas hideHeader only changes the text's color and
  // leaves its space. The completion image is a circle: 75 is half of 150.
  return {
    card: { rootContainer: { marginHorizontal: 0 } },
    cards: { gap: 16 },
    carePlanCompleted: {
      buttonsContainer: buttons,
      goalDescription: {
        color: questionnaire.adaGinaColors.titleColor,
        fontFamily: 'SFProText-Medium',
        fontSize: 14,
        marginBottom: 20,
        textAlign: 'center',
      } as TextStyle,
      headerContentWrapper: { ...centered, gap: 12 } as ViewStyle,
      image: { borderRadius: 75, height: 150, width: 150 } as ImageStyle,
      rootContainer: { backgroundColor: goal.backgroundColor, flexGrow: 1, gap: 16, paddingTop: 32 } as ViewStyle,
      subTitle: {
        ...regular,
        color: goal.questionTextColor,
        fontSize: 16,
        lineHeight: 24,
        textAlign: 'center',
      } as TextStyle,
      title: { color: questionnaire.adaGinaColors.titleColor, textAlign: 'center' } as TextStyle,
    },
    carePlanCustomImage: { imageBackgroundImageStyle: { height: 180, width: '100%' } as ImageStyle },
    carePlanGoalDetails: {
      /** The looks of the articles' own classes. */
      classStyle: {
        HwContentHeader: { display: 'none' },
        hideHeader: { color: deviceIntegration.landing.pageBackground },
        hideVideos: { display: 'none' },
      } as Record<string, TextStyle>,
      buttonsContainer: { ...centered, gap: 16, paddingTop: 16 } as ViewStyle,
      customHTMLTagStyles: {
        h1: { ...regular, color: article.heading, fontSize: 26, fontWeight: 'normal', lineHeight: 31 } as TextStyle,
        h2: { color: article.subHeading, fontSize: 21, lineHeight: 27, marginBottom: 10 } as TextStyle,
        h3: {
          color: article.subHeading,
          fontFamily: 'SFProText-Semibold',
          fontSize: 18,
          lineHeight: 24,
          marginVertical: 15,
        } as TextStyle,
        link: { ...regular, color: goal.interventionLink, textDecorationLine: 'none' } as TextStyle,
        text: articleText,
      },
      disbledButton: { buttonContainer: { backgroundColor: goal.inActive }, stretchGuard: { flex: 0 } },
      enabledButton: { stretchGuard: { flex: 0 } },
      rootContainer: { backgroundColor: article.background, flexGrow: 1, gap: 16, padding: 16 } as ViewStyle,
    },
    carePlanGoals: {
      descriptionContainer: { gap: 10 },
      goalsContainer: { backgroundColor: goal.backgroundColor, gap: 16, padding: PAGE_PADDING } as ViewStyle,
      interventionArrow: stepIcon(goal.goalCompleted),
      interventionTitle: { color: colorNames.greyishBrown, flex: 1 } as TextStyle,
      rootContainer: {
        backgroundColor: goal.backgroundColor,
        flexGrow: 1,
        paddingHorizontal: 0,
        paddingTop: 0,
      } as ViewStyle,
      stepContainer: {
        alignItems: 'center',
        backgroundColor: actionPlans.progress.stepCardBackgroundColor,
        borderRadius: 10,
        flexDirection: 'row',
        gap: 14,
        padding: 22,
        shadowColor: actionPlans.progress.stepCardShadowColor,
        shadowOffset: { height: 4, width: 0 },
        shadowOpacity: 0.25,
        shadowRadius: 2,
      } as ViewStyle,
      stepIconCompleted: stepIcon(goal.goalCompleted),
      steps: { gap: 20 },
    },
    carePlanStart: {
      bodyContainer: { gap: 16, paddingHorizontal: PAGE_PADDING } as ViewStyle,
      button: buttons,
      contentText: { color: common.header.title, fontSize: 16, lineHeight: 22, textAlign: 'center' } as TextStyle,
      rootContainer: {
        backgroundColor: actionPlans.headerImage.background,
        flexGrow: 1,
        gap: 44,
        justifyContent: 'center',
        paddingVertical: 32,
      } as ViewStyle,
      title: {
        color: common.header.title,
        fontSize: 32,
        lineHeight: 40,
        textAlign: 'center',
      } as TextStyle,
    },
  };
};
