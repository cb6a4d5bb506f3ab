/*
 * Puts a video's preview into the page's head and plays the video in a full-screen modal.
 * `useHealthNewsVideo` is called outside the modal and its handlers are passed on to `Player`, so
 * the watched position outlives the player. `Player` is mounted only while the modal is open, and
 * a hosted address is not asked for before that.
 */
import { Image, StyleSheet, View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { useAsyncResourceWhen } from '@core/sdk';
import { getHostedVideoUrl } from '@platform/hostedVideo';
import { Video } from '@platform/video';
import { FullScreenModal, Touchable } from '@ui';

import { HealthNewsHeader } from '../../components/news/HealthNewsHeader';
import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import type { HealthNewsArticle, HealthNewsContentParams } from '../../services/news/types';
import { useHealthNewsVideo } from './useHealthNewsVideo';

/**
 * Derived from the hook, so that a handler added there is known to `Player` without a second
 * declaration.
 */
type VideoState = ReturnType<typeof useHealthNewsVideo>;

function Player({ item, ...video }: VideoState & { item: HealthNewsArticle }) {
  const { brightcoveConfig } = useMyHealthDashboardContextOnly();
  // An address in the item goes before the hosted lookup, and the dental one before the general
  // source.
  const address = item.dentalVideoUri ?? item.source;
  // The hook has to run on every render, so the condition is an argument and a missing id needs a
  // fallback to satisfy the type.
  const [hostedReader] = useAsyncResourceWhen(
    !address,
    getHostedVideoUrl,
    brightcoveConfig,
    item.brightcoveVideoId ?? '',
  );
  const uri = address ?? hostedReader();

  // A playback rate of 0 means a pause; other rates are not reported. The ratio is 16 / 9 until
  // `onLoad` has brought the real one. Without an address nothing is drawn.
  return uri ? (
    <Video
      onEnd={video.onVideoEnd}
      onLoad={video.onVideoLoad}
      onPlaybackRateChange={({ playbackRate }) => playbackRate === 0 && video.onVideoPause()}
      onProgress={video.onVideoProgress}
      paused={false}
      style={{ aspectRatio: video.videoAspectRatio ?? 16 / 9, maxHeight: '100%', width: '100%' }}
      uri={uri}
    />
  ) : null;
}

/**
 * Without `submitVideoWatchTime` pauses and the end are still tracked, but nobody is told that the
 * video was watched.
 */
interface HealthNewsVideoProps {
  fromActionPlan?: HealthNewsContentParams['fromActionPlan'];
  item: HealthNewsArticle;
  submitVideoWatchTime?: (seconds: number) => void;
}

/** The head of a video's page. A press on the preview opens the player over the whole screen. */
export function HealthNewsVideo({ fromActionPlan, item, submitVideoWatchTime }: HealthNewsVideoProps) {
  const video = useHealthNewsVideo({ submitVideoWatchTime });
  const { content, getIcon, onVideoClose, onWatchVideoPress, styles, videoVisible } = video;
  const { colorScheme, errorBoundary } = useMyHealthDashboardContextOnly().theme;

  // The close button and the modal's own request to close both run `onVideoClose`, so the tracking
  // and the report happen either way.
  return (
    <HealthNewsHeader fromActionPlan={fromActionPlan} item={item}>
      <Touchable
        aria-label={formatLabel(content.play, { title: item.title })}
        onPress={onWatchVideoPress}
        style={styles.videoPreviewContainer}
        testID="healthNews.video.preview"
      >
        {item.image && <Image source={{ uri: item.image.uri }} style={[StyleSheet.absoluteFill, { opacity: 0.6 }]} />}
        {getIcon(Icon.PLAY_ROUND, { style: styles.playIcon })}
      </Touchable>
      {videoVisible && (
        <FullScreenModal backgroundColor={colorScheme.black} label={item.title} onRequestClose={onVideoClose}>
          <View style={styles.closeButtonContainer}>
            <Touchable aria-label={content.close} onPress={onVideoClose} style={styles.closeButton}>
              {getIcon(Icon.CANCEL, { fill: colorScheme.white, height: 24, width: 24 })}
            </Touchable>
          </View>
          <View style={styles.flex}>
            <errorBoundary.screen>
              <Player item={item} {...video} />
            </errorBoundary.screen>
          </View>
        </FullScreenModal>
      )}
    </HealthNewsHeader>
  );
}
