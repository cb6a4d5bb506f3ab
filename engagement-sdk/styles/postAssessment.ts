/*
 * Builds three sheets for the results of an assessment: the main page, the recommendations and the
 * footer. They read the same palette branch, and postAssessment joins them under the names that
 * screens use. Many sizes are multiplied by s, which is 1 up to a window width of 375 and then
 * grows with the square root: at 1500 it is √4 = 2. It is fixed at start-up, so the sheets do not
 * follow a resized window.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import type { SdkColors } from './colors';
import { SCALE_FACTOR as s } from './layout';

type Views<Entry extends string> = Record<Entry, ViewStyle>;
type Texts<Entry extends string> = Record<Entry, TextStyle>;

/**
 * The image is 150 high at s = 1 and 300 at s = 2; 'contain' fits the picture inside without
 * cropping. Gaps and the bottom padding of the root are not scaled.
 */
const postAssessmentStyles = ({
  postAssessment: { assessment },
}: SdkColors): Views<
  | 'headerBackground'
  | 'imageContainer'
  | 'mainContent'
  | 'noRecommendationsContainer'
  | 'retakeAssessmentButtonContainer'
  | 'rootContainer'
> &
  Texts<'headerText' | 'noRecommendationsText' | 'subHeaderText'> & { image: ImageStyle } => ({
  headerBackground: { borderBottomColor: assessment.dividerColor, borderBottomWidth: 1 },
  headerText: { color: assessment.headerTextColor, textAlign: 'center' },
  image: { height: 150 * s, resizeMode: 'contain', width: '100%' },
  imageContainer: { marginBottom: 20 * s, marginTop: 33 * s },
  mainContent: { gap: 12, paddingBottom: 30 * s, paddingHorizontal: 10 * s, paddingTop: 16 * s },
  noRecommendationsContainer: { marginTop: 30 * s },
  noRecommendationsText: { textAlign: 'center' },
  retakeAssessmentButtonContainer: { marginTop: 30 * s },
  rootContainer: { paddingBottom: 20, paddingHorizontal: 20 * s },
  subHeaderText: { textAlign: 'center' },
});

/**
 * Two cards of 48% fill 96% of a row, so a third wraps to the next. They have no flexGrow, so a
 * last card on its own stays at 48%. accordionSection sets both elevation and shadowOpacity to 0,
 * because Android draws its shadow from the first and iOS from the second.
 */
const recommendationsStyles = ({
  postAssessment: { assessment },
}: SdkColors): Views<
  | 'accordianContent'
  | 'accordianHeader'
  | 'accordionSection'
  | 'cardContainer'
  | 'cardInfoContainer'
  | 'viewAllButtonContainer'
> &
  Texts<'cardHeaderText' | 'cardLink' | 'mainContentTitle'> & { cardImage: ImageStyle } => ({
  accordianContent: {
    backgroundColor: assessment.headerBackground,
    borderColor: assessment.dividerColor,
    borderRadius: 10 * s,
    borderWidth: 0.5 * s,
    padding: 8 * s,
  },
  accordianHeader: {
    backgroundColor: 'white',
    borderColor: assessment.dividerColor,
    borderRadius: 10 * s,
    borderWidth: 0.5 * s,
  },
  accordionSection: { elevation: 0, marginTop: 8 * s, shadowOpacity: 0 },
  cardContainer: { flexDirection: 'row', flexWrap: 'wrap' },
  cardHeaderText: { flexShrink: 1 },
  cardImage: { alignSelf: 'center', borderRadius: 10 * s, height: 110 * s, width: 130 * s },
  // Two to a row.
  cardInfoContainer: { flexBasis: '48%', minWidth: '48%', padding: 8 * s },
  cardLink: { color: assessment.headerTextColor, paddingTop: 6, textAlign: 'center' },
  mainContentTitle: { marginTop: 20 * s, textAlign: 'center' },
  viewAllButtonContainer: { paddingTop: 40 * s },
});

/**
 * The text is white whatever the palette, so footerBackground has to be dark enough to read it on.
 */
const footerStyle = ({
  postAssessment: { assessment },
}: SdkColors): Views<'buttonStyle' | 'footerBackground'> & Texts<'footerText'> => ({
  buttonStyle: { paddingTop: 10 * s },
  footerBackground: { backgroundColor: assessment.footerBackground, padding: 20 * s, width: '100%' },
  footerText: { color: 'white', paddingTop: 20 * s, textAlign: 'center' },
});

/** The results of an assessment. */
export const postAssessment = (colors: SdkColors) => ({
  footerStyle: footerStyle(colors),
  postAssessmentStyles: postAssessmentStyles(colors),
  recommendationsStyles: recommendationsStyles(colors),
});
