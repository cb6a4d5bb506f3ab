import { type ComponentRef, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView as NativeScrollView, View, type ScrollViewProps as NativeScrollViewProps } from 'react-native';

import type { StyleOverrides } from '../../theming/makeStyles';
import { spacing } from '../../theming/metrics';
import { negate, ScrollContext, ScrollHandleContext, useScrollBody, useScrollContext } from './ScrollContext';

export type ScrollViewHandle = ComponentRef<typeof NativeScrollView>;

export interface ScrollViewProps extends NativeScrollViewProps {
  ref?: Ref<ScrollViewHandle>;
  styles?: StyleOverrides<'scrollView'>;
}

/** The padded, scrolling body of a screen. */
export function ScrollView({ contentContainerStyle, ref, style, styles, ...props }: ScrollViewProps) {
  const { container, contentContainer, padding } = useScrollBody(styles, contentContainerStyle);
  const scrollView = useRef<ScrollViewHandle>(null);
  useImperativeHandle<ScrollViewHandle | null, ScrollViewHandle | null>(ref, () => scrollView.current, []);

  return (
    <ScrollContext value={padding}>
      <ScrollHandleContext value={scrollView}>
        <NativeScrollView
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          // A page of text alone must still scroll by keyboard.
          tabIndex={0}
          {...props}
          ref={scrollView}
          contentContainerStyle={contentContainer}
          style={[container, style]}
        />
      </ScrollHandleContext>
    </ScrollContext>
  );
}

export interface ScrollViewContentNoPaddingProps {
  children?: ReactNode;
  /** Leaves no gap under the block. */
  noExtraPadding?: boolean;
  testID?: string;
  /** The block comes first, and cancels the top padding too. */
  top?: boolean;
}

const NO_PADDING = { paddingHorizontal: 0, paddingTop: 0 };

/** A block of a scroll view that spans the whole width of the screen. */
export function ScrollViewContentNoPadding({ children, noExtraPadding, testID, top }: ScrollViewContentNoPaddingProps) {
  const { paddingHorizontal, paddingTop } = useScrollContext() ?? NO_PADDING;

  return (
    <View
      style={{
        marginBottom: noExtraPadding ? 0 : spacing.u20,
        marginHorizontal: negate(paddingHorizontal),
        marginTop: top ? negate(paddingTop) : 0,
      }}
      testID={testID}
    >
      <ScrollContext value={NO_PADDING}>{children}</ScrollContext>
    </View>
  );
}
