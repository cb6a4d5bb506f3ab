import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

import {
  type ColorName,
  SurfaceColorContextWrapper,
  useComponentsTheme,
  useSurfaceColorContextSetup,
} from '../../theme';

export interface SurfaceProps extends Omit<ViewProps, 'style'> {
  backgroundColor?: ColorName;
  /** From 0 to 5, for the mode "elevated". */
  elevation?: number;
  mode?: 'elevated' | 'flat';
  style?: StyleProp<ViewStyle>;
}

/** A background that tells the text and icons on it which color reads. */
export function Surface({ backgroundColor, children, elevation = 1, mode = 'flat', style, ...props }: SurfaceProps) {
  const { effects } = useComponentsTheme();
  const { contextValue, enhancedStyle } = useSurfaceColorContextSetup({ backgroundColor, style });
  return (
    <View {...props} style={[mode === 'elevated' && effects.elevation[elevation], enhancedStyle]}>
      <SurfaceColorContextWrapper contextValue={contextValue}>{children}</SurfaceColorContextWrapper>
    </View>
  );
}
