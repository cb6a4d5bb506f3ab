/*
 * Translates sandbox accounts into the address, coverage status and visit type of the core models.
 */
import { CoverageStatus, VisitType, type Address } from '@core/models';

import type { Account } from '../../members';

export function addressOf({ address: { street, ...place } }: Pick<Account, 'address'>): Address {
  return { streetAddress1: street, ...place };
}

export function coverageStatusOf({ traits }: Account): CoverageStatus {
  return traits.includes('inactive') ? CoverageStatus.INACTIVE : CoverageStatus.ACTIVE;
}

export function visitTypeOf({ logins = 0, traits }: Account): VisitType {
  // The trait alone is not enough: with it, 0 or 1 logins give FIRST_LOGIN and 2 give RETURNING.
  return traits.includes('firstVisit') && logins <= 1 ? VisitType.FIRST_LOGIN : VisitType.RETURNING;
}
