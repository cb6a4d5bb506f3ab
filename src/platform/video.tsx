import { SharedObject } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View, type ViewProps } from 'react-native';

// In a browser expo-video extends a global that Expo's core sets up, and modules are evaluated only when first used.
// oxlint-disable-next-line typescript/no-meaningless-void-operator -- reading the name is what evaluates the core
void SharedObject;

export interface VideoProps extends ViewProps {
  uri: string;
  /** Shown until the video first plays. */
  posterUri?: string;
  paused?: boolean;
  controls?: boolean;
  /** Offer the full-screen control. */
  fullscreen?: boolean;
  resizeMode?: 'contain' | 'cover';
  /** The rate is 1 when playback starts and 0 when it pauses. */
  onPlaybackRateChange?: (event: { playbackRate: number }) => void;
}

export function Video(props: VideoProps) {
  const {
    uri,
    posterUri,
    paused = true,
    controls = true,
    fullscreen = true,
    resizeMode = 'contain',
    onPlaybackRateChange,
    ...viewProps
  } = props;
  const player = useVideoPlayer(uri);
  const [hasPlayed, setHasPlayed] = useState(false);

  const onPlayingChange = useEffectEvent((isPlaying: boolean) => {
    if (isPlaying) setHasPlayed(true);
    onPlaybackRateChange?.({ playbackRate: isPlaying ? 1 : 0 });
  });

  useEffect(() => {
    const subscription = player.addListener('playingChange', ({ isPlaying }) => onPlayingChange(isPlaying));
    return () => subscription.remove();
  }, [player]);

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
        fullscreenOptions={{ enable: fullscreen }}
        playsInline
        style={styles.fill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { position: 'absolute', width: '100%', height: '100%' } });
