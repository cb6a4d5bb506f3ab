/*
 * Keeps the choices made in an open drawer apart from the applied ones. Each change builds a new
 * draft from the groups on show, and applying passes the result to the parent, while closing
 * throws it away.
 */
import { useState } from 'react';

import { type FilterGroup, type Modifier, selectModifier, type SortGroup } from '@core/utils';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { Refinement } from './refinement';

export interface RefineOptions<T> {
  /** What Reset restores. */
  defaults: Refinement<T>;
  onApply: (refinement: Refinement<T>) => void;
  onRequestClose: () => void;
  selected: Refinement<T>;
}

/**
 * Selects `chosen` alone in one group, or nothing if it is left out, and returns new objects
 * instead of changing the old ones. Both `group` and `chosen` are matched by identity, so they
 * must come from `groups` itself.
 */
function selectOnly<T, Group extends SortGroup<T>>(groups: Group[], group: Group, chosen?: Modifier<T>): Group[] {
  const modifiers = group.modifiers.map((modifier) => ({ ...modifier, isSelected: modifier === chosen }));
  return groups.map((each) => (each === group ? { ...group, modifiers } : each));
}

/** Works on a copy of the choices, which counts once it is applied. */
export function useRefineDrawer<T>({ defaults, onApply, onRequestClose, selected }: RefineOptions<T>) {
  const { metrics } = useClaimsContextOnly();
  const [draft, setDraft] = useState<Refinement<T>>();
  // Without a draft the applied choices show through, so they also follow any change the parent
  // makes to `selected`.
  const { filters, sorters } = draft ?? selected;

  function track(modifier?: Modifier<T>) {
    if (modifier?.adobeTag) metrics.trackAction(modifier.adobeTag);
  }

  function onFilterChange(group: FilterGroup<T>, modifier?: Modifier<T>) {
    track(modifier);
    setDraft({
      filters: modifier ? selectModifier(filters, group, modifier) : selectOnly<T, FilterGroup<T>>(filters, group),
      sorters,
    });
  }

  function onSorterChange(group: SortGroup<T>, modifier: Modifier<T>) {
    track(modifier);
    setDraft({ filters, sorters: selectOnly(sorters, group, modifier) });
  }

  function onApplyPress() {
    onApply({ filters, sorters });
    setDraft(undefined);
  }

  function onClose() {
    setDraft(undefined);
    onRequestClose();
  }

  return {
    groups: { filterGroups: filters, onFilterChange, onSorterChange, sorterGroups: sorters },
    onApplyPress,
    onClose,
    // Fills the draft only: the defaults take effect on applying, and closing undoes the reset.
    onResetPress: () => setDraft(defaults),
  };
}
