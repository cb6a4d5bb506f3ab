import { View } from 'react-native';

import { Radio } from '@ui';

import { useClaimsContext } from '../../../ClaimsContext';
import { FraudNotice } from '../../../components/Submission/FraudNotice';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { Screen } from '../../../contract';
import { useOnlineClaimSubmissionFlowSelection } from './useFlowSelection';

export function OnlineClaimSubmissionFlowSelection() {
  const { styles } = useClaimsContext('submissionStep');
  const { buttons, claimType, flows, onClaimTypeChange, title } = useOnlineClaimSubmissionFlowSelection();

  return (
    <SubmissionStep buttons={buttons} title={title}>
      <View style={styles.section}>
        <Radio accessibilityLabel={title} items={flows} onValueChange={onClaimTypeChange} value={claimType} />
      </View>
      <FraudNotice screen={Screen.ONLINE_CLAIM_SUBMISSION_FLOW_SELECTION} />
    </SubmissionStep>
  );
}
