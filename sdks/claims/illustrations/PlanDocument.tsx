/*
 * Draws a small page with a highlighted heading and three text rows in the colors that
 * Illustration supplies.
 */
import { Path, Rect } from 'react-native-svg';

import { Illustration } from '@ui';

export function PlanDocument({ width }: { width?: number }) {
  // Page and longest rows share the center x = 63.5: 41.5 to 85.5 and 50 to 77.
  return (
    <Illustration width={width}>
      {({ light, paper, primary }) => (
        <>
          <Rect fill={paper} height={58} rx={6} stroke={light} width={44} x={41.5} y={12} />
          <Path d="M50 25h16" stroke={primary} strokeLinecap="round" strokeWidth={4} />
          <Path d="M50 37h27M50 46h27M50 55h18" stroke={light} strokeLinecap="round" strokeWidth={3} />
        </>
      )}
    </Illustration>
  );
}
