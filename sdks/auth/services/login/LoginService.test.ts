import { Auth, Brand, Business, TolvaStateCode } from '@core/models';
import { keychain } from '@platform/keychain';
import { connect, hostedLogin } from '@testing/backend';
import { fakeDevice } from '@testing/platform/device';
import { sandboxForTests } from '@testing/sandbox';

import { AuthFeatures } from '../../contract';
import { commercialLogin } from '../../mocks/login';
import {
  BiometricLoginUnavailableError,
  LoginCaregiverReattestationRequiredError,
  LoginLeftError,
  LoginTermsOfUseError,
  LoginTwoFactorRequiredError,
  TermsOfUseError,
} from '../../utils/errors/login';
import { accountManager } from '../accounts/accountManager';
import { biometricsHelper } from '../accounts/biometricsHelper';
import { CommercialTermsOfUseService } from '../termsOfUse/TermsOfUseService';

const { COMMERCIAL, TOLVA } = Business;

const sandbox = sandboxForTests();
beforeEach(() => sandbox.reset());

describe.each([
  [
    COMMERCIAL,
    'maria.alvarez',
    { brand: { primaryBrand: Brand.QOV }, profile: { primaryId: 'c1001', under18: false } },
  ],
  [TOLVA, 'tanya.brooks', { state: TolvaStateCode.TX, profile: { primaryId: 't1001' } }],
])('on the %s line', (business, username, expected) => {
  async function withBiometrics(credential?: string) {
    const first = connect(sandbox.url, business);
    await first.signIn(username);
    await biometricsHelper.storeCredentials({
      credential: credential ?? first.inMemoryCredentialStorage.getCredentials().refreshToken!,
      username,
    });
    await accountManager.updateStoredAccount({ username, biometricLoginEnabled: true });
    await first.provider.endSession();
    const app = connect(sandbox.url, business);
    return { ...app, logIn: () => app.signInWith(() => app.loginService.biometricLogin(username, 'Log in')) };
  }
  const isBiometricLoginOn = async () => (await accountManager.getStoredAccounts())[0]?.biometricLoginEnabled;

  test('a hosted login announces the member, remembers the account and keeps no token on the device', async () => {
    const { host, inMemoryCredentialStorage, signIn } = connect(sandbox.url, business);
    await signIn(username);
    const { memberContext } = host.state.current;
    expect(memberContext).toMatchObject({ business, username, ...expected });
    expect(await accountManager.getStoredAccounts()).toMatchObject([{ username, businessContextConfig: { business } }]);
    expect(JSON.stringify([memberContext, [...fakeDevice.keychain]])).not.toContain(
      inMemoryCredentialStorage.getCredentials().refreshToken,
    );
  });

  test('a wrong verifier is refused', async () => {
    const request = await hostedLogin(sandbox.url, business, username);
    const login = connect(sandbox.url, business).loginService.login({ ...request, codeVerifier: 'x'.repeat(58) });
    await expect(login).rejects.toMatchObject({ code: 'invalid_grant', status: 401 });
  });

  test('a biometric login works after logout, also once a prompt was cancelled or the connection failed', async () => {
    const { host, logIn } = await withBiometrics();
    fakeDevice.passesBiometricCheck = false;
    await expect(logIn()).rejects.toBeInstanceOf(BiometricLoginUnavailableError);
    fakeDevice.passesBiometricCheck = true;
    for (const operation of business === TOLVA ? ['TOLVA_LOGIN', 'GET_LOGIN_PROFILE'] : ['BIOMETRIC_LOGIN']) {
      await sandbox.fail({ kind: 'drop', operation, times: 1 });
      await expect(logIn()).rejects.toMatchObject({ status: 0 });
    }

    await logIn();
    expect(host.state.current).toMatchObject({ loggedIn: true, memberContext: expected });
    expect(await isBiometricLoginOn()).toBe(true);
  });

  test('a biometric login works any number of times, each with one prompt', async () => {
    const { host, logIn, provider } = await withBiometrics();
    const prompts = jest.spyOn(keychain, 'get').mockClear();
    const writes = jest.spyOn(keychain, 'set').mockClear();
    for (let time = 1; time <= 3; time += 1) {
      await logIn();
      expect(host.state.current.loggedIn).toBe(true);
      await provider.endSession();
    }
    const promptsOf = (calls: { biometricPrompt?: string }[]) => calls.filter((options) => options.biometricPrompt);
    expect(promptsOf(prompts.mock.calls.map(([options = {}]) => options))).toHaveLength(3);
    expect(promptsOf(writes.mock.calls.map(([, options = {}]) => options))).toEqual([]);
  });

  test('a biometric login that is challenged keeps the credential that it brought', async () => {
    const { logIn } = await withBiometrics();
    const challenge = { threatAssessment: { suggestedAction: 'TWO_FACTOR' }, threatType: 'AUTHENTICATE' };
    const answer = { ...(business === COMMERCIAL && commercialLogin), ...challenge, refreshToken: 'next' };
    await sandbox.answer(business === TOLVA ? 'TOLVA_LOGIN' : 'BIOMETRIC_LOGIN', answer);
    await expect(logIn()).rejects.toBeInstanceOf(LoginTwoFactorRequiredError);
    expect(await biometricsHelper.getCredentials(username, 'Log in')).toBe('next');
  });

  test('an expired credential is dropped', async () => {
    const { logIn } = await withBiometrics('expired');
    await expect(logIn()).rejects.toBeInstanceOf(BiometricLoginUnavailableError);
    expect(await isBiometricLoginOn()).toBe(false);
    expect(await biometricsHelper.getCredentials(username, 'Log in')).toBeUndefined();
  });
});

test.each(['?code=c', '?state=s', '?code=&state=s', '?code=c&code=d&state=s'])(
  'the redirect %s is never sent',
  async (query) => {
    const request = {
      source: Auth.Login.SourceType.KEYBOARD,
      codeVerifier: 'v',
      url: `https://app.example/${query}`,
    } as const;
    await expect(connect(sandbox.url, COMMERCIAL).loginService.login(request)).rejects.toThrow(
      'Invalid code or state in Okta login request',
    );
    expect(await sandbox.requests('OKTA_LOGIN')).toEqual([]);
  },
);

test.each([
  [COMMERCIAL, 'OKTA_LOGIN', { ...commercialLogin, threatType: 'AUTHENTICATE' }, LoginTwoFactorRequiredError],
  [TOLVA, 'TOLVA_LOGIN', { threatAssessment: { suggestedAction: 'TWO_FACTOR' } }, LoginTwoFactorRequiredError],
  [
    COMMERCIAL,
    'OKTA_LOGIN',
    { ...commercialLogin, caregiverReattest: true, featureFlags: [AuthFeatures.CAREGIVER_REATTESTATION] },
    LoginCaregiverReattestationRequiredError,
  ],
  [COMMERCIAL, 'OKTA_LOGIN', { ...commercialLogin, member: undefined }, Error],
])('%s: answer %# signs nobody in', async (business, operation, answer, errorClass) => {
  const { host, loginService, signInWith } = connect(sandbox.url, business);
  await sandbox.answer(operation, answer);
  await expect(
    signInWith(() => loginService.login({ source: Auth.Login.SourceType.AUTO, token: 't' })),
  ).rejects.toBeInstanceOf(errorClass);
  expect(host.state.current.loggedIn).toBe(false);
  expect(await accountManager.getStoredAccounts()).toEqual([]);
});

test.each([[{ unexpected: [1] }], [{}], [[]], [{ firstName: { text: 'Tanya' } }]])(
  'the Tolva profile %j signs nobody in',
  async (profile) => {
    const { host, inMemoryCredentialStorage, signIn } = connect(sandbox.url, TOLVA);
    await sandbox.answer('GET_LOGIN_PROFILE', profile);
    await expect(signIn('tanya.brooks')).rejects.toThrow('names no member');
    expect(host.state.current.loggedIn).toBe(false);
    expect(inMemoryCredentialStorage.getCredentials().refreshToken).toBeUndefined();
  },
);

test('a login that goes on after an hour signs nobody in, since the phone may be in anyone’s hands', async () => {
  const request = await hostedLogin(sandbox.url, TOLVA, 'tanya.brooks');
  const { host, loginService, signInWith } = connect(sandbox.url, TOLVA);
  const { now } = Date;
  let hours = 0;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + hours++ * 3_600_000);
  await expect(signInWith(() => loginService.login(request))).rejects.toBeInstanceOf(LoginLeftError);
  clock.mockRestore();
  expect(host.state.current.loggedIn).toBe(false);
});

test.each([
  ['a member who declined', 'maria.alvarez', false],
  ['a representative', 'grace.whitlock', true],
])('the account of %s is not remembered', async (_who, username, remember) => {
  await accountManager.setRememberUsernameDefault(remember);
  await connect(sandbox.url, COMMERCIAL).signIn(username);
  expect(await accountManager.getStoredAccounts()).toEqual([]);
});

test('terms that are due interrupt the login until the back end has taken the acceptance', async () => {
  const { context, host, loginService, signIn, signInWith } = connect(sandbox.url, COMMERCIAL);
  const error: unknown = await signIn('theo.nakamura').catch((failure: unknown) => failure);
  if (!(error instanceof LoginTermsOfUseError)) throw error;
  const { resumeToken, termsOfUseVersion, username } = error.loginResult;
  const terms = new CommercialTermsOfUseService(context);
  const request = {
    isAccepted: true,
    termsOfUseType: Auth.TermsOfUseType.TERMS_AND_CONDITIONS,
    username,
    version: termsOfUseVersion!,
  };

  await expect(terms.updateTermsOfUse({ ...request, isAccepted: false })).rejects.toThrow(
    'Terms and conditions are not accepted.',
  );
  await expect(terms.updateTermsOfUse({ ...request, version: 'an older one' })).rejects.toBeInstanceOf(TermsOfUseError);
  await terms.updateTermsOfUse(request);
  await signInWith(() => loginService.login({ source: Auth.Login.SourceType.AUTO, token: resumeToken! }));

  expect(host.state.current.loggedIn).toBe(true);
  expect(JSON.stringify(host.logger.info.mock.calls)).not.toContain(resumeToken);
});
