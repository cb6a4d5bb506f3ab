import { FontFamily, shadowStyles } from '@components';
import { Dimensions, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';

import { system } from '@platform/system';

import type { SdkColors } from './colors';
import { IS_TABLET, SCALE_FACTOR as s } from './layout';

type Views<Entry extends string> = Record<Entry, ViewStyle>;
type Texts<Entry extends string> = Record<Entry, TextStyle>;

const row: ViewStyle = { flexDirection: 'row' };
const banner = (minHeight: number): ViewStyle => ({ marginBottom: 20, minHeight });

/** The cards of the questionnaires. Their pictures keep the tint that makes the white texts legible. */
export const questionnaire = (): Views<
  'apiReloadButtonContainer' | 'dashBoardCardButtonSize' | 'dashboardCard' | 'picture' | 'rootContainer'
> &
  Texts<'dashBoardCardText' | 'dashBoardCardTitle'> => ({
  apiReloadButtonContainer: { marginTop: 10 },
  dashBoardCardButtonSize: { alignItems: 'center', minWidth: 10, width: 'auto' },
  dashBoardCardText: { fontSize: 16, lineHeight: 22, width: '62%' },
  dashBoardCardTitle: { fontSize: 20, fontWeight: 'bold', lineHeight: 26, width: '70%' },
  dashboardCard: row,
  // Not wider than the card.
  picture: { width: '100%' },
  rootContainer: { gap: 20, minHeight: 280 },
});

export const welcomeView = ({
  actionPlans,
  common,
}: SdkColors): Views<
  | 'apiReloadButtonContainer'
  | 'bodyContainer'
  | 'button'
  | 'buttonContainer'
  | 'contentContainer'
  | 'estimatedTimeAndIncentives'
  | 'getQuestionsErrorBanner'
  | 'headerContainer'
  | 'overlay'
  | 'preferenceErrorBanner'
  | 'rootContainer'
  | 'scrollViewContainer'
> &
  Texts<'bulletStyles' | 'contentText' | 'subContentStyle' | 'title'> & { imageContainer: ImageStyle } => {
  const { title: color } = common.header;
  const { background } = actionPlans.headerImage;
  return {
    apiReloadButtonContainer: { marginTop: 10 },
    bodyContainer: { gap: 12, paddingBottom: 30, paddingTop: 12 },
    bulletStyles: { color, fontSize: 6 },
    button: { ...row, alignItems: 'center', justifyContent: 'center', paddingTop: 12 },
    buttonContainer: { ...row, margin: 0 },
    contentContainer: { ...row, alignSelf: 'center', width: '92%' },
    contentText: { color, fontSize: 16, letterSpacing: 0.07, lineHeight: 22 },
    estimatedTimeAndIncentives: { marginBottom: 20 },
    getQuestionsErrorBanner: banner(110),
    headerContainer: { paddingTop: 20 },
    imageContainer: { height: '100%', position: 'absolute', width: '100%' },
    // The picture is the editors' own, and may be light.
    overlay: { backgroundColor: `${background}D9`, flexGrow: 1 },
    preferenceErrorBanner: banner(110),
    rootContainer: { backgroundColor: background, flex: 1 },
    scrollViewContainer: { flexGrow: 1 },
    subContentStyle: { color, fontFamily: FontFamily.SFProDisplayLight, paddingHorizontal: 39, textAlign: 'center' },
    title: { color, fontFamily: FontFamily.SFProDisplayLight, paddingHorizontal: 39, textAlign: 'center' },
  };
};

export const adaGinaScreen = ({
  questionnaire: { adaGinaColors },
}: SdkColors): Views<
  'bulletViewStyle' | 'buttonSize' | 'buttonsContainer' | 'contentContainer' | 'errorBannerContainer'
> &
  Texts<'bulletText' | 'bulletWeight' | 'contentText' | 'title'> & { mainContainer: ViewStyle } => ({
  bulletText: { color: adaGinaColors.bulletTextColor, fontSize: 16 },
  bulletViewStyle: { width: '90%' },
  bulletWeight: { color: adaGinaColors.bulletTextColor, fontSize: 6 },
  buttonSize: { alignSelf: 'center', borderRadius: 25, width: '85%' },
  buttonsContainer: { gap: 6, paddingTop: 20 },
  contentContainer: { marginBottom: -8, marginTop: system.isAndroid ? -5 : 0 },
  contentText: { color: adaGinaColors.textColor, fontSize: 16 },
  errorBannerContainer: { marginBottom: 30, top: 30 },
  mainContainer: { gap: 20 },
  title: { color: adaGinaColors.titleColor, flexDirection: 'row', flexGrow: 3 },
});

export const questionnaireCategoryList = ({
  questionnaire: { calendarViewColors, category },
}: SdkColors): Views<'cardText' | 'categoryContainer' | 'categoryErrorBanner' | 'categoryLeftSection'> &
  Texts<'categoryHeader' | 'categoryTitle' | 'iconStyle'> & { categoryImage: ImageStyle } => {
  const text: TextStyle = {
    color: calendarViewColors.textColor,
    fontFamily: FontFamily.SFProTextSemibold,
    fontSize: 16,
    lineHeight: 20,
  };
  return {
    cardText: { borderRadius: 10, marginBottom: 12 },
    categoryContainer: { padding: 20 },
    categoryErrorBanner: banner(110),
    categoryHeader: { ...text, marginBottom: 16 },
    categoryImage: { borderRadius: 6, height: 42, width: 42 },
    categoryLeftSection: { ...row, alignItems: 'center', gap: 12 },
    categoryTitle: { ...text, flexShrink: 1 },
    iconStyle: { color: category.checkMarkColor, fontSize: 20, width: 'auto' },
  };
};

export const questionnaireCategoryHeader = ({
  questionnaire: { category },
}: SdkColors): Views<'estimatedTimeAndIncentives' | 'headerContainer' | 'horizontalContainer' | 'mainContainer'> &
  Texts<'headerDescription' | 'headerTitle'> & { backgroundImage: ViewStyle; picture: ImageStyle } => ({
  // With large text it grows.
  backgroundImage: { minHeight: 340 * s, width: Dimensions.get('window').width },
  estimatedTimeAndIncentives: { flexGrow: 0.5, justifyContent: 'center' },
  headerContainer: { flexGrow: 1 },
  headerDescription: {
    color: category.textColor,
    fontFamily: FontFamily.SFProTextRegular,
    lineHeight: 20 * s,
    marginLeft: 10 * s,
    marginRight: 61 * s,
    marginTop: 8 * s,
  },
  headerTitle: {
    color: category.textColor,
    fontFamily: FontFamily.ComfortaaRegular,
    lineHeight: 32 * s,
    marginLeft: 10 * s,
  },
  horizontalContainer: { flexGrow: 0.5, justifyContent: 'center', marginLeft: 20 * s, paddingTop: 20 * s },
  mainContainer: { height: 'auto', width: '100%' },
  // A picture that comes with the app would keep its own size.
  picture: { height: '100%', width: '100%' },
});

export const estimatedTimeAndIncentives = ({
  common,
  questionnaire: { category, headerImage },
}: SdkColors): Views<
  'columnAlign' | 'estimatedImage' | 'incentiveCardView' | 'incentiveHorizontalContainer' | 'incentiveImage'
> &
  Texts<'estimatedTitle' | 'estimatedValue' | 'title' | 'value'> => {
  const title = { color: headerImage.title, fontSize: 13 * s, lineHeight: 17 * s };
  const value = { color: headerImage.title, fontSize: 18 * s, lineHeight: 23 * s };
  return {
    columnAlign: { flexShrink: 1 },
    estimatedImage: { marginTop: IS_TABLET ? 8 : 0 },
    estimatedTitle: title,
    estimatedValue: { ...value, fontWeight: '600' },
    incentiveCardView: {
      ...row,
      ...shadowStyles(common.shadowColorSchema),
      alignContent: 'center',
      alignItems: 'center',
      backgroundColor: category.textColor,
      borderRadius: 8,
      columnGap: 12,
      flexWrap: 'wrap',
      marginBottom: 15 * s,
      marginHorizontal: 24 * s,
      marginTop: 30 * s,
      minHeight: 100 * s,
      padding: 12 * s,
      rowGap: 12,
      shadowRadius: 8,
    },
    // Half the row, or with large text all of it.
    incentiveHorizontalContainer: { ...row, alignItems: 'center', flexBasis: 120, flexGrow: 1, gap: 10 },
    incentiveImage: { marginLeft: IS_TABLET ? 20 * s : 6, marginTop: IS_TABLET ? 16 * s : 9 },
    title,
    value: { ...value, fontWeight: system.isIOS ? '600' : 'bold' },
  };
};

export const talkToNurseView = ({
  questionnaire: { nurseLineViewColors },
}: SdkColors): Views<'closeButton'> & Texts<'titleText' | 'tooltipBody' | 'tooltipHeader'> => ({
  closeButton: { top: 20 },
  titleText: {
    color: nurseLineViewColors.textColor,
    fontFamily: FontFamily.SFProTextSemibold,
    fontSize: 20,
    letterSpacing: 0.07,
    lineHeight: 26,
  },
  tooltipBody: {
    color: nurseLineViewColors.bodyTextColor,
    fontFamily: FontFamily.SFProTextSemibold,
    fontSize: 16,
    marginLeft: 50,
  },
  tooltipHeader: { fontSize: 17, fontWeight: 'normal', lineHeight: 25, marginLeft: 50 },
});

export const nurseHelpLineLink = ({
  common,
  questionnaire: { welcomeViewColors },
}: SdkColors): Views<'linkContainer' | 'welcomeLinkContainer'> & Texts<'linkColor' | 'welcomeLinkColor'> => ({
  linkColor: { color: common.header.title },
  linkContainer: { alignSelf: 'center', paddingTop: 15 },
  welcomeLinkColor: { color: welcomeViewColors.linkText },
  welcomeLinkContainer: { alignSelf: 'center', paddingTop: 15 },
});

export const digitalQuestionnaireCompletedView = (): Views<
  'AlertMargin' | 'buttonContainer' | 'dateCompletionView' | 'memberDetails' | 'memberInfoView' | 'memberInfoViewMargin'
> &
  Texts<'completedDatesDataView' | 'dateCompletionTitle' | 'description' | 'memberInfoLabel'> => ({
  AlertMargin: { marginVertical: 12 },
  buttonContainer: { paddingTop: 16 },
  completedDatesDataView: { paddingTop: 8 },
  dateCompletionTitle: { fontSize: 13, letterSpacing: 1.35, textTransform: 'uppercase' },
  dateCompletionView: { backgroundColor: '#F7F7F7', borderRadius: 10, padding: 16 },
  description: { textAlign: 'left' },
  memberDetails: { paddingVertical: 12 },
  memberInfoLabel: { fontWeight: 'bold' },
  memberInfoView: { ...row, columnGap: 8, flexWrap: 'wrap' },
  memberInfoViewMargin: { marginTop: 6 },
});
