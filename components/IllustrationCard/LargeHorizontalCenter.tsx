/*
 * Draws a card with a top text, a title, a description, a progress bar and a button over a
 * picture. `Tint` is the first child of the picture, so the texts and controls are drawn after it.
 * The card keeps no state: the bar gets `percentComplete` as it is, and a press goes straight to
 * `onPressButton`.
 */
import { ImageBackground, View } from 'react-native';

import { Button } from '../Buttons/Button';
import { ButtonType } from '../Buttons/variants';
import { ProgressBar, ProgressBarType, ShowPercentage } from '../ProgressBar/ProgressBar';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';
import { BodyCopy } from '../Typography/Typography';
import { filling } from './filling';
import { Tint } from './Tint';
import type { IllustrationCardProps } from './types';

const selectSheet = ({ illustrationCards }: StyleTree) => illustrationCards.largeHorizontalCenter;

/** With a bar that shows `percentComplete`, and a button. */
export function LargeHorizontalCenter({
  backgroundImage,
  buttonAccessibilityText,
  buttonText,
  content,
  onPressButton,
  percentComplete,
  styleOverrides,
  title,
  topText,
}: IllustrationCardProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  // Title and description share their container with the bar and ask for a growth limit of 1.1, so
  // a font size of 20 would reach 22 at most, however large the system's text is. The button's
  // `stretchGuard` gets `flex: 0` so that it does not grow to fill its container. Title and button
  // use their own texts as test IDs, which means that a new wording or a translation changes the
  // ID as well.
  return (
    <View style={styles.rootContainer}>
      <ImageBackground imageStyle={filling} resizeMode="cover" source={backgroundImage} style={styles.imageBackground}>
        <Tint />
        <View style={styles.topWrapper}>
          <BodyCopy styleOverrides={{ bodyCopy: styles.text }}>{topText}</BodyCopy>
        </View>
        <View style={styles.contentContainer}>
          <KitText
            accessibilityLabel={title}
            accessibilityRole="text"
            look={styles.title}
            maxFontSizeMultiplier={1.1}
            testID={title}
          >
            {title}
          </KitText>
          <KitText look={styles.content} maxFontSizeMultiplier={1.1}>
            {content}
          </KitText>
          <ProgressBar
            percentageComplete={percentComplete}
            showPercentage={ShowPercentage.RIGHT}
            type={ProgressBarType.LARGE}
          />
        </View>
        <View style={styles.buttonContainer}>
          <Button
            accessibilityLabel={buttonAccessibilityText}
            buttonText={buttonText}
            onPress={onPressButton}
            styleOverrides={{ stretchGuard: { flex: 0 } }}
            testID={buttonText}
            type={ButtonType.SMALL_SECONDARY_WHITE}
          />
        </View>
      </ImageBackground>
    </View>
  );
}
