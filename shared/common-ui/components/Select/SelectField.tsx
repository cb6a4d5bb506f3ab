/*
 * Draws the closed select with the text input's sheet, split between a pressable frame and the
 * text inside it. Error and inversion come from the surrounding Field, while the open and
 * placeholder states come from the select. The open state borrows the input's focused look, and
 * the error look is laid on last, so it wins when both apply.
 */
import { type Ref, use } from 'react';
import type { HostInstance } from 'react-native';

import { ChevronDownIcon } from '../../icons/drawings';
import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import { FieldContext } from '../Field/FieldContext';
import { textInputVariants } from '../Input/textInputStyles';
import { Text } from '../Text/Text';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';
import type { SelectSheet } from './selectStyles';

interface SelectFieldProps extends TouchableProps {
  isOpen: boolean;
  isPlaceholder: boolean;
  /**
   * Joined to the text for a screen reader, as in "State, Ohio"; when it is missing or equals the
   * text, the text is said just once.
   */
  name?: string;
  numberOfLines?: number;
  /**
   * Travels with the remaining props to the Touchable, so it points at the whole field and not at
   * its text.
   */
  ref?: Ref<HostInstance>;
  styles: SelectSheet;
  text: string;
}

/** The closed select, which looks like a text input. */
export function SelectField({ isOpen, isPlaceholder, name, numberOfLines, styles, text, ...props }: SelectFieldProps) {
  const { hasError, inverted } = use(FieldContext);
  // Only the inverted variant is resolved here. The focused, error and disabled layers are read
  // from the sheet below, since a Touchable has no input focus to drive them.
  const sheet = applyLayers(useStyles('input', styles.input), { params: { inverted }, variants: textInputVariants });
  // The font and color keys must go to the Text, because a pressable view does not pass them down
  // to it. The outline keys are taken out and left unused, which keeps them off the frame.
  const {
    color,
    fontFamily,
    fontSize,
    fontWeight,
    maxFontSizeMultiplier,
    outlineStyle,
    outlineWidth,
    placeholderTextColor,
    ...frame
  } = sheet.input;
  // An inverted field keeps its usual icon color despite an error, and the disabled fill goes
  // before this one.
  const errorFill = hasError && !inverted ? styles.inputIcon.fillError : undefined;

  return (
    <Touchable
      aria-expanded={isOpen}
      aria-label={name && name !== text ? `${name}, ${text}` : text}
      role="combobox"
      {...props}
      style={[styles.field, frame, isOpen && sheet.focused, hasError && sheet.error]}
    >
      <Text
        numberOfLines={numberOfLines}
        style={props.disabled ? sheet.disabled : undefined}
        styles={{
          color: (isPlaceholder && placeholderTextColor) || color,
          flex: 1,
          fontFamily,
          fontSize,
          fontWeight,
          maxFontSizeMultiplier,
        }}
      >
        {text}
      </Text>
      <ChevronDownIcon fill={props.disabled ? styles.inputIcon.fillDisabled : errorFill} style={sheet.accessoryIcon} />
    </Touchable>
  );
}
