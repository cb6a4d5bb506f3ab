import { formatDate } from '@microapps/ui';
import type { IdCardPatient } from '@models/lib/idcard';

import { getMemberId } from './cards';

/** First name, initial and date of birth tell even namesakes apart. */
export const toMemberChipItems = (patients: readonly IdCardPatient[]) =>
  patients.map((patient) => {
    const { family, given } = patient.name;
    const birthDate = patient.birthDate && formatDate(patient.birthDate, 'SHORT_WITH_LEADING_ZEROS');
    const parts = [given[0], family.charAt(0).toUpperCase(), birthDate && `(${birthDate})`];
    return { id: getMemberId(patient), label: parts.filter(Boolean).join(' ') };
  });
