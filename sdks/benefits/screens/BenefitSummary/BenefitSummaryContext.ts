/*
 * Shares the selected coverage, its group id and scrolling data with the parts of the summary. The
 * default is undefined so that use without a provider can be told apart.
 */
import { createContext } from 'react';

import { useRequiredContext } from '@core/hooks';

import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';

interface BenefitSummaryContextValue extends SelectedCoverage {
  groupId: string;
  planDocumentLayoutYCoordinate: number;
  scrollHandler: (x: number, y: number) => void;
}

export const BenefitSummaryContext = createContext<BenefitSummaryContextValue | undefined>(undefined);

export function useBenefitSummaryContext(): BenefitSummaryContextValue {
  return useRequiredContext(BenefitSummaryContext, 'Benefit Summary Context is not defined');
}
