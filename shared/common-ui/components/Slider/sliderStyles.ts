/*
 * Builds the slider's sheet from the toggle switch's colors, with a disabled layer over the base
 * parts, and sets the thumb's radius for the slider's geometry.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, round, scaled } from '../../theming/metrics';
import type { Layered, TextPart } from '../../theming/types';

/**
 * Half of the thumb's 40 below; change both together, or the filled track will no longer end at
 * the thumb's center.
 */
export const THUMB_RADIUS = scaled(20);

export type SliderSheet = Layered<
  {
    container: ViewStyle;
    filledTrack: ViewStyle;
    thumb: ViewStyle;
    thumbText: TextPart;
    track: ViewStyle;
  },
  'disabled'
>;

/**
 * The track has no height and takes it from the filled part inside it. In the disabled layer both
 * get the same color, so only the thumb still shows the value. The cap of 1.3 limits how far the
 * label can outgrow the thumb's fixed circle.
 */
export const makeSliderStyles = ({ toggleSwitch }: ComponentsColors): { slider: SliderSheet } => ({
  slider: {
    container: { justifyContent: 'center', minHeight: MIN_TOUCH_TARGET },
    filledTrack: { backgroundColor: toggleSwitch.activeTrackColor, borderRadius: scaled(2), height: scaled(4) },
    thumb: { ...round(40), ...centered, backgroundColor: toggleSwitch.activeTrackColor, position: 'absolute' },
    thumbText: { color: toggleSwitch.thumbColor, maxFontSizeMultiplier: 1.3 },
    track: { backgroundColor: toggleSwitch.thumbBorderColor, borderRadius: scaled(2) },
    disabled: {
      filledTrack: { backgroundColor: toggleSwitch.disabledTrackColor },
      thumb: { backgroundColor: toggleSwitch.thumbBorderColor },
      track: { backgroundColor: toggleSwitch.disabledTrackColor },
    },
  },
});
