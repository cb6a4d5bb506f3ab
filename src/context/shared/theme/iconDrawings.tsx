import type { LucideProps } from 'lucide-react-native';
import Svg, { Path } from 'react-native-svg';

// Drawn on the icon set's grid, for the two icons that it lacks.

function Canvas({ color, size, ...props }: LucideProps) {
  return (
    <Svg
      viewBox="0 0 24 24"
      width={size}
      height={size}
      stroke={color}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...props}
    />
  );
}

export function Tooth(props: LucideProps) {
  return (
    <Canvas {...props}>
      <Path d="M12 4.5C9 2 4 2.5 4 8c0 2.5 1.5 4 2 7s1 6 2.5 6c2 0 1-6.5 3.5-6.5S13.5 21 15.5 21c1.5 0 2-3 2.5-6s2-4.5 2-7c0-5.5-5-6-8-3.5l2 1.5" />
    </Canvas>
  );
}

export function HalfStar(props: LucideProps) {
  return (
    <Canvas {...props}>
      <Path d="m12 2.5 3 6 6.5 1-4.7 4.6 1.1 6.5L12 17.5l-5.9 3.1 1.1-6.5L2.5 9.5l6.5-1Z" />
      <Path d="M12 17.5l-5.9 3.1 1.1-6.5L2.5 9.5l6.5-1 3-6Z" fill={props.color} />
    </Canvas>
  );
}
