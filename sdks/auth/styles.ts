/*
 * Gathers the style sheets of the auth screens under one object for a given theme. Each entry is a
 * function and not a finished sheet, which lets lazyParts put the work off until a part is wanted.
 * The type at the end follows from the object, so entries are added in one place.
 */
import type { Theme } from '@core/host';
import { lazyParts } from '@core/utils';

import { caregiverStyles } from './components/caregiverStyles';
import { formScreenStyles } from './components/formScreenStyles';
import { accountRecoveryStyles } from './screens/AccountRecovery/accountRecoveryStyles';
import { accountRecoveryForgotPasswordStyles } from './screens/AccountRecoveryForgotPassword/accountRecoveryForgotPasswordStyles';
import { createAccountStyles } from './screens/CreateAccount/createAccountStyles';
import { loginSelectStyles } from './screens/Login/loginSelectStyles';
import { loginStyles } from './screens/Login/loginStyles';
import { storedUsernameStyles } from './screens/Login/storedUsernameStyles';
import { loginTermsOfUseStyles } from './screens/LoginTermsOfUse/loginTermsOfUseStyles';
import { oktaLoginInterstitialStyles } from './screens/OktaLoginInterstitial/oktaLoginInterstitialStyles';
import { selectIdentificationTypeStyles } from './screens/SelectIdentificationType/selectIdentificationTypeStyles';
import { stateSelectionStyles } from './screens/StateSelection/stateSelectionStyles';
import { twoFactorChallengeStyles } from './screens/TwoFactorChallenge/twoFactorChallengeStyles';
import { validateMemberInfoStyles } from './screens/ValidateMemberInfo/validateMemberInfoStyles';
import { validateOneTimePasswordStyles } from './screens/ValidateOneTimePassword/validateOneTimePasswordStyles';

/** The login screen does not wait for the sheets of the others. */
export const defaultStyles = (theme: Theme) =>
  lazyParts({
    // Keep the arrow function when adding an entry: calling accountRecoveryStyles(theme) directly
    // would build the sheet as soon as defaultStyles runs.
    accountRecovery: () => accountRecoveryStyles(theme),
    accountRecoveryForgotPassword: () => accountRecoveryForgotPasswordStyles(theme),
    // This sheet and formScreen come from the components folder and not from that of a single
    // screen, so a change to them may show in several places.
    caregiver: () => caregiverStyles(theme),
    createAccount: () => createAccountStyles(theme),
    formScreen: () => formScreenStyles(theme),
    selectIdentificationType: () => selectIdentificationTypeStyles(theme),
    twoFactorChallenge: () => twoFactorChallengeStyles(theme),
    validateMemberInfo: () => validateMemberInfoStyles(theme),
    validateOneTimePassword: () => validateOneTimePasswordStyles(theme),
    // The functions close over the theme given to defaultStyles, so another theme needs another
    // call.
    login: () => loginStyles(theme),
    loginSelect: () => loginSelectStyles(theme),
    loginTermsOfUse: () => loginTermsOfUseStyles(theme),
    oktaLoginInterstitial: () => oktaLoginInterstitialStyles(theme),
    stateSelection: () => stateSelectionStyles(theme),
    storedUsername: () => storedUsernameStyles(theme),
  });

/**
 * Taken from the return value, so a renamed or removed entry shows up as a type error where it is
 * used.
 */
export type AuthStyles = ReturnType<typeof defaultStyles>;
