/*
 * Lays out one pressable row of an icon and an optional label, with room for further content below
 * the label. It holds no state: the caller passes `checked` together with the matching icon, and
 * the press handler and role arrive through the remaining props.
 */
import type { TypographyKey } from '@models/lib/common/theme';
import type { ReactNode, Ref } from 'react';
import { type PressableProps, StyleSheet, View } from 'react-native';

import { Pressable } from '@platform/pressable';

import { MIN_TOUCH_TARGET, useComponentsTheme } from '../../theme';
import { type Focusable, useFocusable } from '../../utils/useFocusElement';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';

export interface ChoiceLook {
  accessibilityLabel?: string;
  /** Of the label, and of the drawing while it is not checked. */
  color?: string;
  disabled?: boolean;
  label?: string;
  labelVariant?: TypographyKey;
  ref?: Ref<Focusable>;
  testID?: string;
}

/**
 * The keys of `ChoiceLook` are taken out of `PressableProps`, so that its own types for `ref`,
 * `disabled` and the rest hold without a clash.
 */
interface ChoiceRowProps extends ChoiceLook, Omit<PressableProps, 'children' | 'style' | keyof ChoiceLook> {
  checked: boolean | 'mixed';
  /**
   * Shown under the label, and only when there is one. Their presence also aligns the icon with
   * the top of the row.
   */
  children?: ReactNode;
  gap: number;
  icon: string;
  iconTestID?: string;
}

const DISABLED_OPACITY = 0.5;

/** What a check box and a radio button share: one control, which its label belongs to. */
export function ChoiceRow({
  accessibilityLabel,
  checked,
  children,
  color,
  disabled = false,
  gap,
  icon,
  iconTestID,
  label,
  labelVariant = 'bodyMedium',
  ref,
  testID,
  ...props
}: ChoiceRowProps) {
  const { colors } = useComponentsTheme();
  const element = useFocusable(ref);

  // Used for the icon only while `checked` is false. 'mixed' is truthy, so a partly checked box
  // takes the primary colour just as a checked one does.
  const restColor = color ?? colors['Schemes/On Surface Variant'];
  // `props` is spread last, so an aria attribute or a style passed in it replaces the one set
  // here.
  return (
    <Pressable
      aria-checked={checked}
      aria-label={accessibilityLabel ?? label}
      disabled={disabled}
      ref={element}
      style={[styles.row, { gap }, children ? styles.top : undefined, disabled && styles.disabled]}
      testID={testID}
      {...props}
    >
      <Icon color={checked ? colors['Schemes/Primary'] : restColor} name={icon} testID={iconTestID} />
      {label ? (
        <View style={styles.texts}>
          <Text
            style={color && !disabled ? { color } : undefined}
            testID={testID && `${testID}-label`}
            variant={labelVariant}
          >
            {label}
          </Text>
          {children}
        </View>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: DISABLED_OPACITY },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    flexShrink: 1,
    minHeight: MIN_TOUCH_TARGET,
    minWidth: MIN_TOUCH_TARGET,
    paddingVertical: 8,
  },
  texts: { flexShrink: 1 },
  top: { alignItems: 'flex-start' },
});
