import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface ActivityAreaProps {
  children: ReactNode;
  /** Called for every touch, key and press inside, also in the windows that are declared there. */
  onActivity: () => void;
}

/** Notes what a member does, and lets it go on to its target. */
export function ActivityArea({ children, onActivity }: ActivityAreaProps) {
  // `View` names none of them, but hears them from everything inside. A click is the press of a keyboard or a screen reader.
  const capturing: object = {
    onChangeCapture: onActivity,
    onClickCapture: onActivity,
    onKeyPressCapture: onActivity,
    onTouchStartCapture: onActivity,
  };
  return (
    <View {...capturing} collapsable={false} style={styles.container}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
