/*
 * Runs the commercial care team service against a sandbox back end. One test takes a provider
 * through adding, naming and removal, reading the team again after each step; the other checks
 * what a representative may read and may not change.
 */
import { Business } from '@core/models';
import { CommercialCareTeamService } from '@sdks/careteam/services/CommercialCareTeamService';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

const sandbox = sandboxForTests();

async function signIn(username: string) {
  const { host, provider, signIn: logIn } = connect(sandbox.url, Business.COMMERCIAL);
  await logIn(username);
  return new CommercialCareTeamService({
    serviceProvider: provider,
    state: host.state.current,
  });
}

/**
 * The child whose team is changed; the tests spread this and swap the mbrUid to ask about someone
 * else.
 */
const sofia = { contractUid: 'contract-c1001', mbrUid: 'c1003' };

test('a provider joins a child’s care team, gets a name and leaves again', async () => {
  const team = await signIn('maria.alvarez');
  const added = async () => (await team.getCareTeam(sofia)).careTeam;
  // The doctor comes from the care team of c1001, since the child's own added list starts out
  // empty.
  const [doctor] = (await team.getCareTeam({ ...sofia, mbrUid: 'c1001' })).pcp?.providers ?? [];
  if (!doctor?.providerId) throw new Error('Maria has no doctor.');
  expect(await added()).toEqual([]);

  await team.addCareTeamProvider({ ...sofia, careTeam: { id: doctor.providerId } });
  expect(await added()).toEqual([doctor]);

  // Updating and removing identify the entry by member and provider, without the contract.
  const change = { mbrUid: sofia.mbrUid, providerId: doctor.providerId };
  await team.updateCareTeamProvider({ ...change, nickName: 'Our doctor' });
  expect(await added()).toEqual([{ ...doctor, nickName: 'Our doctor' }]);

  await team.removeCareTeamProvider(change);
  expect(await added()).toEqual([]);
});

test('another family’s team is closed, and a representative only reads', async () => {
  const team = await signIn('grace.whitlock');
  // Two different refusals: another family's team fails with status 403, while a change for c8001
  // fails because the session is emulated. Reading c8001 still works.
  await expect(team.getCareTeam(sofia)).rejects.toMatchObject({ status: 403 });
  await expect(team.removeCareTeamProvider({ mbrUid: 'c8001', providerId: 'PR1' })).rejects.toThrow('emulated');
  await expect(team.getCareTeam({ mbrUid: 'c8001' })).resolves.toMatchObject({ pcp: { hasPCPFeature: true } });
});
