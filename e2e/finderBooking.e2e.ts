import { AppUrl } from '@core/models';

import { expect, test } from './support/test';

// Appointments are sent in New York's time.
test.use({ timeZone: 'America/Los_Angeles' });

test('a visit that is moved has the same time on every screen', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez');
  await app.menu('Manage Appointments');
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
  await app.sees('Appointment Rescheduled for Maria Alvarez');
  await app.sees(new RegExp(`, \\d{4} at ${time}$`));

  await app.press('your appointments');
  const [body] = await sandbox.requests('RESCHEDULE_CARE_APPOINTMENT');
  expect(body).toBeDefined();
  await expect(app.byId(/^manageAppointmentItem\./).first()).toContainText(time);
  await app
    .byId(/^manageAppointmentItem\./)
    .first()
    .click();
  await app.sees(new RegExp(` at ${time.replace(' ', '')}$`));
});

test('a child’s visit is cancelled with a reason, after a first try that failed', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', AppUrl.MANAGE_APPOINTMENTS);
  await app.press('Sofia Alvarez');
  const visits = app.byId(/^manageAppointmentItem\./);
  await expect(visits.first()).toContainText('Sofia Alvarez');
  const count = await visits.count();
  await visits.first().click();

  await app.pressId('appointmentDetails.cancel');
  await app.press(/^The patient can’t come/);
  await sandbox.fail({ kind: 'status', operation: 'CANCEL_CARE_APPOINTMENT', status: 500 });
  await app.pressId('appointmentDetails.confirmCancel');
  await app.sees(/wasn’t canceled/);
  await sandbox.heal();
  await app.pressId('appointmentDetails.confirmCancel');
  await app.sees('Your Appointment Is Canceled');
  await app.press('Close');
  await app.back();
  await expect(visits).toHaveCount(count - 1);
});
