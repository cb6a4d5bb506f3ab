import { inBothLanguages } from '@core/content';
import { lazyParts } from '@core/utils';
import { DigitalQuestionnaireConfig } from '@sdks/engagement/questionnaires/config/DigitalQuestionnaireConfig';
import { publishedPart } from '@sdks/engagement/questionnaires/config/publishedFields';

import { actionPlans, devices, engageMessaging, planVideos, videos } from './actionPlans';
import { carePlan, category, explore, newsDashboard, newsVideos, postAssessment, savedList, whatsNew } from './news';
import { cancer, preventiveHealthGuidelines, programs, studentTelehealth } from './programs';
import { badges, rewards } from './rewards';
import { selfReporting } from './selfReporting';

const questionnaires = () =>
  Object.fromEntries(
    Object.entries(DigitalQuestionnaireConfig).map(([id, entry]) => [id, entry && publishedPart(entry)]),
  );

/** What the editors have published for the wellness area, by content id. */
export const wellnessDocuments = lazyParts({
  CLINICAL_QUESTIONNAIRE: () => inBothLanguages(questionnaires),
  CANCER_RN_V1: () => inBothLanguages(cancer),
  DEVICE_INTEGRATION_RN_V1: () => inBothLanguages(devices),
  'ENGAGE_ACTION-PLANS_RN_V1': () => inBothLanguages(actionPlans),
  ENGAGE_BADGES_V1: () => inBothLanguages(badges),
  ENGAGE_PROGRAMS_V1: () => inBothLanguages(programs),
  ENGAGE_REWARDS_V1: () => inBothLanguages(rewards),
  ENGAGE_SELF_REPORTING_V1: () => inBothLanguages(selfReporting),
  Engage_Action_Plan_Video_Component: () => inBothLanguages(planVideos),
  HN_CATEGORY_RN_V1: () => inBothLanguages(category),
  HN_EXPLORE_RN_V1: () => inBothLanguages(explore),
  HN_SAVEDLIST_RN_V1: () => inBothLanguages(savedList),
  HN_VIDEOS_ID_RN_V1: () => inBothLanguages((t) => ({ ...newsVideos, ...videos(t) })),
  HN_WHATSNEW_RN_V1: () => inBothLanguages(whatsNew),
  MYHEALTH_DASHBOARD_RN_V1: () => inBothLanguages(newsDashboard),
  PHG_RN_V1: () => inBothLanguages(preventiveHealthGuidelines),
  RN_EngageMessaging: () => inBothLanguages(engageMessaging),
  STUDENT_PVO_MODAL: () => inBothLanguages(studentTelehealth),
  TAVRIN_CAREPLAN_RESOURCES_V1: () => inBothLanguages(carePlan),
  TAVRIN_POST_ASSESSMENT_HRA_V1: () => inBothLanguages(postAssessment),
});
