/*
 * Draws a card with a picture, a top text, a title, a description and an icon. Later children are
 * drawn over earlier ones, so `Tint` has to stay after the picture and before the texts. The card
 * and its icon button are given the same `onPressButton`, and `completed` changes nothing but the
 * icon.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import { TouchArea, Touchable } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import type { StyleTree } from '../theming/createStyles';
import { centered } from '../theming/shapes';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';
import { BodyCopy, H3 } from '../Typography/Typography';
import { Tint } from './Tint';
import type { IllustrationCardProps } from './types';

const selectSheet = ({ illustrationCards }: StyleTree) => illustrationCards.largeHorizontal2;

/** Pressable as a whole. A screen reader goes through its texts, and presses its icon. */
export function LargeHorizontal2({
  backgroundImage,
  completed,
  content,
  iconAccessibilityText,
  onPressButton,
  styleOverrides,
  title,
  topText,
}: IllustrationCardProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  // The system's text size factor. Above 1.5 the description is drawn by `KitText`, with shrinking
  // to fit and a growth limit of 1.1; at exactly 1.5 it is still `BodyCopy`. The hook renders the
  // card again when the setting changes.
  const { fontScale } = useWindowDimensions();

  // Without a picture the tint and texts are still drawn. The title is kept to one line and asks
  // for no font scaling, and it also names the icon button when `iconAccessibilityText` is
  // missing.
  return (
    <TouchArea onPress={onPressButton} style={[styles.rootContainer, layout.card]} testID={topText}>
      {backgroundImage ? (
        <Image resizeMode="cover" source={backgroundImage} style={[StyleSheet.absoluteFill, layout.picture]} />
      ) : null}
      <Tint />
      <View style={styles.topWrapper}>
        <BodyCopy styleOverrides={{ bodyCopy: styles.headerText }}>{topText}</BodyCopy>
      </View>
      <View style={styles.contentContainer}>
        <H3
          accessibilityLabel={title}
          allowFontScaling={false}
          numberOfLines={1}
          styleOverrides={{ h3: { ...styles.title, textAlign: 'center', top: -5 } }}
          testID={title}
        >
          {title}
        </H3>
        {fontScale > 1.5 ? (
          <KitText adjustsFontSizeToFit look={styles.description} maxFontSizeMultiplier={1.1}>
            {content}
          </KitText>
        ) : (
          <BodyCopy styleOverrides={{ bodyCopy: styles.description }}>{content}</BodyCopy>
        )}
      </View>
      <View style={styles.iconWrapper}>
        <Touchable accessibilityLabel={iconAccessibilityText ?? title} onPress={onPressButton} style={layout.icon}>
          <Icon color="white" name={completed ? IconNames.RECURRING_APPOINTMENT : IconNames.PLUS} size={30} />
        </Touchable>
      </View>
    </TouchArea>
  );
}

/**
 * `icon` keeps the press area at 44 by 44 or more around an icon of 30.
 */
const layout = StyleSheet.create({
  card: { alignItems: 'center' },
  icon: { ...centered, minHeight: 44, minWidth: 44 },
  picture: { height: '100%', width: '100%' },
});
