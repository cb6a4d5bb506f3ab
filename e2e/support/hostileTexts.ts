import type { Page } from '@playwright/test';

/** Each tries in its way to be more than text: as HTML, as markdown, and as a placeholder of the app's own texts. */
const HOSTILE =
  '<img src=x onerror="top.stolen=1"><script>top.stolen=1</script> [stolen](javascript:top.stolen=1) ${name}';

/** The app compares these, and shows others. */
const TOLD_APART = /(code|date|expression|extension|format|id|key|status|system|time|topic|type|unit|ur[il])s?$/i;
const NAME = /^(first|last|full|display|provider|program|plan)Name$/i;
const WRITTEN = /\p{Ll}[,.]? \p{L}/u;

function poison(value: unknown, key = ''): unknown {
  if (Array.isArray(value)) return value.map((item) => poison(item, key));
  if (typeof value === 'object' && value !== null) {
    return Object.fromEntries(Object.entries(value).map(([name, item]) => [name, poison(item, name)]));
  }
  if (typeof value !== 'string' || TOLD_APART.test(key) || /^(https?:|data:|[{[/])/.test(value)) return value;
  return WRITTEN.test(value) || NAME.test(key) ? `${value} ${HOSTILE}` : value;
}

/** From now on the back end ends each text that a member reads in something hostile. */
export async function poisonAnswers(page: Page): Promise<void> {
  await page.route('**/api/**', async (route) => {
    const response = await route.fetch();
    const body = await response.text();
    try {
      await route.fulfill({ body: JSON.stringify(poison(JSON.parse(body))), response });
    } catch {
      await route.fulfill({ body, response });
    }
  });
}

/** What has become of the hostile texts in the page and its frames: `read` as they stand, or `drawn` as what they say. */
export async function inspectTexts(page: Page): Promise<{ drawn: string[]; isRead: boolean }> {
  const drawn = await Promise.all(
    page.frames().map((frame) =>
      frame.evaluate(() => {
        const elements = document.querySelectorAll('img[src="x"], [onerror], [href^="javascript:"], script:not([src])');
        return [...elements].map(({ outerHTML }) => outerHTML).filter((html) => /stolen/.test(html));
      }),
    ),
  );
  const isRead = await page.evaluate(() => /<img src=x/.test(document.body.innerText));
  return { drawn: drawn.flat(), isRead };
}
