/*
 * Gives the drawings one shared shape: a component with an optional style.
 */
import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface IllustrationProps {
  style?: StyleProp<ViewStyle>;
}

export type IllustrationSet = Record<string, ComponentType<IllustrationProps>>;
