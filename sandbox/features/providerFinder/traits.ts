/*
 * Holds the bilingual options by which providers are filtered, and works out which of them a given
 * provider has. Both results are built from the same lists, so a provider carries only codes that
 * the filters can offer too. What a provider gets follows from its kind and its number alone,
 * without chance or stored state, so it keeps the same traits from one call to the next.
 */
import type { CodeName } from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { kinds } from './directory/kinds';
import type { DirectoryProvider } from './directory/types';

type Row = [code: string, english: string, spanish: string];

/** What providers differ in, as the filters list it. */
const lists = {
  accessibility: [
    ['PK', 'Accessible Parking', 'Estacionamiento accesible'],
    ['EX', 'Accessible Exam Room', 'Consultorio accesible'],
    ['RE', 'Accessible Restroom', 'Baño accesible'],
  ],
  areasOfExpertise: [
    ['DIAB', 'Diabetes', 'Diabetes'],
    ['ASTH', 'Asthma', 'Asma'],
    ['SPRT', 'Sports Medicine', 'Medicina deportiva'],
    ['ANXD', 'Anxiety', 'Ansiedad'],
  ],
  culturalCompetencies: [
    ['CC', 'Cultural Competence', 'Competencia cultural'],
    ['LG', 'Language Access', 'Acceso lingüístico'],
  ],
  ethnicities: [
    ['ASN', 'Asian', 'Asiática'],
    ['BLK', 'Black or African American', 'Negra o afroamericana'],
    ['HSP', 'Hispanic or Latino', 'Hispana o latina'],
    ['WHT', 'White', 'Blanca'],
  ],
  languages: [
    ['ENG', 'English', 'Inglés'],
    ['SPA', 'Spanish', 'Español'],
    ['CHI', 'Chinese', 'Chino'],
    ['VIE', 'Vietnamese', 'Vietnamita'],
    ['FRE', 'French', 'Francés'],
  ],
  officeFeatures: [
    ['CCT', 'Cultural Competence Training', 'Capacitación en competencia cultural'],
    ['TRN', 'Near Public Transit', 'Cerca del transporte público'],
    ['INT', 'Interpreter on Site', 'Intérprete en el consultorio'],
  ],
  officeServices: [
    ['LAB', 'Lab Tests', 'Análisis de laboratorio'],
    ['XRY', 'X-Rays', 'Radiografías'],
    ['VAC', 'Vaccinations', 'Vacunas'],
    ['NUT', 'Nutrition Counseling', 'Asesoría nutricional'],
  ],
  patientPreferences: [
    ['CHILD', 'Children', 'Niños'],
    ['ADULT', 'Adults', 'Adultos'],
    ['SENIOR', 'Older Adults', 'Adultos mayores'],
  ],
  telehealthServices: [
    ['VID', 'Video Visits', 'Visitas por video'],
    ['PHN', 'Phone Visits', 'Visitas por teléfono'],
  ],
  visionServices: [
    ['EYE', 'Eye Exams', 'Exámenes de la vista'],
    ['CON', 'Contact Lenses', 'Lentes de contacto'],
  ],
} satisfies Record<string, Row[]>;

/**
 * Follows the keys of the lists, so a new list can be asked for by name at once, while a provider
 * has it only when traitsOf gives it out.
 */
export type Trait = keyof typeof lists;

type Say = Call['say'];

const named =
  (say: Say) =>
  ([code, english, spanish]: Row): CodeName => ({ code, name: say(english, spanish) });

/**
 * The names depend on the language behind say, so the options are built anew on each call rather
 * than kept.
 */
export const traitOptions = (trait: Trait, say: Say): CodeName[] => lists[trait].map(named(say));

/**
 * Number 7 with every 4 on the languages keeps English at index 0 and Spanish at index 1, since 7
 * + 1 divides by 4.
 */
export function traitsOf({ kind, number }: DirectoryProvider, say: Say) {
  /** The first option goes to all, each further one to every few. */
  const some = (trait: Trait, every: number) =>
    traitOptions(trait, say).filter((_option, index) => index === 0 || (number + index) % every === 0);
  const { careType, title } = kinds[kind];
  // The slice drops the area that some gives to all. The remaining three have consecutive indexes,
  // so one of them always divides by 3: number 7 leaves Sports Medicine, as 7 + 2 is 9. The
  // ethnicity is a single pick by remainder: 7 % 4 is 3, the last row.
  return {
    accessibility: some('accessibility', 2),
    areasOfExpertise: careType === 'MEDICAL' ? some('areasOfExpertise', 3).slice(1) : [],
    culturalCompetencies: title ? some('culturalCompetencies', 2) : [],
    ethnicities: title ? traitOptions('ethnicities', say).filter((_option, index) => number % 4 === index) : [],
    languages: some('languages', 4),
    officeFeatures: some('officeFeatures', 3).map(({ code, name: value }) => ({ code, value })),
    officeServices: careType === 'MEDICAL' ? some('officeServices', 2) : [],
    telehealthServices: title && number % 2 === 0 ? some('telehealthServices', 4) : [],
    visionServices: careType === 'VISION' ? some('visionServices', 2) : [],
  };
}
