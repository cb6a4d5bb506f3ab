import { namesAmong } from '@core/format';

import type { SupplementalMemberInfo, SupplementalPatient } from '../../services/types';

/** A patient who is not on the plan has no member id. */
const idOf = ({ memberId }: SupplementalPatient, index: number) => memberId || `patient ${index}`;

export function getPatientItems(patients: SupplementalPatient[]) {
  const labelOf = namesAmong(patients);
  return patients.map((patient, index) => ({ label: labelOf(patient), value: idOf(patient, index) }));
}

/** With only one patient there is nothing to choose. */
export function getOnlyPatientId([first, second]: SupplementalPatient[]): string {
  return first && !second ? idOf(first, 0) : '';
}

export function getMemberInfo(patients: SupplementalPatient[], id: string): SupplementalMemberInfo {
  const patient = patients.find((candidate, index) => idOf(candidate, index) === id);
  if (!patient) throw new Error('The chosen patient is not eligible');
  return { ...patient, dateOfBirth: patient.dateOfBirth.toISODate() ?? undefined };
}
