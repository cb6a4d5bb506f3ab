import { type RefObject, useCallback, useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

import type { ClaimSummaryItem } from '../claim/toClaimSummaryItem';

/** Near enough to reach a row that has not been drawn yet. */
const ESTIMATED_CLAIM_ROW_HEIGHT = 260;
/** Or the row's frame would touch the header. */
const ROOM_ABOVE = 12;
/** Until then the rows above are still being laid out. */
const MEASURE_MS = 100;

interface ScrollToClaimOptions {
  claims: readonly ClaimSummaryItem[];
  displayCount: number;
  expandedRowId?: string;
  list: RefObject<FlatList | null>;
}

/** Keeps the claim in view that the member opens or closes. */
export function useScrollToClaim({ claims, displayCount, expandedRowId, list }: ScrollToClaimOptions) {
  const seen = useRef({ displayCount, expandedRowId: undefined as string | undefined });

  const scrollToRow = useCallback(
    (index: number) => list.current?.scrollToIndex({ animated: true, index, viewOffset: ROOM_ABOVE, viewPosition: 0 }),
    [list],
  );

  useEffect(() => {
    const last = seen.current;
    seen.current = { displayCount, expandedRowId };
    // More rows never move the view.
    if (displayCount > last.displayCount) return undefined;
    const target = expandedRowId ?? last.expandedRowId;
    const index = claims.slice(0, displayCount).findIndex(({ rowId }) => rowId === target);
    if (target === undefined || index < 0) return undefined;

    const timer = setTimeout(() => scrollToRow(index), MEASURE_MS);
    return () => clearTimeout(timer);
  }, [claims, displayCount, expandedRowId, scrollToRow]);

  /** The row has not been measured. Near it the list draws it, and knows its place. */
  function onScrollToIndexFailed({ index }: { index: number }) {
    list.current?.scrollToOffset({ animated: false, offset: index * ESTIMATED_CLAIM_ROW_HEIGHT });
    setTimeout(() => scrollToRow(index), MEASURE_MS);
  }
  return { onScrollToIndexFailed };
}
