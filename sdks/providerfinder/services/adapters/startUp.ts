/*
 * Translates the calls that open the finder: contracts, member context, rules, messages and the
 * date of the data. The arrow functions rename wire fields and settle absent values for single
 * records, and the adapter classes apply them to whole answers. Two adapters differ on bad input:
 * the care messages throw, while an unreadable date just goes missing. Requests that need a locale
 * or brand take it from the adapter, not from the caller.
 */
import { DateTime } from 'luxon';

import { findDay } from '@core/format';
import { isOfEnumType, ProviderFinder } from '@core/models';
import { findList } from '@core/service';

import { BootstrapProductFlag } from '../enums';
import type {
  AppInitRules,
  Bootstrap,
  BootstrapContract,
  BootstrapRequest,
  ContractMember,
  FinderMemberContext,
  IncorrectProviderConfigRequest,
  MemberAddress,
  MemberCoverage,
} from '../types';
import type {
  AppInitRulesResponse,
  BootstrapResponse,
  CareMessagesResponse,
  DataLastUpdatedResponse,
  MemberContextResponse,
  WireBootstrapContract,
  WireContractMember,
  WireMemberAddress,
  WireMemberCoverage,
} from '../wire';
import { FinderAdapter } from './FinderAdapter';

const { MemberStatus, TavrinFeatures } = ProviderFinder;

/**
 * Takes the two renamed fields out before the spread, so their wire names do not survive beside
 * the new ones.
 */
const toMemberAddress = ({ addressLineOne, postalCode, ...address }: WireMemberAddress): MemberAddress => ({
  ...address,
  streetAddress1: addressLineOne,
  zipCode: postalCode,
});

/**
 * Addresses, product flags and tavrinFeatures become empty lists when the wire omits them, but
 * coverageList is mapped directly and must be there. Flags and features that fail the enum check
 * are dropped without notice, so a new one has to join its enum before the app can see it.
 */
const toContract = (wire: WireBootstrapContract): BootstrapContract => ({
  addresses: wire.addressList?.map(toMemberAddress) ?? [],
  brand: { code: wire.brandCd },
  contractUid: wire.contractUid,
  coverages: wire.coverageList.map((coverage) => ({
    coverageTypes: coverage.coverageTypeList,
    effectiveDate: coverage.effectiveDt,
    networks: coverage.networkList,
    planName: coverage.planNm,
    prefixes: coverage.prefixList,
    productType: coverage.productType,
  })),
  dateOfBirth: wire.dob,
  firstName: wire.firstNm,
  gender: wire.genderCd,
  hcId: wire.hcId,
  isStandAlonePlan: wire.isStandAlonePlan,
  lastName: wire.lastNm,
  mbrContractIndex: wire.mbrContractIndex,
  mbrUid: wire.mbrUid,
  productFlags: wire.productFlagList?.filter(isOfEnumType(BootstrapProductFlag)) ?? [],
  relationship: wire.relationshipCd,
  sourceSystem: wire.sourceSystemId,
  statusCode: wire.statusCd,
  surrogatePrefix: wire.surrogatePrefix,
  tavrinFeatures: wire.tavrinFeatureList?.filter(isOfEnumType(TavrinFeatures)) ?? [],
  underwritingState: wire.underwritingState,
});

export class CommercialBootstrapAdapter extends FinderAdapter {
  transformRequest({ criteria }: BootstrapRequest) {
    return { criteria, locale: this.locale };
  }

  transformResponse(body: BootstrapResponse): Bootstrap {
    const { appConfigurationManager, featureList, terminatedContractFeatureList } = body;
    // An answer of another kind must not look like a member without a plan, and that until logout.
    const contracts = findList(
      body,
      'contractList',
      'appConfigurationManager',
      'featureList',
      'terminatedContractFeatureList',
    );
    // Absent features become an empty list, while absent terminatedContractFeatures stay
    // undefined, so callers can still tell "not sent" from "none".
    return {
      appConfigurationManager,
      contracts: contracts.map(toContract),
      features: featureList ?? [],
      terminatedContractFeatures: terminatedContractFeatureList?.filter(isOfEnumType(TavrinFeatures)),
    };
  }
}

/**
 * The wire may send null for these two fields; the app's type knows only undefined.
 */
const toCoverage = (coverage: WireMemberCoverage): MemberCoverage => ({
  ...coverage,
  effectiveDate: findDay(coverage.effectiveDate),
  productFamily: coverage.productFamily ?? undefined,
  providerNetworkIdList: coverage.providerNetworkIdList ?? undefined,
});

/**
 * The single address is cut down to state and zip code, whereas those in the list keep their other
 * fields.
 */
const toContractMember = (member: WireContractMember): ContractMember => ({
  ...member,
  address: member.address && { state: member.address.state, zipCode: member.address.postalCode },
  addresses: member.addresses?.map(toMemberAddress),
  coverageList: member.coverageList?.map(toCoverage),
});

export class CommercialMemberContextAdapter extends FinderAdapter {
  transformResponse({
    contractList,
    programs,
    status,
    thirdPartyPrograms,
  }: MemberContextResponse): FinderMemberContext {
    // The wire wraps the member in a list and only the first entry is kept: [a, b] gives a, and an
    // empty or absent list gives undefined. A missing status counts as not termed.
    return {
      contractList: contractList?.map(({ memberContext: [member] = [], ...contract }) => ({
        ...contract,
        memberContext: member && toContractMember(member),
      })),
      isTermedMember: status === MemberStatus.TERMED,
      programs,
      thirdPartyPrograms,
    };
  }
}

export class CommercialAppInitRulesAdapter extends FinderAdapter {
  transformRequest(request: { state?: string }) {
    // The state goes out twice, under its own name and as underwritingStateCode.
    return {
      ...request,
      brand: this.context.state.memberContext.brand?.primaryBrand,
      locale: this.locale,
      underwritingStateCode: request.state,
    };
  }

  transformResponse(body: AppInitRulesResponse): AppInitRules {
    const { availableProviders, hppPgmCode, showGACareGapNotificationMsg = false, ...flags } = body;
    // Whatever is not named above lands in flags, so a new wire flag passes through unchanged. The
    // renamed flag is false when absent.
    return {
      availableProviders: availableProviders ?? [],
      flags: { ...flags, showGACareGapNotification: showGACareGapNotificationMsg },
      hppProgram: hppPgmCode,
    };
  }
}

export class CommercialCareMessagesAdapter extends FinderAdapter {
  transformRequest(request: object) {
    return { ...request, locale: this.locale };
  }

  /** A failed load shows the notices alone. */
  transformResponse(response: CareMessagesResponse): CareMessagesResponse {
    // An empty list passes; only an answer without a list counts as failed.
    if (!Array.isArray(response.messages)) throw new Error('The answer has no messages.');
    return response;
  }
}

export class CommercialDataLastUpdatedAdapter extends FinderAdapter {
  /** A date that cannot be read is left out. */
  transformResponse({ code }: DataLastUpdatedResponse): { date?: DateTime } {
    // Month first: "3/7/24" is 7 March 2024. By default Luxon returns an invalid DateTime for text
    // that does not fit, such as "2024-03-07", hence the check below.
    const date = DateTime.fromFormat(code, 'M/d/yy');
    return date.isValid ? { date } : {};
  }
}

export class CommercialIncorrectProviderConfigAdapter extends FinderAdapter {
  transformRequest(request: IncorrectProviderConfigRequest) {
    // The ids are sent under both names, since the spread keeps providerNetworkIds as well.
    return { ...request, providerNetworks: request.providerNetworkIds };
  }
}
