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
import { Login } from './screens/Login/Login';
import { LoginTermsOfUse } from './screens/LoginTermsOfUse/LoginTermsOfUse';
import { OktaLoginInterstitial } from './screens/OktaLoginInterstitial/OktaLoginInterstitial';
import { OktaContactUpdateWebview } from './screens/OktaLoginWebview/OktaContactUpdateWebview';
import { OktaLoginWebview } from './screens/OktaLoginWebview/OktaLoginWebview';
import { StateSelection } from './screens/StateSelection/StateSelection';

const recoveryTitle = ({ content }: AuthContextValue) => content.accountRecovery.title;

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
});
