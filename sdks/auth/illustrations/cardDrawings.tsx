/*
 * Draws the small pictures for the kinds of identifier a member can choose. `Card` supplies the 60
 * by 42 canvas, the tinted background and the stroke settings, which its children inherit from the
 * group, so each drawing gives only shapes in those coordinates.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Drawing, useColors, type IllustrationProps } from './loginDrawings';

/** A small card whose children are drawn as lines in the brand's color. */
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

/**
 * Three lines from x 37, ending at 51, 51 and 45. The leading absolute `M` lets this be appended
 * to any path, wherever that one ended.
 */
const TEXT_LINES = 'M37 15h14M37 21h14M37 27h8';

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

/**
 * A path's first `m` counts as absolute, so the cap starts at 7,18.
 */
export const StudentIdCard = (props: IllustrationProps) => (
  <Card {...props}>
    <Path d={`m7 18 12-6 12 6-12 6zM12 21v6c4 4 10 4 14 0v-6${TEXT_LINES}`} />
  </Card>
);

/**
 * Centered on the canvas: 15 + 30 + 15 = 60 across and 10.5 + 21 + 10.5 = 42 down.
 */
export const EmailAddressCard = (props: IllustrationProps) => (
  <Card {...props}>
    <Rect height={21} rx={3} width={30} x={15} y={10.5} />
    <Path d="m16 13 14 10 14-10" />
  </Card>
);

/**
 * The ring's edge is at 25.5, so a shaft starting at 26 meets its 2-wide stroke without a gap.
 */
export const ActivationCodeCard = (props: IllustrationProps) => (
  <Card {...props}>
    <Circle cx={19} cy={21} r={6.5} />
    <Path d="M26 21h22v6M41 21v5" />
  </Card>
);
