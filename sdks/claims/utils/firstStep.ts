/*
 * Picks the opening screen of a claim from the feature flags, and uses that same choice to decide
 * whether a screen shows the fraud notice.
 */
import type { ClaimsContextValue } from '../ClaimsContext';
import { ClaimsFeatures, Screen } from '../contract';

type Features = ClaimsContextValue['features'];

/** The step that a submission without the center starts with. */
export function getFirstStep(features: Features) {
  // Tested first, so the claim type screen wins when the international flag is on too.
  if (features.isEnabled(ClaimsFeatures.COVID_CLAIM_SUBMISSION)) return Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE;
  return features.isEnabled(ClaimsFeatures.INTERNATIONAL_CLAIM_SUBMISSION)
    ? Screen.ONLINE_CLAIM_SUBMISSION_FLOW_SELECTION
    : Screen.ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION;
}

export function showFraudNotice(screen: Screen, features: Features): boolean {
  // The claim type screen counts as first whatever the flags say; getFirstStep returns it only
  // with the COVID flag on.
  const isFirst = screen === Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE || screen === getFirstStep(features);
  return isFirst && features.isEnabled(ClaimsFeatures.CLAIMS_SUBMIT_FRAUD_NOTICE);
}
