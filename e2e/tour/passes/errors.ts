import type { Page } from '@playwright/test';

import { findLeaks, NOT_IMPLEMENTED } from '../checks';
import type { TourWalk } from '../types';

/** Hands over each error that the app logs or throws, other than the one that the walk provokes. */
export function watchErrors(page: Page, { expectedError }: TourWalk, onError: (error: string) => void): void {
  page.on('pageerror', ({ message }) => onError(`throws "${message}"`));
  page.on('console', (message) => {
    const text = message.text();
    if (message.type() !== 'error' && !text.match(NOT_IMPLEMENTED)) return;
    // The browser itself reports every error status, also those that the app expects.
    if (text.startsWith('Failed to load resource') || (expectedError && text.includes(expectedError))) return;
    onError(`logs "${text.slice(0, 300)}"`);
  });
}

/** What no screen may show while the back end is well. */
export async function findErrorsShown(page: Page): Promise<string[]> {
  const frames = page.getByTestId(/^(app\.)?(screen|widget)Error$/).filter({ visible: true });
  return [...(await findLeaks(page)), ...((await frames.count()) > 0 ? ['shows an error frame'] : [])];
}
