/*
 * Turns eligibility answers into the app's contract model and finds the primary care provider of
 * the current member. The first adapter maps contracts and their coverages one to one. The second
 * searches the members of all contracts for the one whose mbrUid matches the member context, and
 * reports through a flag whether a provider was found.
 */
import { formatPhoneNumber } from '@core/format';
import { type Eligibility, getMbrUid, toCoverageStatus } from '@core/models';
import { requireList } from '@core/service';

import type { PcpDetails } from '../types';
import type { EligibilityResponse, PcpResponse } from '../wire';
import { BenefitsAdapter } from './BenefitsAdapter';

/**
 * A coverage without products keeps product undefined rather than an empty list. Each coverage
 * type code is wrapped in an object of its own.
 */
export class CommercialEligibilityAdapter extends BenefitsAdapter {
  transformResponse(answer: EligibilityResponse): Eligibility[] {
    return requireList(answer, 'eligibility').map((contract) => ({
      contractId: contract.contractId,
      contractUid: contract.contractUid,
      coverageInfo: contract.coverage.map((coverage) => ({
        coverageKey: coverage.coverageKey,
        effectiveDate: coverage.effectiveDt,
        product: coverage.product?.map(({ coverageTypeCd, subgroupId }) => ({
          coverageTypes: coverageTypeCd.map((coverageType) => ({ coverageType })),
          subgroupId,
        })),
        status: toCoverageStatus(coverage.statusCd?.code),
        terminationDate: coverage.terminationDt,
      })),
      defaultPlanName: contract.defaultPlanNm,
      fundingType: contract.fundingType,
      group: { id: contract.groupId, name: contract.groupNm },
      hcId: contract.hcid,
      memberUnit: contract.mbu,
      planIndicators: contract.planIndicators,
      sourceSystem: contract.sourceSystemId,
    }));
  }
}

export class CommercialPcpDetailsAdapter extends BenefitsAdapter {
  transformResponse({ eligibility }: PcpResponse): PcpDetails {
    const mbrUid = getMbrUid(this.context.state.memberContext);
    // Members of all contracts are joined into one list, and the first match decides, even if a
    // later entry has the same mbrUid.
    const pcp = eligibility.flatMap(({ member }) => member).find((member) => member.mbrUid === mbrUid)?.pcp;
    // An unknown member and a member without a provider give the same answer, with no other fields
    // set, so callers must check the flag before reading names or the address.
    if (!pcp) return { isPrimaryCareProviderAvailable: false };

    const address = pcp.address?.[0];
    return {
      address: address && {
        city: address.city,
        state: address.stateCd?.code,
        streetAddress1: address.addressLineOne,
        zipCode: address.zipCd,
      },
      firstName: pcp.pcpFirstNm ?? '',
      id: pcp.pcpId,
      isPrimaryCareProviderAvailable: true,
      lastName: pcp.pcpLastNm ?? '',
      phoneNumber: formatPhoneNumber(pcp.telephone?.[0]?.phoneNbr),
    };
  }
}
