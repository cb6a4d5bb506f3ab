/*
 * Lays out a list row as a marker column and a content column. The marker's minimum width lines up
 * rows with short markers, and the content takes the remaining width, so wrapped lines stay clear
 * of the marker.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { scaled, spacing } from '../../theming/metrics';
import type { TextPart } from '../../theming/types';

export interface ListSheet {
  container: ViewStyle;
  marker: TextPart;
  contentContainer: ViewStyle;
}

export const makeListStyles = ({ list }: ComponentsColors): { list: ListSheet } => ({
  list: {
    container: { flexDirection: 'row', marginBottom: spacing.u5 },
    marker: { color: list.marker, minWidth: scaled(20), paddingRight: scaled(6), textAlign: 'center' },
    contentContainer: { flex: 1, flexShrink: 1 },
  },
});
