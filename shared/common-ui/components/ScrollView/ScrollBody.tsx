/*
 * Wraps whichever scroller it is given in the contexts that tell the content about padding, scroll
 * handle, movement, page length and holding. It also decides where the pinned pieces go: above the
 * scroller, or inside it at large text. A footer offered by the enclosing window is drawn after
 * the children.
 */
import {
  Children,
  type ComponentRef,
  type ComponentType,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import type {
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
  ScrollViewProps as NativeScrollViewProps,
} from 'react-native';

import type { KeyboardAwareScrollViewProps } from '@platform/keyboard';
import { ScrollHoldContext, useScrollHold } from '@platform/scrollHold';

import { useHasLargeText } from '../../hooks/useHasLargeText';
import type { StyleOverrides } from '../../theming/makeStyles';
import { PinnedContent } from './PinnedContent';
import {
  ScrollContext,
  ScrollFollowersContext,
  ScrollHandleContext,
  ScrollLengthContext,
  usePageLength,
  useScrollBody,
} from './ScrollContext';
import { OfferedFooterContext, useOfferedFooter } from './ScrollingFooter';

export type ScrollViewHandle = ComponentRef<typeof ScrollView>;

export interface ScrollViewProps extends NativeScrollViewProps {
  /** Alerts and the like above the page, in view while it scrolls. Large text would leave it no room, so there they scroll along. */
  pinned?: ReactNode;
  ref?: Ref<ScrollViewHandle>;
  styles?: StyleOverrides<'scrollView'>;
}

interface ScrollBodyProps extends ScrollViewProps, Pick<KeyboardAwareScrollViewProps, 'bottomOffset' | 'enabled'> {
  /** Does the scrolling. */
  as: ComponentType<KeyboardAwareScrollViewProps>;
}

export function ScrollBody({
  as: Scroller,
  children,
  contentContainerStyle,
  onScroll,
  pinned,
  ref,
  style,
  styles,
  ...props
}: ScrollBodyProps) {
  // The padding comes from the flattened content style, the caller's part included, so blocks that
  // cancel it with negative margins match what is really applied.
  const { container, contentContainer, padding } = useScrollBody(styles, contentContainerStyle);
  const scrollView = useRef<ScrollViewHandle>(null);
  // The scroller is needed both here, for the handle context, and by the caller. The inner ref
  // holds it, and the caller's ref is given the same instance.
  useImperativeHandle<ScrollViewHandle | null, ScrollViewHandle | null>(ref, () => scrollView.current, []);
  const { holdProps, setHeld } = useScrollHold();
  // The returned handlers call the caller's own `onLayout` and `onContentSizeChange` first. They
  // have to be spread after `props`, or the caller's would replace them and the page would never
  // be measured.
  const { isLong, measureProps } = usePageLength(props);
  // Taking the footer makes the window stop drawing its fixed one. The children get an undefined
  // offer, so a scroll view nested among them does not draw it a second time.
  const footer = useOfferedFooter();
  const hasLargeText = useHasLargeText();
  // One set for the life of the component. Followers join and leave without causing a render.
  const [followers] = useState(() => new Set<() => void>());

  function handleScroll(event: NativeSyntheticEvent<NativeScrollEvent>): void {
    onScroll?.(event);
    // Followers run after the caller's handler and get no event, so they have to look up positions
    // themselves.
    for (const follow of followers) follow();
  }

  return (
    <>
      {hasLargeText ? null : Children.toArray(pinned)}
      <ScrollContext value={padding}>
        <ScrollHandleContext value={scrollView}>
          <ScrollFollowersContext value={followers}>
            <ScrollLengthContext value={isLong}>
              <ScrollHoldContext value={setHeld}>
                <Scroller
                  keyboardShouldPersistTaps="handled"
                  scrollEventThrottle={16}
                  // A page of text alone must still scroll by keyboard.
                  tabIndex={0}
                  {...props}
                  {...holdProps}
                  {...measureProps}
                  ref={scrollView}
                  contentContainerStyle={contentContainer}
                  onScroll={handleScroll}
                  style={[container, style]}
                >
                  {hasLargeText ? <PinnedContent>{pinned}</PinnedContent> : null}
                  <OfferedFooterContext value={undefined}>{children}</OfferedFooterContext>
                  {footer}
                </Scroller>
              </ScrollHoldContext>
            </ScrollLengthContext>
          </ScrollFollowersContext>
        </ScrollHandleContext>
      </ScrollContext>
    </>
  );
}
