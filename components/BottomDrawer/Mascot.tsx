import { Circle, Path } from 'react-native-svg';

import { Canvas } from '@ui';

/** A heart with a face. */
export const Mascot = () => (
  <Canvas height={44} style={{ width: 44 }} width={44}>
    <Circle cx={22} cy={22} fill="#e6efff" r={22} />
    <Path d="M22 36c-9-6-14-11-14-17.5A7.8 7.8 0 0 1 22 14a7.8 7.8 0 0 1 14 4.5C36 25 31 30 22 36Z" fill="#286ce2" />
    <Circle cx={17} cy={20} fill="white" r={2} />
    <Circle cx={27} cy={20} fill="white" r={2} />
    <Path d="M17 25.5a6.5 6.5 0 0 0 10 0" stroke="white" strokeWidth={2} />
  </Canvas>
);
