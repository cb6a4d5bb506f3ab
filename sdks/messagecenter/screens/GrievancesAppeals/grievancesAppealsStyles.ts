/*
 * Builds the styles of the grievance and appeal steps from the theme's colours and scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * Distances and icon sizes grow with scale: at 2 the header margin is 32 and the icon 40 by 40.
 * The minimum touch size is used unscaled, so a small scale can't shrink the button below it.
 */
export const grievancesAppealsStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    step: { color: colorScheme.darkGray, marginBottom: 4 * scale },
    header: { marginBottom: 16 * scale },
    infoButton: {
      alignItems: 'center',
      justifyContent: 'center',
      // In line with the arrows of the selects above.
      marginRight: -12 * scale,
      minHeight: MIN_TOUCH_TARGET,
      minWidth: MIN_TOUCH_TARGET,
    },
    infoIcon: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
    answers: { rowGap: 12 * scale },
    disclaimer: { marginBottom: 12 * scale },
  });
