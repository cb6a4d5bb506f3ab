import { expect } from '@playwright/test';
import { DateTime } from 'luxon';

import { demoMembers, household } from '@sandbox/members';
import { newcomers } from '@sandbox/members/newcomers';

import type { App } from './App';

/** Fills the member information form as people do, for someone whom the sandbox knows, and submits it. */
export async function identifyAs(app: App, firstName: string, id?: string): Promise<void> {
  const person = [...newcomers, ...demoMembers.flatMap(household)].find(
    (candidate) => candidate.firstName === firstName,
  );
  if (!person) throw new Error(`${firstName} is on no demo plan.`);
  const values = {
    // As the card prints it, and with the blank of a suggested word.
    id: id ?? person.hcid.replace(/^.{3}/, '$& '),
    firstName: `${firstName} `,
    lastName: person.lastName,
  };
  for (const [name, value] of Object.entries(values))
    await app.byId(`registration.validateMemberInfo.${name}`).fill(value);
  const dateOfBirth = app.byId('registration.validateMemberInfo.dateOfBirth');
  await dateOfBirth.fill('');
  await dateOfBirth.pressSequentially(DateTime.fromISO(person.dateOfBirth).toFormat('MM/dd/yyyy'));
  await app.pressId('auth.validateMemberInfo.continue');
}

export async function askForTextCode(app: App): Promise<void> {
  await app.byId('auth.twoFactorChallenge.TEXT').getByRole('radio').click();
  await app.pressId('auth.twoFactorChallenge.continue');
  await app.pressId('auth.twoFactorChallenge.send');
  await expect(app.byId('auth.validateOneTimePassword.code')).toBeVisible();
}

/** Without `code`, the one that was sent last. */
export async function enterCode(app: App, code?: string): Promise<void> {
  await app.byId('auth.validateOneTimePassword.code').fill(code ?? (await app.lastCode()));
  await app.pressId('auth.validateOneTimePassword.submit');
}

/** From a fresh start to the step of a recovery that only Maria may take. */
export async function proveIdentity(app: App, forgotten: 'password' | 'username'): Promise<void> {
  await app.open('/accountrecovery');
  await app.press(`I forgot my ${forgotten}`);
  await app.press('Member ID');
  await identifyAs(app, 'Maria');
  await askForTextCode(app);
  await enterCode(app);
}

export async function savePassword(app: App, password: string): Promise<void> {
  await app.byId('auth.passwordFields.password').fill(password);
  await app.byId('auth.passwordFields.confirmPassword').fill(password);
  await app.pressId('auth.accountRecovery.savePassword');
}
