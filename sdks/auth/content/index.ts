import type { Language } from '@core/models';

import { commonEn, commonEs } from './common';
import { loginEn } from './login/en';
import { loginEs } from './login/es';

// One entry for each area.
const EN = { ...commonEn, ...loginEn };
const ES: AuthContent = { ...commonEs, ...loginEs };

export type AuthContent = typeof EN;

export const defaultContent: Record<Language, AuthContent> = { EN, ES };
