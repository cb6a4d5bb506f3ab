/*
 * Builds the badge styles for a theme. Both subway shapes are positioned absolutely so that the
 * letter lies over them, and the 18-unit square, turned by 45 degrees, spans about 25.5 units,
 * just inside the 26-unit container.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const transitIconStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'center', height: 26 * scale, justifyContent: 'center', width: 26 * scale },
    subwayCircleBackground: { borderRadius: 12 * scale, height: 22 * scale, position: 'absolute', width: 22 * scale },
    subwayRotatedSquareBackground: {
      height: 18 * scale,
      position: 'absolute',
      transform: [{ rotate: '45deg' }],
      width: 18 * scale,
    },
    text: { color: colorScheme.white },
    vehicle: { color: colorScheme.darkGray, height: 21 * scale, width: 21 * scale },
  });
