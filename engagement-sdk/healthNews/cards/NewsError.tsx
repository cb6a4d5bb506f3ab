/*
 * Turns a failed read into an inline alert with the shared API error texts; it reads nothing
 * itself, so the caller's `onPress` has to start the read again.
 */
import { ApiErrorInlineAlert } from '../../components/ApiErrorInlineAlert';
import type { ApiFailure } from '../../core/ApiFailure';
import { useContent } from '../../core/hooks';

/** Says that the news could not be read, and tries again. */
export function NewsError({ error, onPress }: { error: ApiFailure; onPress: () => void }) {
  const { commonErrors, healthNews } = useContent();
  return (
    <ApiErrorInlineAlert
      apiErrorProps={{
        apiErrorResponse: error,
        defaultErrorLabel: 'uknGet',
        errorContent: commonErrors.errors.apiErrors,
        reloadButtonText: healthNews.healthNews.tryAgain,
      }}
      onPress={onPress}
    />
  );
}
