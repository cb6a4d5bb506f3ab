/*
 * Draws a sample bill or receipt as a sheet with one named panel per part. The two exported
 * drawings differ only in the content entry they pass on, and the sheet grows with the number of
 * parts.
 */
import { G, Path, Rect, Text } from 'react-native-svg';

import { Canvas, FontFamily } from '@ui';

import { useClaimsContextOnly } from '../ClaimsContext';
import type { DrawingProps } from './types';

/**
 * A panel of 46 and a gap of 8.
 */
const ROW_HEIGHT = 54;

/** A sheet of paper on which each part that a claim needs is marked and named. */
function SampleDocument({ label, parts, width }: DrawingProps & { label: string; parts: string[] }) {
  const { lightGray, lightestGray, primary, white } = useClaimsContextOnly().theme.colorScheme;
  // Three parts give 186: the last panel starts at 124 and ends at 170, which leaves 16 below it,
  // as much as above the first.
  const height = parts.length * ROW_HEIGHT + 24;

  // The part names are keys and must be distinct. The gray bars vary in length by index, 90, 137,
  // 184, then 131, and stay below 190, so they end before the short bar at 236.
  return (
    <Canvas height={height} label={`${label}: ${parts.join(', ')}`} style={{ width: width ?? '100%' }} width={320}>
      <Rect fill={white} height={height - 2} rx={10} stroke={lightGray} width={318} x={1} y={1} />
      {parts.map((part, index) => (
        <G key={part} transform={`translate(16 ${16 + index * ROW_HEIGHT})`}>
          <Rect fill={lightestGray} height={46} rx={8} width={288} />
          <Text fill={primary} fontFamily={FontFamily.SFProTextRegular} fontSize={13} x={12} y={19}>
            {part}
          </Text>
          <Path
            d={`M15 33h${90 + ((index * 47) % 100)}M236 33h38`}
            stroke={lightGray}
            strokeLinecap="round"
            strokeWidth={6}
          />
        </G>
      ))}
    </Canvas>
  );
}

export function SampleBill(props: DrawingProps) {
  return <SampleDocument {...props} {...useClaimsContextOnly().content.illustrations.bill} />;
}

export function SampleReceipt(props: DrawingProps) {
  return <SampleDocument {...props} {...useClaimsContextOnly().content.illustrations.receipt} />;
}
