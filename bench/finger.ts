/*
 * Finds and presses elements from inside the page. attachFinger adds the locator as an init
 * script, so call it before the page is opened; a press then asks for a settled point and clicks
 * there with the mouse.
 */
import type { Page } from '@playwright/test';

interface Point {
  x: number;
  y: number;
}

declare global {
  /** Waits for a match of the selector to stand still and uncovered, in the page or in its frame. */
  var benchLocate: (selector: string) => Promise<Point>;
}

export type Finger = Awaited<ReturnType<typeof attachFinger>>;

function installLocator(): void {
  function centreOf(selector: string): Point | undefined {
    const frame = document.querySelector('iframe');
    for (const page of [document, frame?.contentDocument]) {
      const target = [...(page?.querySelectorAll(selector) ?? [])].find((at) => at.checkVisibility());
      if (!page || !target) continue;
      target.scrollIntoView({ block: 'nearest' });
      const { height, left, top, width } = target.getBoundingClientRect();
      const [x, y] = [left + width / 2, top + height / 2];
      // Covered or outside the window, so it counts as not found and the next look tries again.
      if (!target.contains(page.elementFromPoint(x, y))) continue;
      // Positions in a frame are relative to that frame, but the mouse needs those of the page: 50
      // in a frame that starts at 20 becomes 70.
      const origin = page === document ? undefined : frame?.getBoundingClientRect();
      return { x: x + (origin?.left ?? 0), y: y + (origin?.top ?? 0) };
    }
    return undefined;
  }

  // Init scripts run in frames too, and only the top window needs the locator.
  if (window !== top) return;
  globalThis.benchLocate = async (selector) => {
    const giveUpAt = performance.now() + 60_000;
    for (let last: Point | undefined; performance.now() < giveUpAt;) {
      const point = centreOf(selector);
      // Two looks in a row must agree, so an element that is still sliding is not pressed. A miss
      // in between starts the comparison afresh.
      if (point && point.x === last?.x && point.y === last.y) return point;
      last = point;
      await new Promise((resolve) => setTimeout(resolve, 30));
    }
    throw new Error(`${selector} never showed.`);
  };
}

/** Presses and waits without Playwright's locators, whose script would live and grow in the heap being measured. */
export async function attachFinger(page: Page) {
  await page.addInitScript(installLocator);
  const find = (selector: string) => page.evaluate((wanted) => benchLocate(wanted), selector);
  return {
    find,
    open: (link: string) => page.evaluate(`__device.openLink(${JSON.stringify(link)})`),
    async press(selector: string): Promise<void> {
      const { x, y } = await find(selector);
      await page.mouse.click(x, y);
    },
  };
}
