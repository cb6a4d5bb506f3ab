import { FontFamily } from '@components';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { Dimensions, type TextStyle, type ViewStyle } from 'react-native';

import { createIcon } from '@ui';

import type { SdkColors } from './colors';
import { IS_TABLET, SCALE_FACTOR as s } from './layout';

type Views<Entry extends string> = Record<Entry, ViewStyle>;
type Texts<Entry extends string> = Record<Entry, TextStyle>;

const AlertIcon = createIcon(TriangleAlert);

/** A text that grows with the screen on tablets only. */
const tabletSize = (size: number) => (IS_TABLET ? size * s : size);

const row: ViewStyle = { flexDirection: 'row' };
const buttonSize: ViewStyle = { alignSelf: 'center', borderRadius: 25, width: '85%' };

export const digitalQuestionnaire = (): Views<
  | 'bodyLinkContainer'
  | 'buttonSeperator'
  | 'buttonSize'
  | 'container'
  | 'errorBannerContainer'
  | 'mainContainer'
  | 'navigationContainer'
  | 'questionnaireLoadingErrorStateContainer'
> &
  Texts<'bodyLinkText' | 'noticeText'> => ({
  bodyLinkContainer: { alignItems: 'center', alignSelf: 'center' },
  bodyLinkText: { textAlign: 'center' },
  buttonSeperator: { height: 10 },
  buttonSize,
  container: { flex: 1 },
  errorBannerContainer: { minHeight: 110 },
  mainContainer: { gap: 16, paddingBottom: 90 },
  navigationContainer: { paddingTop: 20 },
  noticeText: { paddingHorizontal: 20, paddingTop: 12 },
  questionnaireLoadingErrorStateContainer: { minHeight: 110 },
});

export const digitalQuestionnaireProgressBar = ({
  questionnaire: { digitalQuestionnaireProgressBarColors: colors },
}: SdkColors): Views<'mainContainer' | 'percentageTextContainer' | 'progressBar' | 'progressBarContainer'> &
  Texts<'progressText'> => {
  const { width } = Dimensions.get('window');
  const height = 18 * s;
  return {
    mainContainer: { height, width },
    percentageTextContainer: { alignItems: 'flex-end', maxWidth: width, position: 'absolute' },
    progressBar: {
      borderBottomLeftRadius: 0,
      borderBottomRightRadius: 10,
      borderTopLeftRadius: 0,
      borderTopRightRadius: 10,
      height,
    },
    progressBarContainer: { borderRadius: 0, height },
    progressText: {
      color: colors.progressText,
      fontFamily: FontFamily.SFProTextSemibold,
      fontSize: tabletSize(12),
      lineHeight: height,
    },
  };
};

export const digitalQuestionnaireLastSaveBanner = ({
  questionnaire: { digitalQuestionnaireAutoSave },
}: SdkColors): Views<'mainContainer'> & Texts<'lastSavedText'> => ({
  lastSavedText: {
    color: digitalQuestionnaireAutoSave.lastSavedText,
    fontFamily: FontFamily.SFProTextRegular,
    fontSize: tabletSize(16),
    fontStyle: 'italic',
    opacity: 0.7,
    paddingLeft: 20,
  },
  mainContainer: { paddingTop: 8 },
});

const dynamicText = ({ questionnaire: { digitalQuestionnaireDynamicContent } }: SdkColors): TextStyle => ({
  color: digitalQuestionnaireDynamicContent.contentText,
  fontFamily: FontFamily.SFProTextSemibold,
  fontSize: tabletSize(14),
  lineHeight: tabletSize(20),
});

export const digitalQuetionniareHeaderContent = (colors: SdkColors): Views<'mainContainer'> & Texts<'headerText'> => ({
  headerText: dynamicText(colors),
  mainContainer: {},
});

export const digitalQuetionniareFooterContent = (colors: SdkColors): Texts<'footerText'> => ({
  footerText: dynamicText(colors),
});

const textArea = ({ questionnaire }: SdkColors): TextStyle => ({
  backgroundColor: questionnaire.inputUIColors.textAreaColor,
  borderColor: questionnaire.calendarViewColors.borderColor,
  borderWidth: 1,
  color: questionnaire.questionNavigationColors.drawerBodyColor,
  fontSize: 17,
  fontWeight: '400',
  height: 250,
  letterSpacing: -0.41,
  lineHeight: 22,
  padding: 10,
});

export const digitalQuestionnaireQuestions = ({
  questionnaire: { calendarViewColors },
}: SdkColors): Views<
  | 'contentContainer'
  | 'groupQuestionHorizontal'
  | 'groupQuestionVertical'
  | 'questionSpacer'
  | 'rootContainer'
  | 'subQuestionHorizontal'
  | 'subQuestionSpacer'
  | 'subQuestionVertical'
> &
  Texts<'displayNote'> => ({
  contentContainer: { gap: 12 },
  displayNote: {
    color: calendarViewColors.textColor,
    fontFamily: FontFamily.SFProTextRegular,
    fontSize: 16,
    letterSpacing: 0.06,
    lineHeight: 22,
  },
  // The questions go under each other when they don't fit.
  groupQuestionHorizontal: { ...row, flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  groupQuestionVertical: {},
  questionSpacer: { height: 28 },
  rootContainer: { paddingTop: 8 },
  subQuestionHorizontal: { flexBasis: 130, flexGrow: 1, gap: 8, marginHorizontal: 4 },
  subQuestionSpacer: { height: 24 },
  subQuestionVertical: { gap: 8 },
});

export const digitalQuestionnaireQuestion = ({ questionnaire: { banner, calendarViewColors } }: SdkColors) => ({
  /** Stands before a question that still has to be answered. */
  AlertIcon,
  alertIconImage: { color: banner.error, height: 24 * s, marginRight: 8, marginTop: 4, width: 24 * s } as const,
  questionTitle: {
    color: calendarViewColors.questionTextColor,
    flexShrink: 1,
    fontSize: 20,
    lineHeight: 26,
  } satisfies TextStyle,
  rootContainer: row,
  subQuestionTitle: { color: calendarViewColors.textColor, flexShrink: 1 } satisfies TextStyle,
});

export const digitalQuestionnaireInput = (colors: SdkColors): Texts<'displayMaxCharLabel' | 'inputTextArea'> => ({
  displayMaxCharLabel: { fontSize: 8, textAlign: 'right', textTransform: 'none' },
  inputTextArea: textArea(colors),
});

export const digitalQuestionnaireInputChoice = (): Views<'choiceSeperator' | 'optionSetContainer'> & Texts<'label'> => {
  const { width } = Dimensions.get('window');
  const scale = width > 375 ? Math.sqrt(width / 375) : 1;
  return {
    choiceSeperator: { height: 15 },
    label: { paddingRight: 42 * scale + 8, paddingTop: 2 },
    optionSetContainer: { paddingTop: 4 },
  };
};

export const digitalQuestionnaireTeachingTopic = (): Views<'nextQuestionSpacer' | 'teachingTopicSpacer'> => ({
  // A field has a distance of its own, which would leave the text below it nearer to the next question.
  nextQuestionSpacer: { height: 24 },
  teachingTopicSpacer: { height: 12 },
});

export const digitalQuestionnaireButtons = (): Views<'buttonSize' | 'buttonView'> => ({
  buttonSize,
  buttonView: { alignItems: 'center' },
});

export const digitalQuestionnaireScrollButton = ({
  questionnaire: { digitalQuestionnaireScrollButton },
}: SdkColors): Views<'floatingButtonStyle' | 'floatingContainer'> & Texts<'icon'> => ({
  floatingButtonStyle: { marginBottom: 10 * s },
  floatingContainer: { alignItems: 'flex-end', bottom: 20, pointerEvents: 'box-none', position: 'absolute', right: 20 },
  icon: { color: digitalQuestionnaireScrollButton.icon },
});

export const questionnaireBottomDrawer = ({
  questionnaire: { questionNavigationColors },
}: SdkColors): Views<'buttonContainer' | 'buttonStretchGuard' | 'closeButton' | 'discardContainer'> &
  Texts<'drawerBodyText' | 'drawerTitleText' | 'tooltipHeader'> => ({
  buttonContainer: { minWidth: '60%' },
  buttonStretchGuard: { alignItems: 'center', borderRadius: 25, flex: 0, marginBottom: 12, maxWidth: '100%' },
  closeButton: { top: 18 },
  discardContainer: { alignItems: 'center' },
  drawerBodyText: {
    color: questionNavigationColors.drawerBodyColor,
    fontFamily: FontFamily.SFProTextRegular,
    fontSize: 16,
    lineHeight: 20,
    marginHorizontal: 20,
    textAlign: 'center',
  },
  drawerTitleText: {
    color: questionNavigationColors.drawerTitleColor,
    fontFamily: FontFamily.SFProTextSemibold,
    fontSize: 20,
    letterSpacing: 0.07,
    lineHeight: 24,
    textAlign: 'center',
  },
  tooltipHeader: { color: questionNavigationColors.drawerTitleColor, fontSize: 30, textAlign: 'center' },
});
