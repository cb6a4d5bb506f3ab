import { hasStatus } from '@core/errors';
import { AbstractService } from '@core/service';

import { hostService } from '../../business/hostService';
import type { HostServiceContext } from '../../business/serviceContext';
import { GET_INTERVENTION, type Intervention, type InterventionUpdate, UPDATE_INTERVENTION } from './endpoints';

/** The same on both lines of business. */
export class InterventionService extends AbstractService<HostServiceContext> {
  async getIntervention(id?: string): Promise<Intervention> {
    try {
      // Always set, or the endpoint would keep the id of the last one.
      const intervention = await this.serviceProvider.callService(GET_INTERVENTION.setParams({ id }));
      if (!Array.isArray(intervention.content)) throw new Error('The intervention has no content');
      return intervention;
    } catch (error) {
      const texts = this.context.content.intervention;
      throw this.getUIError(
        error,
        hasStatus(error, 404)
          ? { title: texts.apiError, body: texts.apiMessage, retry: texts.apiErrorLinkText }
          : { title: texts.apiGenericError, body: texts.apiGenericErrorMessage, retry: texts.refresh },
      );
    }
  }

  async updateIntervention(body: InterventionUpdate): Promise<void> {
    // What a representative has read is still new to the member.
    if (this.context.state?.memberContext?.emulation) return;
    await this.serviceProvider.callService(UPDATE_INTERVENTION, body);
  }
}

export const getInterventionService = hostService(({ serviceContext }) => new InterventionService(serviceContext));
