/*
 * Lists the consultations open to the member and reads, saves, resets or opts out of a
 * questionnaire. Calls built on `ONE` take the member id and then the questionnaire id, whereas
 * the draft and the certificate take the questionnaire id alone. The writes resolve with the whole
 * response, the reads with parsed JSON.
 */
import type { HttpResponse } from '@platform/http';

import { createApi, get, post, put, remove } from './createApi';
import { ENGAGE, MEMBER } from './paths';

/** A consultation with a pharmacist that the member can have. */
export interface EligibleQuestionnaire {
  appointmentType: string;
  /** That of the questionnaire that goes with it. */
  id: string;
  isRx: boolean;
  status: string;
}

/**
 * Saving and resetting share the `/answers` path below this one and differ only in method, PUT
 * against DELETE.
 */
const ONE = `${MEMBER}/questionnaires/{questionnaireId}`;

/**
 * An `isRx` of false is still sent, since only null and undefined are dropped: the arguments 'M',
 * 'Q', undefined, false end in `?isRx=false`.
 */
export class QuestionnaireApi extends createApi({
  questionnaireControllerDownloadCompletedHCI: get<(questionnaireId: string) => { content: string }>(
    `${ENGAGE}/questionnaires/{questionnaireId}/certificate`,
  ),
  questionnaireControllerEligibleQuestionnaires: get<
    (appointmentType?: string) => { questionnaires?: EligibleQuestionnaire[] }
  >(`${ENGAGE}/questionnaires/consultations`, { query: ['appointmentType'] }),
  questionnaireControllerQuestionnaireDetail: get<
    (mbrUid: string, questionnaireId: string, linkId?: string, isRx?: boolean) => unknown
  >(ONE, { query: ['linkId', 'isRx'] }),
  questionnaireControllerQuestionnaireOptout: post<(mbrUid: string, questionnaireId: string) => HttpResponse>(
    `${ONE}/opt-out`,
    { hasBody: false, isRepeatable: true, rawResponse: true },
  ),
  questionnaireControllerQuestionnaireReset: remove<(mbrUid: string, questionnaireId: string) => HttpResponse>(
    `${ONE}/answers`,
    { isRepeatable: true, rawResponse: true },
  ),
  questionnaireControllerQuestionnaireSave: put<
    (mbrUid: string, questionnaireId: string, answers: object) => HttpResponse
  >(`${ONE}/answers`, { rawResponse: true }),
  questionnaireControllerQuestionnaireSaveDraft: put<(questionnaireId: string, answers: object) => HttpResponse>(
    `${ENGAGE}/questionnaires/{questionnaireId}/draft`,
    { rawResponse: true },
  ),
}) {}
