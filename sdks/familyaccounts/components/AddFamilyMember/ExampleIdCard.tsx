import { View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import type { ColorScheme } from '@core/host';

/** The front of an ID card, with a ring around the member ID. */
export function ExampleIdCard({ colors, label }: { colors: ColorScheme; label: string }) {
  const line = { stroke: colors.gray, strokeLinecap: 'round', strokeWidth: 8 } as const;
  return (
    <View accessible aria-label={label} role="img">
      <Svg height={180} viewBox="0 0 300 180" width="100%">
        <Rect fill={colors.white} height={176} rx={14} stroke={colors.gray} strokeWidth={2} width={296} x={2} y={2} />
        <Path d="M2 46V16A14 14 0 0 1 16 2h268a14 14 0 0 1 14 14v30Z" fill={colors.primary} />
        <Circle cx={30} cy={24} fill={colors.white} r={10} />
        <Path {...line} d="M52 24h70" stroke={colors.white} />
        <Path {...line} d="M26 68h100M186 68h84M186 92h64M186 116h76M26 152h150" />
        <Rect fill="none" height={44} rx={10} stroke={colors.primary} strokeWidth={3} width={142} x={14} y={86} />
        <Path {...line} d="M28 100h40" strokeWidth={5} />
        <Path {...line} d="M29 115h110" stroke={colors.darkestGray} strokeDasharray="2 10" />
      </Svg>
    </View>
  );
}
