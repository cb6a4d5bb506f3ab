import { View } from 'react-native';

import { Text } from '@ui';

import { type ClaimsContextValue, useClaimsContextOnly } from '../../ClaimsContext';
import { ClaimsFeatures, Screen } from '../../contract';

/** The step that a submission without the center starts with. */
export function getFirstStep(features: ClaimsContextValue['features']) {
  if (features.isEnabled(ClaimsFeatures.COVID_CLAIM_SUBMISSION)) return Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE;
  return features.isEnabled(ClaimsFeatures.INTERNATIONAL_CLAIM_SUBMISSION)
    ? Screen.ONLINE_CLAIM_SUBMISSION_FLOW_SELECTION
    : Screen.ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION;
}

function showFraudNotice(screen: Screen, features: ClaimsContextValue['features']): boolean {
  const isFirst = screen === Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE || screen === getFirstStep(features);
  return isFirst && features.isEnabled(ClaimsFeatures.CLAIMS_SUBMIT_FRAUD_NOTICE);
}

export function FraudNotice({ screen }: { screen: Screen }) {
  const { content, features, styles } = useClaimsContextOnly();
  if (!showFraudNotice(screen, features)) return null;
  return (
    <View style={styles.submissionStep.legalDescriptionContainer}>
      <Text caption>{content.fraudNotice}</Text>
    </View>
  );
}
