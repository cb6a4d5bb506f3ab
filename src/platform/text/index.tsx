import { type ComponentProps, use } from 'react';
import { Text, TextInput, unstable_TextAncestorContext as InTextContext } from 'react-native';

import { useAnnouncement } from '../accessibility/useAnnouncement';
import { useSpokenLanguage } from '../spokenLanguage';
import { system } from '../system';
import { PressableText } from './PressableText';
import { textOf } from './textOf';
import { straightenApostrophes } from './typed';

function LiveText({ 'aria-live': politeness, ...props }: ComponentProps<typeof Text>) {
  const isMessage = props.role === 'alert' || props.role === 'status';
  const text = props['aria-label'] ?? props.accessibilityLabel ?? textOf(props.children);
  return <Text {...props} {...useAnnouncement(text, { onlyChanges: !isMessage, politeness })} />;
}

/** With `aria-live` its text is spoken when it changes, and that of an "alert" or a "status" also when it appears. */
export function NativeText(props: ComponentProps<typeof Text>) {
  const isInText = use(InTextContext);
  const isLink = props.onPress && !isInText && system.isIOS;
  const Element = props['aria-live'] ? LiveText : isLink ? PressableText : Text;
  return <Element {...useSpokenLanguage()} {...props} />;
}

export function NativeTextInput({ onChangeText, ...props }: ComponentProps<typeof TextInput>) {
  return (
    <TextInput
      {...useSpokenLanguage()}
      {...props}
      onChangeText={(text) => onChangeText?.(straightenApostrophes(text))}
    />
  );
}
