import { ClaimType } from '@models/lib/claims';
import type { DateTime } from 'luxon';

import { formatLabel } from '@core/format';

import { getCodeName } from '../claim/claimRecord';
import type { ClaimsFilterState } from '../filters/filterState';

type TextKey =
  | 'dateRangeClaimType'
  | 'dateRangeClaimTypeDescription'
  | 'dateRangeInfo'
  | 'dateRangeInfoDescription'
  | 'defaultInfo'
  | 'defaultInfoDescription'
  | 'defaultInfoDescriptionAlt'
  | 'searchInfo'
  | 'searchInfoDescription'
  | 'chiropractic'
  | 'dental'
  | 'medical'
  | 'pharmacy'
  | 'vision';

const toTypeNames = (content: Record<TextKey, string>) => ({
  [ClaimType.Chiropractic]: content.chiropractic,
  [ClaimType.Dental]: content.dental,
  [ClaimType.Medical]: content.medical,
  [ClaimType.Pharmacy]: content.pharmacy,
  [ClaimType.Vision]: content.vision,
});

interface EmptyStateOptions {
  content: Record<TextKey, string>;
  defaultEndDate: DateTime;
  defaultStartDate: DateTime;
  filterState: ClaimsFilterState;
  /** There is none at all, whatever the filters. */
  showNoClaimMessage: boolean;
}

/** Why the list is empty. */
export function useEmptyStateMessage({
  content,
  defaultEndDate,
  defaultStartDate,
  filterState: { endDate, searchQuery, selectedClaimTypes, startDate },
  showNoClaimMessage,
}: EmptyStateOptions) {
  if (searchQuery.trim()) return { icon: 'search', message: content.searchInfoDescription, title: content.searchInfo };

  const icon = 'file-copy-off';
  const hasOtherDates = !startDate.hasSame(defaultStartDate, 'day') || !endDate.hasSame(defaultEndDate, 'day');
  if (hasOtherDates && selectedClaimTypes.length > 0) {
    const claimType = selectedClaimTypes.map((type) => getCodeName(type, toTypeNames(content))).join(', ');
    return {
      icon,
      message: formatLabel(content.dateRangeClaimTypeDescription, { claimType }),
      title: formatLabel(content.dateRangeClaimType, { claimType }),
    };
  }
  if (hasOtherDates) return { icon, message: content.dateRangeInfoDescription, title: content.dateRangeInfo };
  const message = showNoClaimMessage ? content.defaultInfoDescriptionAlt : content.defaultInfoDescription;
  return { icon, message, title: content.defaultInfo };
}
