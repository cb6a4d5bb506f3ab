/*
 * Lays a translucent white sheet with a large loading indicator over its parent. The appended CC
 * is a hex alpha of 204 out of 255, or 80%, so the theme's white must be a six-digit hex color.
 */
import { StyleSheet, View } from 'react-native';

import type { Theme } from '@core/host';

import { useThemeStyles } from '../../hooks/useThemeStyles';
import { centered } from '../../theming/metrics';
import { LoadingIndicator } from './LoadingIndicator';

const loadingOverlayStyles = ({ colorScheme }: Theme) =>
  StyleSheet.create({
    container: { ...StyleSheet.absoluteFill, ...centered, backgroundColor: `${colorScheme.white}CC`, zIndex: 1 },
  });

/** Covers a form while it is being sent. */
export function LoadingOverlay() {
  return (
    <View style={useThemeStyles(loadingOverlayStyles).container}>
      <LoadingIndicator size="large" />
    </View>
  );
}
