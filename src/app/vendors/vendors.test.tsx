/*
 * Mounts all the vendor hooks together over a business context and checks the calls that arrive at
 * the fake vendor SDKs. Events are sent through the real event bus and route emitter, so the tests
 * also cover subscribing and cleaning up. A rerender with a new context stands for a change of
 * business line or environment.
 */
import { act, renderHook } from '@testing-library/react-native';

import { AppEvent, AuthEvent, eventBus, RouteEvent, routeEmitter } from '@core/events';
import { CoreFeatures } from '@core/features';
import { AppUrl, Business, Environment } from '@core/models';
import { type AppStateOptions, testAppState } from '@testing/appState';
import { signedInMember } from '@testing/members';
import { vendorCalls } from '@testing/platform/device';

import { useVendors } from '.';
import { createBusinessContext } from '../business/createBusinessContext';

const features = [CoreFeatures.QUANTUM_METRICS_ANDROID];

/**
 * The feedback key and signature are filled in so that registration isn't skipped. The config is
 * built once, so repeated calls return the same object.
 */
function contextOf(options: AppStateOptions, environment = Environment.SIT) {
  const context = createBusinessContext({
    current: { ...testAppState({ features, loggedIn: false, ...options }), environment },
  });
  const config = { ...context.getAppConfig(), apptentive: { key: 'key', signature: 'signature' } };
  return Object.assign(context, { getAppConfig: () => config });
}

/**
 * 396 is the WEBGUID event, sent once for each time a member is reported.
 */
const replayedMembers = () => vendorCalls('sessionReplay', 'sendEvent').filter(([id]) => id === 396);

beforeEach(() => {
  for (const level of ['info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
});

test('session replay follows the line, and still hears of a login after its set-up has run again', async () => {
  const { rerender } = await renderHook(useVendors, { initialProps: contextOf({}) });
  await rerender(contextOf({ business: Business.TOLVA }));
  expect(vendorCalls('sessionReplay', 'stop')).toHaveLength(1);

  await rerender(contextOf({}));
  // Only the context changes here, so the recording goes on: two starts in all, not three. The
  // login listener is replaced, and the single replayed member shows that the old one was removed.
  await rerender(contextOf({}, Environment.UAT));
  await act(() => eventBus.emit(AuthEvent.LOGIN_SUCCESSFUL, signedInMember()));
  expect(vendorCalls('sessionReplay', 'start')).toHaveLength(2);
  expect(replayedMembers()).toEqual([[396, 'guid-alex']]);
});

test("session replay that starts on the member's own flag is told who they are", async () => {
  // No login event is emitted, so the id can only come from the signed-in state that the hook
  // reads when replay starts.
  await renderHook(useVendors, { initialProps: contextOf({ loggedIn: true }) });
  expect(replayedMembers()).toEqual([[396, 'guid-alex']]);
});

test('surveys and feedback are told the language, the member and the screens', async () => {
  await renderHook(useVendors, { initialProps: contextOf({}) });
  await act(() => {
    eventBus.emit(AppEvent.CHANGE_LANGUAGE, 'ES');
    eventBus.emit(AuthEvent.LOGIN_SUCCESSFUL, signedInMember());
    // The login screen has no entry in the tag map, so only the claims screen adds an event after
    // 'app_launch'.
    for (const appUrl of [AppUrl.LOGIN, AppUrl.CLAIMS_LANDING]) routeEmitter.emit(RouteEvent.ROUTE_CHANGE, { appUrl });
  });

  // Initialization sets the language as well, so only the last two calls are compared.
  expect(vendorCalls('surveys', 'setCustomParameter').slice(-2)).toEqual([
    ['a.language', 'es-us'],
    ['a.velkinFlag', 'no'],
  ]);
  expect(vendorCalls('feedback', 'addPersonData')).toEqual([['WebGuid', 'guid-alex']]);
  expect(vendorCalls('feedback', 'engage')).toEqual([['app_launch'], ['claims_viewed']]);
});

test('surveys forget the member at logout', async () => {
  await renderHook(useVendors, { initialProps: contextOf({ loggedIn: true }) });
  await act(() => eventBus.emit(AuthEvent.LOGOUT, { userInteraction: true }));
  expect(vendorCalls('surveys', 'clearCustomParameters')).toHaveLength(1);
});

test('a development build never registers for feedback in production', async () => {
  // Key and signature are present, which leaves the build check as the only reason not to
  // register.
  await renderHook(useVendors, { initialProps: contextOf({}, Environment.PROD) });
  expect(vendorCalls('feedback', 'register')).toEqual([]);
});
