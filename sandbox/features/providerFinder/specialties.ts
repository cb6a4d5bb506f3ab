import { ProviderFinder } from '@core/models';
import type { LookupSpecialty } from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { categories, kinds } from './directory/kinds';
import { allWordsFor } from './everydayWords';

const { notEligibleSpecialtyCode, ProviderTypeCode } = ProviderFinder;

const ARRANGED_ELSEWHERE: string[] = Object.values(notEligibleSpecialtyCode);

/** The categories and then the specialties, each with the words that lead to it in either language. */
export function specialtiesFor(say: Call['say']): { specialty: LookupSpecialty; words: string }[] {
  const typesIn = (code: string) =>
    Object.values(kinds).flatMap(({ category, type }) => (category === code ? type : []));
  return [
    ...Object.entries(categories).map(([code, names]) => ({
      specialty: {
        code,
        name: say(...names),
        providerTypes: ARRANGED_ELSEWHERE.includes(code)
          ? [ProviderTypeCode.DOCTOR_PROFESSIONAL]
          : [...new Set(typesIn(code))],
      },
      words: names.join(' '),
    })),
    ...Object.entries(kinds).map(([key, { category, names, taxonomy, type }]) => ({
      specialty: { categories: [category], code: taxonomy, name: say(...names), providerTypes: [type] },
      words: allWordsFor(key, ...names),
    })),
  ];
}
