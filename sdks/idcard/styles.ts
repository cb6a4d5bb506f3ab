import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

const idCardStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    screen: { backgroundColor: colorScheme.white, flex: 1 },
    content: { paddingTop: 16 * scale, rowGap: 14 * scale },
    indicationRow: {
      alignItems: 'center',
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: 6 * scale,
    },
    muted: { color: colorScheme.darkGray },
    slide: { alignItems: 'center', rowGap: 12 * scale },
    cardBorder: { borderColor: colorScheme.midLightGray, borderRadius: 12 * scale, borderWidth: 1 },
    bannerContainer: { backgroundColor: colorScheme.lightestGray, borderRadius: 12 * scale, padding: 16 * scale },
    closeIconWrapper: {
      alignItems: 'center',
      alignSelf: 'flex-end',
      height: MIN_TOUCH_TARGET,
      justifyContent: 'center',
      margin: layout.paddingHorizontal / 2,
      width: MIN_TOUCH_TARGET,
    },
    closeIcon: { color: colorScheme.primary, height: 28 * scale, width: 28 * scale },
    zoomStage: { alignItems: 'center', flex: 1, justifyContent: 'center', overflow: 'hidden' },
  });

const floatingActionButtonsStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: 10 * scale },
    column: { gap: 10 * scale },
    beside: { flex: 1 },
    action: {
      alignItems: 'center',
      borderColor: colorScheme.midLightGray,
      borderRadius: 12 * scale,
      borderWidth: 1,
      paddingHorizontal: 4 * scale,
      paddingVertical: 12 * scale,
      rowGap: 6 * scale,
    },
    icon: { color: colorScheme.primary, height: 24 * scale, width: 24 * scale },
    label: { color: colorScheme.primary, textAlign: 'center' },
  });

const walletStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'center', rowGap: 10 * scale },
    caption: { color: colorScheme.darkGray, textAlign: 'center' },
    button: {
      alignItems: 'center',
      backgroundColor: colorScheme.black,
      borderRadius: 25 * scale,
      columnGap: 10 * scale,
      flexDirection: 'row',
      minHeight: 50 * scale,
      paddingHorizontal: 24 * scale,
      paddingVertical: 8 * scale,
    },
    label: { color: colorScheme.white, flexShrink: 1 },
  });

const transientIdCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    card: {
      alignSelf: 'stretch',
      borderColor: colorScheme.midLightGray,
      borderRadius: 12 * scale,
      borderWidth: 1,
      overflow: 'hidden',
    },
    header: { backgroundColor: colorScheme.primary, padding: 16 * scale, rowGap: 4 * scale },
    headerText: { color: colorScheme.white },
    row: {
      borderBottomColor: colorScheme.lighterGray,
      borderBottomWidth: 1,
      paddingHorizontal: 16 * scale,
      paddingVertical: 10 * scale,
    },
  });

const sendIdCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    intro: { marginBottom: 20 * scale, marginTop: 10 * scale },
    address: {
      backgroundColor: colorScheme.lightestGray,
      borderRadius: 12 * scale,
      marginBottom: 12 * scale,
      padding: 16 * scale,
      rowGap: 6 * scale,
    },
    link: { color: colorScheme.primary, textDecorationLine: 'underline' },
    buttons: { marginTop: 20 * scale },
  });

const idCardDownloadConfirmationStyles = ({ scale }: Theme) =>
  StyleSheet.create({ body: { rowGap: 12 * scale }, picture: { alignSelf: 'center' } });

const idCardColdStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    banner: {
      alignItems: 'center',
      backgroundColor: colorScheme.lightestGray,
      borderRadius: 12 * scale,
      columnGap: 12 * scale,
      flexDirection: 'row',
      padding: 14 * scale,
    },
    bannerText: { flex: 1, rowGap: 2 * scale },
    icon: { color: colorScheme.primary, height: 24 * scale, width: 24 * scale },
    arrow: { alignItems: 'center', height: MIN_TOUCH_TARGET, justifyContent: 'center', width: MIN_TOUCH_TARGET },
  });

export const defaultStyles = (theme: Theme) => ({
  floatingActionButtons: floatingActionButtonsStyles(theme),
  idCard: idCardStyles(theme),
  idCardCold: idCardColdStyles(theme),
  idCardDownload: idCardDownloadConfirmationStyles(theme),
  sendIdCard: sendIdCardStyles(theme),
  transientCard: transientIdCardStyles(theme),
  wallet: walletStyles(theme),
});

export type IDCardStyles = ReturnType<typeof defaultStyles>;
