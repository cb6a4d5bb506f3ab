import { Business, Claims, MessageCenter, PreventiveCareGuide } from '@core/models';
import type { FileAttachmentDTO, MessageDetailsResponse } from '@sdks/messagecenter/services/wire';

import { timeFromNow } from '../../clock';
import { type Account, COVER_ENDED_DAYS_AGO, fullName, type Person } from '../../members';
import { claimsOnPlan, type DemoClaim, totalOf } from '../claims/claimRecords';
import { MRI_APPROVAL } from '../documents/notices';
import { isDue } from '../preventiveCare';

const { FromType } = MessageCenter;

/** English and Spanish. What a member wrote is the same in both. */
export type Words = [english: string, spanish: string];

export interface Entry {
  body: Words;
  date: string;
  fileAttachments?: FileAttachmentDTO[];
  from: string;
}

export interface Conversation extends Partial<
  Pick<MessageDetailsResponse, 'allowReply' | 'claimNumber' | 'expired' | 'ruleId' | 'umgaNotice'>
> {
  chatTranscript?: boolean;
  deleted?: boolean;
  folder: 'archived' | 'inbox' | 'sent';
  read: boolean;
  /** The member has written in it, so it is listed as sent too. */
  replied?: boolean;
  starred?: boolean;
  subject: Words;
  /** Oldest first. */
  thread: Entry[];
  uid: string;
}

type Draft = Omit<Conversation, 'folder' | 'read' | 'uid'> & Partial<Conversation>;

const LONG_INBOX = 1000;

const entry = (daysAgo: number, from: string, body: Words, ...fileAttachments: FileAttachmentDTO[]): Entry => ({
  body,
  date: timeFromNow(-daysAgo),
  fileAttachments,
  from,
});

const pdf = (name: string, fileSize: number): FileAttachmentDTO => ({
  fileIdentifier: name,
  fileName: `${name}.pdf`,
  fileSize,
  fileType: 'pdf',
});

const welcome = ({ firstName }: Person, daysAgo: number): Draft => ({
  subject: ['Welcome to your plan', 'Le damos la bienvenida a su plan'],
  thread: [
    entry(daysAgo, FromType.MEMBER_SERVICES, [
      `<p>Hello ${firstName},</p><p>Here is how to <b>get started</b>:</p><ul><li>Keep your ID card at hand.</li><li>Choose a doctor.</li><li>Book your yearly checkup.</li></ul>`,
      `<p>Hola, ${firstName}:</p><p>Así puede <b>empezar</b>:</p><ul><li>Tenga su tarjeta a mano.</li><li>Elija un médico.</li><li>Programe su chequeo anual.</li></ul>`,
    ]),
  ],
});

const addressChange = (person: Person): Draft => ({
  folder: 'sent',
  subject: ['Change of address', 'Cambio de dirección'],
  thread: [
    entry(21, fullName(person), [
      'We have moved. Is our new address on file?',
      'Nos mudamos. ¿Ya tienen nuestra nueva dirección?',
    ]),
  ],
});

const healthNews: () => Draft = () => ({
  folder: 'archived',
  subject: ['Flu shots are here', 'Ya llegó la vacuna contra la gripe'],
  thread: [
    entry(75, FromType.RHI, [
      'Your flu shot costs you nothing at any network pharmacy.',
      'Su vacuna contra la gripe no tiene costo en las farmacias de la red.',
    ]),
  ],
});

const dependentForms: Draft = {
  starred: true,
  subject: ['Forms for your new dependent', 'Formularios para su nuevo dependiente'],
  thread: [
    entry(
      12,
      FromType.MEMBER_SERVICES,
      [
        'Please fill in both forms and mail them within 30 days.',
        'Llene ambos formularios y envíelos por correo en un plazo de 30 días.',
      ],
      pdf('EN-100', 212_400),
      pdf('EN-220', 96_100),
    ),
  ],
};

function aboutClaim(person: Person, claim: DemoClaim): Draft {
  const { id, provider } = claim;
  const { firstName } = person;
  const share = `$${totalOf([claim]).mbrResponsibilityAmt.toFixed(2)}`;
  return {
    allowReply: true,
    claimNumber: id,
    read: false,
    subject: ['Your question about a claim', 'Su pregunta sobre una reclamación'],
    thread: [
      entry(3, fullName(person), [
        `Why was I billed twice for my visit to ${provider[0]}?`,
        `¿Por qué me cobraron dos veces la consulta en ${provider[0]}?`,
      ]),
      entry(
        0,
        FromType.MEMBER_SERVICES,
        [
          `Hello ${firstName},\n\nThe visit was sent to us with the wrong code. We have corrected it, and your share is ${share}. You can pay amounts < $500 online.\n\nYour new statement is attached.`,
          `Hola, ${firstName}:\n\nLa consulta nos llegó con un código equivocado. Ya lo corregimos y su parte es ${share}. Puede pagar en línea las cantidades < $500.\n\nAdjuntamos su nuevo estado de cuenta.`,
        ],
        pdf(`EOB-${id}`, 48_200),
      ),
    ],
  };
}

const isOfficeVisit = ({ isOutOfNetwork, lines, status }: DemoClaim) =>
  status === Claims.ClaimStatusCode.APPROVED &&
  !isOutOfNetwork &&
  lines.some(({ benefit }) => benefit === 'primary-care');

const authorization: () => Draft = () => ({
  read: false,
  subject: ['A decision on your authorization', 'Una decisión sobre su autorización'],
  thread: [
    entry(1, FromType.MEMBER_SERVICES, [
      'Your MRI is approved for care from today on. The letter has the details.',
      'Su resonancia está aprobada para la atención a partir de hoy. La carta tiene los detalles.',
    ]),
  ],
  umgaNotice: { fileId: MRI_APPROVAL },
});

const flu: () => Draft = () => ({
  read: false,
  ruleId: 'PREV-104',
  subject: ['Time for your flu shot', 'Es hora de vacunarse contra la gripe'],
  thread: [
    entry(4, FromType.CARE_GAPS, [
      'It has been more than a year since your last flu shot. Your plan covers it in full.',
      'Ha pasado más de un año desde su última vacuna contra la gripe. Su plan la cubre por completo.',
    ]),
  ],
});

interface Concerns {
  /** An office visit that was billed twice. */
  claim?: DemoClaim;
  hasDependents: boolean;
  hasMri: boolean;
  needsFluShot: boolean;
}

const commercial = (person: Person, { claim, hasDependents, hasMri, needsFluShot }: Concerns): Draft[] => [
  ...(claim ? [aboutClaim(person, claim)] : []),
  ...(hasMri ? [authorization()] : []),
  ...(needsFluShot ? [flu()] : []),
  ...(hasDependents ? [dependentForms] : []),
  {
    expired: true,
    subject: ['Premium payment received', 'Recibimos el pago de su prima'],
    thread: [
      entry(130, FromType.MEMBER_SERVICES, [
        'Your payment has arrived and your account is up to date.',
        'Su pago llegó y su cuenta está al día.',
      ]),
    ],
  },
  welcome(person, 340),
  {
    chatTranscript: true,
    subject: ['Chat about your deductible', 'Chat sobre su deducible'],
    thread: [
      entry(33, FromType.CHAT_TRANSCRIPT, [
        `${person.firstName}: When does my deductible start over?\nAgent: On the first day of your plan year.`,
        `${person.firstName}: ¿Cuándo se reinicia mi deducible?\nAgente: El primer día del año de su plan.`,
      ]),
    ],
  },
  addressChange(person),
  healthNews(),
];

const fluShotDue = ({ firstName }: Person): Draft => ({
  read: false,
  subject: [`A flu shot is due for ${firstName}`, `A ${firstName} le toca la vacuna contra la gripe`],
  thread: [
    entry(6, FromType.CARE_GAPS, [
      'It costs you nothing at your doctor’s or at any pharmacy in your network.',
      'No tiene costo con su médico ni en las farmacias de su red.',
    ]),
  ],
});

export const RIDE = 'TR-55120';

const tolva = (person: Person, needsFluShot: boolean): Draft[] => [
  {
    allowReply: true,
    read: false,
    subject: ['Your ride is booked', 'Su transporte está reservado'],
    thread: [
      entry(
        0,
        FromType.MEMBER_SERVICES,
        [
          `Hello ${person.firstName},\n\nYour driver will pick you up 45 minutes before your visit. The details are attached.`,
          `Hola, ${person.firstName}:\n\nPasarán a recogerle 45 minutos antes de su cita. Adjuntamos los detalles.`,
        ],
        pdf(RIDE, 31_800),
      ),
    ],
  },
  ...(needsFluShot ? [fluShotDue(person)] : []),
  welcome(person, 200),
  addressChange(person),
  healthNews(),
];

const weeklyTip = (week: number): Draft => ({
  subject: [`Wellness tip no. ${week + 1}`, `Consejo de bienestar n.º ${week + 1}`],
  thread: [
    entry(14 + week * 2, FromType.RHI, [
      'A ten-minute walk after a meal helps your heart.',
      'Caminar diez minutos después de comer ayuda a su corazón.',
    ]),
  ],
});

const isInInbox = ({ chatTranscript, folder }: Draft) => !folder && !chatTranscript;

const isFromCover = ({ date }: Entry) => date < timeFromNow(-COVER_ENDED_DAYS_AGO);

function draftsOf(account: Account, person: Person): Draft[] {
  const { business, dependents, traits } = account;
  if (traits.includes('firstVisit')) return [{ ...welcome(person, 0), read: false }];
  const claims = claimsOnPlan(account).filter(({ patient }) => patient.mbrUid === person.mbrUid);
  const needsFluShot = isDue({ account, person }, PreventiveCareGuide.ServiceCode.FLU);
  const drafts =
    business === Business.TOLVA
      ? tolva(person, needsFluShot)
      : commercial(person, {
          claim: claims.find(isOfficeVisit),
          hasDependents: dependents.length > 0,
          hasMri: claims.some(({ lines }) => lines.some(({ benefit }) => benefit === 'mri')),
          needsFluShot,
        });
  if (traits.includes('inactive')) return drafts.filter(({ thread }) => thread.every(isFromCover));
  if (!traits.includes('multiContract')) return drafts;
  // Someone who has never cleared out his inbox.
  return [
    ...drafts,
    ...Array.from({ length: LONG_INBOX - drafts.filter(isInInbox).length }, (_, week) => weeklyTip(week)),
  ];
}

export function demoConversations(account: Account, person: Person): Conversation[] {
  return draftsOf(account, person).map((draft, index) => ({
    folder: 'inbox',
    read: true,
    uid: `message-${index + 1}`,
    ...draft,
  }));
}
