import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, round, scaled } from '../../theming/metrics';

export type DotSheet = Record<'dotOuter' | 'dotInner' | 'disabledDotOuter' | 'disabledDotInner', ViewStyle>;

export const makeDotStyles = ({ dot: { base } }: ComponentsColors): { dot: DotSheet } => ({
  dot: {
    dotOuter: { ...round(24), ...centered, ...base.dotOuter, borderWidth: 2, padding: scaled(2) },
    dotInner: { ...round(16), ...base.dotInner },
    disabledDotOuter: base.disabledDotOuter,
    disabledDotInner: base.disabledDotInner,
  },
});
