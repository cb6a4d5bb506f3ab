/** Levenshtein's, in one row of costs that is rolled over the longer text. */
function editDistance(longer: string, shorter: string): number {
  const costs = Array.from({ length: shorter.length + 1 }, (_, column) => column);
  for (let row = 1; row <= longer.length; row++) {
    let [diagonal, left] = [row - 1, row];
    costs[0] = row;
    for (let column = 1; column <= shorter.length; column++) {
      const above = costs[column] ?? 0;
      left = Math.min(above + 1, left + 1, diagonal + (longer[row - 1] === shorter[column - 1] ? 0 : 1));
      costs[column] = left;
      diagonal = above;
    }
  }
  return costs[shorter.length] ?? 0;
}

/** From 0, nothing in common, to 1, the same text. */
export function similarity(first: string, second: string, caseSensitive = false): number {
  const [longer, shorter] = first.length < second.length ? [second, first] : [first, second];
  if (longer.length === 0) return 1;
  const fold = (text: string) => (caseSensitive ? text : text.toLowerCase());
  return (longer.length - editDistance(fold(longer), fold(shorter))) / longer.length;
}
