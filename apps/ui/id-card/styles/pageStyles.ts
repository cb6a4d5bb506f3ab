/*
 * Builds the style sheets for the page frame, the alerts, the member chips and the content of the
 * landing and saved-cards pages. The exports are merged with those of the card and dialog styles
 * into one object, spread last, so a name used there too would replace the other sheet.
 */
import type { StyleFactoryInput } from '@microapps/shell';
import { StyleSheet } from 'react-native';

/**
 * Content is centred and stops growing here: on a screen 1200 wide, 120 stay free on either side.
 */
const PAGE_MAX_WIDTH = 960;

/**
 * Every one of the nested views needs flex: 1. If one lacked it, it would shrink to its content
 * and those inside would have no height to fill.
 */
export const idCardLayout = ({ theme: { colors } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { backgroundColor: colors['Schemes/Surface Container Lowest'], flex: 1 },
    content: { flex: 1 },
    mainContent: { flex: 1 },
  });

export const alertRenderer = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({ container: { gap: dimensions['Spacings/2'], paddingTop: dimensions['Spacings/2'] } });

/**
 * One sheet for both chip selectors, so a change affects the two alike.
 */
const getChips = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    chips: {
      flexDirection: 'row',
      gap: dimensions['Spacings/1'],
      paddingVertical: dimensions['Paddings/Paddings/Cards/8'],
    },
  });
export const memberChipSelector = getChips;
export const patientChipSelector = getChips;

/**
 * The outer container fills the page, while contentContainer limits and centres what scrolls in
 * it. The sign-in button stretches on a phone and is centred elsewhere.
 */
export const coldStateIdCardContent = ({ isMobile, theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { flex: 1 },
    contentContainer: {
      alignSelf: 'center',
      gap: dimensions['Spacings/3'],
      maxWidth: PAGE_MAX_WIDTH,
      paddingBottom: dimensions['Paddings/Page/24'],
      paddingHorizontal: dimensions['Paddings/Paddings/Cards/16'],
      width: '100%',
    },
    signInButtonContainer: {
      alignItems: isMobile ? 'stretch' : 'center',
      gap: dimensions['Spacings/1'],
      paddingTop: dimensions['Spacings/2'],
    },
    signInSubtext: { color: colors['Schemes/On Surface Variant'], textAlign: 'center' },
  });

export const idCardLandingContent = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { flex: 1 },
    contentContainer: {
      alignSelf: 'center',
      gap: dimensions['Spacings/3'],
      maxWidth: PAGE_MAX_WIDTH,
      paddingBottom: dimensions['Spacings/5'],
      paddingHorizontal: dimensions['Paddings/Paddings/Cards/16'],
      paddingTop: dimensions['Paddings/Page/24'],
      width: '100%',
    },
  });

export const idCardHeader = ({ theme: { colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    alert: { marginTop: dimensions['Spacings/1'] },
    container: { gap: dimensions['Spacings/1'] },
    description: { color: colors['Schemes/On Surface Variant'] },
  });

/**
 * The column gap has to be 0 on a phone: two actions of 50% fill the row exactly, and any gap
 * would push the second one onto the next line.
 */
export const idCardList = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    // On a phone two columns, or one for large text.
    action: isMobile ? { width: '50%' } : {},
    actions: {
      alignItems: 'center',
      columnGap: isMobile ? 0 : dimensions['Spacings/1'],
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: isMobile ? 'flex-start' : 'flex-end',
    },
    container: { gap: dimensions['Spacings/2'] },
    wideAction: { width: '100%' },
  });
