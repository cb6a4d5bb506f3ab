import { createFeatureStack } from '@core/navigation';

import { useAuthContextOnly, type AuthContextValue } from './AuthContext';
import { Screen, type AuthParamList } from './navigation';
import { AccountRecovery } from './screens/AccountRecovery/AccountRecovery';
import {
  AccountRecoverySelectIdentificationType,
  AccountRecoveryTwoFactorChallenge,
  AccountRecoveryValidateMemberInfo,
  AccountRecoveryValidateOneTimePassword,
} from './screens/AccountRecovery/sharedSteps';
import { AccountRecoveryForgotPassword } from './screens/AccountRecoveryForgotPassword/AccountRecoveryForgotPassword';
import { AccountRecoverySecurityQuestions } from './screens/AccountRecoverySecurityQuestions/AccountRecoverySecurityQuestions';
import { CaregiverAttestation } from './screens/CaregiverAttestation/CaregiverAttestation';
import { CaregiverReattestation } from './screens/CaregiverReattestation/CaregiverReattestation';
import { CaregiverRegistration } from './screens/CaregiverRegistration/CaregiverRegistration';
import { CaregiverRegistrationSuccess } from './screens/CaregiverRegistrationSuccess/CaregiverRegistrationSuccess';
import { CaregiverReview } from './screens/CaregiverReview/CaregiverReview';
import { CreateAccount } from './screens/CreateAccount/CreateAccount';
import { IdentityVerification } from './screens/IdentityVerification/IdentityVerification';
import { Login } from './screens/Login/Login';
import { LoginTermsOfUse } from './screens/LoginTermsOfUse/LoginTermsOfUse';
import { OktaLoginInterstitial } from './screens/OktaLoginInterstitial/OktaLoginInterstitial';
import { OktaContactUpdateWebview } from './screens/OktaLoginWebview/OktaContactUpdateWebview';
import { OktaLoginWebview } from './screens/OktaLoginWebview/OktaLoginWebview';
import {
  RegistrationSelectIdentificationType,
  RegistrationTwoFactorChallenge,
  RegistrationValidateMemberInfo,
  RegistrationValidateOneTimePassword,
} from './screens/Registration/sharedSteps';
import { RegistrationAddArn } from './screens/RegistrationAddArn/RegistrationAddArn';
import { RegistrationSecurityQuestions } from './screens/RegistrationSecurityQuestions/RegistrationSecurityQuestions';
import { StateSelection } from './screens/StateSelection/StateSelection';

const recoveryTitle = ({ content }: AuthContextValue) => content.accountRecovery.title;
const registerTitle = ({ content }: AuthContextValue) => content.register.title;
const caregiverTitle = ({ content }: AuthContextValue) => content.caregiver.registration.title;

export const AuthNavigator = createFeatureStack<AuthContextValue, AuthParamList>(useAuthContextOnly, {
  [Screen.LOGIN]: { getComponent: () => Login, header: 'none' },
  [Screen.STATE_SELECTION]: {
    getComponent: () => StateSelection,
    title: ({ content }) => content.stateSelection.title,
  },
  [Screen.OKTA_LOGIN]: { getComponent: () => OktaLoginWebview, title: ({ content }) => content.oktaLogin.title },
  [Screen.OKTA_LOGIN_CONTACT_UPDATE]: {
    getComponent: () => OktaContactUpdateWebview,
    title: ({ content }) => content.oktaLogin.contactUpdateTitle,
  },
  [Screen.OKTA_LOGIN_INTERSTITIAL]: { getComponent: () => OktaLoginInterstitial, header: 'none' },
  [Screen.LOGIN_TERMS_OF_USE]: {
    getComponent: () => LoginTermsOfUse,
    title: ({ content }) => content.loginTermsOfUse.title,
  },
  [Screen.ACCOUNT_RECOVERY]: { getComponent: () => AccountRecovery, title: recoveryTitle },
  [Screen.ACCOUNT_RECOVERY_FORGOT_PASSWORD]: {
    getComponent: () => AccountRecoveryForgotPassword,
    title: recoveryTitle,
  },
  [Screen.ACCOUNT_RECOVERY_SECURITY_QUESTIONS]: {
    getComponent: () => AccountRecoverySecurityQuestions,
    title: recoveryTitle,
  },
  [Screen.ACCOUNT_RECOVERY_SELECT_IDENTIFICATION_TYPE]: {
    getComponent: () => AccountRecoverySelectIdentificationType,
    title: recoveryTitle,
  },
  [Screen.ACCOUNT_RECOVERY_TWO_FACTOR_CHALLENGE]: {
    getComponent: () => AccountRecoveryTwoFactorChallenge,
    title: recoveryTitle,
  },
  [Screen.ACCOUNT_RECOVERY_VALIDATE_MEMBER_INFORMATION]: {
    getComponent: () => AccountRecoveryValidateMemberInfo,
    title: recoveryTitle,
  },
  [Screen.ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD]: {
    getComponent: () => AccountRecoveryValidateOneTimePassword,
    title: recoveryTitle,
  },
  [Screen.REGISTER_SELECT_IDENTIFICATION_TYPE]: {
    getComponent: () => RegistrationSelectIdentificationType,
    title: registerTitle,
  },
  [Screen.REGISTER_VALIDATE_MEMBER_INFO]: { getComponent: () => RegistrationValidateMemberInfo, title: registerTitle },
  [Screen.REGISTER_IDENTITY_VERIFICATION]: { getComponent: () => IdentityVerification, title: registerTitle },
  [Screen.REGISTER_TWO_FACTOR_CHALLENGE]: { getComponent: () => RegistrationTwoFactorChallenge, title: registerTitle },
  [Screen.REGISTER_ADD_ARN]: { getComponent: () => RegistrationAddArn, title: registerTitle },
  [Screen.REGISTER_VALIDATE_ONE_TIME_PASSWORD]: {
    getComponent: () => RegistrationValidateOneTimePassword,
    title: registerTitle,
  },
  [Screen.REGISTER_CREATE_ACCOUNT_IN_OKTA]: { getComponent: () => CreateAccount, title: registerTitle },
  [Screen.REGISTER_SECURITY_QUESTIONS]: { getComponent: () => RegistrationSecurityQuestions, title: registerTitle },
  [Screen.CAREGIVER_ATTESTATION]: { getComponent: () => CaregiverAttestation, title: caregiverTitle },
  [Screen.CAREGIVER_REVIEW]: { getComponent: () => CaregiverReview, title: caregiverTitle },
  [Screen.CAREGIVER_REGISTRATION_SUCCESS]: { getComponent: () => CaregiverRegistrationSuccess, title: caregiverTitle },
  [Screen.CAREGIVER_REGISTRATION]: {
    getComponent: () => CaregiverRegistration,
    title: ({ content }, { params }) =>
      content.caregiver.registration[params.editScreen ? 'editCaregiverTitle' : 'title'],
  },
  [Screen.CAREGIVER_REATTESTATION]: {
    getComponent: () => CaregiverReattestation,
    title: ({ content }) => content.caregiver.reattestation.title,
  },
});
