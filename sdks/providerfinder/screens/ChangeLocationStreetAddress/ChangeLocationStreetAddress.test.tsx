/*
 * Checks the address form at two levels: the schema alone, with a table of values, and the whole
 * screen, with a geocoder that fails. The screen test types an address, picks a suggested city and
 * submits twice, following the values through to the geocoder call.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { ReroRaroWrapper } from '@app/features/providerfinder/ReroRaroWrapper';
import { TavrinLocationService } from '@app/location/TavrinLocationService';
import { renderScreen } from '@testing/render';

import { Screen } from '../../navigation/routes';
import { validateCustomAddressSchema } from './useCustomAddressForm';

afterEach(() => jest.restoreAllMocks());

// The expected fields stand in the order in which the schema reports them. A home address passes
// with an empty ZIP code, and "1234" passes because the pattern asks for digits but not for a
// length.
test.each([
  ['HOME', '', []],
  ['CUSTOM', '', ['streetAddress1', 'cityState', 'zipCode']],
  ['CUSTOM', '123a', ['zipCode']],
  ['HOME', '1234', []],
])('the address %s with the ZIP code "%s" lacks %j', (searchLocationType, zipCode, expected) => {
  const schema = validateCustomAddressSchema({
    cityStateRequired: '',
    invalidZipCode: '',
    streetAddressRequired: '',
    zipCodeRequired: '',
  });
  // Street and city are filled exactly when a ZIP code is given, so "" leaves three required
  // fields empty, while "123a" leaves the ZIP code as the only fault.
  const typed = zipCode ? 'typed' : '';
  const values = { cityState: typed, searchLocationType, streetAddress1: typed, streetAddress2: '', zipCode };
  expect(schema.safeParse(values).error?.issues.map(({ path }) => path[0]) ?? []).toEqual(expected);
});

test('a suggested place counts although its field loses the focus, and an unknown address keeps what was typed', async () => {
  // A rejected lookup keeps the screen open, which is what lets the form be submitted a second
  // time below.
  const geocode = jest.spyOn(TavrinLocationService.prototype, 'getLocationFromAddress');
  geocode.mockRejectedValue(new Error('Not found'));
  await renderScreen(<ReroRaroWrapper />, {
    answers: { GET_PROFILE_ADDRESS: {}, SEARCH_LOCATIONS: [{ city: 'Denver', stateCd: 'CO' }] },
    hosted: true,
    params: { screen: Screen.CHANGE_LOCATION_STREET_ADDRESS },
  });
  await userEvent.type(await screen.findByTestId('streetAddress'), '1 Elm St');
  const cityState = screen.getByTestId('cityStateInputfield');
  await fireEvent.changeText(cityState, 'Denv');
  // The blur comes before the press on purpose: the suggestions have to outlive the loss of focus.
  await fireEvent(cityState, 'blur');
  await userEvent.press(await screen.findByRole('button', { name: 'Denver, CO' }));
  expect(cityState).toHaveDisplayValue('Denver, CO');

  await userEvent.type(screen.getByTestId('zipCodeInputField'), '80202');
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(await screen.findByText(/couldn’t find this address/)).toBeVisible();
  expect(cityState).toHaveDisplayValue('Denver, CO');
  expect(geocode).toHaveBeenLastCalledWith(
    expect.objectContaining({ city: 'Denver', state: 'CO', streetAddress1: '1 Elm St', zipCode: '80202' }),
  );

  // "Santa Fe" also ends in two letters after a space, so this guards against splitting it into a
  // city and a state.
  await fireEvent.changeText(cityState, 'Santa Fe');
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(geocode).toHaveBeenLastCalledWith(expect.objectContaining({ city: 'Santa Fe' })));
});
