/*
 * Checks that a member can see what they type into, and the button that follows, while the
 * keyboard is up. For each stop of a walk, the fields are focused one after another, judged inside
 * the page, and left again. The walker then returns to the view of the stop. If that view is not
 * the same as before, the next stop is reached by starting the walk over. All of this is done
 * twice, at normal and at doubled text size.
 */
import { test } from '@playwright/test';

import { comesToRest, settle } from '../../support/activity';
import type { App } from '../../support/App';
import { PHONE } from '../../support/phone';
import type { View } from './observer';
import type { Walker } from './Walker';

const FIELDS = 'input:not([type="checkbox"], [type="radio"], [type="range"], [type="file"]), textarea';

/**
 * One object, because `page.evaluate` passes a single argument to the function.
 */
interface Choice {
  index: number;
  selector: string;
}

/** Runs in the page: brings a field into view, as a member would, and puts the cursor into it. Gives its name. */
function focusField({ index, selector }: Choice): string | undefined {
  // The list is made anew on each call, so `index` counts the fields that can be typed into at
  // that moment.
  const fields = [...__observer.topLayer().querySelectorAll<HTMLInputElement>(selector)].filter(
    (node) => node.checkVisibility() && !node.readOnly && !node.disabled && !node.closest('[aria-hidden="true"]'),
  );
  // Past the last field this is undefined, and so is the result, which ends the caller's loop. A
  // field without any name gives an empty string instead, and the loop goes on.
  const field = fields[index];
  field?.scrollIntoView({ block: 'nearest' });
  field?.focus({ preventScroll: true });
  return field && (field.ariaLabel || field.labels?.[0]?.innerText || field.placeholder || field.dataset.testid || '');
}

/** Runs in the page: finds the focused field, or the last button of its form, where nobody sees it while typing. */
function findOutOfSight(): string[] {
  // Only the top 44px must be in sight: a text area from 400 to 700 is judged as if it ended at
  // 444.
  const FIRST_LINE = 44;
  const SLACK = 8;
  const OTHERS = '[role="tablist"], [data-testid="app.chatEntry"]';
  const field = document.activeElement;
  const keyboard = document.getElementById('keyboard');
  if (!(field instanceof HTMLElement) || !keyboard) return [];
  const edge = keyboard.getBoundingClientRect().top;

  const ancestry = (node: HTMLElement | null): HTMLElement[] => (node ? [node, ...ancestry(node.parentElement)] : []);

  function findFault(node: HTMLElement): string | undefined {
    const { bottom, top } = node.getBoundingClientRect();
    const end = Math.min(bottom, top + FIRST_LINE);
    if (end > edge + 1) return 'behind the keyboard';
    // Anything that clips counts, also what is merely hidden, with 8px to spare at either end.
    const isCut = ancestry(node.parentElement).some((parent) => {
      const box = parent.getBoundingClientRect();
      return getComputedStyle(parent).overflowY !== 'visible' && (end > box.bottom + SLACK || top < box.top - SLACK);
    });
    return isCut ? 'cut off by what scrolls' : undefined;
  }

  /** Scrolls only what a member can scroll. */
  function scrollTo(node: HTMLElement): void {
    for (let parent = node.parentElement; parent; parent = parent.parentElement) {
      const isScroller = /auto|scroll/.test(getComputedStyle(parent).overflowY);
      // Measured anew for each parent, as scrolling an inner one has moved the node.
      const [box, { bottom, top }] = [parent.getBoundingClientRect(), node.getBoundingClientRect()];
      // With the button's bottom at 700, the keyboard at 500 and the box ending at 600, this
      // scrolls down by 200. Only when nothing lies below does it scroll up to a hidden top.
      const below = Math.max(0, bottom - Math.min(edge, box.bottom));
      if (isScroller) parent.scrollTop += below || Math.min(0, top - box.top);
    }
  }

  // The field is judged first, since scrolling to the button may move it out of sight.
  const fault = findFault(field);
  const found = fault ? [`stays ${fault}`] : [];
  // The last visible button after the field in document order, wherever it is drawn. Tabs and the
  // chat entry don't count.
  const button = [...__observer.topLayer().querySelectorAll<HTMLElement>('button, [role="button"]')].findLast(
    (node) =>
      node.checkVisibility() &&
      !node.closest(OTHERS) &&
      field.compareDocumentPosition(node) & Node.DOCUMENT_POSITION_FOLLOWING,
  );
  if (button) {
    scrollTo(button);
    const buttonFault = findFault(button);
    if (buttonFault) found.push(`leaves "${button.ariaLabel ?? button.innerText}" ${buttonFault}`);
  }
  return found;
}

/**
 * Typed text is left out: two views are alike if they share the route and the same controls in the
 * same order.
 */
const signature = ({ controls, routeKey }: View) => JSON.stringify([routeKey, controls.map(({ key }) => key)]);

interface Phone {
  fontScale: number;
  size: { height: number; width: number };
}

/** Puts the cursor into each field of a walk, on a phone whose keyboard covers the lower part of the screen. */
async function typeOn({ fontScale, size }: Phone, walker: Walker): Promise<void> {
  const { stops } = walker.walk;
  async function prepare(app: App): Promise<void> {
    await app.page.setViewportSize(size);
    await app.simulate({ fontScale, keyboard: true });
  }
  // From 0 it starts the app anew and replays the walk up to `to`. Otherwise `from` equals `to`,
  // and only that one stop is taken from where the app stands.
  async function take(from: number, to: number): Promise<View> {
    if (from === 0) await walker.start({ prepare });
    for (const { go, screen } of stops.slice(from, to + 1)) {
      await test.step(screen, () => go(walker.app));
      await settle(walker.page);
    }
    return walker.look();
  }

  let isUntouched = true;
  for (const [index, { screen }] of stops.entries()) {
    walker.stop = fontScale > 1 ? `${screen} at ${fontScale * 100}%` : screen;
    // After an untouched stop 2, `take(3, 3)` goes one stop further. After a changed one, `take(0,
    // 3)` replays four.
    const view = await take(isUntouched ? index : 0, index);
    isUntouched = true;
    for (let field = 0; ; field++) {
      const { page } = walker;
      const name = await page.evaluate(focusField, { index: field, selector: FIELDS });
      if (name === undefined) break;
      await comesToRest(page);
      walker.report(`field "${name}"`, ...(await page.evaluate(findOutOfSight)));
      await page.evaluate(() => document.activeElement instanceof HTMLElement && document.activeElement.blur());
      await comesToRest(page);
      // Some fields open a screen of their own, or leave suggestions that are not on the walk's way.
      const now = await walker.returnTo(view);
      // Once false it stays so for this stop, though its remaining fields are still tried.
      isUntouched &&= signature(now) === signature(view);
    }
  }
}

export async function typeEverywhere(walker: Walker): Promise<void> {
  await typeOn({ fontScale: 1, size: PHONE.viewport }, walker);
  await typeOn({ fontScale: 2, size: { height: 693, width: 320 } }, walker);
}
