export enum GroupType {
  CHECKBOX = 'CHECKBOX',
  RADIO = 'RADIO',
  SELECT = 'SELECT',
}

/** One choice of a refine screen. */
export interface Modifier<T> {
  /** Gives the items that the choice keeps, or all of them reordered. */
  action: (list: T[]) => T[];
  adobeTag?: string;
  isSelected: boolean;
  label: string;
}

export interface SortGroup<T> {
  label: string;
  modifiers: Modifier<T>[];
}

export interface FilterGroup<T, TId extends string = string> extends SortGroup<T> {
  id: TId;
  /** The title of a select's picker. */
  title?: string;
  type: GroupType;
}

/** New groups in which `modifier` is toggled (check boxes) or made the only choice of its group. */
export function selectModifier<T, TId extends string>(
  groups: readonly FilterGroup<T, TId>[],
  group: FilterGroup<T, TId>,
  modifier: Modifier<T>,
): FilterGroup<T, TId>[] {
  // Labels can repeat, as with two members of one name, so the position decides where it can.
  const position = group.modifiers.indexOf(modifier);
  const chosen = position >= 0 ? position : group.modifiers.findIndex(({ label }) => label === modifier.label);

  return groups.map((each) => {
    if (each.id !== group.id) return each;
    const isSelected = (was: boolean, isChosen: boolean) =>
      each.type === GroupType.CHECKBOX ? was !== isChosen : isChosen;
    const modifiers = each.modifiers.map((old, index) => ({
      ...old,
      isSelected: isSelected(old.isSelected, index === chosen),
    }));
    return { ...each, modifiers };
  });
}

/** The items that every group keeps. A group keeps what any of its selected choices keeps, or all when none is. */
export function applyModifiers<T>(list: readonly T[], groups: readonly SortGroup<T>[]): T[] {
  return groups.reduce<T[]>(
    (items, { modifiers }) => {
      const results = modifiers.filter(({ isSelected }) => isSelected).map(({ action }) => action([...items]));
      if (results.length <= 1) return results[0] ?? items;
      const kept = new Set(results.flatMap((result) => result));
      return items.filter((item) => kept.has(item));
    },
    [...list],
  );
}
