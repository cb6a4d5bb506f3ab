/*
 * Draws a native text input with optional accessories laid over its ends. The surrounding field
 * context supplies the label and error flag, plus fallbacks for the disabled and inverted
 * settings, which applyLayers uses to pick the styles. Focus is kept in local state, updated
 * before the caller's focus and blur handlers run. Each accessory reports its laid-out width,
 * which returns to the input as padding so that text does not run beneath it.
 */
import { type ComponentRef, type Ref, use, useImperativeHandle, useRef, useState } from 'react';
import { View, type TextInputProps as NativeTextInputProps, type ViewStyle } from 'react-native';

import { NativeTextInput } from '@platform/text';

import { renderAccessory, type Accessory } from '../../icons/renderIcon';
import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { scaled, spacing } from '../../theming/metrics';
import type { IconStyle } from '../../theming/types';
import { FieldContext } from '../Field/FieldContext';
import { useLabelPress } from '../Field/useLabelPress';
import { textInputVariants } from './textInputStyles';

export type InputHandle = ComponentRef<typeof NativeTextInput>;

export interface InputProps extends NativeTextInputProps {
  accessoryEnd?: Accessory | null;
  accessoryStart?: Accessory | null;
  disabled?: boolean;
  /** Holds the focused look on or off. */
  focused?: boolean;
  inverted?: boolean;
  /** The same as `onChangeText`. */
  onTextChange?: (text: string) => void;
  ref?: Ref<InputHandle | null>;
  styles?: StyleOverrides<'input'>;
}

/** A text field. Inside a `Field` it takes the field's label and error look, and a press on the label focuses it. */
export function Input({
  accessibilityLabel,
  accessoryEnd,
  accessoryStart,
  disabled: disabledProp,
  editable = true,
  focused,
  inverted,
  onBlur,
  onChangeText,
  onFocus,
  onTextChange,
  ref,
  style,
  styles: overrides,
  ...props
}: InputProps) {
  const field = use(FieldContext);
  // Only null or undefined falls through to the field, so `disabled={false}` keeps this input
  // usable inside a disabled field.
  const disabled = disabledProp ?? field.disabled;
  const styles = applyLayers(useStyles('input', overrides), {
    params: { inverted: inverted ?? field.inverted },
    variants: textInputVariants,
  });
  // These two travel in the style sheet but are props of the native input, so they are split off
  // before the rest serves as a style.
  const { maxFontSizeMultiplier, placeholderTextColor, ...inputStyle } = styles.input;

  const inputRef = useRef<InputHandle>(null);
  // The component needs its own ref to focus the input on a label press, so the caller's ref is
  // given the same native handle here.
  useImperativeHandle<InputHandle | null, InputHandle | null>(ref, () => inputRef.current, []);

  const [hasFocus, setHasFocus] = useState(false);
  useLabelPress(() => inputRef.current?.focus(), hasFocus);
  const start = useAccessory(accessoryStart, styles.accessoryStartContainer, styles.accessoryIcon);
  const end = useAccessory(accessoryEnd, styles.accessoryEndContainer, styles.accessoryIcon);

  // Props spread after the aria values can replace them, while ref, editable and the handlers come
  // later and cannot be replaced. In the style list later entries win: an invalid input with focus
  // keeps the focused border width of 2 but takes the error color. `focused={false}` hides the
  // focused look even while the input has focus.
  return (
    <View style={styles.container}>
      {start.element}
      <NativeTextInput
        aria-disabled={disabled}
        aria-invalid={field.hasError}
        aria-label={accessibilityLabel ?? field.label ?? props.placeholder}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        placeholderTextColor={placeholderTextColor}
        {...props}
        ref={inputRef}
        editable={editable && !disabled}
        onBlur={(event) => {
          setHasFocus(false);
          onBlur?.(event);
        }}
        onChangeText={(text) => {
          onChangeText?.(text);
          onTextChange?.(text);
        }}
        onFocus={(event) => {
          setHasFocus(true);
          onFocus?.(event);
        }}
        style={[
          inputStyle,
          props.multiline && styles.multiline,
          start.element && { paddingLeft: start.room },
          end.element && { paddingRight: end.room },
          (focused ?? hasFocus) && styles.focused,
          field.hasError && styles.error,
          disabled && styles.disabled,
          style,
        ]}
      />
      {end.element}
    </View>
  );
}

/** An accessory lies over the field, so the text has to leave it `room`. */
function useAccessory(accessory: Accessory | null | undefined, containerStyle: ViewStyle, iconStyle: IconStyle) {
  // A starting estimate for the first render; onLayout replaces it with the real width.
  const [width, setWidth] = useState(spacing.u20);
  const element = accessory ? (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      pointerEvents="box-none"
      style={containerStyle}
    >
      {renderAccessory(accessory, iconStyle)}
    </View>
  ) : null;
  return { element, room: width + scaled(16) };
}
