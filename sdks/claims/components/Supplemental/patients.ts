import { getFullName } from '@core/format';

import type { SupplementalMemberInfo, SupplementalPatient } from '../../services/types';

export function getPatientItems(patients: SupplementalPatient[]) {
  return patients.map((patient) => ({ label: getFullName(patient), value: patient.memberId }));
}

/** With only one patient there is nothing to choose. */
export function getOnlyPatientId([first, second]: SupplementalPatient[]): string {
  return first && !second ? first.memberId : '';
}

export function getMemberInfo(patients: SupplementalPatient[], memberId: string): SupplementalMemberInfo {
  const patient = patients.find((candidate) => candidate.memberId === memberId);
  if (!patient) throw new Error('The chosen patient is not eligible');
  return { ...patient, dateOfBirth: patient.dateOfBirth.toISODate() ?? undefined };
}
