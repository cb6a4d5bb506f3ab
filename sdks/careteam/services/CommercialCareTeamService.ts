import { mappedCache } from '@core/cache';
import { notImplemented, refreshAfter } from '@core/service';

import { CommercialAddCareTeamProviderAdapter } from './adapters/addition';
import { CommercialCareTeamAdapter } from './adapters/careTeam';
import { CareTeamService } from './CareTeamService';
import { ADD_CARE_TEAM_PROVIDER, GET_CARE_TEAM, UPDATE_CARE_TEAM_PROVIDER } from './endpoints';
import type {
  AddCareTeamProviderRequest,
  CareTeamQuery,
  RemoveCareTeamProviderRequest,
  UpdateCareTeamProviderRequest,
} from './types';
import type { UpdateCareTeamProviderBody } from './wire';

export class CommercialCareTeamService extends CareTeamService {
  private readonly adapters = {
    addCareTeamProvider: new CommercialAddCareTeamProviderAdapter(),
    careTeam: new CommercialCareTeamAdapter(),
  };

  @mappedCache
  async getCareTeam(query: CareTeamQuery) {
    const body = await this.serviceProvider.callService(GET_CARE_TEAM.setParams({ ...query }));
    return this.adapters.careTeam.transformResponse(body);
  }

  async addCareTeamProvider(request: AddCareTeamProviderRequest) {
    const body = this.adapters.addCareTeamProvider.transformRequest(request);
    await refreshAfter(() => this.serviceProvider.callService(ADD_CARE_TEAM_PROVIDER, body), this.getCareTeam);
  }

  updateCareTeamProvider({ mbrUid, nickName, providerId }: UpdateCareTeamProviderRequest) {
    return this.change({ careTeam: [{ isRemoved: false, nickName, providerId }], mbrUid });
  }

  removeCareTeamProvider({ mbrUid, providerId }: RemoveCareTeamProviderRequest) {
    return this.change({ careTeam: [{ isRemoved: true, providerId }], mbrUid });
  }

  getCareTeamCoordinators = notImplemented;

  private async change(body: UpdateCareTeamProviderBody) {
    await refreshAfter(() => this.serviceProvider.callService(UPDATE_CARE_TEAM_PROVIDER, body), this.getCareTeam);
  }
}
