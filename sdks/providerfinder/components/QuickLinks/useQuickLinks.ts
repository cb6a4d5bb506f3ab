/*
 * Loads the quick links for the current member criteria and adds what is needed to show them:
 * texts, styles and two flags. One flag depends on a feature of the selected plan, the other on
 * whether the full procedures screen exists here.
 */
import { ProviderFinder } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useHasScreen } from '../../hooks/useHasScreen';
import { useSearchParams } from '../../hooks/useSearchParams';
import { useValidatePlanEligibility } from '../../hooks/useValidatePlanEligibility';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { memberCriteriaOf } from '../../utils/searchRequests';

/** The links of the selected member. Whoever shows them is drawn anew for another. */
export function useQuickLinks() {
  const { content, providerFinderService, styles, testId } = useProviderFinderContext('quickLinks');
  const memberCriteria = memberCriteriaOf(useSearchParams());
  const { hasFeatureInSelectedPlan } = useValidatePlanEligibility();
  const hasScreen = useHasScreen();
  const [readQuickLinks] = useAsyncResource(providerFinderService.getQuickLinks, { memberCriteria });

  // The loaded answer is spread first, so the keys below win over any of the same name.
  return {
    ...readQuickLinks(),
    content,
    hasEyc: hasFeatureInSelectedPlan([ProviderFinder.TavrinFeatures.HAS_EYC]),
    hasMoreProceduresToShow: hasScreen(Screen.TUNDREL_PROCEDURES),
    styles,
    testId,
  };
}
