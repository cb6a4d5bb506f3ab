import { formatDate } from '@core/format';

import { toNameKey } from '../eob/eobRecords';

interface Patient {
  birthDate?: string;
  name: string;
}

export const withBirthDate = ({ birthDate, name }: Patient): string =>
  birthDate ? `${name} (${formatDate(birthDate)})` : name;

/** Whether a record is for whom the member has chosen. One without a date of birth counts for each who has the name. */
export function isChosenPatient(choice: string, patient: Patient): boolean {
  const [chosen, name] = [choice, patient.name].map(toNameKey);
  if (!chosen || chosen === name) return true;
  return patient.birthDate ? chosen === toNameKey(withBirthDate(patient)) : chosen.startsWith(`${name} (`);
}
