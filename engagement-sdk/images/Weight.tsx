/*
 * Draws a small picture that scales to the given height and width, 56 each by default, and is
 * hidden from screen readers.
 */
import Svg, { Path, Rect } from 'react-native-svg';

interface DrawingProps {
  height?: number;
  width?: number;
}

/** A bathroom scale. */
export function Weight({ height = 56, width = 56 }: DrawingProps) {
  return (
    <Svg aria-hidden height={height} viewBox="6 6 44 44" width={width}>
      <Rect fill="#113966" height={44} rx={8} width={44} x={6} y={6} />
      <Path d="M16 28a12 12 0 0 1 24 0Z" fill="#FFFFFF" />
      <Path d="m28 28 6-8" stroke="#286CE2" strokeLinecap="round" strokeWidth={2.5} />
    </Svg>
  );
}
