import { Modal, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FullWindowOverlay } from 'react-native-screens';

import { system } from '../system';
import type { ModalWindowProps } from './types';
import { useWindow } from './useWindow';

export function ModalWindow({ children, label, leaving = false, onRequestClose }: ModalWindowProps) {
  const { isFirst, isOpen } = useWindow(label, leaving);
  if (!isOpen) return null;

  const body = (
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <View
        aria-label={label}
        aria-modal
        onAccessibilityEscape={onRequestClose}
        role="dialog"
        style={StyleSheet.absoluteFill}
      >
        {children}
      </View>
    </GestureHandlerRootView>
  );

  // iOS refuses to present a second window, and one that closes beneath a screen of the system takes that one away.
  if (!isFirst && system.isIOS) return <FullWindowOverlay>{body}</FullWindowOverlay>;

  return (
    <Modal navigationBarTranslucent onRequestClose={onRequestClose} statusBarTranslucent transparent>
      {body}
    </Modal>
  );
}
