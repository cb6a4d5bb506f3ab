import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { type BrowserContext, chromium, type LaunchOptions, type Page } from '@playwright/test';

import { removeWhatPhonesLack } from '@testing/phoneEngine';
import { launchSandbox } from '@testing/sandbox';

import { PATIENCE_MS, watchActivity } from './activity';
import { TIME_ZONE } from './timeZone';

export const PHONE = { locale: 'en-US', timezoneId: TIME_ZONE, viewport: { width: 390, height: 844 } };

const widthOf = ({ page }: { page: Page }) => page.viewportSize()?.width ?? 0;

// From these widths on the micro apps have the layouts of a tablet and of a desktop.
export const isWide = (app: { page: Page }) => widthOf(app) >= 768;
export const isDesktop = (app: { page: Page }) => widthOf(app) >= 1024;

// Pages live too briefly to earn an optimizing compiler back.
const QUICK_COMPILERS = '--js-flags=--no-maglev --no-turbofan';

/** Whether the app was built to act as on an iPhone. */
export const isIPhone = process.env.EXPO_PUBLIC_BROWSER_OS === 'ios';
/** The phone's own store of health data, among the devices. */
export const HEALTH_STORE = isIPhone ? 'apple_health' : 'android_health_connect';

/** Which strips of an iPhone's screen belong to its clock and its home indicator. */
export const SAFE_AREA = { bottom: 34, top: 47 };

/** Spares the journeys the questions about notifications, tracking and biometric login. Who wants one has to ask for it. */
function answerQuestionsAhead() {
  if (window !== top || location.protocol !== 'http:') return;
  // Only at the first start: a test may take that answer back. Other scripts may have written before this one.
  if (!localStorage.getItem('permissions/tracking')) localStorage.setItem('permissions/notifications', 'true');
  localStorage.setItem('permissions/tracking', 'denied');
  addEventListener('DOMContentLoaded', () => {
    const device: object = JSON.parse(localStorage.getItem('simulatedDevice') ?? '{}');
    localStorage.setItem('simulatedDevice', JSON.stringify({ biometrics: 'none', ...device }));
  });
}

/** Playwright describes whatever is logged, and the tests only look at warnings and errors. */
function muteDetails() {
  const ignore = () => {};
  Object.assign(console, { debug: ignore, info: ignore, log: ignore });
}

/** On a phone a press outside a field leaves the cursor where it is. */
function keepCursor() {
  const FIELDS = 'input, textarea, [contenteditable]';
  const hasCursor = () => document.activeElement?.matches(FIELDS);
  addEventListener('mousedown', (event) => {
    const isOutside = event.target instanceof Element && !event.target.closest(`${FIELDS}, select, label`);
    if (isOutside && hasCursor()) event.preventDefault();
  });
}

/** A touch belongs to what it began on, even if that has moved away since. A browser would forget the press. */
function keepPresses() {
  let touch: MouseEvent | undefined;
  addEventListener('mousedown', (event) => void (touch = event), true);
  const keep = (click: MouseEvent) => {
    const { clientX, clientY, target } = touch ?? click;
    touch = undefined;
    const isStill = click.clientX === clientX && click.clientY === clientY;
    if (target === click.target || !isStill || !(target instanceof Element && target.isConnected)) return;
    click.preventDefault();
    click.stopImmediatePropagation();
    target.dispatchEvent(new MouseEvent('click', click));
  };
  addEventListener('click', keep, true);
}

/** Back ends that count days as a phone in `timeZone` does. So do the journeys, since they share the environment. */
export function launchSandboxIn(timeZone: string, appDirectory: string) {
  process.env.TZ = timeZone;
  return launchSandbox(appDirectory);
}

/**
 * The browser that a worker keeps for all its tests. Chromium holds on to compiled scripts only in a profile on disk,
 * and reloads the app from them three times as fast.
 */
export async function launchPhone(
  { args = [], ...launchOptions }: LaunchOptions,
  settings: { baseURL: string; timezoneId: string },
) {
  const profile = await mkdtemp(path.join(tmpdir(), 'phone-'));
  const context = await chromium.launchPersistentContext(profile, {
    ...launchOptions,
    ...PHONE,
    ...settings,
    args: [...args, QUICK_COMPILERS],
  });
  context.setDefaultTimeout(PATIENCE_MS);
  await context.addInitScript(removeWhatPhonesLack);
  await context.addInitScript(answerQuestionsAhead);
  await context.addInitScript(muteDetails);
  await context.addInitScript(keepCursor);
  await context.addInitScript(keepPresses);
  await context.addInitScript(watchActivity);

  async function close() {
    await context.close();
    await rm(profile, { force: true, recursive: true });
  }
  return { close, context };
}

/** A page that the app lays out as on an iPhone. */
export async function openPage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: SAFE_AREA });
  return page;
}

/**
 * Makes the phone as good as new, but for the scripts that it has compiled: Playwright's `setStorageState` would lose
 * those. The blank tab stays, or the browser would end with its last one.
 */
export async function emptyPhone(context: BrowserContext, origin: string): Promise<void> {
  const [blank = await context.newPage(), ...tabs] = context.pages();
  await Promise.all(tabs.map((tab) => tab.close()));
  const devTools = await context.newCDPSession(blank);
  await Promise.all([
    context.clearPermissions(),
    context.setGeolocation(null),
    context.setOffline(false),
    context.unrouteAll({ behavior: 'ignoreErrors' }),
    context.clearCookies(),
    devTools.send('Storage.clearDataForOrigin', { origin, storageTypes: 'all' }),
  ]);
  await devTools.detach();
}
