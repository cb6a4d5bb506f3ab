import { ClaimSubType } from '@models/lib/claims';

import type { LineDescription } from './columns';

/** A hospital describes what it bills for rather than what was done. */
export function describeService({ claimSubType, procedure, revenue }: LineDescription): string {
  const isFacility = claimSubType === ClaimSubType.Facility || claimSubType === ClaimSubType.Institutional;
  if (isFacility && revenue) return revenue.display ?? revenue.text ?? '';
  return procedure?.text ?? procedure?.display ?? '';
}
