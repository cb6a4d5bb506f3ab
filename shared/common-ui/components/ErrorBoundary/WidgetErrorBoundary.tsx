/*
 * Isolates one widget: `Suspense` covers its loading, and the error boundary around that replaces
 * it with a compact message when it throws. Both states share one minimum height, so the layout
 * around the widget moves less when one follows the other. The texts given as props are fallbacks,
 * which `useFailureTexts` merges with those the error brings.
 */
import { type ComponentType, Fragment, type ReactNode, Suspense } from 'react';
import { View } from 'react-native';

import type { UIErrorTexts } from '@core/errors';
import type { BoundaryProps } from '@core/host';
import { ErrorBoundary } from '@core/sdk';

import { CloudAlertIcon } from '../../icons/drawings';
import { useStyles } from '../../theming/ComponentsContext';
import { scaled } from '../../theming/metrics';
import { Button } from '../Button/Button';
import { LoadingIndicator } from '../LoadingIndicator/LoadingIndicator';
import { Text } from '../Text/Text';
import { useFailureTexts } from './useFailureTexts';

interface WidgetErrorBoundaryProps extends BoundaryProps {
  body?: string;
  /** Without it, and without a `retry` text on the error, there is no button. */
  buttonLabel?: string;
  /**
   * Used as a minimum, so longer texts can still grow the error view. It is `scaled(198)` unless
   * given.
   */
  expectedHeight?: number;
  /** Replaces the spinner; `null` shows nothing. */
  loadingFallback?: ReactNode;
  title?: string;
  /** Is put around the error view. */
  wrapper?: ComponentType<{ children: ReactNode }>;
}

interface WidgetErrorProps {
  error: unknown;
  minHeight: number;
  onRetry: () => void;
  texts: UIErrorTexts;
}

/**
 * A separate component because its hooks speak and log the failure: they must run when the error
 * view appears, not whenever the frame renders.
 */
function WidgetError({ error, minHeight, onRetry, texts }: WidgetErrorProps) {
  const styles = useStyles('widgetErrorBoundary');
  // Each text is merged on its own, so an error that brings just a title keeps the body and the
  // retry label of the props. A text that is missing in both places leaves out its element.
  const { body, retry, title } = useFailureTexts(error, texts, 'WidgetErrorBoundary');
  return (
    <View style={[styles.errorContainer, { minHeight }]} testID="widgetError">
      <CloudAlertIcon style={styles.icon} />
      {title ? (
        <Text h4 styles={styles.title}>
          {title}
        </Text>
      ) : null}
      {body ? (
        <Text caption styles={styles.message}>
          {body}
        </Text>
      ) : null}
      {retry ? (
        <Button inverted onPress={onRetry} small styles={styles.button} testID="widgetError.retry" title={retry} />
      ) : null}
    </View>
  );
}

/** The frame of a widget that loads by itself: its failure leaves the rest of the screen working. */
export function WidgetErrorBoundary({
  body,
  buttonLabel,
  children,
  expectedHeight: minHeight = scaled(198),
  loadingFallback,
  onError,
  onReset,
  title,
  wrapper: Wrapper = Fragment,
}: WidgetErrorBoundaryProps) {
  // Wrapped around the error view alone, `Wrapper` affects neither the spinner nor the children.
  // It defaults to `Fragment`, which adds no view.
  const styles = useStyles('widgetErrorBoundary');
  const spinner = (
    <View style={[styles.loadingContainer, { minHeight }]}>
      <LoadingIndicator size="large" testID="inline.loadingIndicator" />
    </View>
  );

  // The test is for `undefined` and not for any empty value, because `null` is a valid choice that
  // shows nothing during loading.
  return (
    <ErrorBoundary
      onError={onError}
      onReset={onReset}
      renderFallback={({ error, reset }) => (
        <Wrapper>
          <WidgetError
            error={error}
            minHeight={minHeight}
            onRetry={reset}
            texts={{ body, retry: buttonLabel, title }}
          />
        </Wrapper>
      )}
    >
      <Suspense fallback={loadingFallback === undefined ? spinner : loadingFallback}>{children}</Suspense>
    </ErrorBoundary>
  );
}
