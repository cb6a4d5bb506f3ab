import type { LucideProps } from 'lucide-react-native';
import Svg, { Path } from 'react-native-svg';

// Drawn on the icon set's grid, for the icons that it lacks.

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

export function LargeIntestine(props: LucideProps) {
  return (
    <Canvas {...props}>
      <Path d="M6 19V8a3 3 0 0 1 3-3h6a3 3 0 0 1 3 3v8a2 2 0 0 1-2 2h-2a2 2 0 0 0-2 2v1" />
      <Path d="M4 10h3M4 14h3M10 3.5v3M14 3.5v3M17 10h3M17 14h3" />
    </Canvas>
  );
}

export function MortarAndPestle(props: LucideProps) {
  return (
    <Canvas {...props}>
      <Path d="M3 11h18M5 11c0 4 2 6.5 5 7.5V21M19 11c0 4-2 6.5-5 7.5V21M7.5 21h9" />
      <Path d="m11.5 11 5-7.4a1.7 1.7 0 0 1 2.8 1.9L15.5 11" />
    </Canvas>
  );
}

export function Nose(props: LucideProps) {
  return (
    <Canvas {...props}>
      <Path d="M14 3c0 5-1 7-4 10-2 2-3 3-3 4.5 0 2 2.5 2.5 4 1.5 1 1.5 4 1.5 5 0 1 .5 2 0 2-1.5" />
    </Canvas>
  );
}

export function Stomach(props: LucideProps) {
  return (
    <Canvas {...props}>
      <Path d="M9 3v4c0 2-4 3-4 8 0 3.5 2.5 6 6 6 5 0 8.5-4 8.5-9.5C19.5 8 18 6 15.5 6S12 8 12 8V3" />
      <Path d="M5 15c-1.5 0-2 1-2 3v3" />
    </Canvas>
  );
}
