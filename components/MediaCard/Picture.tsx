/*
 * Stacks the picture over a simple drawing that is rendered in each case. Nothing has to be
 * switched when loading ends, as the picture then covers the drawing.
 */
import { useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';

import { Canvas } from '@ui';

import { centered } from '../theming/shapes';
import { useColorScheme } from '../theming/TavrinComponents';
import type { MediaCardSheet } from './mediaCardStyles';

/** The content's picture; a drawing while it loads, and for good when it is missing or broken. */
export function Picture({ image, styles }: { image?: ImageSourcePropType; styles: MediaCardSheet }) {
  // Set by a load error, which takes the image element out and leaves the drawing in view.
  const [hasFailed, setFailed] = useState(false);
  const { placeholderDrawing } = useColorScheme().mediaCard;

  // The order matters: the image comes second and fills the container, so it paints over the
  // drawing. The frame keeps 4 free on each side, 4 + 56 + 4 = 64 and 4 + 40 + 4 = 48, so its
  // stroke is not cut at the edge.
  return (
    <View style={[styles.imageContainer, centered]}>
      <Canvas height={48} style={layout.drawing} width={64}>
        <Rect height={40} rx={6} stroke={placeholderDrawing} strokeWidth={3} width={56} x={4} y={4} />
        <Circle cx={20} cy={17} fill={placeholderDrawing} r={4} />
        <Path d="m10 38 14-12 8 7 10-11 13 14" stroke={placeholderDrawing} strokeWidth={3} />
      </Canvas>
      {image && !hasFailed ? (
        <Image
          onError={() => setFailed(true)}
          resizeMode="cover"
          source={image}
          style={[StyleSheet.absoluteFill, styles.image]}
          testID="mediaCard.picture"
        />
      ) : null}
    </View>
  );
}

/**
 * Repeats the width given to the canvas; change both together.
 */
const layout = StyleSheet.create({ drawing: { width: 64 } });
