import { formatLabel } from '@core/format';
import { isPlainObject } from '@core/utils';

import type { MyHealthRecordsContent } from '../../../content';
import { readBound } from '../../../services/adapters/readNumber';
import type { Observation, ObservationRange } from '../../../services/types';

type LabContent = MyHealthRecordsContent['labResults'];

/** A test can also have measured a range of values. */
export type GraphValue = Observation['value'] | ObservationRange;

export const isRange = (value: GraphValue): value is ObservationRange => isPlainObject(value);

export function getDisplayValue(value: GraphValue): string {
  if (isRange(value)) return `${value.min} - ${value.max}`;
  return value === null || String(value).toLowerCase() === 'not applicable' ? 'N/A' : String(value);
}

export function getSpokenValue(
  value: GraphValue,
  unit: string | undefined,
  templates: Pick<LabContent['recentLabResultsAccessibilityLabels'], 'number' | 'range'>,
): string {
  const label = isRange(value)
    ? formatLabel(templates.range, { max: value.max, min: value.min, unit })
    : formatLabel(templates.number, { unit: value === null ? undefined : unit, value: getDisplayValue(value) });
  return label.trim();
}

const NORMAL = 'NORMAL';

/** Laboratories send a code or its word. */
const INTERPRETATIONS: Partial<Record<string, keyof LabContent['interpretations'] | typeof NORMAL>> = {
  A: 'ABNORMAL',
  AA: 'VERY_ABNORMAL',
  ABNORMAL: 'ABNORMAL',
  H: 'HIGH',
  HH: 'VERY_HIGH',
  HIGH: 'HIGH',
  L: 'LOW',
  LL: 'VERY_LOW',
  LOW: 'LOW',
  N: NORMAL,
  NORMAL,
};

/** What is unusual about a result, in a word. The laboratory's verdict comes before our own look at the range. */
export function getInterpretation(
  { interpretation, limits: { max, min } }: Pick<Observation, 'interpretation' | 'limits'>,
  value: GraphValue,
  texts: LabContent['interpretations'],
): string | undefined {
  if (interpretation) {
    const known = INTERPRETATIONS[interpretation.trim().toUpperCase()];
    if (known === NORMAL) return undefined;
    return known ? texts[known] : interpretation;
  }
  const bound = isRange(value) ? undefined : readBound(value);
  if (!bound) return undefined;
  const { number, sign } = bound;
  // "<5" can be anything below, and so no high value.
  if (max !== undefined && !/[<≤]/.test(sign) && (number > max || (number === max && sign === '>'))) return texts.HIGH;
  if (min !== undefined && !/[>≥]/.test(sign) && (number < min || (number === min && sign === '<'))) return texts.LOW;
  return undefined;
}
