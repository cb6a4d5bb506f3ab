import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Suspense } from 'react';

import { TavrinLocationService } from '@app/location/TavrinLocationService';
import type { Place } from '@core/host';
import { ProviderFinder, State } from '@core/models';
import { createFeatureStack } from '@core/navigation';
import { resourceCache, useAsyncResource } from '@core/sdk';
import { permissions } from '@platform/permissions';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { ProviderFinderFeatures as Flag } from '../../contract';
import { useBootstrapInitialDataLoad } from '../../hooks/useBootstrapInitialDataLoad';
import { useInitialLocation } from '../../hooks/useInitialLocation';
import { landingScreens } from '../../navigation/landingScreens';
import { type ProviderFinderParamList, Screen } from '../../navigation/routes';
import { searchScreens } from '../../navigation/searchScreens';
import {
  type ProviderFinderContextValue,
  useProviderFinderContextOnly,
  useProviderFinderContext,
} from '../../ProviderFinderContext';
import type { WireBootstrapContract } from '../../services/wire';
import { FreeTextSearchNotice } from '../FreeTextSearch/FreeTextSearchNotice';

const { ContractStatus, SuggestionItemType, SuggestionLocationType } = ProviderFinder;

/** Stands for the results: it shows what was searched for. */
function Results() {
  const { navigation, state } = useProviderFinderContext();
  // The last route is the one on top. Its params may be missing, hence the empty defaults.
  const route = navigation.getState().routes.at(-1);
  const { query = '' } = (route?.params ?? {}) as ProviderFinderParamList[Screen.SEARCH_RESULTS];
  return state.selectedLocation ? <FreeTextSearchNotice query={query} /> : null;
}

/**
 * The results entry comes last so that it replaces any screen spread in under the same key.
 */
const screens = { ...landingScreens, ...searchScreens, [Screen.SEARCH_RESULTS]: { getComponent: () => Results } };
const Stack = createFeatureStack<ProviderFinderContextValue, Pick<ProviderFinderParamList, keyof typeof screens>>(
  useProviderFinderContextOnly,
  screens,
);

/**
 * A component of its own, so that if the hook suspends, the boundary around it hides only this and
 * not the stack.
 */
function InitialLocation() {
  useInitialLocation();
  return null;
}

function Finder() {
  const { providerFinderService, state } = useProviderFinderContextOnly();
  const [bootstrapReader] = useAsyncResource(providerFinderService.getBootstrap, {});
  useBootstrapInitialDataLoad({ bootstrapReader });
  // The screens wait until the bootstrap has been copied into the state.
  if (!state.bootstrap) return null;
  return (
    <>
      <Suspense fallback={null}>
        <InitialLocation />
      </Suspense>
      <Stack />
    </>
  );
}

/**
 * An active medical plan. Its brand QOV, prefix QVA and default contract C1 turn up again in the
 * request checked further down.
 */
const plan = (mbrUid: string, firstNm: string, contractUid = 'C1'): WireBootstrapContract => ({
  brandCd: 'QOV',
  contractUid,
  coverageList: [{ coverageTypeList: ['MEDICAL'], networkList: [], planNm: 'Gold', prefixList: ['QVA'] }],
  firstNm,
  hcId: 'H1',
  lastNm: 'Rivers',
  mbrUid,
  statusCd: ContractStatus.ACTIVE,
});
/**
 * Two people with different contracts, so that a link for a family member has someone to switch
 * to.
 */
const contractList = [plan('member-1', 'Dana'), plan('member-2', 'Leo', 'C2')];

const home: Place = { city: 'Denver', latitude: 39.7, longitude: -105, state: State.CO, zipCode: '80202' };
const boulder: Place = { city: 'Boulder', latitude: 40, longitude: -105.3, state: State.CO, zipCode: '80301' };
const locate = jest.spyOn(TavrinLocationService.prototype, 'getLocationFromAddress');

async function open(answers: CannedAnswers = {}, params?: object) {
  // Object.assign changes the caller's own object instead of copying it. Tests rely on that: they
  // put a new answer into it after opening, and the next call gets that one.
  const opened = await renderScreen(<Finder />, {
    answers: Object.assign(answers, { GET_CARE_BOOTSTRAP: { contractList } }),
    features: [Flag.FC_FTS],
    hosted: true,
    params: params && { params, screen: Screen.FIND_CARE },
  });
  // Gives the params of the results if they are the current screen, and undefined on any other,
  // which is how the tests tell that no search was opened.
  const search = () => {
    const route = opened.navigation.getCurrentRoute();
    return route?.name === (Screen.SEARCH_RESULTS as string) ? route.params : undefined;
  };
  return { ...opened, search };
}

const press = async (role: 'button' | 'link' | 'radio', name: RegExp | string) =>
  userEvent.press(await screen.findByRole(role, { name }));
const type = async (text: string) => userEvent.type(await screen.findByTestId('lookupSearch.query'), text);

beforeEach(() => {
  // With the permission denied, no test depends on where the device is.
  jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  // ZIP code 00000 cannot be found, 80301 is Boulder, and anything else counts as home in Denver.
  locate.mockImplementation(async ({ zipCode }) => {
    if (zipCode === '00000') throw new Error('Unknown');
    return zipCode === boulder.zipCode ? boulder : home;
  });
});
// Resources are cached across renders, so without this one test's answers could serve the next.
afterEach(() => resourceCache().clear());

describe('a typed specialty', () => {
  // The first match is an ordinary specialty. The second has no categories and stands for care
  // arranged elsewhere in the state listed under transportationLocation.
  const LOOKUP_CARE = {
    smartSearch: {
      specialties: [
        { categories: ['41'], code: '207N00000X', name: 'Dermatology', providerTypes: ['P'] },
        { code: '252', name: 'Dermatology Transportation', providerTypes: ['P'] },
      ],
      transportationLocation: ['CO'],
    },
  };

  test('opens its results with one search', async () => {
    const { calls, search } = await open({ LOOKUP_CARE });
    await type('derm');
    await press('link', 'Dermatology');
    await waitFor(() => expect(search()).toMatchObject({ query: 'Dermatology', source: 'SEARCH_BAR' }));
    // Exactly one request, so neither the press nor the opening of the results searches twice. The
    // rules are not asked for with an ordinary specialty.
    expect(calls('SEARCH_CARE_SPECIALTY_V2')).toHaveLength(1);
    expect(calls('GET_CARE_PROVIDER_RULES')).toHaveLength(0);
  });

  test('stays in view while matches around the place that has just been found are asked for', async () => {
    const place = Promise.withResolvers<Place>();
    // Holds back only the first lookup of a place; later ones fall through to the mock set up
    // before each test.
    locate.mockReturnValueOnce(place.promise);
    const answers: CannedAnswers = { LOOKUP_CARE };
    const { calls } = await open(answers);
    await type('derm');
    await screen.findByRole('link', { name: 'Dermatology' });
    // This answer never arrives, so the link seen at the end can only come from the first one.
    answers.LOOKUP_CARE = new Promise(() => {});
    await act(async () => place.resolve(home));
    // One call was made before the place was known and the second follows from finding it.
    await waitFor(() => expect(calls('LOOKUP_CARE')).toHaveLength(2));
    expect(screen.getByRole('link', { name: 'Dermatology' })).toBeVisible();
  });

  test('that the plan arranges elsewhere explains itself, once the rules could be read', async () => {
    // The rules fail at first, so the first press ends in an error that Okay dismisses. The second
    // press, with rules to read, must ask again instead of reusing the failure.
    const answers: CannedAnswers = { GET_CARE_PROVIDER_RULES: httpError(500), LOOKUP_CARE };
    const { search } = await open(answers);
    await type('derm');
    await press('link', 'Dermatology Transportation');
    await press('button', 'Okay');
    answers.GET_CARE_PROVIDER_RULES = { showTransportation: true };
    await press('link', 'Dermatology Transportation');
    expect(await screen.findByText(/CO/)).toBeVisible();
    // Even after the explanation, no results have been opened.
    expect(search()).toBeUndefined();
  });
});

describe('a search in the member’s own words', () => {
  const suggestion = (text: string) => ({
    criteria: { specialtyCategoryList: ['41'] },
    text,
    type: SuggestionItemType.SPECIALTY,
  });
  // The place named in the words is Boulder, unlike the member's home, so the location checked
  // later cannot have come from the home address. Coordinates arrive as strings here.
  const GET_CARE_SUGGESTIONS = {
    locationDetails: {
      city: 'Boulder',
      displayName: 'Boulder, CO',
      latitude: '40',
      locationType: SuggestionLocationType.CITY,
      longitude: '-105.3',
      stateCode: 'CO',
    },
    suggestionList: [suggestion('Skin doctor'), suggestion('Skin care')],
  };

  test('goes where the words say, and takes feedback that outlives a failure', async () => {
    const answers: CannedAnswers = { GET_CARE_SUGGESTIONS, SUBMIT_CARE_FEEDBACK: httpError(500) };
    const { calls, search } = await open(answers);
    await press('button', /^Try Our New Search/);
    await type('rash in Boulder');
    await press('button', 'Skin doctor');
    await waitFor(() => expect(search()).toMatchObject({ location: { name: 'Boulder, CO' }, query: 'Skin doctor' }));
    // Kept to show that sending feedback leads back to the very same search, with only the banner
    // flag added.
    const searched = search();

    await press('link', 'Give Feedback on This Search');
    await userEvent.type(await screen.findByTestId('suggestionFeedback'), 'More pictures');
    await press('button', 'Send');
    await press('button', 'Okay');
    // Sent again without retyping, so the text must have survived the failure. The second recorded
    // call, at index 1, proves it.
    answers.SUBMIT_CARE_FEEDBACK = {};
    await press('button', 'Send');
    await waitFor(() => expect(search()).toEqual({ ...searched, showBannerAlert: true }));
    expect(calls('SUBMIT_CARE_FEEDBACK')[1]?.body).toMatchObject({ suggestionFeedback: 'More pictures' });
  });

  test('that fails says so until the words change, and needs four letters', async () => {
    const { calls } = await open({ GET_CARE_SUGGESTIONS: httpError(500) });
    await press('button', /^Try Our New Search/);
    const field = await screen.findByTestId('lookupSearch.query');
    // Three letters, so submitting makes no call. Typing adds to what is there: the next s makes
    // it eyes, four letters, and the search goes out and fails.
    await userEvent.type(field, 'eye', { submitEditing: true });
    expect(calls('GET_CARE_SUGGESTIONS')).toHaveLength(0);
    await userEvent.type(field, 's', { submitEditing: true });
    expect(await screen.findByText(/^The search did not go through/)).toBeVisible();
    // Any change to the words takes the message away, even without a new submit.
    await userEvent.type(field, '!');
    expect(screen.queryByText(/^The search did not go through/)).toBeNull();
  });
});

describe('a link', () => {
  // Each row gives the params of a link, the text expected on a landing button and the place
  // searched in. A row with a place expects results, so its button text is not looked at; a row
  // without one expects to stay on the landing.
  test.each([
    ['to a place stays at the landing', { zipCode: '80301' }, '80301', undefined],
    ['to a place and a search opens it there', { deeplinkFilters: ['PCP'], zipCode: '80301' }, '80301', '80301'],
    ['to an unknown place searches near home', { providerTypeCode: 'H', zipCode: '00000' }, '', 'Home Address'],
    ['for someone of the family chooses their plan', { mbrUid: 'member-2' }, 'Leo', undefined],
    ['for a stranger changes nothing', { mbrUid: 'stranger' }, 'Dana', undefined],
  ])('%s', async (_case, params, shown, searchedPlace) => {
    const { search } = await open({}, params);
    if (searchedPlace) await waitFor(() => expect(search()).toMatchObject({ location: { name: searchedPlace } }));
    else expect(await screen.findByRole('button', { name: new RegExp(shown) })).toBeVisible();
    // Checked after the button has appeared, when the link has already taken effect.
    if (!searchedPlace) expect(search()).toBeUndefined();
  });

  test('with the code of a specialty finds its name in the plan of the member', async () => {
    const specialtyCategoryList = [{ code: '41', name: 'Dermatology' }];
    const answers = { GET_CARE_FILTERS_SPECIALTIES: { specialtyCategoryList } };
    const { calls, search } = await open(answers, { specialtyCode: '41' });
    await waitFor(() => expect(search()).toMatchObject({ query: 'Dermatology' }));
    // Matching against an array also fixes its length, so this demands a single request, made for
    // the selected member's plan.
    expect(calls('GET_CARE_FILTERS_SPECIALTIES')).toMatchObject([
      { body: { brand: 'QOV', contractUid: 'C1', member: { mbrUid: 'member-1' }, prefix: 'QVA' } },
    ]);
  });

  test('that needs a place asks for one, and is dropped when none is chosen', async () => {
    // With the profile address failing and the device's position denied, there is no place to fall
    // back on, so the link has to ask.
    const { navigation, search } = await open({ GET_PROFILE_ADDRESS: httpError(500) }, { pcpOnly: 'true' });
    await screen.findByPlaceholderText('City or ZIP code');
    navigation.goBack();
    await waitFor(() => expect(navigation.getCurrentRoute()).toMatchObject({ name: Screen.FIND_CARE }));
    // The params must be gone, or the link would still be pending on return to the landing.
    expect(navigation.getCurrentRoute()?.params).toBeUndefined();
    expect(search()).toBeUndefined();
  });
});

describe('notices', () => {
  test('a single one can be dismissed', async () => {
    await open({ GET_CARE_ALERTS: { pageAlerts: ['PA_BEHAVIORAL_ALERT'] } });
    expect(await screen.findByText(/does not cover behavioral health/)).toBeVisible();
    await press('button', 'Dismiss');
    expect(screen.queryByText(/does not cover behavioral health/)).toBeNull();
    // Typing and clearing brings the landing content back, which shows that the dismissal outlasts
    // a redraw.
    await type('derm');
    await userEvent.clear(screen.getByTestId('lookupSearch.query'));
    expect(await screen.findByTestId('viewDisclaimer')).toBeVisible();
    expect(screen.queryByText(/does not cover behavioral health/)).toBeNull();
  });

  test('several are listed on a page of their own, from the same answer', async () => {
    const { calls } = await open({ GET_CARE_ALERTS: { pageAlerts: ['PA_BEHAVIORAL_ALERT', 'PA_VESKOR_VISION'] } });
    await press('link', 'View All 2 Notices');
    expect(await screen.findByText(/does not cover behavioral health/)).toBeVisible();
    expect(screen.getByText(/^Veskor/)).toBeVisible();
    // Counts distinct request bodies, not calls: both screens may ask, but they must ask for the
    // same thing.
    expect(new Set(calls('GET_CARE_ALERTS').map(({ body }) => JSON.stringify(body))).size).toBe(1);
  });
});
