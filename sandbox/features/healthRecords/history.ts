/*
 * Makes up the health records of a person: conditions, medications, immunizations and visits. How
 * much there is depends on extentOf, which sorts people into full, some and none. Claims,
 * preventive care dates and the mock vaccine card are mixed in, so that the records agree with
 * what other features show. Dates are counted back from today, and the first three lists come
 * newest first. The visits are built on the medications, so a change there can move a visit.
 */
import { Claims, PreventiveCareGuide } from '@core/models';
import { mockVaccineCard } from '@sdks/healthpass/mocks';
import type {
  ConditionWire,
  EncounterWire,
  ImmunizationWire,
  MedicationWire,
} from '@sdks/myhealthrecords/services/wire';

import type { Call } from '../../backend/Call';
import { dayFromNow, timeFromNow } from '../../clock';
import { isAdult, type Person } from '../../members';
import { claimsOnPlan } from '../claims/claimRecords';
import { datesOf } from '../preventiveCare';
import type { KindName } from '../providerFinder/directory/kinds';
import { extentOf, practitionerOf } from './people';

type Row = readonly [code: string, english: string, spanish: string];

interface Condition {
  code: Row;
  isChronic?: boolean;
  /**
   * Left out for children. Conditions without this mark are for everyone.
   */
  ofAdults?: boolean;
  /**
   * Handed to practitionerOf, so that the condition can come from a matching kind of doctor.
   */
  specialty?: KindName;
}

/**
 * The order decides what a short record shows: an adult with four entries gets the first four, a
 * child the three that are not for adults only and then the first of those again.
 */
const CONDITIONS: Condition[] = [
  { code: ['E78.5', 'High cholesterol', 'Colesterol alto'], isChronic: true, ofAdults: true },
  { code: ['E03.9', 'Hypothyroidism', 'Hipotiroidismo'], isChronic: true, ofAdults: true },
  { code: ['J30.2', 'Seasonal allergies', 'Alergias estacionales'] },
  {
    code: ['M25.561', 'Pain in the right knee', 'Dolor en la rodilla derecha'],
    ofAdults: true,
    specialty: 'orthopedics',
  },
  { code: ['J02.9', 'Sore throat', 'Dolor de garganta'] },
  { code: ['L30.9', 'Dermatitis', 'Dermatitis'], specialty: 'dermatology' },
];

const COVID_VACCINE: Row = ['208', 'COVID-19 vaccine', 'Vacuna contra el COVID-19'];
const FLU_VACCINE: Row = ['140', 'Influenza vaccine', 'Vacuna contra la gripe'];

/** Vaccines from before the time that the claims reach back to, in days. */
const OLDER_VACCINES: [vaccine: Row, daysAgo: number[]][] = [
  [
    ['115', 'Tetanus, diphtheria and pertussis vaccine', 'Vacuna contra el tétanos, la difteria y la tos ferina'],
    [1200, 4850, 8500],
  ],
  [FLU_VACCINE, Array.from({ length: 14 }, (_unused, year) => 800 + 365 * year)],
  [
    ['43', 'Hepatitis B vaccine', 'Vacuna contra la hepatitis B'],
    [5200, 5230, 5380],
  ],
];

/** As many as fill three pages, or a few. */
const countOf = (call: Call, person: Person) => ({ full: 24, none: 0, some: 4 })[extentOf(call, person)];

/** `count` entries from `rows` in turn. */
const cycle = <T, R>(rows: readonly T[], count: number, make: (row: T, index: number) => R): R[] =>
  Array.from({ length: count }, (_unused, index) => rows[index % rows.length]).flatMap((row, index) =>
    row === undefined ? [] : [make(row, index)],
  );

/** The claims' code for the care of a broken wrist. */
const FRACTURE_CARE = '25600';

/**
 * Joins the made-up conditions with the broken wrists found in the person's claims. The fractures
 * do not depend on the extent, so someone whose extent is `none` can still have one here.
 */
export function conditionsOf(call: Call, person: Person): ConditionWire[] {
  const conditions = CONDITIONS.filter(({ ofAdults }) => !ofAdults || isAdult(person));
  // The id needs its own suffix, because the same condition can come round several times. The
  // usual ones take their index, the fractures the id of their claim.
  const toWire = ({ code: [code, english, spanish], isChronic, specialty }: Condition, daysAgo: number, id: string) => {
    const practitioner = practitionerOf(call, person, specialty);
    return {
      category: isChronic ? call.say('Chronic', 'Crónica') : call.say('Acute', 'Aguda'),
      code,
      date: timeFromNow(-daysAgo),
      id: `${person.mbrUid}-condition-${id}`,
      name: call.say(english, spanish),
      ...(call.business === 'TOLVA' ? { claim: { practitioner } } : { prescriber: practitioner }),
    };
  };
  // One condition every 41 days, beginning 12 days ago: four entries lie 12, 53, 94 and 135 days
  // back, and the last of 24 lies 955 days back.
  const usual = cycle(conditions, countOf(call, person), (condition, index) =>
    toWire(condition, 12 + 41 * index, String(index)),
  );
  const fractures = claimsOnPlan(call.account)
    .filter(
      ({ lines, patient }) => patient.mbrUid === person.mbrUid && lines.some(({ code }) => code === FRACTURE_CARE),
    )
    .map(({ daysAgo, id }) => toWire({ code: ['S52.5', 'Broken wrist', 'Fractura de muñeca'] }, daysAgo, id));
  // The fractures keep the date of their claim, so they have to be sorted in among the others.
  // pageOf cuts the list in this order.
  return [...usual, ...fractures].sort((a, b) => b.date.localeCompare(a.date));
}

/** What the pharmacies have claimed. The records of a subscriber go further back, with the medicine taken longest. */
export function medicationsOf(call: Call, person: Person): MedicationWire[] {
  // The filter makes a new array, so sorting in place leaves the list of claims as it was. The
  // smallest daysAgo, the latest fill, comes first.
  const fills = claimsOnPlan(call.account)
    .filter(({ kind, patient }) => kind === Claims.ClaimTypeCode.PHARMACY && patient.mbrUid === person.mbrUid)
    .sort((a, b) => a.daysAgo - b.daysAgo);
  // Last after the sort, so the fill from longest ago. Undefined when there are no pharmacy
  // claims, and then nothing older is made up either.
  const oldest = fills.at(-1);
  const goesBack = extentOf(call, person) === 'full' && isAdult(person);
  // Counts fills, not medicines: with 5 claimed fills, 19 older ones are added to reach 24. A fill
  // with several lines still gives several rows.
  const missing = goesBack ? countOf(call, person) - fills.length : 0;
  // Repeats the oldest fill every 90 days further back. If it was handed over 100 days ago, the
  // copies lie 190, 280 and 370 days back, so the joined list stays newest first without another
  // sort.
  const older = cycle(oldest ? [oldest] : [], Math.max(0, missing), (fill, index) => ({
    ...fill,
    daysAgo: fill.daysAgo + 90 * (index + 1),
  }));
  // A line without fill details leaves the supply and the quantity undefined. The medicine counts
  // as prepared the day before it was handed over.
  return [...fills, ...older].flatMap(({ daysAgo, lines }) =>
    lines.map(({ code, fill, text }) => ({
      code,
      daysSupply: fill && String(fill.days),
      name: call.say(...text),
      preparedOn: dayFromNow(-daysAgo - 1),
      prescriber: practitionerOf(call, person),
      quantity: fill && String(fill.quantity),
      whenHandedOver: dayFromNow(-daysAgo),
    })),
  );
}

export function immunizationsOf(call: Call, person: Person): ImmunizationWire[] {
  const extent = extentOf(call, person);
  if (extent === 'none') return [];
  const recent = datesOf(call, person, PreventiveCareGuide.ServiceCode.FLU).map((day) => ({
    day,
    vaccine: FLU_VACCINE,
  }));
  // A full record has all the older doses, a shorter one just the first of each vaccine. The first
  // number must therefore be the most recent dose.
  const older = OLDER_VACCINES.flatMap(([vaccine, times]) =>
    (extent === 'full' ? times : times.slice(0, 1)).map((daysAgo) => ({ day: dayFromNow(-daysAgo), vaccine })),
  );
  // Those that the health pass shows.
  const doses = person.relationship === 'child' ? [] : (mockVaccineCard.claimsReported?.doses ?? []);
  const covid = doses.map(({ date }) => ({ day: date, vaccine: COVID_VACCINE }));
  // Doses from before the person was born are dropped here, so the table needs no ages. A
  // ten-year-old with a full record keeps the tetanus dose of 1200 days ago and loses those of
  // 4850 and 8500. Days are compared as text, which works because the year comes first.
  return [...recent, ...covid, ...older]
    .filter(({ day }) => day > person.dateOfBirth)
    .sort((a, b) => b.day.localeCompare(a.day))
    .map(({ day, vaccine: [code, english, spanish] }) => ({
      code,
      name: call.say(english, spanish),
      occuranceDate: day,
    }));
}

export function encountersOf(call: Call, person: Person): EncounterWire[] {
  if (extentOf(call, person) !== 'full') return [];
  const { firstName, lastName } = person;
  const visit = (index: number, days: number, more: Partial<EncounterWire>): EncounterWire => ({
    id: `${person.mbrUid}-visit-${index}`,
    location: 'KMD',
    patient: { firstName, lastName },
    // In the morning, wherever in the country that is read.
    period: { end: `${dayFromNow(days)}T16:15:00Z`, start: `${dayFromNow(days)}T16:00:00Z` },
    provider: { firstName: 'Desmond', lastName: 'Achebe' },
    status: call.say('Completed', 'Terminada'),
    ...more,
  });
  // Names are already in the reader's language here, so the search uses the beginning that
  // Amoxicillin and Amoxicilina share. As the list is newest first, it finds the latest fill.
  const antibiotic = medicationsOf(call, person).find(({ name }) => name?.startsWith('Amoxi'));
  // The visit for the sore throat falls on the day the antibiotic was handed over, so that both
  // records tell one story. Without an antibiotic it stays 34 days back and has no prescription.
  const seenOn = antibiotic?.whenHandedOver ?? dayFromNow(-34);
  return [
    visit(0, -34, {
      additionalNotes: call.say('Rest and drink plenty of water.', 'Descanse y beba mucha agua.'),
      diagnosis: [{ name: call.say('Sore throat', 'Dolor de garganta') }],
      ...(antibiotic && {
        period: { end: `${seenOn}T16:15:00Z`, start: `${seenOn}T16:00:00Z` },
        prescriptions: [
          { authoredOn: seenOn, dose: [{ unit: 'mg', value: '400' }], name: call.say('Amoxicillin', 'Amoxicilina') },
        ],
      }),
    }),
    visit(1, -210, { diagnosis: [{ name: call.say('Seasonal allergies', 'Alergias estacionales') }] }),
  ];
}
