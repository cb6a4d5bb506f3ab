import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { useOpeningGuard } from '@core/hooks/usePressGuard';
import { useIsOnTop } from '@core/navigation/useIsOnTop';
import { KeyboardAvoidingView } from '@platform/keyboard';
import { useInsets } from '@platform/safeArea';
import { ModalWindow } from '@platform/windows';

import { SurfaceColorReset } from '../../theme';
import { SnackbarLayer } from '../Snackbar/SnackbarLayer';

interface KitWindowProps {
  children: ReactNode;
  /** A menu leaves the screen behind it as it is. */
  dimmed?: boolean;
  /** Whether the member may leave it without pressing one of its buttons. */
  dismissable: boolean;
  label?: string;
  onRequestClose: () => void;
  /** Where the content stands. */
  style: ViewStyle;
}

/**
 * A dimmed window above the whole app, open for as long as it is mounted. It goes with its screen: it must not cover the
 * one that a link inside it opens.
 */
export function KitWindow(props: KitWindowProps) {
  return useIsOnTop() ? <OpenWindow {...props} /> : null;
}

function OpenWindow({ children, dimmed = true, dismissable, label, onRequestClose, style }: KitWindowProps) {
  const { bottom, top } = useInsets();
  const openingGuard = useOpeningGuard(true);
  const close = () => {
    if (dismissable) onRequestClose();
  };
  return (
    <ModalWindow label={label} onRequestClose={close}>
      {/* Out of the focus order: the content has a control of its own that closes it. */}
      <View
        aria-hidden
        onResponderRelease={close}
        onStartShouldSetResponder={() => true}
        style={[StyleSheet.absoluteFill, dimmed && styles.dimmed]}
      />
      <KeyboardAvoidingView pointerEvents="box-none" style={styles.content}>
        <View pointerEvents="box-none" style={[styles.content, { paddingBottom: bottom, paddingTop: top }, style]}>
          <SurfaceColorReset>{children}</SurfaceColorReset>
        </View>
      </KeyboardAvoidingView>
      {openingGuard}
      <SnackbarLayer isWindow />
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  dimmed: { backgroundColor: '#0B1B3399' },
});
