/*
 * Builds the record behind a claim's detail page for two back ends that share the shape of the
 * lines but not of the claim. Each subclass first obtains the Claim, mapped from the answer itself
 * or found in a summary loaded earlier, and then calls toRecord, which adds the lines,
 * prescriptions and explanations.
 */
import { Claims, isOfEnumType } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { ClaimsServiceContext } from '../ClaimsService';
import type { Claim, ClaimDetailsRecord, ClaimsByType } from '../types';
import type { ClaimDetailsResponse, ClaimLinesDto } from '../wire/claims';
import { getTransformedClaim, labelIfHidden, toFinancialSummary } from './claimMapping';
import { adaptEobDetailsFromDto } from './eobAdapters';

abstract class ClaimDetailsAdapter extends AbstractAdapter<ClaimsServiceContext> {
  /**
   * The answer's own status wins for the eobs, and the claim's fills in when it is missing.
   * Missing services and explanation codes become empty lists, while missing prescriptions stay
   * undefined.
   */
  protected toRecord(claim: Claim, body: ClaimLinesDto): ClaimDetailsRecord {
    const label = this.context.content.refineClaimsPage.patientViewOnly;
    return {
      claim,
      claimTrackingId: body.clmTrackingId,
      eobs: adaptEobDetailsFromDto({ clmStatusCd: body.clmStatusCd ?? claim.status, eobs: body.eobs }),
      explanationCodes: (body.explanationCodes ?? []).map(({ code, desc }) => ({ code, description: desc })),
      pharmacyDetails: body.prescriptions?.map(({ daysSupply, drugNm, quantity, refillNbr, rxNbr }) => ({
        daysSupply,
        drugName: labelIfHidden(drugNm, label),
        prescriptionNumber: rxNbr?.toString(),
        quantity,
        refillNumber: refillNbr,
      })),
      servicesRendered: (body.services ?? []).map(({ amount, procedureCd, serviceDesc, serviceStartDt }) => ({
        financialSummary: toFinancialSummary(amount),
        procedureCode: labelIfHidden(procedureCd?.toString(), label),
        serviceDate: serviceStartDt,
        serviceDescription: labelIfHidden(serviceDesc, label),
      })),
    };
  }
}

export class CommercialClaimDetailsAdapter extends ClaimDetailsAdapter {
  transformResponse(body: ClaimDetailsResponse): ClaimDetailsRecord {
    const { clmClassCd, clmId } = body;
    const classCode = clmClassCd?.code;
    // The check also narrows both types. The id is then spread back in, because the mapping needs
    // one that is surely there.
    if (!clmId || !isOfEnumType(Claims.ClaimTypeCode)(classCode)) throw new Error('The claim details name no claim');
    return this.toRecord(getTransformedClaim({ ...body, clmId }, classCode), body);
  }
}

interface TolvaClaimDetails {
  claimDetailsServiceResponse: ClaimLinesDto;
  claimId: string;
  claimsSummary: ClaimsByType;
}

export class TolvaClaimDetailsAdapter extends ClaimDetailsAdapter {
  transformResponse({ claimDetailsServiceResponse, claimId, claimsSummary }: TolvaClaimDetails): ClaimDetailsRecord {
    // Only these two lists are searched, medical first, and the id has to match as text.
    const claim = [...claimsSummary.medical, ...claimsSummary.pharmacy].find((item) => item.claimId === claimId);
    if (!claim) throw new Error('The claim is not in the summary');
    return this.toRecord(claim, claimDetailsServiceResponse);
  }
}
