import { eventBus, NavigationEvent } from '@core/events';
import { consoleLog } from '@core/utils';
import { links } from '@platform/links';
import { push } from '@platform/push';
import { system } from '@platform/system';
import { attribution } from '@platform/vendors';

import { withoutQueryValues } from './navigation/links/appPath';
import { isNavigableNotification, NotificationEvent, pushNotificationsService } from './push';

// The one destination that waits for a navigation tree able to show it, which may be the one after login.
let initialUrl: string | undefined;
let startUpRead: Promise<void> | undefined;
let isReading = false;

function hold(url: string, source: string): void {
  initialUrl = url;
  consoleLog.info({ [source]: withoutQueryValues(url) });
}

async function readLaunchUrl(): Promise<void> {
  const url = await links.getInitialUrl();
  if (url) return hold(url, 'Linking: initialUrl');
  if (!system.isIOS) return;

  const data = (await push.getInitialNotification())?.data;
  const destination = data?.appUrl ?? data?.deepLinkUrl;
  if (typeof destination === 'string' && destination) initialUrl = destination;
}

/** Reads what launched the app and listens to every later source of a destination; the last one wins. */
export function startInitialUrlCapture(): void {
  // An app that cannot tell what launched it simply starts on its first screen.
  isReading = true;
  startUpRead = readLaunchUrl()
    .catch(() => undefined)
    .finally(() => (isReading = false));

  links.onUrl((url) => hold(url, 'Linking: receivedURL'));
  eventBus.on(NavigationEvent.SET_INITIAL_URL, ({ appUrl }) => setInitialUrl(appUrl));
  pushNotificationsService.on(NotificationEvent.NOTIFICATION, (notification) => {
    if (notification.userInteraction && isNavigableNotification(notification)) {
      hold(notification.data.appUrl, 'initialUrl');
    }
  });
  attribution.onDeepLink(({ data }) => {
    // Announced like any opened link, which also makes it the held one.
    if (typeof data?.deep_link_value === 'string') links.announce(data.deep_link_value);
  });
}

export async function getInitialUrl(): Promise<string | undefined> {
  await startUpRead;
  return initialUrl;
}

/** False once it is certain that no destination waits. */
export function mayHaveInitialUrl(): boolean {
  return isReading || initialUrl !== undefined;
}

/** Does not wait for the launch URL to be read. */
export function hasInitialUrlSync(): boolean {
  return initialUrl !== undefined;
}

export function setInitialUrl(url: string): void {
  initialUrl = url;
}

export function clearInitialUrl(): void {
  consoleLog.info({ clearingInitialUrl: withoutQueryValues(initialUrl) });
  initialUrl = undefined;
}
