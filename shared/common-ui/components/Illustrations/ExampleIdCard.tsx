/*
 * Draws the card from fixed shapes in a space of 351 by 229 units, so it scales as a whole. Later
 * shapes cover earlier ones: the colored band hides the top of the outline, and the ID lies over
 * its box.
 */
import { G, Path, Rect, Text } from 'react-native-svg';

import { useUnknownSdkContext } from '@core/sdk';

import { FontFamily } from '../../theming/typography';
import { Canvas, type CanvasProps } from './Canvas';

/**
 * Centered in its box: the box starts at 18 and is 186 wide, and 18 + 186 / 2 = 111 is the text's
 * `x`. It does not wrap, so a longer sample must still fit that width.
 */
const SAMPLE_ID = 'ABC123456789';

/** A sample ID card with its member ID ringed. */
export function ExampleIdCard(props: Pick<CanvasProps, 'label' | 'style'>) {
  // Taken straight from the theme's color scheme, not from the `illustration` styles that `Scene`
  // uses.
  const colors = useUnknownSdkContext().theme.colorScheme;
  return (
    <Canvas {...props} height={229} width={351}>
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
    </Canvas>
  );
}
