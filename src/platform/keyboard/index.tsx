import { type ComponentProps, createContext, type ReactNode, use, useImperativeHandle, useRef } from 'react';
import { Keyboard, ScrollView, type ScrollViewInstance, TextInput, View } from 'react-native';
import {
  KeyboardAvoidingView as AvoidingView,
  KeyboardAwareScrollView as AwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardController,
  KeyboardProvider as Provider,
} from 'react-native-keyboard-controller';
import Animated from 'react-native-reanimated';

import { ScrollHoldContext, useScrollHold } from '../scrollHold';
import { HasRoomContext, ROOM_BELOW_FIELD, RoomBelowContext, useFolding } from './room';
import type { KeyboardAvoidingViewProps, KeyboardAwareScrollViewProps } from './types';

export { RoomBelowContext, useRoomBelow } from './room';
export type { KeyboardAwareScrollViewProps } from './types';

const IsProvidedContext = createContext(false);

/**
 * Whatever has a field stands in one, and only the outermost counts. Its libraries would take a fifth of the start, so
 * the login screen does without, and its windows with it.
 */
export function KeyboardProvider({ children }: { children: ReactNode }) {
  if (use(IsProvidedContext)) return children;
  return (
    <IsProvidedContext value>
      <Provider>{children}</Provider>
    </IsProvidedContext>
  );
}

/** Settles once it has slid away. */
export async function closeKeyboard(): Promise<void> {
  // The library never hears of one that has gone together with its provider, and would wait for it.
  if (Keyboard.isVisible()) await KeyboardController.dismiss();
}

export function KeyboardAvoidingView({ enabled, ...props }: KeyboardAvoidingViewProps) {
  if (!use(IsProvidedContext)) return <View {...props} />;
  return (
    <HasRoomContext value>
      <AvoidingView {...props} automaticOffset behavior="padding" enabled={enabled} />
    </HasRoomContext>
  );
}

/** In its "layout" mode the library makes room by a spacer behind the content. */
function WithoutSpacer({ children, ...props }: ComponentProps<typeof Animated.ScrollView>) {
  const [content] = children as ReactNode[];
  return <Animated.ScrollView {...props}>{content}</Animated.ScrollView>;
}

export function KeyboardAwareScrollView({
  bottomOffset = ROOM_BELOW_FIELD,
  enabled,
  onContentSizeChange,
  ref,
  ...props
}: KeyboardAwareScrollViewProps) {
  const scroller = useRef<ScrollViewInstance & Partial<KeyboardAwareScrollViewRef>>(null);
  useImperativeHandle<ScrollViewInstance | null, ScrollViewInstance | null>(ref, () => scroller.current, []);
  const onHeight = useFolding(TextInput.State.currentlyFocusedInput, () =>
    scroller.current?.assureFocusedInputVisible?.(),
  );
  const isProvided = use(IsProvidedContext);
  const room = use(HasRoomContext) ? { mode: 'layout', ScrollViewComponent: WithoutSpacer } : {};
  const { holdProps, setHeld } = useScrollHold();
  const offset = bottomOffset + use(RoomBelowContext);
  const scrollProps = {
    ...props,
    ...holdProps,
    onContentSizeChange(width: number, height: number) {
      onContentSizeChange?.(width, height);
      onHeight(height);
    },
    ref: scroller,
  };
  return (
    <ScrollHoldContext value={setHeld}>
      {isProvided ? (
        <AwareScrollView
          {...({ ...scrollProps, bottomOffset: offset, enabled, ...room } as ComponentProps<typeof AwareScrollView>)}
        />
      ) : (
        <ScrollView {...scrollProps} />
      )}
    </ScrollHoldContext>
  );
}
