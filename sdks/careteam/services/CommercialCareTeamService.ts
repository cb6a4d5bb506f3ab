/*
 * Reads and changes a commercial member's care team. Reads are cached by query, while all three
 * writes end in `change`, which sends the body and supplies a test of whether the team already
 * shows the wanted state. Afterwards the cached team is read anew, also when the write failed.
 */
import { mappedCache } from '@core/cache';
import { onNotFound } from '@core/errors';
import { notImplemented, refreshAfter, type ServiceEndpoint, settleWrite } from '@core/service';

import { CommercialAddCareTeamProviderAdapter } from './adapters/addition';
import { CommercialCareTeamAdapter } from './adapters/careTeam';
import { CareTeamService } from './CareTeamService';
import { ADD_CARE_TEAM_PROVIDER, GET_CARE_TEAM, UPDATE_CARE_TEAM_PROVIDER } from './endpoints';
import type {
  AddCareTeamProviderRequest,
  CareTeamMember,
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

  override get staleAfter() {
    return { careTeam: [this.getCareTeam] };
  }

  /**
   * The cache sits on this thin method alone, so `loadCareTeam` can still fetch a fresh team for
   * the check after a write.
   */
  @mappedCache
  getCareTeam(query: CareTeamQuery) {
    return this.loadCareTeam(query);
  }

  async addCareTeamProvider(request: AddCareTeamProviderRequest) {
    const body = this.adapters.addCareTeamProvider.transformRequest(request);
    const { careTeam, contractUid, mbrUid } = request;
    await this.change(ADD_CARE_TEAM_PROVIDER, body, { contractUid, mbrUid }, (team) =>
      team.some(({ providerId }) => providerId === careTeam.id),
    );
  }

  /**
   * The adapter turns an empty nickname into undefined. So `?? ''` is needed before comparing, or
   * a name cleared with '' would never count as done.
   */
  updateCareTeamProvider({ mbrUid, nickName, providerId }: UpdateCareTeamProviderRequest) {
    return this.update({ careTeam: [{ isRemoved: false, nickName, providerId }], mbrUid }, (team) =>
      team.some((one) => one.providerId === providerId && (one.nickName ?? '') === nickName),
    );
  }

  /**
   * Uses the same endpoint as a new name; `isRemoved` makes the difference. `every` holds for an
   * empty team, so removing the last provider counts as done.
   */
  removeCareTeamProvider({ mbrUid, providerId }: RemoveCareTeamProviderRequest) {
    const removal = this.update({ careTeam: [{ isRemoved: true, providerId }], mbrUid }, (team) =>
      team.every((one) => one.providerId !== providerId),
    );
    // Somebody was faster.
    return removal.catch(onNotFound(undefined));
  }

  getCareTeamCoordinators = notImplemented;

  private async loadCareTeam(query: CareTeamQuery) {
    const body = await this.serviceProvider.callService(GET_CARE_TEAM.setParams({ ...query }));
    return this.adapters.careTeam.transformResponse(body);
  }

  /**
   * The update body has no `contractUid`, so the check afterwards asks by `mbrUid` alone.
   */
  private update(body: UpdateCareTeamProviderBody, isDone: (team: CareTeamMember[]) => boolean) {
    return this.change(UPDATE_CARE_TEAM_PROVIDER, body, { mbrUid: body.mbrUid }, isDone);
  }

  private async change(
    endpoint: ServiceEndpoint,
    body: object,
    query: CareTeamQuery,
    isDone: (team: CareTeamMember[]) => boolean,
  ) {
    // Goes past the cache, which may still hold the team from before the write. A missing list
    // counts as empty: an addition is then not done, a removal is.
    const find = async () => isDone((await this.loadCareTeam(query)).careTeam ?? []);
    // The write's own answer is dropped; `true` gives it the same kind of result as `find`.
    const write = () => this.serviceProvider.callService(endpoint, body).then(() => true);
    await refreshAfter(() => settleWrite(write, { find, sent: [endpoint, body] }), this.getCareTeam);
  }
}
