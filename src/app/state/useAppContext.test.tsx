/*
 * Drives the app context hook through the event bus and its own actions, as the running app does,
 * and checks the state, the business context and the clean-ups together. Each test starts a store
 * on its own initial state. Events are emitted inside `act`, so that the store's updates are
 * rendered before the expectations read `app.current`.
 */
import { act, renderHook } from '@testing-library/react-native';

import { AppEvent, AuthEvent, eventBus } from '@core/events';
import { onLogout, onMemberChange } from '@core/lifecycle';
import { Business, Environment, TolvaStateCode } from '@core/models';
import { type AppStateOptions, testAppState } from '@testing/appState';
import { signedInMember } from '@testing/members';
import { fakeDevice } from '@testing/platform/device';

import { hostService } from '../business';
import { loadInitialAppState } from './persistentState';
import { useAppContext } from './useAppContext';

/**
 * The factory makes a new object each time it runs, so comparing identities tells whether a
 * service was kept or built again.
 */
const getService = hostService(() => ({}));

async function start(options?: AppStateOptions) {
  const initialState = { ...testAppState(options), mockMode: true };
  return (await renderHook(() => useAppContext(initialState))).result;
}

test('a language change keeps the member and the business context, drops its services and is remembered', async () => {
  const app = await start();
  const { businessContext, content } = app.current;
  const service = getService(businessContext);
  // Shows that the service is cached to begin with; otherwise the later check for a different one
  // would prove nothing.
  expect(getService(businessContext)).toBe(service);

  await act(() => eventBus.emit(AppEvent.CHANGE_LANGUAGE, 'ES'));
  expect(app.current.appState).toMatchObject({ appLanguage: 'ES', appLocale: 'es-US', loggedIn: true });
  // The context object stays the same although its services are dropped, because neither business
  // nor environment changed.
  expect(app.current.businessContext).toBe(businessContext);
  expect(app.current.content.commonModal).not.toEqual(content.commonModal);
  expect(getService(businessContext)).not.toBe(service);
  // Loads what a restart would find: the language was saved, while the login is not part of the
  // stored record.
  expect(await loadInitialAppState()).toMatchObject({ appLanguage: 'ES', loggedIn: false });
});

test('logout runs the clean-ups while the credentials are still there, then leaves nothing of the member', async () => {
  const app = await start({ business: Business.TOLVA });
  const { businessContext } = app.current;
  const credentials = businessContext.inMemoryCredentialStorage;
  const service = getService(businessContext);
  credentials.storeCredentials({ refreshToken: 'r-1' });
  await act(() => businessContext.fetchPublicFeatures());
  fakeDevice.cookies = [{ name: 'tolva-token', value: 't-1' }];
  const seen: unknown[] = [];
  // The clean-up gives way once before it reads the credentials. If logout cleared them without
  // waiting for clean-ups, an empty record would be seen here.
  const stop = onLogout(async () => {
    await Promise.resolve();
    seen.push(credentials.getCredentials());
  });

  // The store does not wait for the end of the session, so the async `act` lets that work finish
  // before the checks.
  await act(async () => eventBus.emit(AuthEvent.LOGOUT, { userInteraction: true }));
  stop();
  expect(seen).toEqual([{ refreshToken: 'r-1' }]);
  expect(app.current.appState.loggedIn).toBe(false);
  // The state outlives the logout because the login screen uses it for branding; the rest of the
  // member record is gone.
  expect(app.current.appState.memberContext).toEqual({ business: Business.TOLVA, state: TolvaStateCode.TX });
  expect([credentials.getCredentials(), fakeDevice.cookies]).toEqual([{}, []]);
  expect(getService(businessContext)).not.toBe(service);
});

test('a family switch cleans up and keeps the credentials; a first login cleans up nothing', async () => {
  const app = await start({ loggedIn: false });
  const credentials = app.current.businessContext.inMemoryCredentialStorage;
  const cleanUp = jest.fn();
  // Registered before both logins, so a clean-up wrongly run by the first one would be counted
  // too.
  const stop = onMemberChange(cleanUp);
  credentials.storeCredentials({ refreshToken: 'r-1' });

  await act(async () => eventBus.emit(AuthEvent.LOGIN_SUCCESSFUL, signedInMember()));
  await act(async () =>
    eventBus.emit(AuthEvent.LOGIN_SUCCESSFUL, signedInMember(Business.COMMERCIAL, { webGuid: 'child' })),
  );
  stop();
  // Two logins, one call: the first found nobody signed in, and only the second replaced a member.
  expect(cleanUp.mock.calls).toEqual([['familySwitch', false]]);
  expect(app.current.appState.memberContext.webGuid).toBe('child');
  expect(credentials.getCredentials()).toEqual({ refreshToken: 'r-1' });
});

test('a logout that changes the line ends on a commercial context without the Tolva state', async () => {
  const app = await start({ business: Business.TOLVA });
  await act(async () =>
    eventBus.emit(AuthEvent.LOGOUT, { changeBusiness: Business.COMMERCIAL, userInteraction: true }),
  );
  expect(app.current.businessContext.business).toBe(Business.COMMERCIAL);
  // The line change follows the logout and brings an account with only a business, so TX is
  // dropped. `toEqual` ignores the plan and state fields, which are present but undefined.
  expect(app.current.appState.memberContext).toEqual({ business: Business.COMMERCIAL });
});

test('another environment gets a new business context and ends the session', async () => {
  const app = await start();
  // No logout is emitted here; `changeEnvironment` does that itself when a member is signed in and
  // the environment differs.
  await act(async () => app.current.changeEnvironment(Environment.UAT));
  expect([app.current.businessContext.environment, app.current.appState.loggedIn]).toEqual([Environment.UAT, false]);
});

test('debug overrides add up, and one without a value is cleared', async () => {
  const app = await start();
  await act(() => app.current.updateFeatureFlagOverrides({ A: { enabled: true }, B: { enabled: false } }));
  // The empty entry clears A and leaves B alone, since overrides not named in a call are kept.
  await act(() => app.current.updateFeatureFlagOverrides({ A: {} }));
  expect(app.current.appState.debugFeatureFlagOverrides).toEqual({ B: { enabled: false } });
});
