import { AuthEvent, eventBus } from '@core/events';
import { watchMember } from '@core/lifecycle';
import { FamilyAccounts } from '@core/models';
import { consoleLog } from '@core/utils';

import { useFamilyAccountsContext } from '../FamilyAccountsContext';
import type { SetError, SetLoading } from './useUpdateFamilyAccount';

export function useSwitchFamilyAccount() {
  const { getService, setHasSwitchedAccounts } = useFamilyAccountsContext();

  async function handleFamilyMemberSwitch(
    memberType: FamilyAccounts.MemberType,
    setLoading: SetLoading,
    setError: SetError,
    hcid?: string,
  ): Promise<boolean> {
    const hasMemberLeft = watchMember();
    setLoading(true);
    try {
      const memberContext = await getService().switchFamilyAccount({ hcid, memberType });
      // A member who was signed out meanwhile must not be signed in again by the answer.
      if (hasMemberLeft()) return false;

      const headOfHousehold = memberType === FamilyAccounts.MemberType.HEAD_OF_HOUSEHOLD;
      setHasSwitchedAccounts({ dependent: !headOfHousehold, headOfHousehold });
      setError(undefined);
      // On this event the app empties every cache and resource, and starts the features afresh.
      eventBus.emit(AuthEvent.LOGIN_SUCCESSFUL, memberContext);
      return true;
    } catch (error) {
      consoleLog.error('Failed to switch family account', error);
      setError(FamilyAccounts.ErrorType.SWITCH_FAMILY_ACCOUNT_ERROR);
      return false;
    } finally {
      setLoading(false);
    }
  }

  return { handleFamilyMemberSwitch, onDismissErrorAlert: (setError: SetError) => setError(undefined) };
}
