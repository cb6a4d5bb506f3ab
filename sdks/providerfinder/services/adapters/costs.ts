/*
 * Turns cost and procedure requests into the back end's field names, and its answers into the
 * finder's. Service names are percent-encoded on the way out and decoded on the way back.
 * Procedure costs arrive as texts under short wire names, which toProcedureCosts turns into
 * numbers under long names; the cost estimation request maps the long names back to the short
 * ones. Where a request is spread matters throughout: what is written after the spread overrides
 * the caller, what is written before it is a default.
 */
import { readAmount } from '@core/format';
import { parseFloatSafe, ProviderFinder } from '@core/models';
import { findList, requireList } from '@core/service';

import { CPT_OFFICE_VISIT_COST_CODE } from '../enums';
import type {
  CostEstimation,
  CostEstimationRequest,
  MedicalProcedures,
  OfficeVisitCost,
  OfficeVisitCostRequest,
  ProcedureCosts,
  ProviderCost,
  ProviderCostRequest,
  ProviderProcedures,
  ProviderProceduresRequest,
} from '../types';
import type {
  CostEstimationResponse,
  CostInfo,
  MedicalProceduresResponse,
  OfficeVisitCostResponse,
  ProviderCostInfoResponse,
  ProviderProceduresResponse,
  WireProcedureCosts,
} from '../wire';
import { FinderAdapter } from './FinderAdapter';

const NOT_AVAILABLE = 'Not Available';

/**
 * 'Knee & hip' goes out as 'Knee%20%26%20hip'; an empty or missing name is sent as undefined.
 */
const encodeName = (name: string | undefined) => (name ? encodeURIComponent(name) : undefined);
/**
 * decodeURIComponent ignores the index that map also passes. A malformed escape, as in '50%',
 * throws a URIError and so fails the transformation of the whole answer.
 */
const decodeNames = (names: string[] = []) => names.map(decodeURIComponent);

/**
 * The text 'Not Available' becomes undefined, so callers can test for absence instead of comparing
 * texts. Without any costInfo the result is still an object, whose memberResponsibility is
 * undefined.
 */
const toCostInfo = ({ memberResponsibility, ...costInfo }: CostInfo = {}): CostInfo => ({
  ...costInfo,
  memberResponsibility:
    memberResponsibility === '' || memberResponsibility === NOT_AVAILABLE ? undefined : memberResponsibility,
});

export class CommercialSpecialtyProviderOfficeVisitCostAdapter extends FinderAdapter {
  transformRequest(request: OfficeVisitCostRequest) {
    // withMember settles mbrUid first; then four fields are picked by name, so nothing else in the
    // criteria is sent.
    const { contractUid, coverageUid, mbrContractIndex, mbrUid } = this.withMember(request.memberCriteria);
    return {
      isFuturePlan: request.isFuturePlan,
      locale: this.locale,
      location: { state: request.location?.state },
      medicalCodeCriteria: { billingType: ProviderFinder.BillingType.CPT, code: CPT_OFFICE_VISIT_COST_CODE },
      memberCriteria: { contractUid, coverageUid, mbrContractIndex, mbrUid },
      providerList: (request.providerList ?? []).map(({ addressId, pcpIndicator, providerId }) => ({
        addrKey: addressId,
        pcpIndicator,
        providerKey: providerId,
      })),
      serviceName: encodeName(request.serviceName),
    };
  }

  transformResponse({ providerList, serviceNames }: OfficeVisitCostResponse): OfficeVisitCost {
    return {
      providerList: providerList?.map(({ addressKey, costInfo, providerKey }) => ({
        addressId: addressKey,
        costInfo: toCostInfo(costInfo),
        providerId: providerKey,
      })),
      serviceNames: decodeNames(serviceNames),
    };
  }
}

export class CommercialProviderCostInfoAdapter extends FinderAdapter {
  transformRequest({ memberCriteria, serviceName, ...request }: ProviderCostRequest) {
    return {
      ...request,
      locale: this.locale,
      memberCriteria: this.withMember(memberCriteria),
      serviceName: encodeName(serviceName),
    };
  }

  transformResponse({ costInfo, serviceNames, vendorDetails }: ProviderCostInfoResponse): ProviderCost {
    // costInfo passes through as received, so a 'Not Available' text stays as it is here, unlike
    // in the office visit answer.
    return { costInfo, serviceNames: decodeNames(serviceNames), vendorDetails };
  }
}

/**
 * NaN keeps the result a number when readAmount has no value. It equals nothing, itself included,
 * so callers must test with Number.isNaN.
 */
const toNumber = (amount: string | undefined) => readAmount(amount) ?? Number.NaN;

/**
 * CommercialProviderCostEstimationAdapter holds the reverse of this mapping, so the two must
 * change together.
 */
const toProcedureCosts = ({ costIHC, costILC, costTAC, costTHC, costTLC }: WireProcedureCosts): ProcedureCosts => ({
  inpatientHighCost: toNumber(costIHC),
  inpatientLowCost: toNumber(costILC),
  typicalAllowedCost: toNumber(costTAC),
  typicalHighCost: toNumber(costTHC),
  typicalLowCost: toNumber(costTLC),
});

export class CommercialProviderProceduresInfoAdapter extends FinderAdapter {
  transformRequest(request: ProviderProceduresRequest) {
    // The spread comes last, so isFuturePlan and locale are defaults that a field of the same name
    // in the request replaces.
    return {
      addressIdentifier: request.addressId,
      isFuturePlan: false,
      locale: this.locale,
      providerIdentifier: request.providerId,
      ...request,
    };
  }

  transformResponse(answer: ProviderProceduresResponse): ProviderProcedures {
    // Entries keep their wire fields and gain the finder's names beside them. costInfo has the
    // same name on both sides, so the converted one replaces the texts.
    return {
      procedures: findList(answer, 'providerCosts').map((entry) => ({
        ...entry,
        code: entry.procedureCode,
        costInfo: toProcedureCosts(entry.costInfo),
        description: entry.procedureDescription,
        name: entry.procedureName,
        procedureIncludes: entry.procedureInclude,
        procedureServices: entry.procedureServicesList,
        providerExperience: parseFloatSafe(entry.providerExperience),
      })),
    };
  }
}

export class CommercialProviderMedicalProceduresInfoAdapter extends FinderAdapter {
  transformRequest(request: ProviderProceduresRequest) {
    return { addrKey: request.addressId, locale: this.locale, providerKey: request.providerId, ...request };
  }

  transformResponse(answer: MedicalProceduresResponse): MedicalProcedures {
    // Entries are built from named fields without a spread, so a wire field not listed here does
    // not reach the caller.
    return {
      procedureCodes: findList(answer, 'procedureCodes').map((entry) => ({
        code: entry.code,
        description: entry.description,
        name: entry.name,
        procedureIncludes: entry.procedureInclude,
        procedureServices: entry.procedureServicesList,
        type: entry.billingType,
      })),
    };
  }
}

export class CommercialProviderCostEstimationAdapter extends FinderAdapter {
  transformRequest(request: CostEstimationRequest) {
    // The wire takes a list of costs under the short names, so the single providerCostInfo becomes
    // a list of one: a typicalLowCost of 120 goes out as costTLC 120. The original object is still
    // sent beside it through the spread of providerProcedureInfo.
    const { providerCostInfo } = request.providerProcedureInfo;
    // The spread comes first, so the fixed isFuturePlan and the signed-in member's id win over
    // fields of the same name in the request.
    return {
      ...request,
      addressIdentifier: request.addressId,
      isFuturePlan: false,
      mbrUid: this.primaryId,
      provCategoryCode: request.providerCategoryCode,
      providerIdentifier: request.providerId,
      providerProcedureInfo: {
        ...request.providerProcedureInfo,
        providerCosts: [
          {
            costIHC: providerCostInfo.inpatientHighCost,
            costILC: providerCostInfo.inpatientLowCost,
            costTAC: providerCostInfo.typicalAllowedCost,
            costTHC: providerCostInfo.typicalHighCost,
            costTLC: providerCostInfo.typicalLowCost,
          },
        ],
      },
      providerSituations: request.providerSituation,
    };
  }

  transformResponse(answer: CostEstimationResponse): CostEstimation {
    return { providerEycCostInfos: requireList(answer, 'providerEycCostInfo') };
  }
}
