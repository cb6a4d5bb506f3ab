import { type RefObject, useCallback, useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

import type { ClaimSummaryItem } from '../claim/toClaimSummaryItem';

/** Near enough to reach a row that has not been drawn yet. */
const ESTIMATED_CLAIM_ROW_HEIGHT = 260;

interface ScrollToClaimOptions {
  claims: readonly ClaimSummaryItem[];
  displayCount: number;
  expandedClaimId?: string;
  list: RefObject<FlatList | null>;
}

/** Keeps the claim in view that the member opens or closes. */
export function useScrollToClaim({ claims, displayCount, expandedClaimId, list }: ScrollToClaimOptions) {
  const seen = useRef({ displayCount, expandedClaimId: undefined as string | undefined });

  const scrollToEstimate = useCallback(
    (index: number) => list.current?.scrollToOffset({ animated: true, offset: index * ESTIMATED_CLAIM_ROW_HEIGHT }),
    [list],
  );

  useEffect(() => {
    const last = seen.current;
    seen.current = { displayCount, expandedClaimId };
    // More rows never move the view.
    if (displayCount > last.displayCount) return undefined;
    const target = expandedClaimId ?? last.expandedClaimId;
    const index = claims.slice(0, displayCount).findIndex(({ claimNumber }) => claimNumber === target);
    if (target === undefined || index < 0) return undefined;

    const frame = requestAnimationFrame(() => {
      try {
        list.current?.scrollToIndex({ animated: true, index, viewPosition: 0 });
      } catch {
        scrollToEstimate(index);
      }
    });
    return () => cancelAnimationFrame(frame);
  }, [claims, displayCount, expandedClaimId, list, scrollToEstimate]);

  return { onScrollToIndexFailed: ({ index }: { index: number }) => scrollToEstimate(index) };
}
