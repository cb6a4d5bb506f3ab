/*
 * Renders a label and a switch in one pressable row. A press reports the opposite of the current
 * `value`, and the picture of the switch follows once the parent passes the new value in. The
 * style sheet decides the order of label and switch, through a variant that `labelPosition` turns
 * on.
 */
import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { SwitchTrack } from './SwitchTrack';
import { toggleOptionVariants } from './toggleStyles';

interface ToggleOptionProps {
  accessibilityLabel?: string;
  disabled?: boolean;
  /** Passed back with each change. */
  index?: number;
  label: string;
  labelPosition?: 'left' | 'right';
  /**
   * Gets the requested value. The second argument is left out altogether when no `index` was
   * given.
   */
  onValueChange?: (value: boolean, index?: number) => void;
  styles?: StyleOverrides<'toggleOption'>;
  testID?: string;
  value: boolean;
}

/** A labelled switch. The whole row is one control, so a screen reader stops at it once. */
export function ToggleOption({
  accessibilityLabel,
  disabled,
  index,
  label,
  labelPosition = 'left',
  onValueChange,
  styles: overrides,
  testID,
  value,
}: ToggleOptionProps) {
  // The markup always has the label first. With the label on the right, the `labelRight` variant
  // reverses the row instead.
  const styles = applyLayers(useStyles('toggleOption', overrides), {
    params: { labelRight: labelPosition === 'right' },
    variants: toggleOptionVariants,
  });
  // The pressed opacity is kept in the label's sheet but belongs to the row's `Touchable`, so it
  // is taken out before the rest is used as a view style.
  const { activeOpacity, ...labelStyle } = styles.label;

  return (
    <Touchable
      activeOpacity={activeOpacity}
      aria-checked={value}
      aria-label={accessibilityLabel ?? label}
      disabled={disabled}
      onPress={() => (index === undefined ? onValueChange?.(!value) : onValueChange?.(!value, index))}
      role="switch"
      style={styles.container}
      testID={testID}
    >
      <View style={labelStyle}>
        <Text body style={{ textAlign: labelPosition }} styles={styles.labelText}>
          {label}
        </Text>
      </View>
      <SwitchTrack disabled={disabled} styles={styles.switch} value={value} />
    </Touchable>
  );
}
