import { Claims } from '@core/models';
import { SENSITIVE_PROVIDER_NAME } from '@sdks/claims/contract';

export type Text = [english: string, spanish: string];

export interface Line {
  code: string;
  text: Text;
  charge: number;
  allowed: number;
  /** The member's share of the allowed amount; `coinsurance` is a fraction of what the others leave. What has one counts toward the deductible first. */
  share?: { coinsurance?: number; copay?: number; deductible?: number };
}

/** The care behind one claim. */
export interface Visit {
  daysAgo: number;
  /** The patient's place in the household. */
  who: number;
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
  /** A minor may have had it without the parents. */
  isPrivateToMinor?: boolean;
  /** Further letters about it. */
  letters?: Text[];
}

const { DENTAL, MEDICAL, PHARMACY, VISION } = Claims.ClaimTypeCode;
const { ADJUDICATED, DENIED, PENDING, UNKNOWN } = Claims.ClaimStatusCode;

const line = (
  code: string,
  english: string,
  spanish: string,
  charge: number,
  allowed: number,
  share?: Line['share'],
): Line => ({ allowed, charge, code, share, text: [english, spanish] });
const visit = (
  daysAgo: number,
  who: number,
  kind: Claims.ClaimTypeCode,
  provider: Visit['provider'],
  lines: Line[],
  more?: Partial<Visit>,
): Visit => ({ daysAgo, kind, lines, provider, who, ...more });

const FAMILY: Visit['provider'] = ['Alder Family Medicine', 'Priya Raman'];
const PEDIATRICS: Visit['provider'] = ['Little Oaks Pediatrics', 'Samuel Whitaker'];
const DENTIST: Visit['provider'] = ['Brightwater Dental', 'Hana Kowalski'];
const OPTICIAN: Visit['provider'] = ['Clearfield Eye Care', 'Louis Tran'];
const DRUGSTORE: Visit['provider'] = ['Juniper Street Pharmacy'];

const officeVisit = line('99213', 'Office visit', 'Visita al consultorio', 210, 140, { copay: 35 });
const bloodPanel = line('80053', 'Blood panel', 'Análisis de sangre', 96.5, 42.1, { coinsurance: 0.2 });
const bloodDraw = line('36415', 'Blood draw', 'Extracción de sangre', 24, 9.2, { coinsurance: 0.2 });
const checkup = line('99393', 'Annual checkup', 'Revisión anual', 265, 182);
const fluShot = line('90686', 'Flu vaccine', 'Vacuna contra la gripe', 48, 27.5);
const cleaning = line('D1110', 'Cleaning', 'Limpieza dental', 135, 98);
const eyeExam = line('92014', 'Eye exam', 'Examen de la vista', 160, 105, { copay: 10 });
const statin = line('00378-3952', 'Atorvastatin 20 mg', 'Atorvastatina 20 mg', 64.99, 18.4, { copay: 10 });

export const VISITS: Visit[] = [
  visit(
    4,
    1,
    MEDICAL,
    ['Riverbend Urgent Care', 'Elena Marsh'],
    [line('99203', 'Urgent care visit', 'Consulta de urgencia', 285, 190)],
    { status: PENDING },
  ),
  visit(12, 0, MEDICAL, FAMILY, [officeVisit, bloodPanel, bloodDraw]),
  visit(
    26,
    0,
    MEDICAL,
    ['Summit Imaging Center', 'Owen Castellan'],
    [line('73721', 'MRI of the knee', 'Resonancia magnética de rodilla', 1480, 860)],
    {
      isClinic: true,
      status: DENIED,
      denial: [
        [
          'A17',
          [
            'This service needs approval in advance, and we have no request for it.',
            'Este servicio requiere autorización previa y no tenemos ninguna solicitud.',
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
  visit(41, 2, MEDICAL, PEDIATRICS, [checkup, fluShot], { isPrivateToMinor: true }),
  visit(
    55,
    1,
    MEDICAL,
    [SENSITIVE_PROVIDER_NAME, SENSITIVE_PROVIDER_NAME],
    [line(SENSITIVE_PROVIDER_NAME, SENSITIVE_PROVIDER_NAME, SENSITIVE_PROVIDER_NAME, 180, 120, { copay: 25 })],
  ),
  visit(
    73,
    3,
    MEDICAL,
    ['Valley Mercy Hospital', 'Irene Dubois'],
    [
      line('99283', 'Emergency room visit', 'Consulta en la sala de emergencias', 1840, 1120, {
        coinsurance: 0.2,
        copay: 150,
      }),
      line('73110', 'X-ray of the wrist', 'Radiografía de muñeca', 310, 146, { coinsurance: 0.2 }),
    ],
    { isFacility: true, status: ADJUDICATED },
  ),
  visit(
    96,
    0,
    MEDICAL,
    ['Trailhead Physical Therapy', 'Marcus Bell'],
    [line('97110', 'Physical therapy', 'Fisioterapia', 175, 110, { coinsurance: 0.4 })],
    { isOutOfNetwork: true },
  ),
  visit(
    118,
    0,
    MEDICAL,
    ['Keystone Chiropractic', 'June Abara'],
    [line('98941', 'Spinal adjustment', 'Ajuste de columna', 90, 58, { copay: 20 })],
    { isChiropractic: true },
  ),
  // Providers do not always bill under one spelling of their name.
  visit(150, 1, MEDICAL, ['ALDER FAMILY MEDICINE', 'PRIYA RAMAN'], [officeVisit]),
  visit(235, 0, MEDICAL, ['Northgate Laboratories', 'Tomas Ekdahl'], [bloodPanel], { status: UNKNOWN }),
  visit(320, 3, MEDICAL, PEDIATRICS, [checkup]),
  visit(430, 0, MEDICAL, FAMILY, [officeVisit, fluShot]),
  visit(610, 1, MEDICAL, FAMILY, [officeVisit]),

  // A month's supply, of which five days are left.
  visit(25, 0, PHARMACY, DRUGSTORE, [statin]),
  visit(40, 2, PHARMACY, DRUGSTORE, [
    line('00093-4161', 'Amoxicillin 400 mg', 'Amoxicilina 400 mg', 31.5, 12.75, { copay: 10 }),
  ]),
  visit(
    68,
    1,
    PHARMACY,
    ['NORVIX SPECIALTY PHCY SER LLC'],
    [line('00074-0554', 'Adalimumab 40 mg', 'Adalimumab 40 mg', 3120, 2480, { copay: 75 })],
  ),
  visit(99, 0, PHARMACY, DRUGSTORE, [statin]),

  visit(19, 2, DENTAL, DENTIST, [cleaning, line('D0274', 'Bitewing X-rays', 'Radiografías de mordida', 84, 60)]),
  visit(88, 0, DENTAL, DENTIST, [line('D2392', 'Filling', 'Empaste', 260, 185, { coinsurance: 0.2 })]),
  visit(205, 1, DENTAL, DENTIST, [cleaning]),

  visit(33, 0, VISION, OPTICIAN, [eyeExam, line('V2020', 'Frames', 'Armazón', 220, 150, { copay: 25 })]),
  visit(260, 2, VISION, OPTICIAN, [eyeExam]),

  visit(62, 0, DENTAL, DENTIST, [line('D2740', 'Crown', 'Corona dental', 1150, 900)], {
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
  ...[190, 280, 370, 550, 730, 910, 1060].map((daysAgo) => visit(daysAgo, 0, PHARMACY, DRUGSTORE, [statin])),
];

/** As many medical claims as the app asks for at once, spread over two years. */
export function thousandVisits(): Visit[] {
  const patterns = VISITS.filter(({ kind, who }) => kind === MEDICAL && who === 0);
  return Array.from({ length: 1000 }, (_, index) => patterns[index % patterns.length] ?? [])
    .flat()
    .map((pattern, index) => ({ ...pattern, daysAgo: 12 + Math.floor(index * 0.7) }));
}
