import { MicroAppName, Tenant } from '@models/lib/common';

import { loadConfig } from './loadConfig';

const { CLAIMS, IDCARD } = MicroAppName;
const load = (options: Partial<Parameters<typeof loadConfig>[1]>) =>
  loadConfig(CLAIMS, { environment: 'zqn-prod', tenant: Tenant.ORLITH_COMMERCIAL, ...options });

test('the host’s settings win over those of the environment, at every depth', async () => {
  const apiDomain = 'https://other.example';
  const microapps = [
    { config: { endpoints: { apiDomain: 'https://wrong.example' } }, name: IDCARD },
    { config: { endpoints: { apiDomain } }, name: CLAIMS },
  ];
  await expect(load({ microapps })).resolves.toMatchObject({
    endpoints: { apiDomain, claims: '/api/claims' },
    environment: 'zqn-prod',
    tenant: Tenant.ORLITH_COMMERCIAL,
  });
});

test('an environment that is not served leaves the defaults, and a mock one has a version of its own', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await expect(load({ environment: 'staging' })).resolves.toMatchObject({ environment: 'dev', tenant: Tenant.UNKNOWN });
  await expect(load({ environment: 'mock' })).resolves.toMatchObject({ version: '0.0.1' });
});
