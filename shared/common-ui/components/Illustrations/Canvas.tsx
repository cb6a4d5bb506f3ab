import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

export interface CanvasProps {
  children: ReactNode;
  height: number;
  /** Without one the drawing is decoration, and a screen reader passes it by. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  width: number;
}

/** Shapes of `react-native-svg` in `width` by `height` units. It fills its parent's width, and the height follows. */
export function Canvas({ children, height, label, style, width }: CanvasProps) {
  const traits = label ? ({ accessible: true, 'aria-label': label, role: 'img' } as const) : { 'aria-hidden': true };

  return (
    <View {...traits} style={[{ aspectRatio: width / height, width: '100%' }, style]}>
      <Svg
        fill="none"
        height="100%"
        strokeLinecap="round"
        strokeLinejoin="round"
        viewBox={`0 0 ${width} ${height}`}
        width="100%"
      >
        {children}
      </Svg>
    </View>
  );
}
