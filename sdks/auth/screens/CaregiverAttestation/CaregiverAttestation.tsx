import { useState } from 'react';

import { getFullName } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { CaregiverType } from '@core/models';
import { Popup, withPageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { CaregiverQuestion } from '../../components/CaregiverQuestion';
import { Screen } from '../../navigation/routes';
import { CAREGIVER_TAGS } from '../../tags';

const { ACTIONS, STATES } = CAREGIVER_TAGS;
const ROLES = [CaregiverType.PARENT, CaregiverType.GUARDIAN, CaregiverType.MEMBER, CaregiverType.NONE];

export const CaregiverAttestation = withPageAlert(function CaregiverAttestation() {
  const { content, metrics, navigation, state } = useAuthContext();
  const [role, setRole] = useState<CaregiverType>();
  const [isRefused, setIsRefused] = useState(false);
  const { firstName, lastName } = state.registration.memberInfo;
  const labels = content.caregiver.attestation;
  const isMember = role === CaregiverType.MEMBER;
  const refusal = isMember ? labels.under18 : labels.notParentOrGuardian;
  useAnalyticsOnFocus({ tag: STATES.CAREGIVER_ATTESTATION });

  function onContinuePress() {
    metrics.trackAction(ACTIONS.CAREGIVER_ATTESTATION_CONTINUE_BUTTON);
    if (role !== CaregiverType.PARENT && role !== CaregiverType.GUARDIAN) setIsRefused(true);
    else navigation.navigate(Screen.CAREGIVER_REGISTRATION, { caregiverType: role });
  }

  function onCancelPress() {
    metrics.trackAction(ACTIONS.CAREGIVER_ATTESTATION_CANCEL_BUTTON);
    navigation.popTo(Screen.LOGIN);
  }

  function onRefusalClose() {
    metrics.trackAction(
      isMember
        ? ACTIONS.CAREGIVER_ATTESTATION_UNDER_18_OKAY_BUTTON
        : ACTIONS.CAREGIVER_ATTESTATION_NOT_PARENT_OR_GUARDIAN_OKAY_BUTTON,
    );
    setIsRefused(false);
  }

  return (
    <CaregiverQuestion
      answer={role}
      choices={ROLES.map((value) => ({ label: labels.roles[value], value }))}
      labels={labels}
      memberName={getFullName({ firstName, lastName })}
      onAnswer={setRole}
      onCancelPress={onCancelPress}
      onContinuePress={onContinuePress}
      termsTag={ACTIONS.CAREGIVER_ATTESTATION_TERMS_OF_USE_LINK}
      testID="auth.caregiver.attestation"
    >
      <Popup
        buttons={[{ onPress: onRefusalClose, text: content.caregiver.common.okay }]}
        message={refusal.body}
        onRequestClose={onRefusalClose}
        title={refusal.title}
        visible={isRefused}
      />
    </CaregiverQuestion>
  );
});
