/*
 * Sets up the member form. The settings, the feature flags and the business line decide which
 * checks apply; the schema is built from them and bound to the identity form, which keeps the
 * values between steps. The schema is made anew on each render, so switching the date of birth
 * back on changes the rules of the form already open, and a fresh validation follows.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';

import { useStepForm } from '@core/forms';
import { useFocus } from '@core/hooks';
import { Business } from '@core/models';

import { useAuthContext, useAuthContextOnly } from '../../AuthContext';
import type { ValidateMemberIdOption } from '../../constants';
import { AuthFeatures } from '../../contract';
import { Screen } from '../../navigation/routes';
import { REGISTRATION_TAGS } from '../../tags';
import { useIdentityStep } from './useIdentityStep';
import { validateMemberSchema, type MemberFormValues } from './validateMemberSchema';

export interface MemberFormSettings {
  defaultValues?: Partial<MemberFormValues>;
  selectedValidateMemberOption: ValidateMemberIdOption;
  /** The form starts without the date of birth; the submit can bring it back. */
  skipsDateOfBirth?: boolean;
  /** Something else stands in for the identifier, so its field is not shown. */
  skipsIdentifier?: boolean;
}

/**
 * False in two cases: during account recovery, which is recognised by an accountRecoveryFlow being
 * set, and on the Tolva line. Any other business value counts as commercial.
 */
function useIsCommercialRegistration(): boolean {
  const { state } = useAuthContextOnly();
  const isRecovery = state.forgotUsernamePassword.forgotUsernamePasswordData.accountRecoveryFlow !== undefined;
  return !isRecovery && state.business !== Business.TOLVA;
}

/** Whether the member may register without an identifier. */
export function useIsHcidFreeRegistration(): boolean {
  const { features } = useAuthContextOnly();
  // The hook stands to the left of the && so that it runs on each render. On the right, the
  // feature flag would decide whether it is called, which React does not allow.
  return useIsCommercialRegistration() && features.isEnabled(AuthFeatures.HCID_FREE_REGISTRATION);
}

export function useValidateMemberForm({
  defaultValues,
  selectedValidateMemberOption,
  skipsDateOfBirth = false,
  skipsIdentifier = false,
}: MemberFormSettings) {
  const { content, features, metrics, navigation } = useAuthContext();
  // Starts as true but counts only together with skipsDateOfBirth. With both true the field is
  // hidden and unchecked; once the submit action sets this to false, it appears and is checked.
  // Without skipsDateOfBirth the field is there from the start.
  const [maySkipDateOfBirth, setIsDobValidationDisabled] = useState(true);
  const isDobValidationDisabled = skipsDateOfBirth && maySkipDateOfBirth;
  const isHcidFreeRegistration = useIsHcidFreeRegistration();
  // Caregivers register children on the Tolva line, and recover their accounts on both.
  const hasMinimumAge = useIsCommercialRegistration() && features.isEnabled(AuthFeatures.AGE_VALIDATION);

  // The schema treats an ID-free registration like a skipped identifier, although the screen still
  // shows the field in that case.
  const schema = validateMemberSchema(selectedValidateMemberOption, content.validateMemberInfo.formErrors, {
    ageValidation: hasMinimumAge,
    skipsDateOfBirth: isDobValidationDisabled,
    skipsIdentifier: skipsIdentifier || isHcidFreeRegistration,
  });
  // Comes before useStepForm because, on the first render, it empties an ID that was held for
  // another kind.
  const [identityStep, identityForm] = useIdentityStep(selectedValidateMemberOption);
  // The caller's defaults are spread last and win over the empty strings; a key they leave out
  // starts as an empty string.
  const { control, handleSubmit, setValue, trigger } = useStepForm(identityStep, identityForm, {
    defaultValues: { dateOfBirth: '', firstName: '', id: '', lastName: '', ...defaultValues },
    mode: 'onChange',
    resolver: zodResolver(schema),
  });
  // These two values change the rules without any typing. In onChange mode the form would
  // otherwise keep the verdict of the old schema until the next edit.
  useFocus(() => void trigger(), undefined, [isDobValidationDisabled, isHcidFreeRegistration]);

  return {
    control,
    handleSubmit,
    isDobValidationDisabled,
    isHcidFreeRegistration,
    onSignInPress() {
      metrics.trackAction(REGISTRATION_TAGS.ACTIONS.REGISTRATION_VALIDATE_MEMBER_INFORMATION_LOGIN_LINK);
      navigation.popTo(Screen.LOGIN);
    },
    setIsDobValidationDisabled,
    setValue,
  };
}
