/*
 * Wraps the host's error boundary and decides what stands in for a screen that crashed: the
 * caller's fallback or a full error view with a retry button. Content and theme come in as getters
 * and are read when the error view is drawn, so a caller need not draw the boundary again when
 * they change.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppContent } from '@context/shared/content';
import type { BoundaryProps, Theme } from '@core/host';
import { ErrorBoundary } from '@core/sdk';
import { Button, Text } from '@ui';

interface ScreenErrorBoundaryProps extends BoundaryProps {
  fallback?: ReactNode;
  getContent: () => AppContent;
  getTheme: () => Theme;
}

/** The host's boundary. Its error view needs no provider, since any of them may be what failed. */
export function ScreenErrorBoundary({ fallback, getContent, getTheme, ...props }: ScreenErrorBoundaryProps) {
  function renderErrorView(reset: () => void) {
    const { title, message } = getContent().commonModal.error;
    return (
      <View style={[styles.container, { backgroundColor: getTheme().colorScheme.white }]} testID="app.screenError">
        <Text h3 role="heading" style={styles.text}>
          {title}
        </Text>
        <Text body style={styles.text}>
          {message}
        </Text>
        <Button onPress={reset} title={getContent().screenError.retry} />
      </View>
    );
  }

  // Only `undefined` selects the error view. A `null` fallback is a choice of its own: the crashed
  // part then shows nothing, and offers no retry.
  return (
    <ErrorBoundary
      {...props}
      renderFallback={({ reset }) => (fallback === undefined ? renderErrorView(reset) : fallback)}
    />
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', flex: 1, gap: 16, justifyContent: 'center', padding: 24 },
  text: { textAlign: 'center' },
});
