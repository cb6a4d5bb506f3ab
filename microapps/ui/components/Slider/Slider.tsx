/*
 * Draws a slider as three parts in a row: the filled track, the handle and the rest of the track.
 * `useSlider` turns touches, arrow keys and screen reader actions into new values, and the owner
 * passes the value back in, which moves the handle. Keys and reader actions share one `step`
 * function, while touches go through the responder handlers on the outer view.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { MIN_TOUCH_TARGET, type TokenOverrides, useComponentsTheme } from '../../theme';
import type { WebKeyEvent } from '../../utils/webKeys';
import { Text } from '../Text/Text';
import { type SliderOptions, useSlider } from './useSlider';

export interface SliderProps extends SliderOptions {
  accessibilityLabel?: string;
  /** The value in words: shown while it changes, and spoken. */
  formatValue?: (value: number) => string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  tokens?: TokenOverrides<'slider'>;
  variant?: 'large' | 'medium' | 'small' | 'xLarge' | 'xSmall' | 'xxSmall';
}

/**
 * The direction doesn't depend on the orientation: up and right raise the value, down and left
 * lower it.
 */
const ACTIONS: Partial<Record<string, string>> = {
  ArrowDown: 'decrement',
  ArrowLeft: 'decrement',
  ArrowRight: 'increment',
  ArrowUp: 'increment',
};
const HANDLE_WIDTH = 4;

export function Slider({
  accessibilityLabel,
  formatValue = String,
  style,
  testID,
  tokens: overrides,
  variant = 'small',
  ...options
}: SliderProps) {
  // `useSlider` gets the same options and applies its own defaults. The two sets must agree, or
  // the spoken range would differ from the one that touches use.
  const { disabled = false, max = 100, min = 0, orientation = 'horizontal', value } = options;
  const { tokens } = useComponentsTheme('slider', overrides);
  const slider = useSlider(options);
  const { handleHeight, trackHeight } = tokens.sizes[variant];
  const isVertical = orientation === 'vertical';

  const activeColor = disabled ? tokens.disabledActiveTrackColor : tokens.activeTrackColor;
  const inactiveColor = disabled ? tokens.disabledInactiveTrackColor : tokens.inactiveTrackColor;
  // The track's thickness is its width when vertical and its height when horizontal. Its length
  // comes from `flexGrow`.
  const track = { borderRadius: tokens.trackBorderRadius, [isVertical ? 'width' : 'height']: trackHeight };
  const handleColor = disabled ? tokens.disabledHandleColor : tokens.handleColor;

  const handleKeyDown = (event: WebKeyEvent) => {
    const actionName = ACTIONS[event.key];
    // Other keys return before `preventDefault`, so Tab still moves the focus.
    if (!actionName) return;
    // Keeps the arrow keys from scrolling the page as well.
    event.preventDefault();
    slider.step(actionName);
  };

  // The `object` type lets `onKeyDown` be spread onto a view whose props don't declare it.
  const keyProps: object = { onKeyDown: handleKeyDown };
  // The two tracks share the free length by `flexGrow`: a value of 25 between 0 and 100 gives 25
  // and 75. The inner parts take no touches, so the outer view is the target and `locationX` and
  // `locationY` are measured from its edge, as `useSlider` expects. When disabled, the slider
  // leaves the tab order, and the hook ignores keys and actions.
  return (
    <View
      {...slider.responderHandlers}
      {...keyProps}
      // An iPhone lets nobody adjust what has only the role of a slider.
      accessibilityRole="adjustable"
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      accessible
      aria-disabled={disabled || undefined}
      aria-label={accessibilityLabel}
      aria-orientation={orientation}
      aria-valuemax={max}
      aria-valuemin={min}
      aria-valuenow={value}
      aria-valuetext={formatValue(value)}
      onAccessibilityAction={({ nativeEvent }) => slider.step(nativeEvent.actionName)}
      onLayout={slider.handleLayout}
      style={[isVertical ? styles.vertical : styles.horizontal, disabled && styles.disabled, style]}
      tabIndex={disabled ? -1 : 0}
      testID={testID}
    >
      <View pointerEvents="none" style={[track, { backgroundColor: activeColor, flexGrow: slider.percentage }]} />
      <View pointerEvents="none" style={styles.handlePlace}>
        <View
          style={{
            backgroundColor: handleColor,
            borderRadius: HANDLE_WIDTH,
            height: isVertical ? HANDLE_WIDTH : handleHeight,
            width: isVertical ? handleHeight : HANDLE_WIDTH,
          }}
        />
        {slider.isSliding && (
          <View style={[styles.indicator, { backgroundColor: tokens.valueIndicatorBackgroundColor }]}>
            <Text numberOfLines={1} style={{ color: tokens.valueIndicatorTextColor }} variant="labelMedium">
              {formatValue(value)}
            </Text>
          </View>
        )}
      </View>
      <View
        pointerEvents="none"
        style={[
          track,
          isVertical ? styles.verticalRest : styles.rest,
          { backgroundColor: inactiveColor, flexGrow: 100 - slider.percentage },
        ]}
      >
        <View
          style={{
            backgroundColor: tokens.stopColor,
            borderRadius: tokens.stopSize,
            height: tokens.stopSize,
            width: tokens.stopSize,
          }}
        />
      </View>
    </View>
  );
}

/**
 * `column-reverse` puts the filled track at the bottom, so a vertical slider grows upwards, which
 * matches the flipped offset in `useSlider`. The value indicator is placed absolutely above the
 * handle, so showing it doesn't move the tracks.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  handlePlace: { alignItems: 'center', justifyContent: 'center' },
  horizontal: { alignItems: 'center', flexDirection: 'row', gap: 4, minHeight: MIN_TOUCH_TARGET },
  indicator: {
    borderRadius: 16,
    bottom: '100%',
    marginBottom: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    position: 'absolute',
  },
  rest: { alignItems: 'flex-end', justifyContent: 'center', overflow: 'hidden' },
  vertical: { alignItems: 'center', flexDirection: 'column-reverse', gap: 4, height: 160, minWidth: MIN_TOUCH_TARGET },
  verticalRest: { alignItems: 'center', justifyContent: 'flex-start', overflow: 'hidden' },
});
