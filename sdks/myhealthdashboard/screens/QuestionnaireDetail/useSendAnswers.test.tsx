/*
 * Follows the saves of one questionnaire from the first draft to the submission, through the real
 * screen and with canned answers from the back end. The first save is made to fail, so the test
 * also covers what a repeated draft contains.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { Screen } from '../../contract';
import { mockChoice, mockQuestionnaire } from '../../mocks/forms';
import { MyHealthDashboardNavigator } from '../../MyHealthDashboardNavigator';

interface Sent {
  answer?: { valueCoding?: { code: string }; valueString?: string }[];
  item?: Sent[];
  linkId: string;
}

/**
 * Turns a sent item into one line of link ids and answers, parents first: the group goals with its
 * question goal answered becomes "goals goal Sleep".
 */
const describeSent = ({ answer = [], item = [], linkId }: Sent): string =>
  [linkId, ...answer.map((each) => each.valueCoding?.code ?? each.valueString), ...item.map(describeSent)].join(' ');

test('a draft has only what has been answered here and not arrived yet, and the submission has all', async () => {
  // Answered before the screen opens, so it must stay out of the drafts and still be in the
  // submission.
  const tobacco = { ...mockChoice('tobacco'), answer: [{ valueCoding: { code: 'Y', display: 'Yes' } }] };
  const goals = [{ linkId: 'goal', text: 'Goal', type: 'string' }, mockChoice('help')];
  const item = [tobacco, { item: goals, linkId: 'goals', text: 'Goals', type: 'group' }];
  const answers: CannedAnswers = {
    GET_QUESTIONNAIRE: { ...mockQuestionnaire, item },
    SAVE_QUESTIONNAIRE: httpError(500),
  };
  const { calls } = await renderScreen(<MyHealthDashboardNavigator />, {
    answers,
    hosted: true,
    params: { params: { questionnaireId: mockQuestionnaire.id }, screen: Screen.QUESTIONNAIRE_DETAIL },
  });
  const saves = () => calls('SAVE_QUESTIONNAIRE').map(({ body }) => (body as { item: Sent[] }).item.map(describeSent));
  const saved = (count: number) => waitFor(() => expect(saves()).toHaveLength(count), { timeout: 3000 });

  await userEvent.type(await screen.findByLabelText('Goal'), 'Sleep');
  await saved(1);
  // Changes the object the canned back end reads, so the hook's own retry succeeds without another
  // change in the form.
  answers.SAVE_QUESTIONNAIRE = {};
  await saved(2);
  // Both choice questions have a "No", and tobacco comes first, so index 1 belongs to help.
  await userEvent.press(screen.getAllByRole('radio', { name: /^No/ })[1]!);
  await saved(3);
  await userEvent.press(screen.getByRole('button', { name: 'Submit' }));
  await saved(4);
  const draft = ['goals goal Sleep'];
  // The failed draft is repeated unchanged. Once it has arrived, goal is left out of the next
  // draft, which holds help alone.
  expect(saves()).toEqual([draft, draft, ['goals help N'], ['tobacco Y', 'goals goal Sleep help N']]);
});
