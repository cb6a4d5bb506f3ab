/*
 * Ties the questionnaire routes to functions that hand out their screen components. The page and
 * the welcome also get a header, worked out from the params of the visit; the other three entries
 * define none here.
 */
import { EngagementRoutes } from '../contract';
import { getEngagement } from '../core/Engagement';
import type { RouteParams, ScreenList, SdkScreen } from '../core/types';
import { CategoryScreen } from './category/CategoryScreen';
import { QuestionnaireNavHeaderConfig } from './config/questionnaireHeader';
import { DigitalQuestionnaire } from './page/DigitalQuestionnaire';
import { PostAssessmentSummary } from './summary/PostAssessmentSummary';
import { AdaGinaScreen } from './welcome/AdaGinaScreen';
import { WelcomeView } from './welcome/WelcomeView';

/** The questionnaire names its welcome and its pages. */
const withHeader = (route: EngagementRoutes, getComponent: SdkScreen['getComponent']): SdkScreen => ({
  getComponent,
  // The engagement is fetched when a header is asked for. Fetching it while the table is built
  // would need an initialized SDK as soon as this module is imported.
  getHeader: (params: RouteParams) => QuestionnaireNavHeaderConfig({}, params, route, getEngagement()),
});

export const questionnaireScreens: ScreenList = {
  [EngagementRoutes.ADA_GINA_SCREEN]: { getComponent: () => AdaGinaScreen },
  [EngagementRoutes.DIGITAL_QUESTIONNAIRE]: withHeader(
    EngagementRoutes.DIGITAL_QUESTIONNAIRE,
    () => DigitalQuestionnaire,
  ),
  [EngagementRoutes.POST_ASSESSMENT_SUMMARY]: { getComponent: () => PostAssessmentSummary },
  [EngagementRoutes.QUESTIONNAIRE_CATEGORY]: { getComponent: () => CategoryScreen },
  [EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW]: withHeader(
    EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW,
    () => WelcomeView,
  ),
};
