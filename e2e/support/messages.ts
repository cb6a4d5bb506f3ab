/*
 * Works the message center: finds a message by its subject and opens it, sorts or filters the
 * inbox, answers a select and attaches a PDF. The helpers start from the screen they need and do
 * not navigate there.
 */
import { expect } from '@playwright/test';

import type { App } from './App';
import { pickFile } from './files';

export const messageRows = (app: App) => app.byId('messagecenter.messageSummary.message');

export async function openMessage(app: App, subject: string): Promise<void> {
  // A click needs exactly one match, so a subject that two rows contain fails here.
  await messageRows(app).filter({ hasText: subject }).click();
  await expect(app.byId('messageCenter.messageDetail.message').first()).toBeVisible();
}

/** Picks a folder or an order in the inbox's drawer. */
export async function showBy(app: App, choice: string | RegExp): Promise<void> {
  await app.pressId('messagecenter.messageSummary.sortIcon');
  await app.page.getByRole('radio', { name: choice }).click();
  await expect(app.page.locator('[aria-modal="true"]')).toHaveCount(0);
}

/**
 * The name must end after the option or go on with a comma: `Claims` takes "Claims" and "Claims,
 * selected" but not "Claims status". The option goes into the pattern unescaped, so its special
 * characters count as such. If several match, the last is pressed.
 */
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
export const attachPdf = (app: App, name: string, size: number) =>
  pickFile(app, () => app.pressId('messageCenter.attachment.attachFileIconEnable'), { name, size });
