import { expect } from '@playwright/test';

import type { App } from './App';

/** Runs in the page. What a live region gains, an alert that appears and what gets the focus is heard. */
function listen() {
  const heard: string[] = [];
  Object.assign(window, { heard });
  const say = (element: Element) => {
    const text = (element.ariaLabel || element.textContent).replace(/\s+/g, ' ').trim();
    if (text) heard.push(text);
  };

  new MutationObserver((changes) => {
    for (const { addedNodes, target } of changes) {
      const place = target instanceof Element ? target : target.parentElement;
      const region = place?.closest('[aria-live=polite], [aria-live=assertive]');
      if (region) say(region);
      for (const node of region ? [] : addedNodes) {
        if (!(node instanceof Element)) continue;
        const messages = '[role=alert], [role=status]';
        for (const message of [node, ...node.querySelectorAll(messages)]) if (message.matches(messages)) say(message);
      }
    }
  }).observe(document, { characterData: true, childList: true, subtree: true });
  document.addEventListener('focusin', ({ target }) => target instanceof Element && say(target));
}

/** A member who goes by what is announced, has the focus or is named, and presses without a finger. */
export class ScreenReader {
  private constructor(private readonly app: App) {}

  /** Before the app starts. */
  static async turnOn(app: App): Promise<ScreenReader> {
    await app.simulate({ screenReader: true });
    await app.page.addInitScript(listen);
    return new ScreenReader(app);
  }

  /** Waits for these words, and forgets what came before them. */
  async hears(words: RegExp | string): Promise<void> {
    const pattern = typeof words === 'string' ? words : words.source;
    const listenFor = () =>
      this.app.page.evaluate((source) => {
        const { heard } = window as unknown as { heard: string[] };
        const position = heard.findIndex((text) => text.includes(source) || new RegExp(source).test(text));
        return position < 0 ? heard.join(' | ') : heard.splice(0, position + 1).length > 0;
      }, pattern);
    await expect.poll(listenFor, { message: `hears ${words}` }).toBe(true);
  }

  /** A name that two controls share would leave the choice to the eye. */
  async press(name: RegExp | string): Promise<void> {
    await this.app.reachable(name).press('Enter');
  }
}
