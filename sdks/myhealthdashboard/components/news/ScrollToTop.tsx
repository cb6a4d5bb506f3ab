/*
 * Pairs a button for returning to the top with the hook that decides when it shows. A screen gives
 * the hook's ref and onScroll to its FlatList, and passes the ref and the flag on to the button.
 */
import { type ComponentProps, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { ScrollToTopBase } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

const THRESHOLD = 100;

type ScrollToTopProps = Pick<
  ComponentProps<typeof ScrollToTopBase>,
  'children' | 'scrollViewRef' | 'showMoveToTopIndicator'
>;

/** Offers the way back up a long list. */
export function ScrollToTop(props: ScrollToTopProps) {
  const { content, styles } = useMyHealthDashboardContext('scrollToTop');
  return (
    <ScrollToTopBase accessibilityLabel={content.accessibilityLabel} bottom={styles.container.bottom} {...props} />
  );
}

export function useScrollToTopFlatList<Item>() {
  const flatListRef = useRef<FlatList<Item>>(null);
  const [showMoveToTopIndicator, setShowMoveToTopIndicator] = useState(false);
  // An offset of 100 still hides the button and 101 shows it. Setting the same value again changes
  // nothing, so the state only changes when the threshold is crossed.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShowMoveToTopIndicator(nativeEvent.contentOffset.y > THRESHOLD);
  return { flatListRef, onScroll, showMoveToTopIndicator };
}
