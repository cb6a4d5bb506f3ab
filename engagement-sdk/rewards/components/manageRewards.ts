import { AppUrl } from '@core/models';

import { EngagementFeatures, EngagementRoutes } from '../../contract';
import { useContent, useEngagementSdk, useFeatures } from '../../core/hooks';
import { useEngagementContextOnly } from '../../EngagementContext';
import { TAVRIN_ANALYTICS } from '../../tags';

/** Opens what the member can spend their rewards on. Absent for a member who has no such place. */
export function useManageRewards(): (() => void) | undefined {
  const { navigationHandler } = useEngagementContextOnly();
  const { navigate, track } = useEngagementSdk();
  const { path } = useContent().dashboard.yourHealth.redeemRewards;
  if (!navigationHandler.canLinkTo(AppUrl.INCENTIVES_LANDING)) return undefined;
  return () => {
    track(EngagementRoutes.INCENTIVES, TAVRIN_ANALYTICS.ACTION.MANAGE_MY_REWARDS);
    navigate(EngagementRoutes.INCENTIVES, { params: { path } });
  };
}

/** Empty where the plan has no such link. */
export function useHealthyRewardLinkText(): string {
  const { manageRewardsLink } = useContent().rewards.earnRewardsDollars;
  return useFeatures(EngagementFeatures.CHIP_MANAGE_MY_REWARDS) ? manageRewardsLink : '';
}
