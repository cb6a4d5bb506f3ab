type Key<Item> = (item: Item) => number | string;

/** Sorts the list itself. Without a `key` its items compare as texts. */
export const sortSmallestToLargest = <Item>(list: Item[], key: Key<Item> = String): Item[] =>
  list.sort((a, b) => (key(a) === key(b) ? 0 : key(a) < key(b) ? -1 : 1));

export const sortLargestToSmallest = <Item>(list: Item[], key?: Key<Item>): Item[] =>
  sortSmallestToLargest(list, key).reverse();
