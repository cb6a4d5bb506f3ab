import { TolvaStateCode } from '@core/models';
import { keysOf } from '@core/utils';

/** The Tolva states in the alphabetical order of the language at hand. */
export function listStates(names: Record<keyof typeof TolvaStateCode, string>) {
  return keysOf(TolvaStateCode)
    .map((key) => ({ label: names[key], value: TolvaStateCode[key] }))
    .sort((a, b) => a.label.localeCompare(b.label));
}
