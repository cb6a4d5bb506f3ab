/*
 * Styles for one medication entry, whose section comes from the shared record style for the same
 * theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { recordStyles } from '../../components/sharedStyles';

export const medicationsStyles = (theme: Theme) =>
  StyleSheet.create({
    cardSection: recordStyles(theme),
    medicationName: { color: theme.colorScheme.secondary, marginBottom: 0 },
  });
