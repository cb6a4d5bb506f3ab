import { StyleSheet, View } from 'react-native';

import { LoadingIndicator } from '@ui';

import { useTavrinContext } from '../../state';

export function AppLoading() {
  const { colorScheme } = useTavrinContext().businessContext.theme;
  return (
    <View style={[styles.container, { backgroundColor: colorScheme.primary }]}>
      <LoadingIndicator darkBackground size="large" style={styles.indicator} testID="app.loadingIndicator" />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  indicator: { top: 160 },
});
