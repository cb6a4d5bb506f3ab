// The screens that a login does not pass. Their forms need libraries that start-up should not load.
import { lazyComponent } from '@core/sdk';

export const AccountRecovery = lazyComponent(
  'AccountRecovery',
  () => import('../screens/AccountRecovery/AccountRecovery'),
);
export const AccountRecoverySelectIdentificationType = lazyComponent(
  'AccountRecoverySelectIdentificationType',
  () => import('../screens/AccountRecovery/sharedSteps'),
);
export const AccountRecoveryTwoFactorChallenge = lazyComponent(
  'AccountRecoveryTwoFactorChallenge',
  () => import('../screens/AccountRecovery/sharedSteps'),
);
export const AccountRecoveryValidateMemberInfo = lazyComponent(
  'AccountRecoveryValidateMemberInfo',
  () => import('../screens/AccountRecovery/sharedSteps'),
);
export const AccountRecoveryValidateOneTimePassword = lazyComponent(
  'AccountRecoveryValidateOneTimePassword',
  () => import('../screens/AccountRecovery/sharedSteps'),
);
export const AccountRecoveryForgotPassword = lazyComponent(
  'AccountRecoveryForgotPassword',
  () => import('../screens/AccountRecoveryForgotPassword/AccountRecoveryForgotPassword'),
);
export const AccountRecoverySecurityQuestions = lazyComponent(
  'AccountRecoverySecurityQuestions',
  () => import('../screens/AccountRecoverySecurityQuestions/AccountRecoverySecurityQuestions'),
);
export const CaregiverAttestation = lazyComponent(
  'CaregiverAttestation',
  () => import('../screens/CaregiverAttestation/CaregiverAttestation'),
);
export const CaregiverReattestation = lazyComponent(
  'CaregiverReattestation',
  () => import('../screens/CaregiverReattestation/CaregiverReattestation'),
);
export const CaregiverRegistration = lazyComponent(
  'CaregiverRegistration',
  () => import('../screens/CaregiverRegistration/CaregiverRegistration'),
);
export const CaregiverRegistrationSuccess = lazyComponent(
  'CaregiverRegistrationSuccess',
  () => import('../screens/CaregiverRegistrationSuccess/CaregiverRegistrationSuccess'),
);
export const CaregiverReview = lazyComponent(
  'CaregiverReview',
  () => import('../screens/CaregiverReview/CaregiverReview'),
);
export const CreateAccount = lazyComponent('CreateAccount', () => import('../screens/CreateAccount/CreateAccount'));
export const IdentityVerification = lazyComponent(
  'IdentityVerification',
  () => import('../screens/IdentityVerification/IdentityVerification'),
);
export const RegistrationSelectIdentificationType = lazyComponent(
  'RegistrationSelectIdentificationType',
  () => import('../screens/Registration/sharedSteps'),
);
export const RegistrationTwoFactorChallenge = lazyComponent(
  'RegistrationTwoFactorChallenge',
  () => import('../screens/Registration/sharedSteps'),
);
export const RegistrationValidateMemberInfo = lazyComponent(
  'RegistrationValidateMemberInfo',
  () => import('../screens/Registration/sharedSteps'),
);
export const RegistrationValidateOneTimePassword = lazyComponent(
  'RegistrationValidateOneTimePassword',
  () => import('../screens/Registration/sharedSteps'),
);
export const RegistrationAddArn = lazyComponent(
  'RegistrationAddArn',
  () => import('../screens/RegistrationAddArn/RegistrationAddArn'),
);
export const RegistrationSecurityQuestions = lazyComponent(
  'RegistrationSecurityQuestions',
  () => import('../screens/RegistrationSecurityQuestions/RegistrationSecurityQuestions'),
);
