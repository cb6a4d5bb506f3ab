/*
 * Wraps the platform's pressable with a default role, a press callback without arguments and a
 * dimmed look while pressed.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, type HostInstance, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@platform/pressable';

import { useReachableInAlert } from '../Alert/AlertContext';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  activeOpacity?: number;
  children?: ReactNode;
  onPress?: () => void;
  ref?: Ref<HostInstance>;
  style?: StyleProp<ViewStyle>;
}

/** A pressable surface that dims while pressed: a button, unless it is given another role. */
export function Touchable({ activeOpacity = 0.6, disabled, onPress, style, ...props }: TouchableProps) {
  // Hooks into the surrounding alert's context, so it runs on each render, before anything is
  // returned.
  useReachableInAlert();
  // The default role stands before the spread, so a `role` in the props replaces it, even one that
  // is explicitly undefined. `disabled`, `onPress` and `style` come after it. The pressed opacity
  // is composed last and therefore wins over an opacity in `style`.
  return (
    <Pressable
      role={props.accessibilityRole ? undefined : 'button'}
      {...props}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={({ pressed }) => StyleSheet.compose(style, pressed ? { opacity: activeOpacity } : undefined)}
    />
  );
}
