/*
 * Walks demo members through the app on an emulated phone whose host names resolve to the front
 * door, which asks the sandbox. One world of sandbox, door and phone serves a whole worker. The
 * app fixture empties that world before each test and afterwards fails on uncaught errors or on
 * findings in the recorded calls.
 */
import { test as base, expect, type LaunchOptions } from '@playwright/test';

import { REHEARSAL_BUILD } from '../../scripts/build';
import { settle } from '../support/activity';
import { App } from '../support/App';
import { emptyPhone, launchPhone, launchSandboxIn, PHONE } from '../support/phone';
import { findingsOf } from './findings';
import { FrontDoor } from './FrontDoor';
import { Operator } from './Operator';

async function openWorld({ args = [], ...options }: LaunchOptions) {
  const sandbox = await launchSandboxIn(PHONE.timezoneId, REHEARSAL_BUILD);
  const operator = new Operator(process.env, sandbox.url);
  const door = await FrontDoor.open(operator);
  // An incoming resolver rule is dropped, so the one added here is the only one. Certificate
  // errors are ignored because the door shows one self-signed certificate for all names.
  const launchOptions = {
    ...options,
    args: [
      ...args.filter((arg) => !arg.startsWith('--host-resolver-rules')),
      `--host-resolver-rules=MAP * 127.0.0.1:${door.port}, EXCLUDE 127.0.0.1`,
      '--ignore-certificate-errors',
      // To a phone's requests and web views no origin is foreign.
      '--disable-web-security',
      '--disable-site-isolation-trials',
    ],
  };
  const phone = await launchPhone(launchOptions, { baseURL: sandbox.url, timezoneId: PHONE.timezoneId });
  // The phone goes first, so that it sends nothing to a closed door, and the door goes before the
  // sandbox it asks.
  async function close() {
    await phone.close();
    door.close();
    sandbox.stop();
  }
  return { close, door, operator, phone: phone.context, sandbox };
}

type World = Awaited<ReturnType<typeof openWorld>>;

const test = base.extend<{ app: App }, { world: World }>({
  world: [
    async ({ launchOptions }, use) => {
      const world = await openWorld(launchOptions);
      await use(world);
      await world.close();
    },
    { scope: 'worker', timeout: 60_000 },
  ],

  app: async ({ world: { door, operator, phone, sandbox } }, use) => {
    await emptyPhone(phone, sandbox.url);
    await sandbox.reset();
    // Empties the very array that the door keeps pushing to; a new array would not be seen by it.
    door.calls.length = 0;
    const errors: string[] = [];
    phone.on('weberror', (event) => errors.push(`Uncaught: ${event.error().stack}`));
    await use(new App(await phone.newPage(), sandbox));
    // The phone outlives the test, and the listener would too.
    phone.removeAllListeners('weberror');
    expect([...errors, ...findingsOf(door.calls, operator)]).toEqual([]);
  },
});

async function seesNoError(app: App): Promise<void> {
  // An unfinished screen has no error either, so the count means something only once the app has
  // settled.
  await settle(app.page);
  await expect(app.byId(/^(screen|widget)Error$/)).toHaveCount(0);
}

/** Closes a drawer, and leaves a screen by its tab bar, or by going back if it has none. */
async function returnToMenu(app: App): Promise<void> {
  const drawer = app.page.locator('[aria-modal="true"]').filter({ visible: true });
  const menu = app.byId('app.moreMenu');
  const menuTab = app.byId('app.tab.MENU_TAB');
  await expect(async () => {
    // Each round makes one move: back out of a drawer, or click the menu tab, or go back if that
    // click fails within a second. Rounds repeat until no drawer is left and the menu shows, so a
    // stack of several screens takes several rounds.
    if ((await drawer.count()) > 0) await app.systemBack();
    else if (!(await menu.isVisible())) await menuTab.click({ timeout: 1000 }).catch(() => app.systemBack());
    await expect(drawer).toHaveCount(0, { timeout: 1000 });
    await expect(menu).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 30_000 });
}

for (const username of ['maria.alvarez', 'ruth.okafor', 'tanya.brooks', 'felix.duarte']) {
  test(`${username} signs in, and opens every tab and every entry of the menu`, async ({ app }) => {
    test.setTimeout(600_000);
    await app.signIn(username);
    await seesNoError(app);

    for (const tab of await app.page.getByRole('tab').all()) {
      const name = await tab.getAttribute('aria-label');
      await test.step(`tab ${name}`, async () => {
        await tab.click();
        await seesNoError(app);
      });
    }

    await app.menu();
    const entries = await app.byId('app.moreMenu').getByRole('link').all();
    // Without this, an empty menu would pass, as the loop would have nothing to open.
    expect(entries.length).toBeGreaterThan(10);
    for (const entry of entries) {
      await test.step((await entry.getAttribute('data-testid')) ?? '', async () => {
        await entry.click();
        await seesNoError(app);
        await returnToMenu(app);
      });
    }
  });
}

test('contact details that are due are confirmed on the operator’s own site', async ({ app }) => {
  await app.open();
  await app.logInAs('omar.haddad');
  // The hosted page stands between the login and the app, so it must be confirmed before the
  // member counts as signed in.
  await app.hostedPage.getByRole('button', { name: 'Save and continue' }).click();
  await app.isSignedIn();
});
