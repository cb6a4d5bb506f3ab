import type { KindName } from './directory/kinds';

/** What people call specialties and treatments, or what brings them there. In the plural, so that either form fits. */
const everyday: Partial<Record<KindName | (string & {}), string>> = {
  // Specialties and places
  cardiology:
    'cardiologists heart hearts palpitations chest blood pressure cardiólogos cardiólogas corazón pecho palpitaciones presión',
  chiropractor: 'chiropractors back spine neck quiroprácticos espalda columna cuello',
  counselor:
    'counselors therapists psychologists anxiety stress sadness depression consejeros terapeutas psicólogos psicólogas ansiedad estrés tristeza depresión',
  dentalOffice: 'dentists teeth tooth toothaches dentistas dientes muelas',
  dentist: 'dentists teeth tooth toothaches gums dentistas odontólogos dientes muelas encías',
  dermatology:
    'dermatologists skin rashes itching acne moles eczema dermatólogos dermatólogas piel sarpullidos erupciones ronchas picazón comezón acné lunares',
  family:
    'doctors family colds fevers coughs headaches throats ears allergies checkups médicos familiares cabecera resfriados fiebres tos cabezas gargantas oídos alergias revisión',
  gastroenterology:
    'gastroenterologists stomachs bellies digestion heartburn gastroenterólogos gastroenterólogas estómago barriga digestión acidez',
  gynecology:
    'gynecologists obstetricians OBGYN pregnancy pregnant periods ginecólogos ginecólogas obstetras embarazo embarazada',
  hospital: 'emergency rooms ER emergencias',
  imaging: 'x-rays ultrasounds radiografías rayos ecografías',
  internal: 'internists internistas',
  laboratory: 'blood tests labs análisis sangre',
  nurse: 'nurses enfermeros enfermeras',
  optometry: 'optometrists eyes glasses lenses optometristas oculistas ojos vista lentes anteojos',
  orthodontist: 'orthodontists braces ortodoncistas frenos brackets',
  orthopedics:
    'orthopedists bones joints knees hips shoulders wrists ankles fractures ortopedistas traumatólogos huesos rodillas caderas hombros muñecas tobillos fracturas',
  pediatrics: 'pediatricians children kids babies pediatras niños niñas bebés',
  pharmacy: 'drugstores medicines prescriptions boticas medicamentos medicinas recetas',
  physicalTherapy: 'physiotherapists back sprains muscles fisioterapia fisioterapeutas espalda esguinces músculos',
  psychiatry: 'psychiatrists psiquiatras',
  urgentCare: 'walk-in emergencies cuts burns cortadas quemaduras emergencias',

  // Treatments, by code
  braces: 'braces frenos brackets',
  cleaning: 'teeth tooth dental dientes',
  counseling: 'therapists counseling terapeutas consejería',
  crown: 'teeth tooth dental dientes',
  extraction: 'teeth tooth pulled dientes muelas',
  filling: 'cavities tooth caries muelas',
  lab: 'blood sangre',
  mri: 'magnetic resonance magnética',
  physical: 'checkups chequeos revisión',
  'physical-therapy': 'fisioterapia',
  vaccines: 'vaccines vaccinations shots flu vacunación gripe',
};

const withoutAccents = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f’']/g, '');

const wordsOf = (text: string) =>
  withoutAccents(text)
    .toLowerCase()
    .split(/[^\p{L}\d]+/u)
    .filter(Boolean);

const SMALL_WORDS = new Set(
  wordsOf(`a an and at care doctor dr find for i in my near need of on see that the to visit want who with
    al atención busco cerca con de del doctora dra el en la las los médico mi necesito para por que quiero un una ver visita y`),
);

/** Titles and small words count only where nothing else is said. */
export function meantBy(text: string): string[] {
  const words = wordsOf(text);
  const meant = words.filter((word) => !SMALL_WORDS.has(word));
  return meant.length > 0 ? meant : words;
}

/** The names of a kind of provider or of a treatment, with what people call it. */
export const allWordsFor = (key: string, ...names: string[]) => [...names, everyday[key]].join(' ');

/** Whether everything typed begins a word of the text. */
export function fitsTyped(text: string, typed: string): boolean {
  const own = wordsOf(text);
  return meantBy(typed).every((word) => own.some((each) => each.startsWith(word)));
}

/** A short word has to be the whole one: an arm is no "army". */
const isForm = (own: string, word: string) =>
  own.startsWith(word) && (word.length > 3 || own.length <= word.length + 1);

/** Which words of a question are in the text, by their place. */
export function placesIn(question: string[], text: string): number[] {
  const own = wordsOf(text);
  return question.flatMap((word, place) => (own.some((each) => isForm(each, word)) ? place : []));
}
