/*
 * Builds the sheet of the radio rows from the theme's base colors, with one optional layer for
 * rows that start with the dot.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { scaled, spacing } from '../../theming/metrics';
import type { Layered, Overrides, TextPart } from '../../theming/types';
import type { DotSheet } from '../Dot/dotStyles';

/**
 * A new variant needs its name here, a layer in the sheet below and a param in `Radio`.
 */
export const radioVariants = ['reverse'] as const;

export type RadioSheet = Layered<
  { container: ViewStyle; itemContainer: ViewStyle; itemRow: ViewStyle; itemLabel: TextPart; dot: Overrides<DotSheet> },
  (typeof radioVariants)[number]
>;

/**
 * The gap has to lie between label and dot, so `reverse` moves `u10` from the label's right margin
 * to its left.
 */
export const makeRadioStyles = ({ radio: { base } }: ComponentsColors): { radio: RadioSheet } => ({
  radio: {
    container: { marginBottom: spacing.u5 },
    itemContainer: { ...base.itemContainer, borderBottomWidth: 1, minHeight: scaled(50) },
    // The row holds the padding, so that all of it takes presses.
    itemRow: { alignItems: 'center', flexDirection: 'row', paddingVertical: scaled(13) },
    itemLabel: { color: base.itemLabel, flex: 1, marginRight: spacing.u10, paddingTop: scaled(2) },
    dot: {},
    reverse: { itemRow: { flexDirection: 'row-reverse' }, itemLabel: { marginLeft: spacing.u10, marginRight: 0 } },
  },
});
