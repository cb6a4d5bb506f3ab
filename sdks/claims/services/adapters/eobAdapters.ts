import { parseWireDate } from '@core/format';
import { Claims } from '@core/models';
import { AbstractAdapter } from '@core/service';

import { SENSITIVE_PROVIDER_NAME } from '../../constants';
import type { ClaimEobDocument, EobClaim, EobSummaryRecord } from '../types';
import type { ClaimLinesDto } from '../wire/claims';
import type { DocumentResponse, EobClaimDto, EobSummaryResponse } from '../wire/eob';
import { fromOptionalISO } from './dates';

// Throws for a date that is missing.

export class CommercialEobSummaryAdapter extends AbstractAdapter {
  transformResponse({ eobs }: EobSummaryResponse): EobSummaryRecord {
    return {
      eobs: eobs.map((eob) => ({
        accessibilityIndicator: eob.accessbltyInd,
        claimProcessDate: eob.claimProcessDate ? parseWireDate(String(eob.claimProcessDate)) : undefined,
        claims: eob.claims.map((claim) => this.transformClaim(claim)),
        date: parseWireDate(eob.eobDate),
        levelType: eob.eobLevelType,
        patientName: eob.patientName,
        serviceEndDate: parseWireDate(eob.serviceEndDate),
        serviceStartDate: parseWireDate(eob.serviceStartDate),
        type: eob.eobType,
        uid: eob.eobUid,
      })),
    };
  }

  private transformClaim({
    amount,
    billingProvider,
    clmClassCd,
    clmId,
    clmUid,
    patient,
    servicingProvider,
  }: EobClaimDto): EobClaim {
    return {
      amount: amount?.mbrResponsibilityAmt,
      classCode: clmClassCd,
      id: clmId,
      patient: {
        dateOfBirth: parseWireDate(patient.dob),
        firstName: patient.firstNm,
        lastName: patient.lastNm,
        memberId: patient.mbrUid,
      },
      serviceProvider: {
        organizationName: servicingProvider?.organizationNm,
        professionalName: servicingProvider?.professionalNm || billingProvider?.professionalNm,
      },
      uid: clmUid,
    };
  }
}

export function adaptEobDetailsFromDto({
  clmStatusCd,
  eobs,
}: Pick<ClaimLinesDto, 'clmStatusCd' | 'eobs'>): ClaimEobDocument[] | undefined {
  if (!Array.isArray(eobs) || !clmStatusCd || clmStatusCd.code === Claims.ClaimStatusCode.PENDING) return undefined;
  return eobs.flatMap(({ accessbltyInd, clmProcessDt, eobLevelType, eobTypeCd, eobUid, serviceEndDt }) =>
    !eobUid || eobUid === SENSITIVE_PROVIDER_NAME
      ? []
      : {
          accessibilityIndicator: accessbltyInd,
          claimProcessDate: fromOptionalISO(clmProcessDt),
          levelType: eobLevelType,
          serviceEndDate: fromOptionalISO(serviceEndDt),
          typeCode: eobTypeCd ?? Claims.EobType.HEALTH_CARE_SUMMARY,
          uid: eobUid,
        },
  );
}

/** A document's base64 text, sent bare or as `content`. An answer without any is a failed download. */
export function documentOf(body: string | DocumentResponse | undefined): string {
  const content = typeof body === 'string' ? body : body?.content;
  if (!content) throw new Error('The answer holds no document');
  return content;
}
