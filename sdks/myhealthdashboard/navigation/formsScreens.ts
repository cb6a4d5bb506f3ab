/*
 * Ties the questionnaire, program and partner sign-on routes to the component that each one shows
 * and to the way its title is worked out. A component sits behind a `getComponent` function, so
 * the table hands it over only when that function is called. Titles come from the `content` of the
 * context, and two questionnaire screens also use the id in the route's params. The `satisfies`
 * check holds the entries to the param list but keeps their exact types; since that type is
 * partial, a screen left out raises no error here.
 */
import { getStringProp } from '@core/utils';

import { HRASsoWebview } from '../screens/PartnerSignOn/HRASsoWebview';
import { LarkAppLink } from '../screens/PartnerSignOn/LarkAppLink';
import { ProgramsSsoWebview } from '../screens/PartnerSignOn/ProgramsSsoWebview';
import { ProgramDetail } from '../screens/ProgramDetail/ProgramDetail';
import { QuestionnaireComplete } from '../screens/QuestionnaireComplete/QuestionnaireComplete';
import { QuestionnaireDetail } from '../screens/QuestionnaireDetail/QuestionnaireDetail';
import { QuestionnaireLanding } from '../screens/QuestionnaireLanding/QuestionnaireLanding';
import { QuestionnaireRecommendations } from '../screens/QuestionnaireRecommendations/QuestionnaireRecommendations';
import { WellnessProgramNotice } from '../screens/WellnessProgramNotice/WellnessProgramNotice';
import { Screen } from './routes';
import type { DashboardScreens } from './types';

export const formsScreens = {
  [Screen.QUESTIONNAIRE_LANDING]: {
    about: ['questionnaireId'],
    getComponent: () => QuestionnaireLanding,
    // This route can be opened without params, or with params that have no id, so both steps are
    // guarded before the lookup.
    title: ({ content }, { params }) =>
      getStringProp(content.questionnaireScreenTitles.QUESTIONNAIRE_LANDING, params?.questionnaireId ?? ''),
  },
  [Screen.QUESTIONNAIRE_DETAIL]: {
    getComponent: () => QuestionnaireDetail,
    // The param list makes `questionnaireId` required here, so the title is indexed directly. An
    // id with no entry in the content gives no title.
    title: ({ content }, { params }) => content.questionnaireScreenTitles.QUESTIONNAIRE_DETAIL[params.questionnaireId],
  },
  [Screen.QUESTIONNAIRE_NOTICE]: {
    getComponent: () => WellnessProgramNotice,
    title: ({ content }) => content.wellnessProgramNotice.header,
  },
  [Screen.QUESTIONNAIRE_COMPLETE]: {
    getComponent: () => QuestionnaireComplete,
    isEnd: true,
    title: ({ content }) => content.questionnaireComplete.header,
  },
  [Screen.QUESTIONNAIRE_RECOMMENDATIONS]: {
    getComponent: () => QuestionnaireRecommendations,
    title: ({ content }) => content.questionnaireRecomendations.header,
  },
  [Screen.PROGRAM_DETAIL]: {
    about: ['programId'],
    getComponent: () => ProgramDetail,
    title: ({ content }) => content.programDetail.header,
  },
  [Screen.LARK_APP_LINK]: {
    about: ['displayProgId', 'programId'],
    getComponent: () => LarkAppLink,
    title: ({ content }) => content.programDetail.header,
  },
  [Screen.CARE_EVOLUTION_SSO]: {
    getComponent: () => HRASsoWebview,
    title: ({ content }) => content.programDetail.header,
  },
  [Screen.PROGRAMS_SSO]: {
    getComponent: () => ProgramsSsoWebview,
    title: ({ content }) => content.programDetail.header,
  },
} satisfies DashboardScreens;
