/*
 * Puts a walk's screenshots, each under its screen's name, on a blank page of the given browser
 * context and photographs that page once per group.
 */
import type { BrowserContext } from '@playwright/test';

export interface Shot {
  screen: string;
  image: Buffer;
}

/** Saves a walk's screenshots side by side in `.cache/tour/`, to be looked over by eye. */
export async function saveContactSheets(
  context: BrowserContext,
  name: string,
  shots: Shot[],
  isWide: boolean,
): Promise<void> {
  const page = await context.newPage();
  await page.setViewportSize({ width: 2000, height: 890 });
  // Two wide pictures of 990px and the 8px gap take 1988 of the 2000px, so four make two rows.
  const perSheet = isWide ? 4 : 5;
  for (let start = 0; start < shots.length; start += perSheet) {
    const figures = shots
      .slice(start, start + perSheet)
      .map(
        ({ screen, image }) =>
          `<div>${screen}<br><img style="max-width:990px" src="data:image/png;base64,${image.toString('base64')}"></div>`,
      );
    await page.setContent(
      `<body style="display:inline-flex;flex-wrap:wrap;gap:8px;margin:0;font:16px sans-serif;background:#ccc">${figures.join('')}</body>`,
    );
    // With five per sheet, a `start` of 10 gives sheet 3.
    const file = `${name.replace(/\W+/g, '-')}-${start / perSheet + 1}.png`;
    await page.locator('body').screenshot({ path: `.cache/tour/${file}` });
  }
  await page.close();
}
