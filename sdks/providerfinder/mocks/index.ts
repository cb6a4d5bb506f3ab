import { ProviderFinder } from '@core/models';
import { mocksOf } from '@core/service';

import type { providerFinderEndpoints } from '../services/endpoints';
import { BootstrapProductFlag, UserActionStatus } from '../services/enums';
import type {
  ProviderComparisonResponse,
  ProviderDetailsResponse,
  SearchResponse,
  WireBootstrapContract,
} from '../services/wire';
import { mockProvider, mockProviderDetail } from './provider';

const { ContractStatus, DisclaimerId } = ProviderFinder;

const contract: WireBootstrapContract = {
  brandCd: 'QOV',
  contractUid: 'contract-1',
  coverageList: [
    { coverageTypeList: ['MEDICAL'], networkList: ['NET-1'], planNm: 'Choice PPO 1500', prefixList: ['QVA'] },
  ],
  firstNm: 'Dana',
  hcId: 'QVA482910357',
  lastNm: 'Rivers',
  mbrContractIndex: '1',
  mbrUid: 'member-1',
  productFlagList: [BootstrapProductFlag.TCC_SEARCH_ENABLED],
  relationshipCd: ProviderFinder.RelationshipCode.SUBSCRIBER,
  statusCd: ContractStatus.ACTIVE,
  underwritingState: 'CA',
};

const found: SearchResponse = { pageNumber: 1, pageSize: 20, providerList: [mockProvider], totalRecords: 1 };
const details: ProviderDetailsResponse = { providerDetail: mockProviderDetail };
const comparison: ProviderComparisonResponse = {
  providerDetail: [mockProviderDetail, { ...mockProviderDetail, id: 'provider-2', providerName: 'Owen Delgado' }],
};

export const providerFinderMocks = mocksOf<typeof providerFinderEndpoints>({
  commercial: {
    CARE_USER_ACTION: { action: UserActionStatus.COMPLETE },
    GET_CARE_ALERTS: { pageAlerts: [] },
    GET_CARE_APPOINTMENT_SUMMARY: { total: 0 },
    GET_CARE_BENEFIT_DETAILS: {},
    GET_CARE_BOOTSTRAP: { contractList: [contract] },
    GET_CARE_DATA_LAST_UPDATED: { code: '3/7/26' },
    GET_CARE_DISCLAIMERS: { costDisclaimers: {}, messages: [DisclaimerId.DIRECTORY_ACCURACY] },
    GET_CARE_FILTERS_AFFILIATIONS: { providerList: [] },
    GET_CARE_MEMBER_CONTEXT: { contractList: [{ contractUid: contract.contractUid }] },
    GET_CARE_MORE_SEARCH_OPTIONS: { optionList: [] },
    GET_CARE_MESSAGES: { messages: [] },
    GET_CARE_PROGRAMS: { clinicalPrograms: [], onsiteClinics: [], thirdPartyPrograms: [] },
    GET_CARE_PROMOTED_PROCEDURES: {},
    GET_CARE_PROVIDER_COMPARISON: comparison,
    GET_CARE_PROVIDER_DETAILS: details,
    GET_CARE_PROVIDER_OTHER_LOCATIONS: { locations: [mockProvider.location.address] },
    GET_CARE_PROVIDER_PLANS: { insurancePlans: [{ code: 'MEDICAL', name: 'Medical', plans: ['Choice PPO 1500'] }] },
    GET_CARE_QUICK_LINKS: {},
    SEARCH_CARE_SPECIALTY_V2: found,
    SEARCH_CARE_TCC_MEDICAL: found,
    TRACK_CARE_ACTION: undefined,
  },
});
