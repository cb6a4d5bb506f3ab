/*
 * Renders the real navigator on the challenge route with a canned answer, and checks that the
 * linked recipe and the text of each kind of day reach the screen.
 */
import { screen } from '@testing-library/react-native';

import { renderScreen } from '@testing/render';

import { MyHealthDashboardFeatures, Screen } from '../../contract';
import { MyHealthDashboardNavigator } from '../../MyHealthDashboardNavigator';

test('a challenge shows what its days link to, whatever kinds they leave out', async () => {
  // The first day has a recipe but no articles or videos, and the second has none of the three
  // lists.
  const days = [
    { id: '1', recipe: [{ id: 'oats', title: 'Overnight oats' }], text: 'Eat a good breakfast.', title: 'Day 1' },
    { id: '2', text: 'Do it again.', title: 'Day 2' },
  ];
  await renderScreen(<MyHealthDashboardNavigator />, {
    answers: { GET_ACTION_PLAN_CHALLENGE: { contentType: 'challenge', days, id: 'c', title: 'Breakfast' } },
    features: [MyHealthDashboardFeatures.MIGRATION_ACTION_PLANS],
    hosted: true,
    params: { params: { challengeId: 'c', stepId: 's' }, screen: Screen.ACTION_PLAN_CHALLENGE },
  });
  // `findByText` waits for the answer to be shown; after that the second day can be read at once
  // with `getByText`.
  expect(await screen.findByText('Overnight oats')).toBeOnTheScreen();
  expect(screen.getByText('Do it again.')).toBeOnTheScreen();
});
