import { Claims } from '@core/models';
import type { Limits } from '@sdks/benefits/mocks/progress';

import { dayFromNow } from '../../clock';
import type { Line, Visit } from './visits';

const { DENTAL, MEDICAL, PHARMACY } = Claims.ClaimTypeCode;

const DENTAL_DEDUCTIBLE = 50;

interface Bill extends Visit {
  id: string;
  patient: { mbrUid: string };
}

export const cents = (amount: number) => Math.round(amount * 100) / 100;

/** The limits that a claim counts toward. Care outside the network has its own, which are twice as high. */
function limitsFor({ isOutOfNetwork, kind }: Bill, { deductible, outOfPocket }: Limits): Limits {
  if (kind === DENTAL) return { deductible: DENTAL_DEDUCTIBLE, outOfPocket: Infinity };
  if (kind !== MEDICAL && kind !== PHARMACY) return { deductible: 0, outOfPocket: Infinity };
  const times = isOutOfNetwork ? 2 : 1;
  return { deductible: kind === MEDICAL ? deductible * times : 0, outOfPocket: outOfPocket * times };
}

const purseOf = (claim: Bill) =>
  [
    claim.patient.mbrUid,
    dayFromNow(-claim.daysAgo).slice(0, 4),
    claim.isOutOfNetwork,
    claim.kind === PHARMACY ? MEDICAL : claim.kind,
  ].join();

/**
 * Splits each bill as the plan does: a copay as it is, and of what is shared by percentage first the year's deductible.
 * Once the member has reached the most they pay in a year, the plan pays all.
 */
export function withCostShares<T extends Bill>(claims: T[], limits: Limits): T[] {
  const paid = new Map<string, Limits>();

  function shareOf({ allowed, share }: Line, claim: Bill): Line['share'] {
    if (!share || claim.status === Claims.ClaimStatusCode.DENIED) return share;
    const { coinsurance, copay = 0 } = share;
    const purse = paid.get(purseOf(claim)) ?? { deductible: 0, outOfPocket: 0 };
    const most = limitsFor(claim, limits);

    const shared = coinsurance === undefined ? 0 : allowed - copay;
    const deductible = cents(Math.min(shared, Math.max(0, most.deductible - purse.deductible)));
    const cost = cents(copay + deductible + (shared - deductible) * (coinsurance ?? 0));
    const left = cents(most.outOfPocket - purse.outOfPocket);
    paid.set(purseOf(claim), {
      deductible: purse.deductible + (cost > left ? 0 : deductible),
      outOfPocket: purse.outOfPocket + Math.min(cost, left),
    });
    return cost > left ? { copay: left } : { coinsurance, copay, deductible };
  }

  const inOrder = [...claims].sort((a, b) => b.daysAgo - a.daysAgo);
  const shares = new Map(
    inOrder.map((claim) => [claim.id, claim.lines.map((line) => ({ ...line, share: shareOf(line, claim) }))]),
  );
  return claims.map((claim) => ({ ...claim, lines: shares.get(claim.id) ?? claim.lines }));
}
