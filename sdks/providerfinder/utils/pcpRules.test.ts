import { DateTime } from 'luxon';

import { GenderCode, ProviderFinder, SourceSystem } from '@core/models';

import { ProviderFinderFeatures } from '../contract';
import type { PcpContract, PcpMember, ProviderPcpInfo } from '../services/types';
import { getDefaultReasonCode, getPlanOptions } from './pcpPlans';
import { getPcpInformation, validatePatientGenderAndAgeInformation } from './pcpRules';

const { ContractStatus, GenderPreference, PCPIndicator, ProviderCategoryCode } = ProviderFinder;
const { ACTIVE, BOTH, FUTURE } = ContractStatus;

const member = (more: Partial<PcpMember> = {}): PcpMember => ({
  ageAsOfPcpEffectiveDate: 40,
  firstName: 'Ann',
  genderCode: GenderCode.FEMALE,
  lastName: 'Lee',
  mbrUid: 'm1',
  mcid: 'm1',
  ...more,
});

const contract = (contractStatus: ProviderFinder.ContractStatus, more: Partial<PcpContract> = {}): PcpContract => ({
  contractStatus,
  contractUid: contractStatus,
  members: [member()],
  pcpIndicator: PCPIndicator.PCP_REQUIRED,
  plans: [{ name: `Plan ${contractStatus}`, planNm: '', planStartDate: '', startDate: DateTime.fromISO('2025-03-01') }],
  sourceSystem: SourceSystem.STAR,
  surrogatePrefix: contractStatus,
  ...more,
});

const info = (contractUid: string, pcpInfoList: [id: string, affiliationName: string][], maximum = 99) => ({
  allowedAgeRange: { maximum, minimum: 18 },
  contractUid,
  pcpInfoList: pcpInfoList.map(([id, affiliationName]) => ({ affiliationName, id })),
  prefix: contractUid,
});

const accepted = { isGenderAccepted: true, memberAgeWithinLimit: true };
const refused = { isGenderAccepted: false, memberAgeWithinLimit: false };
const tooOld = { isGenderAccepted: true, memberAgeWithinLimit: false };
const forMen = { patientGenderPreference: GenderPreference.MALE };
const MGS20 = contract(ACTIVE, { sourceSystem: SourceSystem.MGS20 });

interface Case {
  category?: string;
  contracts?: PcpContract[];
  high?: number;
  patientGenderPreference?: ProviderFinder.GenderPreference;
  pcpInfo?: ProviderPcpInfo[];
  plan?: PcpContract;
}

test.each<[name: string, usesPreferences: boolean, input: Case, expected: object]>([
  ['gender is not looked at without the rule', false, forMen, accepted],
  ['another gender is refused', true, forMen, refused],
  ['a doctor for everyone takes her', true, { patientGenderPreference: GenderPreference.BOTH }, accepted],
  ['a system without the gender rule still has that of age', true, { ...forMen, high: 39, plan: MGS20 }, tooOld],
  ['a group refuses nobody for their gender', true, { ...forMen, category: 'GROUP' }, accepted],
  ['the limit itself is within', true, { high: 40 }, accepted],
  ['no limit holds for nobody', true, {}, accepted],
  ['the plan’s own range counts without the rule', false, { high: 99, pcpInfo: [info(ACTIVE, [], 39)] }, tooOld],
  [
    'both plans must accept her age',
    false,
    { pcpInfo: [info(ACTIVE, []), info(FUTURE, [], 39)], plan: contract(BOTH) },
    tooOld,
  ],
  [
    'both plans must accept her gender',
    true,
    {
      ...forMen,
      contracts: [contract(ACTIVE, { sourceSystem: SourceSystem.MGS20 }), contract(FUTURE)],
      plan: contract(BOTH, { sourceSystem: SourceSystem.MGS20 }),
    },
    refused,
  ],
])('%s', (_name, usesPreferences, input, expected) => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(
    validatePatientGenderAndAgeInformation({
      agePreferenceHigh: input.high,
      agePreferenceLow: 0,
      features: {
        isEnabled: (flag) => usesPreferences && flag === ProviderFinderFeatures.FC_PCP_AGE_GENDER_RULE_MGN,
      },
      patientGenderPreference: input.patientGenderPreference,
      pcpDetailInfo: { contracts: input.contracts ?? [contract(ACTIVE), contract(FUTURE)] },
      pcpInfo: input.pcpInfo ?? [],
      providerCategoryCode: input.category ?? ProviderCategoryCode.INDIVIDUAL_PROVIDER,
      selectedMember: member(),
      selectedPlan: input.plan ?? contract(ACTIVE),
    }),
  ).toEqual(expected);
});

test('two plans together offer the ids that both know, with the groups that will differ', () => {
  const infos = [
    info(ACTIVE, [
      ['A7', 'X'],
      ['200', 'X'],
      ['200', 'Y'],
      ['300', 'X'],
      ['400', 'X'],
    ]),
    info(FUTURE, [
      ['A7', 'X'],
      ['200', 'Y'],
      ['200', 'X'],
      ['300', 'X'],
      ['300', 'Z'],
      ['500', 'X'],
    ]),
  ];
  const label = '${planName} from ${startDate}';
  const ids = getPcpInformation(infos, contract(BOTH), contract(ACTIVE), contract(FUTURE), label);
  expect(Object.values(ids ?? {})).toEqual([
    { affiliationNames: ['X', 'Y'], pcpId: '200', planName: 'Plan A' },
    {
      affiliationNames: ['X'],
      futureAffiliationNames: ['X', 'Z'],
      pcpId: '300',
      planName: 'Plan F from 03/01/2025',
    },
    { affiliationNames: ['X'], pcpId: 'A7', planName: 'Plan A' },
  ]);
  expect(getPcpInformation(infos, contract(ACTIVE, { surrogatePrefix: 'other' }))).toBeUndefined();
});

test.each([
  ['both together for whom both cover', {}, [BOTH, ACTIVE, FUTURE]],
  ['each alone where nobody is on both', { members: [member({ mcid: 'm2' })] }, [ACTIVE, FUTURE]],
  ['not one that ends first', { pcpEffectiveDatePastContractEndDate: true }, [FUTURE]],
])('a change can be made for %s', (_name, active, expected) => {
  const { selectable } = getPlanOptions({ contracts: [contract(ACTIVE, active), contract(FUTURE)] });
  expect(selectable.map(({ contractStatus }) => contractStatus)).toEqual(expected);
});

test.each([
  [SourceSystem.STAR, '30'],
  [SourceSystem.HARVEX, 'MBRQ'],
  [SourceSystem.NASCO, '249'],
  [undefined, '99'],
])('the default reason of %s is %s', (sourceSystem, code) =>
  expect(getDefaultReasonCode(contract(ACTIVE, { sourceSystem }))).toBe(code),
);
