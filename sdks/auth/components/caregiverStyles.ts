/*
 * Makes the styles of the caregiver screens from the theme. Sizes grow with `scale`, so at 1.5 the
 * illustration is 198 wide and high, while the border stays 1 at any scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const caregiverStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    member: {
      borderBottomColor: colorScheme.lightGray,
      borderBottomWidth: 1,
      gap: 2 * scale,
      marginBottom: 20 * scale,
      paddingBottom: 16 * scale,
    },
    label: { color: colorScheme.darkGray },
    description: { color: colorScheme.darkGray, marginTop: 20 * scale },
    section: { gap: 14 * scale, paddingBottom: 24 * scale, paddingTop: 16 * scale },
    illustration: { alignSelf: 'center', height: 132 * scale, marginBottom: 24 * scale, width: 132 * scale },
  });
