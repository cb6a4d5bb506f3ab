/*
 * Draws a controlled checkbox: `checked` comes from the caller and a press merely calls `onPress`.
 * Within a `Field` it takes over the field's defaults, responds to presses on the label, and
 * reports its role and state so that the field can present it to assistive technology.
 */
import { type Ref, use, useEffect, useImperativeHandle } from 'react';
import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { FieldContext, type FieldInputHandle } from '../Field/FieldContext';
import { useLabelPress } from '../Field/useLabelPress';
import { Touchable } from '../Touchable/Touchable';
import { TouchArea } from '../Touchable/TouchArea';
import { checkBoxStates, checkBoxVariants } from './checkBoxStyles';

export interface CheckBoxProps {
  /** Needed only outside a labelled `Field`. */
  accessibilityLabel?: string;
  checked?: boolean;
  disabled?: boolean;
  inverted?: boolean;
  onPress?: () => void;
  ref?: Ref<FieldInputHandle>;
  styles?: StyleOverrides<'checkbox'>;
  testID?: string;
}

export function CheckBox({
  accessibilityLabel,
  checked = false,
  onPress,
  ref,
  styles: overrides,
  testID,
  ...props
}: CheckBoxProps) {
  const field = use(FieldContext);
  // The field's values fill in just for `undefined`, so an explicit `false` still overrides a
  // disabled field.
  const { disabled = field.disabled, inverted = field.inverted } = props;
  const styles = applyLayers(useStyles('checkbox', overrides), {
    params: { checked, disabled, inverted },
    states: checkBoxStates,
    variants: checkBoxVariants,
  });

  // Label presses don't pass through the disabled surface below, so they need this check of their
  // own.
  const handleLabelPress = () => {
    if (!disabled) onPress?.();
  };
  // Without a dependency list the handle is renewed on every render and calls the current
  // `onPress`.
  useImperativeHandle(ref, () => ({ handleLabelPress }));
  useLabelPress(handleLabelPress);

  const { setAccessibilityParams } = field;
  useEffect(() => {
    setAccessibilityParams({
      accessibilityRole: 'checkbox',
      accessibilityState: { checked, disabled },
      hideChildren: true,
    });
    // Clears the report on unmount, so the field does not go on announcing a checkbox that is
    // gone.
    return () => setAccessibilityParams({});
  }, [checked, disabled, setAccessibilityParams]);

  const surface = {
    children: <View style={styles.container}>{checked && <styles.CheckIcon style={styles.icon} />}</View>,
    disabled,
    onPress,
    style: styles.touchTarget,
    testID,
  };

  // When the field presents the input, a plain touch area avoids announcing the checkbox twice;
  // otherwise the `Touchable` carries role, state and label itself.
  return field.presentsInput ? (
    <TouchArea {...surface} />
  ) : (
    <Touchable {...surface} aria-checked={checked} aria-label={accessibilityLabel ?? field.label} role="checkbox" />
  );
}
