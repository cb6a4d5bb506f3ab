/*
 * Asks for the caregiver's role and lets a parent or guardian go on to the caregiver registration.
 * Any other answer opens a refusal, whose text and analytics tag follow from the same role.
 * Closing the refusal returns to the question, and cancelling returns to login.
 */
import { useState } from 'react';

import { getFullName } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { CaregiverType } from '@core/models';

import { useAuthContext } from '../../AuthContext';
import { useProvenStep } from '../../hooks/useProvenStep';
import { Screen } from '../../navigation/routes';
import { CAREGIVER_TAGS } from '../../tags';

const { ACTIONS, STATES } = CAREGIVER_TAGS;
/**
 * Sets the order in which the choices are listed; each value needs a text in `labels.roles`.
 */
const ROLES = [CaregiverType.PARENT, CaregiverType.GUARDIAN, CaregiverType.MEMBER, CaregiverType.NONE];

export function useCaregiverAttestation() {
  const { content, metrics, navigation, state } = useAuthContext();
  // Undefined until a choice is made, so no role is selected at first.
  const [role, setRole] = useState<CaregiverType>();
  const [isRefused, setIsRefused] = useState(false);
  const { firstName, lastName } = state.registration.memberInfo;
  const labels = content.caregiver.attestation;
  const isMember = role === CaregiverType.MEMBER;
  useProvenStep();
  useAnalyticsOnFocus({ tag: STATES.CAREGIVER_ATTESTATION });

  function onContinuePress() {
    metrics.trackAction(ACTIONS.CAREGIVER_ATTESTATION_CONTINUE_BUTTON);
    // Written as an exclusion, so a role that is still undefined is refused too. It also narrows
    // `role` to the two values passed on as `caregiverType`.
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
    // Leaves `role` as it was, so the answer is still selected and can be changed before
    // continuing.
    setIsRefused(false);
  }

  return {
    answer: role,
    choices: ROLES.map((value) => ({ label: labels.roles[value], value })),
    isRefused,
    labels,
    memberName: getFullName({ firstName, lastName }),
    okay: content.caregiver.common.okay,
    onAnswer: (answer: CaregiverType) => setRole(answer),
    onCancelPress,
    onContinuePress,
    onRefusalClose,
    refusal: isMember ? labels.under18 : labels.notParentOrGuardian,
    termsTag: ACTIONS.CAREGIVER_ATTESTATION_TERMS_OF_USE_LINK,
  };
}
