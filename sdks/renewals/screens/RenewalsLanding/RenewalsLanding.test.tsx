/*
 * Checks, through RenewalsWrapper, that the renewal date is shown and when the Renewal Due banner
 * joins it.
 */
import { screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';

import { RenewalsWrapper } from '@app/features/renewals/RenewalsWrapper';
import { Business } from '@core/models';
import { renderScreen } from '@testing/render';

import { RenewalsFeatures } from '../../contract';

const banner = [RenewalsFeatures.EXPIRATION_BANNER];

// The banner appears at 30 days but not at 31, remains 3 days after the date, and is absent at 10
// days when its feature is off.
test.each([
  { days: 30, features: banner, alerts: 1 },
  { days: -3, features: banner, alerts: 1 },
  { days: 31, features: banner, alerts: 0 },
  { days: 10, features: [], alerts: 0 },
])('$days days before the renewal, with $features: $alerts alerts', async ({ alerts, days, features }) => {
  const renewalDate = DateTime.now().plus({ days });
  const member = { profile: { primaryId: 't1', renewalDate } };
  await renderScreen(<RenewalsWrapper />, { business: Business.TOLVA, features, member });

  // Waiting for the date comes first, since a count of 0 alerts would also pass before the screen
  // has rendered.
  expect(await screen.findByText(`Renewal Date ${renewalDate.toFormat('MM/dd/yyyy')}`)).toBeVisible();
  expect(screen.queryAllByText(/^Renewal Due/)).toHaveLength(alerts);
});
