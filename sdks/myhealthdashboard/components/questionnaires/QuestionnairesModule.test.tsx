/*
 * Renders the module with a canned list of questionnaires and checks which headings and buttons
 * appear, both with and without the care manager's flag.
 */
import { screen } from '@testing-library/react-native';

import { renderScreen } from '@testing/render';

import { MyHealthDashboardFeatures as Flag } from '../../contract';
import { QuestionnairesModule } from './QuestionnairesModule';

const entry = (id: string) => ({ id, keyTypeValue: [{ key: 'introHeadline', value: `Card ${id}` }], name: id });

// Each row holds a name, the ids asked for, the flags and the expected headings. In the first, X
// is not in the answer and C is not asked for, so neither shows.
test.each<[string, string[], Flag[], string[]]>([
  ['in the order that the dashboard asks for', ['B', 'A', 'X'], [], ['Health check-ins', 'Card B', 'Card A']],
  [
    'as a call from the care manager',
    ['A'],
    [Flag.HAS_VIRGINIA_STATE_FULLY_INTEGRATED_DUAL_ENROLLED_MEDICARE_MEMBER],
    ['Health check-ins', 'Your health assessment'],
  ],
])('shows the questionnaires %s', async (_case, questionnaireIds, features, headings) => {
  await renderScreen(<QuestionnairesModule questionnaireIds={questionnaireIds} />, {
    answers: { GET_QUESTIONNAIRES: { questionnaires: ['A', 'B', 'C'].map(entry) } },
    features,
    hosted: true,
  });
  await screen.findByText('Health check-ins');
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual(headings);
  // Without completed dates a card has one button, hence two for two cards; the care manager's
  // card has none.
  expect(screen.queryAllByRole('button')).toHaveLength(features.length ? 0 : 2);
});
