import type { ReactNode } from 'react';
import { Circle, G, Path, Rect, Text } from 'react-native-svg';

import { FontFamily } from '@ui';

import { Drawing, useColors, type IllustrationProps } from './loginDrawings';

/** A small card whose children are drawn as lines in the brand's colour. */
function Card({ children, ...props }: IllustrationProps & { children: ReactNode }) {
  const colors = useColors();
  return (
    <Drawing viewBox="0 0 60 42" {...props}>
      <Rect fill={colors.utility5} height={42} rx={7} width={60} />
      <G fill="none" stroke={colors.primary} strokeLinecap="round" strokeLinejoin="round" strokeWidth={2}>
        {children}
      </G>
    </Drawing>
  );
}

const TEXT_LINES = 'M37 15h14M37 21h14M37 27h8';
const SAMPLE_ID = 'ABC123456789';

export const MemberIdCard = (props: IllustrationProps) => (
  <Card {...props}>
    <Circle cx={19} cy={16} r={4.5} />
    <Path d={`M10 31a9 7 0 0 1 18 0${TEXT_LINES}`} />
  </Card>
);

export const EmployeeIdCard = (props: IllustrationProps) => (
  <Card {...props}>
    <Rect height={14} rx={2.5} width={20} x={9} y={16} />
    <Path d={`M15 16v-4h8v4M9 22h20${TEXT_LINES}`} />
  </Card>
);

export const StudentIdCard = (props: IllustrationProps) => (
  <Card {...props}>
    <Path d={`m7 18 12-6 12 6-12 6zM12 21v6c4 4 10 4 14 0v-6${TEXT_LINES}`} />
  </Card>
);

export const EmailAddressCard = (props: IllustrationProps) => (
  <Card {...props}>
    <Rect height={21} rx={3} width={30} x={15} y={10.5} />
    <Path d="m16 13 14 10 14-10" />
  </Card>
);

export const ActivationCodeCard = (props: IllustrationProps) => (
  <Card {...props}>
    <Circle cx={19} cy={21} r={6.5} />
    <Path d="M26 21h22v6M41 21v5" />
  </Card>
);

/** A sample card, 351 by 229, with its member ID ringed. */
export function ExampleIdCard(props: IllustrationProps) {
  const colors = useColors();
  return (
    <Drawing viewBox="0 0 351 229" {...props}>
      <Rect fill={colors.white} height={227} rx={16} stroke={colors.utility4} strokeWidth={2} width={349} x={1} y={1} />
      <Path d="M0 56V17A17 17 0 0 1 17 0h317a17 17 0 0 1 17 17v39z" fill={colors.secondary} />
      <G fill="none" strokeLinecap="round" strokeLinejoin="round">
        <Path d="M24 29h9l5-12 7 23 5-11h9" stroke={colors.white} strokeWidth={3.5} />
        <Path d="M76 29h84" stroke={colors.white} strokeOpacity={0.6} strokeWidth={9} />
        <Path d="M28 86h120" stroke={colors.utility4} strokeWidth={10} />
        <Path
          d="M28 180h96M28 200h130M232 86h90M232 108h66M232 180h90M232 200h54"
          stroke={colors.utility5}
          strokeWidth={9}
        />
      </G>
      <Rect
        fill={colors.utility5}
        height={46}
        rx={12}
        stroke={colors.primary}
        strokeWidth={3}
        width={186}
        x={18}
        y={108}
      />
      <Text
        fill={colors.secondary}
        fontFamily={FontFamily.ComfortaaBold}
        fontSize={19}
        textAnchor="middle"
        x={111}
        y={138}
      >
        {SAMPLE_ID}
      </Text>
    </Drawing>
  );
}
