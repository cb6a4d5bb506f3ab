/*
 * Draws a labelled input inside a pressable box, with optional content on either side and a helper
 * line below. Focus events of the native input set `hasFocus`, which picks the border's color and
 * width and the label's color. A press anywhere on the box focuses the input through the `input`
 * ref, the same ref that serves the handle given to the caller. `error` overrides the outline
 * colors and reaches the helper line through `FieldFrame`.
 */
import {
  type ComponentProps,
  type ComponentRef,
  type ReactNode,
  type Ref,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Pressable } from '@platform/pressable';
import { NativeTextInput } from '@platform/text';

import { useComponentsTheme, useSurfaceColorContext } from '../../theme';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { FieldFrame } from './FieldFrame';
import { TextInputIcon } from './TextInputIcon';

type NativeInput = ComponentRef<typeof NativeTextInput>;

export interface TextInputProps extends Omit<ComponentProps<typeof NativeTextInput>, 'ref' | 'style'> {
  activeOutlineColor?: string;
  disabled?: boolean;
  error?: boolean;
  helperText?: string;
  helperTextAccessibilityLabel?: string;
  label?: string;
  /** Before the text; `TextInput.Icon` draws an icon. */
  left?: ReactNode;
  /**
   * `flat` has a filled background and a bottom border only; `outlined` has a border all round and
   * no fill of its own.
   */
  mode?: 'flat' | 'outlined';
  outlineColor?: string;
  outlineStyle?: StyleProp<ViewStyle>;
  /**
   * Callers can focus and blur the field, but don't get the native input itself.
   */
  ref?: Ref<Pick<NativeInput, 'blur' | 'focus'>>;
  /** After the text. It takes the place of the error's icon. */
  right?: ReactNode;
  /**
   * Goes to the box and not to the input. It is applied last, so it wins over `outlineStyle` and
   * over the border of a focused field.
   */
  style?: StyleProp<ViewStyle>;
  textColor?: string;
}

export function TextInput({
  accessibilityLabel,
  activeOutlineColor,
  disabled = false,
  error = false,
  helperText,
  helperTextAccessibilityLabel,
  label,
  left,
  mode = 'flat',
  multiline,
  onBlur,
  onFocus,
  outlineColor,
  outlineStyle,
  ref,
  right,
  style,
  testID,
  textColor,
  ...props
}: TextInputProps) {
  const { colors, typography } = useComponentsTheme();
  const surface = useSurfaceColorContext();
  const [hasFocus, setHasFocus] = useState(false);
  // Links the input to its helper line. The input uses it only when there is helper text, as no
  // element has the id otherwise.
  const helperTextId = useId();
  const input = useRef<NativeInput>(null);
  // The handle looks up `input.current` when it is called, so it never needs to be rebuilt and
  // does nothing while no input is mounted.
  useImperativeHandle(ref, () => ({ blur: () => input.current?.blur(), focus: () => input.current?.focus() }), []);

  // On a surface of the usual fill color the box would not stand out, so it takes the lowest
  // container color there.
  const fill =
    surface?.backgroundColor === 'Schemes/Surface Container'
      ? colors['Schemes/Surface Container Lowest']
      : colors['Schemes/Surface Container'];
  // An error beats the caller's color both at rest and in focus, so a focused field in error
  // differs only by its thicker border.
  const restColor = error ? colors['Schemes/Error'] : (outlineColor ?? colors['Schemes/Outline']);
  const activeColor = error ? colors['Schemes/Error'] : (activeOutlineColor ?? colors['Schemes/Primary']);
  // `textColor` reaches only the typed text; the label and the placeholder keep their theme
  // colors.
  const textStyle: TextStyle = {
    ...typography.bodyLarge,
    color: textColor ?? colors['Schemes/On Surface'],
  };

  return (
    <FieldFrame
      error={error}
      helperText={helperText}
      helperTextAccessibilityLabel={helperTextAccessibilityLabel}
      helperTextId={helperTextId}
      testID={testID}
    >
      {/* Widens the field's target; the field itself is what a screen reader and the keyboard reach. */}
      <Pressable
        accessible={false}
        disabled={disabled}
        focusable={false}
        onPress={() => input.current?.focus()}
        style={[
          styles.field,
          mode === 'flat' ? [styles.flat, { backgroundColor: fill }] : styles.outlined,
          { borderColor: hasFocus ? activeColor : restColor },
          hasFocus && (mode === 'flat' ? styles.activeFlat : styles.activeOutlined),
          disabled && styles.disabled,
          outlineStyle,
          style,
        ]}
        tabIndex={-1}
      >
        {left}
        <View style={styles.column}>
          {label ? (
            <Text
              aria-hidden
              style={{ color: hasFocus || error ? activeColor : colors['Schemes/On Surface Variant'] }}
              variant="bodySmall"
            >
              {label}
            </Text>
          ) : null}
          <NativeTextInput
            {...props}
            aria-describedby={helperText ? helperTextId : undefined}
            aria-invalid={error || undefined}
            aria-label={accessibilityLabel ?? label}
            editable={!disabled}
            multiline={multiline}
            onBlur={(event) => {
              // `onBlur` and `onFocus` are taken out of the props so that the field's own state
              // and the caller's handler both run.
              setHasFocus(false);
              onBlur?.(event);
            }}
            onFocus={(event) => {
              setHasFocus(true);
              onFocus?.(event);
            }}
            placeholderTextColor={colors['Schemes/On Surface Variant']}
            ref={input}
            style={[styles.input, textStyle, multiline && styles.multiline]}
            testID={testID}
          />
        </View>
        {right ?? (error ? <Icon color="Schemes/Error" name="alert-circle" /> : null)}
      </Pressable>
    </FieldFrame>
  );
}

// Lets a caller write `TextInput.Icon` for `left` or `right` without another import.
TextInput.Icon = TextInputIcon;

/**
 * The active styles take from the padding what they add to the border, so the content doesn't move
 * on focus. Outlined, the sides go from 1 + 16 to 2 + 15, both 17, and top and bottom from 1 + 6
 * to 2 + 5. Flat, the bottom alone changes in the same way. Change a border and its padding
 * together.
 */
const styles = StyleSheet.create({
  activeFlat: { borderBottomWidth: 2, paddingBottom: 5 },
  activeOutlined: { borderWidth: 2, paddingHorizontal: 15, paddingVertical: 5 },
  column: { flex: 1 },
  disabled: { opacity: 0.5 },
  field: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  flat: { borderBottomWidth: 1, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  // A browser's own focus ring ignores the width.
  input: { minWidth: 0, outlineStyle: 'solid', outlineWidth: 0, padding: 0, width: '100%' },
  multiline: { minHeight: 72, textAlignVertical: 'top' },
  outlined: { borderRadius: 8, borderWidth: 1 },
});
