import { findDay, readAmount, readDay } from '@core/format';
import { Claims } from '@core/models';
import { AbstractAdapter, requireField, requireList } from '@core/service';

import { SENSITIVE_PROVIDER_NAME } from '../../constants';
import type { ClaimEobDocument, EobClaim, EobSummaryRecord } from '../types';
import type { ClaimLinesDto } from '../wire/claims';
import type { DocumentResponse, EobClaimDto, EobDto, EobSummaryResponse } from '../wire/eob';

const dayOf = (eob: EobDto, field: 'eobDate' | 'serviceEndDate' | 'serviceStartDate') =>
  readDay(requireField(eob, field));

export class CommercialEobSummaryAdapter extends AbstractAdapter {
  transformResponse(body: EobSummaryResponse): EobSummaryRecord {
    return {
      eobs: requireList(body, 'eobs').map((eob) => ({
        accessibilityIndicator: eob.accessbltyInd,
        claimProcessDate: findDay(String(eob.claimProcessDate ?? '')),
        claims: requireList(eob, 'claims').map((claim) => this.transformClaim(claim)),
        date: dayOf(eob, 'eobDate'),
        levelType: eob.eobLevelType,
        patientName: eob.patientName,
        serviceEndDate: dayOf(eob, 'serviceEndDate'),
        serviceStartDate: dayOf(eob, 'serviceStartDate'),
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
      amount: readAmount(amount?.mbrResponsibilityAmt),
      classCode: clmClassCd,
      id: String(clmId ?? ''),
      patient: {
        dateOfBirth: readDay(requireField(patient, 'dob')),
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
          claimProcessDate: findDay(clmProcessDt),
          levelType: eobLevelType,
          serviceEndDate: findDay(serviceEndDt),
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
