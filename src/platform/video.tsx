import { SharedObject } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Image, StyleSheet, View, type ViewProps } from 'react-native';

import { useFullScreen } from './windows/useFullScreen';

// In a browser expo-video extends a global that Expo's core sets up, and modules are evaluated only when first used.
// oxlint-disable-next-line typescript/no-meaningless-void-operator -- reading the name is what evaluates the core
void SharedObject;

export interface VideoProps extends ViewProps {
  uri: string;
  /** Shown until the video first plays. */
  posterUri?: string;
  paused?: boolean;
  controls?: boolean;
  /** Offer the full-screen control, where the system allows it. */
  fullscreen?: boolean;
  resizeMode?: 'contain' | 'cover';
  /** In seconds. The size is that of the picture, where the platform tells it. */
  onLoad?: (event: { duration: number; naturalSize: { height: number; width: number } }) => void;
  onEnd?: () => void;
  /** Once a second. */
  onProgress?: (event: { currentTime: number }) => void;
  /** The rate is 1 when playback starts and 0 when it pauses. */
  onPlaybackRateChange?: (event: { playbackRate: number }) => void;
}

const WIDE = { height: 9, width: 16 };

interface Reports {
  onEnd: () => void;
  onLoad: () => void;
  onProgress: false | ((currentTime: number) => void);
}

function follow(player: VideoPlayer, { onEnd, onLoad, onProgress }: Reports) {
  let hasLoaded = false;
  const subscriptions = [
    player.addListener('statusChange', ({ status }) => {
      if (status !== 'readyToPlay' || hasLoaded) return;
      hasLoaded = true;
      onLoad();
    }),
    player.addListener('playToEnd', onEnd),
    player.addListener('timeUpdate', ({ currentTime }) => onProgress && onProgress(currentTime)),
  ];
  player.timeUpdateEventInterval = onProgress ? 1 : 0;
  return () => {
    player.timeUpdateEventInterval = 0;
    for (const subscription of subscriptions) subscription.remove();
  };
}

export function Video(props: VideoProps) {
  const {
    uri,
    posterUri,
    paused = true,
    controls = true,
    fullscreen = true,
    resizeMode = 'contain',
    onEnd,
    onLoad,
    onPlaybackRateChange,
    onProgress,
    ...viewProps
  } = props;
  const player = useVideoPlayer(uri);
  const fullScreen = useFullScreen();
  const [hasPlayed, setHasPlayed] = useState(false);

  const onPlayingChange = useEffectEvent((isPlaying: boolean) => {
    if (isPlaying) setHasPlayed(true);
    onPlaybackRateChange?.({ playbackRate: isPlaying ? 1 : 0 });
  });

  useEffect(() => {
    const subscription = player.addListener('playingChange', ({ isPlaying }) => onPlayingChange(isPlaying));
    return () => subscription.remove();
  }, [player]);

  const reportLoad = useEffectEvent(() => {
    onLoad?.({ duration: player.duration, naturalSize: player.videoTrack?.size ?? WIDE });
  });
  const reportEnd = useEffectEvent(() => onEnd?.());
  const reportProgress = useEffectEvent((currentTime: number) => onProgress?.({ currentTime }));
  const followsProgress = Boolean(onProgress);

  // A layout effect, because the player is released before the other effects are cleaned up.
  useLayoutEffect(
    () => follow(player, { onEnd: reportEnd, onLoad: reportLoad, onProgress: followsProgress && reportProgress }),
    [followsProgress, player],
  );

  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  return (
    <View {...viewProps}>
      {posterUri && !hasPlayed && <Image source={{ uri: posterUri }} resizeMode={resizeMode} style={styles.fill} />}
      <VideoView
        player={player}
        nativeControls={controls}
        contentFit={resizeMode}
        fullscreenOptions={{ enable: fullscreen && fullScreen.isAllowed }}
        onFullscreenEnter={fullScreen.onEnter}
        onFullscreenExit={fullScreen.onExit}
        playsInline
        style={styles.fill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { position: 'absolute', width: '100%', height: '100%' } });
