/*
 * Builds the styles of the landing screen and its new plan card from the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * The icon is small, but its container has the minimum touch size and lies over the card's top
 * right corner. The label's right margin keeps the heading clear of it.
 */
export const benefitsLandingStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    closeIcon: { color: colorScheme.darkGray, height: 20 * scale, width: 20 * scale },
    closeIconContainer: {
      alignItems: 'center',
      height: MIN_TOUCH_TARGET,
      justifyContent: 'center',
      position: 'absolute',
      right: 0,
      top: 0,
      width: MIN_TOUCH_TARGET,
    },
    heading: { color: colorScheme.utility1, marginBottom: 16 * scale },
    label: { marginRight: 24 * scale },
  });
