/*
 * Registers the browser tests for the wellness pages of the gallery. Two of them run on each
 * simulated system and sweep all the wellness tabs with general checks; the others follow one
 * component through a sequence of presses. The caller supplies the function that opens a gallery
 * page. Device traits and observers have to be installed before that call, since they are init
 * scripts that run when a page loads.
 */
import { expect, test, type Page } from '@playwright/test';

import { settle } from '../../support/activity';
import { findBarriers, findLeaks } from '../../tour/checks';
import { findUnreadable } from '../../tour/passes/layout';
import { installObserver } from '../../tour/passes/observer';

type Open = (page: Page, name: string, query?: string) => Promise<void>;

const SPANISH = 'language=ES';

/**
 * Stores the simulated device before the app's own scripts run. Calling it after the page is open
 * would have no effect until the next load.
 */
const actAs = (page: Page, device: Record<string, unknown>) =>
  page.addInitScript((traits) => localStorage.setItem('simulatedDevice', JSON.stringify(traits)), device);

/**
 * Opens one wellness page, then visits the rest by clicking their tabs, so the init scripts and
 * the query hold for the whole sweep.
 */
async function checkEachPage(page: Page, open: Open, query: string, check: () => Promise<string[]>) {
  await open(page, 'wellness type', query);
  const tabs = await page.getByRole('tab', { name: /^wellness/ }).all();
  // Without this, a renamed prefix would leave no tabs, and the loop below would pass without
  // checking anything.
  expect(tabs.length).toBeGreaterThan(5);
  for (const tab of tabs) {
    await tab.click();
    // Comparing with an empty list prints the problems on failure, and the tab's name tells which
    // page they belong to.
    expect(await check(), await tab.innerText()).toEqual([]);
  }
}

/** The wellness area's kit in the gallery. */
export function testWellnessKit(open: Open): void {
  // Pairs the default language with Android and Spanish with iOS, so two runs touch both languages
  // and both systems. The large-text test uses Spanish on both.
  for (const [query, os] of [
    ['', 'android'],
    [SPANISH, 'ios'],
  ] as const) {
    test(`every component can be read and reached on ${os}`, async ({ page }) => {
      await actAs(page, { os });
      await checkEachPage(page, open, query, async () => [...(await findBarriers(page)), ...(await findLeaks(page))]);
    });

    test(`every component keeps its texts whole at 320 px with large text on ${os}`, async ({ page }) => {
      await actAs(page, { fontScale: 2, os });
      // Installed ahead of loading, like the device traits, so that it is in place before the
      // first page renders.
      await page.addInitScript(installObserver);
      await page.setViewportSize({ height: 693, width: 320 });
      await checkEachPage(page, open, SPANISH, () => page.evaluate(findUnreadable));
    });
  }

  test('a popup opens over a drawer, and each stays until its caller hides it', async ({ page }) => {
    await open(page, 'wellness overlays');
    const drawer = page.getByRole('dialog', { name: 'Your plan' });
    const popup = page.getByRole('dialog', { name: 'Stop this plan?' });

    await page.getByRole('button', { name: 'Drawer' }).click();
    await drawer.getByRole('button', { name: 'Stop the plan' }).click();
    await settle(page);
    expect(await findBarriers(page)).toEqual([]);
    // A click near the corner and the Escape key must leave both dialogs open. The next steps
    // prove it, because they still find the popup's Cancel button and then the drawer's Close
    // button.
    await page.mouse.click(10, 10);
    await page.keyboard.press('Escape');
    await settle(page);
    await popup.getByRole('button', { name: 'Cancel' }).click();
    await expect(popup).toHaveCount(0);
    await drawer.getByRole('button', { name: 'Close' }).click();
    await expect(drawer).toHaveCount(0);
  });

  test('a banner leaves by itself, and comes back with the next message', async ({ page }) => {
    await open(page, 'wellness overlays');
    const banner = page.getByRole('alert', { name: 'Saved. You find it in your plan.' });
    // The second round sends a message with the same texts, which must show the banner again after
    // it has left by itself.
    for (let times = 0; times < 2; times++) {
      await page.getByRole('button', { name: 'Banner' }).click();
      await expect(banner).toBeVisible();
      await expect(banner).toHaveCount(0);
    }
  });

  test('the back button does not end the loading indicator', async ({ page }) => {
    await open(page, 'wellness overlays');
    await page.getByRole('button', { name: 'Loading' }).click();
    const loading = page.getByRole('dialog', { name: 'Loading' });
    await loading.waitFor();
    await page.keyboard.press('Escape');
    // Gives a dialog that reacts to Escape time to disappear. The wait must stay well below the
    // three seconds after which the page itself ends the loading.
    await page.waitForTimeout(500);
    await expect(loading).toBeVisible();
    // Now the page's own timer has to end it.
    await expect(loading).toHaveCount(0);
  });

  test('a date is picked in Spanish, within its limits', async ({ page }) => {
    await open(page, 'wellness fields', SPANISH);
    const field = page.getByRole('textbox', { name: 'Día de la actividad' });
    const picker = page.getByRole('dialog', { name: 'Día de la actividad' });
    const confirm = picker.getByRole('button', { name: 'Seleccionar fecha' });

    await page.getByRole('button', { name: 'Calendario, elija una fecha' }).click();
    await expect(picker.getByRole('heading', { name: 'Marzo 2024' })).toBeVisible();
    // Nothing is chosen yet, so confirming must leave the picker open.
    await confirm.click();
    await expect(picker).toBeVisible();
    // The page allows 5 to 20 March 2024, so the 21st is the first day past the limit, and the
    // next month is out of reach as well.
    await expect(picker.getByRole('radio', { name: 'jueves, 21 de marzo de 2024' })).toBeDisabled();
    await expect(picker.getByRole('button', { name: 'Ir a las fechas del mes siguiente' })).toBeDisabled();

    // Choosing the 6th and then the 5th shows that the later choice replaces the earlier one. The
    // locator for the checked radio must match a single element, so two checked days would fail.
    await picker.getByRole('radio', { name: 'miércoles, 6 de marzo de 2024' }).click();
    await picker.getByRole('radio', { name: 'martes, 5 de marzo de 2024' }).click();
    await expect(picker.getByRole('radio', { checked: true })).toHaveText('5');
    await settle(page);
    expect(await findBarriers(page)).toEqual([]);
    await confirm.click();
    await expect(picker).toHaveCount(0);
    // The value keeps the month first even in Spanish: 5 March becomes 03/05.
    await expect(field).toHaveValue('03/05/2024');
  });

  test('a select list starts with its first item on Android, and opens a menu', async ({ page }) => {
    await actAs(page, { os: 'android' });
    await open(page, 'wellness choices');
    // The page passes no selected item at first, so "Running" here comes from the list itself.
    await page.getByRole('spinbutton', { name: /Currently selected: Running/ }).click();
    const menu = page.getByRole('dialog', { name: 'What did you do?' });
    await settle(page);
    expect(await findBarriers(page)).toEqual([]);
    await menu.getByRole('radio', { name: 'Yoga' }).click();
    await expect(menu).toHaveCount(0);
    await expect(page.getByRole('spinbutton')).toHaveText('Yoga');
  });

  test('a select list waits for a choice on iOS, and steps no further than its ends', async ({ page }) => {
    await actAs(page, { os: 'ios' });
    await open(page, 'wellness choices');
    const box = page.getByRole('spinbutton');
    await expect(box).toHaveText('Select');
    await box.click();

    // From no choice, Previous lands on the first item. Next then moves to Swimming and Yoga, and
    // one more press stays on Yoga instead of wrapping round.
    for (const [name, label] of [
      ['Select Previous', 'Running'],
      ['Select Next', 'Swimming'],
      ['Select Next', 'Yoga'],
      ['Select Next', 'Yoga'],
    ] as const) {
      await page.getByRole('button', { name }).click();
      await expect(box).toHaveText(label);
    }
    await settle(page);
    expect(await findBarriers(page)).toEqual([]);
    await page.getByRole('button', { name: 'Done' }).click();
    // The choices must be gone once Done is pressed.
    await expect(page.getByRole('radio', { name: 'Yoga' })).toHaveCount(0);
  });

  test('a media card reports its bookmark and waits, replaces a broken picture, and plays a video', async ({
    page,
  }) => {
    await open(page, 'wellness media');
    const bookmark = page.getByRole('button', { name: 'save' }).first();
    await bookmark.click();
    await expect(page.getByTestId('media.log')).toContainText('Requests: 1');
    // The two checks depend on order: the page updates its saved state a second after the request,
    // so the button must first be seen unpressed and then pressed.
    await expect(bookmark).toHaveAttribute('aria-pressed', 'false');
    await expect(bookmark).toHaveAttribute('aria-pressed', 'true');

    // The page has five cards, and the one whose picture cannot load must show a replacement
    // instead, which leaves four.
    await expect(page.getByTestId('mediaCard.picture')).toHaveCount(4);
    const play = page.getByRole('button', { name: 'Play' }).first();
    const [button, picture] = [await play.boundingBox(), await play.locator('..').boundingBox()];
    // Finds the centre of a box, so the play button can be compared with the element around it. A
    // button at x 50 with width 40 and a parent at x 0 with width 140 both have their centre at
    // 70.
    const middle = (box: typeof button) => box && { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    expect(middle(button)).toEqual(middle(picture));
    await play.click();
    await expect(page.getByTestId('media.log')).toContainText('video');
  });

  test('a failed call says what is known of it, and its box and its link load again', async ({ page }) => {
    await open(page, 'wellness notices');
    // The first failure carries both a code and a serial, so its message and its reference must
    // appear; the second has just a status.
    for (const text of ['This member cannot join.', 'Reference Id: A-17', 'There is no such plan.']) {
      await expect(page.getByText(text)).toBeVisible();
    }
    // The link sits inside a box that reloads too, so a count of 1 shows that the press was not
    // handled twice.
    await page.getByRole('link', { name: 'Reload' }).first().click();
    await expect(page.getByText('Loads: 1')).toBeVisible();
    // Pressing the message text, away from the link, must trigger the box's own reload.
    await page.getByText('There is no such plan.').click();
    await expect(page.getByText('Loads: 2')).toBeVisible();
  });

  test('a dismissed page alert stays away until it is raised again', async ({ page }) => {
    await open(page, 'wellness notices');
    const alerts = page.getByText('The device was added');
    await page.getByRole('button', { name: 'ok', exact: true }).click();
    await page.getByRole('button', { name: 'error', exact: true }).click();
    // The success and error alerts are gone, and the info alert remains because it cannot be
    // dismissed. Raising the shared id then brings the count back to three.
    await expect(alerts).toHaveCount(1);
    await page.getByRole('button', { name: 'Raise the alerts again' }).click();
    await expect(alerts).toHaveCount(3);
  });
}
