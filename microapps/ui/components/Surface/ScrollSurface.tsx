import type { ComponentRef, Ref } from 'react';
import type { ScrollView, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

import { KeyboardAwareScrollView } from '@platform/keyboard';

import { type ColorName, SurfaceColorContextWrapper, useSurfaceColorContextSetup } from '../../theme';

interface ScrollSurfaceProps extends Omit<ScrollViewProps, 'style'> {
  backgroundColor?: ColorName;
  ref?: Ref<ComponentRef<typeof ScrollView>>;
  style?: StyleProp<ViewStyle>;
}

/** The scrolling body of a screen on a color of the theme. It keeps the focused field above the keyboard. */
export function ScrollSurface({ backgroundColor, children, style, ...props }: ScrollSurfaceProps) {
  const { contextValue, enhancedStyle } = useSurfaceColorContextSetup({ backgroundColor, style });
  return (
    <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" {...props} style={enhancedStyle}>
      <SurfaceColorContextWrapper contextValue={contextValue}>{children}</SurfaceColorContextWrapper>
    </KeyboardAwareScrollView>
  );
}
