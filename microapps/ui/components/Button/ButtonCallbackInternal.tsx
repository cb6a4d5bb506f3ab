/*
 * Draws a labelled button that runs a callback: a wrapper, a pressable inside it, then a spinner
 * or an icon, then the label. Colors, measures and the final disabled state come from
 * `useButtonCommon`, while `useAnalyticsTracking` wraps the press. The remaining props are spread
 * last on the pressable, which lets the link buttons replace the role, but also lets a caller
 * replace the defaults set before them.
 */
import { type Ref, useMemo } from 'react';
import { ActivityIndicator, type PressableProps, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { Pressable } from '@platform/pressable';

import { type ActionAnalytics, useAnalyticsTracking } from '../../analytics';
import type { TokenOverrides } from '../../theme';
import { type Focusable, useFocusable } from '../../utils/useFocusElement';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { type ButtonSize, type ButtonVariant, useButtonCommon } from './useButtonCommon';

export interface ButtonCallbackProps
  extends ActionAnalytics, Omit<PressableProps, 'children' | 'disabled' | 'onPress' | 'style'> {
  alignLeft?: boolean;
  /**
   * Goes on the view around the icon, so it has no effect while the spinner stands there instead.
   */
  animatedIconStyle?: AnimatedStyle<ViewStyle>;
  'aria-controls'?: string;
  disabled?: boolean;
  /** As wide as its parent. */
  expand?: boolean;
  icon?: string;
  iconRight?: boolean;
  label: string;
  /**
   * Puts a spinner in place of the icon and blocks presses, without the faded colors of
   * `disabled`.
   */
  loading?: boolean;
  noPadding?: boolean;
  onPress?: () => void;
  ref?: Ref<Focusable>;
  /** Of the press on Android; otherwise the button dims. */
  rippleColor?: string;
  size?: ButtonSize;
  tokens?: TokenOverrides<'button'>;
  variant?: ButtonVariant;
}

/**
 * The test ID also names the label: `save` gives `save-text`, and without one the label gets none
 * either.
 */
export function ButtonCallbackInternal({
  accessibilityLabel,
  alignLeft = false,
  analytics,
  analyticsProperties,
  animatedIconStyle,
  disabled = false,
  expand = false,
  icon,
  iconRight = false,
  label,
  loading = false,
  noPadding = false,
  onPress,
  ref,
  rippleColor,
  size = 'sm',
  testID,
  tokens,
  variant = 'filled',
  ...props
}: ButtonCallbackProps) {
  const { dataSet, handleAnalytics } = useAnalyticsTracking({ analytics: analytics ?? testID, analyticsProperties });
  // The inner arrow passes no arguments on, so the press event does not reach `onPress`. A missing
  // `onPress` is allowed, and the press still runs through the analytics wrapper.
  const handlePress = useMemo(() => handleAnalytics(() => onPress?.()), [handleAnalytics, onPress]);
  const look = { alignLeft, disabled, expand, iconRight, loading, noPadding, size, tokens, variant };
  // The flag that comes back is also true while loading, so use it for the pressable and not the
  // `disabled` prop, or a busy button could be pressed again.
  const { disabled: isDisabled, iconSize, styles } = useButtonCommon(look);

  const element = useFocusable(ref);

  return (
    <View style={styles.wrapper}>
      <Pressable
        {...{ dataSet }}
        android_ripple={rippleColor ? { color: rippleColor } : undefined}
        aria-busy={loading}
        aria-label={accessibilityLabel ?? label}
        disabled={isDisabled}
        onPress={handlePress}
        ref={element}
        role="button"
        style={({ pressed }) => [styles.container, pressed && { opacity: 0.7 }]}
        testID={testID}
        {...props}
      >
        {loading && (
          <View aria-hidden>
            <ActivityIndicator color={styles.label.color} size={iconSize} />
          </View>
        )}
        {icon && !loading ? (
          <Animated.View style={animatedIconStyle}>
            <Icon color={String(styles.label.color)} name={icon} size={iconSize} />
          </Animated.View>
        ) : null}
        <Text
          // Any larger, and a long word no longer fits a button of a small phone.
          maxFontSizeMultiplier={2}
          style={styles.label}
          testID={testID && `${testID}-text`}
          variant={styles.typographyKey}
        >
          {label}
        </Text>
      </Pressable>
    </View>
  );
}
