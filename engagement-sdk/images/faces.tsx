/*
 * Draws two faces that differ only in their mouth, and a picture for nutrition. `createFace` takes
 * the path of the mouth and returns a component, so size, outline and eyes are shared. All are
 * hidden from screen readers, so the surrounding control has to carry the label.
 */
import Svg, { Circle, Path } from 'react-native-svg';

interface FaceProps {
  color?: string;
  /** For the answer that was chosen. */
  filled?: boolean;
}

const createFace = (mouth: string) =>
  function Face({ color = '#949494', filled = false }: FaceProps) {
    // A filled face has the colour as its ground, so eyes and mouth turn white to stay visible.
    const line = filled ? '#FFFFFF' : color;
    return (
      <Svg aria-hidden height={44} viewBox="0 0 44 44" width={44}>
        <Circle cx={22} cy={22} fill={filled ? color : 'none'} r={19} stroke={color} strokeWidth={2.5} />
        <Circle cx={15.5} cy={18} fill={line} r={2.5} />
        <Circle cx={28.5} cy={18} fill={line} r={2.5} />
        <Path d={mouth} fill="none" stroke={line} strokeLinecap="round" strokeWidth={2.5} />
      </Svg>
    );
  };

/**
 * In SVG y grows downwards: a control point 9 below the ends makes the smile, one 8 above them the
 * frown.
 */
export const FaceSmile = createFace('M13.5 26q8.5 9 17 0');
export const FaceFrown = createFace('M13.5 31q8.5-8 17 0');

/** A phone that looks at a plate. */
export function NutritionTrackerCard() {
  return (
    <Svg aria-hidden height={88} viewBox="0 0 72 88" width={72}>
      <Path d="M14 4h44a8 8 0 0 1 8 8v64a8 8 0 0 1-8 8H14a8 8 0 0 1-8-8V12a8 8 0 0 1 8-8Z" fill="#FFFFFF" />
      <Circle cx={36} cy={42} fill="#E3F4E1" r={20} />
      <Path d="M36 30q-12 2-8 14 4 10 8 8 4 2 8-8 4-12-8-14Z" fill="#D6455D" />
      <Path d="M36 31q0-6 5-8" fill="none" stroke="#4E9A5B" strokeLinecap="round" strokeWidth={3} />
      <Path d="M26 74h20" stroke="#97C891" strokeLinecap="round" strokeWidth={4} />
    </Svg>
  );
}
