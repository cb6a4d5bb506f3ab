/*
 * Draws one radio button, its label and circle in one of two arrangements. Whether it is selected
 * is up to the caller: a press only calls onPress, on a selected button too, and clearing the
 * others of a group is left to the caller.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable, type Overrides } from '@ui';

import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { BodyCopy } from '../Typography/Typography';

interface RadioButtonProps {
  accessibilityLabel?: string;
  /**
   * Without it only the circle is drawn, and accessibilityLabel has no default to fall back on.
   */
  label?: string;
  onPress: () => void;
  selected: boolean;
  /** The circle before the label, in place of a ruled row with the circle at its end. */
  showHorizontally?: boolean;
  style?: StyleProp<ViewStyle>;
  styleOverrides?: Overrides<StyleTree['radioButtons']>;
}

const selectSheet = (tree: StyleTree) => tree.radioButtons;

/**
 * label is taken out before accessibilityLabel, whose default reads it.
 */
export function RadioButton({
  label,
  accessibilityLabel = label,
  onPress,
  selected,
  showHorizontally = false,
  style,
  styleOverrides,
}: RadioButtonProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const texts = useTexts();

  // The dot is there in both states and only its opacity changes, so selecting shifts nothing in
  // the row.
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ text: selected ? texts.selected : texts.notSelected }}
      activeOpacity={1}
      aria-checked={selected}
      onPress={onPress}
      role="radio"
      style={[styles.rootContainer, !showHorizontally && styles.showBottomBorder, style]}
    >
      {label && !showHorizontally ? <BodyCopy style={styles.label}>{label}</BodyCopy> : null}
      <View style={[styles.radioButtonShape, selected && styles.selectedOuterStyles]}>
        <View style={[styles.radioButtonFiller, { opacity: selected ? 1 : 0 }]} />
      </View>
      {label && showHorizontally ? <BodyCopy style={styles.buttonLabel}>{label}</BodyCopy> : null}
    </Touchable>
  );
}
