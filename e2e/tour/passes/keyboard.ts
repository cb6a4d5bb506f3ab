import { test } from '@playwright/test';

import { comesToRest, settle } from '../../support/activity';
import type { View } from './observer';
import type { Walker } from './Walker';

const FIELDS = 'input:not([type="checkbox"], [type="radio"], [type="range"], [type="file"]), textarea';

interface Choice {
  index: number;
  selector: string;
}

/** Runs in the page: brings a field into view, as a member would, and puts the cursor into it. Gives its name. */
function focusField({ index, selector }: Choice): string | undefined {
  const fields = [...__observer.topLayer().querySelectorAll<HTMLInputElement>(selector)].filter(
    (node) => node.checkVisibility() && !node.readOnly && !node.disabled && !node.closest('[aria-hidden="true"]'),
  );
  const field = fields[index];
  field?.scrollIntoView({ block: 'nearest' });
  field?.focus({ preventScroll: true });
  return field && (field.ariaLabel || field.labels?.[0]?.innerText || field.placeholder || field.dataset.testid || '');
}

/** Runs in the page: finds the focused field, or the last button of its form, behind the keyboard. */
function findBehindKeyboard(): string[] {
  const FIRST_LINE = 44;
  const OTHERS = '[role="tablist"], [data-testid="app.chatEntry"]';
  const field = document.activeElement;
  const keyboard = document.getElementById('keyboard');
  if (!(field instanceof HTMLElement) || !keyboard) return [];
  const edge = keyboard.getBoundingClientRect().top;

  function isBehind(node: HTMLElement): boolean {
    const { bottom, top } = node.getBoundingClientRect();
    return Math.min(bottom, top + FIRST_LINE) > edge + 1;
  }

  /** Scrolls only what a member can scroll. */
  function scrollUp(node: HTMLElement): void {
    for (let parent = node.parentElement; parent; parent = parent.parentElement) {
      const isScroller = /auto|scroll/.test(getComputedStyle(parent).overflowY);
      if (isScroller) parent.scrollTop += Math.max(0, node.getBoundingClientRect().bottom - edge);
    }
  }

  const found = isBehind(field) ? ['stays behind the keyboard'] : [];
  const button = [...__observer.topLayer().querySelectorAll<HTMLElement>('button, [role="button"]')].findLast(
    (node) =>
      node.checkVisibility() &&
      !node.closest(OTHERS) &&
      field.compareDocumentPosition(node) & Node.DOCUMENT_POSITION_FOLLOWING,
  );
  if (button) {
    scrollUp(button);
    if (isBehind(button)) found.push(`leaves "${button.ariaLabel ?? button.innerText}" behind the keyboard`);
  }
  return found;
}

const signature = ({ controls, routeKey }: View) => JSON.stringify([routeKey, controls.map(({ key }) => key)]);

/** Puts the cursor into each field of a walk, on a phone whose keyboard covers the lower part of the screen. */
export async function typeEverywhere(walker: Walker): Promise<void> {
  const { stops } = walker.walk;
  async function take(from: number, to: number): Promise<View> {
    if (from === 0) await walker.start({ prepare: (app) => app.simulate({ keyboard: true }) });
    for (const { go, screen } of stops.slice(from, to + 1)) {
      await test.step(screen, () => go(walker.app));
      await settle(walker.page);
    }
    return walker.look();
  }

  let isUntouched = true;
  for (const [index, { screen }] of stops.entries()) {
    walker.stop = screen;
    const view = await take(isUntouched ? index : 0, index);
    isUntouched = true;
    for (let field = 0; ; field++) {
      const { page } = walker;
      const name = await page.evaluate(focusField, { index: field, selector: FIELDS });
      if (name === undefined) break;
      await comesToRest(page);
      walker.report(`field "${name}"`, ...(await page.evaluate(findBehindKeyboard)));
      await page.evaluate(() => document.activeElement instanceof HTMLElement && document.activeElement.blur());
      await comesToRest(page);
      // Some fields open a screen of their own, or leave suggestions that are not on the walk's way.
      const now = await walker.returnTo(view);
      isUntouched &&= signature(now) === signature(view);
    }
  }
}
