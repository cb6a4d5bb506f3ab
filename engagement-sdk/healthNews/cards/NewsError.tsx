import { ApiErrorInlineAlert } from '../../components/ApiErrorInlineAlert';
import { useContent } from '../../core/hooks';
import type { ApiFailure } from '../../devices/services/ApiFailure';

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
