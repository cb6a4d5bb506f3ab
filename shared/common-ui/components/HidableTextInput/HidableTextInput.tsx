/*
 * Wraps `Input` with an eye switch at its end that masks and unmasks the text. Whether the text
 * shows is state kept here, and the parent only hears of changes. The caller's props are spread
 * last, so a `secureTextEntry`, `keyboardType` or `accessoryEnd` of its own replaces the one set
 * here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { system } from '@platform/system';

import { EyeIcon, EyeOffIcon } from '../../icons/drawings';
import { useContent, useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import { centered, MIN_TOUCH_TARGET, spacing, square } from '../../theming/metrics';
import { Input, type InputProps } from '../Input/Input';
import { Touchable } from '../Touchable/Touchable';

interface HidableTextInputProps extends InputProps {
  /** The toggle's label while the value is hidden. */
  accessibilityLabelHide?: string;
  /** The toggle's label while the value shows. */
  accessibilityLabelShow?: string;
  /** Keeps Android's keyboard from learning and suggesting the value while it shows. */
  hideKeyboardSuggestions?: boolean;
  /**
   * Read on the first render only; a later change does not show or hide the text.
   */
  initialShowValue?: boolean;
  /**
   * Gets the new state after a press, and is not called for the initial one.
   */
  onVisibilityChange?: (visible: boolean) => void;
}

export function HidableTextInput({
  accessibilityLabelHide,
  accessibilityLabelShow,
  hideKeyboardSuggestions,
  initialShowValue = false,
  onVisibilityChange,
  ...props
}: HidableTextInputProps) {
  const content = useContent('hidableTextInput');
  // The eye takes the color of the input's placeholder, so `inverted` has to be applied here as
  // well as inside `Input`.
  const { placeholderTextColor } = applyLayers(useStyles('input'), {
    params: { inverted: props.inverted },
    variants: ['inverted'],
  }).input;
  const [visible, setVisible] = useState(initialShowValue);
  // The icon shows the present state, not what a press will do.
  const Eye = visible ? EyeIcon : EyeOffIcon;

  const toggle = () => {
    setVisible(!visible);
    onVisibilityChange?.(!visible);
  };

  return (
    <Input
      accessoryEnd={
        <Touchable
          aria-checked={visible}
          aria-label={(visible ? accessibilityLabelShow : accessibilityLabelHide) ?? content.accessibilityLabel}
          onPress={toggle}
          role="switch"
          style={styles.toggle}
        >
          <Eye
            fill={placeholderTextColor}
            style={square(20)}
            testID={visible ? 'hidableTextInput.show' : 'hidableTextInput.hide'}
          />
        </Touchable>
      }
      autoCapitalize="none"
      autoCorrect={false}
      keyboardType={system.isAndroid && hideKeyboardSuggestions && visible ? 'visible-password' : 'default'}
      secureTextEntry={!visible}
      {...props}
    />
  );
}

/**
 * The touch area is larger than the icon of 20, and the negative margin takes back part of the
 * empty space that this leaves at the end.
 */
const styles = StyleSheet.create({
  toggle: { ...centered, height: MIN_TOUCH_TARGET, marginRight: -spacing.u10, width: MIN_TOUCH_TARGET },
});
