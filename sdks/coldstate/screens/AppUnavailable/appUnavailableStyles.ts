/*
 * Builds the styles of the unavailable screen and its header buttons, with white text and icons on
 * the cold-state menu's background colour. The update dot takes its shape from `notificationDot`,
 * which the menu rows use too, so a change there shows in both places.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

import { notificationDot } from '../MenuLanding/menuLandingStyles';

export function appUnavailableStyles(theme: Theme) {
  const { colorScheme, layout, scale } = theme;
  const { white } = colorScheme;
  // `flexGrow: 1` stretches the content to at least the height of the scroll view, which gives
  // `space-between` room to push the actions to the bottom; taller content still scrolls. Header
  // buttons and their text may shrink, so a long label wraps before it crowds out its neighbour.
  // At a scale of 1 the dot is 16 wide and hangs 4 past the icon's top and right edges.
  return StyleSheet.create({
    appVersionText: { color: white, marginTop: 8 * scale, textAlign: 'center' },
    container: { backgroundColor: colorScheme.coldState.menu.background, flex: 1 },
    contentContainer: {
      flexGrow: 1,
      gap: 24 * scale,
      justifyContent: 'space-between',
      paddingBottom: 16 * scale,
      paddingHorizontal: layout.paddingHorizontal,
    },
    errorText: { color: white, textAlign: 'center' },
    headerButton: {
      alignItems: 'center',
      flexDirection: 'row',
      flexShrink: 1,
      gap: 8 * scale,
      minHeight: MIN_TOUCH_TARGET,
    },
    headerButtonReverse: { flexDirection: 'row-reverse' },
    headerButtonText: { color: white, flexShrink: 1 },
    headerContainer: { flexDirection: 'row-reverse', justifyContent: 'space-between', paddingTop: 8 * scale },
    headerIcon: { color: white, height: 26 * scale, width: 26 * scale },
    headerNotification: { ...notificationDot(theme), position: 'absolute', right: -4 * scale, top: -4 * scale },
    // The logos are drawn for a light ground.
    logoPlate: {
      backgroundColor: white,
      borderRadius: 20 * scale,
      marginBottom: 44 * scale,
      paddingHorizontal: 24 * scale,
      paddingVertical: 16 * scale,
    },
    mainIcon: { color: white, height: 36 * scale, width: 36 * scale },
    message: { alignItems: 'center', gap: 12 * scale, paddingHorizontal: layout.paddingHorizontal },
    tavrinLogo: { height: 48 * scale, width: 180 * scale },
  });
}
