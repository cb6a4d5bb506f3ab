/*
 * Opens the completion screen inside the real navigator, once for each of two questionnaires, and
 * checks that the heading and the closing text fit that questionnaire.
 */
import { screen } from '@testing-library/react-native';

import { Engagement } from '@core/models';
import { renderScreen } from '@testing/render';

import { Screen } from '../../contract';
import { MyHealthDashboardNavigator } from '../../MyHealthDashboardNavigator';

const { HEALTH_RISK_ASSESSMENT, POST_DISCHARGE } = Engagement.QuestionnaireID;

test.each([
  [HEALTH_RISK_ASSESSMENT, 'You did it!', /sent to your plan/],
  [POST_DISCHARGE, 'Thank you', /If you feel worse, call your doctor today\. In an emergency, call 911\./],
])('questionnaire %s ends with "%s"', async (questionnaireId, title, text) => {
  // The nested params open the screen directly. `initial: false` tells React Navigation to keep
  // the navigator's initial screen beneath it.
  await renderScreen(<MyHealthDashboardNavigator />, {
    hosted: true,
    params: { initial: false, params: { questionnaireId }, screen: Screen.QUESTIONNAIRE_COMPLETE },
  });
  expect(await screen.findByRole('heading', { name: title })).toBeVisible();
  expect(screen.getByText(text)).toBeVisible();
});
