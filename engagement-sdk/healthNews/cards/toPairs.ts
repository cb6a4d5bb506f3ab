/** In their order, two by two. The last of an odd number is alone. */
export function toPairs<Item>(list: readonly Item[]): [left: Item, right?: Item][] {
  return list.flatMap((left, index): [Item, Item?][] => (index % 2 === 0 ? [[left, list[index + 1]]] : []));
}
