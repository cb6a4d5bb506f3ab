/*
 * Runs the schedule and dashboard view models against a small back end held in memory, without
 * drawing any page. Each test sets what the back end has, calls the view model as a page would,
 * and then checks the state, the changes that were sent and the routes that were opened. All tests
 * share the one backEnd object and the one navigation mock, which are reset before each test.
 * Several tests change the back end between two calls, so the order of their lines matters.
 */
import { IANAZone, Settings } from 'luxon';

import { engagementConfig } from '@testing/engagement';

import type { DaySlots } from '../clients/SlotApi';
import { EngagementRoutes } from '../contract';
import { getEngagement } from '../core/Engagement';
import type { EngagementConfig } from '../core/types';
import { EngagementSDK } from '../EngagementSDK';
import { AppointmentStatus, AppointmentType } from './appointments';
import { nameZone } from './times';
import { CpccDashboardViewModel } from './viewModels/CpccDashboardViewModel';
import { CpccScheduleAppointmentViewModel } from './viewModels/CpccScheduleAppointmentViewModel';

const { COMPREHENSIVE_MEDICAL_REVIEW: REVIEW, GET_IN_TOUCH: CALL } = AppointmentType;
const { SCHEDULED, SCHEDULED_QUESTIONNAIRE_DEFERRED: DEFERRED, UNSCHEDULED } = AppointmentStatus;
const { CPCC_APPOINTMENT_CONFIRMATION: CONFIRMATION, DIGITAL_QUESTIONNAIRE: QUESTIONNAIRE } = EngagementRoutes;

/**
 * Gets only the route name, so the tests don't depend on the parameters that go with it.
 */
const opened = jest.fn();
const open = ({ routeName }: { routeName: string }) => opened(routeName);

/** What the back end has. A number is the status of a refusal. */
const backEnd = {
  booked: [] as DaySlots[] | number,
  change: {} as object | number,
  free: [] as DaySlots[] | number,
  // Runs while a change is under way. A test can use it to alter the back end, delay the answer or
  // throw as a lost connection does.
  onChange: (): Promise<void> | void => undefined,
  sent: [] as string[],
  statuses: {} as Partial<Record<AppointmentType, AppointmentStatus>> | number,
};

/**
 * Only a number makes ok false. For any other body, status holds the body itself and tells
 * nothing.
 */
const answer = (body: unknown) => ({ json: async () => body, ok: typeof body !== 'number', status: body });

/**
 * Stands in for the network. A change is noted in sent before onChange runs, so it counts even if
 * its answer is lost.
 */
const fetchApi: EngagementConfig['fetchApi'] = async (url, { body = '', method = 'GET' }) => {
  if (method !== 'GET') {
    backEnd.sent.push(`${method} ${new URL(url).pathname} ${body}`);
    await backEnd.onChange();
  }
  // Read after onChange, so that the answer already reflects what it altered.
  const { booked, change, free, statuses } = backEnd;
  const consultations = Object.entries(statuses).map(([appointmentType, status]) => ({
    appointmentType,
    id: 'Q',
    isRx: true,
    status,
  }));
  // It leaves out an empty list.
  const eligibility = consultations.length > 0 ? { questionnaires: consultations } : {};
  // The first pattern that matches wins, so the one for everything else must come last. Reading
  // free times has a question mark after slots, while booking slots/b has none and falls through
  // to change.
  const bodies = [
    [/consultations/, typeof statuses === 'number' ? statuses : eligibility],
    [/appointments/, typeof booked === 'number' ? booked : { dateTimes: booked }],
    [/slots\?/, typeof free === 'number' ? free : { dateTimes: free.map(withoutEmptyList) }],
    [/./, change],
  ] as const;
  return answer(bodies.find(([pattern]) => pattern.test(url))?.[1]) as never;
};

/**
 * navigate, push and replace all end in the same mock, so a test checks where the member is led
 * and not by which of the three.
 */
const config = engagementConfig({ fetchApi, navigation: { navigate: open, push: open, replace: open } });

/** As of a day that is booked up. */
const withoutEmptyList = ({ date, slots }: DaySlots) => (slots.length > 0 ? { date, slots } : { date });

/**
 * All times are alike except for their id, so tests that care about order must set their own
 * start.
 */
const slot = (id: string) => ({ endTime: '9:30 AM', id, startTime: '9:00 AM' });
/**
 * Without ids it gives a day with an empty list: day('2026-03-03') has no times left.
 */
const day = (date: string, ...ids: string[]): DaySlots => ({ date, slots: ids.map(slot) });

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  EngagementSDK.initialize(config);
  const free = [day('2026-03-02', 'a', 'b')];
  // Overwrites the fields of the same object, because fetchApi reads from it. With statuses empty
  // the member has no consultations until a test adds one.
  Object.assign(backEnd, { booked: [], change: {}, free, onChange: () => {}, sent: [], statuses: {} });
});

/**
 * Returns once the consultation, its booking and the free times have been read, so a test can
 * choose a time straight away.
 */
async function schedule(type: AppointmentType) {
  const viewModel = new CpccScheduleAppointmentViewModel(getEngagement());
  await viewModel.getEligibility(type);
  return viewModel;
}

// Each row has the kind of call, the status read after booking, and the route that must follow.
// Where that read fails, the kind alone decides: a review goes to its questionnaire, the other
// call to the confirmation.
test.each([
  [REVIEW, UNSCHEDULED, QUESTIONNAIRE],
  [REVIEW, DEFERRED, QUESTIONNAIRE],
  [REVIEW, SCHEDULED, CONFIRMATION],
  [CALL, SCHEDULED, CONFIRMATION],
  [REVIEW, undefined, QUESTIONNAIRE],
  [CALL, undefined, CONFIRMATION],
])('%s, then read as %s, is booked once and leads on to %s', async (type, statusAfter, target) => {
  backEnd.statuses = { [type]: UNSCHEDULED };
  const viewModel = await schedule(type);
  viewModel.selectSlot('2026-03-02', slot('b'));
  // Without a status the read after the booking fails.
  backEnd.statuses = statusAfter ? { [type]: statusAfter } : 500;
  const resetQuestionnaire = jest.fn();
  // Two presses at the same moment. The second must send nothing, which the single POST below
  // proves.
  await Promise.all([viewModel.bookAppointment(resetQuestionnaire), viewModel.bookAppointment(resetQuestionnaire)]);

  expect(backEnd.sent).toEqual(['POST /fed/clinical/v1/slots/b {}']);
  expect(opened.mock.calls).toEqual([[target]]);
  // The questionnaire is reset only when it is the next page, and then just once despite the two
  // presses.
  expect(resetQuestionnaire).toHaveBeenCalledTimes(target === QUESTIONNAIRE ? 1 : 0);
  expect(viewModel.getShortDescription()).toMatch(/will call you/);
});

test('the booked time can be chosen again on its day, and is moved and never booked twice', async () => {
  backEnd.statuses = { [CALL]: SCHEDULED };
  // One list may have a time behind its days, and the other none.
  backEnd.booked = [day('2026-03-01T00:00:00Z', 'z'), day('2026-03-02T00:00:00Z', 'c')];
  const viewModel = await schedule(CALL);
  // The time part is cut off the booked day, so that c joins a and b under 2026-03-02. All three
  // start at 9:00 AM, and the booked one comes first. 2026-03-01 has no free times and is not
  // listed.
  expect(viewModel.state.dateTimeList).toEqual([day('2026-03-02', 'c', 'a', 'b')]);

  viewModel.selectSlot('2026-03-02', slot('a'));
  await viewModel.updateAppointment(jest.fn());
  // The change names the slot it gives up. Of the two booked ones that is c and not z.
  expect(backEnd.sent).toEqual(['PUT /fed/clinical/v1/slots/a {"oldSlotId":"c"}']);
});

test('the other kind of consultation starts without the booking and the choice of the first', async () => {
  backEnd.statuses = { [CALL]: SCHEDULED, [REVIEW]: UNSCHEDULED };
  backEnd.booked = [day('2026-03-02', 'c')];
  const viewModel = await schedule(CALL);
  // Not awaited yet, so that two reads overlap. The answer for the first kind must not overwrite
  // the one asked for later.
  const late = viewModel.getEligibility(CALL);
  await viewModel.getEligibility(REVIEW);
  await late;
  expect(viewModel.state).toMatchObject({
    cpccData: { appointmentType: REVIEW },
    originalSelectedDateTime: null,
    selectedDateTime: null,
  });
  // With neither a booking nor a choice in the state, there is nothing to move and no request goes
  // out.
  await viewModel.updateAppointment(jest.fn());
  expect(backEnd.sent).toEqual([]);
});

test('a day that is booked up stays in the calendar, and costs no other its times', async () => {
  backEnd.statuses = { [CALL]: UNSCHEDULED };
  backEnd.free = [day('2026-03-02', 'a'), day('2026-03-03'), day('2026-03-04', 'b')];
  // The back end leaves out slots for 2026-03-03, yet the state must hold an empty list there,
  // just as backEnd.free does.
  expect((await schedule(CALL)).state.dateTimeList).toEqual(backEnd.free);
});

test('the booked time stands at its place among the free ones', async () => {
  backEnd.statuses = { [CALL]: SCHEDULED };
  const at = (id: string, startTime: string) => ({ ...slot(id), startTime });
  backEnd.booked = [{ date: '2026-03-02', slots: [at('b', '1:00 PM')] }];
  backEnd.free = [{ date: '2026-03-02', slots: [at('a', '11:00 AM'), at('c', '2:00 PM')] }];
  const viewModel = await schedule(CALL);
  // The starts are 11:00 AM, 1:00 PM and 2:00 PM, so the booked b belongs between a and c and not
  // at the front.
  expect(viewModel.state.dateTime?.slots.map(({ id }) => id)).toEqual(['a', 'b', 'c']);
});

test('a choice from an earlier visit is dropped once its time is no longer free', async () => {
  backEnd.statuses = { [CALL]: UNSCHEDULED };
  const viewModel = await schedule(CALL);
  viewModel.selectSlot('2026-03-02', slot('a'));
  await viewModel.getEligibility(CALL);
  // Reading again keeps the choice as long as a is still free on that day.
  expect(viewModel.state.selectedDateTime?.slots).toEqual([slot('a')]);
  // Now neither the day nor the slot is on offer, so the next read must clear the choice.
  backEnd.free = [day('2026-03-03', 'd')];
  await viewModel.getEligibility(CALL);
  expect(viewModel.state.selectedDateTime).toBeNull();
});

test.each([
  ['Error in getting Eligibility Response Content', { statuses: 500 }],
  ['Error in getting scheduled appointments Response Content', { booked: 500 }],
  ['Error in getting slots Response Content', { free: 500 }],
  ['Error in updating appointment', { change: 500 }],
])('the log says once: %s', async (line, refusal) => {
  // The refusal comes last and so replaces the good answer of the same name. The others stay good,
  // so just one request is refused in each row.
  Object.assign(backEnd, { booked: [day('2026-03-02', 'c')], statuses: { [CALL]: SCHEDULED } }, refusal);
  const warn = jest.spyOn(console, 'warn');
  const viewModel = await schedule(CALL);
  viewModel.selectSlot('2026-03-02', slot('a'));
  await viewModel.updateAppointment(jest.fn());
  // Compares all the calls, so a second line about the same failure would break the test, as would
  // one from the later steps.
  expect(warn.mock.calls).toEqual([[line, expect.objectContaining({ status: 500 })]]);
});

describe('a call whose answer is lost', () => {
  const chosen = day('2026-03-02', 'a');
  // The back end makes the booking and only then does the connection fail. The caller sees an
  // error although the call is booked.
  const book = () => {
    Object.assign(backEnd, { booked: [chosen], statuses: { [CALL]: SCHEDULED } });
    throw new TypeError('Network request failed');
  };

  test.each([
    ['booked', UNSCHEDULED, []],
    ['moved', SCHEDULED, [day('2026-03-02', 'c')]],
  ])('is %s, and leads on', async (_change, status, booked) => {
    Object.assign(backEnd, { booked, onChange: book, statuses: { [CALL]: status } });
    const viewModel = await schedule(CALL);
    viewModel.selectSlot('2026-03-02', slot('a'));
    // The row with a booking moves it, and the one without books for the first time.
    await (booked.length > 0 ? viewModel.updateAppointment(jest.fn()) : viewModel.bookAppointment(jest.fn()));
    expect(opened.mock.calls).toEqual([[CONFIRMATION]]);
    // The error alone doesn't count as a failed booking. Reading again shows the chosen time as
    // booked, and that decides.
    expect(viewModel.state).toMatchObject({ hasBookingFailed: false, originalSelectedDateTime: chosen });
  });

  test('is not booked again while nobody can tell what is booked', async () => {
    backEnd.statuses = { [CALL]: UNSCHEDULED };
    const viewModel = await schedule(CALL);
    viewModel.selectSlot('2026-03-02', slot('a'));
    // Both the answer to the booking and the read that follows it fail, so the view model can't
    // know whether a was booked.
    backEnd.onChange = () => {
      backEnd.statuses = 503;
      throw new TypeError('Network request failed');
    };
    await viewModel.bookAppointment(jest.fn());
    // The page then offers only to read again.
    expect(viewModel.state).toMatchObject({ apiError: { status: 503 }, hasBookingFailed: false });
  });
});

test('who comes back while a call is being booked finds it booked, and books no second one', async () => {
  backEnd.statuses = { [CALL]: UNSCHEDULED };
  const viewModel = await schedule(CALL);
  viewModel.selectSlot('2026-03-02', slot('a'));
  // Takes 50 ms before the booking shows. The wait of 10 ms further down puts the choice of b in
  // the middle of it.
  backEnd.onChange = async () => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    Object.assign(backEnd, { booked: [day('2026-03-02', 'a')], statuses: { [CALL]: SCHEDULED } });
  };
  const booking = viewModel.bookAppointment(jest.fn());
  // Starts while the booking is still under way, and must end with the new booking rather than
  // with the state before it.
  const comingBack = viewModel.getEligibility(CALL);
  await new Promise((resolve) => setTimeout(resolve, 10));
  viewModel.selectSlot('2026-03-02', slot('b'));
  await Promise.all([booking, comingBack, viewModel.bookAppointment(jest.fn())]);
  // Neither the choice of b nor the second press leads to a request.
  expect(backEnd.sent).toEqual(['POST /fed/clinical/v1/slots/a {}']);
  expect(viewModel.state.originalSelectedDateTime).toEqual(day('2026-03-02', 'a'));
});

test('a refused time can be replaced by another one', async () => {
  Object.assign(backEnd, { change: 409, statuses: { [CALL]: UNSCHEDULED } });
  const viewModel = await schedule(CALL);
  viewModel.selectSlot('2026-03-02', slot('a'));
  // By the time the booking is refused with 409, a is gone from the free times. The read that
  // follows therefore drops the choice.
  backEnd.free = [day('2026-03-02', 'b')];
  await viewModel.bookAppointment(jest.fn());
  expect(viewModel.state).toMatchObject({ hasBookingFailed: true, selectedDateTime: null });
  viewModel.selectSlot('2026-03-02', slot('b'));
  // Choosing another time clears the error and the failure, so the message goes away before the
  // next try.
  expect(viewModel.state).toMatchObject({ apiError: undefined, hasBookingFailed: false });
});

test('a member without consultations sees neither a card for them nor an error', async () => {
  const viewModel = new CpccDashboardViewModel(getEngagement());
  // The back end answers here without any questionnaires field, which must count as an empty list
  // and not as a failure.
  await viewModel.load();
  expect(viewModel.state.apiError).toBeUndefined();
  expect(viewModel.state.showCard).toBe(false);
});

test('a time is told in the zone of its own day', () => {
  jest.spyOn(Settings, 'defaultZone', 'get').mockReturnValue(IANAZone.create('America/New_York'));
  // In New York the clocks go forward on 8 March 2026, between these two days. A zone taken from
  // today would give the same name twice.
  expect(['2026-03-06', '2026-03-09'].map(nameZone)).toEqual(['EST', 'EDT']);
});
