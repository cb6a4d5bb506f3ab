/*
 * Works out which incentive cards to show, what each does on press and which header fits. The
 * header follows the feature flags, not the cards that are left after filtering.
 */
import { DashboardFeatures } from '../../../contract';
import { useDashboardContext } from '../../../DashboardContext';
import { useTrackedLink } from '../../../hooks/useTrackedLink';

export function useIncentivesWidget() {
  const { content, features, navigationHandler } = useDashboardContext('incentives');
  const trackedLink = useTrackedLink();
  // The filter runs before the map, so handlers are made only for cards that are enabled and
  // reachable.
  const cards = content.cards
    .filter(({ appUrl, feature }) => features.isEnabled(feature) && navigationHandler.canLinkTo(appUrl))
    .map((card) => ({
      ...card,
      onCTACardPress: trackedLink(card.adobeTag, { action: card.appUrl, params: card.params }),
    }));

  const hasChallenges = features.isEnabled(DashboardFeatures.CHALLENGES);
  const hasRewards = features.anyEnabled([DashboardFeatures.SMART_REWARDS, DashboardFeatures.STOREFRONT]);
  // With challenges on and rewards off the flags differ and challenges is used; when they are
  // equal, the combined header replaces this value.
  const headerOfOne = hasChallenges ? content.challenges : content.myRewards;

  return { cards, header: hasChallenges === hasRewards ? content.rewardsAndChallenges : headerOfOne };
}
