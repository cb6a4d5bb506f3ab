import { useMemo, useState } from 'react';

import { matchesSearch } from '../format';
import { applyModifiers, type FilterGroup, GroupType, type Modifier, selectModifier, type SortGroup } from '../utils';
import { useDraft } from './useDraft';

interface RefineOptions<T> {
  filters: FilterGroup<T>[];
  /** What a search finds an item by. */
  getSearchText?: (item: T) => string;
  sorters?: SortGroup<T>[];
}

/** The keys chosen in a group, by the group's label. A group without an entry is as it was built. */
type Choices = Partial<Record<string, string[]>>;

const NO_SORTERS: never[] = [];

interface AnyGroup {
  label: string;
  modifiers: { isSelected: boolean; label: string }[];
}

/** A choice is known by its label, and the second of two people with one name by its place, too. */
const keysOf = ({ modifiers }: AnyGroup): string[] => {
  const labels = modifiers.map(({ label }) => label);
  return labels.map((label, index) => (labels.indexOf(label) === index ? label : `${label}\n${index}`));
};

const selectedOf = (group: AnyGroup) => keysOf(group).filter((_key, index) => group.modifiers[index]?.isSelected);

/** The groups may be built anew, as when the list has loaded again: a choice holds while its label is there. */
function withChoices<Group extends AnyGroup>(groups: readonly Group[], choices: Choices): Group[] {
  return groups.map((group) => {
    const chosen = choices[group.label];
    if (!chosen) return group;
    const isChosen = keysOf(group).map((key) => chosen.includes(key));
    if (chosen.length > 0 && !isChosen.includes(true)) return group;
    return { ...group, modifiers: group.modifiers.map((each, index) => ({ ...each, isSelected: isChosen[index] })) };
  });
}

function refine<T>(items: readonly T[], filters: FilterGroup<T>[], sorters: SortGroup<T>[]): T[] {
  // With every box ticked nothing is left out, not even an item that no box describes.
  const narrowing = filters.filter(
    ({ modifiers, type }) => type !== GroupType.CHECKBOX || modifiers.some(({ isSelected }) => !isSelected),
  );
  return applyModifiers(items, [...narrowing, ...sorters]);
}

/**
 * A list that the member narrows and orders in a drawer, and searches; the kit's `RefineBar` draws the controls.
 * What it works out anew depends on which arguments keep their identity.
 */
export function useRefinedList<T>(items: readonly T[], options: RefineOptions<T>) {
  const { filters, getSearchText, sorters = NO_SORTERS } = options;
  const [applied, setApplied] = useState<Choices>({});
  const [searchText, setSearchText] = useState('');
  const draft = useDraft(applied, setApplied);

  const refined = useMemo(
    () => refine(items, withChoices(filters, applied), withChoices(sorters, applied)),
    [applied, filters, items, sorters],
  );
  const found = useMemo(
    () =>
      getSearchText && searchText.trim()
        ? refined.filter((item) => matchesSearch(getSearchText(item), searchText))
        : refined,
    [getSearchText, refined, searchText],
  );

  /** One for each choice in a group that is no longer as it was built. */
  const chips = filters.flatMap((group) => {
    const chosen = withChoices([group], applied).flatMap(selectedOf);
    if (chosen.join() === selectedOf(group).join()) return [];
    return chosen.map((key) => {
      const rest = chosen.filter((each) => each !== key);
      return {
        key: `${group.label} ${key}`,
        label: group.modifiers[keysOf(group).indexOf(key)]?.label ?? key,
        onRemove: () => setApplied({ ...applied, [group.label]: rest.length > 0 ? rest : undefined }),
      };
    });
  });

  const choose = (group: SortGroup<T>, labels: string[]) => draft.change({ ...draft.value, [group.label]: labels });

  return {
    chips,
    clear: () => setApplied({}),
    drawer: {
      apply: draft.apply,
      close: draft.close,
      filterGroups: withChoices(filters, draft.value),
      isOpen: draft.isOpen,
      onFilterChange: (group: FilterGroup<T>, modifier?: Modifier<T>) =>
        choose(group, modifier ? selectModifier([group], group, modifier).flatMap(selectedOf) : []),
      onSorterChange: (group: SortGroup<T>, { label }: Modifier<T>) => choose(group, [label]),
      open: draft.open,
      reset: () => draft.change({}),
      sorterGroups: withChoices(sorters, draft.value),
    },
    items: found,
    searchText,
    setSearchText,
    total: items.length,
  };
}

export type RefinedList<T> = ReturnType<typeof useRefinedList<T>>;
