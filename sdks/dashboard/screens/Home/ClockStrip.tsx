import { StyleSheet, View } from 'react-native';

import { useInsets } from '@platform/safeArea';

import { useDashboardContext } from '../../DashboardContext';

/** The header scrolls away. This keeps the phone's clock legible over what comes up in its place. */
export function ClockStrip() {
  const { theme } = useDashboardContext('homeScreen');
  const { top } = useInsets();
  return <View style={[layout.strip, { backgroundColor: theme.colorScheme.white, height: top }]} />;
}

const layout = StyleSheet.create({ strip: { left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 } });
