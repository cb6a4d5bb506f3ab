/*
 * Styles the information drawer's header icon and its extra line of text, with lengths multiplied
 * by the theme's scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const informationDrawerStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    accessoryLeft: { color: colorScheme.midDarkGray, height: 22 * scale, marginRight: 8 * scale, width: 22 * scale },
    descriptionTwo: { marginBottom: 10 * scale },
  });
