import type { ComponentProps } from 'react';
import { Pressable as NativePressable } from 'react-native';

import { useSpokenLanguage } from './spokenLanguage';

/** The phone's own, with its name spoken in the language of the app. */
export function Pressable(props: ComponentProps<typeof NativePressable>) {
  return <NativePressable {...useSpokenLanguage()} {...props} />;
}
