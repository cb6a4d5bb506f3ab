import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useHasAnswers } from '@core/forms';
import { UnsavedChanges } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { ClaimsFeatures, Screen } from '../../contract';

/** Whether going back from this screen leaves the claim. Between its other steps nothing is lost. */
function useIsFirstStep(): boolean {
  const { features, navigation } = useClaimsContext();
  const { key, name } = useRoute();
  const [isFirstStep] = useState(() => {
    const hasCenter = features.isEnabled(ClaimsFeatures.CLAIMS_SUBMISSION_CENTER);
    if (name === Screen.ONLINE_CLAIM_SUBMISSION_LANDING) return !hasCenter;
    const { routes } = navigation.getState();
    const before = routes[routes.findIndex((route) => route.key === key) - 1]?.name;
    return before === Screen.LANDING || (hasCenter && before === Screen.ONLINE_CLAIM_SUBMISSION_LANDING);
  });
  return isFirstStep;
}

/** Asks before a claim is left that more than a few choices would be lost with. */
export function UnsavedClaim() {
  const { form } = useClaimsContext().state;
  const isFirstStep = useIsFirstStep();
  const hasAnswers = useHasAnswers(form);
  // A claim that was left before this screen opened is not asked about again.
  const [left] = useState(() => (hasAnswers ? form : undefined));
  return <UnsavedChanges when={isFirstStep && hasAnswers && form !== left} />;
}
