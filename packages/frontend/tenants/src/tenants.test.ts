/*
 * Checks which address and endpoints a tenant's environment gives, and that an unknown pair is
 * refused. The address tests need settings without a sandbox URL, since that would replace every
 * host.
 */
import { MicroAppName } from '@models/lib/common';

import { getDefaultConfig, loadEnvironmentConfig } from './index';

const { CLAIMS, IDCARD } = MicroAppName;

test('each environment has its own address, the same for both tenants', async () => {
  const prod = await loadEnvironmentConfig(CLAIMS, 'orlith-commercial', 'zqn-prod');
  expect(prod.endpoints?.apiDomain).toMatch(/^https:/);
  expect(await loadEnvironmentConfig(CLAIMS, 'orlith-medicaid', 'zqn-prod')).toMatchObject({
    endpoints: prod.endpoints,
    tenant: 'orlith-medicaid',
  });
  expect(await loadEnvironmentConfig(CLAIMS, 'orlith-commercial', 'zqn-perf')).not.toMatchObject({
    endpoints: prod.endpoints,
  });
});

test('the mock server knows only the ID card under its own path', async () => {
  expect((await loadEnvironmentConfig(CLAIMS, 'orlith-commercial', 'mock')).endpoints?.claims).toBe('');
  expect((await loadEnvironmentConfig(IDCARD, 'orlith-commercial', 'mock')).endpoints?.idcard).toBe('/api/idcard');
});

// "toString" exists on every plain object by inheritance, so it is refused only because the lookup
// asks for own keys.
test.each([
  ['unknown', 'zqn-prod'],
  ['orlith-commercial', 'default'],
  ['orlith-commercial', 'toString'],
])('has nothing for %s in %s', async (tenant, environment) => {
  await expect(loadEnvironmentConfig(CLAIMS, tenant, environment)).rejects.toThrow('has no configuration');
  // The defaults need neither tenant nor environment, so they still work after a refusal.
  expect(getDefaultConfig(CLAIMS)).toMatchObject({ environment: 'dev', tenant: 'unknown' });
});
