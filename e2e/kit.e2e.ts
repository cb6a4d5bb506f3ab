import { expect, test, type Page } from '@playwright/test';

import { launchSandbox, type Sandbox } from '@testing/sandbox';

import { buildGallery, GALLERY_BUILD } from '../scripts/build';
import { testMicroappKit } from './gallery/microapps/journeys';
import { testWellnessKit } from './gallery/wellness/journeys';
import { settle, watchActivity } from './support/activity';
import { findBarriers } from './tour/checks';

// One worker, so that the gallery is built once.
test.describe.configure({ mode: 'default' });

let sandbox: Sandbox;

test.beforeAll(async () => {
  test.setTimeout(300_000);
  await buildGallery();
  sandbox = await launchSandbox(GALLERY_BUILD);
});

test.beforeEach(({ context }) => context.addInitScript(watchActivity));

test.afterAll(() => sandbox.stop());

async function open(page: Page, name: string, query = '') {
  await page.goto(`${sandbox.url}/?${query}`);
  await page.getByRole('tab', { name, exact: true }).click();
}

testMicroappKit(open);
testWellnessKit(open);

test("a form's labels, errors and states reach the browser's accessibility tree", async ({ page }) => {
  await open(page, 'form');

  await page.getByText('Go paperless').click();
  await expect(page.getByRole('checkbox', { name: 'Go paperless' })).not.toBeChecked();
  await expect(page.getByRole('checkbox', { name: 'Dental' })).toBeDisabled();
  await expect(page.getByRole('textbox', { name: 'Member ID' })).toBeDisabled();

  const phone = page.getByRole('textbox', { name: 'Phone, required' });
  await expect(page.getByRole('alert')).toHaveText('Enter ten digits.');
  await expect(phone).toHaveAttribute('aria-invalid', 'true');
  await page.getByText('Phone *').click();
  await page.keyboard.type('55501044779');
  await expect(phone).toHaveValue('555-010-4477');
  await expect(page.getByRole('alert')).toHaveCount(0);

  // The error comes back while the member is typing, and must not take the keyboard away.
  await page.keyboard.press('Backspace');
  await page.waitForTimeout(500);
  await expect(phone).toBeFocused();

  await page.getByRole('radio', { name: 'Text message, 2 of 2' }).click();
  await expect(
    page.getByRole('radiogroup', { name: 'Contact me by' }).getByRole('radio', { checked: true }),
  ).toHaveText('Text message');
});

test('a question asks for more while its option is chosen, and declining to answer stands alone', async ({ page }) => {
  await open(page, 'questionnaire');

  const favorite = page.getByRole('combobox', { name: /^What do you like best/ });
  const picker = page.getByRole('dialog', { name: /^What do you like best/ });
  await favorite.click();
  await picker.getByRole('radio', { name: 'Decline to answer' }).click();
  await picker.getByRole('button', { name: 'Done' }).click();
  await expect(favorite).toContainText('Decline to answer');

  await page.getByRole('radio', { name: /^Something else/ }).click();
  await page.getByRole('textbox', { name: 'What is it?' }).fill('Yoga');
  await page.getByRole('radio', { name: /^Walking/ }).click();
  await expect(page.getByRole('textbox', { name: 'What is it?' })).toHaveCount(0);

  const decline = page.getByRole('checkbox', { name: 'Decline to answer' });
  await decline.click();
  await expect(page.getByRole('checkbox', { name: 'Walking' })).toBeDisabled();
  await decline.click();
  await page.getByRole('checkbox', { name: 'Walking' }).click();
  await expect(decline).toBeDisabled();

  await page.getByRole('textbox', { name: 'Your weight in pounds' }).fill('150.5');
  await page.getByRole('textbox', { name: 'Your goal' }).fill('Walk more');
});

test('tabs and accordions tell their state, and an area folds and unfolds', async ({ page }) => {
  await open(page, 'disclosure');

  await page.getByRole('tab', { name: 'Dental', selected: false }).first().click();
  await expect(page.getByRole('tab', { name: 'Dental', selected: true })).toBeVisible();

  await page.getByRole('button', { name: /Preventive care/, expanded: false }).click();
  await expect(page.getByRole('button', { name: /Preventive care/, expanded: true })).toBeVisible();
  await page.getByRole('button', { name: 'Show more' }).click();
  await expect(page.getByRole('button', { name: 'Show less', expanded: true })).toBeVisible();

  await page.getByRole('button', { name: 'Clear search' }).click();
  await expect(page.getByText('Cardiology')).toHaveCount(0);
  await page.getByRole('searchbox').fill('Car');
  await expect(page.getByRole('button', { name: 'Cardiac rehabilitation' })).toBeInViewport({ ratio: 0.95 });
});

test('a select opens, picks by a press or a turn of the wheel, and closes', async ({ page }) => {
  await open(page, 'choices');

  await page.getByRole('combobox', { name: 'State, Select', expanded: false }).click();
  const picker = page.getByRole('dialog', { name: 'State' });
  await picker.getByRole('radio', { name: 'Virginia' }).click();
  await settle(page);
  await expect(picker.getByRole('radio', { checked: true })).toHaveText('Virginia');
  expect(await findBarriers(page)).toEqual([]);

  await page.mouse.wheel(0, -95);
  await expect(picker.getByRole('radio', { checked: true })).toHaveText('Ohio');
  await picker.getByRole('button', { name: 'Done' }).click();
  await expect(picker).toHaveCount(0);
  await expect(page.getByRole('combobox', { name: 'State, Ohio' })).toBeFocused();

  await page.getByRole('switch', { name: 'Wellness tips', checked: false }).click();
  await expect(page.getByRole('switch', { name: 'Wellness tips' })).toBeChecked();
  await expect(page.getByRole('switch', { name: 'Security alerts' })).toBeDisabled();
});

test('a popup over a drawer can be used, and each closes on its own', async ({ page }) => {
  await open(page, 'modals');
  const popup = page.getByRole('dialog', { name: 'Remove this doctor?' });
  const drawer = page.getByRole('dialog', { name: 'Care team' });

  await page.getByRole('button', { name: 'Drawer' }).click();
  await drawer.getByRole('button', { name: 'Remove' }).click();
  await settle(page);
  expect(await findBarriers(page)).toEqual([]);
  await page.keyboard.press('Escape');
  await expect(popup).toHaveCount(0);

  await drawer.getByRole('button', { name: 'Remove' }).click();
  await popup.getByRole('button', { name: 'Remove' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.getByRole('button', { name: 'Drawer' }).click();
  await settle(page);
  await page.mouse.click(200, 100);
  await expect(drawer).toHaveCount(0);
});

test('the in-app browser learns that its page has loaded', async ({ page }) => {
  await open(page, 'modals');
  await page.getByRole('button', { name: 'Browser' }).click();

  const browser = page.getByRole('dialog', { name: 'Web page' });
  await expect(browser.getByRole('heading', { name: 'Care' })).toBeVisible();
  await expect(browser.getByText('example.com', { exact: true })).toBeVisible();
  await expect(browser.getByRole('progressbar')).toHaveCount(0);
  await expect(browser.getByRole('button', { name: 'Previous page' })).toBeDisabled();
  await browser.getByRole('button', { name: 'Close' }).click();
  await expect(browser).toHaveCount(0);
});

test('a two-level modal steps back, and a drag closes it and returns it to its first level', async ({ page }) => {
  await open(page, 'modals');
  const doctor = page.getByRole('link', { name: 'Imani Reyes' });
  await page.getByRole('button', { name: 'Levels' }).click();
  await doctor.click();
  await page.getByRole('button', { name: 'Back' }).click();
  await doctor.click();

  await page.getByRole('heading', { name: 'Imani Reyes' }).hover();
  await page.mouse.down();
  await page.mouse.move(195, 1000, { steps: 8 });
  await page.mouse.up();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.getByRole('button', { name: 'Levels' }).click();
  await expect(page.getByRole('dialog', { name: 'Care team' })).toBeVisible();
});
