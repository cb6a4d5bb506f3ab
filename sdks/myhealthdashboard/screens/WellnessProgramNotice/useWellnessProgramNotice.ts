/*
 * Supplies the notice screen with its texts and the handlers for accepting and declining.
 * Accepting first waits for the preference update and only then opens the questionnaire. If the
 * update fails, the member stays on the notice, the error is logged, and the screen can show it
 * through the returned action.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { useAction, useAnalyticsOnFocus } from '@core/hooks';
import { Engagement, Profile } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { type MyHealthDashboardParamList, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';

const { ACTIONS, STATES } = MY_HEALTH_DASHBOARD_TAGS;

/** Asks for the consent without which the health risk assessment does not open. */
export function useWellnessProgramNotice() {
  const { content, logger, metrics, navigation, profileService, styles } =
    useMyHealthDashboardContext('wellnessProgramNotice');
  const { params } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.QUESTIONNAIRE_NOTICE>>();
  const [readPreferences] = useAsyncResource(profileService.getCommunicationPreferences);
  const consent = readPreferences().preferences.find(
    ({ preference }) => preference.type === Profile.PreferenceType.HEALTH_RISK_ASSESSMENT,
  );
  // Shared by the screen's own tag and both buttons, so that all three report the same
  // questionnaire.
  const data = { 'a.questionnaire': Engagement.questionnaireName[params.questionnaireId] };
  useAnalyticsOnFocus({ data, tag: STATES.QUESTIONNAIRE_NOTICE });

  const accept = useAction(
    async () => {
      if (!consent) return;
      await profileService.updateCommunicationPreferences({ preferences: [consent] });
      // Replacing takes the notice off the stack, so going back from the questionnaire does not
      // return to it. The fixed index and screen come after the spread and win over any in the
      // route's params.
      navigation.replace(Screen.QUESTIONNAIRE_DETAIL, { ...params, index: 0, screen: 1 });
    },
    (error) => logger.error('Error updating preference and navigating to questionnaire detail:', { error }),
  );

  return {
    accept,
    content,
    onAcceptPress() {
      // Counted before the update starts, so a press is recorded even if the update then fails.
      metrics.trackAction(ACTIONS.QUESTIONNAIRE_NOTICE_ACCEPT_BUTTON, data);
      void accept.run();
    },
    onDeclinePress() {
      metrics.trackAction(ACTIONS.QUESTIONNAIRE_NOTICE_DECLINE_BUTTON, data);
      // Leaves for the first screen of the stack, not just the previous one.
      navigation.popToTop();
    },
    styles,
  };
}
