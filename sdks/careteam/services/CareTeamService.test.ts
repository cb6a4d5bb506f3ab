/*
 * Tests both care team services on canned answers. `buildService` returns the service together
 * with the list of calls it made, from which the tests tell what was asked, how often and with
 * what. The commercial part covers the cache around changes, an answer without a team and the body
 * of an addition; the Tolva part covers the main coordinators and the member's id.
 */
import { ID } from '@core/models';
import { buildService, type CannedAnswers, httpError, testMember } from '@testing/service';

import { CommercialCareTeamService } from './CommercialCareTeamService';
import { TolvaCareTeamService } from './TolvaCareTeamService';

const query = { contractUid: 'C1', mbrUid: 'M1' };

describe('the commercial care team', () => {
  const raman = { id: 'PR1', phone: { number: '8005550161' }, specialties: ['25', '40'] };

  // All three changes run through the same steps, since each must make the cached team stale.
  // `satisfies` types `team` in the rows that leave it bare.
  test.each([
    ['addition', (team: CommercialCareTeamService) => team.addCareTeamProvider({ ...query, careTeam: raman })],
    ['new name', (team) => team.updateCareTeamProvider({ mbrUid: 'M1', nickName: 'Dr. P', providerId: 'PR1' })],
    ['removal', (team) => team.removeCareTeamProvider({ mbrUid: 'M1', providerId: 'PR1' })],
  ] satisfies [string, (team: CommercialCareTeamService) => Promise<void>][])(
    'is read again after an %s, also one that failed',
    async (_case, change) => {
      // Kept in a variable because the answers change halfway: the same object later makes both
      // writes succeed.
      const answers: CannedAnswers = {
        ADD_CARE_TEAM_PROVIDER: httpError(500),
        GET_CARE_TEAM: { careTeam: [] },
        UPDATE_CARE_TEAM_PROVIDER: httpError(500),
      };
      const { calls, service } = buildService(CommercialCareTeamService, { answers });
      const reads = () => calls.filter(({ key }) => key === 'GET_CARE_TEAM').length;
      // Two reads at once, with equal but separate query objects, have to share one request. The
      // cache must therefore go by the query's values and not by the object's identity.
      await Promise.all([service.getCareTeam(query), service.getCareTeam({ ...query })]);
      await expect(change(service)).rejects.toThrow();
      await service.getCareTeam(query);
      // One read for the pair and one after the failed change. A look by the service's `find`
      // would call the same endpoint and raise the count, so a 500 must not lead to one.
      expect(reads()).toBe(2);

      // Now the writes succeed, and the next read must again go to the back end, which makes
      // three.
      Object.assign(answers, { ADD_CARE_TEAM_PROVIDER: undefined, UPDATE_CARE_TEAM_PROVIDER: undefined });
      await change(service);
      await service.getCareTeam(query);
      expect(reads()).toBe(3);
    },
  );

  // The second read uses the same query, so it also shows that the rejected one wasn't kept. An
  // answer with `pcp` alone is enough.
  test('an answer without a team is no empty team', async () => {
    const answers: CannedAnswers = { GET_CARE_TEAM: {} };
    const { service } = buildService(CommercialCareTeamService, { answers });
    await expect(service.getCareTeam(query)).rejects.toThrow('no care team');
    answers.GET_CARE_TEAM = { pcp: { hasPCPFeature: true } };
    expect(await service.getCareTeam(query)).toMatchObject({ pcp: { hasPCPFeature: true } });
  });

  // The phone number moves into `address`, and the specialties '25' and '40' each become an object
  // with a `code`.
  test('an added provider is sent as the back end stores one', async () => {
    const { calls, service } = buildService(CommercialCareTeamService, {
      answers: { ADD_CARE_TEAM_PROVIDER: undefined },
    });
    await service.addCareTeamProvider({ ...query, careTeam: raman });
    expect(calls[0]?.body).toMatchObject({
      ...query,
      careTeam: {
        address: { phone: '8005550161' },
        isRemoved: false,
        providerId: 'PR1',
        source: 'reroraro',
        specialtyCd: [{ code: '25' }, { code: '40' }],
      },
    });
  });
});

describe('Tolva care coordinators', () => {
  // The id under `ID.HCID` is what the service must send as `subscriberId`.
  const state = { memberContext: { ...testMember, profile: { ids: { [ID.HCID]: 'TLV1' } } } };

  // 'YES' counts as a main coordinator whatever its case; 'no' and a missing value don't. An
  // answer without a list gives an empty one.
  test.each([
    [{ careCoordinator: [{ isPrimary: 'YES' }, { isPrimary: 'no' }, {}] }, [true, false, false]],
    [{}, []],
  ])('in %j the main ones are %j', async (GET_CARE_COORDINATOR, expected) => {
    const { calls, service } = buildService(TolvaCareTeamService, { answers: { GET_CARE_COORDINATOR }, state });
    expect((await service.getCareTeamCoordinators()).map(({ isPrimary }) => isPrimary)).toEqual(expected);
    expect(calls[0]?.params).toEqual({ subscriberId: 'TLV1' });
  });

  // The check has to come before the request, hence the empty list of calls.
  test('nothing is asked for a member without a card number', async () => {
    const { calls, service } = buildService(TolvaCareTeamService);
    await expect(service.getCareTeamCoordinators()).rejects.toThrow('HCID is missing for logged in user');
    expect(calls).toEqual([]);
  });
});
