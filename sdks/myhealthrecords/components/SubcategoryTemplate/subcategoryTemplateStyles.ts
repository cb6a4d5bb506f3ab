/*
 * Styles the frame around the records, the member header and the member switch, using the theme's
 * colors, side padding and scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { system } from '@platform/system';

/**
 * At scale 1 the outer margin of 20 and the inner margin of -20 add up to 0, and the inner padding
 * then sets the content 20 lower. When the boundary shows its failure instead, the inner view is
 * gone and the outer 20 remains.
 */
export const subcategoryTemplateStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    screen: { backgroundColor: colorScheme.white, flex: 1 },
    rootContainer: { paddingBottom: 75 * scale, paddingHorizontal: 0, paddingTop: 0 },
    // While the content shows, the two cancel out; a failure keeps its distance from the header.
    errorBoundaryOuter: { marginTop: 20 * scale },
    errorBoundaryInner: { marginTop: -20 * scale, paddingHorizontal: layout.paddingHorizontal, paddingTop: 20 * scale },
    disclaimerText: { color: colorScheme.darkGray, marginTop: 24 * scale },
    bannerText: { marginBottom: 2 * scale },
    // The brand's link color is too light on an alert.
    bannerLink: { color: colorScheme.secondary },
    bannerLinkContainer: { alignSelf: 'flex-start', marginBottom: -12 * scale },
  });

/**
 * React Native's shadow properties used here draw nothing on Android without an elevation, so a
 * bottom border marks the edge there. The zIndex keeps the shadow above the content that follows.
 */
export const userInfoHeaderStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    rootContainer: {
      backgroundColor: colorScheme.white,
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: system.isAndroid ? 1 : 0,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 12 * scale,
      shadowColor: colorScheme.black,
      shadowOffset: { height: 4 * scale, width: 0 },
      shadowOpacity: 0.12,
      shadowRadius: 4 * scale,
      zIndex: 1,
    },
    nameText: { marginBottom: 4 * scale },
    ageInfoContainer: { columnGap: 12 * scale, flexDirection: 'row', flexWrap: 'wrap' },
    dateOfBirthText: { color: colorScheme.darkGray, letterSpacing: 1.4 * scale },
    ageText: { color: colorScheme.darkestGray, letterSpacing: 1.4 * scale, textTransform: 'uppercase' },
  });

export const userToggleStyles = ({ colorScheme }: Theme) => ({
  container: { backgroundColor: colorScheme.white, borderBottomColor: colorScheme.gray },
});
