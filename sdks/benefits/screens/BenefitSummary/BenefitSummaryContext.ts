import { createContext, use } from 'react';

import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';

export interface PlanDocumentsScroll {
  planDocumentLayoutYCoordinate: number;
  scrollHandler: (x: number, y: number) => void;
}

interface BenefitSummaryContextValue extends SelectedCoverage, PlanDocumentsScroll {
  groupId: string;
}

export const BenefitSummaryContext = createContext<BenefitSummaryContextValue | undefined>(undefined);

export function useBenefitSummaryContext(): BenefitSummaryContextValue {
  const value = use(BenefitSummaryContext);
  if (!value) throw new Error('Benefit Summary Context is not defined');
  return value;
}
