/*
 * Holds the registration's shared state and decides which screen follows each step. A validated
 * member is first stored with `storeMember`, and the record it returns goes to `afterValidation`,
 * which leads either to the two-factor challenge or straight past it. Later steps add their data
 * through `updateRegistration`.
 */
import { LongForm } from '@core/forms';
import { Auth } from '@core/models';

import { useAuthContext } from '../AuthContext';
import { AuthFeatures } from '../contract';
import { Screen } from '../navigation/routes';
import type { ValidatedMember } from '../services/registration/types';
import { initialRegistrationState, type RegistrationMember, type RegistrationState } from '../state/registration';

/** The running registration, and the way from each of its steps to the next. */
export function useRegistration() {
  const { features, navigation, registrationService, setState, state } = useAuthContext();
  const { accountForm, memberInfo, registrationData } = state.registration;
  const isOkta = features.isEnabled(AuthFeatures.OKTA_REGISTRATION_SERVICES);

  // Takes the member as an argument because `memberInfo` in this render is still the old record
  // just after `storeMember`. A caregiver attests before creating the account.
  function afterTwoFactor({ caregiverRequired }: RegistrationMember) {
    navigation.navigate(caregiverRequired ? Screen.CAREGIVER_ATTESTATION : Screen.REGISTER_CREATE_ACCOUNT_IN_OKTA);
  }

  return {
    accountForm,
    afterTwoFactor,
    isOkta,
    memberInfo,
    registrationData,
    validateMember: isOkta ? registrationService.validateMemberOKTA : registrationService.validateMember,

    afterValidation(member: RegistrationMember) {
      // `CONTINUE` skips the challenge; any other action, strict or not, leads to it.
      if (member.multifactorAction === Auth.MultifactorAction.CONTINUE) afterTwoFactor(member);
      else navigation.navigate(Screen.REGISTER_TWO_FACTOR_CHALLENGE);
    },

    /** Starts from a clean record, so that nothing of an abandoned registration is sent for this member. */
    storeMember(typed: Partial<RegistrationMember>, answer: ValidatedMember): RegistrationMember {
      const { brandCode, caregiverRequired, contactMethods, contactUid, mfaRiskId, multifactorAction } = answer;
      // Order matters: typed values replace the blank ones, and the service's answer replaces
      // both, even where it holds undefined.
      const member: RegistrationMember = {
        ...initialRegistrationState.memberInfo,
        ...typed,
        brandCode,
        caregiverRequired,
        contactMethods,
        contactUid,
        hasStrict2fa: multifactorAction === Auth.MultifactorAction.STRICT_AUTHENTICATE,
        multifactorAction,
        otp: answer.otpOptions,
      };
      const email = answer.email ?? '';
      // Both branches are replaced rather than merged, so the account form and the two-factor ids
      // of an earlier attempt go too.
      setState({
        registration: {
          accountForm: new LongForm(),
          memberInfo: member,
          registrationData: { ...initialRegistrationState.registrationData, email },
        },
        twoFactorAuthentication: { mfaRiskId },
      });
      return member;
    },

    updateRegistration(data: Partial<RegistrationState['registrationData']>, member?: Partial<RegistrationMember>) {
      // Merges into the state held at that moment, so two updates in a row both survive, and
      // `accountForm` stays the same object.
      setState(({ registration: held }) => ({
        registration: {
          ...held,
          memberInfo: { ...held.memberInfo, ...member },
          registrationData: { ...held.registrationData, ...data },
        },
      }));
    },
  };
}
