import type { Page } from '@playwright/test';

import type { Control, View } from './observer';
import { placeOf } from './Walker';

/** Longer than an announcement waits for what the system says by itself. */
const SPEAKING_MS = 1000;

/** Runs in the page: gives what has the focus, and all that it lies in. */
function findHolders(): Element[] {
  const holders: Element[] = [];
  for (let node = document.activeElement; node; node = node.parentElement) holders.push(node);
  return holders;
}

/** Runs in the page. */
function listen(holders: Element[]) {
  const { activeElement, body } = document;
  const isLost = !activeElement || activeElement === body;
  return {
    focused: activeElement?.textContent ?? '',
    isCovered: !isLost && !__observer.topLayer().contains(activeElement),
    isGone: !holders[0]?.isConnected,
    /** The app has not led it elsewhere. */
    isInPlace: isLost || holders.includes(activeElement),
    isLost,
    spoken: __observer.spoken.length,
  };
}

/**
 * Gives what a press leaves to the eye alone. A phone reads by itself the screen or window that opens, the state of what
 * was pressed, and what follows the place to which the app has led the focus.
 */
export async function startListening(page: Page, { build, isToggle, role }: Control, before: View) {
  const holders = await page.evaluateHandle(findHolders);
  const { spoken } = await holders.evaluate(listen);
  const countAlike = ({ controls }: View) => controls.filter((control) => control.build === build).length;
  const isSilent = () =>
    page
      .waitForFunction((count) => __observer.spoken.length > count, spoken, { timeout: SPEAKING_MS })
      .then(() => false)
      .catch(() => true);
  return async (after: View): Promise<string[]> => {
    const now = await holders.evaluate(listen);
    if (now.isCovered) return ['leaves the focus behind the window'];
    const isElsewhere = placeOf(before) !== placeOf(after) || before.routeKey !== after.routeKey;
    if (isElsewhere || !now.isInPlace) return [];
    if (now.isGone && countAlike(after) >= countAlike(before)) return ['is drawn anew, and loses the focus'];
    if (isToggle || !/button|link/.test(role) || now.spoken > spoken) return [];
    if (now.isLost) return (await isSilent()) ? ['leaves the focus nowhere, and nobody says what happened'] : [];
    // A count may wait until it is asked for.
    const news = after.lines.filter((line) => /\p{L}/u.test(line) && !before.lines.includes(line));
    if (news.length === 0 || news.some((line) => now.focused.includes(line))) return [];
    if (!(await isSilent())) return [];
    return [`nobody says "${news.slice(0, 3).join(' | ').slice(0, 120)}"`];
  };
}
