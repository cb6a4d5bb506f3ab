/*
 * Books, moves and cancels visits, and checks that a failed or repeated step neither loses entries
 * nor sends a visit twice. The way leads from a doctor's page through a form and a review to the
 * confirmation, and in some tests on to the list of appointments. The time read from a slot's
 * button is carried along and looked for on the later screens. The browser runs in a different
 * time zone from the one in which visits are sent, so a time converted wrongly would show up
 * there.
 */
import { AppUrl } from '@core/models';

import type { App } from './support/App';
import { openDoctor } from './support/finder';
import { expect, test } from './support/test';

// Appointments are sent in New York's time.
test.use({ timeZone: 'America/Los_Angeles' });

const findDoctor = async (app: App, name: string) => {
  await openDoctor(app, name);
  await app.pressId('providerDetails.book');
};

/**
 * Expects the booking form to be open and fills in what the review needs, ending with a slot but
 * not going on. The slot is the first one of the first list.
 */
async function fillBooking(app: App, email: string) {
  await app.fill(/^Email/, email);
  await app.fill(/^Phone/, '9165550142');
  await app.press(/^Yes,/);
  await app
    .byId(/^timeSlotList\..*-item-0$/)
    .first()
    .click();
}

test('a visit is booked after a failure that keeps every entry', async ({ app, sandbox }) => {
  await app.signIn('owen.castell');
  await findDoctor(app, 'Priya Raman');
  await app.fill(/^Email/, 'owen@castell.example');
  // One digit away from the valid number entered below: 155 instead of 555. A North American
  // exchange cannot begin with 1, and the form has to say so while it is still being filled in.
  await app.fill(/^Phone/, '9161550142');
  await app.press(/^No,/);
  await app.press('Something else');
  await app.fill('What do you need?', 'A ramp');
  await app.sees('Enter a valid phone number');
  await app.fill(/^Phone/, '9165550142');

  const slots = app.byId(/^timeSlotList\..*-item-0$/);
  // The test id of the first slot stands for the week on display. Once no element carries it any
  // more, the next week has replaced it, and the same locator finds the new slots.
  const firstDay = await slots.first().getAttribute('data-testid');
  await app.press('Next week');
  await expect(app.byId(firstDay ?? '')).toHaveCount(0);
  // Read before the click, as the review, the confirmation and the list of appointments have to
  // repeat this text.
  const time = (await slots.last().textContent()) ?? '';
  await slots.last().click();
  await app.press('Review Appointment');
  await app.sees(new RegExp(`at ${time}$`));

  // Fails a single time, so the second "Schedule Appointment" goes through without healing the
  // sandbox.
  await sandbox.fail({ kind: 'status', operation: 'CREATE_CARE_APPOINTMENT', status: 500, times: 1 });
  await app.press('Schedule Appointment');
  await app.sees(/wasn’t booked/);
  await app.press('Edit');
  // The digits typed as 9165550142 come back grouped as 916-555-0142.
  await expect(app.page.getByLabel(/^Phone/)).toHaveValue('916-555-0142');
  await expect(app.page.getByLabel('What do you need?')).toHaveValue('A ramp');
  await app.press('Review Appointment');
  await app.press('Schedule Appointment');
  await app.sees('Appointment Booked for Owen Castell');
  await app.press('your appointments');
  await expect(app.page.getByRole('heading', { exact: true, name: 'Appointments' })).toBeFocused();
  await expect(app.byId(/^manageAppointmentItem\./)).toContainText(time);
});

test('a visit whose answer is lost is booked, and only once', async ({ app, sandbox }) => {
  await app.signIn('owen.castell');
  await findDoctor(app, 'Priya Raman');
  await fillBooking(app, 'owen@castell.example');
  await app.press('Review Appointment');
  // Here the request arrives but its answer does not. The app must still reach the confirmation,
  // and the count below shows that it did so without sending the visit again.
  await sandbox.fail({ kind: 'lost', operation: 'CREATE_CARE_APPOINTMENT', times: 1 });
  await app.press('Schedule Appointment');
  await app.sees('Appointment Booked for Owen Castell');
  expect(await sandbox.requests('CREATE_CARE_APPOINTMENT')).toHaveLength(1);
});

test('a second press in the same place neither books a visit nor gives it up, and each step begins at its title', async ({
  app,
  page,
  sandbox,
}) => {
  const button = (name: string) => page.getByRole('button', { exact: true, name });
  const title = (name: string | RegExp) => page.getByRole('heading', { name });
  await app.signIn('owen.castell');
  await findDoctor(app, 'Priya Raman');
  await fillBooking(app, 'owen@castell.example');

  // The second click falls on whatever the next screen has put in the same place. It must do
  // nothing there, and the focused title shows that the review stayed open.
  await button('Review Appointment').dblclick();
  await expect(title('Review Your Appointment')).toBeFocused();
  await button('Edit').dblclick();
  await expect(title('Book an Appointment')).toBeFocused();
  await button('Review Appointment').press('Enter');
  // The keyboard's version of the double click: this Enter goes to the element that has the focus
  // after the change of screens, which must not be a button that books.
  await page.keyboard.press('Enter');
  await expect(title('Review Your Appointment')).toBeFocused();
  // Has to come before the deliberate press below, which does send a visit.
  expect(await sandbox.requests('CREATE_CARE_APPOINTMENT')).toEqual([]);

  await app.press('Schedule Appointment');
  await expect(title(/^Appointment Booked/).first()).toBeFocused();
});

test('a representative can look at a booking and not send it', async ({ app }) => {
  await app.signIn('grace.whitlock');
  await findDoctor(app, 'Priya Raman');
  await fillBooking(app, 'grace@whitlock.example');
  await app.press('Review Appointment');
  // The whole form can be filled in and reviewed, and only the sending is closed to a
  // representative.
  await expect(app.control('Schedule Appointment')).toBeDisabled();
  await expect(app.control('Edit')).toBeEnabled();
});

test('a husband’s visit that is moved has the same time on every screen', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez');
  await app.menu('Manage Appointments');
  await app.press('Daniel Alvarez');
  await expect(app.byId(/^manageAppointmentItem\./).first()).toContainText('Daniel Alvarez');
  await app
    .byId(/^manageAppointmentItem\./)
    .first()
    .click();
  await app.press('Reschedule Appointment');
  const slot = app.byId(/^timeSlotList\..*-item-1$/).first();
  const time = (await slot.textContent()) ?? '';
  await slot.click();
  await app.press('Review Appointment');
  await app.sees(new RegExp(`at ${time}$`));
  await app.press('Reschedule Appointment');
  await app.sees('Appointment Rescheduled for Daniel Alvarez');
  // The confirmation writes out the date, so the year must stand directly before the chosen time.
  await app.sees(new RegExp(`, \\d{4} at ${time}$`));

  await app.press('your appointments');
  const [body] = await sandbox.requests('RESCHEDULE_CARE_APPOINTMENT');
  // The first entry is undefined when nothing was sent, so this asks for at least one request and
  // not for any particular content.
  expect(body).toBeDefined();
  await expect(app.byId(/^manageAppointmentItem\./).first()).toContainText(time);
  await app
    .byId(/^manageAppointmentItem\./)
    .first()
    .click();
  // The details write the time without its space, so "9:30 AM" on the slot would be "9:30AM" here.
  await app.sees(new RegExp(` at ${time.replace(' ', '')}$`));
});

test('a child’s visit is cancelled with a reason, after a first try that failed', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', AppUrl.MANAGE_APPOINTMENTS);
  await app.press('Sofia Alvarez');
  const visits = app.byId(/^manageAppointmentItem\./);
  await expect(visits.first()).toContainText('Sofia Alvarez');
  // Counted only once Sofia's name is in the first card, so that the number belongs to her list
  // and not to the one shown before.
  const count = await visits.count();
  await visits.first().click();

  await app.pressId('appointmentDetails.cancel');
  await app.press(/^The patient can’t come/);
  // The answer has status 200 but says that the visit is still confirmed. The app must go by the
  // appointment's status and not take the successful request for a cancellation.
  const body = { appointment: { id: 'any', status: 'confirmed' } };
  await sandbox.fail({ kind: 'status', body, operation: 'CANCEL_CARE_APPOINTMENT', status: 200 });
  await app.pressId('appointmentDetails.confirmCancel');
  await app.sees(/wasn’t canceled/);
  await sandbox.heal();
  // Now the cancellation succeeds but the appointments cannot be read again. The visit must count
  // as canceled all the same, and its cancel button must be gone.
  await sandbox.fail({ kind: 'status', operation: 'GET_CARE_APPOINTMENTS', status: 500 });
  await app.pressId('appointmentDetails.confirmCancel');
  await app.sees('Your Appointment Is Canceled');
  await app.press('Close');
  await expect(app.byId('appointmentDetails.cancel')).toHaveCount(0);
  await sandbox.heal();
  await app.back();
  // The list could not be loaded while the failure lasted, so it offers another try, and then
  // holds one visit less than before.
  await app.press(/try again/i);
  await expect(visits).toHaveCount(count - 1);
});
