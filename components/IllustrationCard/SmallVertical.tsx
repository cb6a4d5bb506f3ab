/*
 * Draws a narrow card with a picture behind and a tinted panel at its lower edge that holds the
 * title and the content. The sheet comes from the theme together with the caller's overrides, and
 * its text styles are handed on as overrides to the heading and the body copy.
 */
import { ImageBackground, View } from 'react-native';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { BodyCopy, H3 } from '../Typography/Typography';
import { filling } from './filling';
import type { IllustrationCardProps } from './types';

/**
 * Lives outside the component, so `useStyles` gets the same function on each render.
 */
const selectSheet = ({ illustrationCards }: StyleTree) => illustrationCards.smallVertical;

/** Title and content. To make it pressable, wrap it. */
export function SmallVertical({ backgroundImage, content, styleOverrides, title }: IllustrationCardProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  // Of the shared card props just these four are read; a button or a header passed in has no
  // effect here.
  return (
    <View style={styles.rootContainer}>
      <ImageBackground imageStyle={filling} resizeMode="cover" source={backgroundImage} style={styles.imageBackground}>
        <View style={styles.internalImageContainer}>
          <H3 accessibilityLabel={title} styleOverrides={{ h3: styles.title }} testID={title}>
            {title}
          </H3>
          <BodyCopy styleOverrides={{ bodyCopy: styles.content }}>{content}</BodyCopy>
        </View>
      </ImageBackground>
    </View>
  );
}
