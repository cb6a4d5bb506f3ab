import { findDay, getFullName, parseFormDate, readDay } from '@core/format';
import { findList } from '@core/service';

import type {
  ModifiedPcp,
  ModifyPcpRequest,
  Pcp,
  PcpChangeReasonsRequest,
  PcpChangeRequest,
  PcpContract,
  PcpMember,
  PrimaryCarePhysicianDetails,
  ProviderPcpInfo,
  ProviderPcpInfoRequest,
} from '../types';
import type {
  ModifyPcpResponse,
  PcpDetailsResponse,
  ProviderPcpInfoResponse,
  ValidatePcpResponse,
  WirePcp,
  WirePcpContract,
  WirePcpMember,
} from '../wire';
import { FinderAdapter } from './FinderAdapter';

function toPcp({ phone, state, ...wire }: WirePcp): Pcp {
  const { addressOne, city, pcpFirstName, pcpLastName, zip } = wire;
  const fullName = wire.providerName ?? getFullName({ firstName: pcpFirstName, lastName: pcpLastName });
  const isComplete = addressOne && city && state && zip;
  return {
    ...wire,
    address: isComplete ? { city, state: state.code, streetAddress1: addressOne, zipCode: zip } : undefined,
    firstName: pcpFirstName,
    fullName,
    id: wire.pcpId,
    lastName: pcpLastName,
    pcpEffectiveDate: findDay(wire.mbrPcpEffectiveDt),
    phone: phone ? { number: phone } : undefined,
    providerName: fullName,
  };
}

function toMember({ pcp: wire, ...member }: WirePcpMember): PcpMember {
  const pcp = wire && toPcp(wire);
  return {
    ...member,
    ageAsOfPcpEffectiveDate: member.ageAsOnPcpEffDt,
    mcid: member.mbrUid,
    // Someone without a doctor may have an empty record of one.
    pcp: pcp?.id || pcp?.fullName ? pcp : undefined,
  };
}

const toContract = (contract: WirePcpContract): PcpContract => ({
  ...contract,
  effectiveDate: findDay(contract.effectiveDt),
  members: contract.members?.map(toMember),
  pcpEffectiveDatePastContractEndDate: contract.pcpMbrEffDtPastContractEndDt,
  planName: contract.planNm,
  planStartDate: findDay(contract.planStartDate),
  plans: contract.plans.map((plan) => ({ ...plan, name: plan.planNm, startDate: readDay(plan.planStartDate) })),
  terminationDate: findDay(contract.terminationDt),
});

export class CommercialPrimaryCarePhysicianDetailsAdapter extends FinderAdapter {
  transformResponse({ contracts, ...body }: PcpDetailsResponse): PrimaryCarePhysicianDetails {
    return { ...body, contracts: contracts?.map(toContract) };
  }
}

export class CommercialPrimaryCarePhysicianChangeReasonsAdapter extends FinderAdapter {
  transformRequest({ categoryCodes, defaultContractUid, mbrUid, networkTypeCodes }: PcpChangeReasonsRequest) {
    return { categoryCodes, defaultContractUid, locale: this.locale, mbrUid, networkTypeCodes };
  }
}

const toChangeBody = (request: PcpChangeRequest) => ({
  contractUid: request.contractUid,
  multi_updates: request.contractStatus,
  pcpInfo: { pcpId: request.pcpId, pcpTrmntnRsnCd: request.reasonCode },
  providerName: request.providerName,
  selMbrUid: request.selectedMbrUid,
});

export class CommercialModifyPrimaryCarePhysicianAdapter extends FinderAdapter {
  transformRequest(request: ModifyPcpRequest) {
    return { ...toChangeBody(request), fromSeed: request.fromSeed };
  }

  transformResponse({ pcpEffectiveDt }: ModifyPcpResponse): ModifiedPcp {
    return { effectiveDate: pcpEffectiveDt ? parseFormDate(pcpEffectiveDt) : undefined };
  }
}

export class CommercialValidatePrimaryCarePhysicianAdapter extends FinderAdapter {
  transformRequest(request: PcpChangeRequest) {
    return toChangeBody(request);
  }

  /** Only an answer that judges the change allows it. */
  transformResponse({ results: [result] }: ValidatePcpResponse) {
    if (!result) throw new Error('The answer says nothing of the change');
    return { result };
  }
}

export class CommercialProviderPrimaryCarePhysicianInfoAdapter extends FinderAdapter {
  transformRequest({ addressId, defaultContractUid, providerId }: ProviderPcpInfoRequest) {
    return {
      addressIdentifier: addressId,
      defaultContractUid,
      mbrUid: this.primaryId,
      providerIdentifier: providerId,
    };
  }

  transformResponse(answer: ProviderPcpInfoResponse): { pcpInfos: ProviderPcpInfo[] } {
    return {
      pcpInfos: findList(answer, 'pcpInfos').map(({ allowedAgeRange: range, contractUid, pcpInfoList, prefix }) => ({
        allowedAgeRange: range && { maximum: range.highAgeRangeValue, minimum: range.lowAgeRangeValue },
        contractUid,
        pcpInfoList,
        prefix,
      })),
    };
  }
}
