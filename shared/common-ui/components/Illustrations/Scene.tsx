/*
 * Paints the backdrop first and the children over it, in the same 127 by 84 units. Drawings place
 * their shapes by fixed numbers, so moving the disc or resizing the canvas puts them out of line.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Ellipse, Path } from 'react-native-svg';

import { useStyles } from '../../theming/ComponentsContext';
import { Canvas } from './Canvas';

export interface IllustrationProps {
  style?: StyleProp<ViewStyle>;
}

/** The backdrop that all our illustrations share: a tinted disc, its shadow and a few sparks. */
export function Scene({ children, style }: IllustrationProps & { children: ReactNode }) {
  // The shadow is centered on the disc's lowest point, 41 + 37 = 78.
  const { light, tint } = useStyles('illustration');
  return (
    <Canvas height={84} style={style} width={127}>
      <Circle cx={63.5} cy={41} fill={tint} r={37} />
      <Ellipse cx={63.5} cy={78} fill={tint} rx={44} ry={3} />
      <Path d="M19 22v6m-3-3h6M108 52v5m-2.5-2.5h5" stroke={light} strokeWidth={1.4} />
      <Circle cx={106} cy={17} fill={light} r={2} />
      <Circle cx={17} cy={57} fill={light} r={1.5} />
      {children}
    </Canvas>
  );
}
