/*
 * Styles the empty state as a centred column that grows to fill its parent, with `rowGap` spacing
 * the parts that are present.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, scaled, spacing } from '../../theming/metrics';
import type { TextPart } from '../../theming/types';

type EmptyStateSheet = Record<'actions' | 'container' | 'illustration', ViewStyle> & Record<'body' | 'title', TextPart>;

/**
 * `actions` stretches across the column although the other parts are centred, so buttons can use
 * the full width. The illustration is capped at its parent's width on narrow screens.
 */
export const makeEmptyStateStyles = ({ subsectionHeader }: ComponentsColors): { emptyState: EmptyStateSheet } => ({
  emptyState: {
    actions: { alignSelf: 'stretch', marginTop: spacing.u10 },
    body: { color: subsectionHeader.headerText, textAlign: 'center' },
    container: {
      ...centered,
      flexGrow: 1,
      paddingHorizontal: spacing.u20,
      paddingVertical: spacing.u30,
      rowGap: spacing.u10,
    },
    illustration: { alignItems: 'center', marginBottom: spacing.u10, maxWidth: '100%', width: scaled(220) },
    title: { textAlign: 'center' },
  },
});
