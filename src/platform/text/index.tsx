import type { ComponentProps } from 'react';
import { TextInput } from 'react-native';

import { straightenApostrophes } from './typed';

export { Text as NativeText } from 'react-native';

export function NativeTextInput({ onChangeText, ...props }: ComponentProps<typeof TextInput>) {
  return <TextInput {...props} onChangeText={(text) => onChangeText?.(straightenApostrophes(text))} />;
}
