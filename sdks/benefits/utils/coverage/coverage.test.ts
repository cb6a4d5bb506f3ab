/*
 * Checks the coverage helpers on small hand-made inputs: vendor and carve-out matching, contract
 * rules, analytics tags, the member list and the recasting of text. The builders type and metadata
 * fill in the fields that a case does not care about, so a row shows just what decides its result.
 * The tables put the expected value last, and the tests share no changing state.
 */
import { Benefits, type Eligibility, ID, MemberUnit, SourceSystem } from '@core/models';

import { type BenefitCoverageType, BENEFITS_TAGS, type CoverageVendor } from '../../contract';
import {
  type ContractMetadata,
  hasVendor,
  isAnnualNoticeOfChangeEligibleContract,
  medicarePlanIndicator,
  partnerCarveoutCheck,
} from './classification';
import { getCoverageTypeAnalyticsTag } from './coverageTypes';
import { displaySurnelCourtesyLink, hasSuppressIndicators } from './dentalIndicators';
import { getMembers } from './members';
import { displayName, getDescriptionLabel, startCase } from './text';

const { DENTAL, MEDICAL, PHARMACY, VISION } = Benefits.CoverageTypeCode;
const { ACTIVE, INACTIVE } = Benefits.CoverageStatus;
const { MEDICARE_ADVANTAGE, MEDICARE_SUPPLEMENT, SUPPRESS_DDS_ELIGIBILITY } = Benefits.PlanIndicator;

/**
 * The code doubles as the name, and without further arguments the coverage type has an empty
 * vendor list.
 */
const type = (code: Benefits.CoverageTypeCode, ...vendorInfo: CoverageVendor[]): BenefitCoverageType => ({
  coverageInfo: { code, name: code },
  isEmbeddedDental: false,
  isEmbeddedPharmacy: false,
  isEmbeddedVision: false,
  vendorInfo,
});
/**
 * The entry is spread last, so it overrides the defaults. Those describe an active CS90 contract
 * named 'c', which is enough by itself for the Surnel courtesy link.
 */
const metadata = (entry: Partial<ContractMetadata>): ContractMetadata => ({
  contractUid: 'c',
  planIndicators: [],
  sourceSystem: SourceSystem.CS90,
  statusCode: ACTIVE,
  ...entry,
});
const partner = { carveOutIndicatorType: Benefits.CarveOutIndicatorType.PARTNER_CARVEOUT, vendorName: 'PARTNER' };

// The third column is the answer given to whatever flag is asked about. It turns the result around
// for the same dental partner, true when off and false when on, while a medical partner gives
// false even with the flag off. A pharmacy vendor that has the partner's name but no carve-out
// type does not count.
test.each([
  [PHARMACY, [type(PHARMACY, partner)], true, true],
  [PHARMACY, [type(PHARMACY), type(PHARMACY, partner)], false, false],
  [PHARMACY, [type(PHARMACY, { vendorName: 'PARTNER' })], false, false],
  [DENTAL, [type(DENTAL, partner)], false, true],
  [DENTAL, [type(DENTAL, partner)], true, false],
  [MEDICAL, [type(MEDICAL, partner)], false, false],
])('carve-out of %s, case %#', (code, coverageTypes, isUnsupported, expected) =>
  expect(partnerCarveoutCheck({ isEnabled: () => isUnsupported }, code, [{ coverageTypes }])).toBe(expected),
);

// Both spellings have to be found when DENTAQUEST is asked for, so the second row fails if the
// vendor is compared by that one name alone.
test.each(['DENTAQUEST', 'GANVIRE'])('the dental vendor is known by the name %s', (vendorName) =>
  expect(hasVendor(DENTAL, Benefits.VendorName.DENTAQUEST, { coverageTypes: [type(DENTAL, { vendorName })] })).toBe(
    true,
  ),
);

test('only active contracts count as Medicare or towards the dental courtesy link', () => {
  const planIndicators = [MEDICARE_ADVANTAGE];
  expect(medicarePlanIndicator('c', [metadata({ planIndicators })])).toBe(true);
  expect(medicarePlanIndicator('c', [metadata({ planIndicators, statusCode: INACTIVE })])).toBe(false);
  expect(
    displaySurnelCourtesyLink([metadata({}), metadata({ sourceSystem: SourceSystem.SURNEL, statusCode: INACTIVE })]),
  ).toBe(true);
  // Now both contracts are active, so the Surnel one stays in the list of systems and hides the
  // link.
  expect(displaySurnelCourtesyLink([metadata({}), metadata({ sourceSystem: SourceSystem.SURNEL })])).toBe(false);
});

test('dental details are suppressed for the marked contract alone', () => {
  const entries = [metadata({ planIndicators: [SUPPRESS_DDS_ELIGIBILITY] })];
  // True means that no indicator was found. For 'other' no entry matches, so there is no contract
  // to carry one and the answer is true.
  expect([hasSuppressIndicators(entries, 'c'), hasSuppressIndicators(entries, 'other')]).toEqual([false, true]);
});

describe('the annual notice of change', () => {
  const pharmacy = {
    coverageKey: 'k',
    effectiveDate: '',
    product: [{ coverageTypes: [{ coverageType: { code: PHARMACY } }] }],
    status: ACTIVE,
  };
  // A senior contract that qualifies as it stands. Each case is spread over it field by field, so
  // a case that changes coverageInfo must give the whole list again.
  const advantage: Eligibility = {
    contractUid: 'c',
    coverageInfo: [pharmacy],
    memberUnit: MemberUnit.SENIOR_INDIVIDUAL,
    planIndicators: [MEDICARE_ADVANTAGE],
    sourceSystem: SourceSystem.HARVEX,
  };

  // The third row holds an active pharmacy coverage too, yet the inactive one ahead of it makes
  // the contract fail. With a supplement plan the code decides: pharmacy qualifies and medical
  // does not.
  test.each<[Partial<Eligibility>, Benefits.CoverageTypeCode, boolean]>([
    [{}, MEDICAL, true],
    [{ sourceSystem: SourceSystem.CS90 }, MEDICAL, false],
    [{ coverageInfo: [{ ...pharmacy, status: INACTIVE }, pharmacy] }, MEDICAL, false],
    [{ planIndicators: [MEDICARE_SUPPLEMENT] }, PHARMACY, true],
    [{ planIndicators: [MEDICARE_SUPPLEMENT] }, MEDICAL, false],
  ])('case %#', (changes, code, expected) =>
    expect(isAnnualNoticeOfChangeEligibleContract({ ...advantage, ...changes }, code)).toBe(expected),
  );
});

test('several coverage types report the embedded state', () => {
  // An array of two codes turns into a string with a comma, and that comma picks the embedded tag
  // before the code is looked up.
  expect(getCoverageTypeAnalyticsTag([MEDICAL, DENTAL], DENTAL)).toBe(BENEFITS_TAGS.STATES.BENEFITS_SUMMARY_EMBEDDED);
  expect(getCoverageTypeAnalyticsTag([DENTAL], DENTAL)).toBe(BENEFITS_TAGS.STATES.BENEFITS_SUMMARY_DENTAL);
});

// The family entry is missing for vision whatever the enrollment. 'EMP' stands for a single
// enrollment in group coverage only, so the last row, which is not a group, gets the family back.
test.each([
  [MEDICAL, 'FAM', true, ['Family', 'Ana']],
  [VISION, 'FAM', true, ['Ana']],
  [MEDICAL, 'EMP', true, ['Ana']],
  [MEDICAL, 'EMP', false, ['Family', 'Ana']],
])('members of %s with enrollment %s, group %s', (code, enrollment, isGroup, names) => {
  const members = [
    {
      dateOfBirth: '1990-02-03',
      firstName: 'Ana',
      ids: { [ID.MEMBER_ID]: '1' },
      isOutOfAreaMember: false,
      isSubscriber: true,
      lastName: 'Paz',
    },
  ];
  const users = getMembers(
    { coverageTypes: [type(code)], enrollmentTypeCode: { code: enrollment }, members },
    'Family',
    code,
    isGroup,
  );
  expect(users.map(({ firstName }) => firstName)).toEqual(names);
  // The last user is Ana with or without a family entry in front, so one check covers every row.
  expect(users.at(-1)).toMatchObject({ dateOfBirth: '02/03/1990', userId: '1' });
});

// 'MRI' stays because it has no white space, and 'MRI and CT Scans' because it already has small
// letters. In startCase the apostrophe goes before words are split, which keeps "Childrens" whole,
// and 'vitaminB12' is cut between n and B and between B and 1.
test.each([
  [displayName, 'PREVENTIVE CARE-ADULT (X-RAY)', 'Preventive Care-adult (X-ray)'],
  [displayName, 'ÚLCERAS CRÓNICAS', 'Úlceras Crónicas'],
  [displayName, 'MRI', 'MRI'],
  [displayName, 'MRI and CT Scans', 'MRI and CT Scans'],
  [startCase, "LONG-TERM CHILDREN'S CARE", 'Long Term Childrens Care'],
  [startCase, 'vitaminB12', 'Vitamin B 12'],
  [startCase, 'cirugía estética', 'Cirugía Estética'],
])('recasting, case %#', (recast, text, expected) => expect(recast(text)).toBe(expected));

test.each([
  ['INN', 'Sin cobertura'],
  ['OON', 'Network'],
])('an uncovered search result of %s is labelled %s', (code, label) => {
  // The single cost share is not covered in both rows, so the network code alone makes the labels
  // differ.
  const network = { costShares: [{ name: '', value: 'Not Covered' }], networkCode: { code, description: 'Network' } };
  expect(getDescriptionLabel({ network }, { benefitNlpSearch: { notCovered: 'Sin cobertura' } })).toBe(label);
});
