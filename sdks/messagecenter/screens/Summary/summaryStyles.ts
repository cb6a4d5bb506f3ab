import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

const row = { alignItems: 'center', flexDirection: 'row' } as const;

export const summaryStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    header: {
      ...row,
      borderBottomColor: colorScheme.lightGray,
      borderBottomWidth: 1,
      columnGap: 12 * scale,
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 6 * scale,
    },
    headerSort: { ...row, columnGap: 6 * scale, maxWidth: '100%', minHeight: MIN_TOUCH_TARGET },
    sortIcon: { color: colorScheme.primary, height: 18 * scale, width: 18 * scale },
    sortTitle: { color: colorScheme.primary, flexShrink: 1, letterSpacing: 0 },
    footer: {
      borderTopColor: colorScheme.lightGray,
      borderTopWidth: 1,
      paddingHorizontal: layout.paddingHorizontal,
      paddingTop: 12 * scale,
    },
    footerLink: { alignSelf: 'center', marginTop: -8 * scale },
    listedActions: { paddingHorizontal: layout.paddingHorizontal, paddingVertical: 12 * scale },
  });

export const messageStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: {
      ...row,
      backgroundColor: colorScheme.white,
      borderBottomColor: colorScheme.lightGray,
      borderBottomWidth: StyleSheet.hairlineWidth,
    },
    summary: {
      flex: 1,
      justifyContent: 'center',
      minHeight: 76 * scale,
      paddingLeft: layout.paddingHorizontal,
      paddingVertical: 12 * scale,
      rowGap: 4 * scale,
    },
    summaryAlone: { paddingRight: layout.paddingHorizontal },
    line: { ...row, columnGap: 6 * scale },
    wrappedLine: { flexWrap: 'wrap' },
    ownLine: { width: '100%' },
    dot: { backgroundColor: colorScheme.secondary, borderRadius: 4 * scale, height: 8 * scale, width: 8 * scale },
    grow: { flex: 1 },
    secondary: { color: colorScheme.darkGray },
    mark: { color: colorScheme.midDarkGray, height: 16 * scale, width: 16 * scale },
    flagged: { color: colorScheme.secondary },
    more: { alignItems: 'center', alignSelf: 'stretch', justifyContent: 'center', minWidth: MIN_TOUCH_TARGET },
    moreIcon: { color: colorScheme.midDarkGray, height: 20 * scale, width: 20 * scale },
  });

export const swipeableActionStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { flexDirection: 'row' },
    iconContainer: { alignItems: 'center', justifyContent: 'center', rowGap: 4 * scale, width: 75 * scale },
    archive: { backgroundColor: colorScheme.darkerGray },
    inbox: { backgroundColor: colorScheme.darkerGray },
    flag: { backgroundColor: colorScheme.utility1 },
    unflag: { backgroundColor: colorScheme.utility1 },
    delete: { backgroundColor: colorScheme.error },
    icon: { color: colorScheme.white, height: 24 * scale, width: 24 * scale },
    title: { color: colorScheme.white, textAlign: 'center' },
  });

export const drawerFolderStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    folders: { marginBottom: 16 * scale },
    folder: { ...row, columnGap: 14 * scale, minHeight: 48 * scale },
    icon: { color: colorScheme.midDarkGray, height: 28 * scale, width: 28 * scale },
    name: { flex: 1 },
    active: { color: colorScheme.utility1 },
    count: {
      borderRadius: 12 * scale,
      color: colorScheme.darkGray,
      overflow: 'hidden',
      paddingHorizontal: 9 * scale,
      paddingVertical: 2 * scale,
    },
    activeCount: { backgroundColor: colorScheme.utility1, color: colorScheme.white },
  });

export const noMessagesStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      justifyContent: 'center',
      margin: layout.paddingHorizontal,
      minHeight: 270 * scale,
      rowGap: 8 * scale,
    },
    tallContainer: { minHeight: 350 * scale },
    icon: { color: colorScheme.midLightGray, height: 100 * scale, width: 100 * scale },
    text: { textAlign: 'center' },
  });
