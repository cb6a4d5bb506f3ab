/*
 * Draws a banner with one button that asks for the member's interests. What the button leads to is
 * left to the caller's onAction, while the card itself takes care of the tracking, the texts and
 * the picture.
 */
import { IllustrationCard, IllustrationCardType } from '@components';

import { useContent, useEngagementSdk, useImages, useStyles } from '../core/hooks';
import { TAVRIN_ANALYTICS } from '../tags';

/** Invites the member to say what they care about. */
export function InterestsIntroCard({ onAction }: { onAction: () => void }) {
  const { track } = useEngagementSdk();
  const { interestContent: content } = useContent();
  const { interestCard: styles } = useStyles();

  // Tracks first and then hands over, so the press is recorded under the dashboard before onAction
  // can lead elsewhere.
  const onPress = () => {
    track(TAVRIN_ANALYTICS.SCREEN.DASHBOARD, 'My Health Dashboard - Add Interests Button');
    onAction();
  };

  return (
    <IllustrationCard
      backgroundImage={useImages().png.interestsIntro}
      buttonText={content.getStarted}
      content={content.bannerSubtitle}
      onPressButton={onPress}
      styleOverrides={{ rootContainer: styles.interestsIntro }}
      title={content.bannerTitle}
      type={IllustrationCardType.LARGE_HORIZONTAL}
    />
  );
}
