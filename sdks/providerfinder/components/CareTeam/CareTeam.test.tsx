/*
 * Runs the care team screens through the app's own wrapper, with GET_CARE_TEAM answered by made-up
 * data. The tests cover the order and length of the landing's list, the way to a health system,
 * and how each kind of helper is reached.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { ReroRaroWrapper } from '@app/features/providerfinder/ReroRaroWrapper';
import { AppUrl } from '@core/models';
import { resourceCache } from '@core/sdk';
import { fakeDevice } from '@testing/platform/device';
import { renderScreen } from '@testing/render';

import { Screen } from '../../navigation/routes';

/**
 * Only a provider gets a providerId, here the same as the name. Helpers have none, which is why
 * cards must cope without it.
 */
const person = (memberType: string, providerDisplayNm: string, phone?: { extension?: string; number: string }) => ({
  memberType,
  phone,
  providerDisplayNm,
  providerId: memberType === 'provider' ? providerDisplayNm : undefined,
});

const open = (GET_CARE_TEAM: object, route: Screen) =>
  renderScreen(<ReroRaroWrapper />, { answers: { GET_CARE_TEAM }, hosted: true, params: { screen: route } });

// The cache outlives a test, so without this the next one could be given the care team of the one
// before.
afterEach(() => resourceCache().clear());

// Two doctors and two added people make four. Ann Lee, Bo Diaz and Cy Moss fill the three places,
// so Di Park is left out.
test('the landing shows three people, primary doctors first', async () => {
  const doctors = ['Ann Lee', 'Bo Diaz'].map((name) => person('provider', name));
  const added = ['Cy Moss', 'Di Park'].map((name) => person('provider', name));
  await open({ careTeam: added, pcp: { providers: doctors } }, Screen.FIND_CARE);
  expect(await screen.findByText('Ann Lee')).toBeVisible();
  expect(screen.getByText('Cy Moss')).toBeVisible();
  expect(screen.queryByText('Di Park')).toBeNull();
  expect(screen.queryByText('Why Have a Primary Care Provider?')).toBeNull();
});

test('a health system of which little is known shows its telephone number', async () => {
  const healthSystem = { hsePhNo: '800-555-0150', name: 'Alder Health' };
  await open({ careTeam: [{ ...person('provider', 'Ann Lee'), healthSystem }] }, Screen.MY_CARETEAM);
  await userEvent.press(await screen.findByText('About Alder Health'));
  expect(await screen.findByText('Member Services')).toBeVisible();
});

// Joan Ortiz has a number with a country code, shown in groups but dialled as digits only. Lou
// Dean has an extension, shown beside the link and not dialled. Max Frey has no number, so his
// drawer offers the ID card.
test('each kind of helper is reached in their own way, on the number as it is stored', async () => {
  const careTeam = [
    person('advocate', 'Joan Ortiz', { number: '1-800-555-0144' }),
    person('advocate', 'Max Frey'),
    person('coach', 'Lou Dean', { extension: '12', number: '800-555-0145' }),
  ];
  const { navigationHandler } = await open({ careTeam }, Screen.MY_CARETEAM);
  await userEvent.press(await screen.findByText(/1 \(800\) 555-0144/));
  await userEvent.press(screen.getByText('Call 800-555-0145'));
  expect(fakeDevice.openedUrls).toEqual(['tel:18005550144', 'tel:8005550145']);
  expect(screen.getByText('(ext-12)')).toBeVisible();

  await userEvent.press(screen.getByTestId('member.Max_Frey'));
  await userEvent.press(await screen.findByText('View ID Card'));
  expect(navigationHandler.linkTo).toHaveBeenCalledWith({ action: AppUrl.IDCARD_LANDING });
});
