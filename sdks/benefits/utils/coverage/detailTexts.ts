import { formatCurrency } from '@core/format';

import type { CostShareCell } from '../../contract';

const CODED_STRETCH = /[ #]+[A-Za-z\d]+\s{2,}/g;

/** Drops the first internal code, such as "#L12" before two blanks, from a limitation. */
export function displayGroupRetireeSolutionsLimitations(text: string): string {
  const stretch = [...text.matchAll(CODED_STRETCH)].find(([found]) => found.includes('#'));
  return stretch ? text.slice(0, stretch.index) + text.slice(stretch.index + stretch[0].length) : text;
}

/** Back ends say yes in several ways. */
export const isYes = (flag: unknown) => /^(true|y|yes)$/i.test(String(flag));

/** Splitting a line at its label leaves the visits that it holds for, such as "4+ visits :", inside the value. */
const VISITS = /^(.+?) :\s*(.*)$/;

function formatNetworkValue({ label, value = '' }: CostShareCell['networkValues'][number]): string {
  const [, visits, rest] = VISITS.exec(value) ?? [];
  const text = visits ? `${visits}: ${[label.replace(/: $/, ''), rest].join(' ').trim()}` : label + value;
  // A base value in double square brackets reads as a remark in round ones.
  return text.replace(/\[\[(.*?)]]/g, '($1)');
}

/** Amounts of nothing are left out of a cell, so an empty one costs nothing. */
export function formatNetworkValues(values: CostShareCell['networkValues']): string[] {
  return values.length > 0 ? values.map(formatNetworkValue) : [formatCurrency(0, { dollars: true })];
}
