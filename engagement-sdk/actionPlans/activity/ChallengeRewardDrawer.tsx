/*
 * Shows a drawer about the rewards of a plan, opened and closed through the state of the
 * activity's view model. The monetary feature decides both the texts and whether a second badge
 * appears.
 */
import { BodyCopy, BottomDrawer, H3 } from '@components';
import { Image, View } from 'react-native';

import { EngagementFeatures } from '../../contract';
import { useContent, useFeatures, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { getContentImage } from '../../utils/contentImage';

/** Explains what the activities of a plan earn. */
export function ChallengeRewardDrawer() {
  const [viewModel, { data, extra }] = useViewModel('actionPlanActivity');
  const { challengeRewardDrawer: texts } = useContent().actionPlans;
  const isMonetary = useFeatures(EngagementFeatures.MONETARY_REWARDS);
  const styles = useStyles().actionPlans.rewardDrawer;
  // With the feature on, the texts speak of badges and rewards; without it, of badges alone,
  // matching the single badge below.
  const { body, title } = isMonetary ? texts.badgesAndRewards : texts.badges;
  // Undefined until the data has loaded; the labels still show then, and getContentImage receives
  // undefined as the address.
  const pictures = data?.dialogs.monetary;

  // The picture is hidden from screen readers, since the label under it says the same.
  const badge = (label: string, address: string | undefined) => (
    <View style={{ alignItems: 'center' }}>
      <Image aria-hidden resizeMode="contain" source={getContentImage(address)} style={styles.badgeImage} />
      <BodyCopy>{label}</BodyCopy>
    </View>
  );

  return (
    <BottomDrawer
      onClosePressed={() => viewModel.setChallengeRewardPopup(false)}
      showing={extra.showChallengeRewardPopup}
      showTavrin
      title={texts.tavrinTitle}
    >
      <H3 styleOverrides={{ h3: styles.title }}>{title}</H3>
      <BodyCopy styleOverrides={{ bodyCopy: styles.body }}>{body}</BodyCopy>
      <View style={styles.badgeContainer}>
        {badge(texts.basicBadge, pictures?.basicImageUrl)}
        {isMonetary && badge(texts.rewardsBadge, pictures?.tierImageUrl)}
      </View>
    </BottomDrawer>
  );
}
