import type { Language } from '@core/models';

import { badges } from './badges';
import { common } from './common';
import { commonErrors } from './commonErrors';
import { dashboard } from './dashboard';
import { interestContent } from './interests';
import { questionnaire } from './questionnaire';
import { screenTitles } from './screenTitles';
import { combineTranslatables, withTexts } from './translatable';

/** Every text of the wellness area: one line for a branch, and one file for each. */
export const defaultContent = combineTranslatables({
  badges,
  common,
  commonErrors,
  dashboard,
  interestContent,
  screenTitles,
  questionnaire,
});

export type EngagementContent = typeof defaultContent.EN;

/** The texts of a language with the host's laid over them. */
export const createContent = (language: Language, overrides?: object): EngagementContent =>
  withTexts(defaultContent[language], overrides);
