/*
 * Rewrites the lines of a service whose coinsurance differs between early and later visits. It
 * needs one coinsurance line with a lower bound only and another that is not open in that way;
 * without both, the lines come back unchanged.
 */
import type { CostShareContent } from '../../content';
import type { CostShareLine } from '../../services/types';
import { CostShareValue, isCoveredInFull } from './lines';

/** Where coinsurance changes from some visit on, the early visits' coinsurance joins the copay's line. */
export function getRolloverCostShares(
  lines: CostShareLine[],
  { costShareDisplayValues, units: { visit } }: CostShareContent,
): CostShareLine[] {
  const isOpen = (line: CostShareLine) => !!line.rangeMinimum && !line.rangeMaximum;
  const coinsurances = lines.filter((line) => line.sortValue === CostShareValue.COINSURANCE_VALUE);
  const open = coinsurances.filter(isOpen).at(-1);
  const bounded = coinsurances.filter((line) => !isOpen(line)).at(-1);
  if (!open || !bounded) return lines;

  // A copay of nothing is not shown, and would take the coinsurance with it.
  const copay = lines.find((line) => line.sortValue === CostShareValue.COPAYMENT_VALUE && line.valueNumeric !== '0');
  // If the later coinsurance starts at visit 4, the early range is 1 to 3. If it starts at 2, the
  // early range is the first visit alone, and the copay's text says so.
  const early = { rangeMaximum: String(Number(open.rangeMinimum) - 1), rangeMinimum: '1' };
  const alsoPaid = isCoveredInFull(bounded, costShareDisplayValues) ? '' : ` + ${bounded.label}`;
  const firstVisit = early.rangeMaximum === '1' ? `${visit.first} ${visit.singular} : ` : '';

  return lines.flatMap((line) => {
    if (line === open) return { ...line, displayValue: `${line.rangeMinimum}+ ${visit.plural} : ${line.displayValue}` };
    if (line === copay)
      return { ...line, ...early, displayValue: `${firstVisit}${line.label} ${line.value}${alsoPaid}` };
    // With a copay, this line's label has already joined the copay's text, so the line itself
    // goes.
    if (line === bounded) return copay ? [] : { ...line, ...early };
    return line;
  });
}
