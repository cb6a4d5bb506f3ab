import { LUMENO_AUTHENTICATE } from '@microapps/host/services/endpoints';
import { ClaimType } from '@models/lib/claims';
import { GoDigitalPreferenceType } from '@models/lib/common';
import { authenticationProcedures, claimsProcedures } from '@models/lib/procedures';

import { onChange } from '@core/lifecycle';
import { Business } from '@core/models';
import type { Failure } from '@sandbox/controls';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

import { createAuthStore } from '../auth/createAuthStore';
import { classifyError } from '../cache/classifyError';
import { createRpcClient, type RpcClientOptions } from './createRpcClient';
import { getRpcHeaders } from './headers';

const CONFIGURATION = 'claims.v1.microappConfiguration';
const REFRESH = 'authentication.v1.refreshSession';
const HOUR = 3_600_000;

const sandbox = sandboxForTests();
let stopTimer: (() => void) | undefined;
let signOn: () => Promise<{ accessToken: string; refreshToken: string }>;

const infoOf = (endpoint: string) => ({
  apiDomain: sandbox.url,
  endpoint,
  language: 'es',
  tenant: 'orlith-commercial',
});

function createClaimsClient(options: Partial<RpcClientOptions>) {
  return createRpcClient({ ...infoOf('/api/claims'), ...options, procedures: claimsProcedures });
}

/** A signed-on store that renews its tokens at the sandbox. */
async function createSession() {
  const { authentication } = createRpcClient({
    ...infoOf('/api/authentication'),
    isPublic: true,
    procedures: authenticationProcedures,
  });
  const store = createAuthStore();
  stopTimer = store.logout;
  store.login(await signOn());
  await store.initializeRefreshApi((refreshToken) => authentication.v1.refreshSession.mutate({ refreshToken }));
  return { store, claims: createClaimsClient({ getAccessToken: store.getAccessToken }).claims };
}

beforeAll(async () => {
  const { provider, signIn } = connect(sandbox.url, Business.COMMERCIAL);
  await signIn('maria.alvarez');
  signOn = () => provider.callService(LUMENO_AUTHENTICATE);
});

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
});
afterEach(async () => {
  stopTimer?.();
  jest.restoreAllMocks();
  await sandbox.heal();
});

test('a call is one request, which says who asks and carries the call’s own headers', async () => {
  const { accessToken } = await signOn();
  const { claims } = createClaimsClient({
    client: 'tavrin',
    getAccessToken: async () => accessToken,
    microappName: 'claims',
    microappVersion: '1.2.3',
    version: '0.0.1',
  });
  const context = { headers: { accept: 'application/pdf', 'x-tenant': 'somebody-else' } };
  await expect(claims.v1.microappConfiguration.query({}, { context })).resolves.toMatchObject({ name: 'claims' });

  const requests = await sandbox.requests(CONFIGURATION);
  expect(requests).toHaveLength(1);
  expect(requests[0]?.headers).toMatchObject({
    accept: 'application/pdf',
    'accept-language': 'es',
    authorization: `Bearer ${accessToken}`,
    'x-client': 'tavrin',
    'x-microapp': 'claims',
    'x-microapp-host': new URL(sandbox.url).host,
    'x-microapp-version': '1.2.3',
    'x-platform': 'android',
    'x-tenant': 'orlith-commercial',
    'x-version': '0.0.1',
  });
});

test('the ID card’s calls name neither a client nor a platform', () => {
  const info = { ...infoOf('/api/idcard'), client: 'tavrin' };
  expect(getRpcHeaders({ ...info, microappName: 'claims' }, 'es')).toHaveProperty('x-platform');
  const names = Object.keys(getRpcHeaders({ ...info, microappName: 'idcard' }, 'es'));
  expect(names).toContain('x-microapp');
  expect(names).not.toContain('x-client');
  expect(names).not.toContain('x-platform');
});

test('the token stays with the configured back end', async () => {
  const getAccessToken = jest.fn(async () => 'token');
  const { claims } = createClaimsClient({ apiDomain: 'http://127.0.0.1', endpoint: ':9/api/claims', getAccessToken });
  await expect(claims.v1.microappConfiguration.query({})).rejects.toThrow('connection error');
  expect(getAccessToken).not.toHaveBeenCalled();
});

test.each<[Failure, string]>([
  [{ kind: 'status', status: 502 }, 'server'],
  [{ kind: 'status', status: 403 }, 'client'],
  [{ kind: 'rubbish' }, 'server'],
  [{ kind: 'wrongShape' }, 'server'],
  [{ kind: 'status', status: 200, body: { result: { data: { features: 'claims' } } } }, 'server'],
  [{ kind: 'drop' }, 'network'],
])('the failure %j is told as a %s error', async (failure, type) => {
  const { claims } = await createSession();
  await sandbox.fail({ ...failure, operation: CONFIGURATION });
  const error: unknown = await claims.v1.microappConfiguration.query({}).catch((thrown: unknown) => thrown);
  expect(classifyError(error)).toEqual({ isRetryable: true, type });
});

test('the rest of the app hears of a change, also of one whose answer was lost', async () => {
  const heard = jest.fn();
  const stopListening = onChange('communicationPreferences', heard);
  const { accessToken } = await signOn();
  const { profile } = createClaimsClient({ getAccessToken: async () => accessToken });
  const accept = () =>
    profile.v1.acceptGoDigital.mutate({ acknowledged: true, preferenceCode: [GoDigitalPreferenceType.Eob] });
  await sandbox.fail({ kind: 'status', operation: 'profile.v1.acceptGoDigital', status: 503, times: 1 });
  await expect(accept()).rejects.toThrow();
  expect(heard).toHaveBeenLastCalledWith({ isUncertain: true });
  await accept();
  expect(heard).toHaveBeenLastCalledWith({ isUncertain: false });
  stopListening();
});

test.each([undefined, null, 'sent'])('what went through is no failure, though its answer is %j', async (data) => {
  const { eob } = createClaimsClient({});
  await sandbox.fail({ body: { result: { data } }, kind: 'status', operation: 'eob.v1.email', status: 200 });
  const email = { claimId: '1', claimType: ClaimType.Medical, emailAddress: ['a@b.example'], eobId: '2' };
  await expect(eob.v1.email.mutate(email)).resolves.toEqual(data);
});

test('a refusal of the procedure itself keeps its status', async () => {
  const { claims } = createClaimsClient({ getAccessToken: async () => 'made-up' });
  const error: unknown = await claims.v1.microappConfiguration.query({}).catch((thrown: unknown) => thrown);
  expect(error).toMatchObject({ data: { code: 'UNAUTHORIZED', httpStatus: 401 } });
  expect(classifyError(error).type).toBe('client');
});

test('calls that meet an expired token share one refresh', async () => {
  const { claims, store } = await createSession();
  const before = store.tokens.getState();
  const sent = (await sandbox.requests(REFRESH)).length;
  const now = Date.now();
  jest
    .spyOn(Date, 'now')
    .mockReturnValueOnce(now + HOUR)
    .mockReturnValueOnce(now + HOUR);

  await Promise.all([claims.v1.microappConfiguration.query({}), claims.v1.microappConfiguration.query({})]);
  expect(await sandbox.requests(REFRESH)).toHaveLength(sent + 1);
  expect(store.tokens.getState()).not.toEqual(before);
  expect((await sandbox.requests(CONFIGURATION)).at(-1)?.headers.authorization).toBe(
    `Bearer ${store.tokens.getState().accessToken}`,
  );
});

test('a call that is refused goes out once more with a new token, and no third time', async () => {
  const { claims } = await createSession();
  const configure = async (times: number) => {
    await sandbox.fail({ kind: 'status', operation: CONFIGURATION, status: 401, times });
    const sent = (await sandbox.requests(CONFIGURATION)).length;
    const outcome = await claims.v1.microappConfiguration.query({}).then(({ name }) => name, classifyError);
    const requests = (await sandbox.requests(CONFIGURATION)).slice(sent);
    return { outcome, tokens: new Set(requests.map(({ headers }) => headers.authorization)).size };
  };
  await expect(configure(1)).resolves.toEqual({ outcome: 'claims', tokens: 2 });
  await expect(configure(3)).resolves.toMatchObject({ outcome: { type: 'client' }, tokens: 2 });
});

test('a refresh that ends after the member has left brings nobody back', async () => {
  const { store } = await createSession();
  const refresh = store.refreshTokens();
  store.logout();
  await expect(refresh).resolves.toBe(false);
  expect(store.tokens.getState()).toEqual({});
  await expect(store.getAccessToken()).resolves.toBeUndefined();
});

test('tokens that have ended and cannot be renewed fail the start', async () => {
  const store = createAuthStore();
  store.login(await signOn());
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + HOUR);
  await expect(store.initializeRefreshApi(() => Promise.reject(new Error('refused')))).rejects.toThrow(
    'Failed to refresh tokens',
  );
});

test('a representative’s session changes nothing, and mock mode sends nothing', async () => {
  const sent = (await sandbox.requests()).length;
  const getMocks = async () => ({});
  const representative = createRpcClient({
    ...infoOf('/api/a'),
    isReadOnly: true,
    procedures: authenticationProcedures,
  });
  const refusal = representative.authentication.v1.refreshSession.mutate({ refreshToken: '' });
  await expect(refusal.catch(classifyError)).resolves.toEqual({ isRetryable: false, type: 'client' });
  await expect(createClaimsClient({ getMocks }).claims.v1.microappConfiguration.query({})).resolves.toMatchObject({
    features: [],
  });
  expect(await sandbox.requests()).toHaveLength(sent);
});
