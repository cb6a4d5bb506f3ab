/*
 * Runs the care center through its real navigator and context, with feature flags and canned
 * service answers chosen by each test. The tests press what a member would press, then check the
 * texts on screen and the linkTo calls that reach the host's navigation handler.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { CareContext } from '@app/features/care/CareContext';
import { AppUrl, Business } from '@core/models';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { CareNavigator } from './CareNavigator';
import { CareFeatures as Flag, Screen } from './contract';

/**
 * The options come last, so a caller that passes its own params replaces the screen name.
 */
const open = (name: Screen, options: Parameters<typeof renderScreen>[1]) =>
  renderScreen(
    <CareContext>
      <CareNavigator />
    </CareContext>,
    { params: { screen: name }, ...options },
  );

/**
 * findByRole waits for the element, so a press can directly follow one that loads something or
 * opens a dialog.
 */
const press = async (role: 'button' | 'checkbox' | 'link', name: string | RegExp) =>
  userEvent.press(await screen.findByRole(role, { name }));

describe('the care center', () => {
  test.each([
    [[], []],
    [[Flag.TELEHEALTH], ['Virtual care']],
    [[Flag.VIRTUAL_PRIMARY_CARE], ['Find care', 'Virtual care', 'Urgent care centers']],
    [
      [Flag.CARE_TEAM, Flag.CASTLIGHT, Flag.HEADWAY_VIRTUAL_CARE],
      ['Find care', 'Virtual care', 'Your care team'],
    ],
  ])('with the flags %j offers %j', async (features, cards) => {
    await open(Screen.LANDING, { features });
    // Waiting for the heading comes first, because the query for buttons below does not wait and
    // could find an unfinished screen.
    expect(await screen.findByRole('heading', { name: 'Care Center' })).toBeVisible();
    const shown = screen.queryAllByRole('button').map(({ props }) => props.testID);
    // The count rules out extra cards, which the loop over the expected texts would not notice.
    expect(shown).toHaveLength(cards.length);
    for (const card of cards) expect(screen.getByText(card)).toBeVisible();
  });

  // The second column lists the arguments of each linkTo call, so an empty list means that the
  // press sends nothing to the host.
  test.each([
    [[Flag.PROVIDER_FINDER, Flag.CASTLIGHT], [[{ action: AppUrl.FIND_CARE_SEARCH }]]],
    [[Flag.PROVIDER_FINDER_CASTLIGHT], [[{ action: AppUrl.LOCAL_PROVIDER_COST_TOOLS }]]],
    [[Flag.VIRTUAL_PRIMARY_CARE], []],
  ])('with the flags %j "Find care" links to %j', async (features, links) => {
    const { navigationHandler } = await open(Screen.LANDING, { features });
    await press('button', /^Find care/);
    expect(navigationHandler.linkTo.mock.calls).toEqual(links);
  });
});

describe('virtual care', () => {
  test.each([
    [[Flag.TELEHEALTH], undefined],
    [[Flag.HAS_PVO], 'Urgent care by video'],
    [[Flag.HAS_PVO, Flag.PVO_YWP], 'Urgent and primary care by video'],
  ])('with the flags %j offers the visit %j', async (features, title) => {
    await open(Screen.VIRTUAL_CARE_HUB, { features });
    expect(await screen.findByText(/In an emergency/)).toBeVisible();
    // Comparing the whole list also fails when both video visit cards show at once. It relies on
    // their titles being the only texts that end in "by video".
    expect(screen.queryAllByText(/by video$/).map(({ props }) => props.children)).toEqual(title ? [title] : []);
  });

  test('a Tolva member’s visit is left to the host, which opens it in the device’s browser', async () => {
    const { navigationHandler } = await open(Screen.VIRTUAL_CARE_HUB, {
      business: Business.TOLVA,
      features: [Flag.HAS_PVO],
    });
    await press('button', /^Connect now/);
    expect(navigationHandler.linkTo).toHaveBeenCalledWith({ action: AppUrl.VIRTUAL_VISIT });
  });

  // The second answer is a successful response that lacks ssoKey, and it has to lead to the same
  // notice as the failed request.
  test.each([
    ['that fails', httpError(503)],
    ['without a key', {}],
  ])('a session %s is told, and the next press gets through', async (_name, answer) => {
    // Held in a variable because the test changes it after rendering, so that the second attempt
    // gets a key.
    const answers: CannedAnswers = { GET_VIRTUAL_CARE_SESSION_DETAILS: answer };
    const { calls, navigationHandler } = await open(Screen.VIRTUAL_CARE_HUB, {
      answers,
      features: [Flag.HEADWAY_VIRTUAL_CARE, Flag.FC_HEADWAY_SSO],
    });
    // The whole path is walked on both attempts, as consent is asked for again after a failure.
    const connect = async () => {
      await press('button', /^Connect now/);
      await press('checkbox', /^I agree/);
      await press('button', 'Continue');
    };
    await connect();
    await press('button', 'Okay');
    answers.GET_VIRTUAL_CARE_SESSION_DETAILS = { ssoKey: 'K1' };
    await connect();
    expect(navigationHandler.linkTo).toHaveBeenCalledWith({
      action: AppUrl.VIRTUAL_CARE_SSO,
      params: { virtualCareSsoKey: 'K1' },
    });
    // Two calls for two attempts: the failed one is not repeated behind the member's back.
    expect(calls('GET_VIRTUAL_CARE_SESSION_DETAILS').map(({ params }) => params)).toEqual(
      Array(2).fill({ appId: 'provider_headway', mbrUid: expect.any(String) }),
    );
  });
});
