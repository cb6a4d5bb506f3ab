/*
 * Shows earned points and a badge in a bottom drawer whose visibility follows from its data. It is
 * open while either value is defined, so the owner closes it by clearing both in onClosePressed,
 * which the drawer and its button share. A row also needs its own feature to be switched on.
 */
import { Badge, BadgeType, BottomDrawer, Button, ButtonType } from '@components';
import { View } from 'react-native';

import { EngagementFeatures } from '../../contract';
import { useContent, useFeatures, useImages } from '../../core/hooks';
import type { RewardDrawerData } from '../../rewards/transformRewardResponse';

/** What the member has earned by an activity or a plan. */
export function ActionPlanRewardDrawer({
  badge,
  onClosePressed,
  points,
}: RewardDrawerData & { onClosePressed: () => void }) {
  const { activity, yourHealth } = useContent().dashboard;
  const { rewardDrawer } = activity.content.rate;
  const hasBadges = useFeatures(EngagementFeatures.BADGES);
  const hasPoints = useFeatures(EngagementFeatures.NON_MONETARY_REWARDS);
  const picture = useImages().png[yourHealth.earnRewards.imageKey];

  // The ternaries end in null because `hasPoints && points` alone would yield 0 for zero points,
  // and React Native fails on a bare number outside a Text.
  return (
    <BottomDrawer
      onClosePressed={onClosePressed}
      showing={badge !== undefined || points !== undefined}
      showTavrin
      title={rewardDrawer.title}
    >
      <View style={{ gap: 16, padding: 20 }}>
        {hasPoints && points ? (
          <Badge description={rewardDrawer.points} icon={picture} title={`${points}`} type={BadgeType.BADGE_2} />
        ) : null}
        {hasBadges && badge ? (
          <Badge
            description={badge.subtitle}
            icon={badge.icon ? { uri: badge.icon } : undefined}
            title={badge.title}
            type={BadgeType.BADGE_2}
          />
        ) : null}
        <Button
          buttonText={rewardDrawer.button}
          onPress={onClosePressed}
          styleOverrides={{ stretchGuard: { flex: 0 } }}
          type={ButtonType.LARGE_PRIMARY_ACTIVE}
        />
      </View>
    </BottomDrawer>
  );
}
