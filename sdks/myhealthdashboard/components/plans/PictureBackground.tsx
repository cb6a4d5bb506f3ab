import type { ReactNode } from 'react';
import { ImageBackground, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';

interface PictureBackgroundProps {
  children?: ReactNode;
  /** Dims the picture, for a text or a chart that runs across it. */
  isDim?: boolean;
  /** Moves the middle of the picture down, clear of a text at the top. */
  isLow?: boolean;
  /** The name of a picture or of an illustration. */
  picture: string;
  style: StyleProp<ViewStyle>;
}

/** Lays white text over a plan's picture, or over the brand's dark color with an illustration in it. */
export function PictureBackground({ children, isDim = false, isLow = false, picture, style }: PictureBackgroundProps) {
  const { getIllustration, getImage, theme } = useMyHealthDashboardContextOnly();
  const source = getImage(picture);
  const height = isLow ? '135%' : '100%';
  return (
    <ImageBackground
      // A browser would draw it in its own size.
      imageStyle={{ height, opacity: isDim ? 0.4 : 1, width: '100%' }}
      resizeMode="cover"
      source={source}
      style={[{ backgroundColor: theme.colorScheme.secondary, overflow: 'hidden' }, style]}
    >
      {!source && (
        <View style={[layout.behind, { height }]}>{getIllustration(picture, { style: layout.illustration })}</View>
      )}
      {children}
    </ImageBackground>
  );
}

const layout = StyleSheet.create({
  behind: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  illustration: { height: 96, maxHeight: '86%', opacity: 0.4, width: 96 },
});
