import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { useUnknownSdkContext } from '@core/sdk';

export interface IllustrationProps {
  /** Gives the drawing its size. */
  style?: StyleProp<ViewStyle>;
}

/** 40 wide, with its tip at the origin. */
const HEART =
  'M0 0C-13-9-20-16-20-25c0-7 5-11 10.5-11C-5-36-2-33.5 0-30c2-3.5 5-6 9.5-6C15-36 20-32 20-25 20-16 13-9 0 0z';

export const useColors = () => useUnknownSdkContext().theme.colorScheme;

export function Drawing({ children, style, viewBox }: IllustrationProps & { children: ReactNode; viewBox: string }) {
  return (
    <View aria-hidden style={style}>
      <Svg height="100%" viewBox={viewBox} width="100%">
        {children}
      </Svg>
    </View>
  );
}

export function EncircledHeart(props: IllustrationProps) {
  const colors = useColors();
  return (
    <Drawing viewBox="0 0 120 120" {...props}>
      <Circle cx={60} cy={60} fill={colors.utility5} r={46} />
      <Circle
        cx={60}
        cy={60}
        fill="none"
        r={57}
        stroke={colors.utility4}
        strokeDasharray="1 8"
        strokeLinecap="round"
        strokeWidth={3}
      />
      <Path d={HEART} fill={colors.primary} transform="translate(60 86) scale(1.35)" />
      <Path
        d="m50 59 7 7 13-14"
        fill="none"
        stroke={colors.white}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={4.5}
      />
    </Drawing>
  );
}

function Person({ color, scale, x }: { color: string; scale: number; x: number }) {
  return (
    <G fill={color} transform={`translate(${x} 112) scale(${scale})`}>
      <Circle cy={-62} r={13} />
      <Path d="M-22 0v-23a22 22 0 0 1 44 0V0z" />
    </G>
  );
}

export function FamilyWithHeart(props: IllustrationProps) {
  const colors = useColors();
  return (
    <Drawing viewBox="0 0 200 120" {...props}>
      <Path d="M18 112a82 92 0 0 1 164 0z" fill={colors.utility5} />
      <Ellipse cx={100} cy={113} fill={colors.utility4} rx={94} ry={3} />
      <Person color={colors.secondary} scale={1} x={64} />
      <Person color={colors.primary} scale={0.94} x={136} />
      <Person color={colors.utility6} scale={0.66} x={100} />
      <Path d={HEART} fill={colors.dataVis9} transform="translate(100 44) scale(0.8)" />
    </Drawing>
  );
}

export function ViewOfflineIdCard(props: IllustrationProps) {
  const colors = useColors();
  return (
    <Drawing viewBox="0 0 48 32" {...props}>
      <Rect fill={colors.white} height={32} rx={5} width={48} />
      <Circle cx={13} cy={13} fill={colors.primary} r={4} />
      <Path d="M6 25a7 6 0 0 1 14 0z" fill={colors.primary} />
      <Path d="M26 11h15M26 17h15M26 23h9" stroke={colors.utility4} strokeLinecap="round" strokeWidth={3} />
    </Drawing>
  );
}
