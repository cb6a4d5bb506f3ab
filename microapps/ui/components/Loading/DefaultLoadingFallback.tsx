/*
 * Shows a centered spinner in the theme's primary color while something loads, with a label from
 * the content for screen readers.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useComponentsContent } from '../../content';
import { useComponentsTheme } from '../../theme';

export type BoundaryVariant = 'fragment' | 'screen';

export interface DefaultLoadingFallbackProps {
  loadingPadding?: number;
  /**
   * Only `screen` gets the large spinner; `fragment` and a missing variant get the small one.
   */
  variant?: BoundaryVariant;
}

export function DefaultLoadingFallback({ loadingPadding = 16, variant }: DefaultLoadingFallbackProps) {
  const { colors } = useComponentsTheme();
  const { label } = useComponentsContent('loading');
  return (
    <View style={[styles.container, { paddingVertical: loadingPadding }]}>
      <ActivityIndicator
        aria-label={label}
        color={colors['Schemes/Primary']}
        size={variant === 'screen' ? 'large' : 'small'}
        testID="suspense-loading-spinner"
      />
    </View>
  );
}

/**
 * `flex: 1` lets the spinner center itself in the free space of its parent.
 */
const styles = StyleSheet.create({ container: { alignItems: 'center', flex: 1, justifyContent: 'center' } });
