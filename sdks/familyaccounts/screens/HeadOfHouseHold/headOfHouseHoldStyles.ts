/*
 * Gives the head of household's description its theme colour and scaled bottom margin.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const headOfHouseHoldStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    headOfHouseholdInfoText: { color: colorScheme.darkerGray, marginBottom: 16 * scale },
  });
