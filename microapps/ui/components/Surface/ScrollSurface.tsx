import type { ComponentRef, Ref } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';

import { type ColorName, SurfaceColorContextWrapper, useSurfaceColorContextSetup } from '../../theme';

interface ScrollSurfaceProps extends Omit<ScrollViewProps, 'style'> {
  backgroundColor?: ColorName;
  ref?: Ref<ComponentRef<typeof ScrollView>>;
  style?: StyleProp<ViewStyle>;
}

/** The scrolling body of a screen on a color of the theme. */
export function ScrollSurface({ backgroundColor, children, style, ...props }: ScrollSurfaceProps) {
  const { contextValue, enhancedStyle } = useSurfaceColorContextSetup({ backgroundColor, style });
  return (
    <ScrollView keyboardShouldPersistTaps="handled" {...props} style={enhancedStyle}>
      <SurfaceColorContextWrapper contextValue={contextValue}>{children}</SurfaceColorContextWrapper>
    </ScrollView>
  );
}
