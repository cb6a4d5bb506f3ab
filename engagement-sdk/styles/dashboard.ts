/*
 * Builds the style sheets of the dashboard and its cards as plain objects. Functions whose sheets
 * depend on the app's colors take the palette and pick out their own branch of it; the others take
 * nothing. Calls share no state except the page margin, which is measured once when the module
 * loads, so a later rotation does not change it.
 */
import { shadowStyles } from '@components';
import { Dimensions, type TextStyle, type ViewStyle } from 'react-native';

import type { SdkColors } from './colors';

/** What a page of the area leaves free on both sides. */
const PAGE_MARGIN = Dimensions.get('window').width * 0.05;

/**
 * Ties a sheet to an exact set of entry names, so a missing or misspelt one fails to compile.
 * Styles are for views unless a second argument says otherwise.
 */
type Sheet<Entry extends string, Style = ViewStyle> = Record<Entry, Style>;

const centered: ViewStyle = { alignItems: 'center', justifyContent: 'center' };

/**
 * The radius of 20 is half of the 40 by 40 box, which makes a circle; a new size needs a new
 * radius and the same size in the outer container.
 */
export const scrollToTop = ({
  dashboard,
}: SdkColors): Sheet<'innerContainer' | 'outerContainer'> & Sheet<'icon', TextStyle> => ({
  icon: { color: 'white' },
  innerContainer: {
    ...centered,
    backgroundColor: dashboard.scrollToTopBackgroundColor,
    borderRadius: 20,
    height: 40,
    width: 40,
  },
  outerContainer: { alignSelf: 'flex-end', height: 40, marginBottom: 20, marginRight: 30, width: 40 },
});

/**
 * On a window 400 wide the side padding comes to 400 × 0.05 = 20.
 */
export const rootContainer = ({ common }: SdkColors): Sheet<'contentContainer' | 'rootContainer'> => ({
  contentContainer: { paddingBottom: 0, paddingHorizontal: PAGE_MARGIN, paddingTop: 20 },
  rootContainer: { backgroundColor: common.rootContainer.backgroundColor, flex: 1 },
});

export const dashboard = (): Sheet<'container'> => ({ container: { gap: 30, paddingBottom: 30 } });

export const manageMyHealthHeader = ({
  questionnaire: { headerImage },
}: SdkColors): Sheet<'headerContainer'> & Sheet<'title', TextStyle> => ({
  headerContainer: {
    shadowColor: headerImage.shadowColor,
    shadowOffset: { height: 2, width: 0 },
    shadowOpacity: 0.26,
    shadowRadius: 6,
  },
  title: { color: headerImage.title, flexGrow: 3, fontSize: 18, letterSpacing: 0.07, lineHeight: 24 },
});

export const dentalHealthAssessment = (colors: SdkColors) => ({
  // The words go under the picture when both do not fit side by side.
  background: {
    alignItems: 'center',
    borderRadius: 10,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 20,
    padding: 25,
  } as const,
  button: { small: { container: { alignSelf: 'flex-start', margin: 0, paddingHorizontal: 22 } } } as const,
  container: { gap: 12 },
  contentContainer: { alignItems: 'flex-start', flexBasis: 200, flexGrow: 1, flexShrink: 1 } as const,
  icon: { flexShrink: 0 },
  questionsAboutOralHealthText: { color: colors.dashboard.dentalHealthAssessment.text, marginBottom: 14 },
});

export const dentalHealthRiskAssessmentCard = (colors: SdkColors) => {
  const text: TextStyle = { color: colors.dashboard.dentalHealthAssessment.text, textAlign: 'center' };
  // The padding sits on the gradient and not on the card, so the color can reach the card's edges.
  // Entries after the shadowStyles spread win over the same keys in it.
  return {
    assessmentButton: { container: { marginBottom: 15 }, text: { paddingBottom: 1 } },
    assessmentTitle: { ...text, marginBottom: 10 },
    cardContainer: { ...shadowStyles(colors.common.shadowColorSchema), overflow: 'hidden', padding: 0 } as const,
    container: { gap: 12 },
    dentalHealthDescription: { ...text, marginBottom: 20 },
    gradient: { padding: 20 },
  };
};

export const interestCard = (): Sheet<'interestsIntro'> => ({ interestsIntro: { marginHorizontal: 0 } });
