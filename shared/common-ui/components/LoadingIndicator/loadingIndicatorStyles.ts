/*
 * Builds the loading indicator's part of the style sheet: its container centres itself across the
 * parent, and its colours come from the theme unchanged.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors, LoadingIndicatorColors } from '../../theming/componentsColors';

interface LoadingIndicatorSheet {
  container: ViewStyle;
  colors?: Partial<LoadingIndicatorColors>;
}

export const makeLoadingIndicatorStyles = (colors: ComponentsColors): { loadingIndicator: LoadingIndicatorSheet } => ({
  loadingIndicator: { container: { alignSelf: 'center' }, colors: colors.loadingIndicator },
});
