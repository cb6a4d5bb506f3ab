import { ApiErrorInlineAlert } from '../../components/ApiErrorInlineAlert';
import type { ApiFailure } from '../../core/ApiFailure';
import { useContent } from '../../core/hooks';

interface PlanErrorProps {
  error: ApiFailure;
  /** A change has failed, and not a read. */
  isUpdate?: boolean;
  onPress: () => void;
}

/** Says that the plans could not be read or changed, and tries again. */
export function PlanError({ error, isUpdate = false, onPress }: PlanErrorProps) {
  const { carousel, errors } = useContent().actionPlans;
  return (
    <ApiErrorInlineAlert
      apiErrorProps={{
        apiErrorResponse: error,
        defaultErrorLabel: isUpdate ? 'errUnknownUpdate' : 'errUnknownGet',
        errorContent: errors.apiErrors,
        reloadButtonText: carousel.tryAgain,
      }}
      onPress={onPress}
    />
  );
}
