import { type ComponentProps, type ReactNode, use } from 'react';
import {
  KeyboardAvoidingView as AvoidingView,
  KeyboardAwareScrollView as AwareScrollView,
  KeyboardController,
} from 'react-native-keyboard-controller';
import Animated from 'react-native-reanimated';

import { ScrollHoldContext, useScrollHold } from '../scrollHold';
import { HasRoomContext, ROOM_BELOW_FIELD } from './room';
import type { KeyboardAvoidingViewProps, KeyboardAwareScrollViewProps } from './types';

export type { KeyboardAwareScrollViewProps } from './types';
export { KeyboardProvider } from 'react-native-keyboard-controller';

/** Settles once it has slid away. */
export const closeKeyboard = (): Promise<void> => KeyboardController.dismiss();

export const KeyboardAvoidingView = (props: KeyboardAvoidingViewProps) => (
  <HasRoomContext value>
    <AvoidingView {...props} automaticOffset behavior="padding" />
  </HasRoomContext>
);

/** In its "layout" mode the library makes room by a spacer behind the content. */
function WithoutSpacer({ children, ...props }: ComponentProps<typeof Animated.ScrollView>) {
  const [content] = children as ReactNode[];
  return <Animated.ScrollView {...props}>{content}</Animated.ScrollView>;
}

export function KeyboardAwareScrollView(props: KeyboardAwareScrollViewProps) {
  const room = use(HasRoomContext) ? { mode: 'layout', ScrollViewComponent: WithoutSpacer } : {};
  const { holdProps, setHeld } = useScrollHold();
  return (
    <ScrollHoldContext value={setHeld}>
      <AwareScrollView
        {...({ bottomOffset: ROOM_BELOW_FIELD, ...props, ...room, ...holdProps } as ComponentProps<
          typeof AwareScrollView
        >)}
      />
    </ScrollHoldContext>
  );
}
