/*
 * Registers browser tests for the micro app pages of the gallery. The caller supplies the function
 * that opens a page, so these tests don't know the gallery's address. One group visits every
 * listed page in three looks and gathers the problems found; the other tests work through the
 * form, the step flow and the navigation, largely by keyboard.
 */
import { expect, test, type Page } from '@playwright/test';

import { findBarriers, findLeaks } from '../../tour/checks';
import { findUnreadable } from '../../tour/passes/layout';
import { installObserver } from '../../tour/passes/observer';

type OpenPage = (page: Page, name: string, query?: string) => Promise<void>;

/**
 * These names have to match the keys in the gallery's page record, and a new page is checked only
 * once it is added here.
 */
const PAGES = ['type', 'buttons', 'cards', 'form', 'steps', 'filter', 'feedback', 'overlays', 'navigation', 'content'];

/**
 * Pairs widths with languages, themes and text sizes. The first has no theme in its query, so the
 * kit falls back to its default one.
 */
const LOOKS = [
  { fontScale: 2, query: 'language=ES', width: 320 },
  { fontScale: 1, query: 'language=EN&theme=brisel', width: 820 },
  { fontScale: 1, query: 'language=ES&theme=melvane', width: 1280 },
];

/** The micro apps' kit in the gallery. */
export function testMicroappKit(open: OpenPage): void {
  for (const { fontScale, query, width } of LOOKS) {
    test(`the micro apps' kit can be read and used at ${width} px, ${query}`, async ({ page }) => {
      // Triples the timeout, as one test goes through all ten pages.
      test.slow();
      // Init scripts run when a document loads, so both have to be registered before the first
      // page is opened.
      await page.addInitScript(installObserver);
      // The callback runs in the browser and can't see fontScale from here, which is why the
      // settings are passed as an argument.
      await page.addInitScript((device) => localStorage.setItem('simulatedDevice', JSON.stringify(device)), {
        animations: false,
        fontScale,
      });
      // Problems are gathered over all the pages and compared once at the end, so one failing page
      // doesn't hide the others.
      const problems: string[] = [];
      for (const name of PAGES) {
        await open(page, `micro ${name}`, query);
        await page.setViewportSize({ width, height: 844 });
        const found = [...(await findBarriers(page)), ...(await findLeaks(page))];
        // Runs only for the look with doubled text, the one at 320 px.
        if (fontScale > 1) found.push(...(await page.evaluate(findUnreadable)));
        problems.push(...found.map((problem) => `${name}: ${problem}`));
        // Goes back to 390 px so that the next page is opened at that width and resized only
        // afterwards.
        await page.setViewportSize({ width: 390, height: 844 });
      }
      expect(problems).toEqual([]);
    });
  }

  test("the micro apps' form is filled by keyboard, and a date is typed, refused and picked", async ({ page }) => {
    await open(page, 'micro form');
    const email = page.getByRole('textbox', { name: 'Email' });
    await expect(page.getByRole('alert')).toHaveText('Enter a complete address.');
    await email.focus();
    // Moves the caret behind 'maria@', so the typed text completes the address instead of landing
    // in front of it.
    await page.keyboard.press('End');
    await page.keyboard.type('example.com');
    await expect(page.getByRole('alert')).toHaveCount(0);

    await page.getByRole('combobox', { name: /^Patient/ }).focus();
    await page.keyboard.press('Enter');
    await expect(page.getByRole('listbox')).toBeFocused();
    // One step down leads to Leo, the second name, and Enter takes it; the focus must then return
    // to the field.
    for (const key of ['ArrowDown', 'Enter']) await page.keyboard.press(key);
    await expect(page.getByRole('combobox', { name: 'Patient, Leo Alvarez' })).toBeFocused();
    await page.getByRole('combobox', { name: /^Services/ }).click();
    await page.getByRole('option', { name: 'Vision' }).click();
    // Dental is selected from the start, so adding Vision makes two.
    await expect(page.getByRole('option', { selected: true })).toHaveText([/Dental/, /Vision/]);
    await page.keyboard.press('Escape');

    const date = page.getByRole('textbox', { name: 'Date of service' });
    await date.fill('');
    // Typed without slashes, these digits mean 12/31/2025, one day before the earliest date
    // allowed.
    await date.pressSequentially('12312025');
    await expect(page.getByRole('alert')).toHaveText('Enter a date from 01/01/2026 to 12/31/2026.');
    await page.getByRole('button', { name: 'Open the calendar, Date of service' }).click();
    const calendar = page.getByRole('dialog', { name: 'Date of service' });
    await calendar.getByRole('radio', { name: 'Wednesday, March 4, 2026' }).focus();
    // Down adds a week and right adds a day: March 4 becomes 11 and then 12, a Thursday.
    for (const key of ['ArrowDown', 'ArrowRight', 'Space']) await page.keyboard.press(key);
    await expect(calendar.getByRole('radio', { checked: true })).toHaveAccessibleName('Thursday, March 12, 2026');
    await calendar.getByRole('button', { name: 'Done' }).click();
    await expect(date).toHaveValue('03/12/2026');
    await expect(page.getByRole('alert')).toHaveCount(0);

    await page.getByRole('radio', { exact: true, name: 'Mail' }).focus();
    await page.keyboard.press('ArrowDown');
    await expect(page.getByRole('radio', { name: 'Fax' })).toBeChecked();
    await page.getByRole('checkbox', { name: 'I have read the terms.' }).press('Space');
    await expect(page.getByRole('checkbox', { name: 'I have read the terms.' })).toBeChecked();
    await page.getByRole('slider', { name: 'Zoom' }).press('ArrowRight');
    // The slider starts at 0.4 and moves by 0.01, which is shown as 41 %.
    await expect(page.getByRole('slider', { name: 'Zoom' })).toHaveAttribute('aria-valuetext', '41 %');
  });

  test('a form goes forward and back, and takes only the documents that it can', async ({ page }) => {
    await open(page, 'micro steps');
    await page.getByRole('button', { name: 'Continue' }).click();
    const select = page.getByRole('button', { name: 'Select files' });
    await select.click();
    // Starts listening before the click and is awaited only after it; waiting first would block
    // the click, and listening later could miss the event.
    const choosing = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Choose a document' }).click();
    await (
      await choosing
    ).setFiles([
      { buffer: Buffer.alloc(2048), mimeType: 'application/pdf', name: 'bill.pdf' },
      { buffer: Buffer.alloc(64), mimeType: 'text/html', name: 'page.html' },
    ]);
    await expect(page.getByText('bill.pdf')).toBeVisible();
    await expect(page.getByRole('alert')).toContainText('We can’t accept this type of file.');
    // The refused file must not be listed, while the PDF from the same selection stays.
    await expect(page.getByText('page.html')).toHaveCount(0);

    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    // The uploader was unmounted on the last step, so this shows that the page kept the file.
    await expect(page.getByText('bill.pdf')).toBeVisible();
  });

  test("the micro apps' tabs, side navigation and accordions work by keyboard", async ({ page }) => {
    await open(page, 'micro navigation');
    const tabs = page.getByRole('tablist').last();
    await tabs.getByRole('tab', { name: 'Statements' }).focus();
    // From the first tab, left wraps round to the last one.
    await page.keyboard.press('ArrowLeft');
    await expect(tabs.getByRole('tab', { name: 'Tax forms', selected: true })).toBeFocused();

    const section = page.getByRole('button', { name: /^Pharmacy/ });
    await section.press('Enter');
    await expect(section).toHaveAttribute('aria-expanded', 'true');
    // Medical is open at first and has to close as Pharmacy opens, since the page keeps a single
    // open id.
    await expect(page.getByRole('button', { name: /^Medical/ })).toHaveAttribute('aria-expanded', 'false');

    const navigation = page.getByRole('navigation', { name: 'Claims' });
    await navigation.getByRole('link', { name: 'Documents' }).press('Enter');
    await navigation.getByRole('link', { name: 'Forms' }).press('Enter');
    // Both the chosen sub-item and its parent are expected to be marked as current.
    await expect(navigation.locator('[aria-current="page"]')).toHaveText([/Documents/, /Forms/]);
  });
}
