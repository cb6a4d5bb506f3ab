import { Environment, Incentives } from '@core/models';
import { buildService, httpError } from '@testing/service';

import { IncentivesService } from './IncentivesService';

const build = () =>
  buildService(IncentivesService, {
    answers: {
      GET_INCENTIVE_TOKEN: { id: 'id', proxyId: 'proxy', token: 'signed', vendorClientId: 'client' },
      UPDATE_INCENTIVE_ACTIVITY: httpError(500),
      UPDATE_INCENTIVE_AUDIT: {},
    },
  });

test.each([
  [Environment.UAT, 'DEV'],
  [Environment.SIT2, 'PROD'],
  [Environment.PROD, 'PROD'],
])('a token of %s is for the vendor’s %s system', async (environment, env) => {
  expect(await build().service.getIncentiveToken(undefined, environment)).toEqual({
    brevantID: 'id',
    employerID: 'client',
    env,
    proxyID: 'proxy',
    signature: 'signed',
  });
});

test('audit events are filed under the last token’s ids, and dropped before the first', async () => {
  const { calls, service } = build();
  await service.updateIncentiveAudit({});
  await service.getIncentiveToken(undefined, Environment.PROD);
  await service.updateIncentiveAudit({ errorMessage: 'not an error' });
  await service.getIncentiveToken('chosen', Environment.PROD);
  await service.updateIncentiveAudit({ errorMessage: 'failed', hasError: true });

  expect(calls.filter(({ key }) => key === 'UPDATE_INCENTIVE_AUDIT').map(({ body }) => body)).toEqual([
    { groupId: 'client', hasError: false, proxyId: 'proxy' },
    { error: { errorMessage: 'failed' }, groupId: 'chosen', hasError: true, proxyId: 'proxy' },
  ]);
});

test('a failed activity report does not reach the caller', async () => {
  const activity = { activityId: Incentives.IncentiveActivityType.EOB, activityName: 'EOB' };
  await expect(build().service.updateIncentiveActivity(activity)).resolves.toBeUndefined();
});
