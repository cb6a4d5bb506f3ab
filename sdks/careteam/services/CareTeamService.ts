import { AbstractService } from '@core/service';

import type {
  AddCareTeamProviderRequest,
  CareCoordinator,
  CareTeamQuery,
  CareTeamRecord,
  RemoveCareTeamProviderRequest,
  UpdateCareTeamProviderRequest,
} from './types';

/** The people who care for the member. */
export abstract class CareTeamService extends AbstractService {
  // The commercial line. The provider finder shows this team and changes it.
  abstract getCareTeam(query: CareTeamQuery): Promise<CareTeamRecord>;
  abstract addCareTeamProvider(request: AddCareTeamProviderRequest): Promise<void>;
  abstract updateCareTeamProvider(request: UpdateCareTeamProviderRequest): Promise<void>;
  abstract removeCareTeamProvider(request: RemoveCareTeamProviderRequest): Promise<void>;

  // The Tolva line
  abstract getCareTeamCoordinators(): Promise<CareCoordinator[]>;
}
