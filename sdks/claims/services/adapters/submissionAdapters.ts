import { DateTime } from 'luxon';

import { isErrorResponse } from '@core/errors';
import { formatDate, readDay, withoutTime } from '@core/format';
import { type Address, Claims, LuxonDateFormat } from '@core/models';
import { AbstractAdapter, findList, requireList } from '@core/service';

import { DefaultSubmitClaimError, OutOfServiceDateError } from '../errors';
import type {
  DiagnosisCodesRequest,
  OnlineSubmittedClaim,
  ProcedureCodeRequest,
  Submission,
  SupplementalPatients,
} from '../types';
import {
  type GrendalLookUpResponse,
  OUT_OF_SERVICE_DATE,
  type SubmissionResponse,
  type SubmittedClaimDto,
  type SubmittedClaimsResponse,
  type SupplementalPatientsResponse,
} from '../wire/submission';

/** An answer that refuses nothing is a success if it says so or names the submission: a claim must not go out twice. */
export function toSubmission({ errorCode, status, submissionId }: SubmissionResponse = {}): Partial<Submission> {
  if (errorCode === OUT_OF_SERVICE_DATE) throw new OutOfServiceDateError();
  const isAccepted = status ? status.toUpperCase() === Claims.SubmitClaimAPIStatus.SUCCESS : submissionId;
  if ((errorCode && isErrorResponse({ code: String(errorCode) })) || !isAccepted) throw new DefaultSubmitClaimError();
  return { submissionId };
}

export class CommercialValidateDiagnosisCodeAdapter extends AbstractAdapter {
  transformRequest({ diagnosisCodes, serviceDate }: DiagnosisCodesRequest) {
    return { diagnosisCodes, serviceDate };
  }
}

export class CommercialValidateProcedureCodeAdapter extends AbstractAdapter {
  transformRequest({ procedureCode, serviceDate }: ProcedureCodeRequest) {
    return { procedureCodes: [procedureCode], serviceDate };
  }
}

export class CommercialGrendalLookUpAdapter extends AbstractAdapter {
  transformRequest({ state, zipCode }: Address) {
    return { provStCode: state, provZipCode: zipCode };
  }

  transformResponse({ gdSystemIndicator }: GrendalLookUpResponse): { isEligible: boolean } {
    return { isEligible: gdSystemIndicator === true };
  }
}

export class CommercialSupplementalPatientDetailsAdapter extends AbstractAdapter {
  transformResponse({ patients }: SupplementalPatientsResponse): SupplementalPatients {
    return {
      patients: patients.map(({ dateOfBirth, mbrUid, ...patient }) => ({
        ...patient,
        dateOfBirth: readDay(dateOfBirth),
        memberId: mbrUid,
      })),
    };
  }
}

function toSubmittedClaim(item: SubmittedClaimDto): OnlineSubmittedClaim {
  const [submitDay = ''] = item.subDate.split(' ');
  const claimReport = requireList(item, 'claimReport');
  return {
    attachment: item.objId ? { controlNumber: item.docCntrlNo ?? '', id: item.objId } : undefined,
    claimReport: claimReport.map(({ claimId, showDeepLink, statusDesc }) => ({
      claimId,
      showDeepLink,
      statusDescription: statusDesc,
    })),
    claimType: item.claimType,
    dateOfService: formatDate(item.dateOfService) || undefined,
    grendalIndicator: item.gdSystemIndicator,
    person: { dateOfBirth: withoutTime(item.dob), firstName: item.firstNm, lastName: item.lastNm },
    showClaimReport: !!claimReport[0]?.claimId || claimReport.length > 1,
    submissionId: item.submissionId,
    submitDate: DateTime.fromFormat(submitDay, LuxonDateFormat.MM_DD_YYYY),
    submitterName: item.submitterName,
  };
}

export class CommercialOnlineSubmittedClaimsAdapter extends AbstractAdapter {
  transformResponse(answer: SubmittedClaimsResponse): { claims: OnlineSubmittedClaim[] } {
    return { claims: findList(answer, 'memClaimsInfoLst').map(toSubmittedClaim) };
  }
}
