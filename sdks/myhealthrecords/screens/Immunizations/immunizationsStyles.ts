import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { recordStyles } from '../../components/sharedStyles';

export const immunizationsStyles = (theme: Theme) => {
  const { colorScheme, scale } = theme;
  return StyleSheet.create({
    cardSection: recordStyles(theme),
    immunizationStatusContainer: { alignItems: 'center', columnGap: 6 * scale, flexDirection: 'row' },
    inputIcon: { color: colorScheme.dataVis1, height: 20 * scale, width: 20 * scale },
    immunizationStatus: { color: colorScheme.darkGray },
    immunizationName: { color: colorScheme.secondary, marginBottom: 0 },
    immunizationDate: { marginBottom: 0 },
  });
};
