import { use, useEffect, useState } from 'react';
import { Modal, StyleSheet, TextInput, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FullWindowOverlay } from 'react-native-screens';

import { system } from '../system';
import { InCoveredScreen, InWindow } from './InWindow';
import type { ModalWindowProps } from './types';
import { useWindow } from './useWindow';

export function ModalWindow({ children, label, leaving = false, onRequestClose }: ModalWindowProps) {
  const { place } = useWindow(label, leaving);
  // The keyboard would lie over a second window. A field of the window itself may keep it.
  const [field] = useState(() => TextInput.State.currentlyFocusedInput());
  useEffect(() => field?.blur(), [field]);
  // The answer may uncover the screen while the window still fades away.
  const [isBeneath] = useState(use(InCoveredScreen));
  if (place === 'waiting') return null;

  const body = (
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <View
        aria-label={label}
        aria-modal
        onAccessibilityEscape={onRequestClose}
        role="dialog"
        style={StyleSheet.absoluteFill}
      >
        <InWindow value>{children}</InWindow>
      </View>
    </GestureHandlerRootView>
  );

  // iOS refuses to present a second window, and one that closes beneath a screen of the system takes that one away.
  if (system.isIOS && (place === 'over' || isBeneath)) return <FullWindowOverlay>{body}</FullWindowOverlay>;

  return (
    <Modal navigationBarTranslucent onRequestClose={onRequestClose} statusBarTranslucent transparent>
      {body}
    </Modal>
  );
}
