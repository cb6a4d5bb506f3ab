import { Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitSummary, PlanProgress, SummaryBenefit } from '../../contract';
import { trackOnExpandPress } from '../../hooks/trackOnExpandPress';
import { useSelectedUserName } from '../../hooks/useSelectedUserName';

const { COINSURANCE, MISCELLANEOUS } = Benefits.BenefitCode;

export interface PlanDetailsData {
  /** Its trackers are not listed again. */
  benefitsData?: PlanProgress;
  benefitSummaryData: BenefitSummary | Error;
  standAloneSurnelDentalSystem: boolean;
}

export function usePlanDetailsSummary({
  benefitsData,
  benefitSummaryData,
  standAloneSurnelDentalSystem,
}: PlanDetailsData) {
  const {
    content: { benefitSummary: content },
    metrics,
    styles,
  } = useBenefitsContextOnly();
  const hasFailed = benefitSummaryData instanceof Error;
  const benefits = hasFailed ? [] : benefitSummaryData.benefits;
  const tracked = new Set(
    benefitsData?.benefits.filter(({ networks }) => networks.length > 0).map(({ benefitCode }) => benefitCode.name),
  );
  const withoutPeriod: string[] = standAloneSurnelDentalSystem ? [COINSURANCE, MISCELLANEOUS] : [COINSURANCE];

  function costShareValue({ benefitCode }: SummaryBenefit, value: string) {
    if (!withoutPeriod.includes(benefitCode.code)) return value;
    return value.replace(content.perBenefitYear, '').replace(content.perCalenderYear, '');
  }

  return {
    benefits,
    content,
    costShareValue,
    hasFailed,
    listed: benefits.filter(({ benefitCode: { name } }) => name && !tracked.has(name)),
    onExpandBenefitToggle: (expanded: boolean, name: string) => trackOnExpandPress(expanded, metrics, name),
    parts: styles.parts,
    selectedUserName: useSelectedUserName(),
  };
}
