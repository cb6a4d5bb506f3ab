/*
 * Reads the household from the service and puts it in the shared context. Callers pass their own
 * setters for progress and failure, both optional, and get a boolean instead of an exception.
 */
import { FamilyAccounts } from '@core/models';
import { consoleLog } from '@core/utils';

import { useFamilyAccountsContext } from '../FamilyAccountsContext';

export type SetLoading = (isLoading: boolean) => void;
export type SetError = (errorType: FamilyAccounts.ErrorType | undefined) => void;

export function useUpdateFamilyAccount() {
  const { getService, setFamilyAccountDetails } = useFamilyAccountsContext();

  /** Tells whether the household was read again. After a failure it stays as it was. */
  async function updateFamilyAccountDetails(setLoading?: SetLoading, setError?: SetError): Promise<boolean> {
    setLoading?.(true);
    try {
      setFamilyAccountDetails(await getService().getFamilyAccounts());
      // An earlier error stays visible during a retry and goes away only once the new household
      // has been stored.
      setError?.(undefined);
      return true;
    } catch (error) {
      setError?.(FamilyAccounts.ErrorType.GET_FAMILY_ACCOUNT_ERROR);
      consoleLog.error('Error fetching family accounts:', error);
      return false;
    } finally {
      setLoading?.(false);
    }
  }

  return { updateFamilyAccountDetails };
}
