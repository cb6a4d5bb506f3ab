/*
 * Holds what a video's page must know about its player: whether it is open, the picture's ratio
 * and how far it was watched. Load and progress events feed the counter, and closing asks it for
 * the verdict.
 */
import { useState } from 'react';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';
import { createWatchCounter } from './createWatchCounter';

const { MY_HEALTH_NEWS_VIDEO_COMPLETE, MY_HEALTH_NEWS_VIDEO_PAUSED } = MY_HEALTH_DASHBOARD_TAGS.ACTIONS;

/** `submitVideoWatchTime` gets the seconds once the member closes a video that they have watched. */
export function useHealthNewsVideo({ submitVideoWatchTime }: { submitVideoWatchTime?: (seconds: number) => void }) {
  const { content, getIcon, metrics, styles } = useMyHealthDashboardContext('healthNewsVideo');
  const [videoVisible, setVideoVisible] = useState(false);
  const [videoAspectRatio, setVideoAspectRatio] = useState<number>();
  // `useState` calls the factory once and keeps that counter. Its changes cause no render, however
  // often progress is reported.
  const [counter] = useState(createWatchCounter);

  const onVideoPause = () =>
    metrics.trackAction(MY_HEALTH_NEWS_VIDEO_PAUSED, { videoSecondsViewed: counter.getPosition() });

  return {
    content,
    getIcon,
    onVideoClose() {
      setVideoVisible(false);
      if (counter.hasWatched()) submitVideoWatchTime?.(counter.getPosition());
      // Closing is tracked as a pause as well, whether or not enough was watched.
      onVideoPause();
    },
    onVideoEnd: () => metrics.trackAction(MY_HEALTH_NEWS_VIDEO_COMPLETE, { videoSecondsViewed: 'complete' }),
    onVideoLoad({ duration, naturalSize }: { duration: number; naturalSize: { height: number; width: number } }) {
      // The width goes first: 1600 by 900 gives about 1.78.
      setVideoAspectRatio(naturalSize.width / naturalSize.height);
      counter.load(duration);
    },
    onVideoPause,
    onVideoProgress: ({ currentTime }: { currentTime: number }) => counter.progress(currentTime),
    onWatchVideoPress: () => setVideoVisible(true),
    styles,
    videoAspectRatio,
    videoVisible,
  };
}
