import { SAVED_CARDS_KEY } from '@apps/id-card/saved/savedCardsKey';

import { CoreFeatures } from '@core/features';
import { IDCARD_STORAGE_KEY, offlineIdCardsEmptyValue } from '@sdks/idcard/contract';

import { storage, StorageNamespace } from '../../storage';

/** Whether the native feature has saved cards here. It deciphers nothing, so the login screen can afford to ask. */
async function hasNativeCards(): Promise<boolean> {
  const stored = await storage(StorageNamespace.IDCard).getString(IDCARD_STORAGE_KEY, '');
  return stored !== '' && stored !== offlineIdCardsEmptyValue;
}

const hasMicroAppCards = async () => (await storage(StorageNamespace.MicroApps).getString(SAVED_CARDS_KEY, '')) !== '';

/**
 * Which front end shows the saved cards before login. A phone that starts without a connection knows no flags yet, so
 * cards that only the micro app has open there all the same.
 */
export async function usesMicroAppForSavedCards(enabledFeatures: ReadonlySet<string>): Promise<boolean> {
  if (enabledFeatures.has(CoreFeatures.LUMENO_IDCARD)) return true;
  return !(await hasNativeCards()) && (await hasMicroAppCards());
}

/** Whether cards are saved on this device. The micro app is loaded only to look at what it has saved itself. */
export async function getHasOfflineIdCards(): Promise<boolean> {
  if (await hasNativeCards()) return true;
  if (!(await hasMicroAppCards())) return false;
  const { hasSavedIdCards } = await import('@microapps/host/savedIdCards');
  return hasSavedIdCards();
}
