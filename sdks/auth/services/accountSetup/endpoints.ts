import { endpointsOf, http } from '@core/service';

export interface SecurityQuestionsResponse {
  questions: string[];
}

export interface UpdateResponse {
  /** The text "true" when the change was made. */
  status?: string;
}

export const accountSetupEndpoints = {
  GET_SECURITY_QUESTIONS_REGISTRATION: http.get<SecurityQuestionsResponse>('/public/registration/security-questions'),
  UPDATE_ACCOUNT_RECOVERY_NUMBER: http.post<UpdateResponse>('/public/registration/recovery-number', {
    isRepeatable: true,
  }),
  UPDATE_PREFERENCES: http.post<UpdateResponse>('/public/registration/preferences', { isRepeatable: true }),
  UPDATE_SECURITY_QUESTIONS: http.post('/public/recovery/security-questions', { isRepeatable: true }),
};

export const {
  GET_SECURITY_QUESTIONS_REGISTRATION,
  UPDATE_ACCOUNT_RECOVERY_NUMBER,
  UPDATE_PREFERENCES,
  UPDATE_SECURITY_QUESTIONS,
} = endpointsOf(accountSetupEndpoints);
