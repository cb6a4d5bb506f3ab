import { Engagement } from '@core/models';
import { GroupOrientation, ValidationType } from '@sdks/engagement/questionnaires/records';

import { ask, type Build, group, note, pickAny, pickOne, type Words, YES_NO } from './builders';
import { categories } from './categories';
import { CONDITIONS, SLEEP, TOBACCO, TOBACCO_QUIT } from './questions';

const Id = Engagement.QuestionnaireID;

interface Entry {
  /** The English label of the option that excludes the others. */
  exclusive?: string;
  footer?: Words;
  headline: Words;
  /** What the landing tells, a line for each part. */
  lines: Words[];
  items: Build[];
  intro: Words;
  /** About prescriptions. */
  isRx?: boolean;
  name: Words;
}

const FREQUENCY = [
  ['NEVER', 'Never', 'Nunca'],
  ['SOME', 'Some days', 'Algunos días'],
  ['MOST', 'Most days', 'Casi todos los días'],
] as const;

const habits: Build[] = [
  pickOne(
    'health',
    ['How would you describe your health?', '¿Cómo describiría su salud?'],
    [
      ['GOOD', 'Good', 'Buena'],
      ['FAIR', 'Fair', 'Regular'],
      ['POOR', 'Poor', 'Mala'],
    ],
  ),
  TOBACCO,
  TOBACCO_QUIT,
  SLEEP,
  CONDITIONS,
  ask('date', 'checkup', ['When was your last checkup?', '¿Cuándo fue su último chequeo?'], { optional: true }),
  pickOne('stress', ['How often do you feel stressed?', '¿Con qué frecuencia siente estrés?'], FREQUENCY),
  ask('text', 'goal', ['What would you like to change first?', '¿Qué le gustaría cambiar primero?'], {
    optional: true,
  }),
];

const safety: Build[] = [
  pickOne('falls', ['Have you fallen in the past year?', '¿Se ha caído en el último año?'], YES_NO),
  ask('decimal', 'falls-count', ['How many times?', '¿Cuántas veces?'], { when: ['falls', 'Y'] }),
  pickAny(
    'help',
    ['What do you need help with at home?', '¿Para qué necesita ayuda en casa?'],
    [
      ['BATH', 'Bathing or dressing', 'Bañarse o vestirse'],
      ['MEALS', 'Preparing meals', 'Preparar la comida'],
      ['MONEY', 'Paying bills', 'Pagar las cuentas'],
      ['NOTHING', 'Nothing', 'Nada'],
    ],
  ),
];

const checkIn = {
  exclusive: 'None of these',
  headline: ['Your health, in a few minutes', 'Su salud, en unos minutos'],
  intro: [
    'Answer a few questions and see what could help you next.',
    'Responda unas preguntas y vea qué podría ayudarle.',
  ],
  items: habits,
  lines: [
    ['Your answers are private.', 'Sus respuestas son privadas.'],
    ['You can stop and go on later.', 'Puede detenerse y continuar después.'],
    ['At the end you get recommendations.', 'Al final recibirá recomendaciones.'],
  ],
  name: ['My Health Check-in', 'Mi registro de salud'],
} satisfies Entry;

const medicare = {
  ...checkIn,
  headline: ['Your yearly health assessment', 'Su evaluación anual de salud'],
  items: [...habits, ...safety],
  name: ['Medicare Health Risk Assessment', 'Evaluación de riesgos de salud de Medicare'],
} satisfies Entry;

export const catalog: Record<Engagement.QuestionnaireID, Entry> = {
  [Id.HEALTH_RISK_ASSESSMENT]: checkIn,
  [Id.INDIVIDUAL_HEALTH_RISK_ASSESSMENT]: { ...checkIn, items: categories },
  [Id.MEDICARE_HEALTH_RISK_ASSESSMENT_37]: medicare,
  [Id.MEDICARE_HEALTH_RISK_ASSESSMENT_259]: medicare,
  [Id.MEDICARE_HEALTH_RISK_ASSESSMENT_944]: medicare,
  [Id.IMPROVE_MY_SMILE]: {
    headline: ['How healthy is your smile?', '¿Qué tan sana está su sonrisa?'],
    intro: ['Check your teeth and gums in a few minutes.', 'Revise sus dientes y encías en unos minutos.'],
    items: [
      pickOne(
        'brush',
        ['How often do you brush your teeth?', '¿Con qué frecuencia se cepilla los dientes?'],
        [
          ['TWICE', 'Twice a day or more', 'Dos veces al día o más'],
          ['ONCE', 'Once a day', 'Una vez al día'],
          ['LESS', 'Less often', 'Con menos frecuencia'],
        ],
      ),
      pickOne('floss', ['How often do you floss?', '¿Con qué frecuencia usa hilo dental?'], FREQUENCY),
      pickOne('gums', ['Do your gums bleed?', '¿Le sangran las encías?'], YES_NO),
      ask('date', 'dentist', ['When did you last see a dentist?', '¿Cuándo fue por última vez al dentista?'], {
        optional: true,
      }),
    ],
    lines: [['It takes four answers.', 'Basta con cuatro respuestas.']],
    name: ['Improve My Smile', 'Mejorar mi sonrisa'],
  },
  [Id.POST_DISCHARGE]: {
    exclusive: 'None of these',
    footer: ['Your answers go to your plan’s nurses.', 'El equipo de enfermería lee sus respuestas.'],
    headline: ['How are you since you came home?', '¿Cómo está desde que volvió a casa?'],
    intro: ['Tell us how you are after your hospital stay.', 'Cuéntenos cómo sigue después del hospital.'],
    items: [
      note('introText', 'welcome-home', [
        'In an emergency, call 911 first. These questions are about the days since you left the hospital.',
        'En una emergencia, llame primero al 911. Estas preguntas son sobre los días desde que salió del hospital.',
      ]),
      group(
        'recovery',
        ['Your recovery', 'Su recuperación'],
        [
          pickOne('better', ['Do you feel better than when you left?', '¿Se siente mejor que al salir?'], YES_NO),
          pickAny(
            'symptoms',
            ['Which of these have you had since?', '¿Cuáles de estos ha tenido desde entonces?'],
            [
              ['FEVER', 'Fever', 'Fiebre'],
              ['PAIN', 'Pain', 'Dolor'],
              ['OTHER', 'Something else', 'Otra cosa', ['What else?', '¿Qué más?']],
              ['NONE', 'None of these', 'Ninguno de estos'],
            ],
          ),
        ],
      ),
      group(
        'medicines',
        ['Your medicines', 'Sus medicamentos'],
        [
          pickOne('new-medicine', ['Were you given new medicines?', '¿Le recetaron medicamentos nuevos?'], YES_NO),
          ask('string', 'which-medicine', ['Which ones?', '¿Cuáles?'], { when: ['new-medicine', 'Y'] }),
        ],
      ),
      group(
        'follow-up',
        ['Your follow-up visit', 'Su visita de seguimiento'],
        [
          pickOne('visit', ['Have you booked a follow-up visit?', '¿Ya programó una visita de seguimiento?'], YES_NO),
          ask('date', 'visit-date', ['When is it?', '¿Cuándo es?'], { when: ['visit', 'Y'] }),
        ],
      ),
      note('closingText', 'next-steps', [
        'A nurse will call you if anything needs attention.',
        'El personal de enfermería le llamará si algo necesita atención.',
      ]),
    ],
    lines: [
      [
        'The hospital told us about your stay. Its claim comes later.',
        'El hospital nos avisó de su estancia. La reclamación llegará más adelante.',
      ],
      ['A nurse reads your answers.', 'El personal de enfermería lee sus respuestas.'],
    ],
    name: ['Post-Discharge Questionnaire', 'Cuestionario posterior al alta'],
  },
  [Id.COMPREHENSIVE_MEDICATION_REVIEW]: {
    headline: ['Get the most out of your medicines', 'Aproveche al máximo sus medicamentos'],
    intro: ['Prepare the talk with your pharmacist.', 'Prepare la conversación con la farmacia.'],
    isRx: true,
    items: [
      group(
        'taking',
        ['Taking your medicines', 'Cómo toma sus medicamentos'],
        [
          pickOne('forget', ['How often do you forget a dose?', '¿Con qué frecuencia olvida una dosis?'], FREQUENCY),
          pickOne(
            'side-effects',
            ['Do you have side effects?', '¿Tiene efectos secundarios?'],
            [
              ['Y', 'Yes', 'Sí', ['Which ones?', '¿Cuáles?']],
              ['N', 'No', 'No'],
            ],
          ),
        ],
      ),
      group(
        'cost',
        ['What they cost', 'Lo que cuestan'],
        [pickOne('skip', ['Do you skip doses because of the cost?', '¿Omite dosis por el costo?'], YES_NO)],
      ),
      group(
        'contact',
        ['Where can the pharmacist reach you?', '¿Dónde puede encontrarle la farmacia?'],
        [
          ask('string', 'email', ['Email address', 'Correo electrónico'], { validation: ValidationType.EMAIL }),
          ask('string', 'mobile', ['Mobile phone', 'Teléfono móvil'], {
            optional: true,
            validation: ValidationType.PHONE,
          }),
        ],
        { orientation: GroupOrientation.VERTICAL },
      ),
    ],
    lines: [['Have your medicines at hand.', 'Tenga a la mano sus medicamentos.']],
    name: ['Comprehensive Medication Review', 'Revisión integral de medicamentos'],
  },
};
