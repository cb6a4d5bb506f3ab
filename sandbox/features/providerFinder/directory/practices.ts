/*
 * Lays out one model town as data: its practices, their addresses and the people who work there.
 * Positions are offsets from the middle of the town in the form that moved in geo.ts takes, so one
 * list can serve many towns, and none lies more than four miles out. Where the practices marked
 * onlyInCities are left out, the hospital's staff still covers cardiology and orthopedics, but the
 * dermatologists go with their practice.
 */
import { ProviderFinder } from '@core/models';

import type { KindName } from './kinds';

const { NetworkStatusCodes: Network } = ProviderFinder;

/**
 * In the rows below, a person with a name under atHome works at a practice that has one too. Keep
 * the two together, since both repeat what claims say.
 */
interface Clinician {
  /** Who members see in their home town, as their claims say. */
  atHome?: string;
  /**
   * The staff below are of kinds with a title, which marks a person. The type would take a place
   * such as hospital as well.
   */
  kind: KindName;
  /**
   * May be left out, but a DirectoryProvider must have a status, so whoever builds one from this
   * row has to supply a default.
   */
  network?: ProviderFinder.NetworkStatusCodes;
}

/**
 * One place of care, without the parts that vary by town: id, phone, town and coordinates belong
 * to the Office in types.ts.
 */
interface Practice {
  /** Miles east and north of the town's middle. */
  at: [east: number, north: number];
  /** Its name in the member's home town, as their claims say. */
  atHome?: string;
  /** The pharmacy chain, whose details come from its own directory. */
  isChain?: boolean;
  /** Where the same practice sees patients besides. */
  isElsewhereToo?: boolean;
  /**
   * Each row below has a kind without a title, a place. The kind group tells nothing of the field
   * of care and there is no lead here, so fieldOf by itself would put a dermatology group under
   * category 25.
   */
  kind: KindName;
  /** What follows the practice's own word. */
  name: string;
  /** Small towns lack it. */
  onlyInCities?: boolean;
  staff?: Clinician[];
  /**
   * Has to agree with the offset in at. The drugstore and the walk-in clinic, neighbours by street
   * number, are 0.1 miles apart each way, so change street and offset together.
   */
  street: string;
}

/** What every town has. Those who work at one practice share its address. */
export const practices: Practice[] = [
  {
    at: [0.6, 0.3],
    atHome: 'Alder Family Medicine',
    isElsewhereToo: true,
    kind: 'group',
    name: 'Family Medicine',
    staff: [
      { atHome: 'Priya Raman', kind: 'family' },
      { kind: 'family' },
      { kind: 'internal' },
      { kind: 'nurse' },
      { kind: 'internal', network: Network.TP_UNTIL },
      { kind: 'family', network: Network.TP_ASOF },
      { kind: 'family', network: Network.NOT_INNTWK_ASOF },
      { kind: 'internal', network: Network.TP_OUTNETWORK },
    ],
    street: '1200 Wellness Way',
  },
  {
    at: [-1.4, 0.9],
    atHome: 'Little Oaks Pediatrics',
    kind: 'group',
    name: 'Pediatrics',
    staff: [{ atHome: 'Samuel Whitaker', kind: 'pediatrics' }, { kind: 'pediatrics' }],
    street: '45 Acorn Street',
  },
  {
    at: [1.9, -0.8],
    atHome: 'Valley Mercy Hospital',
    kind: 'hospital',
    name: 'Regional Hospital',
    staff: [{ atHome: 'Irene Dubois', kind: 'orthopedics' }, { kind: 'cardiology' }, { kind: 'gastroenterology' }],
    street: '800 Mercy Drive',
  },
  {
    at: [2.2, 1.5],
    kind: 'group',
    name: 'Heart Specialists',
    onlyInCities: true,
    staff: [{ kind: 'cardiology' }, { kind: 'cardiology', network: Network.TP_OUTNETWORK }],
    street: '310 Chambers Road',
  },
  {
    at: [-0.7, -1.6],
    kind: 'group',
    name: 'Dermatology',
    onlyInCities: true,
    staff: [{ kind: 'dermatology' }, { kind: 'dermatology' }],
    street: '92 Garnet Avenue',
  },
  {
    at: [0.9, 2.4],
    kind: 'group',
    name: 'Women’s Health',
    staff: [{ kind: 'gynecology' }, { kind: 'gynecology' }],
    street: '615 Magnolia Street',
  },
  {
    at: [-2.8, 0.4],
    kind: 'group',
    name: 'Orthopedics',
    onlyInCities: true,
    staff: [{ kind: 'orthopedics' }, { kind: 'orthopedics' }],
    street: '77 Summit Court',
  },
  {
    at: [-0.4, 1.1],
    kind: 'group',
    name: 'Counseling Center',
    staff: [{ kind: 'counselor' }, { kind: 'counselor' }, { kind: 'psychiatry' }],
    street: '18 Harmony Lane',
  },
  {
    at: [1.2, -2.3],
    atHome: 'Trailhead Physical Therapy',
    kind: 'rehabilitation',
    name: 'Rehabilitation',
    staff: [
      { atHome: 'Marcus Bell', kind: 'physicalTherapy', network: Network.TP_OUTNETWORK },
      { kind: 'physicalTherapy' },
      { atHome: 'Nadia Ferris', kind: 'chiropractor' },
    ],
    street: '540 Stride Avenue',
  },
  {
    at: [-1.1, -0.6],
    atHome: 'Clearfield Eye Care',
    kind: 'group',
    name: 'Eye Care',
    staff: [{ atHome: 'Louis Tran', kind: 'optometry' }, { kind: 'optometry' }],
    street: '204 Lantern Street',
  },
  {
    at: [0.3, -0.9],
    atHome: 'Brightwater Dental',
    kind: 'dentalOffice',
    name: 'Dental',
    staff: [{ atHome: 'Hana Kowalski', kind: 'dentist' }, { kind: 'dentist' }, { kind: 'orthodontist' }],
    street: '66 Pearl Street',
  },
  {
    at: [0.8, -0.2],
    atHome: 'Riverbend Urgent Care',
    isElsewhereToo: true,
    kind: 'urgentCare',
    name: 'Urgent Care',
    street: '1010 Main Street',
  },
  { at: [-3.1, -2.2], kind: 'urgentCare', name: 'Express Care', street: '3900 Junction Road' },
  { at: [1.5, 0.7], kind: 'retailClinic', name: 'Walk-In Clinic', street: '250 Market Street' },
  {
    at: [2.0, -1.1],
    atHome: 'Northgate Laboratories',
    kind: 'laboratory',
    name: 'Laboratory',
    street: '815 Mercy Drive',
  },
  { at: [-1.9, 1.8], atHome: 'Summit Imaging Center', kind: 'imaging', name: 'Imaging', street: '129 Aperture Way' },
  {
    at: [0.2, 0.5],
    atHome: 'Juniper Street Pharmacy',
    kind: 'pharmacy',
    name: 'Pharmacy',
    street: '12 Juniper Street',
  },
  { at: [1.4, 0.6], isChain: true, kind: 'pharmacy', name: 'Drugstore', street: '248 Market Street' },
];

/** What sets the practices of one town apart from those of the next. */
export const practiceWords = [
  'Cedar Ridge',
  'Dovetail',
  'Elmwood',
  'Fairmont',
  'Goldfinch',
  'Harbor Light',
  'Ironwood',
  'Kestrel',
  'Larkspur',
  'Maple Row',
  'Northgate',
  'Orchard Hill',
  'Pinecrest',
  'Quail Run',
  'Riverstone',
  'Stonebridge',
  'Tamarack',
  'Windmill',
];
