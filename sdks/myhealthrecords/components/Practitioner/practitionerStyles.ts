/*
 * Spaces out the practitioner drawer and its phone and fax rows, scaled by the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

export const practitionerInfoStyles = ({ scale }: Theme) =>
  StyleSheet.create({ practitionerContainer: { paddingBottom: 20 * scale, rowGap: 12 * scale } });

/**
 * A row keeps the minimum touch height even for a plain fax number, and wraps when label and
 * number do not fit side by side.
 */
export const practitionerPhoneStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      columnGap: 10 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      minHeight: MIN_TOUCH_TARGET,
    },
    labelText: { color: colorScheme.darkestGray },
    phone: { color: colorScheme.primary, paddingVertical: 12 * scale },
  });
