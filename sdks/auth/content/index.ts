import { inBothLanguages } from '@core/content';
import type { Language } from '@core/models';

import { commonEn, commonEs } from './common';
import { loginEn } from './login/en';
import { loginEs } from './login/es';
import { oneTimePasswordTexts } from './oneTimePassword';
import { passwordTexts } from './password';
import { recoveryTexts } from './recovery';
import { caregiverTexts } from './registration/caregiver';
import { createAccountTexts } from './registration/createAccount';
import { sharedTexts } from './shared';

const flows = inBothLanguages((t) => ({
  ...sharedTexts(t),
  ...oneTimePasswordTexts(t),
  ...passwordTexts(t),
  ...recoveryTexts(t),
  ...createAccountTexts(t),
  ...caregiverTexts(t),
}));

// One entry for each area.
const EN = { ...commonEn, ...loginEn, ...flows.EN };
const ES: AuthContent = { ...commonEs, ...loginEs, ...flows.ES };

export type AuthContent = typeof EN;

export const defaultContent: Record<Language, AuthContent> = { EN, ES };
