import type { Translate } from '@core/content';
import { AppUrl, Engagement, PlanCode, TolvaStateCode } from '@core/models';
import type {
  CancerCmsContent,
  DocumentLink,
  PhgCmsContent,
  ProgramCmsEntry,
  ProgramsCmsContent,
  StudentPvoCmsContent,
} from '@sdks/engagement/documents/types/programs';

const { ProgramID, SsoSubType, SsoType } = Engagement;

const picturesOf = (programId: string) => ({
  largeImage: `programs/${programId}-large.png`,
  programId,
  smallImage: `programs/${programId}.png`,
});

/** Pages of the plan's own programs. Between them they have a link of each kind, and each kind of variant. */
function ownPrograms(t: Translate): ProgramCmsEntry[] {
  const [cost, whatItIs] = [t('Cost', 'Costo'), t('What it is', 'En qué consiste')];
  const free = { description: t('Free for members.', 'Gratis para los miembros.'), title: cost };
  return [
    {
      ...picturesOf(ProgramID.CASE_MANAGEMENT),
      description: t(
        'A nurse who helps you arrange your care.',
        'Personal de enfermería que le ayuda a organizar su atención.',
      ),
      details: [
        {
          bulletList: [
            t('Help when you come home from the hospital', 'Ayuda al volver a casa del hospital'),
            t('Help to understand tests and treatments', 'Ayuda para entender pruebas y tratamientos'),
            t('Support for those who care for you', 'Apoyo para quienes le cuidan'),
          ],
          description: t(
            'A nurse who helps you arrange your care.',
            'Personal de enfermería que le ayuda a organizar su atención.',
          ),
          title: whatItIs,
        },
        { description: t('Nothing: it is part of your plan.', 'Nada: es parte de su plan.'), title: cost },
      ],
      ssoLinks: [
        {
          additionalParams: { email: 'care-managers@tavrin.example' },
          lnkText: t('Write to a care manager', 'Escribir a quien coordina su atención'),
          ssoType: SsoType.EmailLink,
          url: 'care-managers@tavrin.example',
        },
      ],
      type: 'cms',
    },
    {
      ...picturesOf(ProgramID.HEALTH_RISK_SCREENER),
      description: t('Care that keeps you from getting sick.', 'Atención que evita que se enferme.'),
      details: [
        {
          bulletList: [
            t('Yearly checkups', 'Chequeos anuales'),
            t('Vaccines', 'Vacunas'),
            t('Screenings for your age', 'Exámenes de detección para su edad'),
          ],
          description: t('Care that keeps you from getting sick.', 'Atención que evita que se enferme.'),
          title: whatItIs,
        },
        {
          description: t(
            'Most of it is free with a doctor in your plan.',
            'Casi todo es gratis con un médico de su plan.',
          ),
          title: cost,
        },
      ],
      type: 'cms',
    },
    {
      ...picturesOf(ProgramID.CONDITION_CARE),
      description: t(
        'A nurse of your own, by phone or chat.',
        'Atención de enfermería para usted, por teléfono o chat.',
      ),
      details: [
        {
          bulletList: [
            t('Asthma', 'Asma'),
            t('Diabetes', 'Diabetes'),
            t('Heart disease', 'Enfermedades del corazón'),
            t('Kidney disease', 'Enfermedades de los riñones'),
          ],
          description: t(
            'A nurse helps you live well with a long-term condition, such as:',
            'El personal de enfermería le ayuda a vivir bien con una afección crónica, como:',
          ),
          title: whatItIs,
        },
        free,
        {
          note: t('Members in Texas need no referral.', 'Los miembros de Texas no necesitan un referido.'),
          stateLob: [TolvaStateCode.TX],
        },
      ],
      ssoLinks: [
        {
          lnkText: t('See Your Care Options', 'Ver sus opciones de atención'),
          ssoType: SsoType.AppLink,
          url: AppUrl.CARE_LANDING,
        },
      ],
      stateDescription: {
        [TolvaStateCode.TX]: t(
          'Help for members in Texas who live with a long-term condition.',
          'Ayuda para los miembros de Texas que viven con una afección crónica.',
        ),
      },
      type: 'cms',
    },
    {
      ...picturesOf(ProgramID.FUTURE_MOMS),
      description: t(
        'Support from the first weeks until after the birth.',
        'Apoyo desde las primeras semanas hasta después del parto.',
      ),
      details: [
        {
          bulletList: [
            t('Calls with a nurse while you are pregnant', 'Llamadas de enfermería durante el embarazo'),
            t('A book for each stage', 'Un libro para cada etapa'),
            t('Help with feeding your baby', 'Ayuda para alimentar a su bebé'),
          ],
          description: t(
            'Support from the first weeks until after the birth.',
            'Apoyo desde las primeras semanas hasta después del parto.',
          ),
          title: whatItIs,
        },
        free,
      ],
      ssoLinks: [
        {
          lnkText: t('Read the book', 'Leer el libro'),
          planCodeUrl: { [PlanCode.TXMCD_STAR]: 'https://www.tavrin.example/texas-star/future-moms' },
          ssoType: SsoType.StaticLink,
          url: 'https://www.tavrin.example/future-moms',
        },
      ],
      type: 'cms',
    },
    {
      ...picturesOf(ProgramID.NURSE_HELP_LINE),
      description: t(
        'A registered nurse answers your questions, day and night, and tells you where to go for care.',
        'Personal de enfermería titulado responde sus preguntas, de día y de noche, y le dice adónde ir.',
      ),
      details: [
        {
          description: t(
            'A registered nurse answers your questions, day and night, and tells you where to go for care.',
            'Personal de enfermería titulado responde sus preguntas, de día y de noche, y le dice adónde ir.',
          ),
          title: whatItIs,
        },
      ],
      ssoLinks: [
        {
          additionalParams: { phone: '8005550124' },
          lnkText: t('Call a nurse', 'Llamar a enfermería'),
          ssoType: SsoType.CallLink,
          url: 'tel:8005550124',
        },
      ],
      type: 'cms',
    },
    {
      ...picturesOf('HCP'),
      description: t('A health check in your own home.', 'Un chequeo de salud en su propia casa.'),
      details: [
        {
          description: t(
            'A doctor or nurse of {VENDOR_NAME_PLACEHOLDER} visits you at home, looks at your health and your medicines, and tells your own doctor what they found.',
            'Personal médico o de enfermería de {VENDOR_NAME_PLACEHOLDER} le visita en casa, revisa su salud y sus medicamentos, e informa a su médico.',
          ),
          title: whatItIs,
        },
        { description: t('The visit is free.', 'La visita es gratis.'), title: cost },
        {
          description: t(
            'You get {INCENTIVE_REWARD_PLACEHOLDER} for it.',
            'Además, recibe {INCENTIVE_REWARD_PLACEHOLDER}.',
          ),
          title: 'Cost2',
        },
      ],
      dynamicDescription: t(
        'A health check in your own home, and {INCENTIVE_REWARD_PLACEHOLDER} for you.',
        'Un chequeo de salud en su propia casa, y {INCENTIVE_REWARD_PLACEHOLDER} para usted.',
      ),
      ssoLinks: [
        {
          lnkText: t('Plan a visit', 'Planear una visita'),
          ssoType: SsoType.StaticLink,
          url: 'https://www.tavrin.example/house-calls',
        },
      ],
      type: 'cms',
    },
  ];
}

const openCoach = (t: Translate, displayProgId: string): DocumentLink => ({
  additionalParams: { displayProgId },
  lnkText: t('Open the coaching app', 'Abrir la aplicación de orientación'),
  ssoSubType: SsoSubType.LARK,
  ssoType: SsoType.SSO,
  url: 'lark',
});

/** An app, a person, or both. */
function coaches(t: Translate): ProgramCmsEntry[] {
  const person = t('Talk to a coach by phone or chat.', 'Orientación personal por teléfono o chat.');
  const app = t('A coach in your pocket, day and night.', 'Orientación en su bolsillo, de día y de noche.');
  const page = (programId: string, description: string, ssoLinks?: DocumentLink[]): ProgramCmsEntry => ({
    ...picturesOf(programId),
    description,
    details: [
      {
        bulletList: [
          t('Eat better', 'Comer mejor'),
          t('Sleep well', 'Dormir bien'),
          t('Quit tobacco', 'Dejar el tabaco'),
        ],
        description: t('Set a goal, and have somebody at your side.', 'Póngase una meta, y tenga a alguien a su lado.'),
        title: t('What it is', 'En qué consiste'),
      },
    ],
    ssoLinks,
    title: t('Well-Being Coach', 'Orientación de bienestar'),
    type: 'cms',
  });
  return [
    page('LARK', app, [openCoach(t, 'LARK')]),
    page('WBC', person),
    page('WBCLARK', `${person} ${app}`, [openCoach(t, 'WBCLARK')]),
  ];
}

function otherPrograms(t: Translate): ProgramCmsEntry[] {
  const inApp = (url: string): DocumentLink[] => [
    { lnkText: t('Learn More', 'Más información'), ssoType: SsoType.AppLink, url },
  ];
  return [
    {
      ...picturesOf('CAN'),
      description: t(
        'Answers and support for people with cancer and those close to them.',
        'Respuestas y apoyo para personas con cáncer y sus seres queridos.',
      ),
      ssoLinks: inApp('engagement/cancerProgram'),
      title: t('Cancer Care', 'Cuidado del cáncer'),
      type: 'custom',
    },
    {
      ...picturesOf('PHG'),
      description: t('The checkups that are right for your age.', 'Los chequeos adecuados para su edad.'),
      ssoLinks: inApp('engagement/preventiveHealthGuidelines'),
      title: t('Preventive Health Guidelines', 'Guías de salud preventiva'),
      type: 'custom',
    },
    {
      ...picturesOf(ProgramID.PELLORA_ONLINE),
      description: t('See a doctor by video, day and night.', 'Vea a un médico por video, de día y de noche.'),
      details: [
        {
          description: t(
            'A doctor looks at you and your symptoms by video, and can send a prescription to your pharmacy.',
            'Un médico le ve y evalúa sus síntomas por video, y puede enviar una receta a su farmacia.',
          ),
          infoList: [
            {
              header: t('Good to know', 'Es bueno saberlo'),
              infoItems: [
                {
                  description: t('What a visit costs with your plan', 'Cuánto cuesta una visita con su plan'),
                  linkType: 'pdf',
                  ssoType: SsoType.StaticLink,
                  title: t('Prices', 'Precios'),
                  url: 'https://www.tavrin.example/video-visits/prices.pdf',
                },
              ],
            },
          ],
          title: t('What it is', 'En qué consiste'),
        },
      ],
      ssoLinks: [
        { lnkText: t('Start a Visit', 'Iniciar una visita'), ssoType: SsoType.AppLink, url: ProgramID.PELLORA_ONLINE },
      ],
      title: t('Video Visits', 'Visitas por video'),
      type: 'cms',
    },
    {
      ...picturesOf(ProgramID.TRANSPORTATION_SERVICES_BENEFIT),
      description: t('A ride to your doctor and back, free.', 'Transporte gratis al médico y de regreso.'),
      details: [
        {
          description: t('Book it two days before your visit.', 'Resérvelo dos días antes de su visita.'),
          title: t('How it works', 'Cómo funciona'),
        },
      ],
      ssoLinks: [
        {
          description: t('The rides are run by a partner.', 'Un socio ofrece los viajes.'),
          displayLink: true,
          lnkText: t('Book a ride online', 'Reservar un viaje en línea'),
          ssoType: SsoType.SSO,
          url: '{secure_host}/partners/rides',
        },
      ],
      title: t('Rides to Care', 'Transporte médico'),
      type: 'cms',
    },
    {
      ...picturesOf(ProgramID.DENTAL_CARE_BENEFIT),
      description: t('Two free cleanings a year.', 'Dos limpiezas gratis al año.'),
      details: [],
      title: t('Dental Care', 'Cuidado dental'),
      type: 'cms',
    },
    {
      ...picturesOf(ProgramID.BREVANT_HEALTH_RISK_ASSESSMENT_PROGRAM_ID),
      description: t('A few questions about how you live.', 'Algunas preguntas sobre su estilo de vida.'),
      title: t('Health Check-in', 'Registro de salud'),
      type: 'custom',
    },
  ];
}

export const programs = (t: Translate): ProgramsCmsContent => ({
  hours: {
    available247: t('24 hours a day, 7 days a week', 'Las 24 horas del día, los 7 días de la semana'),
  },
  programs: [...ownPrograms(t), ...coaches(t), ...otherPrograms(t)],
  vendorProgramSso: {
    additionalParams: {},
    ssoSubType: 'vendorSso',
    ssoType: SsoType.SSO,
    url: '{secure_host}/partners/benefits-card',
  },
});

const kinds = (t: Translate) => [
  [t('Breast cancer', 'Cáncer de mama'), 'breast'] as const,
  [t('Colon cancer', 'Cáncer de colon'), 'colon'] as const,
  [t('Lung cancer', 'Cáncer de pulmón'), 'lung'] as const,
  [t('Prostate cancer', 'Cáncer de próstata'), 'prostate'] as const,
];

export const cancer = (t: Translate): CancerCmsContent => ({
  cancerMenu: {
    filterList: kinds(t).map(([label]) => ({ label })),
    selectorTitle: { header: t('Choose a kind of cancer', 'Elija un tipo de cáncer') },
  },
  links: kinds(t).map(([lnkText, page]) => ({
    lnkText,
    ssoType: SsoType.StaticLink,
    url: `https://www.tavrin.example/cancer/${page}`,
  })),
});

export const preventiveHealthGuidelines = (t: Translate): PhgCmsContent => ({
  ageRanges: [
    t('18 to 29 years', '18 a 29 años'),
    t('30 to 49 years', '30 a 49 años'),
    t('50 to 64 years', '50 a 64 años'),
    t('65 years and older', '65 años o más'),
  ],
});

export const studentTelehealth = (t: Translate): StudentPvoCmsContent => ({
  default: {
    labels: {
      analytics: {
        cancelBtn: { mobile: 'Programs - Student Video Visit - Cancel Button' },
        continueBtn: { mobile: 'Programs - Student Video Visit - Continue Button' },
      },
      cancelBtn: t('Cancel', 'Cancelar'),
      continueBtn: t('Continue', 'Continuar'),
      description: t(
        'Your school may have a health center that costs you nothing. Ask there first.',
        'Es posible que su escuela tenga un centro de salud gratuito. Pregunte allí primero.',
      ),
      header: t('Are you a student?', '¿Es estudiante?'),
    },
  },
});
