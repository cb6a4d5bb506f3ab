import { createContext, type RefObject, use, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';

/** The padding of the enclosing page body, for pieces that have to reach the edges of the screen. */
export const ScrollContext = createContext<Pick<ViewStyle, 'paddingHorizontal' | 'paddingTop'> | undefined>(undefined);

export const useScrollContext = () => use(ScrollContext);

interface Scrollable {
  scrollTo: (to: { animated: boolean; x: number; y: number }) => void;
}

/** The enclosing page body itself, for a control inside it that scrolls it. */
export const ScrollHandleContext = createContext<RefObject<Scrollable | null> | undefined>(undefined);

/** Brings the enclosing page body back to its top. */
export function useScrollToTop() {
  const body = use(ScrollHandleContext);
  return () => body?.current?.scrollTo({ animated: true, x: 0, y: 0 });
}

/** Whether the enclosing page body is longer than its part of the screen. */
export const ScrollLengthContext = createContext(true);

export const useIsPageLong = () => use(ScrollLengthContext);

type Measured = Pick<ScrollViewProps, 'onContentSizeChange' | 'onLayout'>;

/** A page counts as long until it has been measured. */
export function usePageLength({ onContentSizeChange, onLayout }: Measured) {
  const heights = useRef({ content: Infinity, view: 0 });
  const [isLong, setIsLong] = useState(true);

  function measure(changed: Partial<typeof heights.current>): void {
    const { content, view } = Object.assign(heights.current, changed);
    setIsLong(content > view + 1);
  }

  const measureProps: Measured = {
    onContentSizeChange(width, height) {
      onContentSizeChange?.(width, height);
      measure({ content: height });
    },
    onLayout(event) {
      onLayout?.(event);
      measure({ view: event.nativeEvent.layout.height });
    },
  };
  return { isLong, measureProps };
}

/** Told of each movement of the enclosing page body. */
export const ScrollFollowersContext = createContext<Set<() => void> | undefined>(undefined);

export function useOnPageScroll(follow: () => void): void {
  const followers = use(ScrollFollowersContext);
  useEffect(() => {
    followers?.add(follow);
    return () => void followers?.delete(follow);
  }, [follow, followers]);
}

/** The margin that cancels a padding. */
export function negate(padding: ViewStyle['padding']): ViewStyle['margin'] {
  if (typeof padding === 'number') return -padding;
  return typeof padding === 'string' && padding.endsWith('%') ? `${-parseFloat(padding)}%` : undefined;
}

export function useScrollBody(overrides: StyleOverrides<'scrollView'> | undefined, contentStyle: StyleProp<ViewStyle>) {
  const styles = useStyles('scrollView', overrides);
  const contentContainer = StyleSheet.flatten([styles.contentContainer, contentStyle]) ?? {};
  const { paddingHorizontal, paddingTop } = contentContainer;
  const padding = useMemo(() => ({ paddingHorizontal, paddingTop }), [paddingHorizontal, paddingTop]);
  return { container: styles.container, contentContainer, padding };
}
