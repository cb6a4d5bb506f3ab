/*
 * Turns the theme and the isMobile flag into style sheets for the claims layout with its side
 * navigation, the mobile landing, list rows, billing terms and the EOB email. The factories are
 * independent of one another and keep nothing between calls.
 */
import type { StyleFactoryInput } from '@microapps/shell';
import { StyleSheet } from 'react-native';

const SIDE_NAVIGATION_WIDTH = 256;

/**
 * The content takes the width that the navigation leaves: 1024 of a row 1280 wide. The border lies
 * within the 256, since React Native counts borders as part of the width.
 */
export const claimsLayoutStyles = ({ isMobile, theme: { colors } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { flex: 1, flexDirection: isMobile ? 'column' : 'row' },
    content: { flex: 1 },
    mainContent: { flex: 1 },
    sideNavContainer: {
      borderRightColor: colors['Schemes/Outline Variant'],
      borderRightWidth: 1,
      width: SIDE_NAVIGATION_WIDTH,
    },
  });

/**
 * A padding or margin for one side wins over the general one, so the footer, for instance, has
 * more space above than on its other sides.
 */
export const claimsLandingMobileStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    content: { paddingBottom: dimensions['Spacings/4'] },
    footer: {
      gap: dimensions['Spacings/half'],
      padding: dimensions['Spacings/2'],
      paddingTop: dimensions['Spacings/4'],
    },
    noClaimsCard: {
      flexDirection: 'row',
      gap: dimensions['Spacings/2'],
      margin: dimensions['Spacings/2'],
      marginBottom: 0,
    },
    noClaimsText: { flex: 1, gap: dimensions['Spacings/half'] },
    sectionHeader: {
      gap: dimensions['Spacings/half'],
      padding: dimensions['Spacings/2'],
      paddingBottom: dimensions['Spacings/1'],
      paddingTop: dimensions['Spacings/3'],
    },
  });

/**
 * The minimum height lets a row grow with longer or enlarged text. withIcon must come after row in
 * a style list, because both set paddingStart and the later one wins.
 */
export const listItemStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    divider: { height: 2 },
    pressed: { opacity: 0.7 },
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: dimensions['Spacings/2'],
      minHeight: 56,
      paddingEnd: dimensions['Spacings/2'],
      paddingStart: dimensions['Spacings/3'],
      paddingVertical: dimensions['Spacings/1'],
    },
    title: { flex: 1 },
    withIcon: { paddingStart: dimensions['Spacings/2'] },
  });

export const billingTermsStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({ content: { gap: dimensions['Spacings/1'], padding: dimensions['Spacings/2'] } });

export const billingTermsListStyles = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({ term: { gap: dimensions['Spacings/half'], paddingVertical: dimensions['Spacings/2'] } });

export const eobEmailStyles = () => StyleSheet.create({ emailContainer: { alignSelf: 'stretch' } });
