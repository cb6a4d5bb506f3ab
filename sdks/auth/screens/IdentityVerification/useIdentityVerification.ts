import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { digitsOf } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Auth } from '@core/models';
import { usePageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { ValidateMemberIdOption } from '../../constants';
import { useRegistration } from '../../hooks/useRegistration';
import { REGISTRATION_TAGS } from '../../tags';
import { ValidateMemberInfoMemberNotFoundError } from '../../utils/errors/registration';
import { useValidationFailure } from '../Registration/useValidationFailure';
import { IDENTIFIERS } from '../ValidateMemberInfo/identifiers';
import { contactOptions, ID_KINDS, idOptions, validateIdentity, type IdentityOption } from './identityMethods';

const { IdentityVerificationMethods, IdentityVerificationStatus } = Auth.Registration;

export function useIdentityVerification() {
  const { content, metrics, registrationService } = useAuthContextOnly();
  const { afterValidation, memberInfo, storeMember, updateRegistration, validateMember } = useRegistration();
  const { popupParams, showFailure } = useValidationFailure(ValidateMemberIdOption.MEMBER_ID);
  const { addError, clearAlerts } = usePageAlert();
  const labels = content.register.identityVerification;
  const contacts = contactOptions(labels, memberInfo.contactMethods ?? []);
  const [showsOtherMethods, setShowsOtherMethods] = useState(contacts.length === 0);
  const [selectedId, setSelectedId] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const options = showsOtherMethods ? idOptions(labels) : contacts;
  const selectedIdentity = options.find(({ id }) => id === selectedId);
  const { control, formState, handleSubmit, reset } = useForm({
    defaultValues: { identity: '' },
    mode: 'onChange',
    resolver: zodResolver(validateIdentity(labels, selectedIdentity?.type)),
  });
  useAnalyticsOnFocus({ tag: REGISTRATION_TAGS.STATES.REGISTRATION_IDENTITY_VERIFICATION });

  async function verify({ id, type }: IdentityOption, value: string) {
    const kind = ID_KINDS[type];
    const identifiers = { alternateId: '', employeeId: '', hcid: '', ...(kind && { [IDENTIFIERS[kind].key]: value }) };
    // Several members have this name and date of birth, so nobody has been found yet whom the ID could confirm.
    if (!memberInfo.brandCode) {
      const request = { ...memberInfo, ...identifiers, isHcidFreeRegistration: false };
      return afterValidation(storeMember(request, await validateMember(request)));
    }
    const verificationValue = type === IdentityVerificationMethods.PHONE ? digitsOf(value) : value;
    const { status } = await registrationService.verifyIdentity({ type, verificationUid: id, verificationValue });
    if (status === IdentityVerificationStatus.FAILED) return setHasFailed(true);
    if (status !== IdentityVerificationStatus.VERIFIED) return addError(labels.mismatch);
    updateRegistration({}, identifiers);
    return afterValidation(memberInfo);
  }

  const submit = handleSubmit(async ({ identity }) => {
    if (!selectedIdentity) return;
    metrics.trackAction(REGISTRATION_TAGS.ACTIONS.REGISTRATION_IDENTITY_VERIFICATION_CONTINUE_BUTTON);
    clearAlerts();
    try {
      await verify(selectedIdentity, identity);
    } catch (error) {
      if (error instanceof ValidateMemberInfoMemberNotFoundError) addError(labels.mismatch);
      else showFailure(error, { ...memberInfo, id: '' });
    }
  });

  function onSelect(id: string | undefined) {
    setSelectedId(id);
    reset();
  }

  return {
    control,
    hasFailed,
    isSubmitting: formState.isSubmitting,
    labels,
    onContinuePress: () => void submit(),
    onFailureClose: () => setHasFailed(false),
    onSelect,
    onSwitchMethodsPress:
      contacts.length > 0
        ? () => {
            setShowsOtherMethods(!showsOtherMethods);
            onSelect(undefined);
          }
        : undefined,
    options,
    popupParams,
    selectedIdentity,
    showsOtherMethods,
  };
}
