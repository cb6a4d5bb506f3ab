import { ComponentLoadingIndicator } from '@components';
import type { ReactNode } from 'react';

import { ApiFailure } from '../core/ApiFailure';
import { useContent } from '../core/hooks';
import { ApiErrorInlineAlert } from './ApiErrorInlineAlert';

interface LoadedPageProps {
  children?: ReactNode;
  error?: unknown;
  /** Whether there is something to show already. It stays while it loads anew. */
  hasContent: boolean;
  loading: boolean;
  loadingText?: string;
  onRetry: () => void;
}

/** What a view model has loaded, with the wait for it, and its failure with a way to try again. */
export function LoadedPage({ children, error, hasContent, loading, loadingText, onRetry }: LoadedPageProps) {
  const { common, commonErrors } = useContent();
  return (
    <>
      {error ? (
        <ApiErrorInlineAlert
          apiErrorProps={{
            apiErrorResponse: new ApiFailure(error),
            defaultErrorLabel: 'uknGet',
            errorContent: commonErrors.errors.apiErrors,
            reloadButtonText: common.tryAgain,
          }}
          onPress={onRetry}
        />
      ) : null}
      {loading && !hasContent ? <ComponentLoadingIndicator isVisible loadingText={loadingText} /> : null}
      {hasContent ? children : null}
    </>
  );
}
