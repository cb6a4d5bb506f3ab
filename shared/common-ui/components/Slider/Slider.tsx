import { use } from 'react';
import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { FieldContext } from '../Field/FieldContext';
import { Text } from '../Text/Text';
import { THUMB_RADIUS } from './sliderStyles';
import { type SliderOptions, useSlider } from './useSlider';

interface SliderProps extends SliderOptions {
  accessibilityLabel?: string;
  styles?: StyleOverrides<'slider'>;
  testID?: string;
  /** Written on the thumb. */
  thumbLabel?: string;
  /** What a screen reader says for the value, such as "10 miles". */
  valueText?: string;
}

const ADJUSTABLE = [{ name: 'decrement' }, { name: 'increment' }];

/** Slides under a finger, and moves by a step for the arrow keys and a screen reader's gestures. */
export function Slider({
  accessibilityLabel,
  styles: overrides,
  testID,
  thumbLabel,
  valueText = thumbLabel,
  ...options
}: SliderProps) {
  const { disabled, max, min = 0, value } = options;
  const styles = applyLayers(useStyles('slider', overrides), { params: { disabled }, variants: ['disabled'] });
  const { label } = use(FieldContext);
  const { handlers, left } = useSlider(options, THUMB_RADIUS);

  return (
    <View
      {...handlers}
      // An iPhone lets nobody adjust what has only the role of a slider.
      accessibilityRole="adjustable"
      accessibilityActions={ADJUSTABLE}
      accessible
      aria-disabled={disabled}
      aria-label={accessibilityLabel ?? label}
      aria-valuemax={max}
      aria-valuemin={min}
      aria-valuenow={value}
      aria-valuetext={valueText}
      style={styles.container}
      tabIndex={disabled ? -1 : 0}
      testID={testID}
    >
      <View pointerEvents="none" style={styles.track}>
        <View style={[styles.filledTrack, { width: left + THUMB_RADIUS }]} />
      </View>
      <View pointerEvents="none" style={[styles.thumb, { left }]}>
        <Text bold bodySmall styles={styles.thumbText}>
          {thumbLabel}
        </Text>
      </View>
    </View>
  );
}
