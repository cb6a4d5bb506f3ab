/*
 * Shows a reward icon that opens a drawer about what can be earned. Whether rewards are enabled
 * decides the title, the text and the number of badges, so the three agree.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Drawer, Text, Touchable } from '@ui';

import { MyHealthDashboardFeatures } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

/** Explains what finishing activities earns. */
export function ChallengeRewardsTooltip() {
  const { content, features, getIllustration, styles, testId } = useMyHealthDashboardContext('challengeRewardsTooltip');
  const [isOpen, setIsOpen] = useState(false);
  const hasRewards = features.isEnabled(MyHealthDashboardFeatures.REWARDS);
  // Both variants carry a title and a body, so the drawer needs no further check for its texts.
  const { body, title } = hasRewards ? content.badgesAndRewards : content.badges;

  // A plain function rather than a component, as it needs no state. The name picks the
  // illustration and the label is the text beneath it.
  const renderBadge = (name: string, label: string) => (
    <View style={styles.badge}>
      {getIllustration(name, { style: styles.badgeImage })}
      <Text bodySmall style={{ textAlign: 'center' }}>
        {label}
      </Text>
    </View>
  );

  return (
    <>
      <Touchable
        aria-label={content.challengeInfo}
        onPress={() => setIsOpen(true)}
        style={styles.challengeRewardsButton}
        testID={testId`button`}
      >
        {getIllustration('REWARD', { style: styles.rewardIcon })}
      </Touchable>
      <Drawer onRequestClose={() => setIsOpen(false)} title={title} visible={isOpen}>
        <Text>{body}</Text>
        <View style={styles.badgesRow}>
          {renderBadge('TAKE_ACTION', content.basicBadge)}
          {hasRewards && renderBadge('INCENTIVES_BADGE', content.rewardsBadge)}
        </View>
      </Drawer>
    </>
  );
}
