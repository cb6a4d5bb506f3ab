import { useState } from 'react';

import { applyModifiers, type FilterGroup } from '@core/utils';

/** By group id, the position of the member's choice. A group without an entry is as it was built. */
type Selection = Partial<Record<string, number>>;

function withSelection<T>(groups: FilterGroup<T>[], selection: Selection): FilterGroup<T>[] {
  return groups.map((group) => {
    const chosen = selection[group.id];
    if (chosen === undefined) return group;
    return { ...group, modifiers: group.modifiers.map((each, index) => ({ ...each, isSelected: index === chosen })) };
  });
}

/** Filters `items` by the choices made in a drawer. A choice counts once it is applied. */
export function useFilters<T>(items: T[], groups: FilterGroup<T>[]) {
  const [applied, setApplied] = useState<Selection>({});
  const [draft, setDraft] = useState<Selection>();

  const chips = groups.flatMap(({ id, modifiers }) => {
    const chosen = modifiers[applied[id] ?? -1];
    if (!chosen || chosen.isSelected) return [];
    return { id, label: chosen.label, onRemove: () => setApplied({ ...applied, [id]: undefined }) };
  });

  return {
    filtered: applyModifiers(items, withSelection(groups, applied)),
    bar: { chips, onFilterPress: () => setDraft(applied), total: items.length },
    drawer: {
      filterGroups: withSelection(groups, draft ?? applied),
      isVisible: draft !== undefined,
      onApplyPress() {
        setApplied(draft ?? applied);
        setDraft(undefined);
      },
      onFilterValueChange: (group: FilterGroup<T>, index: number) => setDraft({ ...draft, [group.id]: index }),
      onRequestClose: () => setDraft(undefined),
      onResetSelectionPress: () => setDraft({}),
    },
  };
}

export type Filters<T> = ReturnType<typeof useFilters<T>>;
