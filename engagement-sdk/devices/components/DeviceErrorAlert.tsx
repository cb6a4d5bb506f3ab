import { ApiErrorInlineAlert } from '../../components/ApiErrorInlineAlert';
import type { ApiFailure } from '../../core/ApiFailure';
import { useContent } from '../../core/hooks';

/** Says that the member's devices could not be read, and tries again. */
export function DeviceErrorAlert({ error, onPress }: { error: ApiFailure; onPress: () => void }) {
  const { deviceIntegration: labels } = useContent();
  return (
    <ApiErrorInlineAlert
      apiErrorProps={{
        apiErrorResponse: error,
        defaultErrorLabel: 'defaultGet',
        errorContent: labels,
        reloadButtonText: labels.tryAgain,
      }}
      onPress={onPress}
    />
  );
}
