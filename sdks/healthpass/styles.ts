import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

const centered = { alignItems: 'center', justifyContent: 'center' } as const;
const touchTarget = { ...centered, minHeight: MIN_TOUCH_TARGET, minWidth: MIN_TOUCH_TARGET };

const healthPassLandingStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    screen: { backgroundColor: colorScheme.white, flex: 1 },
    content: { paddingTop: 16 * scale, rowGap: 14 * scale },
    loading: { marginVertical: 60 * scale },
    muted: { color: colorScheme.darkGray },
  });

const healthPassCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    body: { rowGap: 14 * scale },
    header: { alignItems: 'center', columnGap: 12 * scale, flexDirection: 'row', flexWrap: 'wrap' },
    title: { color: colorScheme.primary, flexBasis: 190 * scale, flexGrow: 1, flexShrink: 1 },
    edit: touchTarget,
    editText: { color: colorScheme.primary, textDecorationLine: 'underline' },
  });

const covidHealthPassStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    dose: {
      alignItems: 'center',
      borderTopColor: colorScheme.lighterGray,
      borderTopWidth: 1,
      columnGap: 12 * scale,
      flexDirection: 'row',
      paddingVertical: 10 * scale,
    },
    doseIcon: { color: colorScheme.primary, height: 22 * scale, width: 22 * scale },
    doseText: { flex: 1 },
  });

const userInfoHeaderStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    inverted: {
      alignItems: 'center',
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
  });

const vaccineCardImageContainerStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    row: { columnGap: 12 * scale, flexDirection: 'row' },
    face: { flex: 1, rowGap: 6 * scale },
    tile: {
      ...centered,
      aspectRatio: 1.3,
      backgroundColor: colorScheme.lightestGray,
      borderColor: colorScheme.lightGray,
      borderRadius: 10 * scale,
      borderWidth: 1,
      overflow: 'hidden',
    },
    selected: { borderColor: colorScheme.white, borderWidth: 3 },
    photo: { ...StyleSheet.absoluteFill },
    label: { textAlign: 'center' },
    enlargedLabel: { color: colorScheme.white },
    errorIcon: { color: colorScheme.primary, height: 26 * scale, marginBottom: 4 * scale, width: 26 * scale },
  });

const welcomeDrawerStyles = ({ scale }: Theme) =>
  StyleSheet.create({ body: { rowGap: 16 * scale }, picture: { alignSelf: 'center' } });

const zoomableHealthPassStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    close: { ...touchTarget, alignSelf: 'flex-end', margin: 10 * scale },
    closeIcon: { color: colorScheme.white, height: 28 * scale, width: 28 * scale },
    body: { flex: 1, paddingBottom: 40 * scale, paddingHorizontal: layout.paddingHorizontal, rowGap: 24 * scale },
    image: { flex: 1 },
  });

const editHealthPassStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    toggleRow: {
      alignItems: 'center',
      borderBottomColor: colorScheme.lightGray,
      borderBottomWidth: 1,
      columnGap: 12 * scale,
      flexDirection: 'row',
      minHeight: 60 * scale,
      paddingBottom: 10 * scale,
    },
    toggleLabel: { flex: 1 },
    loading: { ...StyleSheet.absoluteFill, ...centered, pointerEvents: 'none' },
  });

const reviewYourPhotoStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    header: {
      alignItems: 'center',
      flexDirection: 'row',
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 12 * scale,
    },
    title: { flex: 1 },
    close: touchTarget,
    closeIcon: { color: colorScheme.primary, height: 28 * scale, width: 28 * scale },
    content: { rowGap: 20 * scale },
    photo: { aspectRatio: 1.1, backgroundColor: colorScheme.lightestGray, borderRadius: 10 * scale, width: '100%' },
    hint: { textAlign: 'center' },
    processing: { ...centered, rowGap: 12 * scale },
  });

const permissionsModalStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    link: { color: colorScheme.primary, textDecorationLine: 'underline' },
    message: { marginBottom: 12 * scale, textAlign: 'center' },
  });

export const defaultStyles = (theme: Theme) => ({
  covidHealthPass: covidHealthPassStyles(theme),
  editHealthPass: editHealthPassStyles(theme),
  healthPassCard: healthPassCardStyles(theme),
  healthPassLanding: healthPassLandingStyles(theme),
  permissionsModal: permissionsModalStyles(theme),
  reviewYourPhoto: reviewYourPhotoStyles(theme),
  userInfoHeader: userInfoHeaderStyles(theme),
  vaccineCardImage: vaccineCardImageContainerStyles(theme),
  welcomeDrawer: welcomeDrawerStyles(theme),
  zoomableHealthPass: zoomableHealthPassStyles(theme),
});

export type HealthPassStyles = ReturnType<typeof defaultStyles>;
