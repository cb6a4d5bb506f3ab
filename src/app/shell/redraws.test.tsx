/*
 * Guards against needless redraws by running the whole app with a signed-in member and measuring
 * which share of it redraws after an event. Remote content is replaced by promises that the test
 * settles itself, so a text arrives exactly when publish says so. For each of three screens it
 * checks a context update, a network change, another area's texts and the screen's own texts, and
 * at the end the tracked screen views.
 */
import { act, render, screen } from '@testing-library/react-native';

import type { ContentArea } from '@context/shared/content';
import { AppEvent, AuthEvent, eventBus } from '@core/events';
import { AppUrl, Business } from '@core/models';
import { BENEFITS_TAGS } from '@sdks/benefits/contract';
import { CLAIMS_TAGS } from '@sdks/claims/contract';
import { signedInMember } from '@testing/members';
import { deviceEvents, vendorCalls } from '@testing/platform/device';
import { shareRedrawnBy } from '@testing/redraws';

import { RemoteLogQueue } from '../logging/RemoteLogQueue';
import { defaultAppState } from '../state';
import { App } from './App';

/**
 * One pending promise for each content area. The name must start with "mock", or Jest refuses its
 * use inside the factory of jest.mock, which is hoisted above the imports.
 */
const mockDocuments = new Map<string, PromiseWithResolvers<object>>();
/**
 * Whoever asks first, app or test, creates the promise, so it does not matter which comes earlier.
 */
function mockDocumentOf(area: ContentArea) {
  const document = mockDocuments.get(area) ?? Promise.withResolvers<object>();
  mockDocuments.set(area, document);
  return document;
}
jest.mock('@context/shared/content/remoteContent', () => ({
  getContent: (area: ContentArea) => mockDocumentOf(area).promise,
}));

/**
 * Waits in real time inside act, so that updates set off by timers are applied before the test
 * goes on.
 */
const pause = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

async function publish(...areas: ContentArea[]) {
  await act(async () => areas.forEach((area) => mockDocumentOf(area).resolve({ published: area })));
  // Texts are announced together, a moment after they have arrived.
  await pause(500);
}

test('an update redraws what it concerns and no more, and a screen view is counted once', async () => {
  jest.spyOn(RemoteLogQueue.prototype, 'add').mockImplementation();
  await render(<App initialState={{ ...defaultAppState, mockMode: true }} />);
  await screen.findByTestId('auth.login');
  const member = signedInMember(Business.COMMERCIAL, { featureFlags: ['CLAIMS', 'WELCOME_DASHBOARD'] });
  await act(() => eventBus.emit(AuthEvent.LOGIN_SUCCESSFUL, member));

  // The six areas must differ: a promise settles once, so publishing an area a second time would
  // change nothing.
  const screens: [path: AppUrl, own: ContentArea, other: ContentArea][] = [
    [AppUrl.DASHBOARD, 'dashboard', 'documents'],
    [AppUrl.CLAIMS_LANDING, 'claims', 'pharmacy'],
    [AppUrl.BENEFITS_LANDING, 'benefits', 'messageCenter'],
  ];
  for (const [index, [path, own, other]] of screens.entries()) {
    await act(() => deviceEvents.url.emit(`tavrin:/${path}`));
    await pause(1000);
    // Goes true, false, true, so that each round after the first reports a change from the round
    // before.
    const network = { isConnected: index % 2 === 0, type: 'wifi' } as const;
    // The bounds tighten with how little an event concerns the screen: nothing for an update
    // without news, under 0.05 for the network, under 0.4 for another area. The last one is a
    // lower bound, which proves that the measurement does notice a real redraw.
    expect(await shareRedrawnBy(async () => act(() => eventBus.emit(AppEvent.CONTEXT_UPDATE)))).toBe(0);
    expect(await shareRedrawnBy(async () => act(() => deviceEvents.network.emit(network)))).toBeLessThan(0.05);
    expect(await shareRedrawnBy(() => publish(other))).toBeLessThan(0.4);
    expect(await shareRedrawnBy(() => publish(own))).toBeGreaterThan(0.3);
  }
  // Taking the last two tags in order also catches a double count: a benefits view tracked twice
  // would push the claims view out.
  const views = vendorCalls('experienceAnalytics', 'trackState').map(([tag]) => tag);
  expect(views.slice(-2)).toEqual([CLAIMS_TAGS.STATES.LANDING, BENEFITS_TAGS.STATES.BENEFITS_HUB_VIEW]);
});
