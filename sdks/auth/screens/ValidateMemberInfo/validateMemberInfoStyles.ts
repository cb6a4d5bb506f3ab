/*
 * Builds the member form's style sheet from the theme, multiplying margins, gaps and the corner
 * radius by its scale while the touch target keeps its fixed minimum. The photo's height follows
 * its width: at 351 wide it is 229 high.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

export const validateMemberInfoStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    scanLink: { marginBottom: 15 * scale },
    tooltip: {
      alignItems: 'center',
      justifyContent: 'center',
      marginRight: -10 * scale,
      minHeight: MIN_TOUCH_TARGET,
      minWidth: MIN_TOUCH_TARGET,
    },
    signInRow: {
      alignItems: 'center',
      columnGap: 6 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
    },
    sampleCard: { marginVertical: 20 * scale },
    photo: {
      aspectRatio: 351 / 229,
      backgroundColor: colorScheme.lighterGray,
      borderRadius: 12 * scale,
      marginVertical: 20 * scale,
      width: '100%',
    },
  });
