/*
 * Plays a video in a rounded frame, with two ways of control. On iOS the platform's player is in
 * charge and rate changes go straight to the caller. Elsewhere the `paused` state drives the
 * player: a press on the covering button and the player's own events both pass through `report`,
 * which updates the state and tells the caller once for each change. The button leaves when
 * playback starts, unless `controls` is off; then it stays as an invisible area that pauses.
 */
import Play from 'lucide-react-native/icons/play';
import { type ReactNode, useRef, useState } from 'react';
import { type HostInstance, Image, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { system } from '@platform/system';
import { Video, type VideoProps } from '@platform/video';

import { useAccessibility } from '../../hooks/useAccessibility';
import { createIcon } from '../../icons/createIcon';
import { useContent } from '../../theming/ComponentsContext';
import { centered, spacing, square } from '../../theming/metrics';
import { fendraColors } from '../../theming/palette';
import { Circle } from '../Circle/Circle';
import { Touchable } from '../Touchable/Touchable';

interface VideoPlayerProps extends Pick<VideoProps, 'controls' | 'fullscreen' | 'onPlaybackRateChange' | 'resizeMode'> {
  accessibilityLabel?: string;
  customPlayButton?: ReactNode;
  initiallyPaused?: boolean;
  posterUrl?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  videoUrl: string;
}

const PlayIcon = createIcon(Play, { solid: true });

/** A 16:9 video. iOS draws a play control of its own; elsewhere ours covers the video while it is paused. */
export function VideoPlayer({
  accessibilityLabel,
  controls = true,
  customPlayButton,
  initiallyPaused = true,
  onPlaybackRateChange,
  posterUrl,
  resizeMode = 'cover',
  style,
  testID = 'video-player',
  videoUrl,
  ...props
}: VideoPlayerProps) {
  const content = useContent('videoPlayer');
  // `initiallyPaused` is read on the first render only; a later change of the prop does not start
  // or stop the video.
  const [paused, setPaused] = useState(initiallyPaused);

  // Points at the frame, not the button, because the frame is still there after the button has
  // gone.
  const frameRef = useRef<HostInstance>(null);
  const { setAccessibilityFocus } = useAccessibility();

  // Lets through only a switch between paused and playing. With `paused` true, a press reports
  // rate 1, sets `paused` to false and calls the caller; when the player then sends rate 1 itself,
  // (1 === 0) equals the new `paused` and it stops here. A change from 1 to 2 during playback
  // stops here too, as neither is a pause.
  const report = (event: { playbackRate: number }) => {
    // The video echoes a change that a press has already reported.
    if ((event.playbackRate === 0) === paused) return;
    setPaused(event.playbackRate === 0);
    onPlaybackRateChange?.(event);
  };
  const toggle = () => {
    // `paused` keeps this render's value even after `report` has set the new one, so the check
    // below asks whether the video was paused before the press. Focus moves only if the button is
    // about to disappear; without `controls` it stays and keeps the focus.
    report({ playbackRate: paused ? 1 : 0 });
    // Our button makes way for the system's controls.
    if (paused && controls) setAccessibilityFocus(frameRef);
  };
  // Names what a press will do, not the present state.
  const action = paused ? content.play : content.pause;

  return (
    <FocusTarget ref={frameRef} style={[styles.frame, style]} testID={testID}>
      {system.isIOS ? (
        <Video
          {...props}
          accessible
          aria-label={accessibilityLabel}
          controls={controls}
          onPlaybackRateChange={onPlaybackRateChange}
          posterUri={posterUrl}
          resizeMode={resizeMode}
          role="group"
          style={styles.video}
          uri={videoUrl}
        />
      ) : (
        <>
          <Video
            {...props}
            controls={controls && !paused}
            onPlaybackRateChange={report}
            paused={paused}
            resizeMode="contain"
            style={styles.video}
            uri={videoUrl}
          />
          {(paused || !controls) && (
            <Touchable
              activeOpacity={0.9}
              aria-label={accessibilityLabel ? `${action}, ${accessibilityLabel}` : action}
              onPress={toggle}
              style={styles.videoButton}
              testID={`${testID}.toggle`}
            >
              {paused && posterUrl ? (
                <Image resizeMode={resizeMode} source={{ uri: posterUrl }} style={StyleSheet.absoluteFill} />
              ) : null}
              {paused &&
                (customPlayButton ?? (
                  <Circle size="large">
                    <PlayIcon style={styles.playIcon} />
                  </Circle>
                ))}
            </Touchable>
          )}
        </>
      )}
    </FocusTarget>
  );
}

/**
 * The frame has no height of its own and takes that of the video: 320 wide gives 180 high. The
 * button is positioned absolutely, so it covers the video without adding to that height, and
 * `overflow` clips both to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: { backgroundColor: fendraColors.GRAY_333333, borderRadius: spacing.u10, overflow: 'hidden', width: '100%' },
  playIcon: { ...square(24), color: fendraColors.WHITE },
  video: { aspectRatio: 16 / 9, width: '100%' },
  videoButton: { ...StyleSheet.absoluteFill, ...centered },
});
