import type { Code } from '@models/lib/common';
import { useMemo, useState } from 'react';

import { namesAmong } from '@core/format';

import { toClaimSummaryItem, toClaimSummaryItems } from '../claim/toClaimSummaryItem';
import { useClaims } from '../claim/useClaims';
import { filterClaims, matchesClaimSearch } from '../filters/filterClaims';
import { buildDefaultFilterState } from '../filters/filterState';
import { useClaimsFilter } from '../filters/useClaimsFilter';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { useClaimLookup } from './useClaimLookup';
import { useClaimsExport } from './useClaimsExport';
import type { OpenRequest } from './useOpenRequest';

const PAGE_SIZE = 10;

const distinct = <T extends string>(values: readonly (T | undefined)[]): T[] =>
  [...new Set(values)].filter((value) => value !== undefined).sort((a, b) => a.localeCompare(b));

const distinctCodes = (codes: readonly Code[]): Code[] =>
  [...new Map(codes.map((code) => [code.code, code])).values()].sort((a, b) => a.code.localeCompare(b.code));

/** The list as it was opened, and what the member does with it since. */
export function useClaimsSummary({ claimNumber, claimType }: OpenRequest) {
  const { content, isMobile } = useClaimsMicroappContext('claimsSummary');
  const [initialState] = useState(() =>
    claimNumber || claimType
      ? buildDefaultFilterState({
          searchQuery: claimNumber ?? '',
          selectedClaimTypes: claimType ? [{ code: claimType }] : [],
        })
      : undefined,
  );
  const filterHook = useClaimsFilter({ initialState, oldestFirst: content.oldestFirst, routeType: claimType });
  const { appliedState } = filterHook;

  const query = useClaims(appliedState?.startDate);
  const { data: records = [], refetch } = query;
  // What is there stays as it is while the same is read anew, and also if that fails.
  const loadError = query.isLoadingError ? query.error : null;
  const isLoading = query.isFetching && (query.isPlaceholderData || !query.isSuccess);
  const claims = useMemo(() => toClaimSummaryItems(records, content), [content, records]);
  const filteredClaims = useMemo(() => filterClaims(claims, appliedState), [appliedState, claims]);

  const search = appliedState?.searchQuery.trim() ?? '';
  const needsLookup = search !== '' && filteredClaims.length === 0 && !isLoading;
  const lookup = useClaimLookup(needsLookup ? search : undefined);
  const searchedClaimDetail = useMemo(
    () => (needsLookup && lookup.claim ? toClaimSummaryItem(lookup.claim, content) : undefined),
    [content, lookup.claim, needsLookup],
  );

  const [displayCount, setDisplayCount] = useState(PAGE_SIZE);
  const [firstNewItemIndex, setFirstNewItemIndex] = useState<number>();
  const shownClaims = useMemo(
    () => (searchedClaimDetail ? [searchedClaimDetail] : filteredClaims),
    [filteredClaims, searchedClaimDetail],
  );

  /** Null once the member has closed the open claim. Until then a search opens what it has found. */
  const [toggledRowId, setToggledRowId] = useState<string | null>();
  const found = search ? shownClaims.find((claim) => matchesClaimSearch(claim, search)) : undefined;
  const expandedRowId = toggledRowId === undefined ? (found ?? searchedClaimDetail)?.rowId : toggledRowId;

  function startOver() {
    setToggledRowId(undefined);
    setDisplayCount(PAGE_SIZE);
    setFirstNewItemIndex(undefined);
  }

  const exported = useClaimsExport({ appliedState, found: searchedClaimDetail, shown: shownClaims });
  const alertError = needsLookup && lookup.error ? lookup.error : loadError;

  return {
    ...exported,
    alertError,
    claims: shownClaims,
    clearFirstNewItemIndex: () => setFirstNewItemIndex(undefined),
    displayCount,
    expandedRowId: expandedRowId ?? undefined,
    filterChoices: useMemo(
      () => ({
        availableClaimStatuses: distinctCodes(claims.map(({ status }) => status)),
        availableClaimTypes: distinctCodes(claims.map((claim) => claim.claimType)),
        memberNames: distinct(claims.map(namesAmong(claims, { nameOf: ({ memberName }) => memberName }))),
        planNetworks: distinct(claims.map(({ network }) => network)),
        serviceFrom: distinct(claims.map(({ serviceFrom }) => serviceFrom)),
      }),
      [claims],
    ),
    filterHook,
    firstNewItemIndex,
    handleAlertRetry: () => (needsLookup && lookup.error ? lookup.lookUpAgain() : void refetch()),
    handleClaimToggle: (rowId: string) => setToggledRowId(rowId === expandedRowId ? null : rowId),
    handleFiltersApply() {
      startOver();
      setToggledRowId(null);
      filterHook.applyFilters({ closeOnMobile: isMobile });
    },
    handleSearchSubmit() {
      startOver();
      if (lookup.error && filterHook.filterState.searchQuery.trim() === search) lookup.lookUpAgain();
      filterHook.applyFilters({ closeOnMobile: false });
    },
    hasNoClaims: claims.length === 0,
    isLoading: isLoading || lookup.isLookingUp,
    onMoreLoadButtonClick() {
      setFirstNewItemIndex(displayCount);
      setDisplayCount(displayCount + PAGE_SIZE);
    },
  };
}

export type ClaimsSummaryState = ReturnType<typeof useClaimsSummary>;
