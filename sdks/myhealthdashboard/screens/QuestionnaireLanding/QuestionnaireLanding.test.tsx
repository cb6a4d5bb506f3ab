/*
 * Opens the landing screen inside the real navigator and follows the start button to whatever
 * comes next. The tests tell the outcome from the requests made and from the buttons found: who
 * the questionnaire is fetched for, and whether the consent notice comes in between.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { Business, Engagement } from '@core/models';
import { renderScreen } from '@testing/render';
import type { CannedAnswers } from '@testing/service';

import { Screen } from '../../contract';
import { mockQuestionnaire } from '../../mocks/forms';
import { MyHealthDashboardNavigator } from '../../MyHealthDashboardNavigator';

const OWN = 'member-1';
/**
 * The member's uid doubles as the first name, which keeps the people on the list apart.
 */
const person = (memberUid: string) => ({
  completedDates: [],
  dateOfBirth: '2015-01-01',
  firstName: memberUid,
  lastName: 'Lee',
  memberUid,
});

/**
 * The answers of a test are spread last and so replace the defaults of the same name.
 */
const open = (
  listed: string[],
  answers: CannedAnswers = {},
  { business = Business.COMMERCIAL, questionnaireId = mockQuestionnaire.id } = {},
) =>
  renderScreen(<MyHealthDashboardNavigator />, {
    answers: {
      GET_QUESTIONNAIRE: mockQuestionnaire,
      GET_QUESTIONNAIRE_ELIGIBLE_MEMBERS: { members: listed.map(person) },
      ...answers,
    },
    business,
    hosted: true,
    params: { params: { questionnaireId }, screen: Screen.QUESTIONNAIRE_LANDING },
  });

const press = async (name: RegExp) => userEvent.press(await screen.findByRole('button', { name }));

// Nobody is picked in these cases. The member is taken even when listed second, after the child,
// and a child listed alone is taken instead of the member.
test.each([
  ['the member, wherever they stand on the list', ['child', OWN], OWN],
  ['whoever stands there alone', ['child'], 'child'],
])('until somebody else is chosen the questionnaire is for %s', async (_case, listed, taker) => {
  const { calls } = await open(listed);
  await press(/Start the questionnaire/);
  await waitFor(() => expect(calls('GET_QUESTIONNAIRE')).toHaveLength(1));
  expect(calls('GET_QUESTIONNAIRE')[0]).toMatchObject({ params: { mbrUid: taker } });
});

/**
 * With this preference the consent still counts as missing, so the notice is due wherever the line
 * of business allows it.
 */
const consent = { defaulted: 'true', preferenceTypeCd: { code: 'HRA', description: '' } };

test.each([
  [Business.COMMERCIAL, 'Decline'],
  // Its back end can't record the consent, so the notice would lock everybody out.
  [Business.TOLVA, 'Submit'],
])('on the line %s the check-in in parts goes on to "%s"', async (business, name) => {
  // The same preference is answered for both lines, so the line of business alone decides between
  // the notice, which has "Decline", and the questionnaire, which has "Submit".
  const questionnaireId = Engagement.QuestionnaireID.INDIVIDUAL_HEALTH_RISK_ASSESSMENT;
  const answers = { GET_COMMUNICATION_PREFERENCES: { memberPreference: [consent] } };
  await open([], answers, { business, questionnaireId });
  await press(/Start the questionnaire/);
  expect(await screen.findByRole('button', { name })).toBeVisible();
});

test('the health check-in asks for the consent that is still missing, and is then for the same person', async () => {
  const { calls } = await open(['child'], { GET_COMMUNICATION_PREFERENCES: { memberPreference: [consent] } });
  await press(/Start the questionnaire/);
  await screen.findByRole('button', { name: 'Decline' });
  // The questionnaire must not be fetched while the notice is open. Only after accepting does the
  // request go out, still for the child.
  expect(calls('GET_QUESTIONNAIRE')).toEqual([]);
  await press(/^Accept$/);
  await waitFor(() => expect(calls('GET_QUESTIONNAIRE')).toHaveLength(1));
  expect(calls('GET_QUESTIONNAIRE')[0]).toMatchObject({ params: { mbrUid: 'child' } });
});
