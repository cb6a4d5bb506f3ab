/*
 * Extends the cost breakdown of a claim with flat line items, their totals and the set of expanded
 * rows. Each service line goes through generateServiceRowData and then toLineItem, which spreads
 * the amounts onto the item itself.
 */
import type { ClaimServiceDetails } from '@models/lib/spending-accounts';
import { useMemo, useState } from 'react';

import type { ServiceRow } from './serviceRow';
import type { Amounts, ServiceCode } from './types';
import { useTransactionCostBreakdown } from './useTransactionCostBreakdown';

export interface LineItem extends Amounts {
  service: ServiceCode;
  code: ServiceCode[];
  tier?: string;
}

const toLineItem = ({ codes, financialData, service, tier }: ServiceRow): LineItem => ({
  ...financialData,
  code: codes.items ?? [],
  service: service.procedure ?? {},
  tier,
});

export function useTransactionSummary(claim: ClaimServiceDetails | undefined) {
  const breakdown = useTransactionCostBreakdown(claim);
  const [expandedItems, setExpandedItems] = useState<ReadonlySet<number>>(new Set());
  const { generateServiceRowData, generateTotalsRow } = breakdown;
  const { lineItems, totals } = useMemo(
    () => ({
      lineItems: (claim?.servicesRendered ?? []).map((line) => toLineItem(generateServiceRowData(line))),
      totals: generateTotalsRow(),
    }),
    [claim, generateServiceRowData, generateTotalsRow],
  );
  return {
    ...breakdown,
    expandedItems,
    // The first of display, text and code that is set wins. "Exam" with tier "2" gives "Exam (2)";
    // without a tier, trim removes the trailing space.
    getTitle: ({ service, tier }: LineItem) =>
      `${service.display ?? service.text ?? service.code ?? ''} ${tier ? `(${tier})` : ''}`.trim(),
    handleItemToggle: (index: number) =>
      setExpandedItems((current) => {
        // React skips an update that returns the same object, so the set is copied, not mutated.
        const next = new Set(current);
        // delete returns false when the index was not in the set, and only then is it added.
        if (!next.delete(index)) next.add(index);
        return next;
      }),
    lineItems,
    totals,
  };
}
