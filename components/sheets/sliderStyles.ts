/*
 * Builds the slider's sheet, in which tracks, ticks and thumb lie over one another and the
 * vertical measures follow from one height.
 */
import type { ColorScheme } from '../theming/colors';
import { centered, circle, square } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

const HEIGHT = 40;
const MIDDLE = HEIGHT / 2 - 1;

export function defaultStyles({
  slider,
}: ColorScheme): Views<'filledTrack' | 'slider' | 'thumb' | 'tick' | 'unfilledTrack'> & Texts<'thumbLabel'> {
  // Without `as const`, `position` would be a plain string, which `ViewStyle` does not accept.
  const track = { borderRadius: 1, height: 2, position: 'absolute', top: MIDDLE } as const;

  return {
    filledTrack: { ...track, backgroundColor: slider.filledTrack },
    slider: { height: HEIGHT, justifyContent: 'center', width: '100%' },
    thumb: { ...centered, ...circle(HEIGHT), backgroundColor: slider.thumb, position: 'absolute' },
    thumbLabel: { color: slider.thumbLabel },
    tick: { ...square(2), backgroundColor: slider.tick, position: 'absolute', top: MIDDLE },
    unfilledTrack: { ...track, backgroundColor: slider.unfilledTrack },
  };
}
