/*
 * Exercises the landing screen from the outside: renders ReroRaroWrapper, presses what a member
 * would press and checks the texts, back-end calls and opened links that follow. Back-end answers
 * are passed per test through open, on top of a family with two plans. Home addresses resolve to
 * one stubbed place unless a test says otherwise. Spies and cached resources are dropped after
 * each test, so a test must set up its own permission and position.
 */
import { screen, userEvent, waitFor, within } from '@testing-library/react-native';

import { ReroRaroWrapper } from '@app/features/providerfinder/ReroRaroWrapper';
import { TavrinLocationService } from '@app/location/TavrinLocationService';
import { useRequiredContext } from '@core/hooks';
import type { Place } from '@core/host';
import { AddressType, AppUrl, ProviderFinder, State } from '@core/models';
import { resourceCache } from '@core/sdk';
import { permissions } from '@platform/permissions';
import { getCurrentPosition } from '@platform/position';
import { fakeDevice } from '@testing/platform/device';
import { renderScreen } from '@testing/render';
import { httpError } from '@testing/service';
import { Button } from '@ui';

import { ProviderFinderFeatures as Flag } from '../../contract';
import { ProviderFinderContext } from '../../ProviderFinderContext';
import type { WireBootstrapContract } from '../../services/wire';

const { ContractStatus, MoreSearchActionType, MoreSearchOptionsCode, RelationshipCode, TavrinFeatures } =
  ProviderFinder;

/**
 * One row for one member on one plan, so a family of two on the same plan is two rows with the
 * same contractUid. The overrides are spread last and win over the subscriber's defaults.
 */
const plan = (contractUid: string, planNm: string, more: Partial<WireBootstrapContract> = {}) => ({
  brandCd: 'QOV',
  contractUid,
  coverageList: [{ coverageTypeList: ['MEDICAL', 'DENTAL', 'VISION'], networkList: [], planNm, prefixList: [] }],
  firstNm: 'Dana',
  hcId: 'H1',
  lastNm: 'Rivers',
  mbrUid: 'member-1',
  relationshipCd: RelationshipCode.SUBSCRIBER,
  statusCd: ContractStatus.ACTIVE,
  ...more,
});
/**
 * Laid over the subscriber's row to make it a dependent's; hcId and last name stay the same, which
 * keeps the family together.
 */
const son = { firstNm: 'Leo', mbrUid: 'member-2', relationshipCd: RelationshipCode.DEPENDENT };
const daughter = { firstNm: 'Mia', mbrUid: 'member-3', relationshipCd: RelationshipCode.DEPENDENT };

/** Mia is on the second plan alone. */
const contractList = [plan('C1', 'Gold'), plan('C1', 'Gold', son), plan('C2', 'Silver', daughter)];

/**
 * A test's own answers are spread after the family, so an answer for GET_CARE_BOOTSTRAP replaces
 * the contract list entirely instead of merging with it. The answers are copied into a new object
 * here, which matters to a test that changes them later.
 */
const open = ({ answers, ...options }: Parameters<typeof renderScreen>[1] = {}) =>
  renderScreen(<ReroRaroWrapper />, {
    answers: { GET_CARE_BOOTSTRAP: { contractList }, ...answers },
    hosted: true,
    ...options,
  });

/**
 * Waits for the element to appear before pressing, so steps can follow one another without
 * explicit waits for drawers or loaded data.
 */
const press = async (role: 'button' | 'link' | 'radio', name: RegExp | string) =>
  userEvent.press(await screen.findByRole(role, { name }));

const place: Place = { city: 'Denver', latitude: 39.7, longitude: -105, state: State.CO, zipCode: '80202' };

beforeEach(() => {
  // Spied on the prototype, so it holds for whichever instance the app creates.
  jest.spyOn(TavrinLocationService.prototype, 'getLocationFromAddress').mockResolvedValue(place);
});
// Restoring comes after each test because some replace the same methods with their own results.
afterEach(() => {
  jest.restoreAllMocks();
  // The permission and the position of the test before.
  resourceCache().clear();
});

// Each row gives the bootstrap answer, the feature flags and the start of the notice expected. A
// missing contract list stands for a member without active cover; two of the rows get their notice
// from flags.
describe('a member with nothing to search in', () => {
  // Has no contract list at all: the ended contract is known by its feature alone, whereas the
  // next constant carries the feature on an active plan.
  const terminated = { terminatedContractFeatureList: [TavrinFeatures.MEDICARE_SUPPLEMENT] };
  const supplement = [plan('C1', 'Plan G', { tavrinFeatureList: [TavrinFeatures.MEDICARE_SUPPLEMENT] })];

  test.each([
    ['whose cover has ended', {}, [], /^Find care is not available/],
    ['who had a Medicare Supplement plan', terminated, [], /^Important Information for Medicare Supplement/],
    ['who has one', { contractList: supplement }, [], /^Important Information for Medicare Supplement/],
    [
      'of the partner plan alone',
      { contractList },
      [Flag.OSTREL_HEALTH_ONLY_PRODUCT],
      /^To find care using your Ostrel/,
    ],
    ['with medical care from the partner', {}, [Flag.MSG_OSTREL_HEALTH_PRODUCT], /^Your medical benefits are with/],
  ])('%s gets a notice in place of the finder', async (_case, bootstrap, features, notice) => {
    // The row's bootstrap takes the place of the default family, so an empty object really means
    // no contracts.
    await open({ answers: { GET_CARE_BOOTSTRAP: bootstrap }, features });
    expect(await screen.findByText(notice)).toBeVisible();
    // Checked after the notice has been found; on a screen still loading, the absence would prove
    // nothing.
    expect(screen.queryByText('More Ways to Find Care')).toBeNull();
  });
});

describe('whom the search is for', () => {
  // All three radios are enabled at this point, Mia's included, although she is not on the first
  // plan. Closing without a choice settles on Dana, the first row, and that is reported to the
  // back end once.
  test('the first visit asks, and closing the question chooses the first of the family', async () => {
    const { calls } = await open({ features: [Flag.INITIATE_MEMBER_SELECTION] });
    expect(await screen.findAllByRole('radio', { disabled: false })).toHaveLength(3);
    await userEvent.press(
      within(screen.getByTestId('changeMemberDrawer.drawer')).getByRole('button', { name: 'Close' }),
    );
    expect(await screen.findByRole('button', { name: 'For Dana' })).toBeVisible();
    expect(calls('CARE_USER_ACTION')).toHaveLength(1);
  });

  // The search starts on Gold, which covers Dana and Leo, so Mia's radio is disabled. Silver
  // covers Mia alone, and selecting it moves the search to her without a further question.
  test('only those whom the plan covers can be chosen, until the plan is changed to theirs', async () => {
    await open();
    await press('button', 'For Dana');
    expect(screen.getByRole('radio', { name: /Mia Rivers/ })).toBeDisabled();
    await press('radio', /Leo Rivers/);
    expect(await screen.findByRole('button', { name: 'For Leo' })).toBeVisible();

    await press('button', 'Medical, Dental, and Vision Coverage');
    await press('radio', /^Silver/);
    await press('button', 'Select Plan');
    expect(await screen.findByRole('button', { name: 'For Mia' })).toBeVisible();
  });
});

describe('where the search starts', () => {
  // Rows hold the permission, the position or the error thrown for it, and the Spanish label
  // expected. The last row has the permission but no position, so a granted permission alone must
  // not be enough.
  test.each([
    ['near the device, in the language of the member', 'granted', place, 'Cerca de mí'],
    ['at home without the permission', 'denied', place, 'Dirección de casa'],
    ['at home when there is no position', 'granted', new Error('Timed out'), 'Dirección de casa'],
  ] as const)('%s', async (_case, permission, position, label) => {
    jest.spyOn(permissions, 'check').mockResolvedValue(permission);
    jest.mocked(getCurrentPosition).mockImplementation(async () => {
      if (position instanceof Error) throw position;
      return position;
    });
    // Turns the device's coordinates into a place, so the first row needs no geocoding.
    jest.spyOn(TavrinLocationService.prototype, 'getLocationFromGeolocation').mockResolvedValue(place);
    await open({ language: 'ES' });
    expect(await screen.findByRole('button', { name: label })).toBeVisible();
  });

  // Checks that a changed home address reaches both the selected location and the stored home
  // coordinates. Permission is denied so that the search starts from home.
  test('at the new home, once the member has moved', async () => {
    jest.spyOn(permissions, 'check').mockResolvedValue('denied');
    const home = {
      addressLineOne: '1 Elm St',
      addressTypeCd: { code: AddressType.HOME },
      countryCd: { code: 'US' },
      stateCd: { code: State.CO },
    };
    const livingIn = (zipCd: string) => ({ address: [{ ...home, zipCd }] });
    // Kept in a variable because the address is swapped halfway through the test.
    const answers = { GET_PROFILE_ADDRESS: livingIn('80202') };
    // Derives the latitude from the ZIP code, so stale coordinates would be noticed as well as a
    // stale code: 80202 / 2000 is 40.101 and 80301 / 2000 is 40.1505.
    jest.mocked(TavrinLocationService.prototype.getLocationFromAddress).mockImplementation(async ({ zipCode }) => ({
      ...place,
      latitude: Number(zipCode) / 2000,
      zipCode,
    }));
    // A probe that prints both places from the finder's state as its title. Pressing it clears the
    // cached addresses, which makes the app ask for them again.
    function Places() {
      const { profileService, state } = useRequiredContext(ProviderFinderContext, 'The test requires the finder');
      const places = [state.selectedLocation, state.homeAddressCoordinates].map(
        (found) => `${found?.zipCode} at ${found?.latitude}`,
      );
      return <Button onPress={() => resourceCache(profileService.getAddresses).clear()} title={places.join()} />;
    }
    // Calls renderScreen directly because open would copy the answers. Object.assign adds the
    // family to the same object and returns it, so the assignment further down can still change
    // what the back end replies.
    await renderScreen(
      <>
        <ReroRaroWrapper />
        <Places />
      </>,
      {
        answers: Object.assign(answers, { GET_CARE_BOOTSTRAP: { contractList } }),
        features: [Flag.FC_FTS],
        hosted: true,
      },
    );
    await press('button', 'Try Our New Search (Beta)');
    answers.GET_PROFILE_ADDRESS = livingIn('80301');
    // The title is the two places joined by a comma; finding it also proves that the first address
    // had arrived before the cache is cleared.
    await press('button', '80202 at 40.101,80202 at 40.101');
    expect(await screen.findByText('80301 at 40.1505,80301 at 40.1505')).toBeVisible();
  });

  // The failing address request leaves no home to fall back on, and the denied permission no
  // position. Asking again yields "blocked", which brings up the hint about settings; choosing
  // Denver by name still works afterwards.
  test('nowhere without an address, until a place is chosen; a refused position says how to allow it', async () => {
    jest.spyOn(permissions, 'check').mockResolvedValue('denied');
    jest.spyOn(permissions, 'request').mockResolvedValue('blocked');
    await open({
      answers: { GET_PROFILE_ADDRESS: httpError(500), SEARCH_LOCATIONS: [{ city: 'Denver', stateCd: 'CO' }] },
    });
    await press('button', 'Choose a place');
    await press('button', 'Use My Current Location');
    expect(await screen.findByText(/let the app use your location/)).toBeVisible();

    await press('button', 'City, State or ZIP Code');
    await userEvent.type(await screen.findByPlaceholderText('City or ZIP code'), 'Den');
    await press('button', 'Denver, CO');
    expect(await screen.findByRole('button', { name: 'Denver, CO' })).toBeVisible();
  });
});

describe('further ways to find care', () => {
  // Every option carries the same url, so what a press does depends on the action type and the
  // code.
  const option = (code: ProviderFinder.MoreSearchOptionsCode, actionType: ProviderFinder.MoreSearchActionType) => ({
    actionType,
    code,
    labelKey: `${code}_LABEL`,
    tileDetailsKey: `${code}_DETAILS`,
    url: 'https://partner.example/',
  });
  const GET_CARE_MORE_SEARCH_OPTIONS = {
    optionList: [
      option(MoreSearchOptionsCode.VIRTUAL_CARE, MoreSearchActionType.INTERNAL_QWP_NAVIGATION),
      option(MoreSearchOptionsCode.DENTAL_DISCOUNT, MoreSearchActionType.EXTERNAL_NAVIGATION),
      option(MoreSearchOptionsCode.VISION_PLUS, MoreSearchActionType.INTERNAL_NAVIGATION),
    ],
  };

  // The external option opens its url on the device, while the internal one goes to the navigation
  // handler. The exact match on opened urls shows that Virtual Care did not open its own. Vision
  // Plus has an action type with no destination here and gets no card.
  test('each leads where the back end says, and one that leads nowhere is left out', async () => {
    const { navigationHandler } = await open({ answers: { GET_CARE_MORE_SEARCH_OPTIONS } });
    await press('button', /^Dental Discounts/);
    await press('button', /^Virtual Care/);
    expect(fakeDevice.openedUrls).toEqual(['https://partner.example/']);
    expect(navigationHandler.linkTo).toHaveBeenCalledWith({ action: AppUrl.VIRTUAL_CARE_HUB });
    expect(screen.queryByText('Vision Savings')).toBeNull();
  });

  // Dental Discounts is the option that opened a url in the test above; with this flag the same
  // press gives an explanation and opens nothing.
  test('for a Medicare Supplement plan all of them explain why there is no search', async () => {
    await open({ answers: { GET_CARE_MORE_SEARCH_OPTIONS }, features: [Flag.MEDICARE_SUPPLEMENT_PRODUCT] });
    await press('button', /^Dental Discounts/);
    expect(await screen.findByText('Medicare Supplement Plans')).toBeVisible();
    expect(fakeDevice.openedUrls).toEqual([]);
  });
});

// Pharmacy comes without reason codes and is therefore not asked about. Dentist has a positive
// reason only, yet "No" can still be sent, and it is tracked once.
test('the member is asked about the links for which there are answers to choose from', async () => {
  const reason = { actionReasonCode: 'P1', actionReasonMsg: 'I need this', actionReasonType: 'choice' };
  const providers = [
    { actionReasonCodes: { positive: [reason] }, code: 'DENTAL', name: 'Dentist' },
    { code: 'PHARMACY', name: 'Pharmacy' },
  ];
  const { calls } = await open({ answers: { GET_CARE_QUICK_LINKS: { providers } } });
  await press('button', 'Is Dentist right for you?');
  expect(screen.queryByRole('button', { name: 'Is Pharmacy right for you?' })).toBeNull();
  await press('button', 'No');
  await press('button', 'Send');
  await waitFor(() => expect(calls('TRACK_CARE_ACTION')).toHaveLength(1));
});

// Amounts arrive as text with thousands separators. The family deductible has a limit only and
// must be dropped, leaving two entries: the first has no previous, the second no next.
test('the plan’s progress is stepped through, without entries that lack their numbers', async () => {
  const amounts = { limit: '1,500.00', remaining: '500.00', spent: '1,000.00' };
  const GET_CARE_BENEFIT_DETAILS = {
    FAM_DEDUCTIBLE_IN: { limit: '3,000.00' },
    IND_DEDUCTIBLE_IN: amounts,
    IND_OUTOFPOCKET_IN: { ...amounts, remaining: '250.00' },
  };
  await open({ answers: { GET_CARE_BENEFIT_DETAILS } });
  const card = within(await screen.findByTestId('macroCosts.card'));
  expect(card.getByText('Deductible, In-Network')).toBeVisible();
  expect(card.getByRole('button', { name: 'Previous' })).toBeDisabled();
  await press('button', 'Next');
  expect(card.getByText('$250.00 left')).toBeVisible();
  // Would fail if the incomplete entry were kept, because one step through three entries still
  // leaves a next one.
  await waitFor(() => expect(card.getByRole('button', { name: 'Next' })).toBeDisabled());
});
