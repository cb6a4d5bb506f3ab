/*
 * Checks `renderScreen` with a small component that reads the route, the business context and a
 * service, so one line of text proves that all three arrived. The first test covers parameters and
 * mocks, the second a failed call and its retry.
 */
import { useRoute } from '@react-navigation/native';
import { screen, userEvent } from '@testing-library/react-native';

import { getLocationService } from '@app/location';
import { useTavrinContext } from '@app/state';
import { Business } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { getStringProp } from '@core/utils';
import { Text } from '@ui';

import { renderScreen } from './render';
import { type CannedAnswers, httpError } from './service';

/**
 * The text joins the line with the first city found, such as `TOLVA Sacramento`. An empty result
 * would read `TOLVA undefined`.
 */
function FirstPlace() {
  const { businessContext } = useTavrinContext();
  const query = getStringProp(useRoute().params, 'query') ?? '';
  const [readPlaces] = useAsyncResource(getLocationService(businessContext).searchAllLocations, query);
  return <Text>{`${businessContext.business} ${readPlaces()[0]?.city}`}</Text>;
}

test("a screen gets its route's parameters and its line's mocks", async () => {
  const { calls } = await renderScreen(<FirstPlace />, { business: Business.TOLVA, params: { query: 'Sac' } });
  expect(await screen.findByText('TOLVA Sacramento')).toBeOnTheScreen();
  expect(calls('SEARCH_LOCATIONS')).toMatchObject([{ params: { query: 'Sac' } }]);
});

test('a failure shows the error frame in the chosen language, and a retry takes the new answer', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // Kept in a variable because the test changes this same object before the retry, and the answers
  // are read at each call.
  const answers: CannedAnswers = { SEARCH_LOCATIONS: httpError(500) };
  await renderScreen(<FirstPlace />, { answers, language: 'ES' });
  const retry = await screen.findByRole('button', { name: /intent/i });

  answers.SEARCH_LOCATIONS = [{ city: 'Denver' }];
  await userEvent.press(retry);
  expect(await screen.findByText('COMMERCIAL Denver')).toBeOnTheScreen();
});
