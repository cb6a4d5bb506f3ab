import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';

import { useInsets } from '@platform/safeArea';
import { ModalWindow } from '@platform/windows';

import { useIsScreenFocused } from '../Modal/ModalFrame';

interface FullScreenModalProps {
  backgroundColor: ColorValue;
  children: ReactNode;
  /** Lets the content run under the status bar and the home indicator. */
  edgeToEdge?: boolean;
  label: string;
  onRequestClose: () => void;
}

function Window({ backgroundColor, children, edgeToEdge, label, onRequestClose }: FullScreenModalProps) {
  const { bottom, top } = useInsets();
  return (
    <ModalWindow label={label} onRequestClose={onRequestClose}>
      <View style={[{ backgroundColor, flex: 1 }, !edgeToEdge && { paddingBottom: bottom, paddingTop: top }]}>
        {/* What stands in a corner counts from the edge of this view, not from a padding. */}
        <View style={styles.content}>{children}</View>
      </View>
    </ModalWindow>
  );
}

/** Covers the whole screen for as long as it is mounted. Its content brings the close control. */
export function FullScreenModal(props: FullScreenModalProps) {
  return useIsScreenFocused() ? <Window {...props} /> : null;
}

const styles = StyleSheet.create({ content: { flex: 1 } });
