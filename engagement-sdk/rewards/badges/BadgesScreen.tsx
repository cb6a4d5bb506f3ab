/*
 * Lists the member's badges as cards with a progress bar, and ends with a link to more about
 * badges. The view model supplies the badges and handles both kinds of press, so the screen itself
 * does no navigation. `RewardsPage` triggers the load and shows the failure or the wait in place
 * of the list.
 */
import { BodyCopy, BodyLink, FootNote, H1, H3, IconNames, ProgressBar, ProgressBarType } from '@components';
import { useCallback } from 'react';
import { Image, View } from 'react-native';

import { Touchable } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { RewardsPage } from '../components/RewardsPage';
import type { Achievement } from '../types';
import { NextLevel } from './NextLevel';

/**
 * The whole card is one touch target. The bar takes the percentage straight from the badge, with
 * no rounding or limiting here, and the label below it is a separate field that is not worked out
 * from that number.
 */
function BadgeCard({ badge, onPress }: { badge: Achievement; onPress: () => void }) {
  const { badges: styles } = useStyles();
  return (
    <Touchable onPress={onPress} style={styles.badgeCard} testID={`engagement.badges.${badge.achievementId}`}>
      <View style={styles.badgeTopSection}>
        <Image source={{ uri: badge.imageUrl }} style={styles.badgeImage} />
        <View style={styles.badgeRightSection}>
          <H3>{badge.title}</H3>
          <BodyCopy>{badge.description}</BodyCopy>
        </View>
      </View>
      <ProgressBar percentageComplete={badge.progressPercentage} type={ProgressBarType.SMALL} />
      <View style={styles.badgeFooterSection}>
        <FootNote styleOverrides={{ footNote: styles.footerProgres }}>{badge.progressLabel}</FootNote>
        <NextLevel badge={badge} />
      </View>
    </Touchable>
  );
}

/** What the member has achieved, by category. */
export function BadgesScreen() {
  const [viewModel, { badges, error, loading }] = useViewModel('badges');
  const { badges: content } = useContent();
  const { badges: styles } = useStyles();
  // `RewardsPage` uses this both for the visit and for its retry button.
  const load = useCallback(() => void viewModel.load(), [viewModel]);

  // The indicator appears only while the list is empty, so cards that are already there stay
  // during a repeated load. It also keeps the text for an empty list from showing while a load is
  // still running.
  return (
    <RewardsPage
      error={error}
      errors={content.errors}
      loading={loading && badges.length === 0}
      loadingText={content.ajaxPendingText}
      onLoad={load}
    >
      <View style={styles.headSection}>
        <H1>{content.title}</H1>
        <BodyCopy>{badges.length > 0 ? content.description : content.empty}</BodyCopy>
      </View>
      {badges.map((badge) => (
        <BadgeCard
          badge={badge}
          key={badge.achievementId}
          onPress={() => viewModel.onPressBadge(badge.achievementId, badge.title)}
        />
      ))}
      <BodyLink iconName={IconNames.CHEVRON_RIGHT_ROUND} onPress={() => viewModel.onPressViewBadges()}>
        {content.viewBadges}
      </BodyLink>
    </RewardsPage>
  );
}
