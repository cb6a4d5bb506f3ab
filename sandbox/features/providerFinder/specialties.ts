import { ProviderFinder } from '@core/models';
import type { LookupSpecialty } from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import type { Text } from '../claims/visits';
import { type Emergency, emergencyIn } from '../emergencies';
import { categories, kinds } from './directory/kinds';
import { allWordsFor } from './everydayWords';

const { NotEligibleSpecialty, notEligibleSpecialtyCode, ProviderTypeCode } = ProviderFinder;

/** The directory has nobody for these categories: they are arranged elsewhere. */
const ARRANGED_ELSEWHERE: Record<string, ProviderFinder.ProviderTypeCode | undefined> = {
  [notEligibleSpecialtyCode[NotEligibleSpecialty.HEALTH_CARE]]: ProviderTypeCode.OTHER_MEDICAL,
  [notEligibleSpecialtyCode[NotEligibleSpecialty.TRANSPORTATION_SPECIALTY]]: ProviderTypeCode.TRANSPORTATION,
};

/** The categories and then the specialties, each with the words that lead to it in either language. */
export function specialtiesFor(say: Call['say']): { specialty: LookupSpecialty; words: string }[] {
  const typesIn = (code: string) =>
    Object.values(kinds).flatMap(({ category, type }) => (category === code ? type : []));
  return [
    ...Object.entries(categories).map(([code, names]) => ({
      specialty: {
        code,
        name: say(...names),
        providerTypes: [...new Set([ARRANGED_ELSEWHERE[code] ?? typesIn(code)].flat())],
      },
      words: names.join(' '),
    })),
    ...Object.entries(kinds).map(([key, { category, names, taxonomy, type }]) => ({
      specialty: { categories: [category], code: taxonomy, name: say(...names), providerTypes: [type] },
      words: allWordsFor(key, ...names),
    })),
  ];
}

/** Whom to call stands beside the place to go to. */
const HOSPITALS: Record<Emergency, Text> = {
  crisis: [
    'Hospital. In a crisis, call or text 988.',
    'Hospital. En una crisis, llame o envíe un mensaje de texto al 988.',
  ],
  danger: ['Hospital. In an emergency, call 911.', 'Hospital. En una emergencia, llame al 911.'],
  poison: ['Hospital. For poisoning, call 1-800-222-1222.', 'Hospital. Por envenenamiento, llame al 1-800-222-1222.'],
};

/** The only answer to words that tell of an emergency. */
export function emergencySpecialty(text: string, say: Call['say']): LookupSpecialty | undefined {
  const emergency = emergencyIn(text);
  const { category, taxonomy, type } = kinds.hospital;
  return (
    emergency && {
      categories: [category],
      code: taxonomy,
      name: say(...HOSPITALS[emergency]),
      providerTypes: [type],
    }
  );
}
