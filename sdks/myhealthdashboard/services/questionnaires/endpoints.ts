/*
 * Describes the HTTP calls for a member's questionnaires: reading them and what belongs to them,
 * saving answers, clearing answers and opting out. The type argument of each read is the body it
 * yields, taken from `./wire`. The record goes through `endpointsOf`, and its result is taken
 * apart into the constants that callers import.
 */
import { endpointsOf, http } from '@core/service';

import type {
  EligibleMembersResponse,
  QuestionnaireCertificate,
  QuestionnaireDTO,
  QuestionnairesResponse,
  RecommendationsResponse,
} from './wire';

const ALL = '/member/secure/api/tcp/engage/member/{mbrUid}/questionnaires';
/**
 * Built on `ALL`, so a call on one questionnaire needs both `mbrUid` and `questionnaireId` filled
 * in.
 */
const ONE = `${ALL}/{questionnaireId}`;

export const questionnaireEndpoints = {
  GET_HRA_ELIGIBILITY: http.get<{ eligible: boolean }>(`${ALL}/hra-form`),
  GET_QUESTIONNAIRE: http.get<QuestionnaireDTO>(ONE),
  GET_QUESTIONNAIRES: http.get<QuestionnairesResponse>(ALL),
  GET_QUESTIONNAIRE_CERTIFICATE: http.get<QuestionnaireCertificate>(`${ONE}/certificate`),
  GET_QUESTIONNAIRE_ELIGIBLE_MEMBERS: http.get<EligibleMembersResponse>(`${ONE}/eligible-members`),
  GET_QUESTIONNAIRE_RECOMMENDATIONS: http.get<RecommendationsResponse>(`${ONE}/recommendations`),
  OPT_OUT_OF_QUESTIONNAIRE: http.post(`${ONE}/opt-out`, { isRepeatable: true }),
  RESET_QUESTIONNAIRE: http.delete(`${ONE}/answers`, { isRepeatable: true }),
  SAVE_QUESTIONNAIRE: http.put(`${ONE}/answers`),
};

export const {
  GET_HRA_ELIGIBILITY,
  GET_QUESTIONNAIRE,
  GET_QUESTIONNAIRE_CERTIFICATE,
  GET_QUESTIONNAIRE_ELIGIBLE_MEMBERS,
  GET_QUESTIONNAIRE_RECOMMENDATIONS,
  GET_QUESTIONNAIRES,
  OPT_OUT_OF_QUESTIONNAIRE,
  RESET_QUESTIONNAIRE,
  SAVE_QUESTIONNAIRE,
} = endpointsOf(questionnaireEndpoints);
