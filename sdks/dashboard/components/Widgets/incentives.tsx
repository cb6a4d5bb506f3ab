/*
 * Renders two dashboard widgets from the same pressable card: one fixed card for the active
 * challenge, and a section of incentive cards narrowed to those the member can use. Both hand a
 * card's texts, link and analytics tag to IllustratedCard, which tracks the tag and then navigates
 * on press.
 */
import { View } from 'react-native';

import type { LinkRequest } from '@core/host';
import { AppUrl } from '@core/models';
import { CTACard } from '@ui';

import type { DashboardContent } from '../../content';
import { DASHBOARD_TAGS, DashboardFeatures } from '../../contract';
import { useScopedDashboardContext } from '../../DashboardContext';
import { DashboardSection } from '../DashboardSection';

interface IllustratedCardProps {
  card: DashboardContent['challenges'];
  link: LinkRequest;
  tag: string;
  /**
   * Middle part of the test ID: "incentivesWidget" with a card testId of "rewards" gives
   * "dashboard.incentivesWidget.rewards".
   */
  widget: string;
}

function IllustratedCard({ card, link, tag, widget }: IllustratedCardProps) {
  const { getIllustration, metrics, navigationHandler, styles } = useScopedDashboardContext('dashboardSection');

  function onCTACardPress() {
    metrics.trackAction(tag);
    navigationHandler.linkTo(link);
  }

  return (
    <CTACard
      icon={getIllustration(card.illustration) ?? undefined}
      onPress={onCTACardPress}
      styles={styles.ctaCard}
      subtitle={card.description}
      testID={`dashboard.${widget}.${card.testId}`}
      title={card.title}
    />
  );
}

export function ActiveChallengeWidget() {
  const { content } = useScopedDashboardContext('challenges');
  const { styles } = useScopedDashboardContext('dashboardSection');
  return (
    <View style={styles.container}>
      <IllustratedCard
        card={content}
        link={{ action: AppUrl.INCENTIVES_CHALLENGES, params: { loadActiveChallenges: true } }}
        tag={DASHBOARD_TAGS.ACTIONS.ACTIVE_CHALLENGES}
        widget="activeChallengeWidget"
      />
    </View>
  );
}

export function IncentivesWidget() {
  const { content, features, navigationHandler } = useScopedDashboardContext('incentives');
  // A card needs both its feature switched on and a destination that navigation can reach;
  // otherwise it would show but lead nowhere.
  const cards = content.cards.filter(
    ({ appUrl, feature }) => features.isEnabled(feature) && navigationHandler.canLinkTo(appUrl),
  );
  // Without this return the section header would stand above an empty list.
  if (cards.length === 0) return null;

  const hasChallenges = features.isEnabled(DashboardFeatures.CHALLENGES);
  const hasRewards = features.anyEnabled([DashboardFeatures.SMART_REWARDS, DashboardFeatures.STOREFRONT]);
  // Counts only when exactly one of the two flags is on. Equal flags, both on or both off, give
  // rewardsAndChallenges in the header below; challenges alone gives challenges, and rewards alone
  // gives myRewards.
  const headerOfOne = hasChallenges ? content.challenges : content.myRewards;

  return (
    <DashboardSection
      header={hasChallenges === hasRewards ? content.rewardsAndChallenges : headerOfOne}
      testID="dashboard.incentivesWidget.title"
    >
      {cards.map((card) => (
        <IllustratedCard
          key={card.title}
          card={card}
          link={{ action: card.appUrl, params: card.params }}
          tag={card.adobeTag}
          widget="incentivesWidget"
        />
      ))}
    </DashboardSection>
  );
}
