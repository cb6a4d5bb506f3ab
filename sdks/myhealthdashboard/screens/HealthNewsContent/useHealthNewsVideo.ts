import { useRef, useState } from 'react';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';

const { MY_HEALTH_NEWS_VIDEO_COMPLETE, MY_HEALTH_NEWS_VIDEO_PAUSED } = MY_HEALTH_DASHBOARD_TAGS.ACTIONS;

/** In seconds: a longer step between two reports is a jump. */
const JUMP = 3;
/** In percent of the video. */
const WATCHED = 60;

/** Follows how much of a video the member has really watched. All counts are in seconds. */
export function useHealthNewsVideo({ submitVideoWatchTime }: { submitVideoWatchTime?: (seconds: number) => void }) {
  const { content, getIcon, metrics, styles } = useMyHealthDashboardContext('healthNewsVideo');
  const [videoVisible, setVideoVisible] = useState(false);
  const [videoAspectRatio, setVideoAspectRatio] = useState<number>();
  const watched = useRef({ duration: 0, lastProgress: 0, position: 0, skipped: 0 });

  const onVideoPause = () =>
    metrics.trackAction(MY_HEALTH_NEWS_VIDEO_PAUSED, { videoSecondsViewed: watched.current.position });

  return {
    content,
    getIcon,
    onVideoClose() {
      setVideoVisible(false);
      const { duration, position, skipped } = watched.current;
      const percent = (seconds: number) => (duration ? (seconds / duration) * 100 : 0);
      if (percent(position) >= WATCHED && percent(skipped) < WATCHED) submitVideoWatchTime?.(position);
      onVideoPause();
    },
    onVideoEnd: () => metrics.trackAction(MY_HEALTH_NEWS_VIDEO_COMPLETE, { videoSecondsViewed: 'complete' }),
    onVideoLoad({ duration, naturalSize }: { duration: number; naturalSize: { height: number; width: number } }) {
      setVideoAspectRatio(naturalSize.width / naturalSize.height);
      watched.current.duration = duration;
    },
    onVideoPause,
    onVideoProgress({ currentTime }: { currentTime: number }) {
      const count = watched.current;
      const delta = currentTime - count.lastProgress;
      if (Math.abs(delta) > JUMP) count.skipped = Math.max(0, count.skipped + delta);
      count.lastProgress = currentTime;
      count.position = currentTime;
    },
    onWatchVideoPress: () => setVideoVisible(true),
    styles,
    videoAspectRatio,
    videoVisible,
  };
}
