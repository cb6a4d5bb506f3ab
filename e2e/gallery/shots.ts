/*
 * Photographs gallery pages in a headless browser and collects what the checks find. Each variant
 * gets its own browser context, in which the wanted tabs are opened, photographed and checked in
 * turn. Pictures gather by page name across the variants, so they are joined into one image per
 * page after the last variant.
 */
import { chromium, type Browser, type Page } from '@playwright/test';

import { CHROMIUM_ARGS, findChromium } from '../../scripts/chromium';
import { findBarriers, findLeaks } from '../tour/checks';

export const VARIANTS = [
  { query: 'brand=fendra&language=EN', width: 390 },
  { query: 'brand=brisel&language=ES', width: 320 },
];

const LARGE_TEXT = { query: 'brand=fendra&language=ES', width: 320, fontScale: 2 };

const HEIGHT = 844;

/**
 * The height is reset first because the previous page may have left the viewport taller. If the
 * body then shows 700 px of 1,900, the overflow is 1,200 and the viewport grows from 844 to 2,044.
 */
async function photograph(page: Page, width: number): Promise<Buffer> {
  await page.setViewportSize({ width, height: HEIGHT });
  const overflow = await page.getByTestId('gallery.body').evaluate((body) => body.scrollHeight - body.clientHeight);
  await page.setViewportSize({ width, height: HEIGHT + overflow });
  await page.waitForTimeout(400);
  return page.screenshot();
}

async function saveSideBySide(browser: Browser, name: string, images: Buffer[]): Promise<void> {
  const page = await browser.newPage();
  const tags = images.map((image) => `<img src="data:image/png;base64,${image.toString('base64')}">`);
  await page.setContent(
    `<body style="display:inline-flex;align-items:start;gap:8px;margin:0;background:#ccc">${tags.join('')}</body>`,
  );
  await page.locator('body').screenshot({ path: `.cache/gallery-shots/${name}.png` });
  await page.close();
}

/** Photographs the named pages, or all of them, in every variant, and returns what is wrong with them. */
export async function takeShots(origin: string, pageNames: string[]): Promise<string[]> {
  const browser = await chromium.launch({ executablePath: findChromium(), args: CHROMIUM_ARGS });
  const shots = new Map<string, Buffer[]>();
  const problems: string[] = [];

  // The rest pattern keeps just the device traits: an empty object for the first two variants, and
  // a font scale of 2 for the large-text one.
  for (const { query, width, ...device } of [...VARIANTS, LARGE_TEXT]) {
    const context = await browser.newContext({ viewport: { width, height: HEIGHT } });
    // This must be registered before the page loads, so that the traits are already stored when
    // the app starts.
    await context.addInitScript((traits) => localStorage.setItem('simulatedDevice', JSON.stringify(traits)), device);
    const page = await context.newPage();
    page.on('pageerror', (error) => problems.push(error.message));
    await page.goto(`${origin}/?${query}`);
    await page.getByTestId('gallery.body').waitFor({ timeout: 10_000 });

    for (const tab of await page.getByTestId('gallery.page').all()) {
      const name = await tab.innerText();
      if (pageNames.length > 0 && !pageNames.includes(name)) continue;
      await tab.click();
      shots.set(name, [...(shots.get(name) ?? []), await photograph(page, width)]);
      const found = [...(await findBarriers(page)), ...(await findLeaks(page))];
      problems.push(...found.map((problem) => `${name} (${query}): ${problem}`));
    }
  }

  for (const [name, images] of shots) await saveSideBySide(browser, name, images);
  await browser.close();
  return problems;
}
