import { type Query, useQueryClient } from '@tanstack/react-query';
import { type ComponentProps, type ReactNode, Suspense, useCallback, useState } from 'react';

import { hasProp } from '@core/utils';

import { Alert } from '../Alert/Alert';
import { DefaultLoadingFallback, type DefaultLoadingFallbackProps } from '../Loading/DefaultLoadingFallback';
import { ErrorBoundaryClass } from './ErrorBoundary';
import { ScreenError } from './ScreenError';

type BoundaryProps = ComponentProps<typeof ErrorBoundaryClass>;

export interface QueryBoundaryProps extends DefaultLoadingFallbackProps, Pick<BoundaryProps, 'logger' | 'onError'> {
  children?: ReactNode;
  errorBoundaryName?: string;
  errorFallback?: (error: Error, retry: () => void) => ReactNode;
  /** Shown while the children wait for their data. */
  fallback?: ReactNode;
}

const hasFailed = ({ state }: Query) => state.status === 'error';

function mayRetry({ state: { error } }: Query): boolean {
  return !(hasProp(error, 'data') && hasProp(error.data, 'retryable')) || error.data.retryable === true;
}

/** Around a screen, or a part of one, that reads from the back end while it renders. */
export function QueryBoundary({
  children,
  errorBoundaryName,
  errorFallback,
  fallback,
  loadingPadding,
  logger,
  onError,
  variant = 'fragment',
}: QueryBoundaryProps) {
  const queryClient = useQueryClient();

  // What failed on an earlier visit is asked for again, unless the back end has called that useless. It happens before
  // the children first render, since they would throw the old error at once.
  useState(() => void queryClient.resetQueries({ predicate: (query) => hasFailed(query) && mayRetry(query) }));

  const resetFailedQueries = useCallback(() => {
    void queryClient.resetQueries({ predicate: hasFailed });
    return false;
  }, [queryClient]);

  return (
    <ErrorBoundaryClass
      logger={logger}
      name={errorBoundaryName}
      onError={onError}
      onReset={resetFailedQueries}
      renderFallback={({ error, resetErrorBoundary }) => {
        if (errorFallback) return errorFallback(error, resetErrorBoundary);
        if (variant === 'screen') return <ScreenError error={error} onRetry={resetErrorBoundary} />;
        return <Alert error={error} onRetry={resetErrorBoundary} type="error" />;
      }}
    >
      <Suspense fallback={fallback ?? <DefaultLoadingFallback loadingPadding={loadingPadding} variant={variant} />}>
        {children}
      </Suspense>
    </ErrorBoundaryClass>
  );
}
