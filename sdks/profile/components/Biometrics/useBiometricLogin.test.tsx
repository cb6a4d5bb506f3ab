import { act, renderHook } from '@testing-library/react-native';

import { inBothLanguages } from '@core/content';
import { Business } from '@core/models';
import type { AccountManager, BiometricsHelper, StoredAccount } from '@sdks/auth/contract';

import { accountSettings } from '../../content';
import { useBiometricLogin } from './useBiometricLogin';

type Invitations = Awaited<ReturnType<AccountManager['getUnnamedInvitations']>>;

interface Setup {
  account?: StoredAccount;
  invitations?: Invitations;
  isEmulated?: boolean;
  refreshToken?: string;
  sensor?: Awaited<ReturnType<BiometricsHelper['isSensorAvailable']>>;
}

async function start({
  account = { username: 'DANA' },
  invitations = {},
  isEmulated = false,
  refreshToken = 'r-1',
  sensor = { available: true },
}: Setup) {
  const accountManager = {
    getRememberUsernameDefault: jest.fn(),
    getStoredAccounts: async () => [account],
    getUnnamedInvitations: async () => invitations,
    removeAllStoredAccounts: jest.fn(),
    removeStoredAccount: jest.fn(),
    setRememberUsernameDefault: jest.fn(),
    setUnnamedInvitations: jest.fn(async (latest: Invitations) => void Object.assign(invitations, latest)),
    storeAccount: jest.fn(),
    updateStoredAccount: jest.fn(),
  };
  const biometricsHelper = {
    getCredentials: jest.fn(),
    isSensorAvailable: async () => sensor,
    removeCredentials: jest.fn(),
    renewCredentials: jest.fn(),
    storeCredentials: jest.fn(),
  };
  const { result } = await renderHook(() =>
    useBiometricLogin({
      accountManager,
      biometricsHelper,
      businessContextConfig: { business: Business.TOLVA },
      content: inBothLanguages(accountSettings).EN,
      inMemoryCredentialStorage: { getCredentials: () => ({ refreshToken }), storeCredentials: jest.fn() },
      isEmulated,
      username: 'dana',
    }),
  );
  return { accountManager, biometricsHelper, result };
}

test.each<[string, Setup, boolean]>([
  ['a member who was never asked', {}, true],
  [
    'a member whose account is stored in other letters and has it on',
    { account: { biometricLoginEnabled: true, username: 'DANA' } },
    false,
  ],
  ['a representative', { isEmulated: true }, false],
  ['a login without a refresh token', { refreshToken: '' }, false],
  ['a phone without a sensor', { sensor: { available: false, error: 'SensorNotSupported' } }, false],
])('whether %s is invited', async (_name, setup, isInvited) => {
  expect((await start(setup)).result.current.showBiometricLoginInterstitial).toBe(isInvited);
});

test('a member whose name is not remembered gets one full screen too, and a drawer a week later', async () => {
  const setup = { account: { username: 'SOMEONE ELSE' }, invitations: {} as Invitations };
  const { accountManager, result } = await start(setup);
  expect(result.current.showBiometricLoginInterstitial).toBe(true);
  await act(async () => result.current.updateLastPrompted());
  expect(accountManager.updateStoredAccount).not.toHaveBeenCalled();
  expect(setup.invitations.biometricPromptCount).toBe(1);

  expect((await start(setup)).result.current).toMatchObject({
    biometricLoginDrawerVisible: false,
    showBiometricLoginInterstitial: false,
  });
  setup.invitations.lastBiometricLoginPrompt = Date.now() - 8 * 24 * 60 * 60 * 1000;
  expect((await start(setup)).result.current).toMatchObject({
    biometricLoginDrawerVisible: true,
    showBiometricLoginInterstitial: false,
  });
});

test('a name that was not remembered is stored with the line that its credential belongs to', async () => {
  const { accountManager, result } = await start({ account: { username: 'SOMEONE ELSE' } });
  await act(() => result.current.handleBiometricLoginEnable());
  expect(accountManager.updateStoredAccount).toHaveBeenCalledWith({
    biometricLoginEnabled: true,
    businessContextConfig: { business: Business.TOLVA },
    username: 'dana',
  });
});

test('a sensor that is not set up counts as supported, and leaves biometric login off', async () => {
  const { biometricsHelper, result } = await start({ sensor: { available: false, error: 'SensorNotEnrolled' } });
  await expect(result.current.handleBiometricLoginEnable()).rejects.toThrow('SensorNotEnrolled');
  expect(result.current).toMatchObject({ biometricLoginEnabled: false, biometricsSupported: true });
  expect(biometricsHelper.storeCredentials).not.toHaveBeenCalled();
});

test('backing out of the prompt leaves biometric login off', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { accountManager, biometricsHelper, result } = await start({});
  biometricsHelper.storeCredentials.mockRejectedValue(new Error('cancelled'));
  await act(() => result.current.handleBiometricLoginEnable());
  expect(result.current).toMatchObject({ biometricLoginEnabled: false, enablingBiometricLogin: false });
  expect(accountManager.updateStoredAccount).not.toHaveBeenCalled();
});
