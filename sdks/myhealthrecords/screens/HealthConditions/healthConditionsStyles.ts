import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { recordStyles } from '../../components/sharedStyles';

export const healthConditionsStyles = (theme: Theme) =>
  StyleSheet.create({
    cardContainer: recordStyles(theme),
    conditionTitle: { color: theme.colorScheme.utility1, marginBottom: 0 },
  });
