/*
 * Runs the migration of saved ID cards against the native store and the micro app's encrypted
 * store, through the real code of both. The tests save cards natively, migrate, and then read the
 * new store the way the micro app does. Failures are planted with spies on the keychain and on
 * setItem, to show that cards stay in the native store until the other one really has them.
 */
import { SAVED_CARDS_KEY } from '@apps/id-card/contract';
import {
  downloadAllIdCardsToStorage,
  downloadIdCardToStorage,
  getDownloadedCards,
  removeIdCardFromStorage,
} from '@apps/id-card/saved/store';

import { storage, StorageNamespace } from '@app/storage';
import { IdCard } from '@core/models';
import { consoleLog } from '@core/utils';
import { keychain } from '@platform/keychain';
import { IDCARD_STORAGE_KEY, offlineIdCardsEmptyValue } from '@sdks/idcard/contract';
import { downloadIdCardToLocalStorage, getIdCardsFromLocalStorage } from '@sdks/idcard/services/offline/store';

import { isStored, persistentStorageAdapter as store } from './handlers/persistentStorage';
import { migrateOfflineIdCardToLumeno } from './savedIdCards';

/**
 * The namespace that the migration reads from, so whatever is saved here is what it moves.
 */
const native = storage(StorageNamespace.IDCard);
/**
 * The person stays the same while member and card id vary. A front of its own marks a newer copy
 * of the same card.
 */
const saveNatively = (mbrUid: string, id: string, front = 'Zg==') =>
  downloadIdCardToLocalStorage(
    { storage: native },
    { dateOfBirth: '1985-04-12', firstName: 'Dana', lastName: 'Rivers' },
    { back: 'b', firstName: 'Dana', front, id, lastName: 'Rivers', mbrUid, type: IdCard.CardType.DIGITAL },
  );
/**
 * Shortens each patient to the given name followed by one text per card with its id and front
 * image, so one comparison covers the grouping, the order and which copy has won.
 */
const saved = async () =>
  (await getDownloadedCards(store)).map(({ healthIdentificationCard, name }) => [
    name.given[0],
    ...healthIdentificationCard.map(({ frontImageUri, identifier }) => `${identifier.value} ${frontImageUri}`),
  ]);

beforeEach(() => void jest.spyOn(consoleLog, 'error').mockImplementation());
// Ends the spies after each test, so that a failure planted in one does not reach the next.
afterEach(() => jest.restoreAllMocks());

test('cards move once, in place of older copies, and one that is removed never comes back', async () => {
  await saveNatively('A', '1');
  await saveNatively('A', '2');
  // Two migrations at once must neither double the cards nor lose any.
  await Promise.all([migrateOfflineIdCardToLumeno(), migrateOfflineIdCardToLumeno()]);
  expect(await saved()).toEqual([['Dana', '1 data:image/png;base64,Zg==', '2 data:image/png;base64,Zg==']]);
  expect(await getIdCardsFromLocalStorage(native)).toBeUndefined();

  const [patient] = await getDownloadedCards(store);
  if (!patient) throw new Error('No patient');
  // Puts an older front over card 1 in the new store. The native copy saved next has to replace
  // it, while card 2, which is no longer in the native store, has to stay.
  await downloadIdCardToStorage(store, patient, { cardId: '1', frontImageUri: 'old' });
  await saveNatively('A', '1', 'bmV3');
  await migrateOfflineIdCardToLumeno();
  expect(await saved()).toEqual([['Dana', '1 data:image/png;base64,bmV3', '2 data:image/png;base64,Zg==']]);

  await removeIdCardFromStorage(store, '1', 'A');
  await migrateOfflineIdCardToLumeno();
  expect(await saved()).toEqual([['Dana', '2 data:image/png;base64,Zg==']]);
  await removeIdCardFromStorage(store, '2', 'A');
  // Taking out the last card has to leave no entry at all: an encrypted empty list would still
  // count as stored.
  expect(await isStored(SAVED_CARDS_KEY)).toBe(false);

  // The patient was read before the removals and still lists cards 1 and 2. An unknown card id
  // among many is passed over and nothing is written, whereas asking for a single unknown card
  // rejects.
  await downloadAllIdCardsToStorage(store, [{ cards: [{ cardId: 'of somebody else' }], patient }]);
  expect(await isStored(SAVED_CARDS_KEY)).toBe(false);
  await expect(downloadIdCardToStorage(store, patient, { cardId: '9' })).rejects.toThrow('Card 9 not found');
});

test('cards stay where they are while the keychain is locked or the new store fails', async () => {
  await saveNatively('B', '1');
  // Each planted failure happens once, so the three migrations of this test meet a locked
  // keychain, then a full store, then neither.
  jest.spyOn(keychain, 'get').mockRejectedValueOnce(new Error('locked'));
  await expect(migrateOfflineIdCardToLumeno()).rejects.toThrow('locked');
  jest.spyOn(store, 'setItem').mockRejectedValueOnce(new Error('full'));
  await expect(migrateOfflineIdCardToLumeno()).rejects.toThrow('full');
  expect(await getIdCardsFromLocalStorage(native)).toHaveLength(1);

  await migrateOfflineIdCardToLumeno();
  expect(await isStored(SAVED_CARDS_KEY)).toBe(true);
  // The encrypted text is still there, but without its key nobody can read it, so it no longer
  // counts as stored. The service name has to equal KEY_SERVICE of the storage handler.
  await keychain.remove({ service: 'microApps.storageKey' });
  expect(await isStored(SAVED_CARDS_KEY)).toBe(false);
});

test('a newborn without a first name keeps nobody’s cards from moving', async () => {
  await saveNatively('D', '1');
  await downloadIdCardToLocalStorage(
    { storage: native },
    // The back end leaves the name out.
    JSON.parse('{ "dateOfBirth": "2026-12-01", "lastName": "Rivers" }'),
    { back: '', firstName: '', front: 'Zg==', id: '2', lastName: 'Rivers', mbrUid: 'E', type: IdCard.CardType.DIGITAL },
  );
  await migrateOfflineIdCardToLumeno();
  // A missing first name becomes an empty list of given names, not a list with an empty text in
  // it.
  expect((await getDownloadedCards(store)).map(({ name }) => name)).toEqual([
    { family: 'Rivers', given: ['Dana'] },
    { family: 'Rivers', given: [] },
  ]);
});

test('a card that this version can no longer read costs no other one', async () => {
  await saveNatively('F', '1');
  await saveNatively('F', '2');
  await migrateOfflineIdCardToLumeno();
  const text = await store.getItem(SAVED_CARDS_KEY);
  // With a text as its pattern, replace changes the first match only: card 1 gets a status that
  // the schema does not know, and card 2 keeps its own.
  await store.setItem(SAVED_CARDS_KEY, text?.replace('"ACTIVE"', '"FORMER"') ?? '');
  expect(await saved()).toEqual([['Dana', '2 data:image/png;base64,Zg==']]);
});

test('cards leave the native store only once they can be read in the other', async () => {
  await saveNatively('G', '1');
  // This setItem reports success without writing anything, so the loss shows only to a migration
  // that looks into the store afterwards.
  jest.spyOn(store, 'setItem').mockResolvedValueOnce();
  await expect(migrateOfflineIdCardToLumeno()).rejects.toThrow('not kept');
  expect(await getIdCardsFromLocalStorage(native)).toHaveLength(1);
});

test('damaged cards of the native feature are forgotten, since nobody could read them', async () => {
  await saveNatively('C', '1');
  await native.setString(IDCARD_STORAGE_KEY, 'damaged');
  // Has to resolve, not reject, and to leave the native store with its empty value.
  await migrateOfflineIdCardToLumeno();
  expect(await native.getString(IDCARD_STORAGE_KEY)).toBe(offlineIdCardsEmptyValue);
});
