import type { ComponentType } from 'react';

import { type SelectedCoverage, useSelectedCoverage } from '../hooks/useSelectedCoverage';
import { BenefitsNoActiveCoverage } from './BenefitsNoActiveCoverage';

/** Makes a screen of a component that shows the coverage which the screen's parameters name. */
export function withCoverage(Content: ComponentType<SelectedCoverage>) {
  return function CoverageScreen() {
    const coverage = useSelectedCoverage();
    return coverage ? <Content {...coverage} /> : <BenefitsNoActiveCoverage />;
  };
}
