import { type ComponentType, useEffect } from 'react';

import { useBenefitsContext } from '../BenefitsContext';
import { Screen } from '../contract';
import { type SelectedCoverage, useSelectedCoverage } from '../hooks/useSelectedCoverage';

/** For a link to a plan that the member does not have. */
function BackToPlans() {
  const { navigation } = useBenefitsContext();
  useEffect(() => navigation.popTo(Screen.BENEFITS_LANDING), [navigation]);
  return null;
}

/** Makes a screen of a component that shows the coverage which the screen's parameters name. */
export function withCoverage(Content: ComponentType<SelectedCoverage>) {
  return function CoverageScreen() {
    const coverage = useSelectedCoverage();
    return coverage ? <Content {...coverage} /> : <BackToPlans />;
  };
}
