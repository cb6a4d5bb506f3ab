/*
 * Translates other health insurance between the app's shape and the back end's wire shape, one
 * adapter for each direction. The first renames the fields of the cases in a response; the second
 * nests a flat insurance entry into a request. Values are neither checked nor converted, so dates
 * and codes pass through as they came.
 */
import { Profile } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { AdditionalInsurance, CoordinationOfBenefitsDetails } from '../types';
import type { AddAdditionalInsuranceRequest, CoordinationOfBenefitsResponse } from '../wire';

export class CommercialCoordinationOfBenefitsAdapter extends AbstractAdapter {
  /**
   * A missing `ohiCases` becomes an empty list, so `cases` is there to loop over.
   */
  transformResponse({ cobOnFileInfo, ohiCases = [] }: CoordinationOfBenefitsResponse): CoordinationOfBenefitsDetails {
    return {
      cases: ohiCases.map(({ carrierNm, caseStatus, policyId }) => ({
        carrierName: carrierNm,
        policyId,
        status: caseStatus,
      })),
      onFileInfo: cobOnFileInfo,
    };
  }
}

export class CommercialAddAdditionalInsuranceAdapter extends AbstractAdapter {
  transformRequest(insurance: AdditionalInsurance): AddAdditionalInsuranceRequest {
    // For another insurance type `expectingMember` stays undefined, even if the entry still holds
    // a name and a date for it.
    const isExpecting = insurance.insuranceType === Profile.AdditionInsuranceType.EXPECTING_PARENT;
    return {
      expectingMember: isExpecting
        ? { dob: insurance.whoOnPlanPregnantDOB, name: insurance.whoOnPlanPregnantName }
        : undefined,
      insuranceTypeCd: { code: insurance.insuranceType },
      policy: {
        carrierNm: insurance.carrierName,
        effectiveDt: insurance.policyStartDate,
        policyId: insurance.policyId,
        policyType: insurance.policyType,
      },
      subscriber: {
        dob: insurance.subscriberDateOfBirth,
        id: insurance.subscriberId,
        name: insurance.subscriberName,
        relationship: insurance.subscriberRelationship,
      },
    };
  }
}
