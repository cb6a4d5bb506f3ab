/*
 * Holds the state of the identity screen and carries a submitted value to the back end. The
 * selected option decides both the validation rule and the meaning of the value. Submitting takes
 * one of two paths: with a brand code in the member's data the value is verified, without one it
 * helps to search for the member again. Both paths end in afterValidation on success, and both
 * drop their result if the screen has lost focus in the meantime.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { digitsOf } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Auth } from '@core/models';
import { usePageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { ValidateMemberIdOption } from '../../constants';
import { useRegistration } from '../../hooks/useRegistration';
import { REGISTRATION_TAGS } from '../../tags';
import { ValidateMemberInfoMemberNotFoundError } from '../../utils/errors/registration';
import { useValidationFailure } from '../Registration/useValidationFailure';
import { contactOptions, identifierOf, idOptions, validateIdentity, type IdentityOption } from './identityMethods';

const { IdentityVerificationMethods, IdentityVerificationStatus } = Auth.Registration;

export function useIdentityVerification() {
  const { content, metrics, navigation, registrationService } = useAuthContext();
  const { afterValidation, memberInfo, storeMember, updateRegistration, validateMember } = useRegistration();
  const { popupParams, showFailure } = useValidationFailure(ValidateMemberIdOption.MEMBER_ID);
  const { addError, clearAlerts } = usePageAlert();
  const labels = content.register.identityVerification;
  const contacts = contactOptions(labels, memberInfo.contactMethods ?? []);
  // Without contacts the screen opens on the list of IDs. This is only the starting value, so a
  // later change of the contacts does not switch the list.
  const [showsOtherMethods, setShowsOtherMethods] = useState(contacts.length === 0);
  const [selectedId, setSelectedId] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const options = showsOtherMethods ? idOptions(labels) : contacts;
  // Looked up among the options on show, so an id from the other list counts as no selection.
  const selectedIdentity = options.find(({ id }) => id === selectedId);
  // The resolver is rebuilt on each render, so that a new selection brings its own rule.
  const { control, formState, handleSubmit, reset } = useForm({
    defaultValues: { identity: '' },
    mode: 'onChange',
    resolver: zodResolver(validateIdentity(labels, selectedIdentity?.type)),
  });
  useAnalyticsOnFocus({ tag: REGISTRATION_TAGS.STATES.REGISTRATION_IDENTITY_VERIFICATION });

  /** Several members have this name and date of birth, so nobody has been found yet whom the ID could confirm. */
  async function tellNamesakesApart({ type }: IdentityOption, value: string) {
    const { dateOfBirth, firstName, lastName } = memberInfo;
    // The typed identifier is spread last and joins the name and date of birth in one search.
    const request = { dateOfBirth, firstName, isHcidFreeRegistration: false, lastName, ...identifierOf(type, value) };
    const answer = await validateMember(request);
    if (navigation.isFocused()) afterValidation(storeMember(request, answer));
  }

  function setMemberInformation({ type }: IdentityOption, value: string) {
    // The blanks come first and the typed identifier after them, so an ID from an earlier attempt
    // cannot linger beside the new one. For a contact the spread adds nothing and the three stay
    // blank.
    updateRegistration({}, { alternateId: '', employeeId: '', hcid: '', ...identifierOf(type, value) });
  }

  async function verify(option: IdentityOption, value: string) {
    const { id, type } = option;
    const verificationValue = type === IdentityVerificationMethods.PHONE ? digitsOf(value) : value;
    const { status } = await registrationService.verifyIdentity({ type, verificationUid: id, verificationValue });
    if (!navigation.isFocused()) return;
    // FAILED opens the popup. Any other status short of VERIFIED shows a mismatch on the page, and
    // the member can try again.
    if (status === IdentityVerificationStatus.FAILED) setHasFailed(true);
    else if (status !== IdentityVerificationStatus.VERIFIED) addError(labels.mismatch);
    else {
      setMemberInformation(option, value);
      afterValidation(memberInfo);
    }
  }

  const submit = handleSubmit(async ({ identity }) => {
    if (!selectedIdentity) return;
    metrics.trackAction(REGISTRATION_TAGS.ACTIONS.REGISTRATION_IDENTITY_VERIFICATION_CONTINUE_BUTTON);
    clearAlerts();
    try {
      await (memberInfo.brandCode ? verify : tellNamesakesApart)(selectedIdentity, identity);
    } catch (error) {
      // A member who is not found is treated as a mistyped value. Other errors go to showFailure,
      // along with a callback that submits the form again.
      if (error instanceof ValidateMemberInfoMemberNotFoundError) addError(labels.mismatch);
      else showFailure(error, { ...memberInfo, id: '' }, () => void submit());
    }
  });

  function onSelect(id: string | undefined) {
    // Clears the typed text and its errors as well, because a value meant for one option makes no
    // sense under another.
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
