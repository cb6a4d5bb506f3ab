/*
 * Drives the commercial session handler directly, with plain objects in place of HTTP answers, and
 * checks which headers it then gives out. A test feeds answers through the helper from setUp and
 * reads the headers, the brand code or the stored web view cookie. The handler keeps state between
 * answers, so their order within a test is part of what is tested. toEqual treats an undefined
 * header like a missing one, which fits the rule that such headers are not sent.
 */
import { AppEvent, AuthEvent, eventBus } from '@core/events';
import { Brand, Business } from '@core/models';
import { endpointsOf, http, type ServiceEndpoint } from '@core/service';
import * as auth from '@sdks/auth/contract';
import { connect } from '@testing/backend';
import { fakeDevice } from '@testing/platform/device';

import { ENGAGEMENT_API } from '../endpoints';
import { endpointTable } from '../endpointTable';
import { CommercialSessionHandler } from './CommercialSessionHandler';

/**
 * Two rows made up for these tests, one cold and one for the provider finder. setUp merges them
 * into the endpoint table, because the handler looks up their options there.
 */
const rows = { COLD: http.get('/a', { cold: true }), FINDER: http.get('/b', { veltraceAuthentication: true }) };
const { COLD, FINDER } = endpointsOf(rows);

function setUp() {
  const { config, host } = connect('https://www.tavrin.example', Business.COMMERCIAL);
  const handler = new CommercialSessionHandler(host, { ...endpointTable, ...rows }, config);
  const answer = (endpoint: ServiceEndpoint, body: object, setCookies: string[] = []) =>
    handler.handleSession(endpoint, { headers: new Headers(), setCookies }, body);
  return { answer, handler, host };
}

/**
 * The threat type makes this body a challenge, so its token is kept in the two-factor context and
 * not as the session's jwtToken.
 */
const challenge = { threatType: 'AUTHENTICATE', token: 'challenge', webguid: 'guid', brandCd: ['MLV'] };

test.each([
  [auth.OKTA_SEARCH_FUP_MEMBER, { 'meta-brandcd': 'MLV' }],
  [auth.OKTA_LOGIN, {}],
  [auth.VERIFY_IDENTITY, { 'meta-brandcd': 'MLV', authorization: 'Bearer challenge' }],
  [auth.ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD, { authorization: 'Bearer challenge', webGuid: 'guid' }],
  [auth.REGISTRATION_VALIDATE_ONE_TIME_PASSWORD, { authorization: 'Bearer challenge' }],
  [auth.OKTA_CREATE_DIGITAL_ACCOUNT, { authorization: 'Bearer member' }],
  [
    auth.ACCOUNT_RECOVERY_RESET_PASSWORD,
    { 'meta-brandcd': 'MLV', 'x-reset-id': 'reset', authorization: 'Bearer member' },
  ],
  [auth.UPDATE_TERMS_OF_USE, { 'meta-brandcd': 'MLV', authorization: 'Bearer public' }],
  [COLD, { authorization: 'Bearer public' }],
  [ENGAGEMENT_API, { authorization: 'Bearer member', cookie: 'session=abc' }],
])('$configKey gets its own credentials and no others', (endpoint, headers) => {
  const { answer, handler } = setUp();
  const tokens = { jwtToken: 'member', publicJwtToken: 'public', recoverCredentialsToken: 'reset' };
  // One answer fills the challenge, the three tokens and the cookie jar at once, so a row fails if
  // its endpoint picks the wrong one. The Expires attribute must not end up in the cookie header.
  answer(auth.SEARCH_FUP_MEMBER, { ...challenge, ...tokens }, ['session=abc; Expires=Mon, 03 Mar 2031 10:00:00 GMT']);
  expect(handler.getSessionHeaders(endpoint)).toEqual(headers);
  // The cookie made the handler subscribe to the shared event bus. Clearing ends that before the
  // next row runs.
  handler.clearSession();
});

test('a recovery and a registration go on with the tokens of their own steps', () => {
  const { answer, handler } = setUp();
  answer(auth.OKTA_SEARCH_FUP_MEMBER, challenge);
  // The empty jwtToken counts as absent, so the step's own token, proven, becomes the bearer
  // token.
  answer(auth.OKTA_ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD, {
    jwtToken: '',
    recoverCredentialsToken: 'reset',
    token: 'proven',
    username: 'maria',
    valid: 'true',
  });
  expect(handler.getSessionHeaders(auth.OKTA_ACCOUNT_RECOVERY_RESET_PASSWORD)).toEqual({
    'meta-brandcd': 'MLV',
    'x-reset-id': 'reset',
    authorization: 'Bearer proven',
  });

  // The one who recovers next answers questions, which bring no reset id.
  answer(auth.OKTA_SEARCH_FUP_MEMBER, challenge);
  answer(auth.ACCOUNT_RECOVERY_VALIDATE_SECURITY_QUESTIONS, { token: 'answered', username: 'devon' });
  // The second search was answered with a challenge and no reset id, which dropped both proven and
  // reset.
  expect(handler.getSessionHeaders(auth.OKTA_ACCOUNT_RECOVERY_RESET_PASSWORD)).toEqual({
    'meta-brandcd': 'MLV',
    'x-reset-id': undefined,
    authorization: 'Bearer answered',
  });

  answer(auth.OKTA_VALIDATE_MEMBER, { ...challenge, token: 'next' });
  // This answer brings no token, so creating the account falls back to the token of the challenge,
  // next.
  answer(auth.OKTA_VALIDATE_DIGITAL_ACCOUNT, { status: 'true' });
  expect(handler.getSessionHeaders(auth.OKTA_CREATE_DIGITAL_ACCOUNT)).toEqual({ authorization: 'Bearer next' });
});

test('a login drops what an abandoned recovery left, and other answers change nothing', () => {
  const { answer, handler } = setUp();
  answer(auth.SEARCH_FUP_MEMBER, { ...challenge, publicJwtToken: 'public' });
  answer(auth.OKTA_LOGIN, { jwtToken: 'member' });
  // COLD is not a session endpoint, so the token in its answer is ignored.
  answer(COLD, { jwtToken: 'planted' });
  // If the public token were still held, a cold endpoint would get it in place of the member's.
  expect(handler.getSessionHeaders(COLD)).toEqual({ authorization: 'Bearer member' });
  expect(handler.getBrandCode()).toBe(Brand.QOVRT);
});

test('the provider finder’s back end needs a member', () => {
  const { answer, handler, host } = setUp();
  answer(auth.OKTA_LOGIN, { jwtToken: 'member' });
  expect(() => handler.getSessionHeaders(FINDER)).toThrow('Missing required memberContext data for PF endpoint FINDER');

  Object.assign(host.state.current.memberContext, { encryptedUsername: 'name', profile: { primaryId: 'c1' } });
  expect(handler.getSessionHeaders(FINDER)).toEqual({
    mbruid: 'c1',
    'meta-clientapp': 'ReroRaro',
    'x-clientauth': 'Bearer member',
    'x-smuniversalid': 'name',
  });
});

test('the portal’s cookie follows the language until logout', () => {
  const { answer, host } = setUp();
  const portalCookie = () => fakeDevice.cookies.findLast(({ name }) => name === 'vrek-cookie');
  // The name has its tilde already, and the cookie must not double it.
  host.state.current.memberContext.username = '~maria';
  answer(auth.OKTA_LOGIN, {}, ['SMSESSION=abc']);

  eventBus.emit(AppEvent.CHANGE_LANGUAGE, 'ES');
  eventBus.emit(AuthEvent.LOGOUT, { userInteraction: true });
  // Logout has ended the subscription, so this change no longer reaches the cookie, which stays at
  // ES.
  eventBus.emit(AppEvent.CHANGE_LANGUAGE, 'EN');
  expect(portalCookie()).toMatchObject({ domain: '.tavrin.example', value: '{"u":"~maria","cl":"ES"}' });
});
