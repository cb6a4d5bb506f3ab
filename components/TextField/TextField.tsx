/*
 * Draws a text field with an optional title, icon and error line. The text belongs to the caller:
 * `value` comes in and edits go out through `onChangeText`, so focus is the only state held here.
 * Whether there is an error is worked out anew on each render, from the field's own check for a
 * required text and from `validationError`; only the first of these is reported through
 * `onValidation`.
 */
import { type ComponentType, type Ref, useEffect, useEffectEvent, useState } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type AccessibilityRole,
  type ColorValue,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextInputProps,
} from 'react-native';

import { NativeTextInput } from '@platform/text';
import { type InputHandle, Touchable, type Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';
import { FieldError } from './FieldError';

export interface TextFieldProps extends Pick<TextInputProps, 'contextMenuHidden' | 'placeholder' | 'testID'> {
  accessibilityLabel?: string;
  accessibleRef?: Ref<InputHandle>;
  /**
   * Drawn only while the field has an error; the bottom border turns to the error colour with or
   * without it.
   */
  errorLabel?: string;
  hideErrorLabel?: boolean;
  /** A picture, or a drawing that takes a `style`. */
  icon?: ImageSourcePropType | ComponentType<{ style?: StyleProp<ImageStyle> }>;
  iconLabel?: string;
  inputType?: TextInputProps['keyboardType'];
  isEditable?: boolean;
  /** While it holds, an empty field counts as an error. */
  isValidationRequired?: boolean;
  /**
   * Reaches the input within `inputProps`, like the other props that `TextField` does not take out
   * by name.
   */
  onChangeText?: (text: string) => void;
  onEndEditing?: () => void;
  /** A press on the icon, or anywhere in a field that cannot be edited. */
  onPressIcon?: () => void;
  /** Told whether the field's own check has found an error. */
  onValidation?: (hasError: boolean) => void;
  placeholderTextColor?: ColorValue;
  styleOverrides?: Overrides<StyleTree['textField']>;
  title?: string;
  titleAccessibilityRole?: AccessibilityRole;
  /** Shows the error look whatever the field's own check says. */
  validationError?: boolean;
  value?: string;
}

const selectSheet = (tree: StyleTree) => tree.textField;

export function TextField({
  accessibilityLabel,
  accessibleRef,
  errorLabel,
  hideErrorLabel,
  icon: FieldIcon,
  iconLabel,
  inputType,
  isEditable = true,
  isValidationRequired = false,
  onEndEditing,
  onPressIcon,
  onValidation,
  placeholderTextColor = '#666666',
  styleOverrides,
  title,
  titleAccessibilityRole,
  validationError = false,
  value = '',
  ...inputProps
}: TextFieldProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const [hasFocus, setHasFocus] = useState(false);
  // Blanks alone count as empty: '  ' trims to '' and is missing, ' a ' is not.
  const isMissing = isValidationRequired && value.trim() === '';
  const hasError = isMissing || validationError;

  // An effect event sees the latest `onValidation` without being a dependency, so a caller that
  // passes a new function on each render causes no further reports.
  const report = useEffectEvent((isWrong: boolean) => onValidation?.(isWrong));
  // Also runs after the first render: a required field that starts empty reports true at once, and
  // false when the first visible character arrives.
  useEffect(() => {
    if (isValidationRequired) report(isMissing);
  }, [isMissing, isValidationRequired]);

  // `inputProps` is spread first so that the props set after it win. In the input's style the
  // later entries win, which lets the error colour replace that of the focus. An icon that is a
  // function is drawn as a component, and anything else is handed to `Image` as its source.
  return (
    <View style={styles.rootContainer}>
      {title ? (
        <KitText accessibilityRole={titleAccessibilityRole} look={styles.textFieldTitle}>
          {title}
        </KitText>
      ) : null}
      <View style={styles.body}>
        <NativeTextInput
          {...inputProps}
          ref={accessibleRef}
          aria-invalid={hasError}
          aria-label={accessibilityLabel ?? title ?? inputProps.placeholder}
          editable={isEditable}
          keyboardType={inputType}
          onBlur={() => setHasFocus(false)}
          onEndEditing={() => onEndEditing?.()}
          onFocus={() => setHasFocus(true)}
          placeholderTextColor={placeholderTextColor}
          style={[
            hasFocus ? styles.focusText : styles.nonFocusText,
            hasError && { borderBottomColor: styles.errorText.color },
            FieldIcon ? layout.besideIcon : undefined,
          ]}
          value={value}
        />
        {FieldIcon ? (
          <Touchable
            accessibilityLabel={iconLabel}
            disabled={!onPressIcon}
            onPress={onPressIcon}
            style={[styles.iconContainer, layout.iconArea, !isEditable && layout.wholeField]}
          >
            {typeof FieldIcon === 'function' ? (
              <FieldIcon style={styles.icon} />
            ) : (
              <Image source={FieldIcon} style={[styles.icon, styles.iconStyles]} />
            )}
          </Touchable>
        ) : null}
      </View>
      {hasError && errorLabel && !hideErrorLabel ? (
        <FieldError styleOverrides={styleOverrides} text={errorLabel} />
      ) : null}
    </View>
  );
}

/**
 * The icon's press area lies over the right end of the input, whose padding keeps the text out
 * from under the icon. With `left: 0` added the area stretches across the whole input, which is
 * how a press anywhere in a field that cannot be edited gets to `onPressIcon`.
 */
const layout = StyleSheet.create({
  besideIcon: { paddingRight: 30 },
  iconArea: { alignItems: 'flex-end', bottom: 0, minWidth: 44, position: 'absolute', right: 0, top: 0 },
  wholeField: { left: 0 },
});
