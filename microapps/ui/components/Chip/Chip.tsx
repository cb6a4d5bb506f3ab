/*
 * Draws a short label in a pill, in one of two forms. Without `onPress` it is a plain view that
 * holds the close control inside the pill; with it, the pill sits in a pressable and the close
 * control stands beside that. Both forms share the content, the control and the look that
 * `useChipLook` layers from tokens, mode, state and status.
 */
import { chipStates, chipVariants, type TokenSets } from '@models/lib/common/theme';
import { useMemo } from 'react';
import { type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Pressable } from '@platform/pressable';

import { type ActionAnalytics, useAnalyticsTracking } from '../../analytics';
import { applyTokenLayers, MIN_TOUCH_TARGET, type TokenOverrides, useComponentsTheme } from '../../theme';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';

/**
 * Joined with `Status` to find the token entry, so `error` reads `errorStatus`; a new name here
 * needs a matching entry in the tokens.
 */
type ChipStatus = 'error' | 'inactive' | 'info' | 'success' | 'warning';

export interface ChipProps extends ActionAnalytics, Omit<PressableProps, 'children' | 'onPress' | 'style'> {
  /**
   * The chip's label is read out instead if this is missing.
   */
  closeAccessibilityLabel?: string;
  /**
   * Has no effect without `onClose`, and the other way round: the control needs both.
   */
  closeIcon?: string;
  disabled?: boolean;
  icon?: string;
  label: string;
  mode?: (typeof chipVariants)[number];
  /** With `closeIcon`, puts a control of its own on the chip. */
  onClose?: () => void;
  /**
   * Its presence picks the pressable form, so pass `undefined`, not an empty function, for a plain
   * tag.
   */
  onPress?: () => void;
  rippleColor?: string;
  selected?: boolean;
  status?: ChipStatus;
  style?: StyleProp<ViewStyle>;
  tokens?: TokenOverrides<'chip'>;
}

/**
 * The memo depends on the single values and not on the object that holds them, which the caller
 * builds anew on each render.
 */
function useChipLook(tokens: TokenSets['chip'], { disabled, mode, selected, status }: Partial<ChipProps>) {
  return useMemo(() => {
    const look = applyTokenLayers(tokens, {
      active: { [String(mode)]: true, disabled, selected },
      states: chipStates,
      variants: chipVariants,
    });
    // The status is spread last and so wins over the mode and the disabled state where they share
    // entries. A selected chip skips it, which keeps the selected colors visible: `warning` with
    // `selected` looks like any other selected chip.
    return { ...look, ...(status && !selected && look[`${status}Status`]) };
  }, [disabled, mode, selected, status, tokens]);
}

/** A word in a pill: a tag, a choice if it can be pressed, or an applied filter if it can be closed. */
export function Chip({
  accessibilityRole,
  analytics,
  analyticsProperties,
  closeAccessibilityLabel,
  closeIcon,
  disabled = false,
  icon,
  label,
  mode = 'flat',
  onClose,
  onPress,
  rippleColor,
  selected = false,
  status,
  style,
  testID,
  tokens: overrides,
  ...props
}: ChipProps) {
  const { tokens } = useComponentsTheme('chip', overrides);
  const look = useChipLook(tokens, { disabled, mode, selected, status });
  const { dataSet, handleAnalytics } = useAnalyticsTracking({ analytics: analytics ?? testID, analyticsProperties });
  // Wraps the chip's own press; closing calls `onClose` directly and doesn't pass through the
  // analytics handler.
  const handlePress = useMemo(() => handleAnalytics(() => onPress?.()), [handleAnalytics, onPress]);

  // A checkbox or radio reports its state as checked, while another pressable chip is a button
  // that reports it as pressed. The two attributes are never set together.
  const isCheckable = accessibilityRole === 'checkbox' || accessibilityRole === 'radio';
  const pill = [
    styles.pill,
    {
      backgroundColor: look.backgroundColor,
      borderColor: look.borderColor,
      borderRadius: look.borderRadius,
      borderWidth: look.borderWidth,
      minWidth: look.minWidth,
      opacity: look.opacity,
      paddingHorizontal: look.paddingHorizontal,
      paddingVertical: look.paddingVertical,
    },
  ];
  const content = (
    <>
      {icon ? <Icon color={look.textColor} name={icon} size={18} /> : null}
      <Text style={[styles.label, { color: look.textColor }]} variant="labelLarge">
        {label}
      </Text>
    </>
  );
  // Kept out of the chip's pressable so that closing doesn't also count as a press of the chip.
  // The control is at least 28 wide, and the slop of 8 on both sides brings the touch area to 44.
  // It is disabled along with the chip.
  const closeControl = closeIcon && onClose && (
    <Pressable
      aria-label={closeAccessibilityLabel ?? label}
      disabled={disabled}
      hitSlop={8}
      onPress={onClose}
      role="button"
      style={styles.close}
      testID={testID && `${testID}-close`}
    >
      <Icon color={look.textColor} name={closeIcon} size={18} />
    </Pressable>
  );

  // The remaining props, among them the accessibility ones, are for the pressable form and aren't
  // applied here.
  if (!onPress) {
    return (
      <View style={[pill, closeControl ? styles.closable : undefined, style]} testID={testID}>
        {content}
        {closeControl}
      </View>
    );
  }
  // `style` goes on the outer row and not on the pill, so a caller's margin also moves the close
  // control. The pressable has the minimum touch height and centers the pill, which can therefore
  // stay lower than the area that reacts.
  return (
    <View style={[styles.target, style]}>
      <Pressable
        {...{ dataSet }}
        accessibilityState={{ selected }}
        android_ripple={rippleColor ? { color: rippleColor } : undefined}
        aria-checked={isCheckable ? selected : undefined}
        aria-pressed={isCheckable ? undefined : selected}
        aria-label={label}
        disabled={disabled}
        onPress={handlePress}
        role={isCheckable ? accessibilityRole : 'button'}
        style={({ pressed }) => [styles.press, pressed && styles.pressed]}
        testID={testID}
        {...props}
      >
        <View style={pill}>{content}</View>
      </Pressable>
      {closeControl}
    </View>
  );
}

/**
 * `closable` follows the pill in the style list and clears its vertical padding. The close control
 * already fills the minimum touch height, so a padding of 6 would make the chip 12 higher than
 * needed.
 */
const styles = StyleSheet.create({
  closable: { minHeight: MIN_TOUCH_TARGET, paddingVertical: 0 },
  close: { alignItems: 'center', justifyContent: 'center', minHeight: MIN_TOUCH_TARGET, minWidth: 28 },
  label: { flexShrink: 1 },
  pill: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 6 },
  press: { flexShrink: 1, justifyContent: 'center', minHeight: MIN_TOUCH_TARGET },
  pressed: { opacity: 0.7 },
  target: { alignItems: 'center', flexDirection: 'row', flexShrink: 1 },
});
