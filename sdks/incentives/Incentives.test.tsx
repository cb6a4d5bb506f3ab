/*
 * Renders the incentives navigator with chosen answers, features and member data, then checks what
 * appears and how often a token was requested. The call counts matter because a blocked screen
 * must not only show its message but also leave the token alone.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { renderScreen } from '@testing/render';
import { httpError } from '@testing/service';

import { IncentivesFeatures as Flag, IncentivesScreen, Screen } from './contract';
import { IncentivesNavigator } from './IncentivesNavigator';

test('a failed hand-over can be tried again once', async () => {
  const { calls } = await renderScreen(<IncentivesNavigator />, {
    hosted: true,
    answers: { GET_INCENTIVE_TOKEN: httpError(503) },
  });
  // Opening the screen made the first request and this press makes the second, after which the
  // link is gone.
  await userEvent.press(await screen.findByRole('link', { name: 'Please try again' }));
  expect(await screen.findByText(/still aren’t available/)).toBeVisible();
  expect(screen.queryByRole('link', { name: 'Please try again' })).toBeNull();
  expect(calls('GET_INCENTIVE_TOKEN')).toHaveLength(2);
});

test('an area that is coming soon asks for no token', async () => {
  const { calls } = await renderScreen(<IncentivesNavigator />, {
    hosted: true,
    features: [Flag.STOREFRONT_COMINGSOON],
    params: { params: { path: IncentivesScreen.REEDEM_REWARDS }, screen: Screen.LANDING },
  });
  // Waiting for the text first means the empty call list is checked once the screen has been
  // decided.
  expect(await screen.findByText('The rewards store is coming soon')).toBeVisible();
  expect(calls('GET_INCENTIVE_TOKEN')).toEqual([]);
});

test('a representative cannot spend the member’s rewards', async () => {
  const { calls } = await renderScreen(<IncentivesNavigator />, {
    hosted: true,
    member: { emulation: { representativeId: 'R1' } },
  });
  expect(await screen.findByText(/Only the member can open/)).toBeVisible();
  expect(calls('GET_INCENTIVE_TOKEN')).toEqual([]);
});

test('a member with one contract is not asked to choose', async () => {
  const { calls } = await renderScreen(<IncentivesNavigator />, {
    hosted: true,
    features: [Flag.SMARTREWARDS_MULTICONTRACT],
  });
  // The multi-contract feature is on here, yet the rewards view opens directly and the token is
  // requested for the member's group.
  expect(await screen.findByTestId('rewards.view')).toBeOnTheScreen();
  expect(calls('GET_INCENTIVE_TOKEN')).toMatchObject([{ params: { groupId: 'G20418' } }]);
});
