/*
 * Draws a text link with an optional icon after it. The label, role, style and handler go to the
 * pressable area around both, while the remaining text props go to the text inside.
 */
import type { StyleProp, TextProps, ViewStyle } from 'react-native';

import { textOf } from '@platform/text/textOf';
import { Touchable, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import type { IconNames } from '../Icon/IconNames';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';

/**
 * `onPress` and `style` are taken out of the text props and declared anew, because they belong to
 * the pressable area: the handler gets no event and the style is that of a view.
 */
interface BodyLinkProps extends Omit<TextProps, 'onPress' | 'style'> {
  iconName?: IconNames;
  onPress?: () => void;
  /** Of the pressable area. */
  style?: StyleProp<ViewStyle>;
  styleOverrides?: Overrides<StyleTree['links']['bodyLinks']>;
}

/**
 * With the default line height of 22 this makes 11 + 22 + 11 = 44 to press.
 */
const HIT_SLOP = { bottom: 11, top: 11 };

const selectSheet = ({ links }: StyleTree) => links.bodyLinks;

export function BodyLink({
  accessibilityLabel,
  accessibilityRole = 'link',
  children,
  iconName,
  onPress,
  style,
  styleOverrides,
  ...textProps
}: BodyLinkProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  // A link may consist of the icon alone; the test id then falls back to "bodyLink". Among the
  // text props, `maxFontSizeMultiplier` can be replaced by the caller, but `look` comes after the
  // spread and cannot.
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      hitSlop={HIT_SLOP}
      onPress={onPress}
      style={[styles.rootContainer, style]}
      testID={textOf(children) || 'bodyLink'}
    >
      {children ? (
        <KitText maxFontSizeMultiplier={1.2} {...textProps} look={styles.bodyLink}>
          {children}
        </KitText>
      ) : null}
      {iconName ? <Icon name={iconName} style={styles.linkIcon} /> : null}
    </Touchable>
  );
}
