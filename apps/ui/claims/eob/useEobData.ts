/*
 * Fetches the EOB summaries of one claim type through a suspending query, over a window that ends
 * today and starts two years back, or three for pharmacy. The dates, the claim type and the level
 * type are all part of the query's input, so a change in one of them asks again.
 */
import { ClaimType, EobLevelType, type EobSummary, Feature } from '@models/lib/claims';
import { PAGINATION_DEFAULTS } from '@models/lib/common';
import { useSuspenseQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { claimsRpc } from '../rpc';
import { getToday } from '../today';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

const YEARS = 2;
/** As far as the periods of the pharmacy's statements go. */
const PHARMACY_YEARS = 3;

/**
 * One shared array, so an answer without a list gives the same reference at each render and memos
 * that depend on it don't run again.
 */
const none: EobSummary[] = [];

/** All EOBs of a type in one answer. The screen waits for it. */
export function useEobData(claimType: ClaimType) {
  const { features } = useClaimsMicroappContext('navigator');
  const hasMonthlyEob = features.has(Feature.EOB_LEVEL_TYPE_MONTHLY);
  const dates = useMemo(() => {
    const today = getToday();
    const years = claimType === ClaimType.Pharmacy ? PHARMACY_YEARS : YEARS;
    return { end: today.toISODate() ?? '', start: today.minus({ years }).toISODate() ?? '' };
  }, [claimType]);
  const { data } = useSuspenseQuery(
    claimsRpc.useProcedures().eob.v1.summary.queryOptions({
      ...dates,
      claimType,
      levelType: hasMonthlyEob ? EobLevelType.Both : undefined,
      limit: PAGINATION_DEFAULTS.MAX_LIMIT,
      offset: 0,
    }),
  );
  return { eobData: data.eobList ?? none, hasMonthlyEob };
}
