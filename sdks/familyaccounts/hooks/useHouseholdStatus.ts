import { useState } from 'react';

import type { FamilyAccounts } from '@core/models';

import { useUpdateFamilyAccount } from './useUpdateFamilyAccount';

/** The progress and the failure that a list of the household shows, of a refresh and of a switch alike. */
export function useHouseholdStatus() {
  const { updateFamilyAccountDetails } = useUpdateFamilyAccount();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isSwitching, setIsSwitching] = useState(false);
  const [errorType, setErrorType] = useState<FamilyAccounts.ErrorType>();
  const fetchFamilyAccounts = () => void updateFamilyAccountDetails(setIsRefreshing, setErrorType);

  return {
    errorType,
    fetchFamilyAccounts,
    isLoading: isRefreshing || isSwitching,
    isSwitching,
    setErrorType,
    setIsSwitching,
  };
}
