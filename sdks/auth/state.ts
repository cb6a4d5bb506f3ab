import type { Business, MemberContext } from '@core/models';
import type { ServiceState } from '@core/service';

import type { StoredAccount } from './accounts/types';
import type { LoginResult } from './services/login/types';

export interface AuthState extends ServiceState {
  business: Business;
  /** The state that was chosen, or that of the member who signed in last. */
  memberState?: MemberContext['state'];
  storedAccounts: StoredAccount[];
  isStoredAccountsCheckComplete: boolean;
  /** The login that waits for the member to accept the terms or to update their contact details. */
  interruptedLogin?: LoginResult;
}
