/*
 * Draws a pressable row with a tick box and an optional label. The component holds no checked
 * state: `isChecked` picks the box style and the tick, and a press just calls `onPress`, so the
 * parent has to pass a new value back for the box to change.
 */
import { View } from 'react-native';

import { Touchable, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { BodyCopy } from '../Typography/Typography';

interface CheckBoxProps {
  accessibilityLabel?: string;
  disabled?: boolean;
  isChecked: boolean;
  label?: string;
  onPress: () => void;
  styleOverrides?: Overrides<StyleTree['checkbox']>;
}

const selectSheet = (tree: StyleTree) => tree.checkbox;

/**
 * `accessibilityLabel` falls back to `label`, so a box without a visible label needs its own to be
 * announced.
 */
export function CheckBox({
  label,
  accessibilityLabel = label,
  disabled = false,
  isChecked,
  onPress,
  styleOverrides,
}: CheckBoxProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked}
      disabled={disabled}
      onPress={onPress}
      role="checkbox"
      style={[styles.rootContainer, disabled && { opacity: 0.5 }]}
      testID={`checkbox_${label}`}
    >
      <View style={isChecked ? styles.iconContainerChecked : styles.iconContainerUnchecked}>
        {isChecked && <Icon color="white" name={IconNames.CHECKMARK} size={18} />}
      </View>
      {label ? <BodyCopy style={styles.label}>{label}</BodyCopy> : null}
    </Touchable>
  );
}
