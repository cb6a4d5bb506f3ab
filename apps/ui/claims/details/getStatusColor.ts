import type { ColorName } from '@microapps/ui';
import { ClaimStatus } from '@models/lib/claims';

const colors: Record<ClaimStatus, ColorName> = {
  [ClaimStatus.Approved]: 'Green-100%',
  [ClaimStatus.Denied]: 'Schemes/Error',
  [ClaimStatus.InReview]: 'Schemes/Primary',
  [ClaimStatus.PartiallyApproved]: 'Schemes/Secondary',
  [ClaimStatus.Pending]: 'Orange -100%',
};

const icons: Record<ClaimStatus, string> = {
  [ClaimStatus.Approved]: 'check-circle-outline',
  [ClaimStatus.Denied]: 'close-circle-outline',
  [ClaimStatus.InReview]: 'magnify',
  [ClaimStatus.PartiallyApproved]: 'check-circle-outline',
  [ClaimStatus.Pending]: 'pending',
};

export const getStatusColor = (status: ClaimStatus) => colors[status];
export const getStatusIcon = (status: ClaimStatus) => icons[status];
