/*
 * Tests the transport as a whole against a sandbox back end, for the commercial and the Tolva
 * line: headers, retries, errors, emulation, mock mode and the end of a session. A test signs a
 * member in, tells the sandbox how to misbehave, makes calls through the provider or the
 * engagement client's fetchApi, and then reads what the sandbox received. The keep-alive serves as
 * the usual probe, since its request shows which credentials are in use. Several tests depend on
 * timing, so the order of their awaits must be kept.
 */
import { isActionUnderWay } from '@core/device';
import { ServiceError, ServiceErrorType } from '@core/errors';
import { AppEvent, AuthEvent, CommonModalEvent, eventBus } from '@core/events';
import { CoreFeatures } from '@core/features';
import { onLogout, runCleanUp, runLogout } from '@core/lifecycle';
import { Business } from '@core/models';
import { delay, getServerTime } from '@core/utils';
import { appState } from '@platform/appState';
import { MultipartForm } from '@platform/http';
import { findAccount } from '@sandbox/members';
import {
  GET_LOGIN_PROFILE,
  PRE_CACHE,
  UPDATE_CAREGIVER_ATTESTATION,
  VALIDATE_HCID_BYPASS_TOKEN,
} from '@sdks/auth/contract';
import { CommercialAccountRecoveryService } from '@sdks/auth/services/accountRecovery/CommercialAccountRecoveryService';
import { TolvaAccountRecoveryService } from '@sdks/auth/services/accountRecovery/TolvaAccountRecoveryService';
import { VALIDATE_ROUTING_NUMBER } from '@sdks/claims/services/endpoints';
import { connect, hostedLogin } from '@testing/backend';
import { fakeDevice, setAppActivity } from '@testing/platform/device';
import { type Sandbox, sandboxForTests } from '@testing/sandbox';

import { UPDATE_INTERVENTION } from '../interventions/services/endpoints';
import { FETCH_BLOB, GET_OKTA_SESSION_TOKEN as KEEP_ALIVE } from './endpoints';
import { type EngagementRequest, getServiceConfig } from './engagementServiceConfig';

const { COMMERCIAL, TOLVA } = Business;
/**
 * One sandbox member for each line of business, for the tests that must hold on both.
 */
const MEMBERS = [
  [COMMERCIAL, 'maria.alvarez'],
  [TOLVA, 'tanya.brooks'],
] as const;

const sandbox = sandboxForTests();
beforeEach(() => sandbox.reset());
// Ends what a login left on the shared event bus, such as the session handler's language
// subscription, which lasts until a logout.
afterEach(() => eventBus.emit(AuthEvent.LOGOUT, { userInteraction: true }));

async function signedIn(business: Business = COMMERCIAL, username = 'maria.alvarez') {
  const app = connect(sandbox.url, business);
  await app.signIn(username);
  return app;
}

/**
 * The fault hits one keep-alive and then wears off, so the next one gets a normal answer. As the
 * argument is spread last, it can override both the operation and the count.
 */
const failKeepAlive = (fault: Parameters<Sandbox['fail']>[0]) =>
  sandbox.fail({ operation: KEEP_ALIVE.configKey, times: 1, ...fault });
/**
 * What the sandbox received, oldest first. Tests use it to see what was really sent, including
 * calls that failed.
 */
const keepAlives = () => sandbox.requests(KEEP_ALIVE.configKey);

describe('a signed-in call', () => {
  test('carries the commercial headers and a transaction id of its own', async () => {
    const { host, provider } = await signedIn();
    // The two settings are given different forms on purpose: the language goes out as it is, while
    // the locale es-US must arrive as es_US.
    Object.assign(host.state.current, { appLanguage: 'ES', appLocale: 'es-US' });
    await provider.callService(KEEP_ALIVE);
    await provider.callService(KEEP_ALIVE);

    const [first, second] = await keepAlives();
    expect(first?.headers).toMatchObject({
      'accept-language': 'ES',
      authorization: expect.stringMatching(/^Bearer \S+/),
      cookie: expect.stringMatching(/^SMSESSION=\S+; mod_auth_openidc_session=\S+$/),
      'meta-locale': 'es_US',
      'meta-senderapp': 'one-tavrin',
      'meta-sessionid': 'log-session',
      transactionid: expect.stringMatching(/^[\w-]{21}$/),
      'user-agent': expect.stringMatching(/^TavrinHealth\/1\.0\.0 \(Android .+; Build\/.+\)$/),
    });
    // The id belongs to the call, not to the session, so two equal calls in a row must differ in
    // it.
    expect(second?.headers.transactionid).not.toBe(first?.headers.transactionid);
  });

  test('carries the Tolva headers, and goes to the state’s host only after login', async () => {
    const { provider } = await signedIn(TOLVA, 'tanya.brooks');
    await provider.callService(KEEP_ALIVE);

    // The login fetched the profile before the state was known to the app, so that request shows
    // the general host's path and the keep-alive after it the state's.
    const [profile] = await sandbox.requests('GET_LOGIN_PROFILE');
    const [call] = await keepAlives();
    expect(profile?.path).toMatch(/^\/api\/tolva\//);
    expect(call?.path).toMatch(/^\/api\/tolva-tx\//);
    expect(call?.headers).toMatchObject({
      'meta-senderapp': 'tolvambl',
      'tolva-token': expect.any(String),
      'x-madt-appversion': '5.0',
      'x-madt-language': 'EN',
    });
    expect(call?.headers.transactionid).not.toBe(profile?.headers.transactionid);
  });

  test('sends a form as multipart, and an empty record for a write without a body', async () => {
    const { provider } = await signedIn(TOLVA, 'tanya.brooks');
    // The canned answer lets the write succeed, so that the test is about the request body alone.
    await sandbox.answer(UPDATE_CAREGIVER_ATTESTATION.configKey, {});
    await provider.callService(UPDATE_CAREGIVER_ATTESTATION, new MultipartForm([{ name: 'note', value: 'Hello' }]));
    await provider.callService(UPDATE_CAREGIVER_ATTESTATION);

    const [upload, bare] = await sandbox.requests('UPDATE_CAREGIVER_ATTESTATION');
    expect(upload?.headers['content-type']).toMatch(/^multipart\/form-data; boundary=/);
    expect([upload?.body, bare?.body]).toEqual([{ note: 'Hello' }, {}]);
  });

  test('of an engagement client gets the session and an unread answer', async () => {
    await signedIn();
    const { endpoint, fetchApi } = getServiceConfig();
    const response = await fetchApi(`${endpoint.basePath}secure/auth/keep-alive`, { headers: { 'X-Client': 'plans' } });
    // The client reads the body itself, so it must arrive unread. The token in it equals the
    // smSession that the client was configured with, which shows that the call ran in the member's
    // session.
    expect(await response.json()).toHaveProperty('jwtToken', endpoint.smSession);
    expect((await keepAlives())[0]?.headers).toMatchObject({ 'meta-senderapp': 'one-tavrin', 'x-client': 'plans' });
  });

  test('of an engagement client gets a refusal as an answer too', async () => {
    await signedIn();
    const { endpoint, fetchApi } = getServiceConfig();
    await failKeepAlive({ kind: 'status', status: 404, body: { errorCode: 12 } });
    const response = await fetchApi(`${endpoint.basePath}secure/auth/keep-alive`, {});
    // A refusal resolves like a plain fetch, with its status and body intact. A dropped connection
    // has no answer to give, so that one rejects, with status 0.
    expect([response.status, await response.json()]).toEqual([404, { errorCode: 12 }]);
    await failKeepAlive({ kind: 'drop' });
    await expect(fetchApi(`${endpoint.basePath}secure/auth/keep-alive`, {})).rejects.toMatchObject({ status: 0 });
  });

  test('of an engagement client counts as the member’s own, unless it reads or the app sends it by itself', async () => {
    await signedIn();
    const { endpoint, fetchApi } = getServiceConfig();
    const isCounted = async (request: EngagementRequest) => {
      const answer = fetchApi(`${endpoint.basePath}secure/auth/keep-alive`, request);
      // Taken before the answer is awaited, because the action has to count from the moment of the
      // call. The second value of the pair shows that it no longer counts once the answer is
      // there.
      const isUnderWay = isActionUnderWay();
      await answer;
      return [isUnderWay, isActionUnderWay()];
    };
    expect(await isCounted({ method: 'POST' })).toEqual([true, false]);
    expect(await isCounted({ method: 'POST', unattended: true })).toEqual([false, false]);
    // A request without a method is a read, and so does not count either.
    expect(await isCounted({})).toEqual([false, false]);
  });

  test('is sent once more when its answer is lost, where its row says that this does no harm', async () => {
    const { provider } = await signedIn();
    // The request arrives and is recorded, but its answer gets lost. Two recorded requests
    // therefore mean the first attempt and one repeat.
    await sandbox.fail({ kind: 'lost', operation: UPDATE_INTERVENTION.configKey, times: 1 });
    // The outcome does not matter here, just how often the call was sent.
    await provider.callService(UPDATE_INTERVENTION, {}).catch(() => {});
    expect(await sandbox.requests(UPDATE_INTERVENTION.configKey)).toHaveLength(2);
  });

  test('that was cut off while the app was aside is sent once more on return, if that does no harm', async () => {
    const { provider } = await signedIn();
    const { endpoint, fetchApi } = getServiceConfig();
    // Makes a call while the app is in the background, has its connection dropped there, and
    // brings the app back after 100 ms. The result is a word instead of a rejection, so that the
    // three cases can be compared in one list.
    const cutOff = async (call: () => Promise<unknown>, beforeReturn?: () => unknown) => {
      await sandbox.fail({ kind: 'drop', times: 1 });
      setAppActivity('background');
      const outcome = call().then(
        () => 'answered',
        () => 'failed',
      );
      await delay(100);
      // Runs while the app is still aside, so what it does has taken effect, or at least begun,
      // before the return.
      void beforeReturn?.();
      setAppActivity('active');
      return outcome;
    };
    // The awaits inside the list run one after another, so a fault is used up by its own call. The
    // attestation is a write that is not repeated, hence it fails.
    expect([
      await cutOff(() => provider.callService(KEEP_ALIVE)),
      await cutOff(() => fetchApi(`${endpoint.basePath}secure/auth/keep-alive`, {})),
      await cutOff(() => provider.callService(UPDATE_CAREGIVER_ATTESTATION)),
    ]).toEqual(['answered', 'answered', 'failed']);
    // The return may end the session, after which nobody is told.
    const late = cutOff(
      () => fetchApi(`${endpoint.basePath}secure/auth/keep-alive`, {}),
      () => runCleanUp('logout'),
    );
    // The delay resolves to undefined, while a settled call would give a word. Undefined after a
    // second thus means that the caller was told nothing, neither success nor failure.
    expect(await Promise.race([late, delay(1000)])).toBeUndefined();
  });

  test('of an engagement client leaves no listener behind, also if its member has left meanwhile', async () => {
    await signedIn();
    const { endpoint, fetchApi } = getServiceConfig();
    const stopListening = jest.fn();
    // Replaces the next subscription to the app's activity, so that the test holds the function
    // that ends it.
    jest.spyOn(appState, 'onChange').mockReturnValueOnce(stopListening);
    // Not awaited, because the session ends under the call and its promise may stay open.
    void fetchApi(`${endpoint.basePath}secure/auth/keep-alive`, {});
    await runCleanUp('logout');
    // Leaves time for the answer to come in after the clean-up. The listener must be gone by then
    // and must not be removed twice.
    await delay(1000);
    expect(stopListening).toHaveBeenCalledTimes(1);
  });

  test('gives a null of the back end as no value and no entry, save where its row keeps it', async () => {
    const { provider } = await signedIn();
    const body = { list: [{ name: null }, null], memberPayException: null };
    // The name disappears from the first entry, and the second entry, being null itself,
    // disappears from the list. The null field at the top goes too, except for the routing number,
    // whose row keeps it.
    const uniform = { list: [{}] };
    await sandbox.answer(KEEP_ALIVE.configKey, body);
    await sandbox.answer(VALIDATE_ROUTING_NUMBER.configKey, body);
    // toStrictEqual is needed, since toEqual would also accept a field that is present but
    // undefined.
    expect(await provider.callService(KEEP_ALIVE)).toStrictEqual(uniform);
    expect(await provider.callService(VALIDATE_ROUTING_NUMBER)).toStrictEqual({ ...uniform, memberPayException: null });

    const { endpoint, fetchApi } = getServiceConfig();
    const answer = await fetchApi(`${endpoint.basePath}secure/auth/keep-alive`, {});
    expect(await answer.json()).toStrictEqual(uniform);
    await sandbox.answer(KEEP_ALIVE.configKey, null);
    // A body that is null as a whole counts as no value as well.
    expect(await provider.callService(KEEP_ALIVE)).toBeUndefined();
  });

  test('sets the server clock', async () => {
    const { provider } = await signedIn();
    await failKeepAlive({ kind: 'status', status: 200, headers: { date: 'Mon, 03 Mar 2031 10:00:00 GMT' } });
    await provider.callService(KEEP_ALIVE);
    // Compared to the minute, as the clock runs on between the answer and this line.
    expect(getServerTime().toISOString()).toMatch(/^2031-03-03T10:00/);
  });
});

describe('a failed call', () => {
  const { CONNECTION, MINIMUM_APP_VERSION, UNKNOWN } = ServiceErrorType;

  // A row holds a name, the fault, the expected error type and fields that the error must have.
  // The 500 whose body claims 404 must keep 500, and a body that is not JSON counts as a
  // connection error, with the parser's SyntaxError as its cause.
  test.each([
    [
      'a 401',
      { kind: 'status', status: 401, body: { code: 'expired', message: 'Gone' } },
      UNKNOWN,
      { status: 401, code: 'expired', message: 'Gone' },
    ],
    [
      'an outdated app',
      { kind: 'status', status: 400, headers: { 'minimum-app-version': '9.1' } },
      MINIMUM_APP_VERSION,
      { message: 'minimum app version: 9.1' },
    ],
    [
      'a body that claims another status',
      { kind: 'status', status: 500, body: { status: 404 } },
      UNKNOWN,
      { status: 500, message: 'unknown service error' },
    ],
    ['a dropped connection', { kind: 'drop' }, CONNECTION, { status: 0 }],
    ['a time-out', { kind: 'slow', delayMs: 20_000 }, CONNECTION, { status: 0, message: 'Network request timed out' }],
    ['a broken body', { kind: 'rubbish' }, CONNECTION, { status: 0, cause: expect.any(SyntaxError) }],
  ] as const)('%s gives its error, and a retry reaches the back end', async (_name, fault, type, fields) => {
    const { config, provider } = await signedIn();
    // Shortens the limit to two seconds, so that the answer held back for twenty runs into it
    // without slowing the test.
    Object.assign(config, { timeoutInterval: 2000 });
    jest.spyOn(console, 'warn').mockImplementation();
    await failKeepAlive(fault);

    const error: unknown = await provider.callService(KEEP_ALIVE).catch((failure: unknown) => failure);
    expect(error instanceof ServiceError && error[ServiceError.TYPE]).toBe(type);
    expect(error).toMatchObject(fields);
    // The fault was used up by the first call. A failure that was kept or shared with later calls
    // would show here.
    await expect(provider.callService(KEEP_ALIVE)).resolves.toHaveProperty('jwtToken');
  });

  test.each([
    [
      'an error body',
      { kind: 'status', status: 200, body: { code: 'E1', message: 'No' } },
      { code: 'E1', message: 'No' },
    ],
    ['a page', { kind: 'page' }, { message: 'unknown service error' }],
  ] as const)('%s is no success of a write, whatever its status', async (_name, fault, fields) => {
    const { provider } = await signedIn();
    // Has no count, unlike the keep-alive faults, because both the provider's call and the
    // client's call below must meet it.
    await sandbox.fail({ ...fault, operation: UPDATE_INTERVENTION.configKey });
    await expect(provider.callService(UPDATE_INTERVENTION, {})).rejects.toMatchObject({ ...fields, status: 200 });

    const { endpoint, fetchApi } = getServiceConfig();
    const url = `${endpoint.basePath}secure/interventions`;
    // The client gets an answer instead of a rejection, but ok must be false although the status
    // is 200.
    expect(await fetchApi(url, { method: 'PUT', body: '{}' })).toHaveProperty('ok', false);
  });

  // A write is judged by its code, and "0" stands for success. What a read returns may have a code
  // field with a meaning of its own, so "3/7/24" is plain data.
  test('a code of success, or in what is read, is no failure', async () => {
    const { provider } = await signedIn();
    await sandbox.answer(UPDATE_INTERVENTION.configKey, { code: '0' });
    await sandbox.answer(KEEP_ALIVE.configKey, { code: '3/7/24' });
    await expect(provider.callService(UPDATE_INTERVENTION, {})).resolves.toEqual({ code: '0' });
    await expect(provider.callService(KEEP_ALIVE)).resolves.toEqual({ code: '3/7/24' });
  });

  test('only a 401 of our own host, for a signed-in member, leads to logout', async () => {
    const { host, provider } = await signedIn();
    host.enabledFeatures.add(CoreFeatures.AUTO_LOGOUT_UNAUTHORIZED);
    const [onModal, onLogout] = [jest.fn(), jest.fn()];
    const listeners = [eventBus.on(CommonModalEvent.SHOW, onModal), eventBus.on(AuthEvent.LOGOUT, onLogout)];
    // Matches the foreign download as well as the keep-alives, so the same 401 comes from both
    // hosts and just the host makes the difference.
    await sandbox.fail({ operation: '/', kind: 'status', status: 401 });

    await expect(provider.callService(FETCH_BLOB.setParams({ url: foreignUrl() }))).rejects.toMatchObject({
      status: 401,
    });
    expect(onModal).not.toHaveBeenCalled();

    await expect(provider.callService(KEEP_ALIVE)).rejects.toMatchObject({ status: 401 });
    expect(onModal).toHaveBeenCalledWith(expect.objectContaining({ preset: 'sessionExpired' }));
    // The logout waits for the member to dismiss the message. It is then reported as not caused by
    // the member.
    onModal.mock.calls[0][0].onDismiss();
    expect(onLogout).toHaveBeenCalledWith({ userInteraction: false });

    // For someone who is not signed in, the same 401 still rejects the call but brings up no
    // second message.
    host.state.current.loggedIn = false;
    await expect(provider.callService(KEEP_ALIVE)).rejects.toMatchObject({ status: 401 });
    expect(onModal).toHaveBeenCalledTimes(1);
    // The bus is shared by the whole file, so these listeners would otherwise hear the events of
    // later tests.
    for (const listener of listeners) listener.remove();
  });
});

test('an emulated session reads, and writes only where the table allows it', async () => {
  const { provider } = await signedIn(COMMERCIAL, 'grace.whitlock');
  await provider.callService(KEEP_ALIVE);
  // This write is let through for an emulated member, in contrast to the attestation below.
  await provider.callService(PRE_CACHE, { usernm: 'grace.whitlock' });
  // The e field marks emulation for the web portal. The newest cookie of that name counts, as it
  // is stored again with later answers.
  expect(JSON.parse(fakeDevice.cookies.findLast(({ name }) => name === 'vrek-cookie')!.value)).toHaveProperty('e');

  await expect(provider.callService(UPDATE_CAREGIVER_ATTESTATION)).rejects.toThrow(
    'non-whitelisted updated call for emulated user',
  );
  expect(fakeDevice.alerts).toMatchObject([{ title: 'Only GET calls for emulated users!' }]);
  // The refusal happens in the app, so the sandbox must not have seen the write at all.
  expect(await sandbox.requests('UPDATE_CAREGIVER_ATTESTATION')).toEqual([]);
});

test('so does an engagement client, and leaves out in silence what the app sends by itself', async () => {
  await signedIn(COMMERCIAL, 'grace.whitlock');
  const { endpoint, fetchApi } = getServiceConfig();
  const url = `${endpoint.basePath}secure/auth/logout`;
  await expect(fetchApi(url, { method: 'POST' })).rejects.toThrow('emulated user');
  expect(fakeDevice.alerts).toHaveLength(1);

  // The client gets a 204 as if the call had gone through, and the count of alerts stays at one.
  // Nothing was sent, as the empty list below confirms.
  await expect(fetchApi(url, { method: 'POST', unattended: true })).resolves.toMatchObject({ status: 204 });
  expect(fakeDevice.alerts).toHaveLength(1);
  expect(await sandbox.requests('OKTA_LOGOUT')).toEqual([]);

  // Comes after the check that nothing was sent, because this call does reach the back end.
  await expect(fetchApi(url, { method: 'POST', allowedInEmulation: true })).resolves.toMatchObject({ ok: true });
});

test('mock mode answers from canned data and sends nothing', async () => {
  const { host, provider } = connect(sandbox.url, TOLVA);
  // Set without signing in, since even a login would have to reach the sandbox, which must stay
  // untouched to the end.
  host.state.current.mockMode = true;
  await expect(provider.callService(GET_LOGIN_PROFILE)).resolves.toMatchObject({ firstName: 'Tanya' });
  // Without a canned answer the call is refused. Falling back to the network would defeat the
  // mode.
  await expect(provider.callService(FETCH_BLOB.setParams({ url: foreignUrl() }))).rejects.toThrow('No mock answer');
  const { endpoint, fetchApi } = getServiceConfig();
  const badges = await fetchApi(`${endpoint.contentPath}/ENGAGE_BADGES_V1`, {});
  expect(await badges.json()).toHaveProperty('notStarted');
  // The query string must not keep the canned answer from being found.
  const plans = await fetchApi(`${endpoint.basePath}/member/secure/api/tcp/engage/v2/member/m/actionplans?a=b`, {});
  expect(await plans.json()).toHaveProperty('actionPlans');
  expect(await sandbox.requests()).toEqual([]);
});

/** The sandbox under another name is another origin. */
function foreignUrl(): string {
  return `${sandbox.url.replace('127.0.0.1', 'localhost')}/web/vendor.example/guide.pdf`;
}

describe.each(MEMBERS)('the credentials of a %s member', (business, username) => {
  // Lists the names of headers that carry credentials on either line, such as authorization,
  // cookie and tolva-token. It gives an empty list for a missing request too.
  const credentialsIn = (headers: object = {}) =>
    Object.keys(headers).filter((name) => /authorization|cookie|token/.test(name));

  test('go with a download from our host, and not from a foreign one', async () => {
    const { provider } = await signedIn(business, username);
    await provider.callService(FETCH_BLOB.setParams({ url: `${sandbox.url}/web/portal.example/guide.pdf` }));
    const file = await provider.callService(FETCH_BLOB.setParams({ url: foreignUrl() }));

    const [own, foreign] = await sandbox.requests('/web/');
    // Shows that the foreign download did take place. Otherwise the empty list of its credentials
    // would prove nothing.
    expect(file?.size).toBeGreaterThan(0);
    expect(credentialsIn(own?.headers)).not.toEqual([]);
    expect(credentialsIn(foreign?.headers)).toEqual([]);
  });

  test('are in no log entry of a whole login', async () => {
    const app = connect(sandbox.url, business);
    const request = await hostedLogin(sandbox.url, business, username);
    await app.signInWith(() => app.loginService.login(request));
    // Adds a failed call that sets a cookie, so that the logging of errors and of response headers
    // is covered as well.
    await failKeepAlive({ kind: 'status', status: 500, headers: { 'set-cookie': 'session=a-renewed-session' } });
    await app.provider.callService(KEEP_ALIVE).catch(() => undefined);

    // Gathers what was passed to the logger at any level into one text to search.
    const log = JSON.stringify(Object.values(app.host.logger).flatMap((level) => level.mock.calls));
    const { accessToken, refreshToken } = app.inMemoryCredentialStorage.getCredentials();
    // Shows that bodies are being logged at all, so that the absence of the secrets below means
    // something.
    expect(log).toContain('parsed response body');
    for (const secret of [
      request.codeVerifier,
      new URL(request.url).searchParams.get('code'),
      accessToken,
      refreshToken,
      'a-renewed-session',
    ]) {
      // A secret that was missing from the set-up would make the search below pointless.
      expect(secret).toBeTruthy();
      expect(log).not.toContain(secret);
    }
  });

  test('end at logout, here and at the back end, and a late answer does not bring them back', async () => {
    const { provider } = await signedIn(business, username);
    await provider.callService(KEEP_ALIVE);
    const [before] = await keepAlives();
    // Brings a token both in the body and in the header, since the commercial line reads the one
    // and the Tolva line the other.
    await failKeepAlive({
      kind: 'status',
      status: 200,
      body: { jwtToken: 'late' },
      headers: { 'tolva-token': 'late' },
    });
    const lateAnswer = provider.callService(KEEP_ALIVE);
    // Lets the request leave with its credentials before the session ends. The answer then arrives
    // during or after the logout.
    await new Promise(setImmediate);
    await Promise.all([provider.endSession(), lateAnswer]);
    // A language subscription that outlived the session would store the web view cookies anew, and
    // the check for an empty cookie store would fail.
    eventBus.emit(AppEvent.CHANGE_LANGUAGE, 'ES');

    await expect(provider.callService(KEEP_ALIVE)).rejects.toMatchObject({ status: 401 });
    expect(credentialsIn((await keepAlives()).at(-1)?.headers)).toEqual([]);
    expect(fakeDevice.cookies).toEqual([]);
    expect(getServiceConfig().endpoint).not.toHaveProperty('smSession');
    // Repeats the old request with its old credentials, past the app. The 401 shows that the back
    // end has ended the session too.
    expect((await fetch(sandbox.url + before!.path, { headers: before!.headers })).status).toBe(401);
  });
});

test.each(MEMBERS)(
  'on the %s line a late answer to a recovery that was left does not touch the next session',
  async (business, username) => {
    const { context, provider, signIn } = connect(sandbox.url, business);
    const recovery =
      business === TOLVA ? new TolvaAccountRecoveryService(context) : new CommercialAccountRecoveryService(context);
    const [, month = '', day = ''] = findAccount(username)!.dateOfBirth.split('-');
    const { dateOfBirth, firstName, hcid, lastName } = findAccount(username)!;
    // Names no operation, so it catches the next request, which is the search. Its answer is held
    // back for two seconds while the member signs in.
    await sandbox.fail({ delayMs: 2000, kind: 'slow', times: 1 });
    // The account holds its date as year, month and day, while the search wants 1980-04-09 as
    // 04/09/1980.
    const search = recovery.searchFupMember({
      dateOfBirth: `${month}/${day}/${dateOfBirth.slice(0, 4)}`,
      firstName,
      hcid,
      lastName,
    });
    await signIn(username);
    await search;
    // If the late answer had reached the session handler, a challenge in it would have dropped the
    // new member's token, and this call would fail.
    await expect(provider.callService(KEEP_ALIVE)).resolves.toBeDefined();
  },
);

test('a login waits for the logout before it, whose closing call still speaks for the last member', async () => {
  const last = await signedIn();
  await last.provider.callService(KEEP_ALIVE);
  // Stretches the logout by two seconds and then makes a call within it, which gives an early
  // login the chance to replace the credentials.
  const stop = onLogout(async () => {
    await delay(2000);
    await last.provider.callService(KEEP_ALIVE);
  });
  const logout = runLogout(() => last.provider.endSession());
  // Both start together, so nothing but the transport keeps them in order.
  await Promise.all([logout, last.signIn('devon.pike')]);
  // Takes the hook out again, so that the logouts of later tests do not run it.
  stop();
  await last.provider.callService(KEEP_ALIVE);

  const [before, closing, after] = (await keepAlives()).map(({ headers, status }) => [headers.authorization, status]);
  // Same authorization and same status: the closing call was still made, and accepted, for the
  // member who was leaving.
  expect(closing).toEqual(before);
  expect(after).toEqual([expect.not.stringMatching(String(before?.[0])), 200]);
});

test('an invitation that is opened while the last member is logged out gets its answer', async () => {
  const { provider } = await signedIn();
  // Half a second keeps the answer away until the logout is well under way.
  await sandbox.fail({ delayMs: 500, kind: 'slow', operation: VALIDATE_HCID_BYPASS_TOKEN.configKey, times: 1 });
  void runLogout(() => provider.endSession());
  await provider.callService(VALIDATE_HCID_BYPASS_TOKEN, { uniqueId: 'invite-c7501' });
  // The answer came to the caller without the request having been repeated.
  expect(await sandbox.requests(VALIDATE_HCID_BYPASS_TOKEN.configKey)).toHaveLength(1);
});

test.each([200, 401])(
  'a %d for the member before a family switch reaches neither the session nor who asked',
  async (status) => {
    const { host, provider } = await signedIn(TOLVA, 'tanya.brooks');
    host.enabledFeatures.add(CoreFeatures.AUTO_LOGOUT_UNAUTHORIZED);
    const onModal = jest.fn();
    const listener = eventBus.on(CommonModalEvent.SHOW, onModal);
    await failKeepAlive({ kind: 'status', status, headers: { 'tolva-token': 'of-the-last-member' } });

    const onAnswer = jest.fn();
    // The same function takes success and failure, because after the switch the caller must hear
    // neither.
    void provider.callService(KEEP_ALIVE).then(onAnswer, onAnswer);
    await new Promise(setImmediate);
    await runCleanUp('familySwitch');

    // The next call must not overtake the late one and get its answer.
    while ((await keepAlives()).length === 0) await delay(10);
    // It has come by the time that the first of these is answered.
    await provider.callService(KEEP_ALIVE);
    // This one is sent after the late answer has come in, so its header shows whether that answer
    // changed the token.
    await provider.callService(KEEP_ALIVE);
    listener.remove();
    expect(onAnswer).not.toHaveBeenCalled();
    expect((await keepAlives()).at(-1)?.headers['tolva-token']).not.toBe('of-the-last-member');
    expect(onModal).not.toHaveBeenCalled();
  },
);

test.each([200, 401])(
  'a %d from a foreign host that we were redirected to leaves the session alone',
  async (status) => {
    const { host, provider } = await signedIn(TOLVA, 'tanya.brooks');
    host.enabledFeatures.add(CoreFeatures.AUTO_LOGOUT_UNAUTHORIZED);
    const onModal = jest.fn();
    const listener = eventBus.on(CommonModalEvent.SHOW, onModal);
    // The redirect starts at our own host and ends at the foreign one, so the address that was
    // called does not tell who answered.
    await failKeepAlive({ kind: 'status', status: 302, headers: { location: foreignUrl() } });
    await sandbox.fail({ operation: '/web/', kind: 'status', status, headers: { 'tolva-token': 'foreign' } });

    // With 401 the call rejects and with 200 it may resolve. Both are fine here, as the test is
    // about the session.
    await provider.callService(KEEP_ALIVE).catch(() => undefined);
    listener.remove();

    await provider.callService(KEEP_ALIVE);
    // Shows that the redirect was followed and answered with the status under test. Without that
    // the checks below would pass for nothing.
    expect(await sandbox.requests('/web/')).toMatchObject([{ status }]);
    expect((await keepAlives()).at(-1)?.headers['tolva-token']).not.toBe('foreign');
    expect(onModal).not.toHaveBeenCalled();
  },
);
