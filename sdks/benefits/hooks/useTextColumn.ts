import { useWindowDimensions, type ViewStyle } from 'react-native';

import { useBenefitsContextOnly } from '../BenefitsContext';

/** For an item of a wrapping row. It needs more room as its text is enlarged, so fewer stand abreast. */
export function useTextColumn(width: number): ViewStyle {
  const { scale } = useBenefitsContextOnly().theme;
  return { flexBasis: width * scale * Math.max(1, useWindowDimensions().fontScale), flexGrow: 1, flexShrink: 1 };
}
