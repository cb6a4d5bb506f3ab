/*
 * Turns a fixed table of panels into lab reports for one person, in the language of the call. The
 * table holds neither dates nor ids: labReportsOf repeats it for each round of testing and works
 * both out from the positions, while observe picks the result of that round. historyOf filters the
 * finished reports, so a test's history shows the same results as the reports do. The one state
 * kept between calls is the map of followed tests, which observe reads for each result.
 */
import type { HistoricalObservationWire, LabReportWire, ObservationWire } from '@sdks/myhealthrecords/services/wire';

import type { Call } from '../../backend/Call';
import { dayFromNow } from '../../clock';
import { isAdult, type Person } from '../../members';
import { rememberFor } from '../../state';
import { extentOf, practitionerOf } from './people';

/**
 * Bounds and results are strings so that they show as written, such as 0.4 or 1:160; observe turns
 * them into numbers just to compare them.
 */
interface Test {
  code: string;
  name: readonly [english: string, spanish: string];
  notes?: readonly [english: string, spanish: string];
  range?: readonly [low: string, high: string];
  unit?: string;
  /** One for each time that the test was made, the newest first; the last one stands for all before it. */
  values: readonly [string | null, ...(string | null)[]];
}

interface Panel {
  /** Part of a child's checkup too. */
  isForChildren?: boolean;
  name: readonly [english: string, spanish: string];
  tests: Test[];
}

/**
 * A code may stand in one panel only: it is part of an observation's id, and historyOf would mix
 * two tests that shared it.
 */
const PANELS: Panel[] = [
  {
    name: ['Lipid panel', 'Perfil de lípidos'],
    tests: [
      {
        code: '2093-3',
        name: ['Total cholesterol', 'Colesterol total'],
        notes: [
          'Fasting for 12 hours before the test gives a clearer result.',
          'El resultado es más claro con 12 horas de ayuno.',
        ],
        range: ['125', '200'],
        unit: 'mg/dL',
        values: ['204', '212', '221', '238', '231'],
      },
      {
        code: '2085-9',
        name: ['HDL cholesterol', 'Colesterol HDL'],
        range: ['40', '80'],
        unit: 'mg/dL',
        values: ['52', '50', '47'],
      },
      {
        code: '2571-8',
        name: ['Triglycerides', 'Triglicéridos'],
        range: ['35', '150'],
        unit: 'mg/dL',
        values: ['143', '155', '171'],
      },
    ],
  },
  {
    name: ['Thyroid panel', 'Perfil tiroideo'],
    tests: [
      {
        code: '3016-3',
        name: ['Thyroid stimulating hormone', 'Hormona estimulante de la tiroides'],
        range: ['0.4', '4.5'],
        unit: 'mIU/L',
        values: ['0.3', '2.1', '3.8', '5.2'],
      },
      { code: '3024-7', name: ['Free T4', 'T4 libre'], range: ['0.8', '1.8'], unit: 'ng/dL', values: ['1.2', '1.1'] },
    ],
  },
  {
    isForChildren: true,
    name: ['Urine test', 'Análisis de orina'],
    tests: [
      { code: '5797-6', name: ['Ketones', 'Cetonas'], range: ['0', '5'], unit: 'mg/dL', values: ['0'] },
      { code: '5792-7', name: ['Glucose', 'Glucosa'], values: ['Negative'] },
      { code: '5811-5', name: ['Specific gravity', 'Densidad'], values: ['Not applicable'] },
      { code: '5767-9', name: ['Appearance', 'Aspecto'], values: [null] },
    ],
  },
  {
    name: ['Antibodies', 'Anticuerpos'],
    tests: [{ code: '5048-4', name: ['Antinuclear antibodies', 'Anticuerpos antinucleares'], values: ['1:160'] }],
  },
];

/** The tests that a person follows, by code. */
export const favoritesOf = rememberFor((_person: Person) => new Map<string, string>());

/**
 * Rounds of testing by extent. A round repeats the panels, so an adult with full records gets 6 ×
 * 4 = 24 reports.
 */
const TIMES_MADE = { full: 6, none: 0, some: 1 };

function observe(call: Call, person: Person, test: Test, time: number): ObservationWire {
  const { code, name, notes, range, unit, values } = test;
  // Times beyond the end of the list repeat its last value: HDL has 52, 50 and 47, so times 3 to 5
  // give 47 again.
  const result = values[Math.min(time, values.length - 1)] ?? null;
  const value = result === 'Negative' ? call.say('Negative', 'Negativo') : result;
  const [low, high] = range ?? [];
  // Compared as numbers, since as text a result of 143 would sort below a bound of 35. A result on
  // a bound counts as inside. Thyroid stimulating hormone at 0.3 is under 0.4 and gets L; its 5.2
  // is over 4.5 and gets H.
  const isOutside = range && (Number(value) > Number(high) || Number(value) < Number(low));
  return {
    code,
    favorite: favoritesOf(person).has(code),
    id: `${person.mbrUid}-${code}-${time}`,
    interpretation: isOutside ? (Number(value) > Number(high) ? 'H' : 'L') : null,
    name: call.say(...name),
    notes: notes ? call.say(...notes) : null,
    range: range ? { high, low, text: `${low}-${high} ${unit ?? ''}`.trim() } : null,
    unit,
    value,
  };
}

export function labReportsOf(call: Call, person: Person): LabReportWire[] {
  const isGrown = isAdult(person);
  const times = TIMES_MADE[extentOf(call, person)];
  // A child has one round at most, with just the panels marked for children. The extent none gives
  // an empty list.
  return Array.from({ length: isGrown ? times : Math.min(times, 1) }, (_unused, time) =>
    PANELS.filter(({ isForChildren }) => isGrown || isForChildren).map(({ name, tests }, index): LabReportWire => {
      // An adult's first were taken at the visit of twelve days ago, a child's at the latest checkup.
      const days = isGrown ? -11 - 18 * index - 90 * time : -40;
      // An adult's third panel in the second round has index 2 and time 1: -11 - 36 - 90 = -137.
      // The list stays newest first because four panels span 54 days, less than the 90 between
      // rounds; a sixth panel would share its day with the first of the next round.
      return {
        date: dayFromNow(days),
        id: `${person.mbrUid}-report-${time}-${index}`,
        name: call.say(...name),
        observations: tests.map((test) => observe(call, person, test, time)),
        service: { authoredOn: dayFromNow(days - 1), requester: practitionerOf(call, person) },
      };
    }),
  ).flat();
}

/**
 * Keeps the order of the reports, newest first, and adds to each match the date and service that
 * only its report holds. A code found in no report gives an empty list.
 */
export const historyOf = (call: Call, person: Person, code: string): HistoricalObservationWire[] =>
  labReportsOf(call, person).flatMap(({ date, observations, service }) =>
    (observations ?? []).flatMap((observation) =>
      observation?.code === code ? { ...observation, date, diagnosticReport: { service } } : [],
    ),
  );
