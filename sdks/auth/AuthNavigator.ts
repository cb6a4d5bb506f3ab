/*
 * Lists the screens of sign-in, account recovery, registration and caregiver access, with the
 * component, title and header of each. The screens around login are imported directly, while the
 * others are reached through `lazy`. Titles are functions of the auth context, so their wording
 * comes from its content and not from fixed text. `useAuthContextOnly` is handed to the stack as
 * the source of that context.
 */
import { createFeatureStack } from '@core/navigation';

import { useAuthContextOnly, type AuthContextValue } from './AuthContext';
import * as lazy from './navigation/lazyScreens';
import { Screen, type AuthParamList } from './navigation/routes';
import { Login } from './screens/Login/Login';
import { LoginTermsOfUse } from './screens/LoginTermsOfUse/LoginTermsOfUse';
import { OktaLoginInterstitial } from './screens/OktaLoginInterstitial/OktaLoginInterstitial';
import { OktaContactUpdateWebview } from './screens/OktaLoginWebview/OktaContactUpdateWebview';
import { OktaLoginWebview } from './screens/OktaLoginWebview/OktaLoginWebview';
import { StateSelection } from './screens/StateSelection/StateSelection';

/**
 * One title for all steps of account recovery, so the header stays the same while the member moves
 * through them.
 */
const recoveryTitle = ({ content }: AuthContextValue) => content.accountRecovery.title;
const registerTitle = ({ content }: AuthContextValue) => content.register.title;
/**
 * Shared by the caregiver steps except two: registration changes its title when editing, and
 * reattestation has its own.
 */
const caregiverTitle = ({ content }: AuthContextValue) => content.caregiver.registration.title;

/**
 * The type arguments tie the table to the context value and to the route params, which is how the
 * title functions below know the shape of `content` and `params`. A screen opened from elsewhere
 * in this stack needs its entry here.
 */
export const AuthNavigator = createFeatureStack<AuthContextValue, AuthParamList>(useAuthContextOnly, {
  [Screen.LOGIN]: { getComponent: () => Login, header: 'none' },
  [Screen.STATE_SELECTION]: {
    // A function that returns the component, not the component itself. The entries share this
    // form, whether their screen is imported directly or taken from `lazy`.
    getComponent: () => StateSelection,
    title: ({ content }) => content.stateSelection.title,
  },
  [Screen.OKTA_LOGIN]: { getComponent: () => OktaLoginWebview, title: ({ content }) => content.oktaLogin.title },
  [Screen.OKTA_LOGIN_CONTACT_UPDATE]: {
    // A component of its own, with a title from the same `oktaLogin` content as the login page.
    getComponent: () => OktaContactUpdateWebview,
    title: ({ content }) => content.oktaLogin.contactUpdateTitle,
  },
  [Screen.OKTA_LOGIN_INTERSTITIAL]: {
    getComponent: () => OktaLoginInterstitial,
    header: 'none',
    // The only entry with options of its own. With the header off it needs no title either, as on
    // the login screen.
    options: () => ({ statusBarStyle: 'dark' }),
  },
  [Screen.LOGIN_TERMS_OF_USE]: {
    getComponent: () => LoginTermsOfUse,
    title: ({ content }) => content.loginTermsOfUse.title,
  },
  [Screen.ACCOUNT_RECOVERY]: { getComponent: () => lazy.AccountRecovery, title: recoveryTitle },
  [Screen.ACCOUNT_RECOVERY_FORGOT_PASSWORD]: {
    // `lazy.AccountRecoveryForgotPassword` is read when this function is called, not when the
    // table is built. Passing the component directly would read it as soon as this module loads.
    getComponent: () => lazy.AccountRecoveryForgotPassword,
    title: recoveryTitle,
  },
  [Screen.ACCOUNT_RECOVERY_SECURITY_QUESTIONS]: {
    getComponent: () => lazy.AccountRecoverySecurityQuestions,
    title: recoveryTitle,
  },
  [Screen.ACCOUNT_RECOVERY_SELECT_IDENTIFICATION_TYPE]: {
    getComponent: () => lazy.AccountRecoverySelectIdentificationType,
    title: recoveryTitle,
  },
  [Screen.ACCOUNT_RECOVERY_TWO_FACTOR_CHALLENGE]: {
    getComponent: () => lazy.AccountRecoveryTwoFactorChallenge,
    title: recoveryTitle,
  },
  [Screen.ACCOUNT_RECOVERY_VALIDATE_MEMBER_INFORMATION]: {
    getComponent: () => lazy.AccountRecoveryValidateMemberInfo,
    title: recoveryTitle,
  },
  [Screen.ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD]: {
    getComponent: () => lazy.AccountRecoveryValidateOneTimePassword,
    title: recoveryTitle,
  },
  [Screen.REGISTER_SELECT_IDENTIFICATION_TYPE]: {
    getComponent: () => lazy.RegistrationSelectIdentificationType,
    title: registerTitle,
  },
  [Screen.REGISTER_VALIDATE_MEMBER_INFO]: {
    getComponent: () => lazy.RegistrationValidateMemberInfo,
    title: registerTitle,
  },
  [Screen.REGISTER_IDENTITY_VERIFICATION]: { getComponent: () => lazy.IdentityVerification, title: registerTitle },
  [Screen.REGISTER_TWO_FACTOR_CHALLENGE]: {
    getComponent: () => lazy.RegistrationTwoFactorChallenge,
    title: registerTitle,
  },
  [Screen.REGISTER_ADD_ARN]: { getComponent: () => lazy.RegistrationAddArn, title: registerTitle },
  [Screen.REGISTER_VALIDATE_ONE_TIME_PASSWORD]: {
    getComponent: () => lazy.RegistrationValidateOneTimePassword,
    title: registerTitle,
  },
  [Screen.REGISTER_CREATE_ACCOUNT_IN_OKTA]: { getComponent: () => lazy.CreateAccount, title: registerTitle },
  [Screen.REGISTER_SECURITY_QUESTIONS]: {
    getComponent: () => lazy.RegistrationSecurityQuestions,
    title: registerTitle,
  },
  [Screen.CAREGIVER_ATTESTATION]: { getComponent: () => lazy.CaregiverAttestation, title: caregiverTitle },
  [Screen.CAREGIVER_REVIEW]: { getComponent: () => lazy.CaregiverReview, title: caregiverTitle },
  [Screen.CAREGIVER_REGISTRATION_SUCCESS]: {
    getComponent: () => lazy.CaregiverRegistrationSuccess,
    title: caregiverTitle,
  },
  [Screen.CAREGIVER_REGISTRATION]: {
    // One screen serves both for adding a caregiver and for changing the details of one, and the
    // route params tell the two apart.
    getComponent: () => lazy.CaregiverRegistration,
    // The second argument is the route. With `editScreen` set, the title is `editCaregiverTitle`;
    // otherwise it is `title`, the same text that `caregiverTitle` gives the neighbouring steps.
    // The params are read without a check, so this route has to be opened with a params object,
    // even an empty one.
    title: ({ content }, { params }) =>
      content.caregiver.registration[params.editScreen ? 'editCaregiverTitle' : 'title'],
  },
  [Screen.CAREGIVER_REATTESTATION]: {
    getComponent: () => lazy.CaregiverReattestation,
    // Comes from the `reattestation` content, so this step does not carry the registration title.
    title: ({ content }) => content.caregiver.reattestation.title,
  },
});
