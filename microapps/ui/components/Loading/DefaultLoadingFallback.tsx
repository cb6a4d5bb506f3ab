import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useComponentsTheme } from '../../theme';

export type BoundaryVariant = 'fragment' | 'screen';

export interface DefaultLoadingFallbackProps {
  loadingPadding?: number;
  variant?: BoundaryVariant;
}

export function DefaultLoadingFallback({ loadingPadding = 16, variant }: DefaultLoadingFallbackProps) {
  const { colors } = useComponentsTheme();
  return (
    <View style={[styles.container, { paddingVertical: loadingPadding }]}>
      <ActivityIndicator
        color={colors['Schemes/Primary']}
        size={variant === 'screen' ? 'large' : 'small'}
        testID="suspense-loading-spinner"
      />
    </View>
  );
}

const styles = StyleSheet.create({ container: { alignItems: 'center', flex: 1, justifyContent: 'center' } });
