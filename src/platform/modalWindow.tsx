import type { ReactNode } from 'react';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FullWindowOverlay } from 'react-native-screens';

export interface ModalWindowProps {
  children: ReactNode;
  label?: string;
  /** The system's way out: the back button, the escape gesture or the Escape key. */
  onRequestClose: () => void;
  /** Another modal window was already open when this one opened. */
  stacked: boolean;
}

/** A transparent window above the app, open for as long as it is mounted. */
export function ModalWindow({ children, label, onRequestClose, stacked }: ModalWindowProps) {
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

  // iOS refuses to present a second modal from a screen that is already presenting one.
  if (stacked && Platform.OS === 'ios') return <FullWindowOverlay>{body}</FullWindowOverlay>;

  return (
    <Modal navigationBarTranslucent onRequestClose={onRequestClose} statusBarTranslucent transparent>
      {body}
    </Modal>
  );
}
