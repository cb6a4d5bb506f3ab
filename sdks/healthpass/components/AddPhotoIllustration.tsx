/*
 * Draws a card with lines of text, three corners of a frame and a round plus badge. Card and frame
 * share the centre (63.5, 41), so they have to be moved together. The badge sits at the lower
 * right, where the frame has no corner, and comes last because later shapes cover earlier ones.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Illustration } from '@ui';

/** A vaccination card inside a camera's frame. */
export function AddPhotoIllustration({ width }: { width: number }) {
  return (
    <Illustration width={width}>
      {({ dark, light, paper, primary }) => (
        <>
          <Rect fill={paper} height={40} rx={4} stroke={light} width={58} x={34.5} y={21} />
          <Path d="M41 30h26" stroke={primary} strokeLinecap="round" strokeWidth={3} />
          <Path d="M41 39h44M41 46h44M41 53h26" stroke={light} strokeLinecap="round" strokeWidth={2.5} />
          <Path
            d="M28 25V15h10M89 15h10v10M38 67H28V57"
            fill="none"
            stroke={dark}
            strokeLinecap="round"
            strokeLinejoin="round"
            strokeWidth={2}
          />
          <Circle cx={93} cy={61} fill={primary} r={10} />
          <Path d="M93 56v10m-5-5h10" stroke={paper} strokeLinecap="round" strokeWidth={2} />
        </>
      )}
    </Illustration>
  );
}
