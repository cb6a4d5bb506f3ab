import { memo, type ReactNode, use } from 'react';
import { Animated, StyleSheet, type ColorValue } from 'react-native';

import { KeyboardAvoidingView } from '@platform/keyboard';
import { ModalWindow } from '@platform/windows';

import { ComponentsContext } from '../../theming/ComponentsContext';
import { useRootComponents } from './ModalContext';

interface ModalFrameProps {
  backdropColor?: ColorValue;
  children: ReactNode;
  label?: string;
  onBackdropPress?: () => void;
  onRequestClose?: () => void;
  progress: Animated.Value;
  visible: boolean;
}

const alwaysFocused = () => true;

/** A modal goes with its screen: it must not cover the one that a link inside it opens. */
export function useIsScreenFocused(): boolean {
  const { useIsFocused = alwaysFocused } = use(ComponentsContext);
  return useIsFocused();
}

// Callers tend to clear a modal's texts as they hide it; it leaves the screen looking as it did.
const Frozen = memo(
  ({ children }: { children: ReactNode; frozen: boolean }) => children,
  (_, next) => next.frozen,
);

/** The window and dimmed backdrop that drawers, popups and banners are drawn on. */
export function ModalFrame({
  backdropColor,
  children,
  label,
  onBackdropPress,
  onRequestClose,
  progress,
  visible,
}: ModalFrameProps) {
  const components = useRootComponents();

  return (
    <ModalWindow label={label} leaving={!visible} onRequestClose={() => visible && onRequestClose?.()}>
      {/* Not a button: it must stay out of the focus order, and every modal has a close control of its own. */}
      <Animated.View
        aria-hidden
        onResponderRelease={() => onBackdropPress?.()}
        onStartShouldSetResponder={() => visible}
        style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor, opacity: progress }]}
      />
      <KeyboardAvoidingView aria-hidden={!visible} style={visible ? styles.open : styles.closing}>
        <ComponentsContext value={components}>
          <Frozen frozen={!visible}>{children}</Frozen>
        </ComponentsContext>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  closing: { flex: 1, pointerEvents: 'none' },
  open: { flex: 1, pointerEvents: 'box-none' },
});
