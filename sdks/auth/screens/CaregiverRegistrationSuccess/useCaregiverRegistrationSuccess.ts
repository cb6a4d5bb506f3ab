/*
 * Supplies labels, styles and the sign-in handler for the caregiver success screen, and reports
 * the screen to analytics on focus.
 */
import { useAnalyticsOnFocus } from '@core/hooks';

import { useAuthContext } from '../../AuthContext';
import { Screen } from '../../navigation/routes';
import { CAREGIVER_TAGS } from '../../tags';

export function useCaregiverRegistrationSuccess() {
  const { content, metrics, navigation, styles } = useAuthContext();
  const labels = content.caregiverRegistrationSuccess;
  useAnalyticsOnFocus({ tag: CAREGIVER_TAGS.STATES.CAREGIVER_SUCCESS });

  function onBackToSignInPress() {
    metrics.trackAction(CAREGIVER_TAGS.ACTIONS.CAREGIVER_SUCCESS_BACK_TO_SIGN);
    // A finished registration resets the stack to login plus this screen, so popping uncovers that
    // login screen.
    navigation.popTo(Screen.LOGIN);
  }

  return { labels, onBackToSignInPress, styles: styles.caregiver };
}
