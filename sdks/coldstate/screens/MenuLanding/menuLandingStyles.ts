/*
 * Builds the styles shared by the menu and the member list, and the dot that the unavailable
 * screen reuses.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * A plain object, so that callers can spread it into a style of their own. The radius is half the
 * side, which makes a circle: 24 wide with a radius of 12 at a scale of 1.5.
 */
export const notificationDot = ({ colorScheme, scale }: Theme) => ({
  backgroundColor: colorScheme.dataVis7,
  borderRadius: 8 * scale,
  height: 16 * scale,
  width: 16 * scale,
});

export function menuLandingStyles(theme: Theme) {
  const { colorScheme, layout, scale } = theme;
  const { paddingHorizontal } = layout;
  // `sectionHeader` stays outside `StyleSheet.create` because it nests two styles, which
  // `SubsectionHeader` receives as one prop.
  return {
    ...StyleSheet.create({
      accounts: { paddingHorizontal },
      endIcon: { color: colorScheme.white, height: 18 * scale, width: 18 * scale },
      icon: { color: colorScheme.white, height: 22 * scale, width: 22 * scale },
      label: { color: colorScheme.white, flex: 1 },
      notification: notificationDot(theme),
      row: {
        alignItems: 'center',
        flexDirection: 'row',
        gap: 14 * scale,
        minHeight: 50 * scale,
        paddingHorizontal,
        paddingVertical: 8 * scale,
      },
    }),
    sectionHeader: {
      container: {
        backgroundColor: 'rgba(0, 0, 0, 0.18)',
        minHeight: 36 * scale,
        paddingHorizontal,
        paddingVertical: 8 * scale,
      },
      headerText: { color: colorScheme.white },
    },
  };
}
