/*
 * Draws a round, raised button: an animated wrapper for the caller's motion, a touchable that
 * carries the shadow and the accessibility traits, and a circle that shows the content. Props that
 * are not picked out for the button go on to the circle.
 */
import type { ComponentProps } from 'react';
import { Animated, type ViewStyle } from 'react-native';

import { MIN_TOUCH_TARGET } from '../../theming/metrics';
import { fendraColors } from '../../theming/palette';
import { Circle, type CircleProps } from '../Circle/Circle';
import { Touchable } from '../Touchable/Touchable';

export interface FloatingActionButtonProps extends Omit<CircleProps, 'styles'> {
  accessibilityHint?: string;
  /** Lets the caller slide or fade the button. */
  animatedStyle?: ComponentProps<typeof Animated.View>['style'];
  /** Makes it a button that stays on or off. */
  checked?: boolean;
  disabled?: boolean;
  expanded?: boolean;
  onPress?: () => void;
  styles?: { container?: ViewStyle };
}

/**
 * `elevation` gives the shadow on Android, the shadow properties on iOS. The suffix 33 is a hex
 * alpha, 51 of 255 or 20 %, and needs a six-digit hex colour before it. A radius far beyond half
 * the size keeps the ends round at any size.
 */
const surface: ViewStyle = {
  alignSelf: 'baseline',
  backgroundColor: fendraColors.WHITE,
  borderRadius: 1000,
  elevation: 10,
  shadowColor: `${fendraColors.BLACK}33`,
  shadowOffset: { width: 0, height: 8 },
  shadowOpacity: 1,
  shadowRadius: 10,
};

/**
 * Keeps the circle from falling below the touch target, even at a small `size`.
 */
const circleStyles = { container: { minHeight: MIN_TOUCH_TARGET, minWidth: MIN_TOUCH_TARGET, borderRadius: 1000 } };

export function FloatingActionButton({
  accessibilityHint,
  accessibilityLabel,
  animatedStyle,
  checked,
  disabled = false,
  expanded,
  onPress,
  size = 'large',
  styles,
  testID,
  ...circleProps
}: FloatingActionButtonProps) {
  return (
    <Animated.View style={animatedStyle}>
      <Touchable
        {...(checked === undefined ? undefined : ({ 'aria-checked': checked, role: 'switch' } as const))}
        accessibilityHint={accessibilityHint}
        activeOpacity={0.8}
        aria-expanded={expanded}
        aria-label={accessibilityLabel}
        disabled={disabled}
        onPress={onPress}
        style={[surface, styles?.container]}
        testID={testID}
      >
        <Circle {...circleProps} size={size} styles={circleStyles} />
      </Touchable>
    </Animated.View>
  );
}
