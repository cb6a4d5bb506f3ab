import { useMemo, useState } from 'react';

import { refine, type Refinement } from './refinement';

/** A list narrowed by a refine drawer and a search for claim numbers. Each argument must keep its identity. */
export function useRefinedList<T>(items: T[], defaults: Refinement<T>, getClaimNumbers: (item: T) => string[]) {
  const [searchText, setSearchText] = useState('');
  const [applied, setApplied] = useState({ refinement: defaults, replaces: defaults });
  // Choices belong to the groups they were made in, which other items or another language build anew.
  const selected = applied.replaces === defaults ? applied.refinement : defaults;

  const refined = useMemo(() => refine(items, selected), [items, selected]);
  const data = useMemo(() => {
    const query = searchText.trim().toLowerCase();
    if (!query) return refined;
    return refined.filter((item) => getClaimNumbers(item).some((number) => number.toLowerCase().includes(query)));
  }, [getClaimNumbers, refined, searchText]);

  return {
    data,
    defaults,
    refineApplyCallback: (refinement: Refinement<T>) => setApplied({ refinement, replaces: defaults }),
    searchText,
    selected,
    setSearchText,
    total: items.length,
  };
}

export type RefinedList<T> = ReturnType<typeof useRefinedList<T>>;
