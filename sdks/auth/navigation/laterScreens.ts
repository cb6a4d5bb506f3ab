// The screens that a login does not pass. A browser loads them as one script.
export { AccountRecovery } from '../screens/AccountRecovery/AccountRecovery';
export {
  AccountRecoverySelectIdentificationType,
  AccountRecoveryTwoFactorChallenge,
  AccountRecoveryValidateMemberInfo,
  AccountRecoveryValidateOneTimePassword,
} from '../screens/AccountRecovery/sharedSteps';
export { AccountRecoveryForgotPassword } from '../screens/AccountRecoveryForgotPassword/AccountRecoveryForgotPassword';
export { AccountRecoverySecurityQuestions } from '../screens/AccountRecoverySecurityQuestions/AccountRecoverySecurityQuestions';
export { CaregiverAttestation } from '../screens/CaregiverAttestation/CaregiverAttestation';
export { CaregiverReattestation } from '../screens/CaregiverReattestation/CaregiverReattestation';
export { CaregiverRegistration } from '../screens/CaregiverRegistration/CaregiverRegistration';
export { CaregiverRegistrationSuccess } from '../screens/CaregiverRegistrationSuccess/CaregiverRegistrationSuccess';
export { CaregiverReview } from '../screens/CaregiverReview/CaregiverReview';
export { CreateAccount } from '../screens/CreateAccount/CreateAccount';
export { IdentityVerification } from '../screens/IdentityVerification/IdentityVerification';
export {
  RegistrationSelectIdentificationType,
  RegistrationTwoFactorChallenge,
  RegistrationValidateMemberInfo,
  RegistrationValidateOneTimePassword,
} from '../screens/Registration/sharedSteps';
export { RegistrationAddArn } from '../screens/RegistrationAddArn/RegistrationAddArn';
export { RegistrationSecurityQuestions } from '../screens/RegistrationSecurityQuestions/RegistrationSecurityQuestions';
