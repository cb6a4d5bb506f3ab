/*
 * Tests the screen on which a member connects phones and devices, mostly through its switches and
 * buttons. Each test opens the screen with `open`, sets the answers of the back end with
 * `summaryOf`, and then checks both what is shown and what was sent. The fake device and the
 * mocked fetch stand in for the phone and the partner.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { healthStore } from '@platform/healthStore';
import { httpFetch } from '@platform/http';
import { ValidicCore } from '@platform/vendors';
import { fakeDevice, vendorCalls } from '@testing/platform/device';
import { renderScreen } from '@testing/render';
import { fakeMetrics, httpError } from '@testing/service';

import { Screen } from './contract';
import { MyHealthDashboardNavigator } from './MyHealthDashboardNavigator';
import { subscribeAndroid } from './utils/healthPlatform';

// The session lives outside the rendered screen, so it is ended here to keep one test from passing
// it on to the next.
afterEach(ValidicCore.endSession);

/**
 * The options are spread last, so a test can replace the defaults as well as add answers or a
 * member.
 */
const open = (options: Parameters<typeof renderScreen>[1] = {}) =>
  renderScreen(<MyHealthDashboardNavigator />, {
    hosted: true,
    params: { screen: Screen.ACTIVITY_TRACKING_MANAGE_INTEGRATIONS },
    ...options,
  });

const flip = async (name: string) => userEvent.press(await screen.findByRole('switch', { name }));

/**
 * Without a source neither metric has a connected or selected device. With 'garmin', both steps
 * and sleep are already fed by that device.
 */
const summaryOf = (source?: string) => ({
  GET_ACTIVITY_TRACKING_SUMMARY: {
    devices: { conflictInd: false },
    metrics: ['steps', 'sleep'].map((name) => ({
      connectedDeviceTypes: source ? [source] : [],
      name,
      selectedDeviceType: source,
    })),
  },
});

/**
 * Connecting takes two presses: the switch first, then the button that it brings up.
 */
const connectPhone = async () => {
  await flip('Health Connect');
  await userEvent.press(await screen.findByRole('button', { name: 'Connect' }));
};

test('the phone feeds what the member allows, and after a refusal the next press leads on', async () => {
  fakeDevice.deniedPermissions = ['nutrition', 'sleep', 'steps', 'weight'];
  const { calls } = await open({ answers: summaryOf() });
  await connectPhone();
  expect(await screen.findByText(/does not let us read anything yet/)).toBeVisible();

  // Two of the four permissions stay denied, which leaves sleep and steps. The expected list has
  // exactly one request, so it also shows that the first, fully refused attempt stored nothing.
  fakeDevice.deniedPermissions = ['nutrition', 'weight'];
  await userEvent.press(screen.getByRole('button', { name: 'Connect' }));
  expect(await screen.findByText('Health Connect is connected.')).toBeVisible();
  expect(calls('UPDATE_METRIC_INTEGRATIONS').map(({ body }) => body)).toEqual([
    {
      metrics: [
        { name: 'sleep', selectedDeviceType: 'android_health_connect' },
        { name: 'steps', selectedDeviceType: 'android_health_connect' },
      ],
    },
  ]);
});

test('a new phone is not connected because another one is, and sends nothing before it has asked', async () => {
  await open({ answers: summaryOf('android_health_connect') });
  expect(await screen.findByRole('switch', { name: 'Health Connect' })).not.toBeChecked();
  const metrics = fakeMetrics();
  await subscribeAndroid(metrics);
  // The summary already names Health Connect, yet there is no subscription until access has been
  // requested on this phone. The same call after `requestAccess` makes exactly one.
  expect(vendorCalls('healthData', 'subscribe')).toEqual([]);
  await healthStore.requestAccess();
  await subscribeAndroid(metrics);
  expect(vendorCalls('healthData', 'subscribe')).toHaveLength(1);
});

test('a phone that could take over from a device asks first', async () => {
  const { calls } = await open({ answers: summaryOf('garmin') });
  await connectPhone();
  expect(await screen.findByText('Which device counts?')).toBeVisible();
  // Nothing may be stored while the question is still open, or the phone would replace the other
  // device without the member's choice.
  expect(calls('UPDATE_METRIC_INTEGRATIONS')).toHaveLength(0);
});

test('sources that cannot be stored are no success', async () => {
  await open({ answers: { ...summaryOf(), UPDATE_METRIC_INTEGRATIONS: httpError(500) } });
  await connectPhone();
  expect(await screen.findByText(/couldn’t add Health Connect/)).toBeVisible();
});

test('a device that the partner refuses to disconnect stays on, and says so', async () => {
  const refused = { headers: new Headers(), ok: false, status: 500 };
  // Only one call gets this refusal; later calls get the usual answer of the mock.
  jest.mocked(httpFetch).mockResolvedValueOnce(refused as Awaited<ReturnType<typeof httpFetch>>);
  await open();
  await flip('Garmin');
  expect(await screen.findByText(/couldn’t remove Garmin/)).toBeVisible();
  expect(screen.getByRole('switch', { name: 'Garmin' })).toBeChecked();
});

test('a representative sees the devices and can change none', async () => {
  const { calls } = await open({ member: { emulation: { representativeId: 'R1' } } });
  // The switch is looked up again on each try, because the screen needs time to load before it can
  // show it as disabled.
  await waitFor(() => expect(screen.getByRole('switch', { name: 'Garmin' })).toBeDisabled());
  expect(calls('UPDATE_METRIC_INTEGRATIONS')).toHaveLength(0);
});
