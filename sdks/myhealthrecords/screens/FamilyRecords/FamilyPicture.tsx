import { Circle, Path, Rect } from 'react-native-svg';

import { Canvas } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';

/** Three people of one family over a shared record. */
export function FamilyPicture() {
  const { primary, secondary, utility4, utility5, white } = useMyHealthRecordsContextOnly().theme.colorScheme;
  return (
    <Canvas height={250} width={350}>
      <Rect fill={utility5} height={250} width={350} />
      <Circle cx={175} cy={150} fill={utility4} r={118} />
      <Path d="M62 250c0-46 22-70 52-70s52 24 52 70z" fill={secondary} />
      <Circle cx={114} cy={140} fill={secondary} r={30} />
      <Path d="M184 250c0-46 22-70 52-70s52 24 52 70z" fill={primary} />
      <Circle cx={236} cy={140} fill={primary} r={30} />
      <Path d="M140 250c0-31 15-48 35-48s35 17 35 48z" fill={white} />
      <Circle cx={175} cy={177} fill={white} r={21} />
      <Path
        d="M175 102c-34-21-40-38-32-50 8-11 24-9 32 5 8-14 24-16 32-5 8 12 2 29-32 50z"
        fill={white}
        stroke={primary}
        strokeWidth={5}
      />
      <Path d="M152 70h12l6-12 10 24 6-12h12" stroke={primary} strokeWidth={5} />
    </Canvas>
  );
}
