/*
 * Turns the coverage periods into the plans of the landing screen, one per coverage, each with
 * cards that lead to the right screen. Most cards stand for the coverage's own types, and Medicare
 * Advantage plans can gain up to two more. The navigation params carry the coverageKey, by which
 * the target screen can tell which plan was pressed.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { Benefits, Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import type { CTACardListItem } from '@ui';

import { useBenefitsContext } from '../../BenefitsContext';
import { type BenefitCoverage, BENEFITS_TAGS, BenefitsFeatures, type CoveragePeriod, Screen } from '../../contract';
import { getCoverageInfo } from '../../services/coverageRules';
import { hasPlanIndicator, isGroupRetireeSolutionsMember } from '../../utils/coverage/classification';
import { getCoverageTypes, getPrimaryIconNameForCoverageCode } from '../../utils/coverage/coverageTypes';

const { MEDICAL, SUPPLEMENTAL } = Benefits.CoverageTypeCode;

export function useBenefitsLanding() {
  const { benefitsService, content, features, getIconNode, navigation, styles } = useBenefitsContext();
  // Nothing below handles a missing list, so readPeriods must have the periods by the time it
  // returns.
  const [readPeriods] = useAsyncResource(benefitsService.getCoveragePeriods);
  const { coveragePeriods } = readPeriods();

  // Supplemental is tested first and has a fixed screen. For other codes the content decides: one
  // with a benefits description opens the supplemental health screen, the rest the summary.
  function screenOf(code: Benefits.CoverageTypeCode) {
    if (code === SUPPLEMENTAL) return Screen.SUPPLEMENTAL_BENEFITS;
    return content.supplementalHealthBenefits.benefitsDescription[code]
      ? Screen.SUPPLEMENTAL_HEALTH_BENEFITS
      : Screen.BENEFIT_SUMMARY;
  }

  function getItems(contract: CoveragePeriod, coverage: BenefitCoverage): CTACardListItem[] {
    const { coverageKey } = coverage;
    const items = getCoverageTypes(coverage, content).map(({ iconName, label, value: coverageCode }) => ({
      icon: getIconNode(iconName),
      onPress: () => navigation.navigate(screenOf(coverageCode), { coverageCode, coverageKey }),
      testID: `benefits.landing.${coverageCode}`,
      title: label,
    }));

    // Holds only if the contract has the indicator and this coverage includes medical, so a
    // separate dental coverage under the same contract gets no extra cards.
    const isMedicareAdvantage =
      hasPlanIndicator(Benefits.PlanIndicator.MEDICARE_ADVANTAGE, contract) && getCoverageInfo(coverage, MEDICAL);
    // Added only when the coverage has no supplemental entry of its own. The card passes MEDICAL
    // as its code, though its test id is built from SUPPLEMENTAL.
    if (isMedicareAdvantage && !getCoverageInfo(coverage, SUPPLEMENTAL)) {
      items.push({
        icon: getIconNode(Icon.SUPPLEMENTAL_HEALTH),
        onPress: () => navigation.navigate(Screen.SUPPLEMENTAL_BENEFITS, { coverageCode: MEDICAL, coverageKey }),
        testID: `benefits.landing.${SUPPLEMENTAL}`,
        title: content.benefitsLanding.supplementalBenefits,
      });
    }
    // Independent of the card above: a plan may get both, one or neither. Group retiree members do
    // not get this one.
    if (isMedicareAdvantage && !isGroupRetireeSolutionsMember(contract.memberUnit)) {
      items.push({
        icon: getIconNode(Icon.LOYALTY),
        onPress: () => navigation.navigate(Screen.ESSENTIAL_EXTRA_BENEFITS, { coverageCode: MEDICAL, coverageKey }),
        testID: 'benefits.landing.essentialExtras',
        title: content.benefitsLanding.buttonText,
      });
    }
    return items;
  }

  const plans = coveragePeriods.flatMap((contract) =>
    contract.coverages.flatMap((coverage) => {
      // The first coverage type gives the plan its icon. A coverage without types returns an empty
      // array, which flatMap drops, so two coverages of which one is empty make one plan.
      const [first] = coverage.coverageTypes;
      if (!first) return [];
      const icon = getIconNode(getPrimaryIconNameForCoverageCode(first.coverageInfo.code));
      return {
        key: coverage.coverageKey,
        icon,
        items: getItems(contract, coverage),
        subtitle: contract.group.name,
        title: coverage.planName,
      };
    }),
  );
  // Called whether or not there are plans, as hooks must be, but the view is tracked only if there
  // is something to show.
  useAnalyticsOnFocus({ enabled: plans.length > 0, tag: BENEFITS_TAGS.STATES.BENEFITS_HUB_VIEW });

  return {
    content,
    getIconNode,
    isNewToPlan: features.isEnabled(BenefitsFeatures.ONBOARDING_COMMERCIAL),
    onPriorAuthorizationPress: () => navigation.navigate(Screen.PRIOR_AUTHORIZATION),
    plans,
    styles: styles.benefitsLanding,
  };
}
