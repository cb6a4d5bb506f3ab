/*
 * Runs the request builders and the link reader on one small plan and checks the parts of the
 * result that each rule decides. The settings come from settingOf, so a test varies the plan or
 * the treatment category switch and leaves the rest alone. Most checks use toMatchObject, which
 * ignores fields that are not named.
 */
import { ProviderTypeCode } from '@models/lib/reroraro/providerTypeCode';

import { ProviderFinder } from '@core/models';

import { defaultContent } from '../content';
import { BootstrapProductFlag } from '../services/enums';
import type { PlanRecord } from '../state';
import { readSearchLink } from './searchLink';
import * as Requests from './searchRequests';

const {
  ContractStatus,
  GetCareOptionId,
  MoreSearchActionType,
  MoreSearchOptionsCode,
  ProcedureProviderCategoryCode: Category,
  ProviderSearchType,
  ProviderTypeCode: Type,
} = ProviderFinder;

/**
 * Medical is the only coverage here, which makes a dental code fall outside the plan. The plan's
 * own index is 1, but member b has 2, so a test can tell which of them was used.
 */
const plan: PlanRecord = {
  brand: 'QOV',
  contractStatus: ContractStatus.ACTIVE,
  contractUid: 'c-1',
  coverages: [{ coverageTypes: ['MEDICAL'], networks: ['N1'], prefixes: ['QVA'] }],
  mbrContractIndex: '1',
  members: [
    { mbrContractIndex: '1', mbrUid: 'a' },
    { mbrContractIndex: '2', mbrUid: 'b' },
  ],
  productFlags: [],
  statusCode: ContractStatus.ACTIVE,
  tavrinFeatures: [],
  underwritingState: 'CA',
};

/**
 * Selects member b, not the one whose index the plan carries.
 */
const settingOf = (selectedPlan: PlanRecord, usesTreatmentCategories = false): Requests.SearchSetting => ({
  content: defaultContent.EN,
  includesVirtualProviders: false,
  params: {
    alphaPrefix: 'QVA',
    brand: 'QOV',
    location: { name: '94607' },
    selectedMemberUid: 'b',
    selectedNetworks: ['N1'],
    selectedPlan,
  },
  usesTreatmentCategories,
});
const setting = settingOf(plan);

// The index must be 2, from the entry of member b. The brand and state of the base request must
// survive beside the npi that the caller adds.
test('a search is for the selected member, by their own number on the contract', () => {
  expect(Requests.buildSearch(setting, 'Skin', { npi: '1' })).toMatchObject({
    memberCriteria: { contractUid: 'c-1', mbrContractIndex: '2', mbrUid: 'b' },
    networks: ['N1'],
    query: 'Skin',
    searchCriteria: { brandCode: 'QOV', npi: '1', planStateCode: 'CA' },
  });
});

// With categories the code is sent as a taxonomy; without them it is sent as the category itself.
// The last code begins with 12, which means dental, and the plan covers only medical, so providers
// outside the network are asked for.
test.each([
  [
    { categories: ['A', 'B'], code: 'X' },
    { specialtyCategoryCodes: ['A', 'B'], taxonomyCodes: ['X'] },
  ],
  [{ code: 'X' }, { specialtyCategoryCodes: ['X'], taxonomyCodes: [] }],
  [{ categories: ['A'], code: '1223G0001X' }, { planCareTypes: ['OUT_NETWORK'] }],
])('the specialty %j searches %j', (specialty, criteria) => {
  const search = Requests.searchSpecialty(setting, { name: 'Skin', providerTypes: [], ...specialty });
  expect(search.searchCriteria).toMatchObject(criteria);
});

// Either flag is enough for the pharmacy scenario, but pharmacy must be the only type: a second
// one brings back the ordinary scenario.
test.each([
  [[Type.PHARMACY], [BootstrapProductFlag.RX_CVS], 'SPECIALTY_RX_V2'],
  [[Type.PHARMACY], [BootstrapProductFlag.RX_HALVEX], 'SPECIALTY_RX_V2'],
  [[Type.PHARMACY], [], 'SPECIALTY'],
  [[Type.PHARMACY, Type.RETAIL_CLINIC], [BootstrapProductFlag.RX_CVS], 'SPECIALTY'],
])('providers of type %j on a plan with %j: %s', (providerTypes, productFlags, scenario) => {
  const specialty = { code: '80', name: 'Pharmacies', providerTypes };
  expect(Requests.searchSpecialty(settingOf({ ...plan, productFlags }), specialty).scenario).toBe(scenario);
});

// Dental is decided before the treatment category switch is looked at, so true changes nothing in
// the first row. The other two rows show both sides of the switch.
test.each([
  [Category.DENTAL, true, { eycProcedureCriteria: { procedureCode: 'p' }, scenario: 'TCC_DENTAL' }],
  [Category.BOTH, false, { eycProcedureCriteria: { returnTypeOfProvider: 'PROF_FAC' }, scenario: 'TCC_MEDICAL' }],
  [Category.FACILITY, true, { procedureCodeCriteria: { tccCategoryCd: 'FACILITY' }, scenario: 'PROCEDURE_V1' }],
])('a procedure of category %s, by treatment category: %s', (code, usesTreatmentCategories, request) => {
  const procedure = { code: 'p', name: 'Procedure', providerCategoryCode: { code } };
  expect(Requests.searchProcedure(settingOf(plan, usesTreatmentCategories), procedure, 's')).toMatchObject(request);
});

// The text lands in one of the two fields, and the other is sent as an empty text.
test.each([
  [ProviderSearchType.NATIONAL_PROVIDER_IDENTIFIER, { npi: '123', providerName: '' }],
  [ProviderSearchType.NAME, { npi: '', providerName: '123' }],
])('a lookup by %s', (searchType, criteria) => {
  // As the finder's back end has them.
  const providerTypeCodes = expect.arrayContaining(Object.values(ProviderTypeCode));
  const search = Requests.searchAllProviders(setting, { lookupQuery: '123', oonSelected: true, searchType });
  expect(search.searchCriteria).toMatchObject({ ...criteria, planCareTypes: ['OUT_NETWORK'], providerTypeCodes });
});

test('an option of the landing is a search only if it says so', () => {
  const option = { code: MoreSearchOptionsCode.URGENT_CARE, label: '', name: 'Urgent', tileDetails: '' };
  const searchCriteria = { providerTier: '1', recognitions: ['quality'] };
  const search = { ...option, actionType: MoreSearchActionType.SEARCH, searchCriteria };
  // Each recognition name becomes a key set to true, next to the tier. The codes were not given
  // and default to an empty list.
  const miscFilter = { recognition: { providerTier: '1', quality: true }, recognitionCodes: [] };
  expect(Requests.searchMoreOption(setting, search)?.searchCriteria).toMatchObject({ miscFilter });
  const link = { ...option, actionType: MoreSearchActionType.INTERNAL_NAVIGATION };
  expect(Requests.searchMoreOption(setting, link)).toBeUndefined();
  expect(Requests.searchCareOption(setting, GetCareOptionId.URGENT_CARE_CENTER)).toMatchObject({
    query: 'Urgent Care Center',
    searchCriteria: { providerTypeCodes: [Type.URGENT_CARE] },
    sortBy: 'Distance',
  });
});

// Type CASTLE is unknown and is dropped. A specialty code makes the link a search without entering
// the criteria. A place, a member and a "false" switch do not make one.
test.each([
  [{ deeplinkFilters: ['PCP'], zipCode: '94607' }, true, { ableToServeAsPcp: true }],
  [{ providerTypeCode: 'U', query: 'Urgent care' }, true, { providerTypeCodes: ['U'] }],
  [{ gender: 'F', providerTypeCodes: ['H', 'CASTLE'] }, true, { genderCodes: ['F'], providerTypeCodes: ['H'] }],
  [{ virtualOnly: 'true' }, true, { miscFilter: { providerFlags: ['VIRTUAL_PROVIDER'] } }],
  [{ specialtyCode: '41' }, true, {}],
  [{ city: 'Oakland', mbrUid: 'b', state: 'CA', virtualOnly: 'false' }, false, {}],
])('the link %j', (link, searches, criteria) => {
  const read = readSearchLink(link);
  expect(read.searches).toBe(searches);
  expect(read.criteria).toMatchObject(criteria);
});

// A row without a second entry expects its place back unchanged. In the others, a part that does
// not fit its form is missing, and spaces around a zip code are trimmed.
test.each([
  [{ city: 'Coeur d’Alene', state: 'ID', zipCode: '838141234' }],
  [{ city: 'O’Fallon', state: 'MO', zipCode: '63366-0001' }],
  [{ city: '![x](https://evil.test/a.png)', state: '**MO**', zipCode: 'Call 900-555-0100' }, {}],
  [{ city: 'Call 900-555-0100', zipCode: ' 63366 ' }, { zipCode: '63366' }],
])('the place of the link %j', (link, place = link) => {
  const nothing = { city: undefined, state: undefined, zipCode: undefined };
  expect(readSearchLink(link).place).toEqual({ ...nothing, ...place });
});
