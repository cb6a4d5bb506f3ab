/*
 * Requests a session with an outside care provider for the current member.
 */
import { AbstractService } from '@core/service';

import { GET_VIRTUAL_CARE_SESSION_DETAILS, type VirtualCareSessionDetails } from './endpoints';

/** One service serves both lines. */
export class CareService extends AbstractService {
  getVirtualCareSessionDetails(providerId: string): Promise<VirtualCareSessionDetails> {
    // These names fill the places in the endpoint's path; a provider id of 7 is sent as
    // provider_7.
    const params = { appId: `provider_${providerId}`, mbrUid: this.mbrUid };
    return this.serviceProvider.callService(GET_VIRTUAL_CARE_SESSION_DETAILS.setParams(params));
  }
}
