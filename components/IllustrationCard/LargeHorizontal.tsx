/*
 * Lays a title, a text and a column of buttons over a picture. The main button is put together
 * from separate props and comes first; the second and third arrive as objects and follow in that
 * order. All of them then go through one mapping to `Button`.
 */
import { ImageBackground, View } from 'react-native';

import { Button } from '../Buttons/Button';
import { ButtonType } from '../Buttons/variants';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { FootNote, H3 } from '../Typography/Typography';
import { filling } from './filling';
import type { IllustrationCardProps } from './types';

/**
 * Defined outside the component, so `useStyles` gets the same function on each render.
 */
const selectSheet = ({ illustrationCards }: StyleTree) => illustrationCards.largeHorizontal;

/** Title, content and up to three buttons. */
export function LargeHorizontal({
  accessibilityLabel,
  backgroundImage,
  buttonAccessibilityText,
  buttonText,
  content,
  onPressButton,
  secondaryButton,
  styleOverrides,
  testId,
  thirdButton,
  title,
}: IllustrationCardProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  // The main button is in the list whatever its text, while the other two are dropped when missing
  // or without text. With `thirdButton` alone set, the list has two entries. The filter does not
  // narrow the type, hence the `button?.` in the mapping.
  const buttons = [
    { accessibilityText: buttonAccessibilityText, onPress: onPressButton, testId: buttonText, text: buttonText },
    ...[secondaryButton, thirdButton].filter((button) => button?.text),
  ];

  // The heading's label and test ID fall back to the title. The `stretchGuard` override makes a
  // button's box start at the leading edge, not flex, and stay within its parent's width.
  return (
    <View style={styles.rootContainer}>
      <ImageBackground imageStyle={filling} resizeMode="cover" source={backgroundImage} style={styles.imageBackground}>
        <View style={styles.imageOverlay}>
          <View style={styles.contentContainer}>
            <H3
              accessibilityLabel={accessibilityLabel ?? title}
              maxFontSizeMultiplier={1.2}
              styleOverrides={{ h3: styles.title }}
              testID={testId ?? title}
            >
              {title}
            </H3>
            <FootNote styleOverrides={{ footNote: styles.content }}>{content}</FootNote>
            {buttons.map((button, index) => (
              <Button
                accessibilityLabel={button?.accessibilityText}
                buttonText={button?.text}
                key={index}
                onPress={button?.onPress}
                styleOverrides={{
                  buttonContainer: styles.buttonSize,
                  stretchGuard: { alignSelf: 'flex-start', flex: 0, maxWidth: '100%' },
                }}
                testID={button?.testId}
                type={ButtonType.LARGE_SECONDARY_WHITE}
              />
            ))}
          </View>
        </View>
      </ImageBackground>
    </View>
  );
}
