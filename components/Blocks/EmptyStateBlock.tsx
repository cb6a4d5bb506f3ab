/*
 * Draws the placeholder for an empty list or page: optional artwork, a heading and one button.
 * Whether there is nothing to show is for the caller to decide; the block keeps no state and
 * passes presses straight on.
 */
import type { ComponentType } from 'react';
import { Image, View, type ImageSourcePropType } from 'react-native';

import type { Overrides } from '@ui';

import { Button } from '../Buttons/Button';
import { ButtonType } from '../Buttons/variants';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { H4 } from '../Typography/Typography';

interface EmptyStateBlockProps {
  /**
   * Independent of `image`: with both given, both are drawn, this one first.
   */
  Icon?: ComponentType;
  buttonText: string;
  image?: ImageSourcePropType;
  onPress: () => void;
  styleOverrides?: Overrides<StyleTree['emptyStateBlock']>;
  /**
   * Serves as the heading's accessibility label and test ID too, so a change of wording or
   * language changes the ID.
   */
  text: string;
}

const selectSheet = (tree: StyleTree) => tree.emptyStateBlock;

/** Says that there is nothing yet, and what to do about it. */
export function EmptyStateBlock({ Icon, buttonText, image, onPress, styleOverrides, text }: EmptyStateBlockProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  // The button gets the same container style under two keys, so an override of `buttonContainer`
  // reaches both of those parts.
  return (
    <View style={styles.rootContainer}>
      {Icon ? <Icon /> : null}
      {image ? (
        <View style={styles.imageContainer}>
          <Image source={image} style={styles.image} />
        </View>
      ) : null}
      <H4 accessibilityLabel={text} styleOverrides={{ h4: styles.text }} testID={text}>
        {text}
      </H4>
      <Button
        buttonText={buttonText}
        onPress={onPress}
        styleOverrides={{ buttonContainer: styles.buttonContainer, stretchGuard: styles.buttonContainer }}
        type={ButtonType.LARGE_PRIMARY_ACTIVE}
      />
    </View>
  );
}
