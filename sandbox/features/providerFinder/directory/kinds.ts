/*
 * Catalogues the kinds of provider and the specialty categories they fall under. A row of the
 * table joins a category code, a care type, a provider type and a taxonomy code with English and
 * Spanish names, and its key becomes a KindName that other modules store instead of the row.
 * Readers look a row up in kinds, or go through fieldOf when the field of care matters: there a
 * lead takes the place of the kind, so a group led by dermatology falls under category 41 and not
 * 25.
 */
import { ProviderFinder } from '@core/models';

const { ProviderTypeCode: Type } = ProviderFinder;

/**
 * The order is fixed because callers spread the pair into a function that takes the English text
 * first, then the Spanish.
 */
type Names = readonly [english: string, spanish: string];

/** The specialty categories, by code. The last two are arranged outside the provider search. */
export const categories: Record<string, Names> = {
  '25': ['Primary Care', 'Atención primaria'],
  '28': ['Hospitals', 'Hospitales'],
  '40': ['Heart and Vascular', 'Corazón y circulación'],
  '41': ['Skin Health', 'Salud de la piel'],
  '42': ['Women’s Health', 'Salud de la mujer'],
  '43': ['Bones and Joints', 'Huesos y articulaciones'],
  '44': ['Digestive Health', 'Salud digestiva'],
  '45': ['Behavioral Health', 'Salud conductual'],
  '46': ['Therapy and Rehabilitation', 'Terapia y rehabilitación'],
  '50': ['Eye Care', 'Atención de la vista'],
  '60': ['Dental Care', 'Atención dental'],
  '70': ['Laboratories and Imaging', 'Laboratorios e imágenes'],
  '80': ['Pharmacies', 'Farmacias'],
  '219': ['Retail Health Clinics', 'Clínicas en tiendas'],
  '237': ['Urgent Care Centers', 'Centros de atención de urgencia'],
  '252': ['Medical Transportation', 'Transporte médico'],
  '33': ['Health Care Programs', 'Programas de atención médica'],
};

interface Kind {
  careType: 'DENTAL' | 'MEDICAL' | 'PHARMACY' | 'VISION';
  /**
   * Has to be a key of categories. The compiler takes any string here, and categoryName in
   * filters.ts names an unknown code Other.
   */
  category: string;
  names: Names;
  /** The provider can be a member's primary doctor. */
  pcp?: boolean;
  /**
   * Serves as the option code of the taxonomy filter, where options are merged by code, so two
   * kinds with one taxonomy would show as a single option.
   */
  taxonomy: string;
  /** A person's; without one it is a place. */
  title?: string;
  /**
   * Taken from the kind itself even when a lead is set, so a group led by dermatology still counts
   * as a medical group.
   */
  type: ProviderFinder.ProviderTypeCode;
}

/**
 * Rows spread this first and then state what differs, since later properties win: nurse ends with
 * the title NP, counselor with LPC and its own type. The const assertion keeps 'MEDICAL' a
 * literal; widened to string, it would not satisfy careType.
 */
const doctor = { careType: 'MEDICAL', title: 'MD', type: Type.DOCTOR_PROFESSIONAL } as const;
/**
 * Leaves out the type, which varies among places, so a row that forgets its own fails to compile.
 */
const facility = { careType: 'MEDICAL' } as const;

/**
 * Checked with satisfies and not annotated, so each row is tested against Kind while the keys stay
 * literal for KindName. With a Record<string, Kind> annotation, KindName would be plain string and
 * misspelled kinds would pass.
 */
const table = {
  family: {
    ...doctor,
    category: '25',
    names: ['Family Medicine', 'Medicina familiar'],
    pcp: true,
    taxonomy: '207Q00000X',
  },
  internal: {
    ...doctor,
    category: '25',
    names: ['Internal Medicine', 'Medicina interna'],
    pcp: true,
    taxonomy: '207R00000X',
  },
  pediatrics: { ...doctor, category: '25', names: ['Pediatrics', 'Pediatría'], pcp: true, taxonomy: '208000000X' },
  nurse: {
    ...doctor,
    category: '25',
    names: ['Family Nurse Practitioner', 'Enfermería familiar'],
    pcp: true,
    taxonomy: '363LF0000X',
    title: 'NP',
  },
  cardiology: { ...doctor, category: '40', names: ['Cardiology', 'Cardiología'], taxonomy: '207RC0000X' },
  dermatology: { ...doctor, category: '41', names: ['Dermatology', 'Dermatología'], taxonomy: '207N00000X' },
  gynecology: {
    ...doctor,
    category: '42',
    names: ['Obstetrics and Gynecology', 'Obstetricia y ginecología'],
    taxonomy: '207V00000X',
  },
  orthopedics: {
    ...doctor,
    category: '43',
    names: ['Orthopedic Surgery', 'Cirugía ortopédica'],
    taxonomy: '207X00000X',
  },
  gastroenterology: {
    ...doctor,
    category: '44',
    names: ['Gastroenterology', 'Gastroenterología'],
    taxonomy: '207RG0100X',
  },
  psychiatry: { ...doctor, category: '45', names: ['Psychiatry', 'Psiquiatría'], taxonomy: '2084P0800X' },
  counselor: {
    ...doctor,
    category: '45',
    names: ['Mental Health Counseling', 'Consejería de salud mental'],
    taxonomy: '101YM0800X',
    title: 'LPC',
    type: Type.BEHAVIORAL_HEALTH,
  },
  physicalTherapy: {
    ...doctor,
    category: '46',
    names: ['Physical Therapy', 'Terapia física'],
    taxonomy: '225100000X',
    title: 'DPT',
  },
  chiropractor: {
    ...doctor,
    category: '46',
    names: ['Chiropractic', 'Quiropráctica'],
    taxonomy: '111N00000X',
    title: 'DC',
  },
  optometry: {
    ...doctor,
    careType: 'VISION',
    category: '50',
    names: ['Optometry', 'Optometría'],
    taxonomy: '152W00000X',
    title: 'OD',
    type: Type.VISION,
  },
  dentist: {
    careType: 'DENTAL',
    category: '60',
    names: ['General Dentistry', 'Odontología general'],
    taxonomy: '1223G0001X',
    title: 'DDS',
    type: Type.DENTAL,
  },
  orthodontist: {
    careType: 'DENTAL',
    category: '60',
    names: ['Orthodontics', 'Ortodoncia'],
    taxonomy: '1223X0400X',
    title: 'DMD',
    type: Type.DENTAL,
  },
  group: {
    ...facility,
    category: '25',
    names: ['Group Practice', 'Consultorio grupal'],
    taxonomy: '261QM1300X',
    type: Type.MEDICAL_GROUP,
  },
  dentalOffice: {
    careType: 'DENTAL',
    category: '60',
    names: ['Dental Clinic', 'Clínica dental'],
    taxonomy: '261QD0000X',
    type: Type.DENTAL,
  },
  rehabilitation: {
    ...facility,
    category: '46',
    names: ['Rehabilitation Clinic', 'Clínica de rehabilitación'],
    taxonomy: '261QR0400X',
    type: Type.MEDICAL_GROUP,
  },
  hospital: {
    ...facility,
    category: '28',
    names: ['General Acute Care Hospital', 'Hospital general'],
    taxonomy: ProviderFinder.TaxonomyCodes.GENERAL_ACUTE_CARE_HOSPITAL,
    type: Type.HOSPITAL,
  },
  urgentCare: {
    ...facility,
    category: '237',
    names: ['Urgent Care', 'Atención de urgencia'],
    taxonomy: '261QU0200X',
    type: Type.URGENT_CARE,
  },
  retailClinic: {
    ...facility,
    category: '219',
    names: ['Retail Health Clinic', 'Clínica en tienda'],
    taxonomy: '261QP2300X',
    type: Type.RETAIL_CLINIC,
  },
  laboratory: {
    ...facility,
    category: '70',
    names: ['Clinical Laboratory', 'Laboratorio clínico'],
    taxonomy: '291U00000X',
    type: Type.LABORATORY,
  },
  imaging: {
    ...facility,
    category: '70',
    names: ['Radiology Center', 'Centro de radiología'],
    taxonomy: '261QR0200X',
    type: Type.LABORATORY,
  },
  pharmacy: {
    careType: 'PHARMACY',
    category: '80',
    names: ['Community Pharmacy', 'Farmacia'],
    taxonomy: '3336C0003X',
    type: Type.PHARMACY,
  },
  mailPharmacy: {
    careType: 'PHARMACY',
    category: '80',
    names: ['Mail Order Pharmacy', 'Farmacia por correo'],
    taxonomy: '3336M0002X',
    type: Type.PHARMACY,
  },
} satisfies Record<string, Kind>;

export type KindName = keyof typeof table;

/**
 * The same rows, seen as Kind. Optional fields such as pcp and title can then be read from
 * whichever kind, though some rows lack them.
 */
export const kinds: Record<KindName, Kind> = table;

/** The field of care of a provider, which for a group practice is that of its people. */
export const fieldOf = ({ kind, lead = kind }: { kind: KindName; lead?: KindName }): Kind => kinds[lead];
