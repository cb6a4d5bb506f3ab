/*
 * Drives the whole App through login, tabs, links, maintenance and popups, with small features
 * registered in place of the real ones. The mocked registries start empty and are filled as this
 * module loads, before a test renders; start, signIn and then press or receive take the app
 * through its steps. Presses stand for the member, while logins, links and popups arrive as
 * events. Module-level values such as mounts, answerLate, isClaimsStarted and isPharmacyBroken are
 * shared between the tests, so a change to one can carry over into the next.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useEffect, useState } from 'react';

import {
  AuthEvent,
  BehaviorSubject,
  CommonModalEvent,
  eventBus,
  MessageCenterEvent,
  RouteEvent,
  routeEmitter,
} from '@core/events';
import { useBehaviorSubject } from '@core/hooks';
import { AppUrl, Business, type MemberContext, TolvaStateCode } from '@core/models';
import { createFeatureStack, useWithNavigation } from '@core/navigation';
import { deviceEvents, fakeDevice, setAppActivity, vendorCalls } from '@testing/platform/device';
import { Button, Text, UnsavedChanges } from '@ui';

import { loginTasks } from '../features/loginTasks';
import { sessionProviders, sharedContexts } from '../features/sharedContexts';
import { signedInScreens } from '../features/signedInScreens';
import { signedOutScreens } from '../features/signedOutScreens';
import * as initialUrl from '../initialUrl';
import { RemoteLogQueue } from '../logging/RemoteLogQueue';
import * as shortLinks from '../navigation/links/shortLinks';
import { maintenanceScreen } from '../navigation/maintenance/maintenanceScreen';
import { ScreenNames } from '../navigation/ScreenNames';
import { useHostStackContext } from '../navigation/useHostStackContext';
import { ActivityMonitor } from '../session/activity/ActivityMonitor';
import { defaultAppState, useTavrinContext } from '../state';
import { App } from './App';
import { menuScreen } from './menu/menuScreen';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// The shell is tried with features of the test's own, whatever the app has.
jest.mock('../features/familyaccounts/useFamilyMenu', () => ({
  useFamilyMenu: () => ({ actions: {}, drawers: null }),
}));
// These mocks return empty containers that are filled further down with push and Object.assign.
// They must be changed in place, because the app holds the same objects.
jest.mock('../features/loginTasks', () => ({ loginTasks: {} }));
jest.mock('../features/sharedContexts', () => ({ sessionProviders: [], sharedContexts: {} }));
jest.mock('../features/signedInScreens', () => ({ signedInScreens: [] }));
jest.mock('../features/signedOutScreens', () => ({ signedOutScreens: [] }));
jest.mock('./init/loaders', () => ({
  loadRemoteConfig: async () => ({}),
  getPublicFeaturesLoader: () => async () => {},
}));

// A log that cannot be delivered would be retried for ever.
const queuedLogs = jest.fn();

/**
 * Names of the providers in the order they mounted. The effect has no dependencies, so a new
 * render adds nothing and a repeated name means that the provider was built anew.
 */
const mounts: string[] = [];

const provider = (name: string) =>
  function Provider({ children }: { children?: ReactNode }) {
    useEffect(() => void mounts.push(name), []);
    return children;
  };

function Home() {
  const { linkTo } = useTavrinContext().navigationHandler;
  const params = { id: 'a&b', urgent: true, codes: ['x'] };
  return <Button onPress={() => linkTo({ action: AppUrl.CLAIMS_HISTORY, params })} title="Home to history" />;
}

/**
 * Stands for a slow answer. ClaimsLanding reads this variable when a button is pressed, so a test
 * can put in a fresh promise without a new render.
 */
let answerLate = Promise.withResolvers<void>();
function ClaimsLanding() {
  const { navigation } = useWithNavigation({});
  const moveLate = (move: () => void) => void answerLate.promise.then(move);
  return (
    <>
      <Button onPress={() => moveLate(() => navigation.navigate('History'))} title="History, in a while" />
      <Button onPress={() => moveLate(navigation.goBack)} title="Back, in a while" />
      <Button onPress={() => navigation.navigate('History')} title="Landing to history" />
      <Button onPress={() => navigation.navigate('Submitted')} title="Submit a claim" />
    </>
  );
}

const Submitted = () => <Text>Your claim was submitted</Text>;

const History = () => <Text>{`History ${JSON.stringify(useRoute().params)}`}</Text>;
const Login = () => <Text>Login screen</Text>;

/**
 * While true, the screen throws as it renders; the crash test sets it to false so that a second
 * attempt succeeds.
 */
let isPharmacyBroken = true;
function PharmacyWrapper() {
  if (isPharmacyBroken) throw new Error('broken');
  return <Text>Pharmacy screen</Text>;
}

const Claims = createFeatureStack(useHostStackContext, {
  Landing: { getComponent: () => ClaimsLanding },
  History: { getComponent: () => History },
  Submitted: { getComponent: () => Submitted, isEnd: true },
});
/**
 * While false, the claims stack is not mounted, so a link can arrive before there is a navigator
 * to take it.
 */
const isClaimsStarted = new BehaviorSubject(true);
const ClaimsWrapper = () => (useBehaviorSubject(isClaimsStarted)[0] ? <Claims /> : <Text>Claims start</Text>);
/**
 * Landing is the initial route, so a link straight to History has it beneath. Submitted has no
 * address and is reached by navigation alone.
 */
const claimsNavConfig = {
  initialRouteName: 'Landing',
  screens: { Landing: AppUrl.CLAIMS_LANDING, History: AppUrl.CLAIMS_HISTORY },
};
function LetterList() {
  const { navigation } = useWithNavigation({});
  const { params } = useRoute();
  // Takes the parameter off as soon as the screen opens, which is itself a navigation change
  // during the opening.
  useEffect(() => navigation.setParams({ action: undefined }), [navigation]);
  return (
    <>
      <Text>{`Letters ${JSON.stringify(params)}`}</Text>
      <Button onPress={() => navigation.navigate('Letter')} title="Write a letter" />
    </>
  );
}

/**
 * Resolves once for the whole module, so after the test that resolves it a press of Send would go
 * back at once.
 */
const sent = Promise.withResolvers<void>();
/**
 * UnsavedChanges takes effect once Type has been pressed; a letter left empty can be closed
 * without a question.
 */
function Letter() {
  const { navigation } = useWithNavigation({});
  const [text, setText] = useState('');
  return (
    <>
      <Button onPress={() => setText('Dear')} title="Type" />
      <Button onPress={() => void sent.promise.then(navigation.goBack)} title="Send" />
      <UnsavedChanges when={text !== ''} />
    </>
  );
}

const Letters = createFeatureStack(useHostStackContext, {
  LetterList: { getComponent: () => LetterList },
  Letter: { getComponent: () => Letter },
});

const [Profile, Claim, Session, Task] = [
  provider('profile'),
  provider('claims'),
  provider('session'),
  provider('task'),
];

signedOutScreens.push({ name: ScreenNames.AUTH_SDK, navConfig: AppUrl.LOGIN, getComponent: () => Login });
signedInScreens.push(
  menuScreen,
  maintenanceScreen,
  { name: ScreenNames.CLAIMS_TAB, navConfig: claimsNavConfig, getComponent: () => ClaimsWrapper },
  { name: ScreenNames.PHARMACY_TAB, navConfig: AppUrl.PHARMACY_LANDING, getComponent: () => PharmacyWrapper },
  {
    name: ScreenNames.DOCUMENTS_SDK,
    navConfig: { screens: { LetterList: AppUrl.DOCUMENTS } },
    // Documents has no tab of its own, which makes it the case for a feature that must close when
    // a tab is pressed.
    getComponent: () => Letters,
  },
  { name: ScreenNames.DASHBOARD_TAB, navConfig: AppUrl.DASHBOARD, getComponent: () => Home },
);
Object.assign(sharedContexts, { claims: () => Claim, profile: () => Profile });
Object.assign(loginTasks, { Task: () => Task });
sessionProviders.push(() => Session);

const MAINTENANCE_LABEL = "We're making improvements";

/**
 * Waits for the login screen, so that the app is mounted before a test emits the login event.
 */
async function start(business = Business.COMMERCIAL) {
  await render(<App initialState={{ ...defaultAppState, business, mockMode: true, memberContext: { business } }} />);
  await screen.findByText('Login screen');
}

/**
 * The fields of member replace the defaults whole, so a given profile is not merged with the
 * default one. The More tab is there even without flags, which makes it a fit sign that the
 * signed-in tree is up.
 */
async function signIn(featureFlags: string[], member: Partial<MemberContext> = {}) {
  const memberContext = { business: Business.COMMERCIAL, featureFlags, profile: { primaryId: 'one' }, ...member };
  await act(() => eventBus.emit(AuthEvent.LOGIN_SUCCESSFUL, memberContext));
  await screen.findByRole('tab', { name: 'More' });
}

const press = async (role: string, name: string) => fireEvent.press(await screen.findByRole(role, { name }));
const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));
/** A link is followed in the frame after it has been read. */
const receive = (url: string) =>
  act(async () => {
    deviceEvents.url.emit(url);
    await nextFrame();
    await nextFrame();
  });
const tabLabels = () => screen.getAllByRole('tab').map(({ props }) => props.accessibilityLabel);

beforeEach(() => {
  jest.spyOn(RemoteLogQueue.prototype, 'add').mockImplementation(queuedLogs);
  // Emptied in place, because the providers push to this very array. The held link is module state
  // too, and would otherwise open in the next test.
  mounts.length = 0;
  initialUrl.clearInitialUrl();
});

test('a tab or menu entry needs both its flag and its screen', async () => {
  await start();
  await signIn(['CLAIMS', 'TELEHEALTH', 'MESSAGE_CENTER']);
  // Telehealth and the message center have a flag but no screen, and Pharmacy has a screen but no
  // flag, so Claims alone joins the two fixed tabs.
  expect(tabLabels()).toEqual(['Home', 'Claims', 'More']);

  await press('tab', 'More');
  // getByRole throws on a second match, so this also shows that the menu has a single entry.
  expect(screen.getByRole('link')).toHaveTextContent('Claims');

  await act(() => eventBus.emit(MessageCenterEvent.UNREAD_COUNT, { unreadCount: 4 }));
  await act(() => eventBus.emit(MessageCenterEvent.UNREAD_COUNT, { unreadCount: 150 }));
  // The spoken label gives the full 150 while the badge stops at 99. The badge is looked up among
  // the hidden elements too.
  expect(screen.getByRole('tab', { name: 'More, notifications: 150' })).toBeVisible();
  expect(screen.getByText('99', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('linkTo hands over parameters with their types, and announces the screen', async () => {
  const announced = jest.fn();
  const { remove } = routeEmitter.on(RouteEvent.ROUTE_CHANGE, announced);
  await start();
  await signIn([]);
  await press('button', 'Home to history');

  const shown = await screen.findByText(/^History/);
  // Passed as a plain query string, "a&b" would be cut at the ampersand, and true and the list
  // would come back as text.
  expect(JSON.parse(shown.props.children.replace('History', ''))).toEqual({ id: 'a&b', urgent: true, codes: ['x'] });
  expect(announced.mock.calls.map(([{ appUrl }]) => appUrl)).toEqual(['/login', '/dashboard', '/claims/history']);
  // The emitter outlives the rendered app, so a listener left on it would also hear the later
  // tests.
  remove();
});

test('a link waits for login, opens once, and has home beneath it', async () => {
  initialUrl.setInitialUrl('tavrin://short/cl?id=7');
  await start();
  // Still held after the login screen has appeared: the signed-out tree must not use the link up.
  expect(await initialUrl.getInitialUrl()).toBeDefined();

  await signIn([]);
  expect(screen.getByText('History {"id":"7"}')).toBeVisible();
  // Opening the link clears it, so that another login does not open it again.
  expect(await initialUrl.getInitialUrl()).toBeUndefined();

  // The first Back leads to the claims landing screen beneath History, the second to home.
  await press('button', 'Back');
  await press('button', 'Back');
  expect(screen.getByText('Home to history')).toBeVisible();
});

test('a link that finds the session timed out waits for the next login', async () => {
  // Added for this test alone and taken off at its end, since the list is shared.
  sessionProviders.push(() => ActivityMonitor);
  await start();
  await signIn([]);
  // The clock goes on while the phone keeps the app's timers still.
  const { now } = Date;
  // The clock moves from the true time to 60 minutes behind, then to 40 behind. Measured from
  // sign-in, time seems to have run backwards, yet 20 minutes have passed since the app became
  // inactive, and those must end the session.
  let minutes = -60;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
  // The clock was set back first, which gives nobody more time.
  await act(() => setAppActivity('inactive'));
  minutes += 20;
  // The link is both held and emitted; the held copy is what outlasts the logout.
  initialUrl.setInitialUrl('tavrin://short/cl?id=7');
  await receive('tavrin://short/cl?id=7');
  expect(await screen.findByText('Login screen')).toBeVisible();

  // Restored before the login, so that the new session does not start on the shifted clock.
  clock.mockRestore();
  await signIn([]);
  expect(screen.getByText('History {"id":"7"}')).toBeVisible();
  sessionProviders.pop();
});

test.each([
  ['tavrin://Renewals/', "We can't open this link"],
  ['tavrin://accountrecovery?token=1', "You're already signed in"],
])('the link %s, whose screen the member lacks, says why', async (link, title) => {
  await start();
  await signIn([]);
  await receive(link);
  // Matching against a list of one also checks that there was exactly one alert.
  expect(fakeDevice.alerts).toMatchObject([{ title }]);
});

test('going back never leads to what was done before', async () => {
  await start();
  await signIn(['CLAIMS']);
  await press('tab', 'Claims');
  await press('button', 'Submit a claim');
  // A link into the same feature lies on top of the confirmation, so Back may still return to it.
  await receive('tavrin://claims/history');
  await press('button', 'Back');
  expect(await screen.findByText('Your claim was submitted')).toBeVisible();

  // Once the member has gone home, the finished claim is dropped: Back from History now finds the
  // landing screen and not the confirmation.
  await press('tab', 'Home');
  await press('button', 'Home to history');
  await press('button', 'Back');
  expect(await screen.findByRole('button', { name: 'Submit a claim' })).toBeVisible();
});

test('a screen can take off a parameter as it opens, also the second time', async () => {
  await start();
  await signIn([]);
  await receive('tavrin://documents');
  await press('button', 'Back');
  await receive('tavrin://documents?action=print');
  // JSON.stringify leaves out undefined values, so an action that was set to undefined shows as an
  // empty object.
  expect(await screen.findByText('Letters {}')).toBeVisible();
});

test('an answer that comes once the member has left its screen does not move them', async () => {
  await start();
  await signIn([]);
  await receive('tavrin://documents');
  await press('button', 'Write a letter');
  // The answer is still pending when the member goes back by hand. If its goBack took effect
  // later, it would close the letter list as well.
  await press('button', 'Send');
  await press('button', 'Back');
  await act(async () => sent.resolve());
  expect(await screen.findByRole('button', { name: 'Write a letter' })).toBeVisible();
});

test('an answer that comes while another tab is open waits in its own', async () => {
  await start();
  await signIn(['CLAIMS']);
  // The order matters: going back from the landing screen leaves the tab as it was, while the
  // second row leaves History open in it. "History undefined" is what JSON.stringify makes of a
  // route without parameters.
  for (const [button, shown] of [
    ['Back, in a while', 'Landing to history'],
    ['History, in a while', 'History undefined'],
  ] as const) {
    // Renewed before the press, because a promise that has already resolved would move the screen
    // before the member changes tabs.
    answerLate = Promise.withResolvers();
    await press('tab', 'Claims');
    await press('button', button);
    await press('tab', 'Home');
    await act(async () => answerLate.resolve());
    expect(screen.getByText('Home to history')).toBeVisible();
    await press('tab', 'Claims');
    expect(await screen.findByText(shown)).toBeVisible();
  }
});

test('a tab closes a feature without one, once the member gives up what they typed there', async () => {
  await start();
  await signIn(['CLAIMS']);
  await receive('tavrin://documents');
  await press('button', 'Write a letter');
  await press('button', 'Type');

  // Both ways out, a tab and Back, must ask first, and a refusal must keep the letter open.
  await press('tab', 'Claims');
  await press('button', 'Keep writing');
  expect(screen.getByRole('button', { name: 'Type' })).toBeVisible();
  await press('button', 'Back');
  await press('button', 'Keep writing');
  await press('tab', 'Claims');
  await press('button', 'Discard');
  expect(await screen.findByText('Landing to history')).toBeVisible();

  // Opens the feature again to show that the discarded letter is gone and that Back leads to the
  // tab chosen last. The search includes hidden elements, so a screen left mounted beneath would
  // be found.
  await receive('tavrin://documents');
  await press('button', 'Back');
  expect(screen.getByText('Landing to history')).toBeVisible();
  expect(screen.queryByText(/letter/i, { includeHiddenElements: true })).toBeNull();
});

test.each(['before the new tree is drawn', 'while the new tree starts'])(
  'a link that comes in at login, %s, is opened',
  async (moment) => {
    const link = 'tavrin://short/cl?id=7';
    const deliver = () => {
      initialUrl.setInitialUrl(link);
      deviceEvents.url.emit(link);
    };
    const isEarly = moment.startsWith('before');
    await start();
    if (!isEarly) {
      // The tree has been told that no link is waiting.
      jest.spyOn(initialUrl, 'mayHaveInitialUrl').mockImplementationOnce(() => {
        deliver();
        return false;
      });
    }
    // The events are emitted directly rather than through signIn, which would wait for the new
    // tree before the link could come in. In the early case both fall in one act, before React
    // draws the result.
    await act(async () => {
      eventBus.emit(AuthEvent.LOGIN_SUCCESSFUL, { business: Business.COMMERCIAL, featureFlags: [] });
      if (isEarly) deliver();
    });

    expect(await screen.findByText('History {"id":"7"}')).toBeVisible();
    expect(await initialUrl.getInitialUrl()).toBeUndefined();
  },
);

test('the newer of two links wins, also in a feature that still starts for the first', async () => {
  // Holds the claims stack back, so that the first link is still waiting for its navigator when
  // the second arrives.
  isClaimsStarted.next(false);
  initialUrl.setInitialUrl('tavrin://claims/history?id=1');
  await start();
  await signIn([]);
  await screen.findByText('Claims start');
  await receive('tavrin://claims/history?id=2');
  await act(() => isClaimsStarted.next(true));

  expect(await screen.findByText('History {"id":"2"}')).toBeVisible();
  // Back reaches the landing screen and not a History with id 1, so the first link left nothing on
  // the stack.
  await press('button', 'Back');
  expect(await screen.findByRole('button', { name: 'Submit a claim' })).toBeVisible();
});

test('a short link whose destination comes late gives way to a newer link', async () => {
  const lookUp = Promise.withResolvers<string>();
  jest.spyOn(shortLinks, 'getWebLinkFromShortSmDeepLink').mockReturnValue(lookUp.promise);
  await start();
  await signIn([]);
  await receive('tavrin://short/sm?id=1');
  await receive('tavrin://claims/history?id=2');
  // The first link learns its destination only after the second was followed. The two frames below
  // give it time to be opened wrongly before the check.
  lookUp.resolve(AppUrl.DOCUMENTS);
  await act(async () => {
    await nextFrame();
    await nextFrame();
  });

  expect(await screen.findByText('History {"id":"2"}')).toBeVisible();
});

describe.each([
  [Business.COMMERCIAL, undefined],
  [Business.TOLVA, TolvaStateCode.TX],
])('a screen under maintenance on the %s line', (business, state) => {
  async function signInWithMaintenance(screenKey: string) {
    await start(business);
    // Maintenance takes the general flag and the screen's own, for example
    // CLAIMS_LANDING_SCREEN_MAINTENANCE.
    await signIn(['CLAIMS', 'MAINTENANCE', `${screenKey}_SCREEN_MAINTENANCE`], { business, state });
  }

  test('is replaced when reached by its tab', async () => {
    await signInWithMaintenance('CLAIMS_LANDING');
    await press('tab', 'Claims');
    expect(await screen.findByText(MAINTENANCE_LABEL)).toBeVisible();
    expect(screen.getByTestId('app.screen.title')).toHaveTextContent('Claims');
  });

  test('is replaced when reached from another feature or inside its own', async () => {
    await signInWithMaintenance('CLAIMS_HISTORY');
    await press('button', 'Home to history');
    await screen.findByText(MAINTENANCE_LABEL);
    // The survey parameter is named after the screen that was asked for, not after the maintenance
    // screen shown in its place.
    expect(vendorCalls('surveys', 'setCustomParameter')).toContainEqual([
      'MAINTENANCE_STATUS',
      'CLAIMS_HISTORY_OUTAGE',
    ]);

    // Only History is under maintenance, so the landing screen still opens and the move inside the
    // feature's own stack can be tried.
    await press('tab', 'Claims');
    await press('button', 'Landing to history');
    expect(await screen.findByText(MAINTENANCE_LABEL)).toBeVisible();
  });

  test('is replaced for an incoming link on the commercial line only', async () => {
    await signInWithMaintenance('CLAIMS_HISTORY');
    // The capitals also check that a link matches its address, /claims/history, whatever its case.
    await receive('tavrin://Claims/History?id=7');
    expect(await screen.findByText(business === Business.COMMERCIAL ? MAINTENANCE_LABEL : /^History/)).toBeVisible();
  });
});

test('the Tolva line opens the virtual visit outside the app', async () => {
  await start(Business.TOLVA);
  await signIn([], { business: Business.TOLVA, state: TolvaStateCode.TX });
  await receive('tavrin://virtualvisit');
  expect(fakeDevice.openedUrls).toHaveLength(1);
  // Home is still in place, so the visit took no screen inside the app.
  expect(screen.getByText('Home to history')).toBeVisible();
});

test('a family switch goes home and starts the shared contexts afresh, but not the session', async () => {
  await start();
  await signIn([]);
  // React runs a child's effects before its parent's, so a provider is listed after those it
  // wraps.
  expect(mounts).toEqual(['task', 'claims', 'profile', 'session']);
  await press('button', 'Home to history');
  await screen.findByText(/^History/);

  mounts.length = 0;
  // A second login event with another primaryId is what the app takes as a family switch.
  await signIn([], { profile: { primaryId: 'two' } });
  // Session is missing because it stayed mounted; the other three were built anew for the new
  // member.
  expect(mounts).toEqual(['task', 'claims', 'profile']);
  expect(screen.getByText('Home to history')).toBeVisible();
  expect(screen.queryByText(/^History/, { includeHiddenElements: true })).toBeNull();
});

test('a feature that crashes is logged, leaves the rest of the app standing and can be tried again', async () => {
  // Silences the console, since React also reports there an error thrown while rendering.
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  await start();
  await signIn(['PHARMACY']);
  await press('tab', 'Pharmacy');
  expect(JSON.stringify(queuedLogs.mock.calls)).toContain('Pharmacy SDK Crashed');

  await press('tab', 'Home');
  expect(screen.getByText('Home to history')).toBeVisible();
  await press('tab', 'Pharmacy');
  // Mended before the press, because Try Again renders the wrapper again and would otherwise meet
  // the same error.
  isPharmacyBroken = false;
  await press('button', 'Try Again');
  expect(screen.getByText('Pharmacy screen')).toBeVisible();
  logged.mockRestore();
});

test.each([
  ['an expired session', 'sessionExpired', 'We logged you out'],
  ['a phone that lets no file be saved', 'noStorage', 'Open Settings'],
] as const)("a feature's error does not replace the popup of %s", async (_name, preset, text) => {
  await start();
  // Both events fall in one act with the general error last, so a popup that simply showed the
  // latest would fail here.
  await act(() => {
    eventBus.emit(CommonModalEvent.SHOW, { preset });
    eventBus.emit(CommonModalEvent.SHOW, { preset: 'error' });
  });
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('the common modal reports a dismissal once, and none when it is hidden', async () => {
  const onDismiss = jest.fn();
  const show = () => act(() => eventBus.emit(CommonModalEvent.SHOW, { preset: 'sessionExpired', onDismiss }));
  await start();

  await show();
  await screen.findByText('We logged you out');
  // Hiding from code is not a dismissal, so the one call counted at the end comes from the button
  // in the second showing.
  await act(() => eventBus.emit(CommonModalEvent.HIDE));
  expect(onDismiss).not.toHaveBeenCalled();

  await show();
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  await press('button', 'Okay');
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
