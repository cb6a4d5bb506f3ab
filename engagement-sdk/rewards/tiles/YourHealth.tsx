/*
 * Renders the rewards section of the dashboard: a title, a subtitle and one badge for each tile
 * the member may use. Tiles come from getTiles as data and stay when at least one of their
 * features is on. The features are read through a subject hook, so the section follows their
 * changes.
 */
import { Badge, BadgeType, BodyCopy, H3 } from '@components';
import { Fragment } from 'react';
import { View } from 'react-native';

import { useBehaviorSubject } from '@core/hooks';

import { EngagementFeatures as Feature } from '../../contract';
import { useContent, useEngagementSdk, useImages, useStyles } from '../../core/hooks';
import { getTiles, type Tile } from './tiles';

/**
 * The default for screen is taken from route, which therefore has to stand before it in the
 * pattern. Tracking goes by screen and navigation by route.
 */
function RewardTile({ description, imageKey, label, params, route, screen = route, title }: Tile) {
  const { navigate, track } = useEngagementSdk();
  const { yourHealth: styles } = useStyles();
  const onPress = () => {
    track(screen, `My Health Dashboard - ${label}`);
    // For a tile without params the second argument is undefined, not an object with empty params.
    navigate(route, params && { params });
  };
  return (
    <Badge
      description={description}
      icon={useImages().png[imageKey]}
      onPress={onPress}
      styleOverrides={{ rootContainer: styles.item }}
      title={title}
      type={BadgeType.BADGE_1}
    />
  );
}

/** The ways into the rewards that the member has. */
export function YourHealth() {
  const content = useContent().dashboard.yourHealth;
  const [features] = useBehaviorSubject(useEngagementSdk().features);
  const { yourHealth: styles } = useStyles();
  const isSmart = features.has(Feature.SMART_REWARDS);
  const title = isSmart ? content.titleForSmartRewards : content.title;
  return (
    <View style={styles.rootContainer}>
      <H3 accessibilityLabel={title} testID={title}>
        {title}
      </H3>
      <BodyCopy>{content.subTitle}</BodyCopy>
      {getTiles(content, isSmart)
        .filter((tile) => tile.features.some((feature) => features.has(feature)))
        .map((tile) => (
          <Fragment key={tile.label}>
            <View style={styles.itemSeperator} />
            <RewardTile {...tile} />
          </Fragment>
        ))}
    </View>
  );
}
