import { TolvaStateCode } from '@core/models';
import { keysOf } from '@core/utils';

type StateNames = Record<keyof typeof TolvaStateCode, string>;

export function findStateName(names: StateNames, code: string | undefined): string | undefined {
  const key = keysOf(TolvaStateCode).find((candidate) => TolvaStateCode[candidate] === code);
  return key && names[key];
}

/** The Tolva states in the alphabetical order of the language at hand. */
export function listStates(names: StateNames) {
  return keysOf(TolvaStateCode)
    .map((key) => ({ label: names[key], value: TolvaStateCode[key] }))
    .sort((a, b) => a.label.localeCompare(b.label));
}
