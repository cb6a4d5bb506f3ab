import { useRefocusEffect } from '@core/hooks';
import { Benefits } from '@core/models';
import { resourceCache, useAsyncResourceWhen } from '@core/sdk';
import type { BenefitProgress } from '@sdks/benefits/contract';

import { LEGACY_DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';
import { getCoverageInformation, isOutOfNetwork, type MedicalCoverage } from './swiperData';

/** A plan with tiers has several networks of its own. The first is the one that is shown. */
function inNetworkOf({ benefitCode, networks }: BenefitProgress) {
  const ownNetworks = networks.filter(({ benefitOption }) => !Benefits.outOfNetworkCodes.has(benefitOption.code));
  const inNetwork = ownNetworks[0]?.benefitOption.code ?? '';
  return ownNetworks.filter(({ benefitOption }) => !isOutOfNetwork(benefitOption.code, benefitCode.code, inNetwork));
}

/** Suspends while the plan progress loads. */
export function useBenefitsPlanProgressSwiper(coverage: MedicalCoverage) {
  const { benefitsService, metrics } = useDashboardContextOnly();
  const { contractUid, coverageKey, isNonStandardSourceSystem = false, planProgressCode } = coverage;
  const { getNssPlanProgressInfo, getPlanProgressInfo } = benefitsService;
  const [readStandard] = useAsyncResourceWhen(
    !isNonStandardSourceSystem,
    getPlanProgressInfo,
    coverageKey,
    Benefits.CoverageTypeCode.MEDICAL,
    true,
  );
  const [readNss] = useAsyncResourceWhen(isNonStandardSourceSystem, getNssPlanProgressInfo, {
    contractuid: contractUid,
    coverageKey,
    isFamily: true,
    planProgressCode,
  });
  const progress = readStandard() ?? readNss();

  // Home stays mounted for the session, and would keep a blank answer that the service does not.
  useRefocusEffect(() => {
    if (progress?.planProgress.benefits.length) return;
    resourceCache(getPlanProgressInfo).clear();
    resourceCache(getNssPlanProgressInfo).clear();
  });

  const networks = progress?.planProgress.benefits.flatMap(inNetworkOf) ?? [];

  return {
    onIndexChange: () => metrics.trackAction(LEGACY_DASHBOARD_TAGS.ACTIONS.PLAN_USAGE_SWIPE),
    planProgressSwiperData: getCoverageInformation(progress?.members ?? [], networks),
  };
}
