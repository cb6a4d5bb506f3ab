/*
 * Holds ready-made pictures in the brand's `illustration` colors. Two of them lie on the backdrop
 * of `Scene` and use its units, and two draw on a canvas of their own of 160 by 100. None passes a
 * label, so screen readers skip them, and the text beside them must carry the meaning.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { useStyles } from '../../theming/ComponentsContext';
import { Canvas } from './Canvas';
import { type IllustrationProps, Scene } from './Scene';

/**
 * Order matters here: the handle starts at (86, 60), about 12.7 from the lens's center, and the
 * lens with its ring reaches 13.5. Drawn after the handle, the lens hides that end and also the
 * page behind it.
 */
export function NoResultsFound({ style }: IllustrationProps) {
  const { dark, light, paper, primary } = useStyles('illustration');
  return (
    <Scene style={style}>
      <Rect fill={paper} height={52} rx={4} stroke={light} strokeWidth={1.2} width={40} x={39} y={13} />
      <Path d="M46 24h14" stroke={primary} strokeWidth={2.5} />
      <Path d="M46 32h26M46 39h16M46 46h12M46 53h12" stroke={light} strokeWidth={2} />
      <Path d="m86 60 9 9" stroke={dark} strokeWidth={5} />
      <Circle cx={77} cy={51} fill={paper} r={12} stroke={primary} strokeWidth={3} />
      <Path d="m73.5 47.5 7 7m0-7-7 7" stroke={primary} strokeWidth={2} />
    </Scene>
  );
}

/**
 * The cloud closes along y 57, and the three strokes below start at 63, clear of its outline.
 */
export function FailureIllustration({ style }: IllustrationProps) {
  const { light, paper, primary } = useStyles('illustration');
  return (
    <Scene style={style}>
      <Path
        d="M45 57a12 12 0 0 1-1-24 19 19 0 0 1 37-2 13 13 0 0 1 1 26z"
        fill={paper}
        stroke={primary}
        strokeWidth={2.5}
      />
      <Path d="M63 31v11" stroke={primary} strokeWidth={3.5} />
      <Circle cx={63} cy={49} fill={primary} r={2} />
      <Path d="m53 63-2 5m13-5-2 5m13-5-2 5" stroke={light} strokeWidth={2} />
    </Scene>
  );
}

/**
 * The dark band follows the outline's rounded top: it starts at x 1 and ends at 9 + 142 + 8 = 159,
 * the right edge of a rectangle 158 wide. Change the two together.
 */
export function IdCardIllustration({ style }: IllustrationProps) {
  const { dark, light, paper, primary } = useStyles('illustration');
  return (
    <Canvas height={100} style={style} width={160}>
      <Rect fill={paper} height={98} rx={8} stroke={light} width={158} x={1} y={1} />
      <Path d="M1 9a8 8 0 0 1 8-8h142a8 8 0 0 1 8 8v15H1z" fill={dark} />
      <Path d="M16 8v9m-4.5-4.5h9M28 12.5h34" stroke={paper} strokeWidth={3} />
      <Path d="M14 39h52" stroke={dark} strokeWidth={4} />
      <Rect height={14} rx={4} stroke={primary} strokeWidth={1.5} width={70} x={9} y={47} />
      <Path d="M15 54h58" stroke={primary} strokeWidth={4} />
      <Path d="M14 72h44M14 83h32M98 39h48M98 50h38M98 61h44M98 72h30" stroke={light} strokeWidth={3} />
    </Canvas>
  );
}

/**
 * Has the proportions of `IdCardIllustration`, so at the same width either takes the same height:
 * 320 wide gives 200.
 */
export function BlankIllustration({ style }: IllustrationProps) {
  const { tint } = useStyles('illustration');
  return (
    <Canvas height={100} style={style} width={160}>
      <Rect fill={tint} height={100} rx={8} width={160} />
    </Canvas>
  );
}
