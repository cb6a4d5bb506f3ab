import type { Page } from '@playwright/test';

declare global {
  /** The page's clock at the end of the frame that was waited for. */
  var benchPaint: Promise<number>;
}

interface Awaited {
  /** A selector, of which a match must show that does not show yet. */
  shown: string;
  /** A selector, of which no match may show. */
  without?: string;
}

export const testId = (id: string) => `[data-testid="${id}"]`;

/** Runs in the page, because asking from outside would add its own delay to the measurement. */
export function watchForPaint({ shown, without }: Awaited): void {
  const visible = (selector: string) => [...document.querySelectorAll(selector)].filter((at) => at.checkVisibility());
  const before = new Set(visible(shown));
  const isThere = () => visible(shown).some((at) => !before.has(at)) && !(without && visible(without).length > 0);

  globalThis.benchPaint = new Promise((resolve, reject) => {
    const deadline = setTimeout(() => reject(new Error(`${shown} was never painted.`)), 60_000);
    let frame = 0;
    const observer = new MutationObserver(() => {
      frame ||= requestAnimationFrame(() => {
        frame = 0;
        if (!isThere()) return;
        observer.disconnect();
        clearTimeout(deadline);
        // The first task after this frame's layout and paint.
        void scheduler.postTask(() => resolve(performance.now()), { priority: 'user-blocking' });
      });
    });
    observer.observe(document, { attributes: true, childList: true, subtree: true });
  });
}

export const paintedAt = (page: Page) => page.evaluate(() => benchPaint);

/** Waits until the page has had nothing to do for a moment, as it has while a member reads. */
export async function rest(page: Page): Promise<void> {
  await page.evaluate(async () => {
    const giveUpAt = performance.now() + 5000;
    for (let calm = 0; calm < 3 && performance.now() < giveUpAt;) {
      const startedAt = performance.now();
      await new Promise((resolve) => setTimeout(resolve, 50));
      calm = performance.now() - startedAt < 80 ? calm + 1 : 0;
    }
  });
}
