import { act, screen, userEvent } from '@testing-library/react-native';
import { DateTime } from 'luxon';

import { ReroRaroWrapper } from '@app/features/providerfinder/ReroRaroWrapper';
import { ProviderFinder } from '@core/models';
import { deviceEvents, fakeDevice, setAppActivity } from '@testing/platform/device';
import { renderScreen } from '@testing/render';

import { Screen } from '../../navigation/routes';

const { AppointmentStatus, BookingType } = ProviderFinder;

const visitOn = (day: DateTime) => {
  const appointment = {
    booking: { item: [] },
    directoryProvider: { id: 'p', location: { address: {} }, providerName: 'Ann Lee' },
    id: 'visit-1',
    provider: { address: {}, name: 'Ann Lee' },
    status: AppointmentStatus.CONFIRMED,
    timeslot: { locationId: 'p~a', startDateTime: day.toISO() },
  };
  return { appointments: [appointment], total: 1 };
};

test('a visit is for whom it was listed for, whatever the back end says of its patient', async () => {
  const { calls } = await renderScreen(<ReroRaroWrapper />, {
    answers: {
      GET_CARE_APPOINTMENTS: visitOn(DateTime.local().plus({ days: 2 })),
      GET_CARE_AVAILABILITY: { timeslots: [] },
      GET_CARE_BOOKING_REQUEST: { id: 'booking-1', type: BookingType.INTERNAL },
    },
    hosted: true,
    params: { screen: Screen.MANAGE_APPOINTMENTS },
  });
  expect(await screen.findByText('Dana Rivers')).toBeVisible();
  await userEvent.press(screen.getByText('Ann Lee'));
  expect(await screen.findByText('Patient')).toBeVisible();
  expect(screen.getByText('Dana Rivers')).toBeVisible();
  expect(calls('GET_CARE_APPOINTMENTS')).toMatchObject([{ body: { memberId: 'member-1' } }]);

  await userEvent.press(screen.getByRole('button', { name: /^Reschedule/ }));
  expect(await screen.findByText(/^No times are free/)).toBeVisible();
  // On the page, and as the one who can be chosen.
  expect(screen.getAllByText('Dana Rivers')).toHaveLength(2);
});

test('whoever comes back after a minute cancels a visit as the other parent has moved it meanwhile', async () => {
  const [former, moved] = [2, 9].map((days) => DateTime.local().plus({ days }).set({ hour: 9 }));
  const answers = { GET_CARE_APPOINTMENTS: visitOn(former!) };
  const { calls } = await renderScreen(<ReroRaroWrapper />, {
    answers,
    hosted: true,
    params: { screen: Screen.MANAGE_APPOINTMENTS },
  });
  await userEvent.press(await screen.findByText('Ann Lee'));
  await userEvent.press(await screen.findByRole('button', { name: /^Cancel/ }));
  const dateOf = (day?: DateTime) => new RegExp(`${day?.toFormat('MMMM d')}, `);
  // On the page, and in the question.
  expect(await screen.findAllByText(dateOf(former))).toHaveLength(2);

  const { now } = Date;
  let minutesLater = 0;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + minutesLater * 60_000);
  const leaveFor = async (minutes: number) => {
    await act(async () => setAppActivity('background'));
    minutesLater += minutes;
    await act(async () => setAppActivity('active'));
  };
  answers.GET_CARE_APPOINTMENTS = visitOn(moved!);
  await leaveFor(0.5);
  // Without a connection, nothing could take the place of what is known.
  fakeDevice.network = { isConnected: false, type: 'none' };
  await leaveFor(2);
  expect(calls('GET_CARE_APPOINTMENTS')).toHaveLength(1);
  await act(async () => deviceEvents.network.emit({ isConnected: true, type: 'wifi' }));
  expect(await screen.findAllByText(dateOf(moved))).toHaveLength(2);
  expect(calls('GET_CARE_APPOINTMENTS')).toHaveLength(2);
  // This return ends the session.
  await leaveFor(20);
  expect(calls('GET_CARE_APPOINTMENTS')).toHaveLength(2);
});
