/*
 * Gives the button its icon getter and its styles, merging the context's `utilityButton` styles
 * with the parts a caller passes.
 */
import type { TextStyle, ViewStyle } from 'react-native';

import { deepmerge } from '@core/utils';

import { useProviderFinderContext } from '../../ProviderFinderContext';

export interface UtilityButtonStyle {
  /**
   * Each part is optional, so a caller can restyle the label alone.
   */
  style?: { container?: ViewStyle; icon?: TextStyle; label?: TextStyle };
}

export function useUtilityButton({ style }: UtilityButtonStyle) {
  const { getIcon, styles } = useProviderFinderContext('utilityButton');
  return { getIcon, styles: deepmerge(styles, style) };
}
