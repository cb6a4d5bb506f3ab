/*
 * Builds the preventive care advice in the language of the given t: screenings and vaccines as
 * titled groups, and beside them the safety tips and the advice for pregnancy. An entry carries
 * its audience as data, in ages and gender, so that a reader can filter the list, while conditions
 * such as smoking or overweight are stated only in the text. The data and the sentence therefore
 * describe the same rule twice, and a changed age has to be changed in both. Nothing is filtered
 * here; the lists hold the advice for everybody.
 */
import type { Translate } from '@core/content';

/** Advice for those whom it names: everyone, unless it says otherwise. */
export interface PreventiveGuideline {
  /** From and, if given, up to this age. */
  ages?: [from: number, to?: number];
  /**
   * Points that belong to the description, which may lead into them with a colon, as the yearly
   * checkup does, so they are shown after it and in this order.
   */
  bulletList?: string[];
  description: string;
  /**
   * Exceptions to the main rule, often for people outside the ages, such as an earlier start when
   * a disease runs in the family. A filter by age alone hides the footnote from just those people.
   */
  footnote?: string;
  /**
   * 'Female' or 'Male' in both languages, since it is compared and not shown through t. The type
   * is a plain string, so a misspelling compiles and the entry then matches nobody.
   */
  gender?: string;
  /**
   * Not unique: the two entries for cervical cancer have the same title and differ in their ages,
   * so the title alone cannot serve as a key.
   */
  title: string;
}

/**
 * Typed as a tuple because t(...EARLIER) spreads it into separate arguments, which TypeScript
 * refuses for a plain string array of unknown length. The order has to be that of t: English, then
 * Spanish.
 */
const EARLIER: [english: string, spanish: string] = [
  'Earlier if it runs in your family.',
  'Antes, si hay casos en su familia.',
];

/**
 * Both ends of a range count. Cervical screening is split so that the ranges meet without a gap or
 * an overlap: at 29 the entry [21, 29] applies with a Pap test every three years, at 30 the entry
 * [30, 65] with the choice of an HPV test. If one limit moves, the other has to follow.
 */
const cancerScreenings = (t: Translate): PreventiveGuideline[] => [
  {
    ages: [21, 29],
    description: t(
      'From the age of 21 on, a Pap test every three years.',
      'A partir de los 21 años, una prueba de Papanicolaou cada tres años.',
    ),
    gender: 'Female',
    title: t('Cervical cancer screening', 'Detección del cáncer de cuello uterino'),
  },
  {
    ages: [30, 65],
    description: t(
      'An HPV test every five years, or a Pap test every three years.',
      'Una prueba de VPH cada cinco años o una de Papanicolaou cada tres.',
    ),
    footnote: t(
      'After 65 you can stop if your last tests were normal. Ask your doctor.',
      'Después de los 65 puede dejar de hacerlas si las últimas fueron normales. Consulte a su médico.',
    ),
    gender: 'Female',
    title: t('Cervical cancer screening', 'Detección del cáncer de cuello uterino'),
  },
  {
    ages: [40, 74],
    description: t('Every two years from 40 to 74.', 'Cada dos años, de los 40 a los 74.'),
    footnote: t(...EARLIER),
    gender: 'Female',
    title: t('Mammogram', 'Mamografía'),
  },
  {
    ages: [45, 75],
    description: t(
      'From 45 to 75: a colonoscopy every ten years, or a stool test every year.',
      'De los 45 a los 75: una colonoscopia cada diez años o un análisis de heces cada año.',
    ),
    footnote: t(...EARLIER),
    title: t('Colorectal cancer screening', 'Detección del cáncer colorrectal'),
  },
  {
    ages: [50, 80],
    description: t(
      'From 50 to 80: a low-dose CT scan every year, if you smoked a pack a day for 20 years and still smoke or quit within the last 15.',
      'De los 50 a los 80: una tomografía de baja dosis cada año, si fumó una cajetilla al día durante 20 años y aún fuma o lo dejó en los últimos 15.',
    ),
    title: t('Lung cancer screening', 'Detección del cáncer de pulmón'),
  },
  {
    ages: [55, 69],
    description: t(
      'From 55 to 69, talk with your doctor about whether this test is right for you.',
      'De los 55 a los 69, hable con su médico sobre si este examen le conviene.',
    ),
    footnote: t(
      'Talk about it earlier if you are Black or if it runs in your family.',
      'Hable de ello antes si es una persona negra o si hay casos en su familia.',
    ),
    gender: 'Male',
    title: t('Prostate screening', 'Detección de cáncer de próstata'),
  },
];

/**
 * The cancer screenings are spread in after the checkup, so the result is one flat list in display
 * order. Entries without ages or gender, such as cholesterol, are for everyone. For a man of 70
 * the data leave seven entries: checkup, colorectal, lung, cholesterol, diabetes, infections and
 * aneurysm; the prostate entry ends at 69. An upper limit that is left out means no end, so [65]
 * for osteoporosis still covers a woman of 90.
 */
const screenings = (t: Translate): PreventiveGuideline[] => [
  {
    bulletList: [t('Blood pressure', 'Presión arterial'), t('Weight', 'Peso'), t('Mood', 'Estado de ánimo')],
    description: t('Once a year your doctor checks:', 'Una vez al año, su médico revisa:'),
    title: t('Yearly checkup', 'Chequeo anual'),
  },
  ...cancerScreenings(t),
  {
    description: t('Every four to six years.', 'Cada cuatro a seis años.'),
    footnote: t(
      'More often with diabetes, heart disease or high cholesterol.',
      'Con más frecuencia si tiene diabetes, una enfermedad del corazón o colesterol alto.',
    ),
    title: t('Cholesterol', 'Colesterol'),
  },
  {
    ages: [35, 70],
    description: t(
      'Every three years from 35 to 70 if you are overweight.',
      'Cada tres años, de los 35 a los 70, si tiene sobrepeso.',
    ),
    title: 'Diabetes',
  },
  {
    description: t(
      'Get tested for HIV and hepatitis B and C at least once.',
      'Hágase al menos una vez las pruebas de VIH y de hepatitis B y C.',
    ),
    title: t('Infections', 'Infecciones'),
  },
  {
    ages: [18, 24],
    description: t(
      'Every year until 24 if you are sexually active. After that, if your doctor advises it.',
      'Cada año hasta los 24 si tiene relaciones sexuales. Después, si su médico lo aconseja.',
    ),
    gender: 'Female',
    title: t('Chlamydia and gonorrhea', 'Clamidia y gonorrea'),
  },
  {
    ages: [65],
    description: t('A bone density test from the age of 65 on.', 'Una densitometría ósea a partir de los 65.'),
    footnote: t(
      'After menopause, earlier if your doctor advises it.',
      'Después de la menopausia, antes si su médico lo aconseja.',
    ),
    gender: 'Female',
    title: 'Osteoporosis',
  },
  {
    ages: [65, 75],
    description: t(
      'One ultrasound of the main artery in your belly, from 65 to 75, if you have ever smoked.',
      'Una ecografía de la arteria principal del abdomen, de los 65 a los 75, si alguna vez fumó.',
    ),
    gender: 'Male',
    title: t('Abdominal aneurysm', 'Aneurisma abdominal'),
  },
];

/**
 * The ages are the widest range in which the advice can apply, and the text narrows it. RSV is the
 * clearest case: most people need it from 75 on, but it begins at 50 because heart or lung disease
 * brings it forward, and [75] would hide it from them. At 55 each vaccine here applies by age
 * except HPV, which ends at 26.
 */
const vaccines = (t: Translate): PreventiveGuideline[] => [
  { description: t('Every fall.', 'Cada otoño.'), title: t('Flu', 'Gripe') },
  {
    description: t(
      'Ask your doctor or pharmacist about this season’s vaccine.',
      'Pregunte a su médico o en la farmacia por la vacuna de esta temporada.',
    ),
    title: 'COVID-19',
  },
  {
    description: t('A booster every ten years.', 'Un refuerzo cada diez años.'),
    title: t('Tetanus, diphtheria and whooping cough', 'Tétanos, difteria y tos ferina'),
  },
  {
    ages: [18, 26],
    description: t(
      'Two or three doses by the age of 26, if you have not had them.',
      'Dos o tres dosis hasta los 26 años, si aún no las recibió.',
    ),
    title: t('HPV', 'VPH'),
  },
  {
    ages: [18, 59],
    description: t('Two or three doses, if you have not had them.', 'Dos o tres dosis, si aún no las recibió.'),
    title: 'Hepatitis B',
  },
  { ages: [50], description: t('Two doses.', 'Dos dosis.'), title: t('Shingles', 'Herpes zóster') },
  {
    ages: [50],
    description: t('Once from the age of 50 on.', 'Una vez a partir de los 50.'),
    footnote: t(
      'Earlier if you smoke or have diabetes, or heart or lung disease.',
      'Antes, si fuma o tiene diabetes o una enfermedad del corazón o de los pulmones.',
    ),
    title: t('Pneumonia', 'Neumonía'),
  },
  {
    ages: [50],
    description: t(
      'Once from the age of 75 on, or from 50 with heart or lung disease.',
      'Una vez a partir de los 75, o de los 50 con una enfermedad del corazón o de los pulmones.',
    ),
    title: t('RSV', 'VSR'),
  },
];

/**
 * These tips have no ages or gender and are meant for everyone, so they have a shape of their own.
 * The code is the same in both languages and identifies a tip where the translated title cannot;
 * the description is a short teaser and text is the full advice.
 */
const safetyTips = (t: Translate) => [
  {
    code: 'MEDICINES',
    description: t('Keep a list, and bring it along', 'Haga una lista y llévela consigo'),
    text: t(
      'Write down every medicine, vitamin and herb that you take, with the dose. Show the list to each doctor and pharmacist.',
      'Anote cada medicamento, vitamina y hierba que toma, con la dosis. Muestre la lista a cada médico y en la farmacia.',
    ),
    title: t('Your medicines', 'Sus medicamentos'),
  },
  {
    code: 'HOSPITAL',
    description: t('Questions before you go home', 'Preguntas antes de volver a casa'),
    text: t(
      'Ask what to take, what to watch for, whom to call and when your next visit is. Have somebody with you who listens too.',
      'Pregunte qué debe tomar, qué señales debe vigilar, a quién llamar y cuándo es su próxima visita. Pida a alguien que escuche con usted.',
    ),
    title: t('A hospital stay', 'Una estancia en el hospital'),
  },
  {
    code: 'TESTS',
    description: t('No news is not always good news', 'Sin noticias no siempre es buena noticia'),
    text: t(
      'When you have had a test, ask when the result will be there. If you hear nothing by then, call.',
      'Si le hicieron un examen, pregunte cuándo estará el resultado. Si para entonces no sabe nada, llame.',
    ),
    title: t('Test results', 'Resultados de exámenes'),
  },
];

/**
 * A single entry outside the two lists, because neither ages nor gender can express being
 * pregnant: a filter on [18, 49] and 'Female' would show it to every woman of that age. The
 * condition is stated in the title, and the weeks in the bullets are weeks of pregnancy, not ages.
 */
const pregnancy = (t: Translate): PreventiveGuideline => ({
  ages: [18, 49],
  bulletList: [
    t('Blood pressure: at each visit', 'Presión arterial: en cada visita'),
    t('Diabetes test: weeks 24 to 28', 'Prueba de diabetes: semanas 24 a 28'),
    t('Whooping cough vaccine: weeks 27 to 36', 'Vacuna contra la tos ferina: semanas 27 a 36'),
  ],
  description: t(
    'See your doctor in the first eight weeks, and take folic acid.',
    'Vea a su médico en las primeras ocho semanas, y tome ácido fólico.',
  ),
  gender: 'Female',
  title: t('If you are pregnant', 'Si está embarazada'),
});

/** The advice of the preventive health guidelines. The editors publish only the age ranges to choose from. */
export const preventiveGuidelines = (t: Translate) => ({
  guidelines: [
    { items: screenings(t), title: t('Screenings', 'Exámenes de detección') },
    { items: vaccines(t), title: t('Vaccines', 'Vacunas') },
  ],
  patientSafetyTips: safetyTips(t),
  patientSafetyTitle: t('Patient Safety', 'Seguridad del paciente'),
  pregnant: pregnancy(t),
  summary: t(
    'Most of this care is free with a doctor in your plan.',
    'Casi toda esta atención es gratis con un médico de su plan.',
  ),
  title: t('Care that keeps you well', 'Atención que cuida su salud'),
});
