/*
 * Builds the style sheets of the landing screen, its welcome drawer and the enlarged card from the
 * theme, so that colours and spacing follow it.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * Spacing is multiplied by the theme's scale: at a scale of 1.5 the 16 of paddingTop becomes 24.
 */
export const healthPassLandingStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    screen: { backgroundColor: colorScheme.white, flex: 1 },
    content: { paddingTop: 16 * scale, rowGap: 14 * scale },
    loading: { marginVertical: 60 * scale },
    muted: { color: colorScheme.darkGray },
    drawerNote: { color: colorScheme.darkGray, marginTop: 14 * scale },
  });

export const welcomeDrawerStyles = ({ scale }: Theme) =>
  StyleSheet.create({ body: { rowGap: 16 * scale }, picture: { alignSelf: 'center' } });

/**
 * The close button's minimum size is not scaled, so a small scale cannot shrink it below
 * MIN_TOUCH_TARGET.
 */
export const zoomableHealthPassStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    close: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: MIN_TOUCH_TARGET,
      minWidth: MIN_TOUCH_TARGET,
      alignSelf: 'flex-end',
      margin: 10 * scale,
    },
    closeIcon: { color: colorScheme.white, height: 28 * scale, width: 28 * scale },
    body: { flex: 1, paddingBottom: 40 * scale, paddingHorizontal: layout.paddingHorizontal, rowGap: 24 * scale },
    image: { flex: 1 },
  });
