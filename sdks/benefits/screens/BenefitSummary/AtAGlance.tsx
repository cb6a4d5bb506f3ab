/*
 * Shows the plan-at-a-glance section of the summary for the coverage in context. Up to two of
 * three blocks appear: the general overview for standard source systems, the medical plan levels,
 * and an accordion with plan phases that is used only when there are no plan levels. The first two
 * sit in boundaries of their own, apart from each other.
 */
import { Accordion, InlineBoundary } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { MedicalPlanAtGlance } from '../../components/PlanAtGlance/MedicalPlanAtGlance';
import { PlanAtGlance } from '../../components/PlanAtGlance/PlanAtGlance';
import { ProgressIndicator } from '../../components/PlanAtGlance/ProgressIndicator';
import { Section } from '../../components/Section';
import { BENEFITS_TAGS, type PlanPhase } from '../../contract';
import { useBenefitSummaryContext } from './BenefitSummaryContext';
import { useBenefitCoverageSection } from './useBenefitCoverageSection';

export function AtAGlance({
  isValueBasedProvider,
  phases = [],
}: {
  isValueBasedProvider?: boolean;
  phases?: PlanPhase[];
}) {
  const { content, metrics } = useBenefitsContextOnly();
  const coverage = useBenefitSummaryContext();
  const { coverageKey, isNonStandardSourceSystem } = coverage.benefitCoverage;
  const { planLevelInfoMedicare, showMedicalPlanAtGlance } = useBenefitCoverageSection(coverage);
  const hasPlanLevels = showMedicalPlanAtGlance || planLevelInfoMedicare;
  // Without this return, a coverage that qualifies for none of the blocks would show a section
  // title with nothing below it.
  if (isNonStandardSourceSystem && !hasPlanLevels && phases.length === 0) return null;

  // The toggle reports closing too, with false; only opening is tracked.
  const onExpandLearnMoreToggle = (expanded: boolean) =>
    expanded && metrics.trackAction(BENEFITS_TAGS.ACTIONS.LEARN_MORE_EXAPANDER);

  return (
    <Section title={content.planAtGlance.title}>
      {!isNonStandardSourceSystem && (
        <InlineBoundary>
          <PlanAtGlance coverageKey={coverageKey} isValueBasedProvider={isValueBasedProvider} />
        </InlineBoundary>
      )}
      {hasPlanLevels && (
        <InlineBoundary>
          <MedicalPlanAtGlance coverageKey={coverageKey} planLevelInfoMedicare={planLevelInfoMedicare} />
        </InlineBoundary>
      )}
      {!hasPlanLevels && phases.length > 0 && (
        <Accordion singleLine label={content.planAtGlance.learnMore} onVisibilityToggle={onExpandLearnMoreToggle}>
          <ProgressIndicator planInformation={phases} />
        </Accordion>
      )}
    </Section>
  );
}
