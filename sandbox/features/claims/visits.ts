import { EXAM_DAYS_AGO } from '@app/features/engagement/mocks/rewards';
import { Claims } from '@core/models';
import { DRUG_COPAYS, dentalServices, hasOwnCost, medicalServices } from '@sdks/benefits/mocks/catalog';
import { EYE_EXAM_COPAY } from '@sdks/benefits/mocks/vision';
import { SENSITIVE_PROVIDER_NAME } from '@sdks/claims/contract';

export type Text = [english: string, spanish: string];

export interface Line {
  code: string;
  text: Text;
  charge: number;
  allowed: number;
  /** The benefit that covers it. */
  benefit?: string;
  /** Of a medicine: how much was handed over, and for how many days. */
  fill?: { days: number; quantity: number };
  /** The member's share of the allowed amount; `coinsurance` is a fraction of what the others leave. What has one counts toward the deductible first. */
  share?: { coinsurance?: number; copay?: number; deductible?: number };
}

/** The patient's place among the household's adults or its children. */
export type Patient = 'adult' | 'child' | 'secondAdult' | 'secondChild';

/** The care behind one claim. */
export interface Visit {
  daysAgo: number;
  who: Patient;
  kind: Claims.ClaimTypeCode;
  provider: [organization: string, professional?: string];
  lines: Line[];
  status?: Claims.ClaimStatusCode;
  denial?: [code: string, text: Text][];
  isChiropractic?: boolean;
  isFacility?: boolean;
  /** Billed by a clinic rather than a doctor. */
  isClinic?: boolean;
  isOutOfNetwork?: boolean;
  /** The provider has agreed not to bill the member for it. */
  isWrittenOff?: boolean;
  /** A minor may have had it without the parents. */
  isPrivateToMinor?: boolean;
  /** Further letters about it. */
  letters?: Text[];
}

const { DENTAL, MEDICAL, PHARMACY, VISION } = Claims.ClaimTypeCode;
const { ADJUDICATED, DENIED, PENDING, UNKNOWN } = Claims.ClaimStatusCode;

const BENEFITS = [medicalServices, dentalServices].flatMap((servicesOf) => servicesOf((english) => english));

/** What the member pays, as the benefits say. Preventive care is free. */
function shareOf(benefit?: string, isOutOfNetwork = false): Line['share'] {
  if (!benefit) return undefined;
  const service = BENEFITS.find(({ id }) => id === benefit);
  if (!service) throw new Error(`No benefit is called ${benefit}`);
  const isOutside = hasOwnCost(service, isOutOfNetwork ? 'OON' : 'INN');
  if (!isOutside && service.copay !== undefined) return { copay: service.copay };
  const percent = isOutside ? service.outOfNetwork : service.coinsurance;
  return percent ? { coinsurance: percent / 100 } : undefined;
}

const line = (
  code: string,
  english: string,
  spanish: string,
  charge: number,
  allowed: number,
  cover?: Line['share'] | string,
): Line => ({
  allowed,
  charge,
  code,
  text: [english, spanish],
  ...(typeof cover === 'string' ? { benefit: cover } : { share: cover }),
});
const visit = (
  daysAgo: number,
  who: Patient,
  kind: Claims.ClaimTypeCode,
  provider: Visit['provider'],
  lines: Line[],
  more?: Partial<Visit>,
): Visit => ({
  daysAgo,
  kind,
  lines: lines.map((each) => ({ ...each, share: each.share ?? shareOf(each.benefit, more?.isOutOfNetwork) })),
  provider,
  who,
  ...more,
});

const FAMILY: Visit['provider'] = ['Alder Family Medicine', 'Priya Raman'];
const PEDIATRICS: Visit['provider'] = ['Little Oaks Pediatrics', 'Samuel Whitaker'];
const DENTIST: Visit['provider'] = ['Brightwater Dental', 'Hana Kowalski'];
const OPTICIAN: Visit['provider'] = ['Clearfield Eye Care', 'Louis Tran'];
const DRUGSTORE: Visit['provider'] = ['Juniper Street Pharmacy'];
const THERAPY = 'Trailhead Physical Therapy';

const officeVisit = line('99213', 'Office visit', 'Visita al consultorio', 210, 140, 'primary-care');
const bloodPanel = line('80053', 'Blood panel', 'Análisis de sangre', 96.5, 42.1, 'lab');
const bloodDraw = line('36415', 'Blood draw', 'Extracción de sangre', 24, 9.2, 'lab');
const checkup = line('99393', 'Annual checkup', 'Revisión anual', 265, 182, 'physical');
const physical = { ...checkup, code: '99396' };
const fluShot = line('90686', 'Flu vaccine', 'Vacuna contra la gripe', 48, 27.5, 'vaccines');
const cleaning = line('D1110', 'Cleaning', 'Limpieza dental', 135, 98, 'cleaning');
const eyeExam: Line = {
  ...line('92014', 'Eye exam', 'Examen de la vista', 160, 105, { copay: EYE_EXAM_COPAY }),
  benefit: 'exam',
};
const frames: Line = { ...line('V2020', 'Frames', 'Armazón', 150, 150, {}), benefit: 'frames' };
const statin: Line = {
  ...line('00378-3952', 'Atorvastatin 20 mg', 'Atorvastatina 20 mg', 64.99, 18.4, { copay: DRUG_COPAYS.generic }),
  fill: { days: 30, quantity: 30 },
};
const statinForThreeMonths: Line = {
  ...line('00378-3952', 'Atorvastatin 20 mg', 'Atorvastatina 20 mg', 194.97, 55.2, { copay: 3 * DRUG_COPAYS.generic }),
  fill: { days: 90, quantity: 90 },
};
/** Two a day. */
const antibiotic: Line = {
  ...line('00093-4161', 'Amoxicillin 400 mg', 'Amoxicilina 400 mg', 31.5, 12.75, { copay: DRUG_COPAYS.generic }),
  fill: { days: 10, quantity: 20 },
};
/** An injection every other week. */
const biologic: Line = {
  ...line('00074-0554', 'Adalimumab 40 mg', 'Adalimumab 40 mg', 3120, 2480, { copay: DRUG_COPAYS.specialty }),
  fill: { days: 28, quantity: 2 },
};

export const VISITS: Visit[] = [
  visit(
    4,
    'secondAdult',
    MEDICAL,
    ['Riverbend Urgent Care'],
    [line('99203', 'Urgent care visit', 'Consulta de urgencia', 285, 190, 'urgent-care')],
    { status: PENDING },
  ),
  visit(12, 'adult', MEDICAL, FAMILY, [officeVisit, bloodPanel, bloodDraw]),
  visit(
    26,
    'adult',
    MEDICAL,
    ['Summit Imaging Center'],
    [line('73721', 'MRI of the knee', 'Resonancia magnética de rodilla', 1480, 860, 'mri')],
    {
      isClinic: true,
      isWrittenOff: true,
      status: DENIED,
      denial: [
        [
          'A17',
          [
            'This service needs approval in advance, and we had no request for it.',
            'Este servicio requiere autorización previa y no teníamos ninguna solicitud.',
          ],
        ],
        [
          'R04',
          [
            'We asked your provider for your medical records and haven’t received them.',
            'Le pedimos su historia clínica a su proveedor y no la hemos recibido.',
          ],
        ],
      ],
    },
  ),
  visit(41, 'child', MEDICAL, PEDIATRICS, [checkup, fluShot], { isPrivateToMinor: true }),
  visit(
    55,
    'secondAdult',
    MEDICAL,
    [SENSITIVE_PROVIDER_NAME, SENSITIVE_PROVIDER_NAME],
    [line(SENSITIVE_PROVIDER_NAME, SENSITIVE_PROVIDER_NAME, SENSITIVE_PROVIDER_NAME, 180, 120, 'counseling')],
  ),
  visit(
    73,
    'secondChild',
    MEDICAL,
    ['Valley Mercy Hospital', 'Irene Dubois'],
    [
      line('99283', 'Emergency room visit', 'Consulta en la sala de emergencias', 1840, 1120, 'emergency-room'),
      line('73110', 'X-ray of the wrist', 'Radiografía de muñeca', 310, 146, 'hospital-stay'),
      line('25600', 'Care of the broken wrist', 'Atención de la fractura de muñeca', 1390, 970, 'hospital-stay'),
    ],
    { isFacility: true, status: ADJUDICATED },
  ),
  visit(
    96,
    'adult',
    MEDICAL,
    [THERAPY, 'Marcus Bell'],
    [line('97110', 'Physical therapy', 'Fisioterapia', 175, 110, 'physical-therapy')],
    { isOutOfNetwork: true },
  ),
  visit(
    118,
    'adult',
    MEDICAL,
    [THERAPY, 'Nadia Ferris'],
    [line('98941', 'Spinal adjustment', 'Ajuste de columna', 90, 58, 'chiropractic')],
    { isChiropractic: true },
  ),
  // Providers do not always bill under one spelling of their name.
  visit(150, 'secondAdult', MEDICAL, ['ALDER FAMILY MEDICINE', 'PRIYA RAMAN'], [officeVisit]),
  visit(235, 'adult', MEDICAL, ['Northgate Laboratories'], [bloodPanel], { status: UNKNOWN }),
  visit(320, 'secondChild', MEDICAL, PEDIATRICS, [checkup]),
  visit(430, 'adult', MEDICAL, FAMILY, [officeVisit, fluShot]),
  visit(610, 'secondAdult', MEDICAL, FAMILY, [officeVisit]),

  // A month's supply, of which five days are left.
  visit(25, 'adult', PHARMACY, DRUGSTORE, [statin]),
  visit(40, 'child', PHARMACY, DRUGSTORE, [antibiotic]),
  visit(68, 'adult', PHARMACY, ['NORVIX SPECIALTY PHCY SER LLC'], [biologic]),
  visit(99, 'adult', PHARMACY, DRUGSTORE, [statinForThreeMonths]),

  visit(19, 'child', DENTAL, DENTIST, [
    cleaning,
    line('D0274', 'Bitewing X-rays', 'Radiografías de mordida', 84, 60, 'dental-x-ray'),
  ]),
  visit(88, 'adult', DENTAL, DENTIST, [line('D2392', 'Filling', 'Empaste', 260, 185, 'filling')]),
  visit(205, 'secondAdult', DENTAL, DENTIST, [cleaning]),

  visit(33, 'adult', VISION, OPTICIAN, [eyeExam, frames]),
  visit(260, 'child', VISION, OPTICIAN, [eyeExam]),

  visit(62, 'adult', DENTAL, DENTIST, [line('D2740', 'Crown', 'Corona dental', 1150, 900, 'crown')], {
    status: DENIED,
    denial: [
      [
        'D08',
        ['We need X-rays that show why the crown is needed.', 'Necesitamos radiografías que justifiquen la corona.'],
      ],
    ],
    letters: [
      ['We need your X-rays', 'Necesitamos sus radiografías'],
      ['How to appeal', 'Cómo apelar'],
    ],
  }),
  ...[190, 280, 370, 550, 730, 910, 1060].map((daysAgo) =>
    visit(daysAgo, 'adult', PHARMACY, DRUGSTORE, [statinForThreeMonths]),
  ),
  visit(EXAM_DAYS_AGO, 'adult', MEDICAL, FAMILY, [physical]),
  visit(8, 'adult', DENTAL, DENTIST, [cleaning], { status: PENDING }),
];

const isPreventive = ({ lines }: Visit) =>
  lines.some(({ benefit }) => benefit === 'physical' || benefit === 'vaccines');

/** As many medical claims as the app asks for at once, spread over two years. */
export function thousandVisits(): Visit[] {
  const patterns = VISITS.filter((each) => each.kind === MEDICAL && each.who === 'adult' && !isPreventive(each));
  // What the plan covers in full or in part has a limit; the rest must not come to a fortune.
  const covered = patterns.filter(({ isOutOfNetwork, status }) => !isOutOfNetwork && status !== DENIED);
  return [...patterns, ...Array.from({ length: 1000 - patterns.length }, (_, index) => covered[index % covered.length])]
    .flatMap((pattern) => pattern ?? [])
    .map((pattern, index) => ({ ...pattern, daysAgo: 12 + Math.floor(index * 0.7) }));
}
