/*
 * Draws a check with its routing and account numbers boxed, each joined by a short line to its
 * name below. The names and the label come from the content and the colors from the theme, while
 * the digits are fixed samples.
 */
import { G, Path, Rect, Text } from 'react-native-svg';

import { Canvas, FontFamily } from '@ui';

import { useClaimsContextOnly } from '../ClaimsContext';
import type { DrawingProps } from './types';

export function BankCheck({ width }: DrawingProps) {
  const { content, theme } = useClaimsContextOnly();
  const { accountNumber, label, routingNumber } = content.illustrations.bankCheck;
  const { darkerGray, lightGray, lightestGray, primary, white } = theme.colorScheme;
  // Each x is the left edge of a box 108 wide, and x + 54 is its middle: 70 for the first and 190
  // for the second. The boxes end at 124 and start again at 136, which leaves a gap of 12. The
  // names also serve as keys, so they must differ.
  const numbers = [
    { digits: '012345678', name: routingNumber, x: 16 },
    { digits: '9876543210', name: accountNumber, x: 136 },
  ];

  return (
    <Canvas height={168} label={label} style={{ width: width ?? '100%' }} width={320}>
      <Rect fill={lightestGray} height={134} rx={10} stroke={lightGray} width={318} x={1} y={1} />
      <Path
        d="M20 22h84M20 34h56M236 22h64M20 62h196M20 82h280"
        stroke={lightGray}
        strokeLinecap="round"
        strokeWidth={5}
      />
      <Rect fill={white} height={22} rx={4} stroke={lightGray} width={68} x={232} y={48} />
      {numbers.map(({ digits, name, x }) => (
        <G key={name} fontFamily={FontFamily.SFProTextRegular} fontSize={13} textAnchor="middle">
          <Rect fill={white} height={26} rx={6} stroke={primary} strokeWidth={2} width={108} x={x} y={98} />
          <Path d={`M${x + 54} 124v20`} stroke={primary} strokeWidth={2} />
          <Text fill={darkerGray} x={x + 54} y={116}>
            {digits}
          </Text>
          <Text fill={primary} x={x + 54} y={160}>
            {name}
          </Text>
        </G>
      ))}
    </Canvas>
  );
}
