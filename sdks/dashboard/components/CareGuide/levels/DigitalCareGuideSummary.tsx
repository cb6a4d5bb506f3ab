/*
 * Shows the last level of the guide: the onboarding video, followed by one accordion for each
 * reminder in the content. The video's address is read inside OnboardingVideo, beneath an
 * InlineBoundary, so the reminders and the finish button are not tied to that read. Reminder
 * titles double as React keys and must differ from one another.
 */
import { View } from 'react-native';

import { useAsyncResource } from '@core/sdk';
import { Accordion, InlineBoundary, Text, useFirstPlay, VideoPlayer } from '@ui';

import { DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContextOnly, useDashboardContext } from '../../../DashboardContext';
import { LevelFrame } from '../LevelFrame';
import { DigitalCareGuideLevel } from '../progress';

function useOnboardingVideo() {
  const { benefitsService, content, metrics } = useDashboardContextOnly();
  const [readVideo] = useAsyncResource(benefitsService.getOnboardingWelcomeVideoUrl);

  // The player calls this on changes of playback rate, which can happen many times in one viewing,
  // so the tracking goes through useFirstPlay and not straight into the handler.
  const onVideoPlayerPress = useFirstPlay(() => {
    metrics.trackAction(DASHBOARD_TAGS.ACTIONS.ONBOARDING_VIDEO_PLAYED);
  });

  // This content is the onboarding video's own section, not that of the care guide.
  return { content: content.onboardingVideo, onVideoPlayerPress, videoUrl: readVideo().videoUrl };
}

function OnboardingVideo() {
  const { content, onVideoPlayerPress, videoUrl } = useOnboardingVideo();
  return (
    <VideoPlayer
      accessibilityLabel={content.videoTitle}
      fullscreen
      onPlaybackRateChange={onVideoPlayerPress}
      posterUrl={content.videoThumbnailUrl}
      testID="dashboard.onboarding.video"
      videoUrl={videoUrl}
    />
  );
}

export function DigitalCareGuideSummary() {
  const { content, getIllustration, styles, theme } = useDashboardContext('digitalCareGuide');
  return (
    <LevelFrame level={DigitalCareGuideLevel.Summary} picture={getIllustration('DIGITAL_CARE_GUIDE_SUMMARY')}>
      <View style={styles.video}>
        <InlineBoundary expectedHeight={174 * theme.scale}>
          <OnboardingVideo />
        </InlineBoundary>
      </View>
      {content.reminders.map(({ body, title }) => (
        <Accordion key={title} label={title}>
          <Text bodySmall>{body}</Text>
        </Accordion>
      ))}
    </LevelFrame>
  );
}
