/*
 * Draws two vector pictures in the colours that Illustration hands to its child function.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Illustration } from '@ui';

/** A folded map with a route that ends at a pin. */
export function CareGuideWelcomePicture() {
  // Later shapes cover earlier ones, so the order is map, shaded fold, route, pin. Dashes of 0.1
  // with round caps 1.8 wide come out as dots. The route starts at 39,57 under the circle and ends
  // at 82,43, just below the pin's tip at 83,41, so these shapes have to move together.
  return (
    <Illustration width={280}>
      {({ dark, light, paper, primary }) => (
        <>
          <Path d="M31 26l22-6 21 6 22-6v42l-22 6-21-6-22 6z" fill={paper} stroke={light} strokeLinejoin="round" />
          <Path d="M53 20l21 6v42l-21-6z" fill={light} opacity={0.5} />
          <Path
            d="M39 57c7-17 14-13 20-6s15 5 23-8"
            fill="none"
            stroke={dark}
            strokeDasharray="0.1 3.6"
            strokeLinecap="round"
            strokeWidth={1.8}
          />
          <Circle cx={39} cy={57} fill={dark} r={2.8} />
          <Path d="M83 41c-6-7-9-11-9-16a9 9 0 0 1 18 0c0 5-3 9-9 16z" fill={primary} />
          <Path d="M83 21v8M79 25h8" stroke={paper} strokeLinecap="round" strokeWidth={2.2} />
        </>
      )}
    </Illustration>
  );
}

/** A list with every line ticked. */
export function CareGuideSummaryPicture() {
  // Each number is the height of one row: for 30 the tick runs from 48,30 through 51,33 to 56,27,
  // and its line from 62 to 78.
  return (
    <Illustration width={150}>
      {({ dark, light, paper, primary }) => (
        <>
          <Rect fill={paper} height={56} rx={6} stroke={light} width={44} x={41.5} y={15} />
          <Rect fill={dark} height={8} rx={3} width={18} x={54.5} y={11} />
          {[30, 43, 56].map((y) => (
            <Path
              key={y}
              d={`M48 ${y}l3 3 5-6M62 ${y}h16`}
              fill="none"
              stroke={primary}
              strokeLinecap="round"
              strokeLinejoin="round"
              strokeWidth={2.4}
            />
          ))}
        </>
      )}
    </Illustration>
  );
}
