import { formatDate } from '@microapps/ui';
import type { IdCardPatient } from '@models/lib/idcard';

import { getMemberId } from './cards';

/** First name, initial and date of birth tell even namesakes apart. A newborn may have no first name yet. */
export const toMemberChipItems = (patients: readonly IdCardPatient[]) =>
  patients.map((patient) => {
    const { family, given } = patient.name;
    const birthDate = patient.birthDate && formatDate(patient.birthDate, 'SHORT_WITH_LEADING_ZEROS');
    const name = given[0] ? `${given[0]} ${family.charAt(0).toUpperCase()}` : family;
    return { id: getMemberId(patient), label: [name, birthDate && `(${birthDate})`].filter(Boolean).join(' ') };
  });
