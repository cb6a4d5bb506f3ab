import { capitalize } from '@core/format';
import { AbstractAdapter } from '@core/service';

import type { SecurityQuestionsResponse } from './endpoints';

// The Tolva line offers the list and takes the answers with the new account; the commercial line offers only the update.

export abstract class GetSecurityQuestionsAdapter extends AbstractAdapter {
  abstract transformResponse(response: SecurityQuestionsResponse): { questions: string[] };
}

export class CommercialGetSecurityQuestionsAdapter extends GetSecurityQuestionsAdapter {
  transformResponse(): never {
    throw new Error('Method not implemented.');
  }
}

export class TolvaGetSecurityQuestionsAdapter extends GetSecurityQuestionsAdapter {
  transformResponse({ questions }: SecurityQuestionsResponse) {
    return { questions: questions.map(capitalize) };
  }
}

export interface UpdateSecurityQuestionsRequest {
  mfaRiskId?: string;
  securityQuestionAnswers: { answer: string; question: string }[];
}

export class CommercialUpdateSecurityQuestionsAdapter extends AbstractAdapter {
  transformRequest({ mfaRiskId, securityQuestionAnswers }: UpdateSecurityQuestionsRequest) {
    if (securityQuestionAnswers.length === 0) throw new Error('field missing from update security questions request');
    return {
      mfaRiskId,
      secretQuestions: securityQuestionAnswers.map(({ answer, question }, index) => ({
        answer,
        isAnswered: true,
        question,
        questionNo: index + 1,
      })),
    };
  }
}
