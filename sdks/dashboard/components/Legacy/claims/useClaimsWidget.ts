/*
 * Supplies the claims widget with its texts and link, and its list with the newest claims across
 * the four kinds.
 */
import { AppUrl } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { SortOptions, sortWithDate } from '@core/utils';

import { LEGACY_DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';
import { useTrackedLink } from '../../../hooks/useTrackedLink';

const MAX_CLAIMS = 3;

export function useClaimsWidget() {
  const trackedLink = useTrackedLink();
  return {
    content: useDashboardContextOnly().content.claims,
    onViewAllClaimsPress: trackedLink(LEGACY_DASHBOARD_TAGS.ACTIONS.CLAIMS_VIEW_ALL_LINK, {
      action: AppUrl.CLAIMS_LANDING,
    }),
  };
}

/** The newest claims of any kind. Suspends while they load. */
export function useClaimsList() {
  const [readSummary] = useAsyncResource(useDashboardContextOnly().claimsService.getClaimsSummary);
  const { dental, medical, pharmacy, vision } = readSummary();
  // The kinds are merged before sorting and cutting, because cutting each first would not give the
  // newest overall: three recent dental claims may push out every medical one.
  const all = [...medical, ...dental, ...pharmacy, ...vision];
  return {
    combinedClaims: sortWithDate(all, ({ startDate }) => startDate, SortOptions.DESCENDING).slice(0, MAX_CLAIMS),
  };
}
