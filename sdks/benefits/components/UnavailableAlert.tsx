/*
 * Shows an alert with a shared title, the caller's message and, when a retry handler is given, a
 * link that calls it.
 */
import { InlineAlert, Link, Text } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';

interface UnavailableAlertProps {
  message: string;
  /** Given when the load failed, and not when the answer was empty. */
  onRetry?: () => void;
  testID: string;
  type?: 'error' | 'info';
}

/**
 * testID is a prefix: 'plan' gives 'plan.errorTitle', 'plan.errorMessage' and 'plan.retry'.
 * Passing onRetry does not change the type, so an error look must be asked for.
 */
export function UnavailableAlert({ message, onRetry, testID, type = 'info' }: UnavailableAlertProps) {
  const { errorTitle, retry } = useBenefitsContextOnly().content.benefitSummary;
  return (
    <InlineAlert accessibleChildren type={type}>
      <Text h5 testID={`${testID}.errorTitle`}>
        {errorTitle}
      </Text>
      <Text bodySmall testID={`${testID}.errorMessage`}>
        {message}
      </Text>
      {onRetry && <Link small label={retry} onPress={onRetry} testID={`${testID}.retry`} />}
    </InlineAlert>
  );
}
