import type { Context } from 'hono';
import { html } from 'hono/html';

import type { ProgramChatHoursResponse } from '@app/features/engagement/endpoints';
import { Business, Engagement } from '@core/models';
import type {
  ChatHoursResponse,
  ChatTopicDTO,
  DisplayProgramDTO,
  ProgramDTO,
  ProgramsV1Response,
  ProgramsV2Response,
  VendorProgramDTO,
} from '@sdks/myhealthdashboard/services/programs/wire';
import type { LarkSession } from '@sdks/myhealthdashboard/services/sso/endpoints';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { flagsOf } from '../../backend/flags';
import { ageOf, type Person } from '../../members';
import { page } from '../../web/page';

const { ProgramID, SsoSubType, VendorCode } = Engagement;

type Words = readonly [english: string, spanish: string];

interface Line {
  days: Words;
  from: string;
  /** Open as long as the telephone line. */
  hasChat?: boolean;
  id: string;
  isFor?: (person: Person) => boolean;
  name: Words;
  phone: string;
  /** In place of the address that the editors have written. */
  staticUrl?: string;
  to: string;
}

const WEEKDAYS: Words = ['Monday-Friday', 'Monday-Friday'];
const EVERY_DAY: Words = ['Monday-Sunday', 'Monday-Sunday'];

/** The plan's own programs, each with a telephone line and perhaps a chat. The app has their texts. */
const LINES: Line[] = [
  {
    hasChat: true,
    days: WEEKDAYS,
    from: '8:00 a.m.',
    id: ProgramID.CONDITION_CARE,
    name: ['Condition Care', 'Cuidado de afecciones'],
    phone: '8005550143',
    to: '8:00 p.m.',
  },
  {
    days: EVERY_DAY,
    from: '12 a.m.',
    id: ProgramID.NURSE_HELP_LINE,
    name: ['24/7 NurseLine', 'Línea de enfermería 24/7'],
    phone: '8005550124',
    to: '12 a.m.',
  },
  {
    hasChat: true,
    days: WEEKDAYS,
    from: '8:30 a.m.',
    id: ProgramID.FUTURE_MOMS,
    isFor: (person) => person.gender === 'F' && ageOf(person) >= 15 && ageOf(person) <= 50,
    name: ['Future Moms', 'Futuras mamás'],
    phone: '8005550166',
    to: '7:00 p.m.',
  },
  {
    days: WEEKDAYS,
    from: '8:00 a.m.',
    id: 'HCP',
    name: ['House Call Program', 'Programa de visitas a domicilio'],
    phone: '8005550181',
    staticUrl: 'https://www.wellhearth.example/visits',
    to: '6:00 p.m.',
  },
  {
    // Whoever is just home from the hospital reaches these nurses.
    days: EVERY_DAY,
    from: '12 a.m.',
    id: ProgramID.CASE_MANAGEMENT,
    name: ['Case Management', 'Administración de casos'],
    phone: '8005550137',
    to: '12 a.m.',
  },
  {
    hasChat: true,
    days: WEEKDAYS,
    from: '8:00 a.m.',
    id: 'CAN',
    name: ['Cancer Care', 'Cuidado del cáncer'],
    phone: '8005550154',
    to: '9:00 p.m.',
  },
];

/** Those without a telephone line of their own. */
const OTHERS: Record<Business, [id: string, name: Words][]> = {
  [Business.COMMERCIAL]: [
    ['PHG', ['Preventive Health Guidelines', 'Guías de salud preventiva']],
    [ProgramID.PELLORA_ONLINE, ['Video Visits', 'Visitas por video']],
    [ProgramID.BREVANT_HEALTH_RISK_ASSESSMENT_PROGRAM_ID, ['Health Check-in', 'Registro de salud']],
  ],
  [Business.TOLVA]: [
    ['PHG', ['Preventive Health Guidelines', 'Guías de salud preventiva']],
    [ProgramID.TRANSPORTATION_SERVICES_BENEFIT, ['Rides to Care', 'Transporte médico']],
    [ProgramID.DENTAL_CARE_BENEFIT, ['Dental Care', 'Cuidado dental']],
  ],
};

/** The well-being coach, an app, a person or both, has a flag of the same name. */
function coachOf({ account }: Call): Line[] {
  const id = ['WBCLARK', 'WBC', 'LARK'].find((flag) => flagsOf(account).includes(flag));
  if (!id) return [];
  return [
    {
      days: WEEKDAYS,
      from: '8:00 a.m.',
      hasChat: id !== 'LARK',
      id,
      name: ['Well-Being Coach', 'Orientación de bienestar'],
      phone: id === 'LARK' ? '' : '8005550171',
      to: '10:00 p.m.',
    },
  ];
}

const linesOf = (call: Call) =>
  [...coachOf(call), ...LINES].filter(({ isFor }) => isFor === undefined || isFor(call.person));

const otherPrograms = ({ business, say }: Call): DisplayProgramDTO[] =>
  OTHERS[business].map(([displayProgramId, name]) => ({ displayProgramId, displayProgramNm: say(...name) }));

function toDisplayProgram(
  { days, from, hasChat = false, id, name, phone, staticUrl, to }: Line,
  call: Call,
): DisplayProgramDTO {
  return {
    channelInquiryProgramCd: id,
    channelInquiryProgramDesc: call.say(...name),
    displayProgramId: id,
    displayProgramNm: call.say(...name),
    hours: {
      regularHoursOfOperation: [{ closeTime: to, openTime: from, scheduleDay: call.say(...days), timeZone: 'ET' }],
    },
    indicators: id === 'HCP' ? { incentiveReward: '$50', incentiveStatus: true, vendorName: 'Wellhearth' } : undefined,
    isChatAvailable: hasChat,
    phone,
    staticUrl,
  };
}

const vendorPrograms = ({ say }: Call): VendorProgramDTO[] => [
  {
    contact: [
      {
        hours_of_operation: [{ closes: '9:00 p.m.', days: 'Monday-Friday', opens: '9:00 a.m.', timezone: 'ET' }],
        phone_num: '8005550119',
      },
    ],
    description: say('Gym visits and classes at a lower price.', 'Gimnasio y clases a menor precio.'),
    hasDetailScreen: true,
    hyperlink_text: say('Find a gym', 'Buscar un gimnasio'),
    image: { ext: '.png', hash: 'moveclub' },
    link: 'https://www.moveclub.example/find',
    programDetails: [
      {
        description: say(
          'One membership for thousands of gyms, with a month to try it.',
          'Una sola membresía para miles de gimnasios, con un mes de prueba.',
        ),
        title: say('What you get', 'Lo que recibe'),
      },
    ],
    title: 'MoveClub',
    type: 'redirect',
    vendorCode: 'MOVECLUB',
    vendorName: 'MoveClub',
  },
  {
    contact: [{ phone_num: '8005550188' }],
    description: say('Spend what you have earned on healthy food.', 'Gaste lo que ganó en comida sana.'),
    image: { ext: '.png', hash: 'benefits-card' },
    link: '{secure_host}/partners/benefits-card',
    title: say('Healthy Benefits Card', 'Tarjeta de beneficios'),
    type: 'SSO',
    vendorCode: VendorCode.NATION_REWARDS,
    vendorName: 'Nation',
  },
];

interface Partner {
  description: Words;
  id: string;
  link: Words;
  subtype: string;
  title: Words;
}

const PARTNERS: Partner[] = [
  {
    description: [
      'A coach in your pocket for your weight, meals and sleep.',
      'Orientación en su bolsillo para su peso, comidas y sueño.',
    ],
    id: ProgramID.WEIGHT_MANAGEMENT_PROGRAM,
    link: ['Open the coaching app', 'Abrir la aplicación de orientación'],
    subtype: SsoSubType.LARK,
    title: ['Weight Management', 'Control de peso'],
  },
  {
    description: [
      'See the care plan that you and your care team have made.',
      'Vea el plan de cuidado que hizo con su equipo.',
    ],
    id: ProgramID.YOUR_CARE_PLAN,
    link: ['See your care plan', 'Ver su plan de cuidado'],
    subtype: SsoSubType.CARE_EVOLUTION,
    title: ['Your Care Plan', 'Su plan de cuidado'],
  },
  {
    description: [
      'Talk to somebody about stress, work or family.',
      'Hable con alguien sobre estrés, trabajo o familia.',
    ],
    id: ProgramID.EMOTIONAL_WELLBEING_RESOURCES,
    link: ['Find support', 'Buscar apoyo'],
    subtype: 'EMOTIONAL_WELLBEING_RESOURCES',
    title: ['Emotional Well-being', 'Bienestar emocional'],
  },
];

/** For those with Medicare. Depending on their plan it is a partner's form or a questionnaire of the app. */
const RISK_FORM: Partner = {
  description: [
    'Tell us once a year how you are, and we plan your care with you.',
    'Cuéntenos una vez al año cómo está y planificaremos su cuidado con usted.',
  ],
  id: ProgramID.HRA_FORM,
  link: ['Open the form', 'Abrir el formulario'],
  subtype: SsoSubType.CARE_EVOLUTION,
  title: ['Health Risk Assessment', 'Evaluación de riesgos de salud'],
};

const partnersOf = ({ account: { traits } }: Call): Partner[] =>
  traits.includes('medicare') || traits.includes('medicareSupplement') ? [...PARTNERS, RISK_FORM] : PARTNERS;

/** What a questionnaire may recommend. */
export const PROGRAM_OFFERS = [ProgramID.WEIGHT_MANAGEMENT_PROGRAM, ProgramID.EMOTIONAL_WELLBEING_RESOURCES];

const toProgram = ({ say }: Call, { description, id, link, subtype, title }: Partner): ProgramDTO => ({
  description: say(...description),
  hasDetailScreen: false,
  id,
  image: `${id.toLowerCase()}.png`,
  imageSource: 'Sem',
  links: [{ ssoType: subtype, text: say(...link), type: 'sso', url: subtype }],
  title: say(...title),
});

const chatsOf = (call: Call) => linesOf(call).filter(({ hasChat }) => hasChat);

const tolvaChats = (call: Call) =>
  chatsOf(call).map(({ days: [scheduledDay], from, id, to }) => ({
    chatHours: { regularHoursOfOperation: [{ closeTime: to, openTime: from, scheduledDay, timeZone: 'ET' }] },
    topicCode: id,
  }));

/** `chatOpen` and `scheduleDesc` are for the message center, which asks about one topic. */
function getChatHours(call: Call): ChatHoursResponse {
  const { business, params, say } = call;
  if (business === Business.TOLVA) return { chatDetails: tolvaChats(call) };
  const scheduleDesc = say(
    'Monday to Friday: 8 a.m. to 8 p.m.; Saturday: 9 a.m. to 1 p.m.',
    'Lunes a viernes: de 8 a. m. a 8 p. m.; Sábado: de 9 a. m. a 1 p. m.',
  );
  const general = { chatOpen: 'N', scheduleDesc };
  const topicsInfo: (ChatTopicDTO & typeof general)[] = chatsOf(call).map(({ from, id, to }) => {
    const [fromHour, fromMeridiem] = from.split(' ');
    const [toHour, toMeridiem] = to.split(' ');
    return {
      ...general,
      additionalInfo: { programCode: id },
      simpleOpenSchedule: [{ fromHour, fromMeridiem, toHour, toMeridiem, weekDaysFlag: true }],
      timeZone: 'ET',
    };
  });
  const onTopic: typeof topicsInfo = [general];
  return { topicsInfo: params.topic ? onTopic : topicsInfo };
}

/** On the Tolva line the list stands alone. */
const getProgramChatHours = (call: Call): ProgramChatHoursResponse =>
  call.business === Business.TOLVA ? tolvaChats(call) : getChatHours(call);

const PARTNER_PAGES: Partial<Record<string, Words>> = {
  'benefits-card': ['Healthy Benefits Card', 'Tarjeta de beneficios'],
  rides: ['Rides to Care', 'Transporte médico'],
};

/** Where a partner greets a member whom the plan has signed on. */
function partnerPage(c: Context) {
  const [title, spanish] = PARTNER_PAGES[c.req.param('partner') ?? ''] ?? [];
  if (!title) return c.notFound();
  return c.html(
    page(
      title,
      html`<p class="card">You are signed on.</p>
        <p class="card" lang="es">${spanish}: usted ha iniciado sesión.</p>`,
    ),
  );
}

export const programs: SandboxFeature = {
  routes: (app) => void app.get('/api/:line/partners/:partner', partnerPage),
  graphql: {
    programs: (call): ProgramsV1Response => ({
      data: {
        programs: {
          displayPrograms: [...linesOf(call).map((line) => toDisplayProgram(line, call)), ...otherPrograms(call)],
          vendorPrograms: vendorPrograms(call),
        },
      },
    }),
    programsv2: (call): ProgramsV2Response => ({
      data: {
        programsv2: { programsv2Response: { programs: partnersOf(call).map((partner) => toProgram(call, partner)) } },
      },
    }),
  },
  operations: {
    GET_CHAT_HOURS: getChatHours,
    GET_CHAT_HOURS_V2: getChatHours,
    GET_PROGRAM_CHAT_HOURS: getProgramChatHours,
    GET_LARK_SESSION: ({ params, person }): LarkSession => ({
      encryptedAppId: btoa(params.appId ?? ''),
      encryptedSession: btoa(`${person.mbrUid}:${Date.now()}`),
    }),
  },
};
