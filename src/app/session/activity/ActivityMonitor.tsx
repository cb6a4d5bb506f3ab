import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Popup } from '@ui';

import { countdownMessage } from './countdownMessage';
import { useActivityMonitor } from './useActivityMonitor';

/** Warns a member who has stopped touching the app, and then signs them out. */
export function ActivityMonitor({ children }: { children: ReactNode }) {
  const { buttons, handleShouldSetPanResponder, labels, onDismiss, showAlert, timeToLogout } = useActivityMonitor();
  return (
    <>
      <Popup
        buttons={buttons}
        message={countdownMessage(timeToLogout, labels)}
        onRequestClose={onDismiss}
        testID="activityMonitor.popup"
        title={labels.title}
        visible={showAlert}
      />
      <View collapsable={false} onStartShouldSetResponderCapture={handleShouldSetPanResponder} style={styles.container}>
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
