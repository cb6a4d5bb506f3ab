/*
 * Builds the sheets of the program screens, from the dashboard and its tiles to details, hours and
 * guidelines. programSheets prepares the one card they share and returns a function for each
 * sheet, so nothing else is built until its function is called. Page, column and text fragments at
 * the top are used by several sheets as the same objects, so a change to one shows on more than
 * one screen and none may be altered in place.
 */
import { shadowStyles } from '@components';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { colorNames } from './colorNames';
import type { SdkColors } from './colors';

const { bodyText, cirrus, lightGrey, white } = colorNames;

/**
 * Also used with a minus sign by the header image of programDetail, which has to cancel the
 * padding of page.
 */
const PAGE_PADDING = 20;

const page: ViewStyle = { gap: 20, padding: PAGE_PADDING };
const column: ViewStyle = { gap: 12 };
/**
 * Shared by the links of the cancer program and of the patient safety sheet; a color or size set
 * here changes them together.
 */
const linkText: TextStyle = { color: bodyText, fontFamily: 'SFProText-Regular', fontSize: 16 };
/**
 * Also cast to a view style for psBulletList. That holds while it contains nothing but a margin; a
 * text property added here would end up on a view.
 */
const spaced: TextStyle = { marginBottom: 8 };

/** The sheets of the programs' screens, each built when it is first read. */
export const programSheets = ({ common, programs: colors }: SdkColors) => {
  // Built once for each call of programSheets and copied into the guideline subsections and the
  // program tiles.
  const card: ViewStyle = {
    ...shadowStyles(common.shadowColorSchema),
    backgroundColor: white,
    borderRadius: 10,
  };
  return {
    // Empty entries add no style but keep the name, with its type, available to the screen. A flex
    // of 0 on stretchGuard keeps the button from filling the free space.
    cancerProgramStyles: () => ({
      cancerOptionButton: { stretchGuard: { flex: 0 } },
      cancerOptionContainer: { alignItems: 'center', gap: 20 } as ViewStyle,
      cancerOptionSelectList: { rootContainer: { width: '100%' } as ViewStyle },
      comprehensionDetailLink: linkText,
      comprehensionDetailLinksContainer: { marginTop: 4 },
      infoListDescription: {} as TextStyle,
      infoListLink: linkText,
      infoListSubTitle: {} as TextStyle,
      infoListTitle: {} as TextStyle,
      moreTipTitle: {} as TextStyle,
      rootContainer: page,
      subSectionsContainer: column,
      title: {} as TextStyle,
    }),
    // In head only columnGap is set, so a button that wraps below the title gets no extra space
    // above it. viewAllButton takes the rest of its line and pushes its content to the end.
    featuredPrograms: () => ({
      head: {
        alignItems: 'center',
        columnGap: 12,
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-between',
      } as ViewStyle,
      headContainer: { marginBottom: 12 },
      programContainer: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        gap: 12,
        justifyContent: 'space-between',
      } as ViewStyle,
      rootContainer: { backgroundColor: colors.featuredPrograms.rootContainer.backgroundColor } as ViewStyle,
      viewAllButton: { flexGrow: 1, justifyContent: 'flex-end' } as ViewStyle,
    }),
    phgPatientSafetyStyles: () => ({ navigationLinkTitle: linkText, rootContainer: column, title: {} as TextStyle }),
    phgProgramStyles: () => ({
      ageRangeContainer: {} as ViewStyle,
      genderContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 } as ViewStyle,
      guidelineContainer: { gap: 24 },
      guidelineSectionContainer: column,
      guidelineSubsectionContainer: { ...card, padding: 16 } as ViewStyle,
      guidelineTitleContainer: {} as ViewStyle,
      pregnant: {} as ViewStyle,
      psBulletList: spaced as ViewStyle,
      psDescription: spaced,
      psFootnote: spaced,
      psItenContainer: { marginBottom: 10 },
      psTitle: spaced,
      rootContainer: page,
      summary: {} as TextStyle,
      title: {} as TextStyle,
    }),
    // Tiles of 48% stand two to a row, and space-between turns the rest into the gap: in 320 that
    // is 2 × 153.6, leaving 12.8. Only rowGap is set for this reason; a column gap of 14 would
    // need 321.2 and push the second tile to a new row.
    programDashboard: () => ({
      bottomContainer: {
        backgroundColor: colors.programDashboard.bottomContainerBackgroundColor,
        flexGrow: 1,
        gap: 16,
        padding: PAGE_PADDING,
      } as ViewStyle,
      bottomContainerTitle: {} as TextStyle,
      nonPrimaryProgramColumn: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-between',
        rowGap: 14,
      } as ViewStyle,
      nonPrimaryProgramContainer: { width: '48%' } as ViewStyle,
      primaryProgramContainer: { gap: 14 },
      rootContainer: { flexGrow: 1 } as ViewStyle,
      topContainer: {
        backgroundColor: colors.programDashboard.topContainerBackgroundColor,
        gap: 16,
        padding: PAGE_PADDING,
      } as ViewStyle,
      topContainerTitle: {} as TextStyle,
    }),
    // The negative margins let headerImage reach the top and side edges of the padded page. On a
    // page 360 wide it is 320 + 40 = 360 wide and, at 16 to 9, 202.5 high.
    programDetail: () => ({
      drawerContainer: { gap: 16, paddingVertical: 16 },
      headerImage: {
        aspectRatio: 16 / 9,
        backgroundColor: cirrus,
        marginHorizontal: -PAGE_PADDING,
        marginTop: -PAGE_PADDING,
      } as ImageStyle,
      linkButton: {} as ViewStyle,
      linkContainer: { gap: 10 },
      linkRow: { alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: 44 } as ViewStyle,
      linkRowText: { flexShrink: 1 } as TextStyle,
      rootContainer: page,
      sectionContainer: { gap: 8 },
    }),
    programHours: () => ({
      buttonContainer: { alignItems: 'center' } as ViewStyle,
      calloutButtons: { gap: 12 },
      hoursContainer: {
        columnGap: 12,
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-between',
      } as ViewStyle,
      rootContainer: {
        borderColor: lightGrey,
        borderRadius: 10,
        borderWidth: 1,
        flexDirection: 'column',
        gap: 8,
        padding: 16,
      } as ViewStyle,
    }),
    // The picture rounds its own top corners by 10, the radius of the card, and the two must
    // change together. With flexGrow 1 a tile takes up free space along its parent's main axis.
    programTile: () => ({
      container: { ...card, flexGrow: 1 } as ViewStyle,
      image: {
        aspectRatio: 16 / 9,
        backgroundColor: cirrus,
        borderTopLeftRadius: 10,
        borderTopRightRadius: 10,
        width: '100%',
      } as ImageStyle,
      text: { gap: 6, padding: 12 },
    }),
  };
};
