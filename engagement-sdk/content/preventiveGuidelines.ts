import type { Translate } from '@core/content';

/** Advice for those whom it names: everyone, unless it says otherwise. */
export interface PreventiveGuideline {
  /** From and, if given, up to this age. */
  ages?: [from: number, to?: number];
  bulletList?: string[];
  description: string;
  footnote?: string;
  gender?: string;
  title: string;
}

const screenings = (t: Translate): PreventiveGuideline[] => [
  {
    bulletList: [t('Blood pressure', 'Presión arterial'), t('Weight', 'Peso'), t('Mood', 'Estado de ánimo')],
    description: t('Once a year your doctor checks:', 'Una vez al año, su médico revisa:'),
    title: t('Yearly checkup', 'Chequeo anual'),
  },
  {
    ages: [40],
    description: t('Every two years from the age of 40 on.', 'Cada dos años a partir de los 40.'),
    footnote: t('Earlier if it runs in your family.', 'Antes, si hay casos en su familia.'),
    gender: 'Female',
    title: t('Mammogram', 'Mamografía'),
  },
  {
    ages: [50],
    description: t('Talk with your doctor about this test.', 'Hable con su médico sobre este examen.'),
    gender: 'Male',
    title: t('Prostate screening', 'Detección de cáncer de próstata'),
  },
  {
    ages: [45],
    description: t('Every ten years from the age of 45 on.', 'Cada diez años a partir de los 45.'),
    title: t('Colonoscopy', 'Colonoscopia'),
  },
];

const vaccines = (t: Translate): PreventiveGuideline[] => [
  { description: t('Every fall.', 'Cada otoño.'), title: t('Flu', 'Gripe') },
  { ages: [50], description: t('Two doses.', 'Dos dosis.'), title: t('Shingles', 'Herpes zóster') },
];

const safetyTips = (t: Translate) => [
  {
    code: 'MEDICINES',
    description: t('Keep a list, and bring it along', 'Haga una lista y llévela consigo'),
    text: t(
      'Write down every medicine, vitamin and herb that you take, with the dose. Show the list to each doctor and pharmacist.',
      'Anote cada medicamento, vitamina y hierba que toma, con la dosis. Muestre la lista a cada médico y farmacéutico.',
    ),
    title: t('Your medicines', 'Sus medicamentos'),
  },
  {
    code: 'HOSPITAL',
    description: t('Questions before you go home', 'Preguntas antes de volver a casa'),
    text: t(
      'Ask what to take, what to watch for, whom to call and when your next visit is. Have somebody with you who listens too.',
      'Pregunte qué debe tomar, a qué debe estar atento, a quién llamar y cuándo es su próxima visita. Pida a alguien que escuche con usted.',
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

const pregnancy = (t: Translate): PreventiveGuideline => ({
  ages: [18, 49],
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
  title: t('Care that keeps you well', 'Atención que le mantiene sano'),
});
