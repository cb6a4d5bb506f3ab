/*
 * Shows an image stretched over a themed box, with a translated label for screen readers. The
 * label and role stand before the spread props, so a caller can replace them, while resize mode,
 * source and style come after and stay fixed.
 */
import { ImageBackground, type ImageBackgroundProps, type ImageSourcePropType } from 'react-native';

import type { Overrides } from '@ui';

import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';

/**
 * Leaves out the props that the component sets itself.
 */
interface HeaderImageProps extends Omit<ImageBackgroundProps, 'resizeMode' | 'source' | 'style'> {
  image: ImageSourcePropType;
  styleOverrides?: Overrides<StyleTree['headerImage']>;
}

const selectSheet = (tree: StyleTree) => tree.headerImage;

/** A picture across the top of a page. */
export function HeaderImage({ image, styleOverrides, ...props }: HeaderImageProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const texts = useTexts();
  return (
    <ImageBackground
      accessibilityLabel={texts.headerImage}
      accessibilityRole="image"
      {...props}
      resizeMode="stretch"
      source={image}
      style={styles.headerImage}
    />
  );
}
