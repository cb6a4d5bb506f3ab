import { formatAmount, formatCurrency, readAmount } from '@core/format';
import { clamp } from '@core/utils';

import { getValueFromContent } from './lookups';

export type Units = Partial<Record<string, { plural: string; singular: string }>>;

enum CostShareLabel {
  PERCENTAGE = 'percent',
}

/** A number and its unit word. For a unit that the table lacks, `fallback` shows the back end's own word. */
export function appendUnit(
  value: string | number | undefined,
  unit: string | undefined,
  units: Units,
  fallback = true,
): string {
  const amount = readAmount(value);
  if (amount === undefined) return '';
  if (!unit?.trim()) return String(value);

  const key = unit.trim().toLowerCase().replaceAll('(s)', '').replace(/s$/, '');
  const entry = getValueFromContent(key, units);
  if (!entry && !fallback) return String(amount);

  const separator = key.startsWith(CostShareLabel.PERCENTAGE) || key.startsWith('pct') ? '' : ' ';
  return `${amount}${separator}${(amount === 1 ? entry?.singular : entry?.plural) ?? unit}`;
}

/** A raw value with its unit: "$25", "20%", "3 visits". */
export function formatBenefit(value: number | string | undefined, unit: string | undefined, units: Units): string {
  const amount = readAmount(value);
  if (amount === undefined) {
    const word = String(value ?? '');
    return getValueFromContent(word, units)?.plural ?? word;
  }

  const unitKey = unit?.trim().toLowerCase() ?? '';
  const text = unitKey.startsWith('dollar') ? formatCurrency(amount) : appendUnit(value, unitKey, units);
  return text.replace(/\.00$/, '');
}

/** One amount, or a range of them. A word such as "No charge" stays as it is. */
export const formatBenefitValue = (values: readonly (string | number)[]) => values.map(formatAmount).join(' - ');

/** From 0 to 100, with two decimals. */
export function getPercentage(part: number, total: number): number {
  const share = part / total;
  return Number.isNaN(share) ? 0 : Math.round(clamp(share, 0, 1) * 10000) / 100;
}
