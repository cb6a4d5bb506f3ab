/** The list with the items that it lacks. The back end may have moved some to a later page meanwhile. */
export function withoutRepeats<Item extends { id: string }>(loaded: Item[], items: Item[]): Item[] {
  const ids = new Set(loaded.map(({ id }) => id));
  return [...loaded, ...items.filter(({ id }) => !ids.has(id))];
}
