/*
 * Lays an icon over a colored SVG shape in a fixed square. The shape is positioned absolutely and
 * takes no part in the layout, so the container centers the icon alone. The whole is hidden from
 * screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { type ColorName, useComponentsTheme } from '../../theme';
import { Icon } from '../Icon/Icon';

/**
 * The `Svg` has no view box, so the paths are drawn in these very units; another size here would
 * not scale the shapes.
 */
const SIZE = 120;
const ICON_SIZE = 48;

/** On a canvas of 120. The triangle's center of gravity lies above its middle. */
const shapes = {
  circle: { d: 'M60 8a52 52 0 1 1 0 104a52 52 0 1 1 0-104z', shift: 0 },
  ghost: {
    d: 'M60 10c27 0 46 19 46 45v46c0 8-8 11-14 6l-5-4c-5-4-11-4-16 0l-3 3c-5 4-11 4-16 0l-3-3c-5-4-11-4-16 0l-5 4c-6 5-14 2-14-6V55c0-26 19-45 46-45z',
    shift: 0,
  },
  triangle: { d: 'M49 18a13 13 0 0 1 22 0l41 70a13 13 0 0 1-11 19H19a13 13 0 0 1-11-19z', shift: -3.1328671328671334 },
};

export type ShapeName = keyof typeof shapes;

export interface IllustratedIconProps {
  iconColor?: ColorName | (string & {});
  iconName: string;
  shape?: ShapeName;
  shapeColor: ColorName | (string & {});
  testID?: string;
}

/** An icon over a colored shape: a picture for a state, which its text describes. */
export function IllustratedIcon({ iconColor, iconName, shape = 'ghost', shapeColor, testID }: IllustratedIconProps) {
  const { colors } = useComponentsTheme();
  // `shift` moves the shape, not the icon: the triangle goes up by about 3.1 while the icon stays
  // in the middle.
  const { d, shift } = shapes[shape];
  // A theme color's name gives its value, and any other string is used as a color itself.
  const fill = new Map<string, string>(Object.entries(colors)).get(shapeColor) ?? shapeColor;
  return (
    <View aria-hidden style={styles.container} testID={testID}>
      <Svg height={SIZE} style={[StyleSheet.absoluteFill, { transform: [{ translateY: shift }] }]} width={SIZE}>
        <Path d={d} fill={fill} />
      </Svg>
      <Icon color={iconColor} name={iconName} size={ICON_SIZE} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', height: SIZE, justifyContent: 'center', width: SIZE },
});
