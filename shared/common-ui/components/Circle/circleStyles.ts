/*
 * Holds the sheet for the circle: the base parts are the medium size in the base colours, and the
 * layers change either size or colours. Size and colour layers touch different keys, so one of
 * each can be combined freely.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, round, scaled, square } from '../../theming/metrics';
import type { Layered } from '../../theming/types';

export type CircleSheet = Layered<
  { container: ViewStyle; inner: ViewStyle },
  'small' | 'large' | 'expandHorizontal' | 'dark' | 'inverted'
>;

/**
 * The keys are present on purpose: spread into a layer, an undefined width or height can displace
 * the fixed one, whereas a missing key would leave it in force.
 */
const unsized = { width: undefined, height: undefined };

export const makeCircleStyles = ({ circle: { base, dark, inverted } }: ComponentsColors): { circle: CircleSheet } => ({
  circle: {
    container: {
      ...round(40),
      ...centered,
      backgroundColor: base.background,
      borderColor: base.border,
      borderWidth: 2,
    },
    inner: { ...square(24), ...centered },
    large: { container: round(56), inner: square(28) },
    small: { container: round(24), inner: square(15) },
    expandHorizontal: { container: { ...unsized, padding: scaled(5) }, inner: { ...unsized, flexDirection: 'row' } },
    dark: { container: { backgroundColor: dark.background, borderColor: dark.border } },
    inverted: { container: { backgroundColor: inverted.background, borderColor: inverted.border } },
  },
});
