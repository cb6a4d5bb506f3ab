import { formatLabel } from '@core/format';

import { useProviderFinderContext } from '../ProviderFinderContext';
import { getSelectedPlan, type PlanRecord } from '../state';

/** "Medical, Dental, and Vision Coverage": the selected plan's, unless another is given. */
export function useGetCoverageLabel(plan?: PlanRecord): string {
  const { content, state } = useProviderFinderContext('useGetCoverageLabel');
  const labelled = plan ?? getSelectedPlan(state);
  if (!labelled) return content.changePlan;
  if (labelled.isStandAlonePlan) return labelled.coverages[0]?.planName ?? '';

  const names: Partial<Record<string, string>> = content.coverageType;
  // Two plans of one contract may cover the same.
  const types = [...new Set(labelled.coverages.flatMap(({ coverageTypes }) => coverageTypes))].map(
    (type) => names[type] ?? type,
  );
  const last = types.pop() ?? '';
  const connector = types.length > 1 ? `${content.serialComma} ${content.and}` : ` ${content.and}`;
  const coverageType = types.length > 0 ? `${types.join(', ')}${connector} ${last}` : last;
  return formatLabel(content.coverageLabel, { coverageType });
}
