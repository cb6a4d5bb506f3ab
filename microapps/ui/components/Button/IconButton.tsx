/*
 * Draws a button that is just an icon, in a box whose width and height are the same. Theme tokens
 * give the colors and measures, a defined `selected` turns the button into a toggle with colors of
 * its own, and the press goes through the analytics wrapper. The caller's `style` is laid over the
 * variant and the pressed look, and the remaining props come last on the pressable.
 */
import { useMemo } from 'react';
import { type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Pressable } from '@platform/pressable';

import { type ActionAnalytics, useAnalyticsTracking } from '../../analytics';
import { type TokenOverrides, useComponentsTheme } from '../../theme';
import { Icon } from '../Icon/Icon';
import type { ButtonSize, ButtonVariant } from './useButtonCommon';

export interface IconButtonProps extends ActionAnalytics, Omit<PressableProps, 'children' | 'onPress' | 'style'> {
  /**
   * Required, because there is no visible text that a screen reader could fall back on.
   */
  accessibilityLabel: string;
  icon: string;
  onPress?: () => void;
  /** For a button that stays pressed. */
  selected?: boolean;
  size?: ButtonSize;
  style?: StyleProp<ViewStyle>;
  tokens?: TokenOverrides<'iconButton'>;
  /**
   * Filled gets a background and outlined a border; another variant gets neither, just the icon.
   */
  variant?: ButtonVariant;
}

export function IconButton({
  accessibilityLabel,
  analytics,
  analyticsProperties,
  icon,
  onPress,
  selected,
  size = 'sm',
  style,
  testID,
  tokens: overrides,
  variant = 'filled',
  ...props
}: IconButtonProps) {
  const { colors, tokens } = useComponentsTheme('iconButton', overrides);
  const { dataSet, handleAnalytics } = useAnalyticsTracking({ analytics: analytics ?? testID, analyticsProperties });
  const handlePress = useMemo(() => handleAnalytics(() => onPress?.()), [handleAnalytics, onPress]);

  const { filled } = tokens;
  // `undefined` and `false` differ here: the first means the button is no toggle and keeps the
  // base colors, the second picks the `unselected` set.
  const stateColors = selected === undefined ? undefined : filled[selected ? 'selected' : 'unselected'];
  // The state's entries are spread last and replace the base ones they share. Both colors are used
  // by the filled variant alone.
  const { containerColor, iconColor } = { ...filled, ...stateColors };
  // Without a radius token the corner is half the box, which makes a circle: a box of 40 gets a
  // radius of 20.
  const { containerSize, iconSize } = tokens[size];

  return (
    <Pressable
      {...{ dataSet }}
      accessibilityState={{ selected }}
      aria-label={accessibilityLabel}
      aria-pressed={selected}
      onPress={handlePress}
      role="button"
      style={({ pressed }) => [
        styles.container,
        { borderRadius: tokens.borderRadius ?? containerSize / 2, height: containerSize, width: containerSize },
        variant === 'filled' && { backgroundColor: containerColor },
        variant === 'outlined' && { borderColor: colors['Schemes/Outline'], borderWidth: 1 },
        pressed && styles.pressed,
        style,
      ]}
      testID={testID}
      {...props}
    >
      <Icon color={variant === 'filled' ? iconColor : 'Schemes/On Surface Variant'} name={icon} size={iconSize} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
});
