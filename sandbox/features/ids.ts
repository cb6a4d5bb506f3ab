import { Business } from '@core/models';
import { isPlainObject } from '@core/utils';

import type { Call } from '../backend/Call';
import { contractOf, contractsOf, coverageOf } from './benefits/contracts';
import { providerOf } from './providerFinder/request';

type LookUp = (call: Call, id: string) => unknown;

const person: LookUp = (call, id) => call.personOnPlan(id);

/** A pharmacy contract goes by its subgroup, or by the beginning of its coverages' keys. */
function contract(call: Call, id: string): void {
  const isPharmacy = contractsOf(call.account).some(
    ({ coverage, groupId }) =>
      id === `${groupId}A`.toUpperCase() || coverage.some(({ coverageKey }) => coverageKey.startsWith(`${id}-`)),
  );
  if (!isPharmacy) contractOf(call, id);
}

const people = { mbrUid: person, mcid: person, selMbrUid: person, selectedMbrUid: person };

/** By the names of the fields that hold an id of the records which several features share. */
const LOOK_UPS: Record<Business, Partial<Record<string, LookUp>>> = {
  [Business.COMMERCIAL]: {
    ...people,
    contractUid: contract,
    coverageKey: coverageOf,
    defaultContractUid: contract,
    providerId: providerOf,
    providerIdentifier: providerOf,
  },
  // The Tolva line has households in place of contracts.
  [Business.TOLVA]: people,
};

function check(call: Call, value: unknown): void {
  if (Array.isArray(value)) for (const item of value) check(call, item);
  if (!isPlainObject(value)) return;
  for (const [field, content] of Object.entries(value)) {
    if (content && typeof content === 'string') LOOK_UPS[call.business][field]?.(call, content);
    else check(call, content);
  }
}

/**
 * Refuses an id that this member's records lack, wherever in a request it stands. The app might otherwise send the
 * right kind of id in the wrong field, or somebody else's.
 */
export function checkIds(call: Call): void {
  // Community programs have providers of their own.
  if (call.url.pathname.includes('/community-resources/')) return;
  check(call, [call.params, call.body]);
}
