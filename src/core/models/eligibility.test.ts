import { CoverageStatus, CoverageTypeCode } from './benefits';
import { getDefaultContract } from './eligibility';
import type { Eligibility } from './eligibility';

const contract = (contractUid: string, status: CoverageStatus, code: CoverageTypeCode): Eligibility => ({
  contractUid,
  coverageInfo: [
    {
      coverageKey: 'key',
      effectiveDate: '2026-01-01',
      status,
      product: [{ coverageTypes: [{ coverageType: { code } }] }],
    },
  ],
});

const lapsed = contract('lapsed', CoverageStatus.INACTIVE, CoverageTypeCode.MEDICAL);
const dental = contract('dental', CoverageStatus.ACTIVE, CoverageTypeCode.DENTAL);
const medical = contract('medical', CoverageStatus.ACTIVE, CoverageTypeCode.MEDICAL);

test.each([
  ['medical', [lapsed, dental, medical]],
  ['dental', [lapsed, dental]],
  ['lapsed', [lapsed]],
  [undefined, []],
])('the default contract is %s', (expected, eligibilities) => {
  expect(getDefaultContract(eligibilities)?.contractUid).toBe(expected);
});
