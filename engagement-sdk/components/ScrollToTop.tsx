/*
 * Draws a button that takes the reader back to the start of a page, and draws nothing where
 * useIsPageLong says the page is short. A press runs the caller's onPress first and then scrolls
 * the view that the ref holds at that moment.
 */
import { Icon, IconNames, merge } from '@components';
import { View } from 'react-native';

import { Touchable, useIsPageLong, type Overrides } from '@ui';

import type { ScrollRef } from '../core/AbstractViewModel';
import { useContent, useStyles } from '../core/hooks';
import type { SdkStyles } from '../styles';

interface ScrollToTopProps {
  onPress?: () => void;
  scrollViewRef?: ScrollRef;
  styleOverrides?: Overrides<SdkStyles['scrollToTop']>;
}

/**
 * Takes the first scroll method that the handle has, so the same button works for handles of
 * different kinds. With an empty ref none matches, and the press scrolls nothing.
 */
function scrollUp(scrollView: ScrollRef['current'] | undefined): void {
  if (scrollView?.scrollToStart) scrollView.scrollToStart({ animated: true });
  else if (scrollView?.scrollTo) scrollView.scrollTo({ y: 0 });
  else scrollView?.scrollToOffset?.({ animated: true, offset: 0 });
}

/** The button at the end of a long page. One that fits the screen has none. */
export function ScrollToTop({ onPress, scrollViewRef, styleOverrides }: ScrollToTopProps) {
  const styles = merge(useStyles().scrollToTop, styleOverrides);
  const { moveToTop } = useContent().common;
  const isPageLong = useIsPageLong();

  const onScroll = () => {
    onPress?.();
    scrollUp(scrollViewRef?.current);
  };

  // Must stay below the hooks, which have to run in the same order on each render.
  if (!isPageLong) return null;
  return (
    <Touchable accessibilityLabel={moveToTop} hitSlop={2} onPress={onScroll} style={styles.outerContainer}>
      <View style={styles.innerContainer}>
        <Icon name={IconNames.ARROWS_LONG_UP} size={25} style={styles.icon} />
      </View>
    </Touchable>
  );
}
