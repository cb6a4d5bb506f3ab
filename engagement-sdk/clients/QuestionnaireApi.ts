import { createApi, get, post, put } from './createApi';

export interface EligibleQuestionnaire {
  appointmentType?: string;
  id: string;
  isRx?: boolean;
  status: string;
}

const QUESTIONNAIRES = '/fed/clinical/v1/questionnaires';
const QUESTIONNAIRE = `${QUESTIONNAIRES}/{questionnaireId}`;

export class QuestionnaireApi extends createApi({
  questionnaireControllerDownloadCompletedHCI: get<(questionnaireId: string) => unknown>(`${QUESTIONNAIRE}/completed`),
  questionnaireControllerEligibleQuestionnaires: get<
    (programCode?: string) => { questionnaires?: EligibleQuestionnaire[] }
  >(QUESTIONNAIRES, { query: ['programCode'] }),
  questionnaireControllerQuestionnaireDetail: get<
    (questionnaireId: string, categoryId?: string, language?: string, isRx?: boolean) => unknown
  >(QUESTIONNAIRE, { query: ['categoryId', 'language', 'isRx'] }),
  questionnaireControllerQuestionnaireOptout: post<(questionnaireId: string, body: object) => unknown>(
    `${QUESTIONNAIRE}/optout`,
  ),
  questionnaireControllerQuestionnaireReset: post<(questionnaireId: string, body: object) => unknown>(
    `${QUESTIONNAIRE}/reset`,
  ),
  questionnaireControllerQuestionnaireSave: post<
    (questionnaireId: string, categoryId: string | undefined, answers: object) => unknown
  >(`${QUESTIONNAIRE}/answers`, { query: ['categoryId'] }),
  questionnaireControllerQuestionnaireSaveDraft: put<(questionnaireId: string, answers: object) => unknown>(
    `${QUESTIONNAIRE}/answers`,
  ),
}) {}
