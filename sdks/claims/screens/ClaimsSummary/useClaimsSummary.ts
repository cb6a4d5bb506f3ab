import { useMemo } from 'react';

import { useRefinedList } from '@core/hooks';
import { Claims } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { createSorters } from '../../components/List/refinement';
import { type Claim, ClaimsFeatures } from '../../contract';
import { createFilters, getStartDate } from './claimFilters';

const getClaimNumber = ({ claimId }: Claim) => claimId;

export function useClaimsSummary({ claimType }: { claimType: Claims.ClaimListName }) {
  const { claimsService, content, features, setState, state, styles } = useClaimsContextOnly();
  const [readSummary] = useAsyncResource(claimsService.getClaimsSummary);
  const claims = readSummary()[claimType];

  const groups = useMemo(() => {
    const { mostRecentClaims, oldestClaims, sortBy } = content.refineClaimsPage;
    return {
      // The list opens with every claim that the landing counted.
      filters: createFilters({ content, features }, claims, Claims.ClaimsFilterByDateOption.LAST_24_MONTHS),
      sorters: createSorters({ mostRecent: mostRecentClaims, oldest: oldestClaims, sortBy }, getStartDate),
    };
  }, [claims, content, features]);

  const dismissed = state.eobAlertMessageDisplayTracker;
  const showEOBInfoAlert =
    (claimType === 'medical' && features.isEnabled(ClaimsFeatures.EOB_MEDICAL) && !dismissed.medical) ||
    (claimType === 'dental' && features.isEnabled(ClaimsFeatures.EOB_DENTAL) && !dismissed.dental);

  return {
    content,
    list: useRefinedList(claims, { ...groups, getSearchText: getClaimNumber }),
    onDismissInfoAlert: () => setState({ eobAlertMessageDisplayTracker: { ...dismissed, [claimType]: true } }),
    showEOBInfoAlert,
    styles: styles.claimsSummary,
  };
}
