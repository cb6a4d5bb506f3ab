/*
 * Talks to the care gap back end. Each method calls one endpoint through the service provider, and
 * an adapter maps the answer of a read or the body of a write. The write also names the two list
 * reads that it makes out of date.
 */
import { AbstractService, refreshAfter } from '@core/service';
import { GET_PERSONALIZATION_SESSION_ID } from '@sdks/dashboard/contract';

import {
  CommercialCareGapAdapter,
  CommercialPendingCareGapAdapter,
  CommercialPersonalizationAdapter,
  CommercialUpdateCareGapAdapter,
} from './adapters';
import { CARE_GAP_MESSAGES, CARE_GAP_PENDING_MESSAGES, CARE_GAP_UPDATE_MESSAGE } from './endpoints';
import type { CareGapMessageUpdate } from './types';

/** Only the commercial line has care gaps. */
export class CommercialCareGapService extends AbstractService {
  private readonly adapters = {
    careGapAdapter: new CommercialCareGapAdapter(),
    pendingCareGapAdapter: new CommercialPendingCareGapAdapter(),
    personalizationAdapter: new CommercialPersonalizationAdapter(),
    updateCareGapAdapter: new CommercialUpdateCareGapAdapter(),
  };

  async getCareGapMessages() {
    return this.adapters.careGapAdapter.transformResponse(await this.serviceProvider.callService(CARE_GAP_MESSAGES));
  }

  async getPendingCareGapMessages() {
    const body = await this.serviceProvider.callService(CARE_GAP_PENDING_MESSAGES);
    return this.adapters.pendingCareGapAdapter.transformResponse(body);
  }

  /**
   * The endpoint comes from the dashboard's contract. The id it gives is sent along with each care
   * gap update.
   */
  async getPersonalizationSessionID() {
    const body = await this.serviceProvider.callService(GET_PERSONALIZATION_SESSION_ID);
    return this.adapters.personalizationAdapter.transformResponse(body);
  }

  async updateCareGapMessage(update: CareGapMessageUpdate): Promise<unknown> {
    const body = this.adapters.updateCareGapAdapter.transformRequest(update);
    // Wrapped in a function, so that `refreshAfter` receives the call itself and not one already
    // under way.
    const write = () => this.serviceProvider.callService(CARE_GAP_UPDATE_MESSAGE, body);
    // An answered message can be in both lists: the landing screen reads the pending one and the
    // tabs read the full one. If either were left out here, its screen could go on showing the old
    // status.
    return refreshAfter(write, this.getCareGapMessages, this.getPendingCareGapMessages);
  }
}
