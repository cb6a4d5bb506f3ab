/*
 * Checks that a sign-on fetched for the rating site is not used again on a later visit.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { renderScreen } from '@testing/render';
import { Text } from '@ui';

import { RateProvider } from './RateProvider';

/**
 * Stands in for the details screen: the toggle mounts and unmounts RateProvider, and the
 * unmounting is what clears the sign-on.
 */
function Details() {
  const [isRating, setRating] = useState(false);
  return (
    <>
      <Text onPress={() => setRating(!isRating)}>{isRating ? 'Back' : 'Rate'}</Text>
      {isRating && <RateProvider reviewRatings={undefined} />}
    </>
  );
}

test('each visit to the rating site has a sign-on of its own', async () => {
  const signOn = { additionalParams: { RelayState: 'r' }, samlAssertion: 's', vendorUrl: 'https://ratings.example/' };
  const answers = { GET_CARE_RATE_PROVIDER_SSO: signOn };
  const { calls } = await renderScreen(<Details />, { answers, hosted: true });
  for (const visit of [1, 2]) {
    await userEvent.press(await screen.findByText('Rate'));
    // The count must grow from 1 to 2. A sign-on left in the cache would keep it at 1 on the
    // second visit and fail the wait.
    await waitFor(() => expect(calls('GET_CARE_RATE_PROVIDER_SSO')).toHaveLength(visit));
    await userEvent.press(await screen.findByText('Back'));
  }
});
