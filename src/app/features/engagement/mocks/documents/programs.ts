import type { Translate } from '@core/content';
import { AppUrl, Engagement } from '@core/models';
import type {
  CancerCmsContent,
  DocumentLink,
  PhgCmsContent,
  ProgramCmsEntry,
  ProgramsCmsContent,
  StudentPvoCmsContent,
} from '@sdks/engagement/documents/types/programs';
import { programsTexts } from '@sdks/myhealthdashboard/content/programs';

const { ProgramID, SsoType } = Engagement;

/** The detail pages that both generations of screens share, and one link of each kind among them. */
function ownPrograms(t: Translate): ProgramCmsEntry[] {
  const { programs: pages } = programsTexts(t);
  const links: Partial<Record<string, DocumentLink[]>> = {
    [ProgramID.CASE_MANAGEMENT]: [
      {
        additionalParams: { email: 'care-managers@tavrin.example' },
        lnkText: t('Write to a care manager', 'Escribir a un administrador de atención'),
        ssoType: SsoType.EmailLink,
        url: 'care-managers@tavrin.example',
      },
    ],
    [ProgramID.CONDITION_CARE]: [
      { lnkText: t('Chat With Us', 'Chatear con nosotros'), ssoType: SsoType.ChatLink, url: AppUrl.CHATBOT },
    ],
    [ProgramID.FUTURE_MOMS]: [
      {
        lnkText: t('Read the book', 'Leer el libro'),
        ssoType: SsoType.StaticLink,
        url: 'https://www.tavrin.example/future-moms',
      },
    ],
    [ProgramID.NURSE_HELP_LINE]: [
      {
        additionalParams: { phone: '8005550124' },
        lnkText: t('Call a nurse', 'Llamar a un enfermero'),
        ssoType: SsoType.CallLink,
        url: 'tel:8005550124',
      },
    ],
  };
  return Object.entries(pages).flatMap(([programId, page]) =>
    page
      ? {
          description: page.details?.[0]?.description,
          details: page.details?.map(({ bullets, ...section }) => ({ ...section, bulletList: bullets })),
          largeImage: `programs/${programId}-large.png`,
          programId,
          smallImage: `programs/${programId}.png`,
          ssoLinks: links[programId],
          type: 'cms' as const,
        }
      : [],
  );
}

export const programs = (t: Translate): ProgramsCmsContent => ({
  hours: {
    available247: t('24 hours a day, 7 days a week', 'Las 24 horas del día, los 7 días de la semana'),
    closed: t('Closed', 'Cerrado'),
    days: {
      Friday: t('Friday', 'Viernes'),
      Monday: t('Monday', 'Lunes'),
      Saturday: t('Saturday', 'Sábado'),
      Sunday: t('Sunday', 'Domingo'),
      Thursday: t('Thursday', 'Jueves'),
      Tuesday: t('Tuesday', 'Martes'),
      Wednesday: t('Wednesday', 'Miércoles'),
    },
    to: t('to', 'a'),
  },
  programs: [
    ...ownPrograms(t),
    {
      description: t(
        'Answers and support for people with cancer and those close to them.',
        'Respuestas y apoyo para personas con cáncer y sus seres queridos.',
      ),
      programId: 'CAN',
      smallImage: 'programs/cancer.png',
      ssoLinks: [
        {
          lnkText: t('Learn More', 'Más información'),
          ssoType: SsoType.AppLink,
          url: 'engagement/cancerProgram',
        },
      ],
      title: t('Cancer Care', 'Cuidado del cáncer'),
      type: 'custom',
    },
    {
      description: t('See a doctor by video, day and night.', 'Vea a un médico por video, de día y de noche.'),
      programId: ProgramID.PELLORA_ONLINE,
      smallImage: 'programs/video-visits.png',
      ssoLinks: [
        { lnkText: t('Start a Visit', 'Iniciar una visita'), ssoType: SsoType.AppLink, url: ProgramID.PELLORA_ONLINE },
      ],
      title: t('Video Visits', 'Visitas por video'),
      type: 'custom',
    },
  ],
  vendorProgramSso: {
    additionalParams: {},
    ssoSubType: 'vendorSso',
    ssoType: SsoType.SSO,
    url: '{secure_host}/programs/vendor',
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
  patientSafetyTips: [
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
  ],
  patientSafetyTitle: t('Patient Safety', 'Seguridad del paciente'),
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
