/*
 * Renders a link in one of two shapes from the same shared props. `useTextLinkCommon` supplies the
 * press handler, the tokens and whether a text surrounds the link. Inside a text the link is
 * nested text, and elsewhere it is a pressable with a `Text` of its own.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Pressable } from '@platform/pressable';
import { NativeText } from '@platform/text';

import { useComponentsTheme } from '../../theme';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { type TextLinkCommonProps, useTextLinkCommon } from './useTextLinkCommon';

export interface LinkTextProps extends TextLinkCommonProps {
  accessibilityRole?: 'button' | 'link';
  /** What only a web page needs, such as the address. */
  attributes?: object;
  icon?: string;
  onPress: () => void;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** A link as part of the sentence around it, or as an element of its own. */
export function LinkText({
  accessibilityLabel,
  accessibilityRole = 'link',
  attributes,
  disabled = false,
  icon,
  label,
  style,
  testID = 'text-link',
  ...props
}: LinkTextProps) {
  const { typography } = useComponentsTheme();
  // `analytics` stands after the spread so that a link without one is tracked by its test ID,
  // `text-link` by default.
  const link = useTextLinkCommon({
    accessibilityLabel,
    disabled,
    label,
    ...props,
    analytics: props.analytics ?? testID,
  });
  // Without a token for the pressed state the color stays the same under a press.
  const { color, pressedColor = color, underline } = link.textLinkTokens;
  const linkStyle: StyleProp<TextStyle> = [
    { color, textDecorationLine: underline ? 'underline' : 'none' },
    disabled && styles.disabled,
    style,
  ];
  // A disabled link drops its attributes, so a web page has no address to follow. They are spread
  // last and win over the props above.
  const shared = {
    disabled,
    // The glyph of an icon is text to a phone, and no part of the name.
    'aria-label': accessibilityLabel ?? (icon ? label : undefined),
    dataSet: link.dataSet,
    onPress: link.handlePress,
    role: accessibilityRole,
    testID,
    ...(disabled ? undefined : attributes),
  };
  // Slightly smaller than the text: a font size of 20 gives an icon of 18.
  const linkIcon = icon ? <Icon color={color} name={icon} size={link.iconSize * 0.9} /> : null;

  // Nested text wraps with the lines of the sentence, which a box can't do. In exchange it has no
  // pressed color and no widened touch area.
  if (link.isInline) {
    return (
      <NativeText {...shared} style={[typography[link.textVariant], linkStyle]}>
        {label}
        {linkIcon && ' '}
        {linkIcon}
      </NativeText>
    );
  }
  return (
    <Pressable {...shared} hitSlop={link.hitSlop} style={styles.target}>
      {({ pressed }) => (
        <Text style={[linkStyle, pressed && { color: pressedColor }]} variant={link.textVariant}>
          {label}
          {linkIcon && ' '}
          {linkIcon}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  target: { flexShrink: 1, justifyContent: 'center', minHeight: 44 },
});
