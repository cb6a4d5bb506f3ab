/*
 * Reads the amounts of a balance as numbers and formats its deposit date. A missing balance stays
 * undefined, so the caller can pass on an optional field unchecked.
 */
import { formatDate, readAmount } from '@core/format';

import type { NationsBenefitsBalance } from '../types';
import type { WireBalance } from '../wire';

export function transformNationsBenefitsBalance(balance: WireBalance | undefined): NationsBenefitsBalance | undefined {
  if (!balance) return undefined;
  const { amountSpent, benefitsAvailable, depositAmount, depositDate } = balance;
  return {
    amountSpent: readAmount(amountSpent),
    availableBenefitsAmount: readAmount(benefitsAvailable),
    depositAmount: readAmount(depositAmount),
    depositDate: formatDate(depositDate),
  };
}
