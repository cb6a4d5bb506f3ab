import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { signedInApp } from '../hot/signedInApp';
import { DebugToast } from '../providers/DebugToast';
import { ColdStateWrapper } from './ColdStateWrapper';
import { useAkamaiBmp } from './useAkamaiBmp';

// Once the login screen has been drawn, and well before anyone has typed a password.
const PRELOAD_DELAY_MS = 1000;

export function AppColdState() {
  useAkamaiBmp();
  useEffect(() => {
    // After a failure the login loads it again, and reports that.
    const timer = setTimeout(() => signedInApp.load().catch(() => undefined), PRELOAD_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.container}>
      <ColdStateWrapper />
      <DebugToast style={styles.toast} />
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 }, toast: { bottom: 20 } });
