/*
 * Drives the family account screens: one helper fills the open form for a new member, another
 * opens the list of accounts from the menu, and the last goes through that list to change
 * accounts. Each drawer is awaited until it has gone, so that the next step does not land on it.
 */
import { expect } from '@playwright/test';

import type { App } from './App';

const FORM = 'familyAccounts.addFamilyMember';

/** Fills in the open add-member form. */
export async function fillFamilyMember(app: App, name: string, memberId: string, dateOfBirth: string): Promise<void> {
  await app.pressId(`${FORM}.selectDependentDropdown`);
  await app.page.getByRole('radio', { name }).click();
  await app.pressId('select.done');
  await expect(app.byId('select.done')).toHaveCount(0);
  await app.byId(`${FORM}.memberId`).fill(memberId);
  // The date is typed key by key into an emptied field, so the field sees each keystroke instead
  // of one finished value.
  await app.byId(`${FORM}.dob`).clear();
  await app.byId(`${FORM}.dob`).pressSequentially(dateOfBirth);
}

export async function openFamilyAccounts(app: App): Promise<void> {
  await app.menu(app.say('Switch Family Accounts', 'Cambiar de cuenta familiar'));
  await expect(app.byId('familyAccounts.addFamilyAccounts.memberName').first()).toBeVisible();
}

export async function switchTo(app: App, name: string): Promise<void> {
  await openFamilyAccounts(app);
  await app.press(name);
  await expect(app.byId('familyAccounts.drawer')).toHaveCount(0);
}
