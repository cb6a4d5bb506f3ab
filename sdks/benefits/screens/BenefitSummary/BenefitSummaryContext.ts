import { createContext, use } from 'react';

import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';

interface BenefitSummaryContextValue extends SelectedCoverage {
  groupId: string;
  planDocumentLayoutYCoordinate: number;
  scrollHandler: (x: number, y: number) => void;
}

export const BenefitSummaryContext = createContext<BenefitSummaryContextValue | undefined>(undefined);

export function useBenefitSummaryContext(): BenefitSummaryContextValue {
  const value = use(BenefitSummaryContext);
  if (!value) throw new Error('Benefit Summary Context is not defined');
  return value;
}
