/*
 * Draws a search field as one row: a leading icon, the native text input, an optional button
 * inside the frame and an optional link after it. The text belongs to the caller, who passes the
 * value and hears of changes, while the component keeps just the focus state. That state goes into
 * the style layers, so focusing the input restyles the frame and icons around it. A press on the
 * end button runs the caller's handler and then puts the accessibility focus back on the input.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { View, type TextInputProps } from 'react-native';

import { NativeTextInput } from '@platform/text';

import { useAccessibility } from '../../hooks/useAccessibility';
import { SearchIcon } from '../../icons/drawings';
import { renderAccessory, type Accessory } from '../../icons/renderIcon';
import { useComponentContext } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import type { InputHandle } from '../Input/Input';
import { Link, type LinkProps } from '../Link/Link';
import { Touchable } from '../Touchable/Touchable';
import { searchInputStates } from './searchInputStyles';

// A placeholder cannot wrap, and must not be cut off on a small phone.
const MAX_PLACEHOLDER_SCALE = 1.3;

export interface SearchInputProps extends TextInputProps {
  /** Usually the clear mark, passed only while there is text. */
  accessoryEnd?: Accessory | null;
  /**
   * Falls back to the clear label from the content, so an accessory that does something else needs
   * its own label.
   */
  accessoryEndAccessibilityLabel?: string;
  disabled?: boolean;
  /** A link after the field, such as "Filter". */
  endLinkProps?: LinkProps;
  /**
   * Clearing the text is left to this handler, since the component holds no text of its own.
   */
  onAccessoryEndPress?: () => void;
  /** The same as `onChangeText`. */
  onTextChange?: (text: string) => void;
  ref?: Ref<InputHandle | null>;
  styles?: StyleOverrides<'searchInput'>;
}

export function SearchInput({
  accessibilityLabel,
  accessoryEnd,
  accessoryEndAccessibilityLabel,
  disabled,
  endLinkProps,
  onAccessoryEndPress,
  onBlur,
  onChangeText,
  onFocus,
  onTextChange,
  ref,
  style,
  styles: overrides,
  ...props
}: SearchInputProps) {
  const [focused, setFocused] = useState(false);
  const inputRef = useRef<InputHandle>(null);
  // React attaches inputRef before it runs this, so the empty dependency list is enough to give
  // the caller the mounted input.
  useImperativeHandle<InputHandle | null, InputHandle | null>(ref, () => inputRef.current, []);
  const { setAccessibilityFocus } = useAccessibility();
  const { styles: sheet, content } = useComponentContext('searchInput', overrides);
  const styles = applyLayers(sheet, { params: { focused }, states: searchInputStates });
  // These two are props of the native input and not style keys, so they are split off before the
  // rest goes into its style.
  const { maxFontSizeMultiplier, placeholderTextColor, ...inputStyle } = styles.input;

  return (
    <View style={styles.container}>
      <View style={styles.field}>
        <SearchIcon style={styles.searchIcon} />
        <NativeTextInput
          aria-disabled={disabled}
          aria-label={accessibilityLabel ?? props.placeholder}
          autoCorrect={false}
          editable={!disabled}
          maxFontSizeMultiplier={props.value === '' ? MAX_PLACEHOLDER_SCALE : maxFontSizeMultiplier}
          placeholderTextColor={placeholderTextColor}
          returnKeyType="search"
          role="searchbox"
          {...props}
          ref={inputRef}
          onBlur={(event) => {
            // The caller's onBlur and onFocus are taken out of props and called from here, because
            // these handlers come after the spread and would otherwise replace them.
            setFocused(false);
            onBlur?.(event);
          }}
          onChangeText={(text) => {
            onChangeText?.(text);
            onTextChange?.(text);
          }}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          style={[inputStyle, style]}
        />
        {accessoryEnd ? (
          <Touchable
            aria-label={accessoryEndAccessibilityLabel ?? content.clearAccessibilityLabel}
            onPress={() => {
              // The caller's handler goes first. Once it empties the text this button may unmount,
              // and a screen reader would lose its place if the focus stayed here.
              onAccessoryEndPress?.();
              // The clear mark goes with the text.
              setAccessibilityFocus(inputRef);
            }}
            style={styles.accessoryEndButton}
          >
            {renderAccessory(accessoryEnd, styles.rightIcon)}
          </Touchable>
        ) : null}
      </View>
      {endLinkProps && <Link styles={styles.link} {...endLinkProps} />}
    </View>
  );
}
