/*
 * Provides the home screen's scroll view and lets components below it follow the scrolling, wait
 * until a view comes into sight, or jump to the top. The tracker keeps its listeners and watched
 * views in plain variables, and onScroll passes each event first to the animated value, then to
 * the listeners, then to the watched views. Components reach these functions through
 * useScrollContext, which needs DashboardScrollContext above it.
 */
import { type ComponentRef, createContext, type ReactNode, type RefObject, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, type View } from 'react-native';

import { useRequiredContext } from '@core/hooks';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { KeyboardAwareScrollView } from '@platform/keyboard';

import { useDashboardContextOnly } from '../DashboardContext';

export type ViewRef = RefObject<ComponentRef<typeof View> | null>;

interface ScrollContextValue {
  /** Gives the function that stops the listener. */
  onScrollChange: (listener: (y: number) => void) => () => void;
  /** Calls back once, at the first scroll that finds the view's top edge on screen. Gives the function that cancels it. */
  onVisible: (viewRef: ViewRef, callback: () => void) => () => void;
  scrollToTop: () => void;
  scrollY: Animated.Value;
}

export const ScrollContext = createContext<ScrollContextValue | undefined>(undefined);

export function useScrollContext(): ScrollContextValue {
  return useRequiredContext(ScrollContext, 'useScrollContext must be used within an ScrollContextProvider');
}

/** Lives outside React's state, so that scrolling draws nothing again. */
export function createScrollTracker() {
  let scrollView: ComponentRef<typeof ScrollView> | null = null;
  let contentView: ViewRef['current'] = null;
  const listeners = new Set<(y: number) => void>();
  // Keyed by the ref object, so watching the same ref again replaces its earlier entry.
  const watched = new Map<ViewRef, { callback: () => void; top?: number }>();

  const value: ScrollContextValue = {
    onScrollChange(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    onVisible(viewRef, callback) {
      const entry: { callback: () => void; top?: number } = { callback };
      watched.set(viewRef, entry);
      // The top is measured against the scrolled content and not the window, so it can be compared
      // with scroll offsets. It is taken once, at registration, and needs the content view to be
      // attached by then.
      if (contentView) viewRef.current?.measureLayout(contentView, (_left, top) => (entry.top = top));
      return () => void watched.delete(viewRef);
    },
    scrollToTop: () => scrollView?.scrollTo({ animated: true, y: 0 }),
    scrollY: new Animated.Value(0),
  };

  function onScroll({ nativeEvent: { contentOffset, layoutMeasurement } }: NativeSyntheticEvent<NativeScrollEvent>) {
    value.scrollY.setValue(contentOffset.y);
    for (const listener of listeners) listener(contentOffset.y);
    // An entry that has no measurement yet counts as infinitely far down, so it goes on waiting
    // and does not fire.
    for (const [viewRef, { callback, top = Infinity }] of watched) {
      // The sum is the lowest content position on screen. With a height of 800 and a top of 900,
      // an offset of 100 gives 900 and still waits, while 150 gives 950 and fires.
      if (layoutMeasurement.height + contentOffset.y <= top) continue;
      // Removed before the call, so that a callback which watches the same ref again keeps its new
      // entry. A Map allows deletion while it is being iterated.
      watched.delete(viewRef);
      callback();
    }
  }

  return {
    onScroll,
    // The void makes the ref callback return nothing, where the bare assignment would hand the
    // view back to React.
    setContentView: (view: typeof contentView) => void (contentView = view),
    setScrollView: (view: typeof scrollView) => void (scrollView = view),
    value,
  };
}

/** The scrolling body of the home screen. */
export function DashboardScrollContext({ children }: { children: ReactNode }) {
  const styles = useDashboardContextOnly().styles.homeScreen;
  // The function itself is passed, not its result, so later renders keep the first tracker. Its
  // value stays the same object, and scrolling does not make the context's consumers render.
  const [{ onScroll, setContentView, setScrollView, value }] = useState(createScrollTracker);
  return (
    <ScrollContext value={value}>
      <KeyboardAwareScrollView
        ref={setScrollView}
        contentContainerStyle={styles.scrollContent}
        keyboardShouldPersistTaps="handled"
        onScroll={onScroll}
        scrollEventThrottle={16}
        testID="dashboard.homeScreen.scrollView"
      >
        <FocusTarget ref={setContentView} style={styles.container}>
          {children}
        </FocusTarget>
      </KeyboardAwareScrollView>
    </ScrollContext>
  );
}
