/*
 * Makes room for the keyboard in a browser and keeps the focused field above it.
 * `KeyboardAvoidingView` pads itself and says so through `HasRoomContext`; a scroll view outside
 * of one adds a margin as high as the keyboard instead. The scroll view moves to its field after a
 * keyboard change, and when `useFolding` finds that content above has folded away.
 */
import { use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState, useSyncExternalStore } from 'react';
import { type HostInstance, Keyboard, ScrollView, type ScrollViewInstance, View } from 'react-native';

import { keyboard } from '../browser/keyboard';
import { HasRoomContext, ROOM_BELOW_FIELD, RoomBelowContext, useFolding } from './room';
import type { KeyboardAvoidingViewProps, KeyboardAwareScrollViewProps } from './types';

export { RoomBelowContext, useRoomBelow } from './room';
export type { KeyboardAwareScrollViewProps } from './types';
export { Fragment as KeyboardProvider } from 'react';

export async function closeKeyboard(): Promise<void> {
  if (keyboard.getHeight() > 0) Keyboard.dismiss();
}

/** How far something reaches below the keyboard's upper edge. */
const getOverlap = (bottom: number) => Math.max(0, bottom - (innerHeight - keyboard.getHeight()));

export function KeyboardAvoidingView({ enabled = true, style, ...props }: KeyboardAvoidingViewProps) {
  // State rather than a ref: the view must render again once its element exists and can be
  // measured.
  const [view, setView] = useState<HostInstance | null>(null);
  // In a window 800 high, with a keyboard of 300 and the view's bottom at 780, this gives 780 -
  // 500 = 280. Being a plain number, an unchanged result causes no new render.
  const paddingBottom = useSyncExternalStore(keyboard.onChange, () =>
    enabled && view && keyboard.getHeight() ? getOverlap(view.getBoundingClientRect().bottom) : 0,
  );
  return (
    <HasRoomContext value>
      <View {...props} ref={setView} style={[style, { paddingBottom }]} />
    </HasRoomContext>
  );
}

export function KeyboardAwareScrollView({
  bottomOffset = ROOM_BELOW_FIELD,
  contentContainerStyle,
  enabled = true,
  onContentSizeChange,
  ref,
  ...props
}: KeyboardAwareScrollViewProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  // The component needs the instance itself, so it keeps its own ref and passes the same instance
  // on to the caller's.
  useImperativeHandle<ScrollViewInstance | null, ScrollViewInstance | null>(ref, () => scrollView.current, []);
  const keyboardHeight = useSyncExternalStore(keyboard.onChange, keyboard.getHeight);
  const offset = bottomOffset + use(RoomBelowContext);
  // `use` may stand behind a condition, unlike other hooks.
  const marginBottom = enabled && !use(HasRoomContext) ? keyboardHeight : 0;

  function showField(): void {
    const node: unknown = scrollView.current;
    const field = document.activeElement;
    // Focus may lie in another scroll view or nowhere; `contains(null)` is false, so both end
    // here.
    if (!enabled || !keyboard.getHeight() || !(node instanceof HTMLElement) || !node.contains(field)) return;
    const hidden = node.getBoundingClientRect().top - (field?.getBoundingClientRect().top ?? 0);
    // A field whose top is hidden by 30 scrolls back by 70, which leaves 40 above it. Otherwise
    // the content moves up by as much as the end of the line, plus `offset`, reaches below the
    // keyboard's edge, or by 0.
    node.scrollTop += hidden > 0 ? -hidden - ROOM_BELOW_FIELD : getOverlap(keyboard.getLineEnd(field) + offset);
  }
  const onHeight = useFolding(() => document.activeElement, showField);
  // Sees the latest props, so the effect below can subscribe once and need no dependencies.
  const onKeyboard = useEffectEvent(showField);
  // By then every view has made room.
  useEffect(() => keyboard.onChange(() => requestAnimationFrame(() => onKeyboard())), []);

  const room = marginBottom > 0 && { marginBottom };
  return (
    <ScrollView
      {...props}
      contentContainerStyle={[contentContainerStyle, room]}
      onContentSizeChange={(width, height) => {
        // Taken out of `props` above, so the caller's handler would be lost without this call.
        onContentSizeChange?.(width, height);
        onHeight(height);
      }}
      ref={scrollView}
    />
  );
}
