/*
 * Draws a card with a title, a body and a close button in its corner. It keeps no state of its
 * own: a press on the button only calls `onPressClose`, and the card stays until the caller stops
 * drawing it.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { touchTargetAround } from '../theming/shapes';
import { useStyles } from '../theming/TavrinComponents';
import { BodyCopy, H5 } from '../Typography/Typography';

interface FendraTooltipProps {
  body?: string;
  onPressClose?: () => void;
  style?: StyleProp<ViewStyle>;
  styleOverrides?: Overrides<StyleTree['tooltip']>;
  title?: string;
}

const selectSheet = (tree: StyleTree) => tree.tooltip;

/** A card that its caller places, and hides. */
export function FendraTooltip({ body, onPressClose, style, styleOverrides, title }: FendraTooltipProps) {
  // The caller's `style` comes after the sheet's container and so wins over it. The 14 given to
  // `touchTargetAround` is the size of the close icon; change the two together.
  const styles = useStyles(selectSheet, styleOverrides);
  const texts = useTexts();
  return (
    <View style={[styles.container, style]}>
      <H5 accessibilityLabel={title} style={styles.title} testID={title}>
        {title}
      </H5>
      <BodyCopy>{body}</BodyCopy>
      <View style={styles.closeContainer}>
        <Touchable accessibilityLabel={texts.close} onPress={onPressClose} style={touchTargetAround(14)}>
          <Icon name={IconNames.DELETE} size={14} style={styles.close} />
        </Touchable>
      </View>
    </View>
  );
}
