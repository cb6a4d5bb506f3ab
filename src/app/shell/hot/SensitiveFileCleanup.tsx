import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AuthEvent } from '@core/events';
import { cleanupDocumentsDirectory } from '@core/files';
import { useEventBus } from '@core/hooks';

/** Declines the touch, so that it reaches its target unchanged. */
function cleanUp(): false {
  void cleanupDocumentsDirectory();
  return false;
}

/** A previewed document is deleted at the first touch back in the app, and at logout. */
export function SensitiveFileCleanup({ children }: { children: ReactNode }) {
  useEventBus(AuthEvent.LOGOUT, cleanUp);
  return (
    <View
      collapsable={false}
      onMoveShouldSetResponderCapture={cleanUp}
      onStartShouldSetResponderCapture={cleanUp}
      style={styles.container}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
