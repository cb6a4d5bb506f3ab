/*
 * Plays whole journeys through a ScreenReader helper, which presses controls by their accessible
 * names and waits for words to be heard. Each test turns the reader on before signing in, so the
 * login and the first screen already pass through it. From there a press leads to an announcement,
 * and the announcement tells that the next control can be pressed. Playwright's own locators step
 * in where text is typed or where the keyboard focus itself is the point.
 */
import { AppUrl } from '@core/models';

import { settle } from './support/activity';
import { switchTo } from './support/family';
import { ScreenReader } from './support/screenReader';
import { expect, test } from './support/test';

test('a visit is booked by ear', async ({ app }) => {
  const reader = await ScreenReader.turnOn(app);
  await app.signIn('owen.castell', AppUrl.FIND_CARE_SEARCH);
  await app.page.getByRole('searchbox', { name: 'Doctor, specialty or procedure' }).fill('Primary');
  // The digit makes the pattern wait for a count, so an announcement without a number does not let
  // the test go on to press a suggestion.
  await reader.hears(/^Suggestions: \d/);
  await reader.press(/^Primary Care$/);
  await reader.hears(/^Showing 1–/);
  await reader.press(/^Priya Raman/);
  // Opening a doctor has to move the focus to the new heading, since that is where a keyboard or
  // screen reader user carries on.
  await expect(app.page.getByRole('heading', { name: /^Priya Raman/ })).toBeFocused();

  await reader.press('Book an Appointment');
  await app.fill(/^Email/, 'owen@castell.example');
  await app.fill(/^Phone/, '9165550142');
  await reader.press(/^Yes,/);
  // Several times of day may match " AM, " or " PM, ", so the first is taken to keep the locator
  // strict. Enter is sent instead of a click, which proves that a slot answers to the keyboard.
  await app
    .control(/ [AP]M, /)
    .first()
    .press('Enter');
  await reader.press('Review Appointment');
  await reader.hears('Review Your Appointment');
  await reader.press('Schedule Appointment');
  await reader.hears('Appointment Booked');
});

test('what a claim costs, and why, can be heard', async ({ app }) => {
  const reader = await ScreenReader.turnOn(app);
  await app.signIn('maria.alvarez');
  await reader.press(/^Claims$/);
  await reader.press(/^Medical/);
  await reader.press(/Priya Raman.*You pay \$76\.30/);
  await reader.hears('Claim Details');
  await reader.press(/^Amount billed/);
  await reader.hears('Medical Billing Terms');
});

test('a questionnaire is answered by ear', async ({ app }) => {
  const reader = await ScreenReader.turnOn(app);
  await app.signIn('ruth.okafor', '/healthdashboard');
  await reader.press(/^Retake Assessment, Improve/);
  await reader.press(/^(Start Now|Continue)$/);
  // Nothing has been answered yet, so this first attempt has to be turned down. The three answers
  // below make the second one succeed.
  await reader.press('Submit');
  await reader.hears(/^You have \d unanswered/);
  await expect(app.page.getByRole('alert').filter({ hasText: 'unanswered' })).toBeFocused();
  await reader.press('Once a day');
  await reader.press('Some days');
  await reader.press('Yes');
  await reader.press('Submit');
  await reader.hears('Your Results');
});

test('an answer that does not fit is led to by ear', async ({ app }) => {
  const reader = await ScreenReader.turnOn(app);
  await app.signIn('ruth.okafor', '/healthdashboard');
  await reader.press(/^Get Started, My Health/);
  await reader.press(/^(Start Now|Continue)$/);
  await reader.hears('Notice and Authorization');
  await reader.press('I Agree');
  await reader.press(/^About You/);
  // Three digits are too few for a ZIP code, which makes this the answer that the form must later
  // lead back to.
  await app.fill(/^What is your ZIP code/, '123');
  // Nobody is led back to the last question while they type in the next.
  await app.fill(/^Feet/, '5');
  // A focus check passes the moment it is true, so waiting first gives a late jump back to the ZIP
  // code time to show itself.
  await settle(app.page);
  await expect(app.page.getByRole('textbox', { name: /^Feet/ })).toBeFocused();
  await reader.press('Save and Continue');
  // This asks whatever holds the focus for its text. An input has no text content, so the focus
  // must be on an element that contains the question.
  await expect(app.page.locator(':focus')).toContainText('What is your ZIP code?');
});

test('a letter is archived, and another one answered, by ear', async ({ app }) => {
  const reader = await ScreenReader.turnOn(app);
  await app.signIn('maria.alvarez', '/messages/summary');
  await reader.press(/^Actions for Welcome/);
  await reader.press('Archive');
  await reader.hears('Message archived');
  await reader.press(/^Unread.*Your question about a claim/);
  await reader.press('Reply');
  await reader.hears('In an emergency, call 911. Do not send a message.');
});

test('a login and a switch to a child’s account are heard', async ({ app }) => {
  const reader = await ScreenReader.turnOn(app);
  await app.signIn('tanya.brooks');
  await reader.hears(/^Welcome.*, Tanya Brooks$/);
  await switchTo(app, 'Jaden Brooks');
  await reader.hears(/^Welcome.*, Jaden Brooks$/);
});

test('a question in the chat is answered by ear', async ({ app }) => {
  const reader = await ScreenReader.turnOn(app);
  await app.signIn('maria.alvarez');
  await reader.press('Chat with us');
  await reader.press('Check my deductible');
  await reader.hears(/^Assistant: This is where you stand this year/);
  const message = app.page.getByRole('textbox', { name: 'Your message' });
  // This must be checked before the fill below, because filling a field focuses it and would hide
  // a lost focus.
  await expect(message).toBeFocused();
  await message.fill('What does a visit cost?');
  await message.press('Enter');
  await reader.hears(/^Assistant: This is what a visit costs you/);
});
