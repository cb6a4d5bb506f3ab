import type { Page } from '@playwright/test';

/** Only ends a hopeless wait: on a busy machine anything can take ten times as long. */
export const PATIENCE_MS = 30_000;

interface Activity {
  /** Resolves once the app has come to rest, to false if it is still loading after `timeout`. */
  rest: (timeout: number) => Promise<boolean>;
  idleMs: () => number;
  /** Those still on their way. A screen is at rest without them. */
  pictures: Set<unknown>;
}

declare global {
  var __activity: Activity;
}

/** Runs in the page, before the app: keeps count of what is under way, so that no test waits for a fixed time. */
export function watchActivity(): void {
  if (window !== top) return;
  const LOADING = '[role="progressbar"]:not([aria-valuenow]), [role="img"][aria-busy="true"]';
  // Typing pauses and the waits between two modals are shorter than this; time limits and polls are longer.
  const SHORT_TIMER_MS = 400;
  const QUIET_MS = 50;
  const ENDLESS_MOTION_MS = 1500;

  const { clearTimeout, requestAnimationFrame, requestIdleCallback, setTimeout } = window;
  const now = performance.now.bind(performance);
  const loads = new Set<unknown>();
  const timers = new Set<unknown>();
  let activeAt = now();
  const touch = () => void (activeAt = now());

  function track(target: EventTarget, ...ends: string[]) {
    loads.add(target);
    for (const end of ends) target.addEventListener(end, () => loads.delete(target) && touch());
  }

  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    track(this, 'loadend');
    send.call(this, body);
  };
  const { readAsText } = FileReader.prototype;
  FileReader.prototype.readAsText = function (blob, encoding) {
    track(this, 'loadend');
    readAsText.call(this, blob, encoding);
  };
  const pictures = new Set<unknown>();
  window.Image = class extends window.Image {
    constructor(width?: number, height?: number) {
      super(width, height);
      pictures.add(this);
      for (const end of ['load', 'error']) this.addEventListener(end, () => pictures.delete(this));
    }
  };
  Object.assign(window, {
    setTimeout(callback: (...args: unknown[]) => void, ms = 0, ...args: unknown[]) {
      const timer = setTimeout(() => {
        if (timers.delete(timer)) touch();
        callback(...args);
      }, ms);
      if (ms <= SHORT_TIMER_MS) timers.add(timer);
      return timer;
    },
    clearTimeout(timer?: number) {
      timers.delete(timer);
      clearTimeout(timer);
    },
  });

  new MutationObserver((changes) => {
    for (const { addedNodes, target } of changes) {
      // A drawing may move for ever.
      if (!(target instanceof SVGElement)) touch();
      for (const node of addedNodes) {
        const isChunk = node instanceof HTMLScriptElement && node.src && document.readyState !== 'loading';
        if (isChunk) track(node, 'load', 'error');
      }
    }
  }).observe(document, { attributes: true, characterData: true, childList: true, subtree: true });
  addEventListener('scroll', touch, true);

  const isLoading = () =>
    loads.size > 0 || [...document.querySelectorAll(LOADING)].some((spinner) => spinner.checkVisibility());

  // Animations of the browser's own change nothing in the document.
  const isFading = () =>
    document
      .getAnimations()
      .some(
        ({ effect, playState }) =>
          playState === 'running' && Number.isFinite(Number(effect?.getComputedTiming().endTime)),
      );

  globalThis.__activity = {
    pictures,
    idleMs: () => (isLoading() ? 0 : now() - activeAt),
    async rest(timeout) {
      const startedAt = now();
      let loadedAt = startedAt;
      for (let quietFrames = 0; quietFrames < 2 || now() - activeAt < QUIET_MS;) {
        const before = activeAt;
        await new Promise((resolve) => {
          requestAnimationFrame(() => requestIdleCallback(resolve, { timeout: 200 }));
          // A headless browser now and then stops drawing.
          setTimeout(resolve, 1000);
        });
        if (isLoading()) loadedAt = now();
        if (loadedAt - startedAt > timeout) return false;
        if (now() - loadedAt > ENDLESS_MOTION_MS) break;
        quietFrames = activeAt === before && timers.size === 0 && !isLoading() && !isFading() ? quietFrames + 1 : 0;
      }
      return true;
    },
  };
}

/** Waits until nothing loads or moves any more, and gives false if something never stops loading. */
export const comesToRest = (page: Page, timeout = 10_000) =>
  page.evaluate((milliseconds) => __activity.rest(milliseconds), timeout);

export async function settle(page: Page): Promise<void> {
  if (!(await comesToRest(page, PATIENCE_MS))) throw new Error('The screen does not stop loading.');
}

/** For a screenshot, which would else show their places empty. */
export async function picturesArrive(page: Page): Promise<void> {
  await page.waitForFunction(() => __activity.pictures.size === 0, undefined, { timeout: PATIENCE_MS });
  await settle(page);
}
