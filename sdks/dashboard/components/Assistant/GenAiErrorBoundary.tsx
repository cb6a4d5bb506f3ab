/*
 * Wraps children in an error boundary with a Suspense boundary inside it, so a child may suspend
 * while loading or throw on failure. Loading shows a spinner and failure shows a message with a
 * retry button, whose press resets the error boundary. Callers can replace either view.
 */
import { type ReactNode, Suspense } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { ErrorBoundary } from '@core/sdk';
import { Button, LoadingIndicator, Text } from '@ui';

import { useDashboardContextOnly } from '../../DashboardContext';

interface GenAiErrorBoundaryProps {
  children: ReactNode;
  /** Takes the place of the error view and its retry button. */
  errorFallback?: ReactNode;
  /**
   * Minimum height of the built-in spinner and error view, used as given without scaling. Custom
   * fallbacks do not receive it.
   */
  expectedHeight?: number;
  /**
   * Takes the place of the spinner. Passing null still gives the spinner, because the choice is
   * made with ??.
   */
  suspenseFallback?: ReactNode;
}

/** The loading and error frame for the assistant's dark surfaces. */
export function GenAiErrorBoundary({
  children,
  errorFallback,
  expectedHeight: minHeight,
  suspenseFallback,
}: GenAiErrorBoundaryProps) {
  const { content, getIcon, styles: sheets } = useDashboardContextOnly();
  const styles = sheets.genAiErrorBoundary;

  const errorView = (retry: () => void) => (
    <View style={[styles.errorContainer, { minHeight }]}>
      {getIcon(Icon.ERROR_CLOUD, { style: styles.icon })}
      <Text aria-live="polite" h4 role="alert" style={styles.text}>
        {content.errorWidget.title}
      </Text>
      <Text caption style={styles.text}>
        {content.errorWidget.message}
      </Text>
      <Button onPress={retry} small title={content.errorWidget.retry} transparent />
    </View>
  );
  const spinner = (
    <View style={[styles.loadingContainer, { minHeight }]}>
      <LoadingIndicator darkBackground />
    </View>
  );

  return (
    <ErrorBoundary renderFallback={({ reset }) => errorFallback ?? errorView(reset)}>
      <Suspense fallback={suspenseFallback ?? spinner}>{children}</Suspense>
    </ErrorBoundary>
  );
}
