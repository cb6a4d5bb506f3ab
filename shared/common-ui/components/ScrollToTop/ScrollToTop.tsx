/*
 * Offers a floating button that scrolls content back to its start. `ScrollToTopBase` works with a
 * scroller owned by the caller, who also decides when the button shows. `ScrollToTop` brings its
 * own scroller and shows the button according to the scroll offset.
 */
import { type ComponentRef, type ReactNode, type RefObject, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { ArrowUpIcon } from '../../icons/drawings';
import { useContent } from '../../theming/ComponentsContext';
import { spacing, square } from '../../theming/metrics';
import { fendraColors } from '../../theming/palette';
import { FloatingActionButton } from '../FloatingActionButton/FloatingActionButton';
import { InputScroll } from '../InputScroll/InputScroll';

/** A scroll view or a list. */
type Scrollable =
  | { scrollTo: (to: { animated: boolean; y: number }) => void }
  | { scrollToOffset: (to: { animated: boolean; offset: number }) => void };

interface ScrollToTopProps {
  accessibilityLabel?: string;
  /** The button's distance from the bottom edge. */
  bottom?: number;
  children?: ReactNode;
  onPress?: () => void;
}

interface ScrollToTopBaseProps extends ScrollToTopProps {
  /**
   * Must be attached to the scroller among the children; the base does not do so itself.
   */
  scrollViewRef: RefObject<Scrollable | null>;
  showMoveToTopIndicator: boolean;
}

export function ScrollToTopBase({
  accessibilityLabel,
  bottom,
  children,
  onPress,
  scrollViewRef,
  showMoveToTopIndicator,
}: ScrollToTopBaseProps) {
  const content = useContent('scrollToTop');

  const scrollToTop = () => {
    const container = scrollViewRef.current;
    // Without a mounted scroller the press does nothing, and `onPress` is not called either.
    if (!container) return;
    // The two kinds are told apart by the method they carry, as a list takes an `offset` where a
    // scroll view takes `y`.
    if ('scrollTo' in container) container.scrollTo({ animated: true, y: 0 });
    else container.scrollToOffset({ animated: true, offset: 0 });
    // Follows the start of the animated scroll and does not wait for it to reach the top.
    onPress?.();
  };

  return (
    <>
      {children}
      {showMoveToTopIndicator && (
        <View style={[styles.actionButtonContainer, bottom ? { bottom } : undefined]}>
          <FloatingActionButton
            accessibilityLabel={accessibilityLabel ?? content.accessibilityLabel}
            onPress={scrollToTop}
            size="medium"
          >
            <ArrowUpIcon style={styles.arrowIcon} />
          </FloatingActionButton>
        </View>
      )}
    </>
  );
}

/** A scrolling page body that offers the way back up as soon as it is scrolled. */
export function ScrollToTop({ children, ...props }: ScrollToTopProps) {
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  // Set on each scroll event, but React renders anew just when the boolean flips. A bounce above
  // the top gives a negative offset, which counts as not scrolled.
  const [scrolled, setScrolled] = useState(false);
  return (
    <ScrollToTopBase {...props} scrollViewRef={scrollViewRef} showMoveToTopIndicator={scrolled}>
      <InputScroll
        onScroll={(event) => setScrolled(event.nativeEvent.contentOffset.y > 0)}
        ref={scrollViewRef}
        scrollEventThrottle={100}
      >
        {children}
      </InputScroll>
    </ScrollToTopBase>
  );
}

/**
 * The absolute position lifts the button out of the layout. As a sibling after the children, it
 * stays in place while they scroll.
 */
const styles = StyleSheet.create({
  actionButtonContainer: { bottom: spacing.u15, position: 'absolute', right: spacing.u20 },
  arrowIcon: { ...square(22), color: fendraColors.WHITE },
});
