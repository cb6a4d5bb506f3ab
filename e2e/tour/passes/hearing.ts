import type { Page } from '@playwright/test';

import type { Control, View } from './observer';
import { placeOf } from './Walker';

/** Longer than an announcement waits for what the system says by itself. */
const SPEAKING_MS = 1000;

/** Runs in the page. */
const listen = () => {
  const { activeElement, body } = document;
  const isLost = !activeElement || activeElement === body;
  return {
    focused: activeElement?.textContent ?? '',
    isCovered: !isLost && !__observer.topLayer().contains(activeElement),
    isLost,
    spoken: __observer.spoken.length,
  };
};

/**
 * Gives what a press leaves to the eye alone. A phone reads by itself the screen or window that opens, the state of what
 * was pressed, and whatever follows it.
 */
export async function startListening(page: Page, { isToggle, key, role }: Control, before: View) {
  const { spoken } = await page.evaluate(listen);
  const isSilent = () =>
    page
      .waitForFunction((count) => __observer.spoken.length > count, spoken, { timeout: SPEAKING_MS })
      .then(() => false)
      .catch(() => true);
  return async (after: View): Promise<string[]> => {
    const now = await page.evaluate(listen);
    if (now.isCovered) return ['leaves the focus behind the window'];
    if (placeOf(before) !== placeOf(after)) return [];
    if (now.isLost && after.controls.some((control) => control.key === key))
      return ['is drawn anew, and loses the focus'];
    if (isToggle || !/button|link/.test(role) || now.spoken > spoken) return [];
    if (now.isLost) return (await isSilent()) ? ['leaves the focus nowhere, and nobody says what happened'] : [];
    // A count may wait until it is asked for.
    const news = after.lines.filter((line) => /\p{L}/u.test(line) && !before.lines.includes(line));
    if (news.length === 0 || news.some((line) => now.focused.includes(line))) return [];
    if (!(await isSilent())) return [];
    return [`nobody says "${news.slice(0, 3).join(' | ').slice(0, 120)}"`];
  };
}
