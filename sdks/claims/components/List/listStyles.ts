/*
 * Builds the styles of the refine bar and the month list from the theme. The bar's shadow needs
 * both `elevation`, for Android, and the shadow properties, for iOS.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const refineBarStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: {
      backgroundColor: colorScheme.white,
      elevation: 4,
      paddingBottom: 10 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingTop: layout.paddingHorizontal,
      shadowColor: colorScheme.black,
      shadowOffset: { height: 2 * scale, width: 0 },
      shadowOpacity: 0.1,
      shadowRadius: 4 * scale,
      zIndex: 1,
    },
  });

/**
 * `monthHeader` stays outside `StyleSheet.create` because it holds styles by part, not one style.
 */
export const monthListStyles = ({ layout }: Theme) => ({
  monthHeader: { container: { marginBottom: 0, marginTop: 0 } },
  ...StyleSheet.create({
    inlineAlertContainer: { marginHorizontal: layout.paddingHorizontal, marginTop: layout.paddingHorizontal },
  }),
});
