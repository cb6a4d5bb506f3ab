/*
 * Runs the storage modules against a fake phone, mostly through restart(), which loads them anew
 * while the fake device keeps its contents. Calling restart() twice in one test therefore shows
 * what outlives the app's memory. Its option makes keychain writes fail, which puts the modules on
 * their fallback. Some tests also change the device's entries directly, to stage an older layout
 * or damage.
 */
import { keychain } from '@platform/keychain';
import { fakeDevice } from '@testing/platform/device';

import type * as Storage from '.';

/** The storage modules as a new run of the app would load them, on the same phone. */
function restart({ keychainWorks = true } = {}) {
  let modules: typeof Storage | undefined;
  // Module-level state, such as the queue of operations and the table of stores, starts empty in
  // each isolated load.
  jest.isolateModules(() => {
    // Unlike jest.mock, doMock is not hoisted, so the factory can use the argument of this call.
    // With keychainWorks false only set is replaced.
    jest.doMock('@platform/keychain', () => ({
      ...platformKeychain,
      keychain: keychainWorks ? keychain : { ...keychain, set: () => Promise.reject(new Error('no keychain')) },
    }));
    modules = jest.requireActual('.');
  });
  // The callback has already run by now, but the compiler cannot tell that the variable was
  // assigned.
  const storage = modules!;
  return { ...storage, secure: storage.getSecureStorage(storage.SecureStorageNamespace.AuthSDK) };
}

const platformKeychain = jest.requireActual<object>('@platform/keychain');
const entries = () => fakeDevice.stores.get('SecureStorage') ?? new Map<string, string>();
/**
 * Gives the first matching entry in insertion order, and must be called only once something has
 * been written.
 */
const encryptedEntry = () => [...entries()].find(([name]) => name.startsWith('auth.'))!;

let warn: jest.SpyInstance;
beforeEach(() => {
  // Kept in a variable because one test asserts that an absent item causes no warning.
  warn = jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

describe('secure storage', () => {
  test('an item survives a restart and cannot be read in the plain store', async () => {
    await restart().secure.setSecureData('fingerprint_ALEX', { value: 'señal-secreta' });

    expect(await restart().secure.getSecureData('fingerprint_ALEX')).toEqual({ value: 'señal-secreta' });
    // The names of the entries are searched along with their contents, so the item's key must not
    // show either.
    expect(JSON.stringify([...entries()])).not.toMatch(/secreta|ALEX/);
  });

  test('an item that was never written, or was removed, is absent and leaves nothing behind', async () => {
    const { secure } = restart();
    expect(await secure.getSecureData('item')).toBeUndefined();
    await secure.setSecureData('item', 'value');
    await secure.setSecureData('item', undefined);

    expect(await secure.getSecureData('item')).toBeUndefined();
    // Removal has to clear the keychain too, not just the cipher text.
    expect([...entries(), ...fakeDevice.keychain]).toEqual([]);
    expect(warn).not.toHaveBeenCalled();
  });

  test('of two first writes at once, the later one stays', async () => {
    const { secure } = restart();
    // Both calls are made before either finishes; the queue in secureStorage.ts runs them in call
    // order, so 2 is written last.
    await Promise.all([secure.setSecureData('item', 1), secure.setSecureData('item', 2)]);
    expect(await secure.getSecureData('item')).toBe(2);
  });

  test('an entry of the older layout is moved on a read, and does not come back over a newer write', async () => {
    const { secure } = restart();
    await secure.setSecureData('item', 'old');
    const [name, cipherText] = encryptedEntry();
    // Puts the same cipher text under the older name only, as if this version had never written
    // the item.
    entries().clear();
    entries().set('auth.item', cipherText);

    expect(await secure.getSecureData('item')).toBe('old');
    // The text is moved as it is, under the current name. An old entry left behind would be found
    // first and fail this check.
    expect(encryptedEntry()).toEqual([name, cipherText]);

    // Now the older entry stands beside the current one, and the write must leave it no way to win
    // over "new".
    entries().set('auth.item', cipherText);
    await secure.setSecureData('item', 'new');
    expect(await secure.getSecureData('item')).toBe('new');
  });

  // The damage is given as functions because there is nothing to damage until the test has written
  // its first value.
  test.each([
    ['cipher text', () => entries().set(encryptedEntry()[0], 'A'.repeat(32))],
    ['key', () => fakeDevice.keychain.set('auth.item', { username: '1,2,3', password: '4' })],
  ])('a damaged %s reads as absent, and the item can be written again', async (_part, damage) => {
    const { secure } = restart();
    await secure.setSecureData('item', 'first');
    damage();

    expect(await secure.getSecureData('item')).toBeUndefined();
    await secure.setSecureData('item', 'second');
    expect(await secure.getSecureData('item')).toBe('second');
  });

  test('a failed write rejects, whether or not the error has a code', async () => {
    const { secure } = restart();
    // Lets the initialization run while the keychain still accepts writes. The spy then reaches
    // the modules, since they were given this same keychain object.
    await secure.getSecureData('item');
    jest.spyOn(keychain, 'set').mockRejectedValue(new Error('full'));
    await expect(secure.setSecureData('item', 'value')).rejects.toThrow('full');
  });

  test('a phone whose keychain comes and goes never brings an older value back', async () => {
    await restart().secure.setSecureData('item', 'first');

    const { secure } = restart({ keychainWorks: false });
    await secure.setSecureData('item', 'second');
    expect(await secure.getSecureData('item')).toBe('second');
    // The working keychain returns, but "first" is out of date by now, so absent is the right
    // answer.
    expect(await restart().secure.getSecureData('item')).toBeUndefined();

    // A reset with a working keychain must also clear what the fallback wrote, or "second" would
    // reappear in the next line.
    await restart().secure.resetSecureData('item');
    expect(await restart({ keychainWorks: false }).secure.getSecureData('item')).toBeUndefined();
  });
});

test('plain storage keeps namespaces apart and answers an absent key with its default', async () => {
  const { storage, StorageNamespace } = restart();
  const [benefits, idCard] = [storage(StorageNamespace.Benefits), storage(StorageNamespace.IDCard)];
  // False, 0 and the empty string are all falsy, which shows that a getter tells a stored value
  // from an absent one.
  await Promise.all([benefits.setBool('flag', false), benefits.setInt('count', 0), benefits.setString('text', '')]);

  expect(await benefits.getBool('flag', true)).toBe(false);
  expect(await benefits.getInt('count', 7)).toBe(0);
  expect(await benefits.getString('text', 'default')).toBe('');
  expect(await idCard.getInt('count', 7)).toBe(7);
  await expect(idCard.getString('text')).rejects.toThrow('missing value');
});
