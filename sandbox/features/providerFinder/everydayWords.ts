/*
 * Matches what people type against the names of specialties and treatments, in English or Spanish.
 * allWordsFor joins the formal names with the everyday words under a key, which makes a text that
 * fitsTyped and placesIn can search. Both cut that text up with wordsOf, so its accents, capitals
 * and punctuation make no difference. Kinds and treatment codes share one table, so a code spelled
 * like a kind would share its words; a key without an entry adds none.
 */
import type { KindName } from './directory/kinds';

/** What people call specialties and treatments, or what brings them there. In the plural, so that either form fits. */
const everyday: Partial<Record<KindName | (string & {}), string>> = {
  // Specialties and places
  cardiology:
    'cardiologists heart hearts palpitations chest blood pressure EKG ECG electrocardiograms cardiólogos cardiólogas corazón pecho palpitaciones presión electrocardiogramas',
  chiropractor: 'chiropractors back spine neck quiroprácticos espalda columna cuello',
  counselor:
    'counselors therapists psychologists anxiety anxious stress sadness sad depression consejeros terapeutas psicólogos psicólogas ansiedad ansioso ansiosa estrés tristeza depresión',
  dentalOffice: 'dentists teeth tooth toothaches dentistas dientes muelas',
  dentist: 'dentists teeth tooth toothaches gums dentistas odontólogos dientes muelas encías',
  dermatology:
    'dermatologists skin rashes itching acne moles eczema dermatólogos dermatólogas piel sarpullidos erupciones ronchas picazón comezón acné lunares',
  family:
    'doctors PCP family colds flu fevers coughs headaches throats ears allergies allergy sleep checkups médicos familiares cabecera resfriados gripe fiebres tos cabezas gargantas oídos alergias dormir revisión',
  gastroenterology:
    'gastroenterologists stomachs bellies belly digestion heartburn gastroenterólogos gastroenterólogas estómago barriga digestión acidez',
  gynecology:
    'gynecologists obstetricians OBGYN pregnancy pregnant periods birth control ginecólogos ginecólogas obstetras embarazo embarazada anticonceptivos',
  hospital: 'emergency rooms ER emergencias urgencias',
  imaging:
    'x-rays xrays ultrasounds sonograms scans chest bones density pregnancy radiografías rayos placas ecografías ultrasonidos tórax pecho huesos embarazo',
  internal: 'internists diabetes internistas',
  laboratory: 'blood tests work labs urine análisis exámenes pruebas sangre orina',
  nurse: 'nurses enfermeros enfermeras',
  optometry: 'optometrists eyes exams glasses lenses optometristas oculistas ojos vista exámenes lentes anteojos',
  orthodontist: 'orthodontists braces ortodoncistas frenos brackets',
  orthopedics:
    'orthopedists bones joints knees hips shoulders arms elbows legs wrists hands ankles feet foot fractures ortopedistas traumatólogos huesos rodillas caderas hombros brazos codos piernas muñecas manos tobillos pies fracturas',
  pediatrics: 'pediatricians children kids babies baby pediatras hijos hijas niños niñas bebés',
  pharmacy: 'drugstores medicines prescriptions boticas medicamentos medicinas recetas',
  physicalTherapy: 'physiotherapists back sprains muscles fisioterapia fisioterapeutas espalda esguinces músculos',
  psychiatry: 'psychiatrists psiquiatras',
  urgentCare: 'walk-in emergencies cuts burns cortadas quemaduras emergencias urgencias',

  // Treatments, by code
  braces: 'braces frenos brackets',
  cleaning: 'teeth tooth dental dentists dientes dentistas',
  counseling: 'therapists counseling terapeutas consejería',
  crown: 'teeth tooth dental dientes',
  extraction: 'teeth tooth wisdom pulled dientes muelas juicio',
  filling: 'cavities cavity tooth caries muelas',
  lab: 'blood work urine exámenes pruebas sangre orina',
  mammogram: 'breasts screenings mamas senos',
  mri: 'magnetic resonance CAT brain head spine back neck shoulders knees magnética TAC cerebro cabeza columna espalda cuello hombros rodillas',
  physical: 'checkups chequeos revisión',
  'physical-therapy': 'fisioterapia',
  vaccines: 'vaccines vaccinations shots flu COVID-19 vacunación gripe',
};

/**
 * NFD splits é into e and a combining accent, which the pattern then removes; without that step
 * the two would be one character and the accent would stay. Both forms of apostrophe go too, so
 * Women’s remains one word.
 */
const withoutAccents = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f’']/g, '');

/**
 * COVID-19 becomes covid and 19. The filter matters for text that starts or ends with a separator:
 * "doctor " would otherwise leave an empty string as the word that counts, and an empty string
 * begins every word.
 */
const wordsOf = (text: string) =>
  withoutAccents(text)
    .toLowerCase()
    .split(/[^\p{L}\d]+/u)
    .filter(Boolean);

/**
 * Passed through wordsOf like the input, so médico is stored as medico and is found. Written
 * straight into the set, accented words would not match.
 */
const SMALL_WORDS = new Set(
  wordsOf(`a an and at care doctor dr find for have hurts i in me my near need of on pain see specialist that the to up visit want who with
    al atención busco cerca con contra de del doctora dolor dra duele el en especialista la las los médico mi necesito para por que quiero tengo un una ver visita y`),
);

/** Titles and small words count only where nothing else is said. */
export function meantBy(text: string): string[] {
  // "heart doctor" comes down to heart, while "doctor" alone stays doctor. Empty text gives an
  // empty list.
  const words = wordsOf(text);
  const meant = words.filter((word) => !SMALL_WORDS.has(word));
  return meant.length > 0 ? meant : words;
}

/** The names of a kind of provider or of a treatment, with what people call it. */
export const allWordsFor = (key: string, ...names: string[]) => [...names, everyday[key]].join(' ');

/** Whether everything typed begins a word of the text. */
export function fitsTyped(text: string, typed: string): boolean {
  // Prefixes let a search match while someone is still typing: "kne" fits knees. The words that
  // count must all fit, in whatever order. With nothing typed there is no word to fail, and the
  // answer is true.
  const own = wordsOf(text);
  return meantBy(typed).every((word) => own.some((each) => each.startsWith(word)));
}

/** A short word has to be the whole one: a foot, "pie", is not the skin, "piel". */
const isForm = (own: string, word: string) =>
  word.length > 3 ? own.startsWith(word) : own === word || own === `${word}s`;

/** Which words of a question are in the text, by their place. */
export function placesIn(question: string[], text: string): number[] {
  // Expects question words already in the form meantBy returns, since here accents and capitals
  // are stripped only from the text. For skin and foot against the orthopedics words the result is
  // [1]: the miss flattens away, and foot is at place 1.
  const own = wordsOf(text);
  return question.flatMap((word, place) => (own.some((each) => isForm(each, word)) ? place : []));
}
