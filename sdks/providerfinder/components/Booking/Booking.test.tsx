/*
 * Drives the booking flow through the rendered screen, with canned service answers in place of a
 * server. Finder loads its data and offers the first provider found, open presses the booking
 * button, and fillIn completes the form as far as the review needs. The tests then press on as a
 * member would and compare what is shown with the requests that were sent. Because answers are
 * read at each call, a test can change the outcome of a later request by assigning to the same
 * object.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';

import { ProviderFinder } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { settings } from '@platform/settings';
import { fakeDevice } from '@testing/platform/device';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { ProviderFinderFeatures } from '../../contract';
import { useBootstrapInitialDataLoad } from '../../hooks/useBootstrapInitialDataLoad';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { BookingRequestResponse, WireTimeslot } from '../../services/wire';
import { BookAppointment } from './BookAppointment';

const { AppointmentStatus, AppointmentType, BookingType, ProviderFlag } = ProviderFinder;

/**
 * Renders nothing until both the bootstrap data and a provider are there. The ONLINE_SCHEDULING
 * flag is forced on, since the button stays hidden without it.
 */
function Finder() {
  const { providerFinderService, state } = useProviderFinderContextOnly();
  const [bootstrapReader] = useAsyncResource(providerFinderService.getBootstrap, {});
  const [searchReader] = useAsyncResource(providerFinderService.searchSpecialtyV2, {});
  useBootstrapInitialDataLoad({ bootstrapReader });
  const [provider] = searchReader().providers;
  if (!state.bootstrap || !provider) return null;
  return <BookAppointment provider={{ ...provider, providerFlags: [ProviderFlag.ONLINE_SCHEDULING] }} />;
}

/**
 * A second code for the New Patient answer. The test on changing the reason expects NEW to be sent
 * as visitReasonId, not PLAN-1.
 */
const planCode = {
  extension: [{ valueCodeableConcept: { coding: [{ code: 'PLAN-1', system: settings.answerCodingSystem }] } }],
};
/**
 * Follow-Up is preselected, so times can be asked for without any choice by the member. The dot in
 * notes.1 matters too: the answer has to come back under exactly that linkId when the visit is
 * booked.
 */
const form: BookingRequestResponse = {
  form: {
    item: [
      {
        answerOption: [
          { ...planCode, valueCoding: { code: 'NEW', display: 'New Patient' } },
          { initialSelected: true, valueCoding: { code: 'FOLLOW', display: 'Follow-Up' } },
        ],
        linkId: 'visit-reason-id',
        required: true,
        text: 'Why do you come?',
        type: 'choice',
      },
      { linkId: 'notes.1', required: true, text: 'Anything else?', type: 'text' },
    ],
  },
  id: 'booking-1',
  type: BookingType.INTERNAL,
};

/**
 * Two days ahead lies within the week shown at first, which runs from tomorrow to seven days from
 * today when the form sets no bounds.
 */
const day = DateTime.local().startOf('day').plus({ days: 2 });
/**
 * Five past the hour gives each slot a label that is easy to find: slot(14) is read as 2:05 PM. A
 * slot without a type counts as fitting either kind of visit.
 */
const slot = (hour: number, type?: string): WireTimeslot => ({
  locationId: 'location-1',
  startDateTime: day.set({ hour, minute: 5 }).toISO(),
  type,
});
const availability = {
  timeslots: [slot(14, AppointmentType.IN_PERSON), slot(9), slot(11, AppointmentType.VIRTUAL)],
};

/** `answers` is read at each call. */
const open = async (answers: CannedAnswers = {}) => {
  // Fills in only what the test left out, on the test's own object, so that later assignments to
  // it still count.
  answers.GET_CARE_AVAILABILITY ??= availability;
  answers.GET_CARE_BOOKING_REQUEST ??= form;
  const features = [ProviderFinderFeatures.FC_PROVIDER_APPOINTMENT_SCHEDULE];
  const rendered = await renderScreen(<Finder />, { answers, features, hosted: true });
  await press('Book an Appointment');
  return rendered;
};
/**
 * Waits for the button to appear, so a step that is still loading needs no separate wait.
 */
const press = async (name: RegExp | string) => userEvent.press(await screen.findByRole('button', { name }));
const type = (label: RegExp, text: string) => userEvent.type(screen.getByLabelText(label), text);

async function fillIn() {
  // The times arrive after the form does, so their presence shows that both have loaded. The
  // reason is left alone because Follow-Up is already chosen.
  await screen.findByRole('radio', { name: /^2:05 PM/ });
  await type(/^Email/, 'dana@rivers.example');
  await type(/^Phone/, '2125550142');
  await type(/^Anything/, 'No');
  await userEvent.press(screen.getByRole('radio', { name: /^2:05 PM/ }));
}

test('a visit is booked as it was reviewed, and neither a closed drawer nor a refusal loses an entry', async () => {
  // The request itself succeeds here and only the status says FAILED, which must be told apart
  // from a request that fails, as it does further down.
  const answers: CannedAnswers = {
    CREATE_CARE_APPOINTMENT: { appointment: { id: 'A1', startDateTime: '', status: AppointmentStatus.FAILED } },
  };
  const { calls } = await open(answers);
  await fillIn();
  // Times of the other kind of visit are not offered.
  expect(screen.queryByRole('radio', { name: /^11:05 AM/ })).toBeNull();
  // Closing changes only isOpen, and reopening for the same provider keeps the entries. The review
  // can therefore be reached without filling in anything again.
  await press('Cancel');
  await press('Book an Appointment');
  await press('Review Appointment');
  // The slot is in person, the kind selected at first, and its time is written out in full on the
  // review.
  const time = `${day.toFormat('EEEE, MMMM d')} at 2:05 PM`;
  for (const text of ['Dana Rivers', 'dana@rivers.example', '212-555-0142', 'Follow-Up', time]) {
    expect(await screen.findByText(text)).toBeVisible();
  }

  await press('Schedule Appointment');
  expect(await screen.findByText(/couldn’t book this time/)).toBeVisible();
  await press('Edit');
  expect(await screen.findByDisplayValue('212-555-0142')).toBeVisible();
  expect(screen.getByDisplayValue('No')).toBeVisible();
  // Going back to the form clears the error of the last attempt.
  expect(screen.queryByText(/couldn’t book this time/)).toBeNull();

  // Now the request fails outright, which has a message of its own.
  answers.CREATE_CARE_APPOINTMENT = httpError(500);
  await press('Review Appointment');
  // Counted before the attempt, so that a reload of the times is noticed whether it starts on the
  // failure or on the return to the form.
  const asked = calls('GET_CARE_AVAILABILITY').length;
  await press('Schedule Appointment');
  expect(await screen.findByText(/wasn’t booked/)).toBeVisible();
  // The time may be taken by now.
  await press('Edit');
  await waitFor(() => expect(calls('GET_CARE_AVAILABILITY').length).toBeGreaterThan(asked));
  await press('Review Appointment');
  // A status that the app does not know still counts as booked; the confirmation must appear.
  answers.CREATE_CARE_APPOINTMENT = {
    appointment: { id: 'A1', startDateTime: slot(14).startDateTime, status: 'a status of its own' },
  };
  await press('Schedule Appointment');
  expect(await screen.findByText('Appointment Booked for Dana Rivers')).toBeVisible();
  // Looks at the last attempt only, as the earlier ones were refused or failed. The phone number
  // is sent as bare digits, 2125550142, though the screen shows 212-555-0142.
  expect(calls('CREATE_CARE_APPOINTMENT').at(-1)?.body).toMatchObject({
    booking: {
      item: [
        { answer: [{ valueCoding: { code: 'FOLLOW', display: 'Follow-Up' } }], linkId: 'visit-reason-id' },
        { answer: [{ valueString: 'No' }], linkId: 'notes.1' },
      ],
      resourceType: 'QuestionnaireResponse',
      status: 'completed',
    },
    email: 'dana@rivers.example',
    memberCriteria: { mbrUid: 'member-1' },
    phone: '2125550142',
    timeslot: { locationId: 'location-1', type: AppointmentType.IN_PERSON },
  });
});

test('another reason has other times, and its own code though the plan has one for its answer', async () => {
  const { calls } = await open();
  await fillIn();
  expect(screen.getByRole('button', { name: 'Review Appointment' })).toBeEnabled();
  await userEvent.press(screen.getByRole('combobox', { name: /^Why/ }));
  await userEvent.press(await screen.findByRole('radio', { name: /New Patient/ }));
  await press('Done');
  // The new reason has to reach the service by its own code, together with the id of the booking
  // request.
  await waitFor(() =>
    expect(calls('GET_CARE_AVAILABILITY').at(-1)?.body).toMatchObject({ bookingId: 'booking-1', visitReasonId: 'NEW' }),
  );
  // The 2:05 PM slot was chosen for Follow-Up and is dropped with that reason, so the review is
  // closed until another time is picked.
  expect(screen.getByRole('button', { name: 'Review Appointment' })).toBeDisabled();
  await userEvent.press(await screen.findByRole('radio', { name: /^9:05 AM/ }));
  expect(screen.getByRole('button', { name: 'Review Appointment' })).toBeEnabled();
});

test('times are asked for by a reason only, which the form need not suggest', async () => {
  const suggested = await open();
  await screen.findByRole('radio', { name: /^2:05 PM/ });
  // Matching against an array also checks its length: exactly one request was made, for the
  // preselected reason.
  expect(suggested.calls('GET_CARE_AVAILABILITY')).toMatchObject([{ body: { visitReasonId: 'FOLLOW' } }]);
  // Removes the first screen before a second one is rendered, so that the queries below find only
  // the new one.
  await suggested.unmount();

  const [reason, ...others] = form.form?.item ?? [];
  // Clears every preselection but keeps the options, which leaves the form without a reason at the
  // start.
  const answerOption = reason?.answerOption?.map((option) => ({ ...option, initialSelected: false }));
  const { calls } = await open({
    GET_CARE_BOOKING_REQUEST: { ...form, form: { item: [{ ...reason, answerOption }, ...others] } },
  });
  expect(await screen.findByText(/^Choose a reason/)).toBeVisible();
  // No request may go out while no reason is chosen; the hint takes the place of the times.
  expect(calls('GET_CARE_AVAILABILITY')).toEqual([]);
  await userEvent.press(screen.getByRole('combobox', { name: /^Why/ }));
  await userEvent.press(await screen.findByRole('radio', { name: /New Patient/ }));
  await press('Done');
  expect(await screen.findByRole('radio', { name: /^2:05 PM/ })).toBeVisible();
});

test('the week moves within the days that can be booked, and a failed one can be asked for again', async () => {
  // Builds a bound of the form: the end of the url names it, and the value is a plain date counted
  // from today.
  const bound = (name: string, days: number) => ({
    url: `https://booking.example/${name}`,
    valueString: DateTime.local().plus({ days }).toISODate(),
  });
  const answers: CannedAnswers = {
    GET_CARE_BOOKING_REQUEST: {
      ...form,
      form: { ...form.form, extension: [bound('min-start-date', 3), bound('max-start-date', 12)] },
    },
  };
  const { calls } = await open(answers);
  const asked = () => calls('GET_CARE_AVAILABILITY').at(-1)?.body;
  await waitFor(() => expect(asked()).toMatchObject({ startDate: DateTime.local().plus({ days: 3 }).toISODate() }));
  // With bounds of 3 and 12 days, the first week covers days 3 to 9 and already starts on the
  // first bookable day, so there is no way back.
  expect(screen.getByRole('button', { name: 'Previous week' })).toBeDisabled();

  // Set before the press, so that it is the request for the second week that fails.
  answers.GET_CARE_AVAILABILITY = httpError(500);
  await press('Next week');
  // The second week covers days 10 to 16. The last bookable day, 12, falls within it, so no
  // further week is offered.
  expect(screen.getByRole('button', { name: 'Next week' })).toBeDisabled();
  answers.GET_CARE_AVAILABILITY = { timeslots: [] };
  await press(/Try again/i);
  expect(await screen.findByText(/^No times are free/)).toBeVisible();
  // The range asked for is still a whole week: it ends on day 16 and is not cut off at day 12.
  expect(asked()).toMatchObject({ endDate: DateTime.local().plus({ days: 16 }).toISODate() });
});

test('a provider with an outside platform is booked there', async () => {
  const url = 'https://calendar.example/raman';
  // The address of the outside platform comes as the initial value of a url item, and the text of
  // that item is shown as the platform's name.
  await open({
    GET_CARE_BOOKING_REQUEST: {
      form: { item: [{ initial: [{ valueUri: url }], linkId: 'booking-url', text: 'Calendary', type: 'url' }] },
      type: BookingType.EXTERNAL,
    },
  });
  expect(await screen.findByText('Calendary')).toBeVisible();
  await press('Continue');
  // The fake device records the addresses it is asked to open, so nothing leaves the test.
  expect(fakeDevice.openedUrls).toEqual([url]);
});
