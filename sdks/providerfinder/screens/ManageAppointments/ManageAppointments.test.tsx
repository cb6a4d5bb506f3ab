import { screen, userEvent } from '@testing-library/react-native';
import { DateTime } from 'luxon';

import { ReroRaroWrapper } from '@app/features/providerfinder/ReroRaroWrapper';
import { ProviderFinder } from '@core/models';
import { renderScreen } from '@testing/render';

import { Screen } from '../../navigation/routes';

const { AppointmentStatus, BookingType } = ProviderFinder;

test('a visit is for whom it was listed for, whatever the back end says of its patient', async () => {
  const startDateTime = DateTime.local().plus({ days: 2 }).toISO();
  const appointment = {
    booking: { item: [] },
    directoryProvider: { id: 'p', location: { address: {} }, providerName: 'Ann Lee' },
    id: 'visit-1',
    provider: { address: {}, name: 'Ann Lee' },
    status: AppointmentStatus.CONFIRMED,
    timeslot: { locationId: 'p~a', startDateTime },
  };
  const { calls } = await renderScreen(<ReroRaroWrapper />, {
    answers: {
      GET_CARE_APPOINTMENTS: { appointments: [appointment], total: 1 },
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
