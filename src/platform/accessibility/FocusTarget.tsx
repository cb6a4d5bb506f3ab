import type { ComponentProps } from 'react';
import { View } from 'react-native';

/** For a `ref` that is measured, or that a screen reader is sent to. A phone leaves out a view that only lays out others. */
export function FocusTarget(props: ComponentProps<typeof View>) {
  return <View {...props} collapsable={false} />;
}
