import { formatLabel } from '@core/format';
import { isPlainObject } from '@core/utils';

import type { MyHealthRecordsContent } from '../../../content';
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
  AA: 'ABNORMAL',
  ABNORMAL: 'ABNORMAL',
  H: 'HIGH',
  HH: 'HIGH',
  HIGH: 'HIGH',
  L: 'LOW',
  LL: 'LOW',
  LOW: 'LOW',
  N: NORMAL,
  NORMAL,
};

/** What is unusual about a result, in a word. The laboratory's verdict comes before our own look at the range. */
export function getInterpretation(
  { interpretation, range }: Observation,
  value: GraphValue,
  texts: LabContent['interpretations'],
): string | undefined {
  if (interpretation) {
    const known = INTERPRETATIONS[interpretation.trim().toUpperCase()];
    if (known === NORMAL) return undefined;
    return known ? texts[known] : interpretation;
  }
  if (!range || typeof value !== 'number') return undefined;
  if (value > range.max) return texts.HIGH;
  return value < range.min ? texts.LOW : undefined;
}
