import { ID } from '@core/models';

import { NEW_PATIENT_ID } from '../../constants';
import type { ClaimPerson, OnlineClaimFormValues } from '../types';
import type { PatientDto, SubmittedMemberInfo } from '../wire/draft';

export function toPatientDto({
  dateOfBirth,
  firstName,
  gender,
  ids,
  lastName,
  middleName,
}: ClaimPerson = {}): PatientDto {
  const memberId = ids?.[ID.MEMBER_ID];
  return {
    patientDob: dateOfBirth,
    patientFirstName: firstName,
    patientGender: gender,
    patientLastName: lastName,
    patientMbrUid: memberId === NEW_PATIENT_ID ? undefined : memberId,
    patientMiddleName: middleName,
  };
}

export function toMemberInfo(patient: ClaimPerson | undefined, values: OnlineClaimFormValues): SubmittedMemberInfo {
  return {
    ...toPatientDto(patient),
    contact: values.contactInformation,
    healthCareID: patient?.ids?.[ID.HCID],
    otherInsurance: values.otherInsuranceIndicator
      ? {
          companyName: values.otherInsuranceCompanyName,
          employerName: values.otherEmployerName,
          groupNumber: values.otherGroupNumber,
          policyNumber: values.otherInsurancePolicyNumber,
        }
      : undefined,
  };
}
