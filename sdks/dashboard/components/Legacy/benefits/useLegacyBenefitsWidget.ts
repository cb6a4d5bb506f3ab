/*
 * Provides the texts and the header link of the plan usage section; a press opens the summary of
 * the first active medical plan, or the benefits landing page if there is none.
 */
import { AppUrl, Benefits } from '@core/models';

import { LEGACY_DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContext } from '../../../DashboardContext';
import { getMedicalCoverages } from './swiperData';

export function useLegacyBenefitsWidget() {
  const { benefitsService, content, logger, metrics, navigation, navigationHandler } = useDashboardContext();

  async function openBenefits() {
    const [active] = getMedicalCoverages(await benefitsService.getAllCoveragePeriods()).activeMedicalCoverages;
    // The member may have gone elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    // Tracked only after the focus check, so a press that the member has walked away from is not
    // counted.
    metrics.trackAction(LEGACY_DASHBOARD_TAGS.ACTIONS.PLAN_USAGE_VIEW_BENEFITS);
    const params = { coverageCode: Benefits.CoverageTypeCode.MEDICAL, coverageKey: active?.coverageKey };
    navigationHandler.linkTo(
      active ? { action: AppUrl.BENEFITS_PLAN_SUMMARY, params } : { action: AppUrl.BENEFITS_LANDING },
    );
  }

  return {
    content: content.benefits,
    // A failed load is logged and the member stays on the current screen.
    onRightActionPress: () =>
      void openBenefits().catch((error: unknown) => logger.warn('Failed to open the benefits', { error })),
  };
}
