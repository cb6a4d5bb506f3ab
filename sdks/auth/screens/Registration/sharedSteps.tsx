/*
 * Binds four shared screens to the registration flow by handing each one the hook that supplies
 * its model. The hooks are passed uncalled, as module-level functions, so a screen receives the
 * same controller on every render. What differs for registration belongs in those hooks; these
 * wrappers hold no state and take no props, and route parameters are read inside the hooks.
 */
import { SelectIdentificationType } from '../SelectIdentificationType/SelectIdentificationType';
import { TwoFactorChallenge } from '../TwoFactorChallenge/TwoFactorChallenge';
import { ValidateMemberInfo } from '../ValidateMemberInfo/ValidateMemberInfo';
import { ValidateOneTimePassword } from '../ValidateOneTimePassword/ValidateOneTimePassword';
import { useRegistrationSelectIdentificationType } from './useRegistrationSelectIdentificationType';
import { useRegistrationTwoFactorChallenge } from './useRegistrationTwoFactorChallenge';
import { useRegistrationValidateMemberInfo } from './useRegistrationValidateMemberInfo';
import { useRegistrationValidateOneTimePassword } from './useRegistrationValidateOneTimePassword';

export const RegistrationSelectIdentificationType = () => (
  <SelectIdentificationType controller={useRegistrationSelectIdentificationType} />
);

export const RegistrationValidateMemberInfo = () => (
  <ValidateMemberInfo controller={useRegistrationValidateMemberInfo} />
);

export const RegistrationTwoFactorChallenge = () => (
  <TwoFactorChallenge controller={useRegistrationTwoFactorChallenge} />
);

export const RegistrationValidateOneTimePassword = () => (
  <ValidateOneTimePassword controller={useRegistrationValidateOneTimePassword} />
);
