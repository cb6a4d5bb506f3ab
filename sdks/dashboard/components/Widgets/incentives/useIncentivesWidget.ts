import { DashboardFeatures } from '../../../contract';
import { useScopedDashboardContext } from '../../../DashboardContext';

export function useIncentivesWidget() {
  const { content, features, navigationHandler } = useScopedDashboardContext('incentives');
  const cards = content.cards.filter(
    ({ appUrl, feature }) => features.isEnabled(feature) && navigationHandler.canLinkTo(appUrl),
  );

  const hasChallenges = features.isEnabled(DashboardFeatures.CHALLENGES);
  const hasRewards = features.anyEnabled([DashboardFeatures.SMART_REWARDS, DashboardFeatures.STOREFRONT]);
  const headerOfOne = hasChallenges ? content.challenges : content.myRewards;

  return { cards, header: hasChallenges === hasRewards ? content.rewardsAndChallenges : headerOfOne };
}
