/*
 * Gathers the texts of the auth flow into one content object per language. The login texts are
 * built at once, and the rest are passed as functions, so that they needn't be built along with
 * them.
 */
import { inBothLanguages } from '@core/content';
import { joinParts, lazyParts } from '@core/utils';

import { helpDeskNumber } from './common';
import { loginTexts } from './login';
import { oneTimePasswordTexts } from './oneTimePassword';
import { passwordTexts } from './password';
import { recoveryTexts } from './recovery';
import { caregiverTexts } from './registration/caregiver';
import { createAccountTexts } from './registration/createAccount';
import { sharedTexts } from './shared';

export const defaultContent = inBothLanguages((t) =>
  joinParts(
    { helpDeskNumber, ...loginTexts(t) },
    // What the login screen does not show.
    lazyParts({
      // Each entry picks a single key from what its builder returns. A new top-level key in one of
      // those builders stays out of the content until it gets an entry here, whereas new login
      // keys arrive through the spread.
      accountRecovery: () => recoveryTexts(t).accountRecovery,
      caregiver: () => caregiverTexts(t).caregiver,
      caregiverRegistrationSuccess: () => caregiverTexts(t).caregiverRegistrationSuccess,
      common: () => sharedTexts(t).common,
      createAccount: () => createAccountTexts(t).createAccount,
      forgotUsernamePassword: () => recoveryTexts(t).forgotUsernamePassword,
      identifiers: () => sharedTexts(t).identifiers,
      password: () => passwordTexts(t).password,
      register: () => sharedTexts(t).register,
      twoFactorChallenge: () => oneTimePasswordTexts(t).twoFactorChallenge,
      validateMemberInfo: () => sharedTexts(t).validateMemberInfo,
      validateOneTimePassword: () => oneTimePasswordTexts(t).validateOneTimePassword,
    }),
  ),
);

/**
 * Derived from the English content, so the type follows the texts without being kept by hand.
 */
export type AuthContent = typeof defaultContent.EN;
