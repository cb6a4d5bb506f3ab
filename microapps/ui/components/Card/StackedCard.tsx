/*
 * Offers a card built from parts that the caller puts in order: header, content, media, actions
 * and divider. `BaseCard` draws the frame and shares its padding through `CardContext`; header,
 * content and actions apply it themselves, while media leaves it out and so reaches the card's
 * edges. Used outside a card, the parts get the context's default padding of 0.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type ColorName, type TokenOverrides, useComponentsTheme } from '../../theme';
import { useLargeText } from '../../utils/useLargeText';
import { Avatar } from '../Avatar/Avatar';
import { Divider } from '../Divider/Divider';
import { Surface } from '../Surface/Surface';
import { Text } from '../Text/Text';
import { BaseCard, type CardProps } from './BaseCard';
import { useCardContext } from './CardContext';
import { CardTitle } from './CardTitle';

/** A card whose parts stand under each other. */
export function StackedCard(props: CardProps) {
  return <BaseCard {...props} />;
}

interface PartProps {
  backgroundColor?: ColorName;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface HeaderProps extends PartProps {
  avatarLabel?: string;
  /** Wins over `avatarLabel`. */
  icon?: string;
  right?: ReactNode;
  subtitle?: string;
  /**
   * A string is wrapped in a `CardTitle` and so takes over the press of a pressable card. An
   * element is drawn as it is and has to contain a `CardTitle` itself to do the same.
   */
  title: ReactNode;
}

/**
 * The vertical padding is half the horizontal one: 16 at the sides gives 8 above and below. With
 * large text the row may wrap, and the text block asks for 70% of the width, so that `right` moves
 * to a line of its own when the rest is too narrow for it.
 */
function Header({ avatarLabel, icon, right, style, subtitle, title, ...props }: HeaderProps) {
  const { padding } = useCardContext();
  const isLarge = useLargeText();
  return (
    <Surface
      {...props}
      style={[
        styles.header,
        isLarge && styles.wrapping,
        { paddingHorizontal: padding, paddingVertical: padding / 2 },
        style,
      ]}
    >
      <Avatar icon={icon} label={avatarLabel} size="md" />
      <View style={isLarge ? styles.wide : styles.free}>
        {typeof title === 'string' ? <CardTitle>{title}</CardTitle> : title}
        {subtitle ? <Text variant="bodyMedium">{subtitle}</Text> : null}
      </View>
      {right && <View style={styles.right}>{right}</View>}
    </Surface>
  );
}

interface ContentProps extends Omit<PartProps, 'backgroundColor'> {
  children?: ReactNode;
  /** The background of this part. */
  color?: ColorName;
  subtitle?: string;
  supportingText?: string;
  title?: string;
}

/**
 * The title here is plain text and not a `CardTitle`, so on its own it leaves the button role with
 * the card. Children given as a string are put in a `Text`, because React Native can't draw a bare
 * string inside a view.
 */
function Content({ children, color, style, subtitle, supportingText, testID, title }: ContentProps) {
  const { dimensions } = useComponentsTheme();
  const { padding } = useCardContext();
  return (
    <Surface backgroundColor={color} style={[{ gap: dimensions['Spacings/2'], padding }, style]} testID={testID}>
      {(title || subtitle) && (
        <View>
          {title ? (
            <Text color="Schemes/On Surface" variant="bodyLarge">
              {title}
            </Text>
          ) : null}
          {subtitle ? <Text color="Schemes/On Surface Variant">{subtitle}</Text> : null}
        </View>
      )}
      {supportingText ? <Text color="Schemes/On Surface Variant">{supportingText}</Text> : null}
      {typeof children === 'string' ? <Text>{children}</Text> : children}
    </Surface>
  );
}

interface MediaProps {
  accessibilityLabel?: string;
  source: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  tokens?: TokenOverrides<'card'>;
}

/**
 * The height comes from the card tokens, which `tokens` can override for this part, and `style`
 * can replace it. The image fills that box in `cover` mode, so whatever doesn't fit the
 * proportions is cropped.
 */
function Media({ accessibilityLabel, source, style, tokens: overrides }: MediaProps) {
  const { tokens } = useComponentsTheme('card', overrides);
  return (
    <View style={[{ height: tokens.mediaHeight }, style]}>
      <Image accessibilityIgnoresInvertColors alt={accessibilityLabel} source={source} style={styles.image} />
    </View>
  );
}

/**
 * `as const` keeps the exact strings in the type; widened to `string` they would not be accepted
 * as `justifyContent`.
 */
const alignments = { center: 'center', end: 'flex-end', start: 'flex-start' } as const;

interface ActionsProps extends PartProps {
  children?: ReactNode;
  /** Room above, for actions that follow a divider. */
  paddingTop?: boolean;
  variant?: keyof typeof alignments;
}

/**
 * The children arrive with the remaining props and go straight to the surface. By default there is
 * padding at the sides and below but none above, since a content part before it already ends with
 * its own padding.
 */
function Actions({ paddingTop = false, style, variant = 'end', ...props }: ActionsProps) {
  const { padding } = useCardContext();
  return (
    <Surface
      {...props}
      style={[
        styles.actions,
        { justifyContent: alignments[variant], paddingBottom: padding, paddingHorizontal: padding },
        paddingTop && { paddingTop: padding },
        style,
      ]}
    />
  );
}

// Attached to the component so that one import brings the card together with its parts.
StackedCard.Header = Header;
StackedCard.Content = Content;
StackedCard.Media = Media;
StackedCard.Actions = Actions;
StackedCard.Divider = Divider;

const styles = StyleSheet.create({
  actions: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  free: { flex: 1 },
  header: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  right: { marginStart: 'auto' },
  wide: { flexBasis: '70%', flexGrow: 1, flexShrink: 1 },
  wrapping: { flexWrap: 'wrap' },
  image: { height: '100%', resizeMode: 'cover', width: '100%' },
});
