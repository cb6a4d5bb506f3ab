/*
 * Loads a Tolva member's care coordinators by the id in the member context and maps them through
 * the adapter. The methods of the commercial line are `notImplemented` here.
 */
import { ID } from '@core/models';
import { notImplemented } from '@core/service';

import { TolvaCareCoordinatorsAdapter } from './adapters/careCoordinators';
import { CareTeamService } from './CareTeamService';
import { GET_CARE_COORDINATOR } from './endpoints';

export class TolvaCareTeamService extends CareTeamService {
  private readonly careCoordinators = new TolvaCareCoordinatorsAdapter();

  async getCareTeamCoordinators() {
    const subscriberId = this.context.state?.memberContext?.profile?.ids?.[ID.HCID];
    // An empty id, or a gap anywhere in the chain above, ends here, before a request goes out.
    if (!subscriberId) throw new Error('HCID is missing for logged in user');
    const body = await this.serviceProvider.callService(GET_CARE_COORDINATOR.setParams({ subscriberId }));
    return this.careCoordinators.transformResponse(body);
  }

  addCareTeamProvider = notImplemented;
  getCareTeam = notImplemented;
  removeCareTeamProvider = notImplemented;
  updateCareTeamProvider = notImplemented;
}
