/*
 * Asks who is registering the member and lays a refusal popup over the question. The hook decides
 * when the popup shows and with which text; its remaining values go to the question unchanged.
 */
import { Popup, withPageAlert } from '@ui';

import { CaregiverQuestion } from '../../components/CaregiverQuestion';
import { useCaregiverAttestation } from './useCaregiverAttestation';

export const CaregiverAttestation = withPageAlert(function CaregiverAttestation() {
  const { isRefused, okay, onRefusalClose, refusal, ...question } = useCaregiverAttestation();

  return (
    <CaregiverQuestion {...question} testID="auth.caregiver.attestation">
      <Popup
        buttons={[{ onPress: onRefusalClose, text: okay }]}
        message={refusal.body}
        onRequestClose={onRefusalClose}
        title={refusal.title}
        visible={isRefused}
      />
    </CaregiverQuestion>
  );
});
