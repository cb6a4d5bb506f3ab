import { inBothLanguages } from '@core/content';

import { helpDeskNumber } from './common';
import { loginTexts } from './login';
import { oneTimePasswordTexts } from './oneTimePassword';
import { passwordTexts } from './password';
import { recoveryTexts } from './recovery';
import { caregiverTexts } from './registration/caregiver';
import { createAccountTexts } from './registration/createAccount';
import { sharedTexts } from './shared';

export const defaultContent = inBothLanguages((t) => ({
  helpDeskNumber,
  ...loginTexts(t),
  ...sharedTexts(t),
  ...oneTimePasswordTexts(t),
  ...passwordTexts(t),
  ...recoveryTexts(t),
  ...createAccountTexts(t),
  ...caregiverTexts(t),
}));

export type AuthContent = typeof defaultContent.EN;
