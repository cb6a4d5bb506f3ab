/*
 * Lays out a card as an avatar beside a column of title, tags, subtitle, buttons and footer,
 * inside the frame of `BaseCard`. Two conditions change the layout independently: a mobile device
 * stacks the tags under the title and the buttons under each other, and large text puts the avatar
 * above the column. The title is a `CardTitle`, so in a pressable card it becomes the button for a
 * screen reader.
 */
import { useIsMobile } from '@microapps/runtime/device';
import { type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type ColorName, useComponentsTheme } from '../../theme';
import { useLargeText } from '../../utils/useLargeText';
import { Avatar } from '../Avatar/Avatar';
import { Button, type ButtonProps } from '../Button/Button';
import { useButtonPadding } from '../Button/useButtonCommon';
import { Chip } from '../Chip/Chip';
import { Text } from '../Text/Text';
import { BaseCard, type CardProps } from './BaseCard';
import { CardTitle } from './CardTitle';

/** An icon beside a title, its tags, a subtitle and buttons. */
export function HorizontalCard(props: CardProps) {
  return <BaseCard {...props} />;
}

export interface HorizontalCardContentProps {
  avatarLabel?: string;
  /**
   * Keyed by label, so two buttons of one card need different labels. A button that names no
   * variant is drawn outlined.
   */
  buttons?: ButtonProps[];
  footer?: ReactNode;
  icon?: string;
  style?: StyleProp<ViewStyle>;
  /** A text, or an element drawn as it is. */
  subtitle?: ReactNode;
  subtitleTestID?: string;
  /**
   * The text is also the React key, so a tag must not appear twice.
   */
  tags?: string[];
  title?: string;
  titleEmphasis?: boolean;
  titleHeading?: number;
  titleTestID?: string;
  /** Names of theme colors. */
  tokens?: {
    avatar?: { color?: ColorName; fillColor?: ColorName };
    subtitleColor?: ColorName;
    titleColor?: ColorName;
  };
}

export function HorizontalCardContent({
  avatarLabel,
  buttons = [],
  footer,
  icon,
  style,
  subtitle,
  subtitleTestID,
  tags = [],
  title,
  titleEmphasis,
  titleHeading,
  titleTestID,
  tokens,
}: HorizontalCardContentProps) {
  // The padding around the content is a fixed theme entry and not the one in the card's context; a
  // caller changes it through this component's `style`.
  const { colors, dimensions } = useComponentsTheme();
  const isMobile = useIsMobile();
  const isLarge = useLargeText();

  const { color, fillColor } = tokens?.avatar ?? {};
  // A color that wasn't named leaves no key behind, so the avatar isn't handed an explicit
  // `undefined`.
  const avatarTokens = useMemo(
    () => ({ ...(color && { color: colors[color] }), ...(fillColor && { fillColor: colors[fillColor] }) }),
    [color, colors, fillColor],
  );

  // Undefined for an empty list; the padding is then worked out for the default size and goes
  // unused.
  const [firstButton] = buttons;
  // Hooks can't be called conditionally, so this runs even if the first button isn't a text
  // button. If it is, the row is pulled back by this amount: with a padding of 12 it gets a start
  // margin of -12, and the button's label lines up with the title above.
  const textPadding = useButtonPadding('text', firstButton?.size);
  // Looks at the variant as the caller gave it, so a button left to the outlined default doesn't
  // count as text.
  const startsWithText = firstButton?.variant === 'text';
  // Buttons fill the width on a mobile device unless the first is a text button, whose label would
  // then no longer stand at the start. A button's own `expand` wins, even if it is false.
  const stretch = isMobile && !startsWithText;

  // With large text the outer row becomes a column. The text part then swaps `flex: 1` for
  // `alignSelf: 'stretch'`, because in a column `flex` would act on its height and not its width.
  return (
    <View
      style={[
        styles.content,
        isLarge && styles.stackedContent,
        { padding: dimensions['Paddings/Paddings/Cards/16'] },
        style,
      ]}
    >
      <Avatar icon={icon} label={avatarLabel} size="md" tokens={avatarTokens} />
      <View style={[isLarge ? styles.wide : styles.column, { gap: dimensions['Spacings/1'] }]}>
        <View style={styles.body}>
          {title ? (
            <View style={isMobile ? styles.stackedHeader : styles.header}>
              <CardTitle
                color={tokens?.titleColor}
                emphasis={titleEmphasis}
                heading={titleHeading}
                style={isMobile ? undefined : styles.free}
                testID={titleTestID}
              >
                {title}
              </CardTitle>
              {tags.length > 0 && (
                <View style={[styles.tags, { marginVertical: dimensions['Spacings/half'] }]}>
                  {tags.map((tag) => (
                    <Chip key={tag} label={tag} mode="flat" />
                  ))}
                </View>
              )}
            </View>
          ) : null}
          {typeof subtitle === 'string' ? (
            <Text color={tokens?.subtitleColor} testID={subtitleTestID} variant="bodyMedium">
              {subtitle}
            </Text>
          ) : (
            subtitle
          )}
        </View>
        {(buttons.length > 0 || footer) && (
          <View style={{ gap: dimensions['Spacings/1'] }}>
            {buttons.length > 0 && (
              <View
                style={[
                  isMobile ? styles.stackedButtons : styles.buttons,
                  stretch && styles.stretched,
                  startsWithText && { marginStart: -textPadding, rowGap: 0 },
                ]}
              >
                {buttons.map((button) => (
                  <Button key={button.label} variant="outlined" {...button} expand={button.expand ?? stretch} />
                ))}
              </View>
            )}
            {footer}
          </View>
        )}
      </View>
    </View>
  );
}

// Lets callers write `HorizontalCard.Content` without a second import.
HorizontalCard.Content = HorizontalCardContent;

/**
 * The stacked styles of the header and the buttons name no direction, as a column is React
 * Native's default. `stretched` must follow `stackedButtons` in the style list to replace its
 * `alignItems`.
 */
const styles = StyleSheet.create({
  body: { gap: 4 },
  buttons: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  column: { flex: 1 },
  content: { alignItems: 'flex-start', alignSelf: 'stretch', flexDirection: 'row', gap: 16 },
  free: { flex: 1 },
  header: { alignItems: 'center', flexDirection: 'row', gap: 8, justifyContent: 'space-between' },
  stackedButtons: { alignItems: 'flex-start', gap: 8 },
  stackedContent: { flexDirection: 'column' },
  stackedHeader: { alignItems: 'flex-start', gap: 4 },
  stretched: { alignItems: 'stretch' },
  wide: { alignSelf: 'stretch' },
  tags: { columnGap: 8, flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
});
