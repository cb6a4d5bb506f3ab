import { IDCARD_STORAGE_KEY, offlineIdCardsEmptyValue } from '@sdks/idcard/contract';

import { storage, StorageNamespace } from '../../storage';

/** Whether cards are saved on this device. It deciphers nothing, so the login screen can afford to ask. */
export async function getHasOfflineIdCards(): Promise<boolean> {
  const stored = await storage(StorageNamespace.IDCard).getString(IDCARD_STORAGE_KEY, '');
  return stored !== '' && stored !== offlineIdCardsEmptyValue;
}
