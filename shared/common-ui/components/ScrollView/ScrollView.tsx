import type { ReactNode } from 'react';
import { ScrollView as NativeScrollView, View } from 'react-native';

import { spacing } from '../../theming/metrics';
import { ScrollBody, type ScrollViewProps } from './ScrollBody';
import { negate, ScrollContext, useScrollContext } from './ScrollContext';

/** The padded, scrolling body of a screen. */
export const ScrollView = (props: ScrollViewProps) => <ScrollBody {...props} as={NativeScrollView} />;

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
