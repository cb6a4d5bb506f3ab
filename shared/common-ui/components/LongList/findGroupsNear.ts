interface Measures {
  count: number;
  /** Of the part of the list to draw. */
  from: number;
  /** By group. One that has never been drawn has none. */
  heights: readonly (number | undefined)[];
  to: number;
}

/** The groups between two heights of a list, and how much room the others take above and below. */
export function findGroupsNear({ count, from, heights, to }: Measures) {
  const known = heights.filter((height) => height !== undefined);
  const average = known.reduce((sum, height) => sum + height, 0) / Math.max(known.length, 1);
  const near = { above: 0, below: 0, first: 0, last: -1 };
  let top = 0;
  for (let index = 0; index < count; index += 1) {
    const height = heights[index] ?? average;
    if (top + height < from) {
      near.first = index + 1;
      near.above += height;
    } else if (top > to) near.below += height;
    else near.last = index;
    top += height;
  }
  // What a list that ends near the screen gains is drawn at once.
  return near.last === count - 1 ? { ...near, last: Number.MAX_SAFE_INTEGER } : near;
}
