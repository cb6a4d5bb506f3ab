/*
 * Draws a pressable card with a text and, below it, an optional icon. The press handler and the
 * accessibility props pass unchanged to the touchable, and the caller's style is laid over the
 * container. The text follows the system font size up to 1.5 times and no further.
 */
import type { ComponentType } from 'react';
import { View, type AccessibilityRole, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable, type Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';

interface CardSmallProps {
  /**
   * Has to accept a style, since the sheet sets the size of the icon that way.
   */
  Icon?: ComponentType<{ style?: StyleProp<ViewStyle> }>;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styleOverrides?: Overrides<StyleTree['cardSmall']>;
  text?: string;
}

const selectSheet = (tree: StyleTree) => tree.cardSmall;

export function CardSmall({ Icon, style, styleOverrides, text, ...pressable }: CardSmallProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  return (
    <Touchable {...pressable} style={[styles.container, style]}>
      <View style={styles.textContainer}>
        <KitText look={styles.text} maxFontSizeMultiplier={1.5}>
          {text}
        </KitText>
      </View>
      {Icon ? <Icon style={styles.icon} /> : null}
    </Touchable>
  );
}
