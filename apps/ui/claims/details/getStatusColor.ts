/*
 * Gives a claim status its colour and its icon through two lookup tables, with a neutral value for
 * a code that neither table knows.
 */
import type { ColorName } from '@microapps/ui';
import { ClaimStatus } from '@models/lib/claims';
import type { Code } from '@models/lib/common';

/**
 * The satisfies clause demands an entry for each ClaimStatus, while the wider type lets any string
 * be looked up and makes the fallback necessary.
 */
const colors: Partial<Record<string, ColorName>> = {
  [ClaimStatus.Approved]: 'Green-100%',
  [ClaimStatus.Denied]: 'Schemes/Error',
  [ClaimStatus.InReview]: 'Schemes/Primary',
  [ClaimStatus.PartiallyApproved]: 'Schemes/Secondary',
  [ClaimStatus.Pending]: 'Orange -100%',
} satisfies Record<ClaimStatus, ColorName>;

/**
 * The timeline cuts '-outline' off these names, so what remains must be an icon as well.
 */
const icons: Partial<Record<string, string>> = {
  [ClaimStatus.Approved]: 'check-circle-outline',
  [ClaimStatus.Denied]: 'close-circle-outline',
  [ClaimStatus.InReview]: 'magnify',
  [ClaimStatus.PartiallyApproved]: 'check-circle-outline',
  [ClaimStatus.Pending]: 'pending',
} satisfies Record<ClaimStatus, string>;

/** Any other status looks neutral. */
export const getStatusColor = ({ code }: Code) => colors[code] ?? 'Schemes/On Surface Variant';
export const getStatusIcon = ({ code }: Code) => icons[code] ?? 'information-outline';
