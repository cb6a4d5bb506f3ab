/*
 * Reads the checklist and the care team and marks a service as done. Each method has an adapter
 * build the request body, sends it through serviceProvider and has the same adapter turn the
 * answer into app types. Marking also supplies a way to look up the result in the checklist, and
 * ties the write to getPreventiveCares through refreshAfter.
 */
import { PreventiveCareGuide } from '@core/models';
import { AbstractService, refreshAfter, settleWrite } from '@core/service';

import { PreventiveCareCareProviderAdapter, PreventiveCareMarkAsDoneAdapter, PreventiveCaresAdapter } from './adapters';
import {
  GET_PREVENTIVE_CARE_CARE_PROVIDERS,
  GET_PREVENTIVE_CARES,
  UPDATE_PREVENTIVE_CARE_MARK_AS_DONE,
} from './endpoints';

export class PreventiveCareGuideService extends AbstractService {
  private readonly preventiveCareCareProviderAdapter = new PreventiveCareCareProviderAdapter();
  private readonly preventiveCareMarkAsDoneAdapter = new PreventiveCareMarkAsDoneAdapter();
  private readonly preventiveCaresAdapter = new PreventiveCaresAdapter();

  async getPreventiveCares() {
    const adapter = this.preventiveCaresAdapter;
    const body = adapter.transformRequest({ mcid: this.mbrUid });
    return adapter.transformResponse(await this.serviceProvider.callService(GET_PREVENTIVE_CARES, body));
  }

  /**
   * A missing team gives an empty list, but an answer without data rejects.
   */
  async getCareTeams() {
    const adapter = this.preventiveCareCareProviderAdapter;
    const body = adapter.transformRequest({ mcid: this.mbrUid });
    return adapter.transformResponse(await this.serviceProvider.callService(GET_PREVENTIVE_CARE_CARE_PROVIDERS, body));
  }

  async updatePreventiveCareMarkAsDone(code: PreventiveCareGuide.ServiceCode) {
    const adapter = this.preventiveCareMarkAsDoneAdapter;
    const body = adapter.transformRequest({ code, mcid: this.mbrUid });
    // The body is built outside, so each run of write sends the same request.
    const write = () => this.serviceProvider.callService(UPDATE_PREVENTIVE_CARE_MARK_AS_DONE, body);
    const find = async () => {
      const services = await this.getPreventiveCares();
      const isDone = services.some(
        (service) => service.code === code && service.serviceStatusCode === PreventiveCareGuide.ServiceStatusCode.DONE,
      );
      // Shaped like the server's answer, so transformResponse can read either one; false means
      // that the checklist does not show the service as done.
      return isDone && { data: { markPreventiveCareAsDone: 'success' } };
    };
    // The code is included, so marks of two services are told apart.
    const sent = [UPDATE_PREVENTIVE_CARE_MARK_AS_DONE, code];
    const answer = await refreshAfter(() => settleWrite(write, { find, sent }), this.getPreventiveCares);
    return adapter.transformResponse(answer);
  }
}
