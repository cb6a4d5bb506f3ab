/*
 * Draws a capsule and a two-weight word as one vector picture, scaled through a fixed 190 by 30
 * view box.
 */
import Svg, { G, Path, Rect, Text, TSpan } from 'react-native-svg';

import type { IconProps } from '@core/models';
import { FontFamily } from '@ui';

/** The pharmacy's name beside a capsule. It is decoration: whoever draws it names it. */
export function KestrovaRxLogotype({ fill, height = 30, width = 190 }: IconProps) {
  // The capsule is 28 by 13 around the point 15,15, the pivot of its rotation, and the path fills
  // its left half.
  return (
    <Svg aria-hidden height={height} viewBox="0 0 190 30" width={width}>
      <G transform="rotate(-45 15 15)">
        <Rect fill="none" height={13} rx={6.5} stroke={fill} strokeWidth={2} width={28} x={1} y={8.5} />
        <Path d="M15 8.5H7.5a6.5 6.5 0 0 0 0 13H15z" fill={fill} />
      </G>
      <Text fill={fill} fontFamily={FontFamily.ComfortaaRegular} fontSize={21} x={38} y={23}>
        Kestrova
        <TSpan fontFamily={FontFamily.ComfortaaBold}>Rx</TSpan>
      </Text>
    </Svg>
  );
}
