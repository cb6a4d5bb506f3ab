import type {
  ConditionWire,
  EncounterWire,
  ImmunizationWire,
  MedicationWire,
} from '@sdks/myhealthrecords/services/wire';

import type { Call } from '../../backend/Call';
import { dayFromNow, timeFromNow } from '../../clock';
import type { Person } from '../../members';
import type { KindName } from '../providerFinder/directory/kinds';
import { extentOf, practitionerOf } from './people';

type Row = readonly [code: string, english: string, spanish: string];

const CONDITIONS: { code: Row; isChronic?: boolean; specialty?: KindName }[] = [
  { code: ['E78.5', 'High cholesterol', 'Colesterol alto'], isChronic: true },
  { code: ['E03.9', 'Hypothyroidism', 'Hipotiroidismo'], isChronic: true },
  { code: ['J30.2', 'Seasonal allergies', 'Alergias estacionales'] },
  { code: ['M25.561', 'Pain in the right knee', 'Dolor en la rodilla derecha'], specialty: 'orthopedics' },
  { code: ['J02.9', 'Sore throat', 'Dolor de garganta'] },
  { code: ['L30.9', 'Dermatitis', 'Dermatitis'], specialty: 'dermatology' },
];

const REFILLS: Row[] = [
  ['90001040501', 'Atorvastatin 20 mg tablet', 'Atorvastatina 20 mg, tableta'],
  ['90001050601', 'Levothyroxine 50 mcg tablet', 'Levotiroxina 50 mcg, tableta'],
];

const CHILD_MEDICINE: Row = [
  '90001030301',
  'Amoxicillin 250 mg/5 mL suspension',
  'Amoxicilina 250 mg/5 ml, suspensión',
];

const VACCINES: Row[] = [
  ['140', 'Influenza vaccine', 'Vacuna contra la gripe'],
  ['115', 'Tetanus, diphtheria and pertussis vaccine', 'Vacuna contra el tétanos, la difteria y la tos ferina'],
  ['208', 'COVID-19 vaccine', 'Vacuna contra el COVID-19'],
];

/** As many as fill three pages, or a few. */
const countOf = (call: Call, person: Person) => ({ full: 24, none: 0, some: 4 })[extentOf(call, person)];

/** `count` entries from `rows` in turn. */
const cycle = <T, R>(rows: readonly T[], count: number, make: (row: T, index: number) => R): R[] =>
  Array.from({ length: count }, (_unused, index) => rows[index % rows.length]).flatMap((row, index) =>
    row === undefined ? [] : [make(row, index)],
  );

export function conditionsOf(call: Call, person: Person): ConditionWire[] {
  return cycle(CONDITIONS, countOf(call, person), ({ code: [code, english, spanish], isChronic, specialty }, index) => {
    const practitioner = practitionerOf(call, person, specialty);
    return {
      category: isChronic ? call.say('Chronic', 'Crónica') : call.say('Acute', 'Aguda'),
      code,
      date: timeFromNow(-12 - 41 * index),
      id: `${person.mbrUid}-condition-${index}`,
      name: call.say(english, spanish),
      ...(call.business === 'TOLVA' ? { claim: { practitioner } } : { prescriber: practitioner }),
    };
  });
}

export function medicationsOf(call: Call, person: Person): MedicationWire[] {
  const rows = person.relationship === 'child' ? [CHILD_MEDICINE] : REFILLS;
  return cycle(rows, countOf(call, person), ([code, english, spanish], index) => ({
    code,
    daysSupply: '30',
    name: call.say(english, spanish),
    preparedOn: dayFromNow(-9 - 15 * index),
    prescriber: practitionerOf(call, person),
    quantity: '30',
    whenHandedOver: dayFromNow(-8 - 15 * index),
  }));
}

export function immunizationsOf(call: Call, person: Person): ImmunizationWire[] {
  return cycle(VACCINES, countOf(call, person), ([code, english, spanish], index) => ({
    code,
    name: call.say(english, spanish),
    occuranceDate: dayFromNow(-41 - 160 * index),
  }));
}

export function encountersOf(call: Call, person: Person): EncounterWire[] {
  if (extentOf(call, person) !== 'full') return [];
  const { firstName, lastName } = person;
  const visit = (index: number, days: number, more: Partial<EncounterWire>): EncounterWire => ({
    id: `${person.mbrUid}-visit-${index}`,
    location: 'KMD',
    patient: { firstName, lastName },
    period: { end: timeFromNow(days), start: timeFromNow(days) },
    provider: { firstName: 'Helena', lastName: 'Ortega' },
    status: call.say('Completed', 'Terminada'),
    ...more,
  });
  return [
    visit(0, -34, {
      additionalNotes: call.say('Rest and drink plenty of water.', 'Descanse y beba mucha agua.'),
      diagnosis: [{ name: call.say('Sore throat', 'Dolor de garganta') }],
      prescriptions: [
        {
          authoredOn: dayFromNow(-34),
          dose: [{ unit: 'mg', value: '500' }],
          name: call.say('Amoxicillin', 'Amoxicilina'),
        },
      ],
    }),
    visit(1, -210, { diagnosis: [{ name: call.say('Seasonal allergies', 'Alergias estacionales') }] }),
  ];
}
