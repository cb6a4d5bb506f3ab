/*
 * Wraps children in an error boundary with a Suspense inside it, so that a part of a page can wait
 * and fail alone. While the children suspend, a spinner stands in. When they throw, an inline
 * alert with a retry link takes their place, and the link calls the boundary's reset.
 */
import { type ComponentProps, type ReactNode, Suspense } from 'react';
import { View } from 'react-native';

import { ErrorBoundary } from '@core/sdk';
import { getStringProp } from '@core/utils';
import { InlineAlert, Link, LoadingIndicator, Text } from '@ui';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';

interface PFInlineErrorBoundaryProps {
  children: ReactNode;
  /** Keeps the page from jumping when the content arrives. */
  expectedHeight?: number;
  includePaddingHorizontal?: boolean;
  onReset?: () => void;
  /**
   * Replaces the built-in alert as a whole, along with its reserved height, side padding and retry
   * link.
   */
  renderFallback?: ComponentProps<typeof ErrorBoundary>['renderFallback'];
}

/** A part that loads by itself. Its failure is told in its place, and leaves the rest as it is. */
export function PFInlineErrorBoundary({
  children,
  expectedHeight = 0,
  includePaddingHorizontal = false,
  onReset,
  renderFallback,
}: PFInlineErrorBoundaryProps) {
  // Read outside the boundary rendered below, so an error thrown here goes to the next boundary
  // further up.
  const { content, theme } = useProviderFinderContextOnly();
  // These are the general texts. An error that carries its own title, body or retry text wins over
  // them, one by one.
  const { message, retry, title } = content.errorInline;
  // Applies to the alert alone; the spinner and the children get no padding from here.
  const paddingHorizontal = includePaddingHorizontal ? theme.layout.paddingHorizontal : 0;

  return (
    <ErrorBoundary
      onReset={onReset}
      renderFallback={
        renderFallback ??
        (({ error, reset }) => (
          <View style={{ minHeight: expectedHeight, paddingHorizontal }}>
            <InlineAlert accessibleChildren networkRelated={false} type="error">
              <Text h6 role="heading">
                {getStringProp(error, 'title') ?? title}
              </Text>
              <Text bodySmall>{getStringProp(error, 'body') ?? message}</Text>
              <Link
                label={getStringProp(error, 'retry') ?? retry}
                onPress={reset}
                styles={{ container: { marginTop: 5 * theme.scale } }}
                testID="pfInlineError.retry"
              />
            </InlineAlert>
          </View>
        ))
      }
    >
      <Suspense
        fallback={
          <View style={{ alignItems: 'center', justifyContent: 'center', minHeight: expectedHeight }}>
            <LoadingIndicator size="large" testID="pf.inline.loadingIndicator" />
          </View>
        }
      >
        {children}
      </Suspense>
    </ErrorBoundary>
  );
}
