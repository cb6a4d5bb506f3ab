/*
 * Builds the wording for program pages in English and Spanish: the general labels of a detail
 * page, and the content of each of the plan's own programs. The content is a map from program id
 * to a list of titled blocks, with optional bullets and an optional footnote. The longer entries
 * for two programs are made by their own functions, and the rest are written in the map itself.
 * programsTexts runs them all with the translate function it is given, so the texts of every
 * program are built on each call, not just those of the one on screen.
 */
import type { Translate } from '@core/content';
import { Engagement } from '@core/models';

import type { ProgramDetailContent } from '../services/programs/types';

/**
 * Most entries of the details map take their key from here. HCP is the exception: it is written as
 * a plain key, so a search for uses of ProgramID will not find it.
 */
const { ProgramID } = Engagement;

/**
 * The details array sets the order of the blocks, with the explanation before the cost. The cost
 * block has no bullets, and it leaves the field out instead of passing an empty list. The return
 * type makes the compiler check this shape here, close to the text, and not only where the map is
 * put together.
 */
const caseManagement = (t: Translate): ProgramDetailContent => ({
  details: [
    {
      bullets: [
        t('Help when you come home from the hospital', 'Ayuda al volver a casa del hospital'),
        t('Help to understand tests and treatments', 'Ayuda para entender pruebas y tratamientos'),
        t('Support for those who care for you', 'Apoyo para quienes le cuidan'),
      ],
      description: t(
        'A nurse who helps you arrange your care.',
        'Personal de enfermería que le ayuda a organizar su atención.',
      ),
      title: t('What it is', 'En qué consiste'),
    },
    { description: t('Nothing: it is part of your plan.', 'Nada: es parte de su plan.'), title: t('Cost', 'Costo') },
  ],
});

/**
 * The details map files this content under HEALTH_RISK_SCREENER, so that id, not the name of this
 * function, is what leads to it. The cost text says "most", which leaves room for care that is not
 * free; keep that limit in both languages when rewording.
 */
const preventiveHealth = (t: Translate): ProgramDetailContent => ({
  details: [
    {
      bullets: [
        t('Yearly checkups', 'Chequeos anuales'),
        t('Vaccines', 'Vacunas'),
        t('Screenings for your age', 'Exámenes de detección para su edad'),
      ],
      description: t('Care that keeps you from getting sick.', 'Atención que evita que se enferme.'),
      title: t('What it is', 'En qué consiste'),
    },
    {
      description: t('Most of it is free with a doctor in your plan.', 'Casi todo es gratis con un médico de su plan.'),
      title: t('Cost', 'Costo'),
    },
  ],
});

/** The detail pages of the plan's own programs, by program id. */
const details = (t: Translate): Partial<Record<string, ProgramDetailContent>> => ({
  [ProgramID.CASE_MANAGEMENT]: caseManagement(t),
  [ProgramID.HEALTH_RISK_SCREENER]: preventiveHealth(t),
  [ProgramID.CONDITION_CARE]: {
    details: [
      {
        bullets: [
          t('Asthma', 'Asma'),
          t('Diabetes', 'Diabetes'),
          t('Heart disease', 'Enfermedades del corazón'),
          t('Kidney disease', 'Enfermedades de los riñones'),
        ],
        description: t(
          'A nurse helps you live well with a long-term condition, such as:',
          'El personal de enfermería le ayuda a vivir bien con una afección crónica, como:',
        ),
        title: t('What it is', 'En qué consiste'),
      },
      { description: t('Free for members.', 'Gratis para los miembros.'), title: t('Cost', 'Costo') },
    ],
  },
  [ProgramID.FUTURE_MOMS]: {
    details: [
      {
        bullets: [
          t('Calls with a nurse while you are pregnant', 'Llamadas de enfermería durante el embarazo'),
          t('A book for each stage', 'Un libro para cada etapa'),
          t('Help with feeding your baby', 'Ayuda para alimentar a su bebé'),
        ],
        description: t(
          'Support from the first weeks until after the birth.',
          'Apoyo desde las primeras semanas hasta después del parto.',
        ),
        title: t('What it is', 'En qué consiste'),
      },
      { description: t('Free for members.', 'Gratis para los miembros.'), title: t('Cost', 'Costo') },
    ],
  },
  [ProgramID.NURSE_HELP_LINE]: {
    details: [
      {
        description: t(
          'A registered nurse answers your questions, day and night, and tells you where to go for care.',
          'Personal de enfermería titulado responde sus preguntas, de día y de noche, y le dice adónde ir.',
        ),
        title: t('What it is', 'En qué consiste'),
      },
    ],
    footNote: t('In an emergency call 911.', 'En una emergencia, llame al 911.'),
  },
  HCP: {
    details: [
      {
        description: t(
          'A doctor or nurse of {VENDOR_NAME_PLACEHOLDER} visits you at home, looks at your health and your medicines, and tells your own doctor what they found.',
          'Personal médico o de enfermería de {VENDOR_NAME_PLACEHOLDER} le visita en casa, revisa su salud y sus medicamentos, e informa a su médico.',
        ),
        title: t('What it is', 'En qué consiste'),
      },
      { description: t('The visit is free.', 'La visita es gratis.'), title: t('Cost', 'Costo') },
      {
        description: t(
          'You get {INCENTIVE_REWARD_PLACEHOLDER} for it.',
          'Además, recibe {INCENTIVE_REWARD_PLACEHOLDER}.',
        ),
        title: 'Cost2',
      },
    ],
  },
});

/**
 * The programs map is partial, so looking up an id without an entry gives undefined, and a reader
 * has to cope with that. The word in "to" carries its own spaces, so that two values can be joined
 * directly: Monday and Friday give "Monday to Friday", or "lunes a viernes". Trimming it would run
 * the words together. The days are keyed by their English names in both languages; only the values
 * change, and in Spanish they are lower case, as that language writes them.
 */
export const programsTexts = (t: Translate) => ({
  programDetail: {
    allDay: t('24 hours a day', 'Las 24 horas'),
    call: t('Call us', 'Llámenos'),
    chat: t('Chat with us', 'Chatee con nosotros'),
    days: {
      Friday: t('Friday', 'viernes'),
      Monday: t('Monday', 'lunes'),
      Saturday: t('Saturday', 'sábado'),
      Sunday: t('Sunday', 'domingo'),
      Thursday: t('Thursday', 'jueves'),
      Tuesday: t('Tuesday', 'martes'),
      Wednesday: t('Wednesday', 'miércoles'),
    },
    header: t('Program', 'Programa'),
    open: t('Open', 'Abrir'),
    startChat: t('Start a chat', 'Iniciar un chat'),
    to: t(' to ', ' a '),
  },
  programs: details(t),
  vendorProgramDetail: { contact: t('Contact', 'Contacto'), open: t('Open', 'Abrir') },
});
