/*
 * Checks the grouping of entries with a family of two people on one contract, where one of them
 * also has a future plan.
 */
import { ProviderFinder } from '@core/models';

import type { BootstrapContract } from '../services/types';
import { groupFamily } from './family';

const { ACTIVE, FUTURE } = ProviderFinder.ContractStatus;

/**
 * The extra fields are spread last, so a test can replace any default, such as the active status.
 */
const entry = (mbrUid: string, coverageTypes: string[], more: Partial<BootstrapContract> = {}): BootstrapContract => ({
  addresses: [],
  brand: { code: 'QOV' },
  contractUid: 'C1',
  coverages: [{ coverageTypes, networks: [], prefixes: [] }],
  firstName: 'Ana',
  hcId: `H-${mbrUid}`,
  lastName: 'Roe',
  mbrUid,
  productFlags: [],
  statusCode: ACTIVE,
  tavrinFeatures: [],
  ...more,
});

test('entries become one plan for each contract, status and set of coverage types', () => {
  // The first two entries list the same coverage types in a different order and must share a plan.
  // The third has the same contract and member but another status and type, so it becomes a second
  // plan for member a.
  const { contracts, contractsByMember, members } = groupFamily([
    entry('a', ['VISION', 'DENTAL'], { mbrContractIndex: '1' }),
    entry('b', ['DENTAL', 'VISION'], { firstName: 'Ben', mbrContractIndex: '2' }),
    entry('a', ['DENTAL'], { statusCode: FUTURE }),
  ]);

  expect(contractsByMember).toEqual({ a: ['C1-A-DENTAL-VISION', 'C1-F-DENTAL'], b: ['C1-A-DENTAL-VISION'] });
  expect(contracts['C1-A-DENTAL-VISION']).toMatchObject({
    brand: 'QOV',
    contractStatus: ACTIVE,
    members: [
      { mbrContractIndex: '1', mbrUid: 'a' },
      { mbrContractIndex: '2', mbrUid: 'b' },
    ],
  });
  expect(members.b).toMatchObject({ fullName: 'Ben Roe', hcid: 'H-b', primaryId: 'b' });
});
