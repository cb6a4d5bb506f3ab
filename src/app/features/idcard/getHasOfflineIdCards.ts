import { SAVED_CARDS_KEY } from '@apps/id-card/contract';

import { CoreFeatures } from '@core/features';
import { keychain } from '@platform/keychain';
import { IDCARD_STORAGE_KEY, offlineIdCardsEmptyValue } from '@sdks/idcard/contract';

import { storage, StorageNamespace } from '../../storage';

/** The key goes with the phone's passcode. A keychain that does not answer may still have it. */
const hasKey = () =>
  keychain.get().then(
    (entry) => entry !== undefined,
    () => true,
  );

/**
 * Whether the native feature has saved cards here that can still be read. It deciphers nothing, so the login screen can
 * afford to ask.
 */
async function hasNativeCards(): Promise<boolean> {
  const stored = await storage(StorageNamespace.IDCard).getString(IDCARD_STORAGE_KEY, '');
  return stored !== '' && stored !== offlineIdCardsEmptyValue && hasKey();
}

const hasMicroAppCards = async () => (await storage(StorageNamespace.MicroApps).getString(SAVED_CARDS_KEY, '')) !== '';

/**
 * Which front end shows the saved cards before login. Cards that the micro app has open there whatever the flag, which a
 * phone that starts without a connection does not know yet. Those of the native feature join them there.
 */
export async function usesMicroAppForSavedCards(enabledFeatures: ReadonlySet<string>): Promise<boolean> {
  return enabledFeatures.has(CoreFeatures.LUMENO_IDCARD) || hasMicroAppCards();
}

/** So that a card which is removed natively does not come back from the micro app's store. */
export async function removeMicroAppCopy(cardId: string, memberId: string): Promise<void> {
  if (!(await hasMicroAppCards())) return;
  const { removeSavedIdCard } = await import('@microapps/host/savedIdCards');
  await removeSavedIdCard(cardId, memberId);
}

/** Of members whose account this phone is to forget. They may be known by any of their ids. */
export async function removeSavedIdCards(memberIds: readonly string[]): Promise<void> {
  if (await hasNativeCards()) {
    const { deleteMembersFromLocalStorage } = await import('@sdks/idcard/services/offline/store');
    await deleteMembersFromLocalStorage(storage(StorageNamespace.IDCard), memberIds);
  }
  if (!(await hasMicroAppCards())) return;
  const { removeSavedPatients } = await import('@microapps/host/savedIdCards');
  await removeSavedPatients(memberIds);
}

/** Whether cards are saved on this device. */
export async function getHasOfflineIdCards(): Promise<boolean> {
  if (await hasNativeCards()) return true;
  if (!(await hasMicroAppCards())) return false;
  const { isStored } = await import('@microapps/host/handlers/persistentStorage');
  return isStored(SAVED_CARDS_KEY);
}
