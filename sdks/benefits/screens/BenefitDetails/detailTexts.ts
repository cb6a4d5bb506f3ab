import type { CostShareCell } from '../../contract';

const CODED_STRETCH = /[ #]+[A-Za-z\d]+\s{2,}/g;

/** Drops the first internal code, such as "#L12" before two blanks, from a limitation. */
export function displayGroupRetireeSolutionsLimitations(text: string): string {
  const stretch = [...text.matchAll(CODED_STRETCH)].find(([found]) => found.includes('#'));
  return stretch ? text.slice(0, stretch.index) + text.slice(stretch.index + stretch[0].length) : text;
}

/** A base value in double square brackets reads as a remark in round ones. */
export function formatNetworkValue({ label, value = '' }: CostShareCell['networkValues'][number]): string {
  return (label + value).replace(/\[\[(.*?)]]/g, '($1)');
}
