/*
 * Shows the earned amount beside a badge and, if there is a yearly cap, a progress bar with the
 * limit under it.
 */
import { DisplayText2, FootNote, ProgressBar, ProgressBarType } from '@components';
import { Image, View } from 'react-native';

import { useHasLargeText } from '@ui';

import { useContent, useImages, useStyles } from '../../core/hooks';
import { fillPlaces } from '../fillPlaces';
import type { BhrIncentives } from '../types';
import { useAmountText } from './useAmountText';

/** How much the member has earned, and of how much. */
export function CollectedRewards({ incentives }: { incentives: BhrIncentives }) {
  const { earnRewardsDollars: content } = useContent().rewards;
  const { rewardsProgress: styles } = useStyles().earnRewards;
  // The default covers an undefined amount, which then counts as 0. A cap that is missing or 0
  // hides the bar and the limit, which also avoids a division by zero. With 125 earned of 300,
  // 41.67 is rounded to 42 percent.
  const { dollarAmountCap: cap, earnedDollarAmount: earned = 0, rewardType } = incentives;
  const isStacked = useHasLargeText();
  // One formatter serves both the earned amount and the cap, so the two are written in the same
  // way.
  const amountOf = useAmountText(rewardType);

  return (
    <View style={[styles.rootContainer, isStacked && styles.stacked]}>
      <Image source={useImages().png.rewardsBadge} style={styles.image} />
      <View style={[styles.texts, !isStacked && styles.beside]}>
        <DisplayText2 styleOverrides={{ displayText2: styles.title }} testID="engagement.rewards.earned">
          {`${amountOf(earned)} ${content.dollarCollected.toLowerCase()}`}
        </DisplayText2>
        {cap ? (
          <>
            <ProgressBar percentageComplete={Math.round((earned / cap) * 100)} type={ProgressBarType.LARGE} />
            <FootNote>{fillPlaces(content.yearlyLimit, { '{limit}': amountOf(cap) })}</FootNote>
          </>
        ) : null}
      </View>
    </View>
  );
}
