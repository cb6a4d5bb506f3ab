/*
 * Lists the badges with their descriptions and next levels, and scrolls to one of them if the
 * route names it. `RewardsPage` runs the load and owns the scroll view, whose handle comes back
 * through a ref. Once the rows are drawn, the one whose id matches the route reports its layout,
 * and that position is where the page scrolls to.
 */
import { BodyCopy, H1, H3 } from '@components';
import { useCallback, useEffect, useRef } from 'react';
import { Image, View, type LayoutChangeEvent } from 'react-native';

import { getStringProp } from '@core/utils';
import type { ScrollViewHandle } from '@ui';

import { EngagementRoutes } from '../../contract';
import { useContent, useEngagementSdk, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { TAVRIN_ANALYTICS } from '../../tags';
import { RewardsPage } from '../components/RewardsPage';
import type { Achievement } from '../types';
import { NextLevel } from './NextLevel';

interface BadgeRowProps {
  badge: Achievement;
  /**
   * The `y` of this event is measured from the row's parent. It serves as a scroll offset because
   * the rows lie directly in the scrolled content; a wrapping view around them would shift it.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
}

function BadgeRow({ badge, onLayout }: BadgeRowProps) {
  const { aboutBadges: styles } = useStyles();
  return (
    <View onLayout={onLayout} style={styles.badgeCard} testID={`engagement.aboutBadges.${badge.achievementId}`}>
      <Image source={{ uri: badge.imageUrl }} style={styles.badgeCardImage} />
      <View style={styles.badgeSection}>
        <H3 styleOverrides={{ h3: styles.badgeCardTitle }}>{badge.title}</H3>
        <BodyCopy>{badge.description}</BodyCopy>
        <NextLevel badge={badge} />
      </View>
    </View>
  );
}

/** What each badge is for. It opens at the badge that the member came from. */
export function AboutBadgesScreen(props: Parameters<typeof useNavigationParams>[0]) {
  // Without this parameter no row gets a layout handler, and the page stays at the top.
  const achievementId = getStringProp(useNavigationParams(props), 'achievementId');
  const [viewModel, { badges, error, loading }] = useViewModel('aboutBadges');
  const { badges: content } = useContent();
  const { aboutBadges: styles } = useStyles();
  const { track } = useEngagementSdk();
  // Filled by `RewardsPage`, which passes the ref to its scroll view. A row laid out at y 640
  // makes the page jump to 640, without animation.
  const scrollView = useRef<ScrollViewHandle>(null);
  const load = useCallback(() => void viewModel.load(), [viewModel]);
  useEffect(
    () => track(EngagementRoutes.BADGES_ABOUT, TAVRIN_ANALYTICS.STATE.ABOUT_BADGES, undefined, 'trackState'),
    [track],
  );

  // Only once the badges are there is it known where each one is.
  const scrollTo = ({ nativeEvent }: LayoutChangeEvent) =>
    scrollView.current?.scrollTo({ animated: false, y: nativeEvent.layout.y });
  // `loading` is passed on as it is, so the rows give way to the indicator during a load. They are
  // mounted anew afterwards, and the matching row then reports its layout again.
  return (
    <RewardsPage
      error={error}
      errors={content.errors}
      loading={loading}
      loadingText={content.ajaxPendingText}
      onLoad={load}
      ref={scrollView}
    >
      <View style={styles.headSection}>
        <H1>{content.aboutTitle}</H1>
        <BodyCopy>{content.aboutDescription}</BodyCopy>
      </View>
      {badges.map((badge) => (
        <BadgeRow
          badge={badge}
          key={badge.achievementId}
          onLayout={badge.achievementId === achievementId ? scrollTo : undefined}
        />
      ))}
    </RewardsPage>
  );
}
