import { zodResolver } from '@hookform/resolvers/zod';

import { FormStep, useStepForm } from '@core/forms';
import { FamilyAccounts } from '@core/models';
import { UnsettledWriteError } from '@core/service';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import type { AddFamilyMemberOutcome } from '../../hooks/useAddFamilyMemberAlert';
import { useUpdateFamilyAccount } from '../../hooks/useUpdateFamilyAccount';
import { DependentInformationMismatchError } from '../../services/types';
import { FAMILY_ACCOUNTS_ANALYTICS } from '../../tags';
import { dependentsWith, getSelectedDependent, householdNames } from '../../utils/household';
import { type AddFamilyMemberValues, getAddedMemberStatus, getAddFamilyMemberValidationSchema } from './validation';

const { API_ERROR, INFORMATION_MISMATCH, UNSETTLED } = FamilyAccounts.DependentActionStatus;

const memberStep = new FormStep<AddFamilyMemberValues>();

function toFailure(error: unknown): FamilyAccounts.DependentActionStatus {
  if (error instanceof DependentInformationMismatchError) return INFORMATION_MISMATCH;
  return error instanceof UnsettledWriteError ? UNSETTLED : API_ERROR;
}

export interface AddFamilyMemberProps {
  onAddFamilyMember?: (outcome: AddFamilyMemberOutcome) => void;
  onCancel: () => void;
  /** Takes the place of the link to the app's contact page. */
  onContactUs?: () => void;
}

export function useAddFamilyMember({ onAddFamilyMember, onCancel }: AddFamilyMemberProps) {
  const { content, familyAccountDetails, getService, memberForm, metrics, theme } = useFamilyAccountsContext();
  const { updateFamilyAccountDetails } = useUpdateFamilyAccount();
  const { control, formState, handleSubmit, setValue } = useStepForm(memberStep, memberForm, {
    defaultValues: { dateOfBirth: '', familyMember: '', firstName: '', lastName: '', memberId: '' },
    mode: 'all',
    resolver: zodResolver(getAddFamilyMemberValidationSchema(content)),
  });

  function onFamilyMemberChange(healthCareId: string) {
    const dependent = getSelectedDependent(healthCareId, familyAccountDetails);
    // The names cannot be typed, so a fault in them has to show without being touched.
    const options = { shouldTouch: true, shouldValidate: true };
    setValue('familyMember', healthCareId, options);
    setValue('firstName', dependent?.firstName.trim() ?? '', options);
    setValue('lastName', dependent?.lastName.trim() ?? '', options);
  }

  async function add({
    dateOfBirth,
    firstName,
    lastName,
    memberId,
  }: AddFamilyMemberValues): Promise<AddFamilyMemberOutcome> {
    try {
      await getService().addFamilyAccount({ dateOfBirth, firstName, hcid: memberId, lastName });
    } catch (error) {
      return { actionType: toFailure(error), apiStatus: 'error' };
    }
    const hasFamilyAccountsUpdated = await updateFamilyAccountDetails();
    return { actionType: getAddedMemberStatus(dateOfBirth), apiStatus: 'success', hasFamilyAccountsUpdated };
  }

  const submit = handleSubmit(async (values) => {
    metrics.trackAction(FAMILY_ACCOUNTS_ANALYTICS.ACTIONS.ADD_FAMILY_MEMBER_MODAL_ADD_BUTTON);
    const outcome = await add(values);
    if (outcome.apiStatus === 'success') memberStep.empty(memberForm);
    onCancel();
    onAddFamilyMember?.(outcome);
  });

  function onCancelPress() {
    memberStep.empty(memberForm);
    onCancel();
  }

  const household = familyAccountDetails?.memberInfo;
  const unlinked = dependentsWith(household, FamilyAccounts.AccessStatus.UNLINKED);
  const nameOf = householdNames(household, content);
  return {
    content,
    control,
    isLoading: formState.isSubmitting,
    isValid: formState.isValid,
    onAddPress: () => void submit(),
    onCancelPress,
    onFamilyMemberChange,
    theme,
    unlinkedFamilyMembers: unlinked.map((member) => ({ label: nameOf(member), value: member.healthCareId })),
  };
}
