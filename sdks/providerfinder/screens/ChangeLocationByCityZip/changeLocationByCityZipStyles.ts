/*
 * Builds the styles of the city or ZIP screen from the theme. Paddings, margins and icon sizes
 * grow with its scale, so at 1.5 the row padding of 10 becomes 15, while the minimum touch height
 * stays unscaled.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

export const changeLocationByCityZipStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    locationItemContainer: {
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      justifyContent: 'center',
      minHeight: MIN_TOUCH_TARGET,
      paddingVertical: 10 * scale,
    },
    recentLocationHeader: { marginTop: 20 * scale },
  }),
  cancelIcon: { color: colorScheme.midDarkGray, height: 18 * scale, width: 18 * scale },
  currentLocationButton: { container: { marginTop: 10 * scale } },
  locationItemText: { color: colorScheme.darkestGray },
});
