import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

const careGapCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: 12 * scale },
    icon: { color: colorScheme.white, height: 40 * scale, width: 40 * scale },
    title: { alignSelf: 'stretch', color: colorScheme.secondary, marginBottom: 0, textAlign: 'center' },
    body: { alignSelf: 'stretch', textAlign: 'center' },
    buttons: { marginTop: 4 * scale, maxWidth: '100%', minWidth: 207 * scale },
  });

const careGapLandingStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.lighterGray },
    header: {
      alignItems: 'center',
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      marginBottom: 8 * scale,
      marginTop: -12 * scale,
    },
    title: { color: colorScheme.secondary },
  });

const careGapMessagesModalStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      backgroundColor: colorScheme.white,
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: StyleSheet.hairlineWidth,
      flexDirection: 'row',
      gap: 14 * scale,
      minHeight: 68 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 14 * scale,
    },
    texts: { flex: 1, gap: 2 * scale },
    text: { color: colorScheme.darkestGray },
    sectionImage: { color: colorScheme.midDarkGray, height: 24 * scale, width: 24 * scale },
    arrow: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
    swipeAction: {
      alignItems: 'center',
      backgroundColor: colorScheme.utility5,
      gap: 4 * scale,
      justifyContent: 'center',
      paddingHorizontal: 20 * scale,
    },
    swipeIcon: { color: colorScheme.secondary, height: 24 * scale, width: 24 * scale },
    swipeText: { color: colorScheme.secondary },
  });

const careGapTabsStyles = ({ colorScheme }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    list: { flexGrow: 1 },
  });

export const defaultStyles = (theme: Theme) => ({
  careGapCard: careGapCardStyles(theme),
  careGapLanding: careGapLandingStyles(theme),
  careGapMessagesModal: careGapMessagesModalStyles(theme),
  careGapTabs: careGapTabsStyles(theme),
});

export type CareGapStyles = ReturnType<typeof defaultStyles>;
