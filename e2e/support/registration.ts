/*
 * Takes a newcomer through registration, one helper for each stretch: the way to the member form,
 * the card photo, the account form with its security questions, a caregiver's details and the
 * first login on the hosted page. Each expects the screen on which the one before it in the
 * journey ends. The account form and the hosted page share one password, so that the login matches
 * what was registered.
 */
import { expect } from '@playwright/test';

import type { App } from './App';

export const NEW_PASSWORD = 'Tulip!7392';

/** From the login screen to the member information form. */
export async function startRegistration(app: App, line: 'commercial' | 'tolva'): Promise<void> {
  await app.pressId(`auth.loginSelect.${line}`);
  await app.pressId('auth.login.register');
  await app.pressId('auth.selectIdentificationType.memberId');
}

/** From the scan's explanation to the review of a photo. */
export async function photographCard(app: App): Promise<void> {
  await app.pressId('auth.scanIdCard.start');
  // The width is 0 until the camera delivers a picture, and undefined without a video element.
  // Both keep the wait going, so the photo is not taken of nothing.
  await app.page.waitForFunction(() => document.querySelector('video')?.videoWidth);
  await app.pressId('cameraView.capture');
}

/**
 * Leaves only once no modal is open, since the next field lies behind it.
 */
async function choose(app: App, testId: string, option: RegExp): Promise<void> {
  await app.pressId(testId);
  await app.press(option);
  await app.press(app.say(/^Done$/, /^Listo$/));
  await expect(app.page.locator('[aria-modal="true"]')).toHaveCount(0);
}

export async function answerQuestions(app: App): Promise<void> {
  const answers = [
    [/pet|mascota/, 'Pepper'],
    [/city|ciudad/, 'Tucson'],
    [/job|trabajo/, 'Baker'],
  ] as const;
  // The position of an answer is also the number in the test ids: the pet question goes to
  // `question.0` and "Pepper" to `answer.0`. The patterns hold a word of both languages.
  for (const [slot, [question, answer]] of answers.entries()) {
    await choose(app, `auth.registerQuestions.question.${slot}`, question);
    await app.byId(`auth.registerQuestions.answer.${slot}`).fill(answer);
  }
}

/** Everything on the account form but the user name and the security questions. */
export async function fillAccount(app: App): Promise<void> {
  await app.byId('auth.createAccount.email').fill('new.member@example.com');
  await app.byId('auth.passwordFields.password').fill(NEW_PASSWORD);
  await app.byId('auth.passwordFields.confirmPassword').fill(NEW_PASSWORD);
  await app.byId('auth.createAccount.recoveryNumber').fill('5125550199');
  await app.pressId('auth.createAccount.termsOfUseAccepted');
}

/**
 * Leaves the account form for the questions and saves them there.
 */
export async function setUpQuestions(app: App): Promise<void> {
  await app.pressId('auth.createAccount.securityQuestions');
  await answerQuestions(app);
  await app.pressId('auth.registerQuestions.save');
}

export async function fillCaregiver(app: App): Promise<void> {
  const values = {
    firstName: 'Dana',
    lastName: 'Warren',
    dateOfBirth: '04/09/1986',
    phoneNumber: '5125550168',
    streetAddress1: '610 Live Oak Road',
    city: 'Austin',
    zipCode: '78702',
  };
  // The keys are the ends of the test ids, so renaming one breaks its field. The state is picked
  // from a list and cannot be filled like the others.
  for (const [name, value] of Object.entries(values)) await app.byId(`registration.caregiver.${name}`).fill(value);
  await choose(app, 'registration.caregiver.state', /^Texas/);
}

/** On the hosted page, whose user name is filled in. */
export async function enterNewPassword(app: App): Promise<void> {
  await app.hostedPage.getByLabel('Password').fill(NEW_PASSWORD);
  await app.hostedPage.getByRole('button', { name: 'Log in' }).click();
}
