import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { renderIcon, type IconSource } from '../../icons/renderIcon';
import { useStyles } from '../../theming/ComponentsContext';
import { centered, scaled } from '../../theming/metrics';
import { type IllustrationProps, Scene } from './Scene';

export type IllustrationPalette = Record<'dark' | 'light' | 'paper' | 'primary' | 'tint', string>;

interface Props extends IllustrationProps {
  /** Shapes of `react-native-svg` on a canvas of 127 by 84, whose disc is centered at (63.5, 41) with radius 37. */
  children?: (palette: IllustrationPalette) => ReactNode;
  /** Stands on a card in the middle of the scene. */
  icon?: IconSource;
  /** In design units. */
  width?: number;
}

/** A decorative picture in the brand's colors, made of an icon, of simple shapes or of both. */
export function Illustration({ children, icon, style, width = 160 }: Props) {
  const palette = useStyles('illustration');
  const size = scaled(width);
  const iconSize = size * 0.22;

  return (
    <View aria-hidden style={[{ width: size }, style]}>
      <Scene>
        {icon ? (
          <>
            <Rect fill={palette.light} height={46} rx={10} transform="rotate(10 63.5 42)" width={46} x={44} y={19} />
            <Rect fill={palette.paper} height={46} rx={10} stroke={palette.light} width={46} x={40.5} y={19} />
          </>
        ) : null}
        {children?.(palette)}
      </Scene>
      <View style={[StyleSheet.absoluteFill, centered]}>
        {renderIcon(icon, { color: palette.primary, height: iconSize, width: iconSize })}
      </View>
    </View>
  );
}
