/*
 * Builds the home screen's style sheets from the theme, with most sizes multiplied by its scale.
 * The top-level keys are the names that components pass to the dashboard context to get their
 * sheet, so renaming one means changing its callers.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { HEADER_GAP } from '../../components/Header/headerStyles';

/**
 * The alerts' side margin cancels the container's padding, so the strips reach both edges: at
 * scale 1.5 that is 30 against -30. Change the two together.
 */
export const homeSheets = ({ colorScheme, scale }: Theme) => ({
  homeScreen: StyleSheet.create({
    screen: { backgroundColor: colorScheme.dashboard.homeScreenBackground, flex: 1 },
    genAiStickyContainer: { left: 0, position: 'absolute', right: 0, top: 0, zIndex: 1 },
    scrollContent: { flexGrow: 1 },
    container: { flexGrow: 1, paddingHorizontal: 20 * scale },
    // Moves up against the header and hands its gap on, so that it takes no room while it is empty.
    pageAlertContainer: {
      backgroundColor: colorScheme.white,
      marginBottom: HEADER_GAP * scale,
      marginHorizontal: -20 * scale,
      marginTop: -HEADER_GAP * scale,
    },
    pageAlertContainerRedesigned: { marginBottom: 0, marginTop: 0 },
  }),
  inAppNotificationsDrawer: StyleSheet.create({
    body: { rowGap: 12 * scale },
    header: { color: colorScheme.secondary },
  }),
  welcomeBanner: StyleSheet.create({
    container: { marginBottom: 20 * scale, rowGap: 6 * scale },
    welcomeMessage: { color: colorScheme.darkGray, textTransform: 'uppercase' },
    memberName: { color: colorScheme.secondary, fontSize: 26 * scale, lineHeight: 32 * scale },
    separator: { backgroundColor: colorScheme.gray, height: 1, marginTop: 10 * scale },
  }),
});
