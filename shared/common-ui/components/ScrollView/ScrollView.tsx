import { type ComponentRef, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView as NativeScrollView,
  type ScrollViewProps as NativeScrollViewProps,
  View,
} from 'react-native';

import type { StyleOverrides } from '../../theming/makeStyles';
import { spacing } from '../../theming/metrics';
import {
  negate,
  ScrollContext,
  ScrollFollowersContext,
  ScrollHandleContext,
  useScrollBody,
  useScrollContext,
} from './ScrollContext';

export type ScrollViewHandle = ComponentRef<typeof NativeScrollView>;

export interface ScrollViewProps extends NativeScrollViewProps {
  ref?: Ref<ScrollViewHandle>;
  styles?: StyleOverrides<'scrollView'>;
}

/** The padded, scrolling body of a screen. */
export function ScrollView({ contentContainerStyle, onScroll, ref, style, styles, ...props }: ScrollViewProps) {
  const { container, contentContainer, padding } = useScrollBody(styles, contentContainerStyle);
  const scrollView = useRef<ScrollViewHandle>(null);
  useImperativeHandle<ScrollViewHandle | null, ScrollViewHandle | null>(ref, () => scrollView.current, []);
  const [followers] = useState(() => new Set<() => void>());

  function handleScroll(event: NativeSyntheticEvent<NativeScrollEvent>): void {
    onScroll?.(event);
    for (const follow of followers) follow();
  }

  return (
    <ScrollContext value={padding}>
      <ScrollHandleContext value={scrollView}>
        <ScrollFollowersContext value={followers}>
          <NativeScrollView
            keyboardShouldPersistTaps="handled"
            scrollEventThrottle={16}
            // A page of text alone must still scroll by keyboard.
            tabIndex={0}
            {...props}
            ref={scrollView}
            contentContainerStyle={contentContainer}
            onScroll={handleScroll}
            style={[container, style]}
          />
        </ScrollFollowersContext>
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
