/*
 * Loads the welcome video's address through the benefits service and plays it full screen,
 * reporting a play to the metrics. It must be rendered inside the benefits context, which supplies
 * the service, the features and the metrics.
 */
import { useRequiredContext } from '@core/hooks';
import { useAsyncResource } from '@core/sdk';
import { BenefitsContext } from '@sdks/benefits';
import { BenefitsFeatures } from '@sdks/benefits/contract';
import { useFirstPlay, VideoPlayer } from '@ui';

import { ONE_TAVRIN_ANALYTICS } from '../../../analytics/tags';
import { useTavrinContext } from '../../../state';

const { MEDICARE_ONBOARDING_EXPLORE_VIDEO_BUTTON, ONBOARDING_EXPLORE_VIDEO_BUTTON } = ONE_TAVRIN_ANALYTICS.ACTIONS;

function useOnboardingVideo() {
  const content = useTavrinContext().content.onboarding.welcome.benefitsScreen;
  const benefits = useRequiredContext(BenefitsContext, 'useOnboardingVideo requires a benefit SDK context');
  const { benefitsService, features, metrics } = benefits;
  // The method is handed over without its object, so it must not rely on being called on
  // benefitsService.
  const [readVideo] = useAsyncResource(benefitsService.getOnboardingWelcomeVideoUrl);

  // Attached to the player's rate change. The feature is looked up when the callback runs, and it
  // decides which of the two actions is counted.
  const onVideoPlayerPress = useFirstPlay(() => {
    const isCommercial = features.isEnabled(BenefitsFeatures.ONBOARDING_COMMERCIAL);
    metrics.trackAction(isCommercial ? ONBOARDING_EXPLORE_VIDEO_BUTTON : MEDICARE_ONBOARDING_EXPLORE_VIDEO_BUTTON);
  });

  // Reading happens during render, so an error thrown by it reaches the InlineBoundary that
  // OnboardingBenefits puts around this component.
  return { content, onVideoPlayerPress, videoUrl: readVideo().videoUrl };
}

export function OnboardingVideo() {
  const { content, onVideoPlayerPress, videoUrl } = useOnboardingVideo();
  return (
    <VideoPlayer
      fullscreen
      accessibilityLabel={content.videoTitle}
      onPlaybackRateChange={onVideoPlayerPress}
      posterUrl={content.videoThumbnailUrl}
      testID="onboarding.benefits.video"
      videoUrl={videoUrl}
    />
  );
}
