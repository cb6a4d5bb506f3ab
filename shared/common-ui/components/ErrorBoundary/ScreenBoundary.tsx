/*
 * Frames a whole screen with a large spinner while its children suspend and a full error view when
 * they throw. The error boundary lies outside `Suspense`, so it also catches a load that fails
 * after the spinner was shown. A press on retry calls the boundary's `reset`, which renders the
 * children again.
 */
import { Suspense } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { BoundaryProps } from '@core/host';
import { ErrorBoundary } from '@core/sdk';

import { centered, scaled } from '../../theming/metrics';
import { Button } from '../Button/Button';
import { EmptyState } from '../EmptyState/EmptyState';
import { FailureIllustration } from '../Illustrations/Illustrations';
import { LoadingIndicator } from '../LoadingIndicator/LoadingIndicator';
import { useDefaultFailureTexts, useFailureTexts } from './useFailureTexts';

export function ScreenLoading() {
  return (
    <View style={styles.loading}>
      <LoadingIndicator size="large" testID="screen.loadingIndicator" />
    </View>
  );
}

/**
 * Rendering this also speaks and logs the failure, through `useFailureTexts`. The scroll view
 * keeps the retry button within reach when large text makes the message taller than the screen.
 */
export function ScreenError({ error, onRetry }: { error?: unknown; onRetry: () => void }) {
  const { body, retry, title } = useFailureTexts(error, useDefaultFailureTexts(), 'ScreenBoundary');
  return (
    <ScrollView contentContainerStyle={styles.error}>
      <EmptyState body={body} illustration={<FailureIllustration />} testID="screenError" title={title}>
        <Button onPress={onRetry} small testID="screenError.retry" title={retry} />
      </EmptyState>
    </ScrollView>
  );
}

/** The loading, error and retry frame of a whole screen or drawer. */
export function ScreenBoundary({ children, onError, onReset }: BoundaryProps) {
  return (
    <ErrorBoundary
      onError={onError}
      onReset={onReset}
      renderFallback={({ error, reset }) => <ScreenError error={error} onRetry={reset} />}
    >
      <Suspense fallback={<ScreenLoading />}>{children}</Suspense>
    </ErrorBoundary>
  );
}

/**
 * `flexGrow` lets both states fill the screen, and the minimum height keeps room for the spinner
 * where the parent has no height of its own.
 */
const styles = StyleSheet.create({
  error: { flexGrow: 1 },
  loading: { ...centered, flexGrow: 1, minHeight: scaled(160) },
});
