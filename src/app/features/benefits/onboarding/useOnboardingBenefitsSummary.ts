/*
 * Loads the onboarding benefit summary for the member's default contract and shapes it for
 * display. The two reads run in sequence, since the second needs the contract uid that comes out
 * of the first. Without a contract or an effective date it throws instead of returning a partial
 * plan.
 */
import { CoreFeatures } from '@core/features';
import { useRequiredContext } from '@core/hooks';
import { getDefaultContract } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { BenefitsContext } from '@sdks/benefits';

import { useTavrinContext } from '../../../state';

export function useOnboardingBenefitsSummary() {
  const { businessContext } = useTavrinContext();
  const benefits = useRequiredContext(BenefitsContext, 'useOnboarding requires a benefit SDK context');

  const [readEligibilities] = useAsyncResource(benefits.benefitsService.getEligibilities);
  const contract = getDefaultContract(readEligibilities());
  if (!contract) throw new Error('can’t show benefits if no contract');

  const [readSummary] = useAsyncResource(benefits.benefitsService.getOnboardingBenefitSummary, contract.contractUid);
  const benefitSummaryData = readSummary();
  const effectiveDate = contract.coverageInfo[0]?.effectiveDate;
  if (!effectiveDate) throw new Error('can’t show benefits without effective date');

  const { costShareDetails, medicalCostDetails } = benefitSummaryData;
  // Costs are hidden only when both cost shares are empty or absent and no medical row has an
  // entry: a single copayment gives 0 + 1, so they stay. With no medical rows every() is true, and
  // the cost shares decide alone.
  return {
    benefitSummaryData,
    hasOnboardingMedicare: businessContext.enabledFeatures.has(CoreFeatures.ONBOARDING_MEDICARE),
    hideYourCosts:
      !costShareDetails.deductible?.length &&
      !costShareDetails.outOfPocketMaximum?.length &&
      medicalCostDetails.every(({ coinsurance, copayment }) => coinsurance.length + copayment.length === 0),
    plan: {
      effectiveDate,
      groupNumber: contract.group?.id,
      idNumber: contract.hcId,
      planName: contract.defaultPlanName,
    },
  };
}
