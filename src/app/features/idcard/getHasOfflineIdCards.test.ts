/*
 * Checks when saved native cards count as available, by storing a card and then disturbing the
 * keychain.
 */
import { IdCard } from '@core/models';
import { keychain } from '@platform/keychain';
import { downloadIdCardToLocalStorage } from '@sdks/idcard/services/offline/store';

import { storage, StorageNamespace } from '../../storage';
import { getHasOfflineIdCards } from './getHasOfflineIdCards';

afterEach(() => jest.restoreAllMocks());

test('cards whose key is gone do not count, but those of a keychain that fails do', async () => {
  const holder = { firstName: 'Dana', lastName: 'Rivers' };
  const card = { ...holder, back: 'b', front: 'f', id: '1', mbrUid: 'A', type: IdCard.CardType.DIGITAL };
  await downloadIdCardToLocalStorage({ storage: storage(StorageNamespace.IDCard) }, holder, card);
  expect(await getHasOfflineIdCards()).toBe(true);

  // Fails a single read. An error does not prove that the key is gone, so the card still counts.
  jest.spyOn(keychain, 'get').mockRejectedValueOnce(new Error('locked'));
  expect(await getHasOfflineIdCards()).toBe(true);
  // The stored card stays where it is; without its key it can no longer be read.
  await keychain.remove();
  expect(await getHasOfflineIdCards()).toBe(false);
});
