import { AppUrl, Benefits, Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Swiper } from '@ui';

import { LEGACY_DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';
import { DashboardCard } from '../../DashboardCard';
import { DashboardSection } from '../../DashboardSection';
import { EmptyCard } from '../EmptyCard';
import { BenefitsSwiperItem } from './BenefitsSwiperItem';
import { getMedicalCoverages, type MedicalCoverage } from './swiperData';
import { useBenefitsPlanProgressSwiper } from './useBenefitsPlanProgressSwiper';

function NoBenefitsCard() {
  const { noBenefitSubTitle, noBenefitTitle } = useDashboardContextOnly().content.benefits;
  return <EmptyCard icon={Icon.STOCKS} subtitle={noBenefitSubTitle} title={noBenefitTitle} />;
}

function BenefitsPlanProgressSwiper({ coverage }: { coverage: MedicalCoverage }) {
  const { onIndexChange, planProgressSwiperData } = useBenefitsPlanProgressSwiper(coverage);
  if (planProgressSwiperData.length === 0) return <NoBenefitsCard />;
  return (
    <Swiper onIndexChanged={onIndexChange} showPagination testID="dashboard.planProgressSwiper">
      {planProgressSwiperData.map((entry) => (
        <BenefitsSwiperItem key={entry.memberCode} coverage={coverage} entry={entry} />
      ))}
    </Swiper>
  );
}

/** The plan in force, or else one that has ended. */
function PlanUsage() {
  const [readPeriods] = useAsyncResource(useDashboardContextOnly().benefitsService.getAllCoveragePeriods);
  const { activeMedicalCoverages, allMedicalCoverages } = getMedicalCoverages(readPeriods());
  const coverage = activeMedicalCoverages[0] ?? allMedicalCoverages[0];
  return coverage ? <BenefitsPlanProgressSwiper coverage={coverage} /> : <NoBenefitsCard />;
}

function useLegacyBenefitsWidget() {
  const { benefitsService, content, logger, metrics, navigationHandler } = useDashboardContextOnly();

  async function openBenefits() {
    const [active] = getMedicalCoverages(await benefitsService.getAllCoveragePeriods()).activeMedicalCoverages;
    metrics.trackAction(LEGACY_DASHBOARD_TAGS.ACTIONS.PLAN_USAGE_VIEW_BENEFITS);
    const params = { coverageCode: Benefits.CoverageTypeCode.MEDICAL, coverageKey: active?.coverageKey };
    navigationHandler.linkTo(
      active ? { action: AppUrl.BENEFITS_PLAN_SUMMARY, params } : { action: AppUrl.BENEFITS_LANDING },
    );
  }

  return {
    content: content.benefits,
    onRightActionPress: () =>
      void openBenefits().catch((error: unknown) => logger.warn('Failed to open the benefits', { error })),
  };
}

export function LegacyBenefitsWidget() {
  const { content, onRightActionPress } = useLegacyBenefitsWidget();
  return (
    <DashboardSection header={content.title} onRightActionPress={onRightActionPress} rightActionText={content.moreLink}>
      <DashboardCard>
        <PlanUsage />
      </DashboardCard>
    </DashboardSection>
  );
}
