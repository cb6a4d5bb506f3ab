/*
 * Joins the branches of the wellness texts into one object per language and hands out the texts of
 * the language asked for, with a host's own wording laid over them. The defaults are built once,
 * when the module loads, and each call of createContent starts from them. A new branch needs its
 * import and its line in the combined object; the exported type then follows by itself.
 */
import type { Language } from '@core/models';

import { actionPlans } from './actionPlans';
import { badges } from './badges';
import { carePlan } from './carePlan';
import { common } from './common';
import { commonErrors } from './commonErrors';
import { cpccContent } from './cpccContent';
import { dashboard } from './dashboard';
import { deviceIntegration } from './deviceIntegration';
import { healthNews } from './healthNews';
import { interestContent } from './interests';
import { postAssessmentSummary } from './postAssessmentSummary';
import { programs } from './programs';
import { questionnaire } from './questionnaire';
import { questionnaireScreens } from './questionnaireScreens';
import { rewards } from './rewards';
import { screenTitles } from './screenTitles';
import { selfReported } from './selfReported';
import { combineTranslatables, withTexts } from './translatable';

/** Every text of the wellness area: one line for a branch, and one file for each. */
export const defaultContent = combineTranslatables({
  actionPlans,
  badges,
  carePlan,
  common,
  commonErrors,
  cpccContent,
  dashboard,
  deviceIntegration,
  healthNews,
  interestContent,
  postAssessmentSummary,
  programs,
  questionnaire,
  questionnaireScreens,
  rewards,
  screenTitles,
  selfReported,
});

/**
 * Derived from the English texts and used for each language, so the others must have the same
 * shape. The overrides are typed only as object, so the compiler does not notice a misspelled key
 * in them.
 */
export type EngagementContent = typeof defaultContent.EN;

/** The texts of a language with the host's laid over them. */
export const createContent = (language: Language, overrides?: object): EngagementContent =>
  withTexts(defaultContent[language], overrides);
