import type { KeyValueStorage } from '@core/host';

import { preloadStoredAccounts } from '../hooks/useLoadStoredAccounts';
import { preloadMotionSetting } from '../screens/Login/useLoginAnimation';
import { accountManager } from '../services/accounts/accountManager';

/** Reads what the login screen asks of the device, so that it can be drawn in one pass. It does not have to finish. */
export function prepareLogin(unencryptedStorage: KeyValueStorage): void {
  void preloadStoredAccounts(accountManager, unencryptedStorage);
  void preloadMotionSetting();
}
