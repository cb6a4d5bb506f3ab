/*
 * Shows how much of a medical plan has been used, in a section whose header link opens the
 * benefits. The data is read in two steps: PlanUsage reads the coverage periods and picks one
 * coverage, then BenefitsPlanProgressSwiper loads the progress for it. If either step yields
 * nothing, the same empty card appears inside the section.
 */
import { Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Swiper } from '@ui';

import { useDashboardContextOnly } from '../../../DashboardContext';
import { DashboardCard } from '../../DashboardCard';
import { DashboardSection } from '../../DashboardSection';
import { EmptyCard } from '../EmptyCard';
import { BenefitsSwiperItem } from './BenefitsSwiperItem';
import { getMedicalCoverages, type MedicalCoverage } from './swiperData';
import { useBenefitsPlanProgressSwiper } from './useBenefitsPlanProgressSwiper';
import { useLegacyBenefitsWidget } from './useLegacyBenefitsWidget';

function NoBenefitsCard() {
  const { noBenefitSubTitle, noBenefitTitle } = useDashboardContextOnly().content.benefits;
  return <EmptyCard icon={Icon.STOCKS} subtitle={noBenefitSubTitle} title={noBenefitTitle} />;
}

/**
 * A component of its own because its hook needs a coverage, and React does not allow PlanUsage to
 * call a hook only when it has found one.
 */
function BenefitsPlanProgressSwiper({ coverage }: { coverage: MedicalCoverage }) {
  const { swiper } = useDashboardContextOnly().styles.planProgressSwiper;
  const { onIndexChange, planProgressSwiperData } = useBenefitsPlanProgressSwiper(coverage);
  // A coverage may exist without any progress to show, so this is checked separately from the
  // missing coverage in PlanUsage.
  if (planProgressSwiperData.length === 0) return <NoBenefitsCard />;
  return (
    <Swiper onIndexChanged={onIndexChange} showPagination styles={swiper} testID="dashboard.planProgressSwiper">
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
  // The first active coverage wins. If none is active, the first medical one is taken whatever its
  // status, and undefined remains only when there is no medical coverage.
  const coverage = activeMedicalCoverages[0] ?? allMedicalCoverages[0];
  return coverage ? <BenefitsPlanProgressSwiper coverage={coverage} /> : <NoBenefitsCard />;
}

export function LegacyBenefitsWidget() {
  const { content, onRightActionPress } = useLegacyBenefitsWidget();
  return (
    <DashboardSection header={content.title} onRightActionPress={onRightActionPress} rightActionText={content.moreLink}>
      <DashboardCard inSection>
        <PlanUsage />
      </DashboardCard>
    </DashboardSection>
  );
}
