/*
 * Exercises which URL the app holds as its first destination, whether it comes from the launch
 * link, the launch notification, a notification tapped later or an attribution link. Each test
 * starts the capture itself, and awaiting getInitialUrl also waits for the launch read to finish.
 */
import { links } from '@platform/links';
import { push } from '@platform/push';
import { attributionLinks } from '@platform/vendors';
import { fakeDevice } from '@testing/platform/device';

import { clearInitialUrl, getInitialUrl, hasInitialUrlSync, startInitialUrlCapture } from './initialUrl';
import { NotificationEvent, pushNotificationsService } from './push';

beforeEach(() => {
  jest.spyOn(console, 'info').mockImplementation();
  // The held URL lives in a module variable and would otherwise leak into the next test.
  clearInitialUrl();
});

// The rows rank the sources: a launch URL beats the notification, and appUrl beats deepLinkUrl. On
// Android the launch notification is not read, so '/b' gives undefined.
test.each([
  ['ios', 'tavrin://claims', { appUrl: '/a' }, 'tavrin://claims'],
  ['ios', undefined, { appUrl: '/a', deepLinkUrl: '/b' }, '/a'],
  ['ios', undefined, { deepLinkUrl: '/b' }, '/b'],
  ['android', undefined, { deepLinkUrl: '/b' }, undefined],
] as const)('on %s, launch URL %s and notification %j hold %s', async (os, initialUrl, data, expected) => {
  Object.assign(fakeDevice, { os, initialUrl });
  jest.spyOn(push, 'getInitialNotification').mockResolvedValue({ data, userInteraction: true });
  startInitialUrlCapture();
  expect(await getInitialUrl()).toBe(expected);
});

test.each([
  [{ appUrl: '/claims' }, true, '/claims'],
  [{ appUrl: '/claims' }, false, undefined],
  [{ appUrl: 7 }, true, undefined],
])('a notification with %j, tapped: %s, holds %s', async (data, userInteraction, expected) => {
  startInitialUrlCapture();
  pushNotificationsService.emit(NotificationEvent.NOTIFICATION, { data, userInteraction });
  // Checked before anything is awaited, since a tapped notification is held at once, without
  // waiting for the launch read.
  expect(hasInitialUrlSync()).toBe(expected !== undefined);
  expect(await getInitialUrl()).toBe(expected);
});

test('an attribution link is held and reaches every link listener', async () => {
  const listener = jest.fn();
  startInitialUrlCapture();
  // The capture announces the attribution value through links, which is how this second listener
  // hears it as well.
  links.onUrl(listener);
  attributionLinks.emit({ data: { deep_link_value: 'tavrin://idcard' } });

  expect(await getInitialUrl()).toBe('tavrin://idcard');
  expect(listener).toHaveBeenCalledWith('tavrin://idcard');
});
