import { expect } from '@playwright/test';

import type { App } from './App';

export const messageRows = (app: App) => app.byId('messagecenter.messageSummary.message');

export async function openMessage(app: App, subject: string): Promise<void> {
  await messageRows(app).filter({ hasText: subject }).click();
  await expect(app.byId('messageCenter.messageDetail.message').first()).toBeVisible();
}

/** Picks a folder or an order in the inbox's drawer. */
export async function showBy(app: App, choice: string | RegExp): Promise<void> {
  await app.pressId('messagecenter.messageSummary.sortIcon');
  await app.page.getByRole('radio', { name: choice }).click();
  await expect(app.page.locator('[aria-modal="true"]')).toHaveCount(0);
}

export async function choose(app: App, selectId: string, option: string): Promise<void> {
  await app.pressId(selectId);
  await app.page
    .getByRole('radio', { name: new RegExp(`^${option}($|,)`) })
    .last()
    .click();
  await app.pressId('select.done');
  await expect(app.byId('select.done')).toHaveCount(0);
}

/** From the open attachment drawer. */
export async function attachPdf(app: App, name: string, size: number): Promise<void> {
  const [chooser] = await Promise.all([
    app.page.waitForEvent('filechooser'),
    app.pressId('messageCenter.attachment.attachFileIconEnable'),
  ]);
  const file = { buffer: Buffer.alloc(size, '%PDF-1.4\n'), mimeType: 'application/pdf', name };
  // Handing over a large file takes a busy machine a while.
  await chooser.setFiles(file, { timeout: 30_000 });
  await app.sees(name);
}
