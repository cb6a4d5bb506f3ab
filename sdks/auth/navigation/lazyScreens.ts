// The screens that a login does not pass. Their forms need libraries that start-up should not load.
import { lazyComponent } from '@core/sdk';

const load = () => import('./laterScreens');

export const AccountRecovery = lazyComponent('AccountRecovery', load);
export const AccountRecoverySelectIdentificationType = lazyComponent('AccountRecoverySelectIdentificationType', load);
export const AccountRecoveryTwoFactorChallenge = lazyComponent('AccountRecoveryTwoFactorChallenge', load);
export const AccountRecoveryValidateMemberInfo = lazyComponent('AccountRecoveryValidateMemberInfo', load);
export const AccountRecoveryValidateOneTimePassword = lazyComponent('AccountRecoveryValidateOneTimePassword', load);
export const AccountRecoveryForgotPassword = lazyComponent('AccountRecoveryForgotPassword', load);
export const AccountRecoverySecurityQuestions = lazyComponent('AccountRecoverySecurityQuestions', load);
export const CaregiverAttestation = lazyComponent('CaregiverAttestation', load);
export const CaregiverReattestation = lazyComponent('CaregiverReattestation', load);
export const CaregiverRegistration = lazyComponent('CaregiverRegistration', load);
export const CaregiverRegistrationSuccess = lazyComponent('CaregiverRegistrationSuccess', load);
export const CaregiverReview = lazyComponent('CaregiverReview', load);
export const CreateAccount = lazyComponent('CreateAccount', load);
export const IdentityVerification = lazyComponent('IdentityVerification', load);
export const RegistrationSelectIdentificationType = lazyComponent('RegistrationSelectIdentificationType', load);
export const RegistrationTwoFactorChallenge = lazyComponent('RegistrationTwoFactorChallenge', load);
export const RegistrationValidateMemberInfo = lazyComponent('RegistrationValidateMemberInfo', load);
export const RegistrationValidateOneTimePassword = lazyComponent('RegistrationValidateOneTimePassword', load);
export const RegistrationAddArn = lazyComponent('RegistrationAddArn', load);
export const RegistrationSecurityQuestions = lazyComponent('RegistrationSecurityQuestions', load);
