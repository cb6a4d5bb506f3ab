/*
 * Takes two members through appointments: one looks through the appointments already made and
 * moves one to a new time, the other books with a doctor and then starts booking with a second
 * provider. A walk is an ordered list of stops, each a screen name with the `go` that reaches it.
 * Most `go` functions press something on the screen that the stop before left open, so a stop
 * moved or dropped breaks those after it.
 */
import { AppUrl } from '@core/models';

import type { App } from '../support/App';
import { openDoctor, openProvider } from '../support/finder';
import type { TourWalk } from './types';

/**
 * The index counts from zero over the items whose id starts with `manageAppointmentItem.`, so 0 is
 * the first one listed. What follows the dot is left open, and no particular appointment has to
 * exist.
 */
const appointment = (app: App, index: number) =>
  app
    .byId(/^manageAppointmentItem\./)
    .nth(index)
    .click();

export const finderBooking: TourWalk[] = [
  {
    name: 'find care, appointments',
    member: 'maria.alvarez',
    stops: [
      {
        screen: 'Appointments',
        async go(app) {
          await app.link(AppUrl.MANAGE_APPOINTMENTS);
          // Following the link does not prove that the list has loaded, so the stop ends once an
          // item shows. `first()` is needed because several items match and a wait takes one
          // element.
          await app
            .byId(/^manageAppointmentItem\./)
            .first()
            .waitFor();
        },
      },
      { screen: 'Past appointments', go: (app) => app.pressId('manageAppointments.past') },
      { screen: 'Canceled appointments', go: (app) => app.pressId('manageAppointments.canceled') },
      {
        screen: 'Appointment',
        async go(app) {
          // The stop before left the canceled appointments open. Without this press, index 0 would
          // be taken from that list.
          await app.pressId('manageAppointments.upcoming');
          await appointment(app, 0);
        },
      },
      { screen: 'Cancel appointment', go: (app) => app.pressId('appointmentDetails.cancel') },
      {
        screen: 'Reschedule',
        async go(app) {
          // Turns down the cancellation that the stop before opened, so the appointment is still
          // there to be moved.
          await app.press(app.say('Keep Appointment', 'Conservar la cita'));
          await app.pressId('appointmentDetails.reschedule');
          await app
            .byId(/^timeSlotList\..*-item-0/)
            .first()
            .waitFor();
        },
      },
      { screen: 'Another week', go: (app) => app.pressId('dateRangePicker.range') },
      {
        screen: 'Times',
        async go(app) {
          await app.pressId('dateRangePicker.range');
          // The last match is the one furthest down the page, so this brings the end of the times
          // into view.
          await app
            .byId(/^timeSlotList\./)
            .last()
            .scrollIntoViewIfNeeded();
        },
      },
      {
        screen: 'Review the new time',
        async go(app) {
          await app
            .byId(/^timeSlotList\..*-item-0/)
            .first()
            .click();
          await app.pressId('bookAppointmentDrawer.reviewButton');
        },
      },
      { screen: 'Rescheduled', go: (app) => app.pressId('bookAppointmentDrawer.bookButton') },
    ],
  },
  {
    name: 'find care, booking',
    drawerForms: ['VELTRACE_PROVIDER_DETAIL'],
    member: 'owen.castell',
    exceptions: [
      {
        finding:
          /GET_CARE_(APPOINTMENT_SUMMARY|FILTERS_SPECIALTIES|PROVIDER_OTHER_LOCATIONS_V2|QUICK_LINKS|TEAM) failed: offers no retry/,
        reason: 'The screens on the way leave out what these give.',
      },
    ],
    stops: [
      {
        screen: 'Book',
        async go(app) {
          await openDoctor(app, 'Priya Raman');
          await app.pressId('providerDetails.book');
          // The next stop fills this field first, so the form has to be there.
          await app.byId('patientInfoForm.email').waitFor();
        },
      },
      {
        screen: 'Questions',
        async go(app) {
          await app.byId('patientInfoForm.email').fill('owen@castell.example');
          await app.byId('patientInfoForm.phone').fill('9165550142');
          // An answer that begins with "No," reads the same in English and Spanish, so one pattern
          // serves both.
          await app.press(/^No,/);
          await app.press(app.say('Something else', 'Otra cosa'));
          await app.byId('fhirQuestionnaireRenderer.input.help').fill('A ramp');
        },
      },
      {
        screen: 'Times to book',
        go: (app) =>
          app
            .byId(/^timeSlotList\..*-item-0$/)
            .first()
            .click(),
      },
      { screen: 'Review', go: (app) => app.pressId('bookAppointmentDrawer.reviewButton') },
      { screen: 'Booked', go: (app) => app.pressId('bookAppointmentDrawer.bookButton') },
      {
        screen: 'Booked elsewhere',
        async go(app) {
          // The drawer is closed before what lies under it is dismissed, and then another provider
          // can be looked up.
          await app.pressId('bookAppointmentDrawer.closeButton');
          await app.pressId('dismiss');
          await openProvider(app, 'Ursula Rosenthal');
          await app.pressId('providerDetails.book');
        },
      },
    ],
  },
];
