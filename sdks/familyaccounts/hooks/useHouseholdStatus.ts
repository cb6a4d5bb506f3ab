import { useState } from 'react';

import type { FamilyAccounts } from '@core/models';

import { useUpdateFamilyAccount } from './useUpdateFamilyAccount';

/** The progress and the failure that a list of the household shows, of a refresh and of a switch alike. */
export function useHouseholdStatus() {
  const { updateFamilyAccountDetails } = useUpdateFamilyAccount();
  const [isLoading, setIsLoading] = useState(false);
  const [errorType, setErrorType] = useState<FamilyAccounts.ErrorType>();
  const fetchFamilyAccounts = () => void updateFamilyAccountDetails(setIsLoading, setErrorType);

  return { errorType, fetchFamilyAccounts, isLoading, setErrorType, setIsLoading };
}
