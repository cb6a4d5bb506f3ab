import { AbstractService } from '@core/service';

import type { AuthServiceContext } from '../AuthServiceContext';
import { GET_SECURITY_QUESTIONS_REGISTRATION } from './endpoints';
import type { GetSecurityQuestionsAdapter } from './securityQuestionsAdapters';

export class GetSecurityQuestionsService extends AbstractService<AuthServiceContext> {
  constructor(
    context: AuthServiceContext,
    private readonly getSecurityQuestionsAdapter: GetSecurityQuestionsAdapter,
  ) {
    super(context);
  }

  async getSecurityQuestionsRegistration(): Promise<{ questions: string[] }> {
    const body = await this.serviceProvider.callService(GET_SECURITY_QUESTIONS_REGISTRATION);
    return this.getSecurityQuestionsAdapter.transformResponse(body);
  }
}
