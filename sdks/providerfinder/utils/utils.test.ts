/*
 * Checks how names, titles and addresses from the back end are made ready to show. The inputs are
 * tables of edge cases, and the three title functions share one table so that they stay in step.
 */
import { addressFromVeltrace } from './address';
import {
  getFormattedName,
  getProviderNameWithAllTitles,
  getProviderNameWithTitleCount,
  getProviderNameWithTitles,
} from './providerName';

// A single small letter is enough to leave a name as it is.
test.each([
  ["JOHN O'NEIL-SMITH III", "John O'Neil-Smith III"],
  ['McDonald Clinic', 'McDonald Clinic'],
  ['CITY URGENT CARE 24 HR', 'City Urgent Care 24 Hr'],
  [undefined, undefined],
])('the name %s is shown as %s', (name, expected) => expect(getFormattedName(name)).toBe(expected));

// Two titles are shown, so three leave a count of 1. The asterisk on MD marks the count, although
// the hidden PhD has none.
test.each([
  [undefined, 'Jane Roe', 0, 'Jane Roe'],
  [['MD', 'DO'], 'Jane Roe, MD, DO', 0, 'Jane Roe, MD, DO'],
  [['MD', 'DO', 'PhD'], 'Jane Roe, MD, DO, +1', 1, 'Jane Roe, MD, DO, ${count}'],
  [['MD*', 'DO', 'PhD'], 'Jane Roe, MD*, DO, +1*', 1, 'Jane Roe, MD*, DO, ${count}'],
])('a name with the titles %j', (titles, short, additionalTitlesCount, providerName) => {
  expect(getProviderNameWithTitles('Jane Roe', titles)).toBe(short);
  expect(getProviderNameWithTitleCount('Jane Roe', titles)).toEqual({ additionalTitlesCount, providerName });
  expect(getProviderNameWithAllTitles('Jane Roe', titles)).toBe(['Jane Roe', ...(titles ?? [])].join(', '));
});

const complete = { addressId: 'a', addressOne: '1 Main St', city: 'Oakland', postalCode: '94607', state: 'CA' };

// Texts become numbers, and runs of white space become one space. A latitude of -1 and a distance
// of 0 count as unknown.
test.each([
  [
    { ...complete, addressTwo: 'Suite  200\n Floor 3', distance: '1.5', latitude: '-1', longitude: '-77.5' },
    { backendMalingAddressLine2: 'Suite 200 Floor 3', distance: 1.5, latitude: undefined, longitude: -77.5 },
  ],
  [
    { ...complete, distance: 0, latitude: '' },
    { distance: undefined, latitude: undefined, streetAddress1: '1 Main St', zipCode: '94607' },
  ],
])('the address %j is read', (wire, expected) => expect(addressFromVeltrace(wire)).toMatchObject(expected));

test('of an incomplete address only the id is kept', () => {
  expect(addressFromVeltrace({ ...complete, postalCode: '' })).toEqual({ addressId: 'a' });
});
