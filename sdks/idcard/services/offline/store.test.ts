/*
 * Runs the offline card store on a fake storage and checks what can be read back. The cases cover
 * overlapping saves, removals, keychain failures, values in older cipher modes and saving all
 * members at once. Each test gets a new storage, and error logging is silenced because a failed
 * keychain write logs its error.
 */
import type { KeyValueStorage } from '@core/host';
import { IdCard } from '@core/models';
import { consoleLog } from '@core/utils';
import { aesEncrypt, sha256, toBase64 } from '@platform/crypto';
import { keychain } from '@platform/keychain';
import { fakeMetrics } from '@testing/service';
import { fakeStorage } from '@testing/storage';

import { IDCARD_STORAGE_KEY, offlineIdCardsEmptyValue } from '../../contract';
import type { IDCard } from '../types';
import { decipher, storeEncryptionKeyInKeyChain } from './cipher';
import { handleDownloadAllIdcards } from './download';
import {
  deleteIdCardFromLocalStorage,
  deleteMembersFromLocalStorage,
  downloadIdCardToLocalStorage,
  getIdCardsFromLocalStorage,
} from './store';

const holder = { firstName: 'Dana', lastName: 'Rivers' };
const card = (mbrUid: string, id: string): IDCard => ({
  ...holder,
  back: 'b',
  front: 'f',
  id,
  mbrUid,
  type: IdCard.CardType.DIGITAL,
});

let storage: KeyValueStorage;
const save = (mbrUid: string, id: string) => downloadIdCardToLocalStorage({ storage }, holder, card(mbrUid, id));
/**
 * Gives the card ids grouped by member in stored order, or undefined when there is no readable
 * list.
 */
const savedIds = async () =>
  (await getIdCardsFromLocalStorage(storage))?.map(({ cardData }) => cardData.map(({ cardId }) => cardId));

beforeEach(() => {
  storage = fakeStorage();
  jest.spyOn(consoleLog, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('saves at the same time all count, and the last removal leaves the empty marker', async () => {
  // Without turns, these saves could read the same list and overwrite each other. Card 1 of member
  // A is saved twice and replaces itself, so A ends with two cards, not three.
  await Promise.all([save('A', '1'), save('B', '2'), save('A', '3'), save('A', '1')]);
  expect(await savedIds()).toEqual([['1', '3'], ['2']]);

  await deleteIdCardFromLocalStorage(storage, '2', 'B');
  // Card 1 belongs to A and B has just lost its last card, so this removal must change nothing.
  await deleteIdCardFromLocalStorage(storage, '1', 'B');
  expect(await savedIds()).toEqual([['1', '3']]);
  await save('C', '4');
  await deleteMembersFromLocalStorage(storage, ['B', 'C']);
  expect(await savedIds()).toEqual([['1', '3']]);
  await deleteIdCardFromLocalStorage(storage, '1', 'A');
  await deleteIdCardFromLocalStorage(storage, '3', 'A');
  expect(await storage.getString(IDCARD_STORAGE_KEY)).toBe(offlineIdCardsEmptyValue);
});

test('a keychain error fails the save and keeps the cards; a key that is gone starts a new list', async () => {
  await save('A', '1');
  // Fails one key lookup only, so the read after the rejected save gets the key and still finds
  // the first card.
  jest.spyOn(keychain, 'get').mockRejectedValueOnce(new Error('locked'));
  await expect(save('A', '2')).rejects.toThrow('locked');
  expect(await savedIds()).toEqual([['1']]);

  // The old value stays in storage, but without its key it counts as no list. The next save fails
  // while storing a new key, and the one after it succeeds and replaces the old value.
  await keychain.remove();
  jest.spyOn(keychain, 'set').mockRejectedValueOnce(new Error('no passcode'));
  await expect(save('A', '2')).rejects.toThrow('no passcode');
  await save('A', '3');
  expect(await savedIds()).toEqual([['3']]);
});

test.each(['ecb', 'cfb'] as const)('a value in %s mode is read, and written again in CBC mode', async (mode) => {
  const password = await storeEncryptionKeyInKeyChain();
  const iv = new Uint8Array(16).fill(7);
  const encrypted = aesEncrypt(JSON.stringify([{ cardData: [{ cardId: '1' }], mbrUid: 'A' }]), {
    iv,
    key: sha256(password),
    mode,
  });
  // Same layout as `encipher` produces: the 16 bytes of the vector, then the cipher text.
  await storage.setString(IDCARD_STORAGE_KEY, toBase64(Uint8Array.of(...iv, ...encrypted)));

  expect(await savedIds()).toEqual([['1']]);
  // The read above has already written the list back, so no save is needed to update the mode.
  expect(decipher(await storage.getString(IDCARD_STORAGE_KEY), password).isOutdated).toBe(false);
});

test('saving all skips the cards that cannot be saved, and reports its tag once', async () => {
  const metrics = fakeMetrics();
  const memberIdCards = {
    A: { ...holder, idCards: [card('A', '1'), { ...card('A', '2'), notAvailableForDownload: true }] },
    B: { ...holder, idCards: [card('B', '3')] },
  };
  await handleDownloadAllIdcards({
    metrics,
    state: { activeIdCardIndex: 0, memberIdCards, selectedMemberId: 'A' },
    storage,
  });
  // Card 2 is marked as not downloadable. The tag counts one save action, although two cards were
  // stored.
  expect(await savedIds()).toEqual([['1'], ['3']]);
  expect(metrics.trackAction).toHaveBeenCalledTimes(1);
});
