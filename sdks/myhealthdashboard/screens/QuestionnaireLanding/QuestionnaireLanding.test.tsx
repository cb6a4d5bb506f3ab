import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { renderScreen } from '@testing/render';

import { Screen } from '../../contract';
import { mockQuestionnaire } from '../../mocks/forms';
import { MyHealthDashboardNavigator } from '../../MyHealthDashboardNavigator';

const OWN = 'member-1';
const person = (memberUid: string) => ({
  completedDates: [],
  dateOfBirth: '2015-01-01',
  firstName: memberUid,
  lastName: 'Lee',
  memberUid,
});

test.each([
  ['the member, wherever they stand on the list', ['child', OWN], OWN],
  ['whoever stands there alone', ['child'], 'child'],
])('until somebody else is chosen the questionnaire is for %s', async (_case, listed, taker) => {
  const { calls } = await renderScreen(<MyHealthDashboardNavigator />, {
    answers: {
      GET_QUESTIONNAIRE: mockQuestionnaire,
      GET_QUESTIONNAIRE_ELIGIBLE_MEMBERS: { members: listed.map(person) },
    },
    hosted: true,
    params: { params: { questionnaireId: mockQuestionnaire.id }, screen: Screen.QUESTIONNAIRE_LANDING },
  });
  await userEvent.press(await screen.findByRole('button', { name: /Start the questionnaire/ }));
  await waitFor(() => expect(calls('GET_QUESTIONNAIRE')).toHaveLength(1));
  expect(calls('GET_QUESTIONNAIRE')[0]).toMatchObject({ params: { mbrUid: taker } });
});
