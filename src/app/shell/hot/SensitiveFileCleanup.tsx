import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { cleanupDocumentsDirectory } from '@core/files';
import { noteTouch } from '@platform/windows';

/** Declines the touch, so that it reaches its target unchanged. */
function onTouch(): false {
  noteTouch();
  void cleanupDocumentsDirectory();
  return false;
}

/** A previewed document is deleted at the first touch back in the app. */
export function SensitiveFileCleanup({ children }: { children: ReactNode }) {
  return (
    <View
      collapsable={false}
      onMoveShouldSetResponderCapture={onTouch}
      onStartShouldSetResponderCapture={onTouch}
      style={styles.container}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
