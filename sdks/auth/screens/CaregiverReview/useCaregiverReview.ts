/*
 * Gives the review screen its data, merged labels and handlers for cancel, edit and submit.
 * Submitting here sends nothing: it only moves on to account creation.
 */
import { useAnalyticsOnFocus } from '@core/hooks';

import { useAuthContext } from '../../AuthContext';
import { useProvenStep } from '../../hooks/useProvenStep';
import { Screen } from '../../navigation/routes';
import { CAREGIVER_TAGS } from '../../tags';

export function useCaregiverReview() {
  const { content, metrics, navigation, state, styles } = useAuthContext();
  const caregiverType = state.registration.registrationData.caregiver?.type;
  useProvenStep();
  useAnalyticsOnFocus({ tag: CAREGIVER_TAGS.STATES.CAREGIVER_REVIEW });

  // The review labels are spread last, so they win wherever both label sets share a key.
  return {
    labels: { ...content.caregiver.registration, ...content.caregiver.review },
    onCancelPress() {
      metrics.trackAction(CAREGIVER_TAGS.ACTIONS.CAREGIVER_REVIEW_CANCEL_BUTTON);
      navigation.popTo(Screen.LOGIN);
    },
    onEditPress() {
      // The registration screen needs the caregiver type as a parameter, so nothing opens without
      // one. Pushing keeps this screen beneath, where the edit's goBack returns.
      if (caregiverType) navigation.push(Screen.CAREGIVER_REGISTRATION, { caregiverType, editScreen: true });
    },
    onSubmitPress() {
      metrics.trackAction(CAREGIVER_TAGS.ACTIONS.CAREGIVER_REVIEW_SUBMIT_BUTTON);
      navigation.navigate(Screen.REGISTER_CREATE_ACCOUNT_IN_OKTA);
    },
    registrationInformation: state.registration,
    styles: styles.caregiver,
  };
}
