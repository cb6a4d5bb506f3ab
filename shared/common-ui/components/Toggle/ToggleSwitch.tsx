/*
 * Makes a switch without a visible label pressable. A press reports the opposite of `value` and
 * changes nothing by itself; the parent has to pass the new value back in.
 */
import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Touchable } from '../Touchable/Touchable';
import { SwitchTrack } from './SwitchTrack';

interface ToggleSwitchProps {
  accessibilityLabel?: string;
  disabled?: boolean;
  onValueChange?: (value: boolean) => void;
  styles?: StyleOverrides<'toggleSwitch'>;
  testID?: string;
  value: boolean;
}

export function ToggleSwitch({
  accessibilityLabel,
  disabled,
  onValueChange,
  styles,
  testID,
  value,
}: ToggleSwitchProps) {
  // The same overrides are handed on to `SwitchTrack`: the container is used here, the other parts
  // there.
  const { container } = useStyles('toggleSwitch', styles);
  return (
    <Touchable
      activeOpacity={0.9}
      aria-checked={value}
      aria-label={accessibilityLabel}
      disabled={disabled}
      onPress={() => onValueChange?.(!value)}
      role="switch"
      style={container}
      testID={testID}
    >
      <SwitchTrack disabled={disabled} styles={styles} value={value} />
    </Touchable>
  );
}
