import { SelectIdentificationType } from '../SelectIdentificationType/SelectIdentificationType';
import { TwoFactorChallenge } from '../TwoFactorChallenge/TwoFactorChallenge';
import { ValidateMemberInfo } from '../ValidateMemberInfo/ValidateMemberInfo';
import { ValidateOneTimePassword } from '../ValidateOneTimePassword/ValidateOneTimePassword';
import { useAccountRecoverySelectIdentificationType } from './useAccountRecoverySelectIdentificationType';
import { useAccountRecoveryTwoFactorChallenge } from './useAccountRecoveryTwoFactorChallenge';
import { useAccountRecoveryValidateMemberInfo } from './useAccountRecoveryValidateMemberInfo';
import { useAccountRecoveryValidateOneTimePassword } from './useAccountRecoveryValidateOneTimePassword';

export const AccountRecoverySelectIdentificationType = () => (
  <SelectIdentificationType controller={useAccountRecoverySelectIdentificationType} />
);

export const AccountRecoveryValidateMemberInfo = () => (
  <ValidateMemberInfo controller={useAccountRecoveryValidateMemberInfo} />
);

export const AccountRecoveryTwoFactorChallenge = () => (
  <TwoFactorChallenge controller={useAccountRecoveryTwoFactorChallenge} />
);

export const AccountRecoveryValidateOneTimePassword = () => (
  <ValidateOneTimePassword controller={useAccountRecoveryValidateOneTimePassword} />
);
