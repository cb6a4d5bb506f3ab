/*
 * Draws a label, an optional accessory, the input passed as children, an error and a rule list,
 * and ties the label to the input. The input reaches the field through context: it hands up a ref
 * and its accessibility params, and both are kept in state here, so the field renders again once
 * they arrive. Down the same context go the spoken label, the error flag and whether the label
 * stands for the input. A press on the label goes back to the input through `handleLabelPress` on
 * that ref.
 */
import { useMemo, useState, type ReactNode, type RefObject } from 'react';
import { View } from 'react-native';

import { textOf } from '@platform/text/textOf';

import { renderAccessory, type Accessory } from '../../icons/renderIcon';
import { useComponentContext } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { template } from '../../utils/template';
import { FieldError } from '../FieldError/FieldError';
import { TextOrElement } from '../Text/TextOrElement';
import { Touchable } from '../Touchable/Touchable';
import { TouchArea } from '../Touchable/TouchArea';
import { ValidationDropdown, type ValidationItem } from '../ValidationDropdown/ValidationDropdown';
import { FieldContext, type FieldAccessibilityParams, type FieldInputHandle } from './FieldContext';
import { fieldVariants } from './fieldStyles';

export interface FieldProps {
  accessibilityLabel?: string;
  /** Drawn after the label, such as a tooltip. */
  accessoryEnd?: Accessory | null;
  children?: ReactNode;
  disabled?: boolean;
  /**
   * Null, undefined and an empty string all count as no error.
   */
  errorMessage?: string | null;
  inverted?: boolean;
  /**
   * Only a string gets the required mark appended. An element is drawn as it is, though its spoken
   * label still goes through the required template if it has text.
   */
  label?: ReactNode;
  required?: boolean;
  /** Puts a check box before its label. */
  reverse?: boolean;
  styles?: StyleOverrides<'field'>;
  testID?: string;
  type?: 'checkbox' | 'checkboxGroup';
  validationDropdown?: { inputEmpty?: boolean; items?: ValidationItem[] };
}

// With a space that does not break, so that the mark never stands on a line alone.
const REQUIRED_MARK = '\u00A0*';

/** The label, error and rule list around one input. The input learns of them through `FieldContext`. */
export function Field({
  accessibilityLabel,
  accessoryEnd,
  children,
  disabled,
  errorMessage,
  inverted,
  label,
  required: isRequired,
  reverse,
  styles: overrides,
  testID,
  type,
  validationDropdown,
}: FieldProps) {
  const { styles: sheet, content } = useComponentContext('field', overrides);
  const styles = applyLayers(sheet, {
    params: { checkbox: type === 'checkbox', checkboxGroup: type === 'checkboxGroup', disabled, inverted, reverse },
    variants: fieldVariants,
  });

  // A field that takes nothing asks for nothing.
  const required = isRequired && !disabled;
  // Holds the ref object, not the handle in it, so the current handle is read at the moment of a
  // press. Until an input registers, a press on the label does nothing.
  const [input, setRef] = useState<RefObject<FieldInputHandle | null>>();
  // Starts empty, so the label is a plain touch area until the input reports its role and state.
  const [{ accessibilityRole, accessibilityState, hideChildren }, setAccessibilityParams] =
    useState<FieldAccessibilityParams>({});

  // `??` keeps an empty `accessibilityLabel` as given, while a label without text becomes
  // undefined.
  const text = accessibilityLabel ?? (textOf(label) || undefined);
  const spokenLabel = text && required ? template(content.requiredAccessibilityLabel, { label: text }) : text;
  // A label that is an element may hold a link, which would be out of reach inside a check box.
  const presentsInput = Boolean(label && hideChildren) && (typeof label === 'string' || !text);
  const hasError = Boolean(errorMessage);
  // Each new value renders every consumer again, hence the memo. The two setters are missing from
  // the list because React keeps state setters the same between renders.
  const context = useMemo(
    () => ({ disabled, hasError, inverted, label: spokenLabel, presentsInput, setAccessibilityParams, setRef }),
    [disabled, hasError, inverted, presentsInput, spokenLabel],
  );

  // The two surfaces are different component types, so a change of `presentsInput` mounts the
  // label anew.
  const LabelSurface = presentsInput ? Touchable : TouchArea;
  // Spread on the label only while it presents the input. Otherwise the label would be announced
  // with the input's role and state as well.
  const inputTraits = {
    accessibilityRole,
    'aria-checked': accessibilityState?.checked,
    'aria-expanded': accessibilityState?.expanded,
    'aria-label': spokenLabel,
  };

  // `hasCursor` goes down as a function so that the ref is read when an error appears, not when
  // the field renders. The label takes no press if either the field or the input's own reported
  // state is disabled.
  return (
    <View style={styles.container} testID={testID}>
      <View style={styles.innerContainer}>
        {label || accessoryEnd ? (
          <View style={styles.labelContainer}>
            <LabelSurface
              {...(presentsInput ? inputTraits : undefined)}
              disabled={disabled || accessibilityState?.disabled}
              onPress={() => input?.current?.handleLabelPress()}
              style={styles.pressableLabelContainer}
            >
              <TextOrElement h5 styles={styles.label}>
                {required && label && typeof label === 'string' ? label + REQUIRED_MARK : label}
              </TextOrElement>
            </LabelSurface>
            {accessoryEnd ? (
              <View style={styles.accessoryEndContainer}>{renderAccessory(accessoryEnd, styles.accessoryIcon)}</View>
            ) : null}
          </View>
        ) : null}
        <FieldContext value={context}>{children}</FieldContext>
      </View>
      <FieldError
        errorMessage={errorMessage}
        hasCursor={() => input?.current?.hasCursor ?? false}
        inverted={inverted}
        styles={styles.fieldError}
        testId={testID && `${testID}.error`}
      />
      <ValidationDropdown
        inputEmpty={validationDropdown?.inputEmpty}
        styles={styles.validationDropdown}
        validationDropdownItems={validationDropdown?.items}
      />
    </View>
  );
}
