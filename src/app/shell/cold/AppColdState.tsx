import { StyleSheet, View } from 'react-native';

import { DebugToast } from '../providers/DebugToast';
import { ColdStateWrapper } from './ColdStateWrapper';
import { useAkamaiBmp } from './useAkamaiBmp';

export function AppColdState() {
  useAkamaiBmp();
  return (
    <View style={styles.container}>
      <ColdStateWrapper />
      <DebugToast style={styles.toast} />
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 }, toast: { bottom: 20 } });
