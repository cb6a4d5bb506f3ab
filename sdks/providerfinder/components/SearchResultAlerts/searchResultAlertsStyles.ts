/*
 * Sizes the notice's picture and text from the theme's `scale`; at a scale of 2 the picture box is
 * 102 high and 150 wide.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * `flexShrink` lets the text wrap beside the picture; React Native would otherwise keep its full
 * width and overflow the row.
 */
export const searchResultAlertsStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    noResultImageContainer: { height: 51 * scale, width: 75 * scale },
    noResultsContainer: { columnGap: 10 * scale, flexDirection: 'row' },
    noResultsTextContainer: { flexShrink: 1 },
  });
